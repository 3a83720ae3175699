using System.Numerics;

namespace Fairground.Quiblo.Tests;

/// <summary>Someone who presses anything at any time.</summary>
public sealed class WildTests : IDisposable
{
    static readonly Key[] keys = [Key.Left, Key.Right, Key.Up, Key.Down, Key.Escape];

    readonly TestGame game = new();
    readonly Random random = new(1);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whatever_is_pressed_the_game_can_be_played_on()
    {
        Begin();
        for (var i = 0; i < 2000; i++)
        {
            DoAnything();
            game.Frames(random.Next(4) == 0 ? 40 : 1);
        }
        game.Pause(false);
        game.Seconds(8);
        var hub = StaticType.UI.Instance<UIMain>()!;
        for (var i = 0; i < 5 && hub.CurrentPage != Page.Base; i++)
        {
            game.Press(Key.Escape);
            game.Seconds(1);
        }
        game.Click("main_play");
        game.Seconds(1);
        Assert.Equal((Page.GameMode, 1), (hub.CurrentPage, Time.Scale));
    }

    void DoAnything()
    {
        var what = random.Next(400);
        if (what == 0)
        {
            game.Restart(kill: random.Next(2) == 0);
            Begin();
        }
        else if (what < 3)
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

    void ClickOnAButton()
    {
        var buttons = Scenes.All<Clickable>().Where(button => button.Interactable).ToList();
        if (buttons.Count > 0 && buttons[random.Next(buttons.Count)].Rect is var rect)
            game.Click(Canvas.ToWindow(rect, rect.Local.Center));
    }

    void Begin()
    {
        game.Play(new Quiblo());
        game.Seconds(1);
    }
}
