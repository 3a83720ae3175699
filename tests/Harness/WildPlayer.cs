using System.Numerics;
using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// Someone who presses anything at any time, closes the game, kills it, and comes back some days later or earlier. What
/// the game logs as an error fails the test as always; the same seed does the same again. FAIRGROUND_WILD says how many times
/// as long he plays, and FAIRGROUND_WILD_FROM how far his seeds are moved on.
/// </summary>
/// <param name="make">Makes the game anew for each start.</param>
public sealed class WildPlayer(TestGame game, Func<Edition> make, int seed = 1)
{
    static readonly Key[] keys = [Key.Left, Key.Right, Key.Up, Key.Down, Key.Escape, Key.Enter];

    readonly Random random = RandomOf(seed);

    internal static int Times { get; } = int.Parse(Environment.GetEnvironmentVariable("FAIRGROUND_WILD") ?? "1");

    static int From { get; } = int.Parse(Environment.GetEnvironmentVariable("FAIRGROUND_WILD_FROM") ?? "0");

    internal static Random RandomOf(int seed) => new(From + seed);

    public void Begin()
    {
        game.Play(make());
        game.Seconds(1);
    }

    public void Play(int deeds)
    {
        for (var i = 0; i < deeds * Times; i++)
        {
            DoAnything();
            game.Frames(random.Next(4) == 0 ? 40 : 1);
        }
        game.Pause(false);
        game.Seconds(8);
    }

    void DoAnything()
    {
        var what = random.Next(400);
        if (what == 0)
        {
            game.Restart(kill: random.Next(2) == 0);
            game.Skip(TimeSpan.FromHours(random.Next(-50, 200)));
            Begin();
        }
        else
        {
            PressAnything(what);
        }
    }

    internal void PressAnything(int what)
    {
        if (what < 3)
            game.Resize(random.Next(300, 2600), random.Next(300, 2000));
        else if (what < 5)
            game.Pause(random.Next(2) == 0);
        else if (what < 60)
            game.Press(keys[random.Next(keys.Length)]);
        else if (what < 160)
            game.Drag(Anywhere, Anywhere, random.Next(1, 5));
        else if (what < 260)
            game.Click(Anywhere);
        else
            ClickOnAButton();
    }

    Vector2 Anywhere => new Vector2(random.NextSingle(), random.NextSingle()) * Display.Size;

    // What comes or goes is unseen for a moment only.
    void CheckButtons()
    {
        if (Game.IsPaused || !PageFaults.FindUnseenButtons(PageParts.Find()).Any())
            return;
        game.Seconds(2);
        if (PageFaults.FindUnseenButtons(PageParts.Find()).ToList() is { Count: > 0 } faults)
            throw new PageFaultsException(faults);
    }

    /// <summary>Often twice.</summary>
    void ClickOnAButton()
    {
        CheckButtons();
        var buttons = Scenes.All<Clickable>().Where(static button => button.Interactable).ToList();
        if (buttons.Count == 0)
            return;
        var rect = buttons[random.Next(buttons.Count)].Rect;
        var place = Canvas.ToWindow(rect, rect.Local.Center);
        game.Click(place);
        if (random.Next(2) == 0)
            game.Click(place);
    }
}
