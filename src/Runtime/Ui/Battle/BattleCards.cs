/*
 * Builds the windows that a game with battles lays over its pages: a question before leaving and a
 * ribbon that calls things out. Both methods return a new scene object whose window already holds
 * the label it writes to. The labels start empty, as the words come later with a message. The
 * buttons of the question tell the hub, and WindowApplyExit reacts to what they say.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>What games with battles put among their windows.</summary>
public static class BattleCards
{
    public static Picture Door { get; } = new Sketch()
        .Solid(Sketch.Box(20, 8, 50, 82, 6), 0xB98ADF)
        .Solid("M20 8L54 20V96L20 88Z", 0xFFC531, shade: 4)
        .Flat(Sketch.Circle(46, 57, 4), 0x2A2150)
        .Bar("M66 50H90M80 38L92 50L80 62", 0x62D26B, 7)
        .ToPicture("door");

    /// <summary>Goes on in a second line before it comes near the edges.</summary>
    const float LongestCall = 800;

    /// <summary>Asks before a battle is left.</summary>
    public static SceneObject Exit()
    {
        // Keys holds Enter from the start and the initializer adds Escape to it, so both keys
        // answer no. The window's own EnableEsc can therefore be off.
        var card = Card(800, 0,
            Title("").As(out Label caption),
            Picture(Door, 240),
            Row(
                Button("exit_yes").Tells(Message.ApplyWindowApply),
                MainButton("exit_no").With(new EnterKey { Keys = { Key.Escape } }).Tells(Message.ApplyWindowCancel)));
        var window = new WindowApplyExit { Pages = { Page.ApplyExit }, CaptionText = caption, EnableEsc = false };
        return new() { window, new Canvas { Order = CanvasOrder.Questions }, card };
    }

    /// <summary>Calls out what happens, over whatever page is open.</summary>
    public static SceneObject Announcement()
    {
        var look = UiLook.Current.Sunken.Box! with { Radius = 40, Shadow = 24 };
        var ribbon = Row(Text("", 72).AtMost(LongestCall, -1).As(out Label label)).With(new Box { Look = look, IsSolid = false });
        label.Weight = FontWeight.Bold;
        ribbon.Padded(new(72, 20));
        // Unscaled like the window's wait in real seconds, so slowed game time doesn't stretch a
        // call.
        var motions = new Animator { States = Ribbon, IsUnscaled = true };
        return new SceneObject
        {
            new WindowAnnoncement
            {
                Label = label,
                Animator = motions,
                EnableEsc = false,
                AlignToScreenSize = true,
            },
            new Canvas { Order = CanvasOrder.Notices },
            new CanvasGroup { LetsPointerThrough = true },
            motions,
            ribbon.Named("Ribbon").At(Spot.Top, 0, 360),
        }.Filling();
    }

    /// <summary>
    /// Made anew on each read. The part must bear the same name that Announcement gives the ribbon,
    /// or the scaling misses it. Close fades and grows it for 0.2 seconds, then calls
    /// AnimationClose on the ICardOwner, if there is one.
    /// </summary>
    static AnimatorStates Ribbon => new()
    {
        new AnimatorState("Open").AtStart().Fade(1, 0.1f, from: 0).Scale(1, 0.3f, from: 0.4f, Ease.OutBack, part: "Ribbon"),
        new AnimatorState("Close").Fade(0, 0.2f).Scale(1.3f, 0.2f, ease: Ease.InQuad, part: "Ribbon")
            .Calls(static window => window.Get<ICardOwner>()?.AnimationClose()),
    };
}
