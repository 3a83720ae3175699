using System.Collections;
using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// All that buttons of a game promise for a film. Who closes the film early has what he had, and who watches it to the end has what
/// was promised.
/// </summary>
/// <param name="make">Makes the game anew for each film.</param>
public sealed class Films(TestGame game, Func<Edition> make) : IEnumerable
{
    /// <summary>They show the same picture, and lead to where one buys oneself free of films.</summary>
    const string FreeOfThem = "no_ads";

    /// <summary>Those are called so that get their price, and with it the picture, only when they are shown.</summary>
    const string Later = "ads";

    readonly Dictionary<string, Func<IEnumerable<string>>> offers = [];

    /// <param name="button">Its template and its name.</param>
    /// <param name="open">Leads a newcomer to it.</param>
    /// <param name="own">What he has of what it promises.</param>
    /// <param name="promised">What he has after the film, by what he had before.</param>
    /// <param name="row">Where the button is on the screen, if its template is that of a row.</param>
    public void Add<T>(string button, Action open, Func<T> own, Func<T, T> promised, string? row = null) =>
        offers.Add(button, () => FindFaults(button, row ?? button, open, own, promised));

    /// <summary>A part that others show as well: there it promises nothing.</summary>
    public void Add(string button) => offers.Add(button, static () => []);

    public void Check()
    {
        var unknown = Buttons.Except(offers.Keys).Select(static button => $"'{button}' shows a film: say here what it promises");
        var faults = unknown.Concat(offers.Values.SelectMany(static findFaults => findFaults())).ToList();
        if (faults.Count > 0)
            throw new InvalidOperationException(string.Join('\n', faults));
    }

    IEnumerator IEnumerable.GetEnumerator() => offers.Keys.GetEnumerator();

    List<string> Buttons
    {
        get
        {
            Start();
            return
            [
                .. from template in Resources.LoadAll<SceneObject>("UI")
                   from name in ButtonsOn(template)
                   where !name.Contains(FreeOfThem)
                   select $"{template.Name}/{name}",
            ];
        }
    }

    static IEnumerable<string> ButtonsOn(SceneObject template) =>
    [
        .. from image in template.GetAllBelow<Image>(alsoInactive: true)
           where image.Picture == Icons.Film
           select image.Object.GetAbove<Clickable>()?.Object.Name ?? FreeOfThem,
        .. template.GetAllBelow<Clickable>(alsoInactive: true).Select(static button => button.Object.Name)
            .Where(static name => name == Later),
    ];

    IEnumerable<string> FindFaults<T>(string button, string path, Action open, Func<T> own, Func<T, T> promised)
    {
        var (before, after) = Watch(path, open, own, seconds: 1, "Close");
        if (!Equals(after, before))
            yield return $"'{button}', closed early: he had {before}, and has {after}";
        foreach (var way in (string?[])["Go on", null])
        {
            (before, after) = Watch(path, open, own, seconds: 6, way);
            if (!Equals(after, promised(before)))
                yield return $"'{button}', watched to the end ({way}): he had {before}, and has {after} in place of {promised(before)}";
        }
    }

    /// <param name="way">The button by which he leaves it. Without one he looks at another window, and comes back.</param>
    (T Before, T After) Watch<T>(string path, Action open, Func<T> own, double seconds, string? way)
    {
        Start();
        open();
        game.Seconds(1);
        var before = own();
        game.Click(path);
        game.Seconds(seconds);
        if (!AdSdk.IsShowing)
            throw new InvalidOperationException($"'{path}' shows no film.");
        if (way is not null)
            game.Click($"Advertisement/{way}");
        game.Pause(true);
        game.Pause(false);
        game.Seconds(10);
        return (before, own());
    }

    void Start()
    {
        game.Restart(kill: true);
        Chance.Seed(1);
        PlayerFiles.Folder = new PlayerFolder(new FilesInMemory(), hasThread: false);
        game.Play(make());
        game.Seconds(3);
    }
}
