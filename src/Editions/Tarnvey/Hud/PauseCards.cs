/*
 * Builds what opens or shows in a match beside the table: the pause menu, the question before
 * leaving, announcements, the camera strip, the line of news and the rules. Each template method
 * returns a fresh tree in which a component is handed the labels and objects it works on. Question
 * and Announcement start from what BattleCards builds and alter it, so they depend on the names
 * "Panel" and "Ribbon" in there.
 */
using static Fairground.Tarnvey.HudParts;

namespace Fairground.Tarnvey;

/// <summary>What one opens in a match besides the table, and the rules.</summary>
static class PauseCards
{
    /// <summary>
    /// The Pause in this tree stops time for other pages too, such as the pack, so it has to be
    /// there before the menu is first opened.
    /// </summary>
    [Template("UI/Parts/Battle/Menu")]
    static SceneObject Menu() => new()
    {
        new Pause(),
        new WindowBattleMenu { Pages = { Page.ExitMenu }, PageOnClose = Page.Battle },
        new Canvas { Order = CanvasOrder.Questions },
        Card(640, 0,
            Title("pause_title"),
            MainButton("pause_return", Icons.Play).With(new EnterKey()).Tells(Message.ExitMenuReturn),
            Button("pause_settings", Icons.Settings).Tells(Message.ToSettings),
            Button("pause_base", Icons.Home).Tells(Message.BattleMenuToBase),
            Button("pause_exit", Icons.Close).Tells(Message.BattleMenuToExit)),
    };

    [Template("UI/Parts/Common/MenuQuestion")]
    static SceneObject Question()
    {
        // ShownByRules takes the warning away where there are no game rules.
        var (question, warning) = (BattleCards.Exit(), Text("exit_unpaid", 40).With(new ShownByRules()));
        // The name has to match the one in BattleCards: if nothing is found, Add throws on null.
        var panel = question.Descendant("Panel")!;
        panel.Add(warning);
        panel.OnPanel();
        // Right below what is asked.
        warning.SiblingIndex = 1;
        return question;
    }

    [Template("UI/Parts/Common/Announcement")]
    static SceneObject Announcement()
    {
        var call = BattleCards.Announcement().As(out Label words);
        // It stays while the game is paused, and the menu lies over it.
        call.Get<Canvas>()!.Order = CanvasOrder.Questions - 1;
        words.FontSize = 48;
        // Above whatever table is open.
        call.Child("Ribbon")!.Stands(upright: (Spot.Top, 0, 330), wide: (Spot.Top, 0, 116));
        return call;
    }

    [Template("UI/Parts/Battle/Camera")]
    static SceneObject Camera()
    {
        var place = Strip(Say("", 40, out var name), Say("camera_next", 34));
        return new SceneObject
        {
            new CameraName { Label = name },
            new WindowCamera { OverAnyPage = true, EnableEsc = false },
            Edges(place.Stands(upright: (Spot.Bottom, 0, 260), wide: (Spot.Bottom, 0, 20))),
        }.Filling();
    }

    [Template("UI/Parts/Battle/News")]
    static SceneObject Information()
    {
        // The line stands 54 + 12 = 66 in from the right, and the sign is set 66 back out of it,
        // so it ends at that edge with 12 between them.
        const float sign = 54, gap = 12;
        var line = Say("", 34, out var words).Size(420, 96)
            .Stands(upright: (Spot.TopRight, sign + gap, 194), wide: (Spot.TopRight, sign + gap, 88));
        (words.Align, words.VerticalAlign, words.Wraps) = (TextAlign.Right, VerticalAlign.Top, true);
        // Beside the line, and gone with it.
        line.Add(Picture(HudSigns.Target, sign).At(Spot.TopRight, -sign - gap, -6));
        // Only the line starts hidden. MatchQuests and the window sit on the parent, so they stay
        // active without it.
        line.Active = false;
        return new SceneObject
        {
            new MatchQuests(),
            new WindowBattleInformation { Pages = { Page.Battle }, Label = words, EnableEsc = false },
            Edges(line),
        }.Filling();
    }

    [Template("UI/Parts/Base/Rules")]
    static SceneObject Rules() => new()
    {
        new WindowGameRules { Pages = { Page.GameRules }, PageOnClose = Page.GlobalMap },
        new Canvas { Order = CanvasOrder.Questions },
        Card(1000, 0,
            Title("rules_title"),
            Rule(HudSigns.Hat, "rules_frags"),
            Rule(Icons.Heart, "rules_zones"),
            Rule(HudSigns.Bullet, "rules_cover"),
            Rule(Icons.Trophy, "rules_rounds"),
            CloseButton()),
    };

    static SceneObject Rule(Picture sign, string key) => Slot(Picture(sign, 80), Text(key, 36).Left());
}
