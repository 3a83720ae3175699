namespace Fairground.Grovil;

/// <summary>A sprout for each level of a plant, with a leaf more each time.</summary>
static class LevelIcons
{
    const int Levels = 5;
    const string Folder = "UI/Icons/Levels";

    // From the top down, now to this side and now to that.
    static readonly string[] leaves =
    [
        "M50 40Q30 34 50 6Q70 34 50 40Z",
        "M50 54Q48 34 20 34Q22 56 50 54Z",
        "M50 54Q52 34 80 34Q78 56 50 54Z",
        "M50 74Q46 56 16 58Q20 78 50 74Z",
        "M50 74Q54 56 84 58Q80 78 50 74Z",
    ];

    public static List<string> Paths => [.. Names.Select(static name => $"{Folder}/{name}")];

    static IEnumerable<string> Names => Enumerable.Range(0, Levels).Select(static level => $"level_{level}");

    [Resource($"{Folder}/*", Names = nameof(Names))]
    static Picture? Of(string name)
    {
        var level = Names.ToList().IndexOf(name);
        if (level < 0)
            return null;
        var sprout = new Sketch().Bar("M50 40V90", 0x4FA83A, 6);
        foreach (var leaf in leaves.Take(level + 1))
            sprout.Solid(leaf, 0x8BE07A, 4);
        return sprout.ToPicture(name);
    }
}
