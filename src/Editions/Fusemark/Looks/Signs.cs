/*
 * Holds the paths by which design tables name pictures, and serves those below its own folder. The
 * paths are keys of a dictionary, from which both the list of names and the lookup are made, so a
 * new sign needs a constant and an entry there.
 */
namespace Fairground.Fusemark;

/// <summary>Pictures that design tables name by their path.</summary>
static class Signs
{
    public const string Folder = "UI/Icons/Signs";

    public const string Time = $"{Folder}/hourglass";
    public const string Speed = $"{Folder}/bolt";
    public const string Boxes = $"{Folder}/box";
    public const string Moon = $"{Folder}/moon";
    public const string Quests = $"{Folder}/quests";
    public const string Wheel = $"{Folder}/wheel";

    // Those that every game has.

    public const string Gold = "UI/Icons/coin";
    public const string Gems = "UI/Icons/gem";
    public const string Shop = "UI/Icons/cart";
    public const string Film = "UI/Icons/film";
    public const string Cup = "UI/Icons/trophy";

    static readonly Dictionary<string, Picture> signs = new()
    {
        [Time] = Things.Hourglass,
        [Speed] = Things.Bolt,
        [Boxes] = Things.GoldCrate,
        [Moon] = Things.Moon,
        [Quests] = Things.Quests,
        [Wheel] = Things.Wheel,
    };

    /// <summary>
    /// The one more skips the slash after the folder, so "UI/Icons/Signs/bolt" gives "bolt".
    /// </summary>
    static IEnumerable<string> Names => signs.Keys.Select(static path => path[(Folder.Length + 1)..]);

    /// <summary>
    /// Puts the folder back before the name to get the key again. A name that is not in the
    /// dictionary gives null.
    /// </summary>
    [Resource($"{Folder}/*", Names = nameof(Names))]
    static Picture? Sign(string name) => signs.GetValueOrDefault($"{Folder}/{name}");
}
