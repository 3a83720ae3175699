/*
 * Builds two windows for games with battles: the question before leaving, and the ribbon that
 * calls something out. Each method lays out the widgets and gives the window component those it
 * fills or moves later. The buttons of Exit answer through messages, attached with Tells, while
 * Announcement moves with the states of Ribbon.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>What games with battles put among their windows.</summary>
public static class BattleCards
{
    /// <summary>Asks before a battle is left.</summary>
    public static SceneObject Exit()
    {
        var card = Card(800, 0,
            Title("").As(out Label caption),
            Picture(OfferPictures.Door, 240),
            Row(
                Button("exit_no").Tells(Message.ApplyWindowCancel),
                MainButton("exit_yes").Tells(Message.ApplyWindowApply)));
        var window = new WindowApplyExit { Pages = { Page.ApplyExit }, CaptionText = caption, EnableEsc = false };
        return new() { window, card };
    }

    /// <summary>Calls out what happens, over whatever page is open.</summary>
    public static SceneObject Announcement()
    {
        var look = UiLook.Current.Sunken.Box! with { Radius = 40, Shadow = 24 };
        var ribbon = Row(Caption("", 72).As(out Label label)).With(new Box { Look = look, IsSolid = false });
        ribbon.Get<LineLayout>()!.Padding = new Margins(72, 20);
        // Made ahead, because the window needs it as a property and the object as a component.
        var motions = new Animator { States = Ribbon, IsUnscaled = true };
        return new SceneObject
        {
            new WindowAnnoncement
            {
                Pages = { Page.None },
                Label = label,
                Animator = motions,
                EnableEsc = false,
                AlignToScreenSize = true,
            },
            new CanvasGroup { LetsPointerThrough = true },
            motions,
            ribbon.Named("Ribbon").At(Spot.Top, 0, 320),
        }.Filling();
    }

    internal static SceneObject Tells(this SceneObject button, Message message) =>
        button.With(new UIButton { MessageOnClick = message, HideOnClick = false, HideOnStart = false });

    /// <summary>
    /// The scaling finds its part by the name "Ribbon", which Announcement gives to the row.
    /// Closing also tells the ICardOwner on the animated object, and without one nothing is called.
    /// </summary>
    static AnimatorStates Ribbon => new()
    {
        new AnimatorState("Open").Fade(1, 0.1f, from: 0).Scale(1, 0.3f, from: 0.4f, Ease.OutBack, part: "Ribbon"),
        new AnimatorState("Close").Fade(0, 0.2f).Scale(1.3f, 0.2f, ease: Ease.InQuad, part: "Ribbon")
            .Calls(static window => window.Get<ICardOwner>()?.AnimationClose()),
    };
}
