/*
 * Builds the tutorial's tree as one template and draws its pictures. PanelTutorial leads through
 * the steps with a hand, the spotlight and the character panel, while PanelIdle has only a hand.
 * All parts are made before the root, so that both panels can be given references to them. The
 * pictures are sketched once, when the class is initialised, and then kept.
 */
using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>How the tutorial looks: a frame, a hand, and somebody who speaks.</summary>
static class TutorialCards
{
    /// <summary>Over all windows.</summary>
    const int Order = 60;

    const uint Ink = ShipParts.Ink;

    /// <summary>
    /// The fill is fully transparent, so only the border shows and the target stays visible inside
    /// it.
    /// </summary>
    static readonly BoxLook frame = new(Color.White.WithAlpha(0)) { Radius = 48, Border = 10, BorderColor = Color.Hex(0xFFE27A) };

    [Template("UI/Parts/Common/Tutorial")]
    static SceneObject Tutorial()
    {
        var panel = CharacterPanel(out var text, out var captain, out var pilot);
        var hand = Pointer();
        // The frame lies over its own target. If it caught the pointer, it could take the tap, and
        // Gesture.IsPossible could find the frame there instead of the target.
        var light = new SceneObject("Spotlight") { new Box { Look = frame, IsSolid = false, LetsPointerThrough = true } };
        // Alpha has to begin at 0: Show(null) returns early while there is no target yet, so it
        // would not hide a frame that starts visible.
        var group = new CanvasGroup { Alpha = 0, LetsPointerThrough = true };
        light.Add(group);
        light.Add(new Spotlight { CanvasGroup = group });
        // A second hand, because PanelTutorial sets its own at each look: a shared one would lose
        // the idle gesture within about 0.2 seconds.
        var idle = Pointer();
        return new SceneObject
        {
            new Canvas { Order = Order },
            new PanelTutorial
            {
                Hand = hand.Get<Hand>(), Spotlight = light.Get<Spotlight>(), CharacterPanel = panel, Text = text,
                Character1 = captain, Character2 = pilot,
            },
            new PanelIdle { Hand = idle.Get<Hand>() },
            light,
            hand,
            idle,
            panel,
        }.Filling();
    }

    static SceneObject CharacterPanel(out Label text, out SceneObject captain, out SceneObject pilot)
    {
        // Captain and pilot stand in the same spot. PanelTutorial.BeginStep turns one on and the
        // other off, by the order of the step.
        captain = Picture(Captain, 260).Named("Captain").At(Spot.BottomLeft, -20, -10);
        pilot = Picture(Pilot, 260).Named("Pilot").At(Spot.BottomLeft, -20, -10);
        // The padding of 260 is as wide as a portrait and keeps the words clear of it.
        var words = Row(Text("", 48).As(out text).Left()).Filling().Padded(new(260, 20, 36, 40));
        var bubble = new SceneObject("Bubble") { new Box { Look = UiLook.Current.Panel.Box! }, words.OnPanel(), captain, pilot }
            .At(Spot.Bottom, 0, 260);
        bubble.Rect!.SizeDelta = new Vector2(960, 240);
        // The whole screen goes on: nobody has to look for a button.
        return new SceneObject("Character")
        {
            new Plain { Tint = UiLook.Current.Deep.WithAlpha(0.35f), IsSolid = true },
            bubble,
            // By itself, for a button shrinks when it is pressed.
            new SceneObject("Touched") { new Plain { Tint = Color.Clear }, new Button(), new EnterKey() }.Filling()
                .Runs<PanelTutorial>(static panel => panel.OnCharacterClick()),
        }.Filling();
    }

    /// <summary>
    /// Each call makes a hand of its own, hidden until Hand.Show raises the alpha of the group they
    /// share.
    /// </summary>
    static SceneObject Pointer()
    {
        var group = new CanvasGroup { Alpha = 0, LetsPointerThrough = true };
        var picture = Picture(Glove, 150).Named("Glove").At(Spot.TopLeft, -56, 6);
        var hand = new SceneObject("Hand") { group, new Hand { CanvasGroup = group }, picture };
        // Without a size, the hand is a mere point that Hand puts on the middle of a target. The
        // glove hangs from it by an offset, which brings the fingertip close to that point.
        hand.Rect!.SizeDelta = Vector2.Zero;
        return hand;
    }

    /// <summary>Its finger points to the upper left corner.</summary>
    static Picture Glove { get; } = new Sketch(line: 5)
        .Solid(
            "M32 12Q33 4 41 4Q49 4 50 12L52 42Q56 36 63 38Q69 40 69 46Q75 42 80 46Q85 50 84 55Q91 55 92 62Q92 84 78 96H46Q34 88 22 70"
            + "Q12 58 17 52Q23 46 34 58Z",
            0xFFFFFF)
        .Stroke("M53 44V56M69 48V58M84 57V64", Ink, 4, 0.5f)
        .Solid("M44 88H82L80 99H46Z", 0x4FB4F2, 3)
        .ToPicture("glove");

    /// <summary>
    /// The order of the calls is the order of the layers: the head covers the inner part of the
    /// ears, and the cap comes late to cover the forehead.
    /// </summary>
    static Picture Captain { get; } = new Sketch(line: 4)
        .Solid(Sketch.Circle(24, 44, 10) + Sketch.Circle(76, 44, 10), 0xC98245, 3)
        .Solid("M18 100Q18 84 36 82H64Q82 84 82 100Z", 0x2F5DB8, 4)
        .Solid(Sketch.Ellipse(50, 58, 32, 28), 0xE39C58)
        .Flat(Sketch.Ellipse(50, 69, 17, 12), 0xFFE9CC)
        .Flat(Sketch.Ellipse(39, 56, 3.6f, 4.6f) + Sketch.Ellipse(61, 56, 3.6f, 4.6f) + Sketch.Ellipse(50, 64, 5, 3.6f), Ink)
        .Stroke("M43 72Q50 79 57 72", Ink, 3)
        .Flat(Sketch.Circle(30, 66, 4.5f) + Sketch.Circle(70, 66, 4.5f), 0xF2604C, 0.45f)
        .Solid("M18 28Q18 10 50 10Q82 10 82 28L76 38H24Z", 0xFFFFFF, 5)
        .Solid("M22 34Q50 26 78 34L76 44Q50 36 24 44Z", 0x2F5DB8, 3)
        .Solid(Sketch.Star(50, 24, 8, 3.8f), ShipParts.Gold, 1)
        .ToPicture("captain");

    /// <summary>
    /// The scarf comes before the head, which reaches down to 84 and so overlaps the scarf's upper
    /// edge at 82. The goggles follow the helmet, or it would hide them.
    /// </summary>
    static Picture Pilot { get; } = new Sketch(line: 4)
        .Solid("M18 100Q18 84 36 82H64Q82 84 82 100Z", 0x8A4A2E, 4)
        .Solid("M24 82Q50 94 76 82L78 90Q50 102 22 90Z", 0xF25C54, 3)
        .Solid("M50 22Q84 22 84 54Q84 84 50 84Q16 84 16 54Q16 22 50 22Z", 0xFFE27A)
        .Solid("M34 64Q50 56 66 64Q66 76 50 78Q34 76 34 64Z", 0xFF9A3D, 3)
        .Stroke("M36 67Q50 72 64 67", Ink, 3)
        .Flat(Sketch.Ellipse(36, 54, 3.8f, 4.8f) + Sketch.Ellipse(64, 54, 3.8f, 4.8f), Ink)
        .Solid("M15 42Q14 14 50 14Q86 14 85 42Q50 32 15 42Z", 0x8A4A2E, 5)
        .Solid(Sketch.Circle(35, 34, 12) + Sketch.Circle(65, 34, 12), 0xBFEFFF, 3)
        .Light("M28 32Q30 27 35 26", 3)
        .ToPicture("pilot");
}
