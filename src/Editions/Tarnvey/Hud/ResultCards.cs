/*
 * Builds the table of a match with its rows, and the signs for rank, frags and achievements.
 * Result makes the WindowResult first and passes it to Side and Number, which add their parts to
 * its lists while they lay them out. The order of those calls is therefore the order in TeamRoots,
 * TeamScores and Stats. Rank, Frag and Achievements don't touch that window.
 */
using static Fairground.Tarnvey.HudParts;

namespace Fairground.Tarnvey;

/// <summary>How a match stands and how it ended, and what the player gets for single deeds.</summary>
static class ResultCards
{
    /// <summary>
    /// Player makes its rows RowHeight high and Side keeps RowsHeight free for them, 3 * 58 = 174,
    /// so a fourth player on a side needs a larger factor.
    /// </summary>
    const float SideWidth = 430, RowHeight = 58;

    /// <summary>There are three on each side.</summary>
    const float RowsHeight = 3 * RowHeight;

    /// <summary>
    /// The order here is the order in the grid and in the window's Stats. A parameter added here
    /// gets its cell and its ItemResult from Number without any other change.
    /// </summary>
    static readonly StatisticParameter[] shown =
    [
        StatisticParameter.Frags, StatisticParameter.Hits, StatisticParameter.Accuracy,
        StatisticParameter.Damage, StatisticParameter.Experience, StatisticParameter.Credits,
    ];

    [Template("UI/Parts/Battle/Result")]
    static SceneObject Result()
    {
        var window = new WindowResult { EnableEsc = false };
        // Arguments are evaluated from left to right, so side 0 enters the window's lists before
        // side 1 and the index there equals the team.
        var sides = Row(Side(window, 0), Side(window, 1)).Named("Sides");
        var own = Grid(3, 286, 92).Named("Own");
        foreach (var parameter in shown)
            own.Add(Number(window, parameter));
        var look = Button("result_look").Runs<DeathView>(static view => view.Look());
        var back = Text("", 40).As(out Label seconds);
        // The countdown and the button share one object, which the window gets as its
        // RespawnButton: whatever it does to that object happens to both.
        var dead = Column(back, look).Named("Dead");
        var panel = Panel(
            Row(Title("").As(out Label title).Left(), Caption("", 48).As(out Label clock)),
            Text("", 36).With(new RoundSign()),
            sides,
            own,
            dead).AtLeast(2 * SideWidth + 120, 0);
        (window.TitleText, window.BattleTimer) = (title, clock);
        (window.TeamResultTable, window.PlayerResultTable, window.RespawnButton) = (sides, own, dead);
        // The group and ShownByRules go on "Table" alone. The notice stands beside it, so it can
        // still be read when the table is faded or there are no rules.
        var (table, notice) = (new CanvasGroup(), Strip(Say("", 44, out var words)));
        // Below the ribbon that tells of a new rank.
        panel.Stands(upright: (Spot.Middle, 0, 0), wide: (Spot.Top, 0, 180));
        return new()
        {
            new DeathView { Seconds = seconds, Table = table, Notice = notice, Words = words },
            window,
            // Also over the card that hangs there as long as the curtain does.
            new Canvas { Order = CanvasOrder.Windows + 2 },
            new SceneObject("Table") { table, new ShownByRules(), Hud(panel) }.Filling(),
            Hud(notice.Stands(upright: (Spot.Bottom, 0, 260), wide: (Spot.Bottom, 0, 60))),
        };
    }

    static SceneObject Side(WindowResult window, int team)
    {
        var color = Theme.Sides[team];
        // The 32 is the padding of 16 on both sides that the last line of this method sets: 430 -
        // 32 = 398. Change one and the other has to follow.
        var rows = new SceneObject("Rows").Size(SideWidth - 32, RowsHeight).AtLeast(SideWidth - 32, RowsHeight);
        var head = Row(Caption($"result_side_{team}", 38).Left(), Caption("", 60).As(out Label score));
        var side = Column(head, rows).Named($"Side {team}")
            .With(new Box { Look = new(color.Lighter(0.1f), color.Lighter(-0.08f)) { Radius = 28 } });
        window.TeamRoots.Add(rows.Rect!);
        window.TeamScores.Add(score);
        return side.Padded(new(16, 12)).Spaced(4).Size(SideWidth, -1);
    }

    /// <summary>
    /// RowNumbers finds its ItemTeamPlayer with Get, so both have to sit on the same object.
    /// </summary>
    [Template("UI/Items/ItemType/ItemTeamPlayer")]
    static SceneObject Player()
    {
        // The numbers have a fixed width, so the hats and plasters of all rows stay in line
        // whether a count has one digit or two.
        var row = Row(
            Caption("", 34).Left().As(out Label login),
            Picture(HudSigns.Hat, 36), Caption("", 34).Size(44, 40).AtLeast(44, 40).As(out Label frags),
            Picture(HudSigns.Plaster, 36), Caption("", 34).Size(44, 40).AtLeast(44, 40).As(out Label deaths))
            .Filling().Padded(new(14, 4)).Spaced(8);
        login.IsPlain = true;
        // One highlight serves as the blue and the red one, so it looks the same on either side.
        // It is hidden until the row's item shows it.
        var own = new SceneObject("Own") { new Box { Look = new(Color.White.WithAlpha(0.3f)) { Radius = 16 }, IsSolid = false } }
            .Filling(2);
        own.Active = false;
        // The width of 0 is what is added to the span of the anchors set below. They reach from
        // the left edge of the parent to its right one, so the row is as wide as its parent and
        // hangs from the top.
        var player = new SceneObject
        {
            new ItemTeamPlayer { Login = login, Frags = frags, Deaths = deaths, HiglighterBlue = own, HiglighterRed = own },
            new RowNumbers(),
            own,
            row,
        }.Size(0, RowHeight);
        (player.Rect!.AnchorMin, player.Rect.AnchorMax, player.Rect.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        return player;
    }

    static SceneObject Number(WindowResult window, StatisticParameter parameter)
    {
        var number = Caption("", 44).With(new CountsUp()).As(out Label value);
        var place = Column(Text("", 28).As(out Label label), number).Named($"{parameter}").OnPanel().Spaced(0);
        // The same item goes into the window's Stats and onto the cell, so a value written through
        // the list appears in this label.
        var item = new ItemResult { Parameter = parameter, Label = label, Value = value };
        window.Stats.Add(item);
        return place.With(item);
    }

    [Template("UI/Parts/Battle/Rank")]
    static SceneObject Rank()
    {
        // The marks start empty and are handed to the window as its Grid. ShownByRules is on the
        // strip, so without rules only the strip goes and the window stays active.
        var marks = Row().Named("Marks").Spaced(6);
        var strip = Strip(Say("", 32, out var level), marks, Picture(HudSigns.Medal, 48));
        return new()
        {
            new WindowBattleRankSystem { Pages = { Page.Battle }, Level = level, Grid = marks, EnableEsc = false },
            Hud(strip.With(new ShownByRules()).Stands(upright: (Spot.TopRight, 0, 110), wide: (Spot.TopRight, 0, 0))),
        };
    }

    [Template("UI/Items/ItemType/ItemFrag")]
    static SceneObject Frag()
    {
        // Two hats lie on the same spot: the pale one is there from the start, and the full one
        // covers it once the toggle is on.
        var (missing, done) = (Picture(HudSigns.Hat, 48).As(out Image shadow).At(Spot.Middle), Picture(HudSigns.Hat, 48).At(Spot.Middle));
        shadow.Tint = Color.White.WithAlpha(0.3f);
        done.Active = false;
        // The player can't click it. It only carries the state from ItemFrag to the full hat,
        // which is switched on and off by Changed.
        var toggle = new Toggle { Interactable = false };
        toggle.Changed.Calls(done, static (hat, isDone) => hat.Active = isDone);
        done.Add(new Animator { States = Landing });
        return new SceneObject
        {
            new ItemFrag { Toggle = toggle },
            toggle,
            missing,
            done,
        }.Size(48, 48).AtLeast(48, 48);
    }

    /// <summary>
    /// The hat comes in at twice its size and shrinks to 1 in 0.35 seconds. OutBack goes a little
    /// past the goal, so it is briefly smaller than 1 before it rests.
    /// </summary>
    static AnimatorStates Landing => new() { new AnimatorState("Land").AtStart().Scale(1, 0.35f, from: 2, Ease.OutBack) };

    [Template("UI/Parts/Battle/Achievements")]
    static SceneObject Achievements()
    {
        // The window gets the very group that sits on the notice, so it can fade text and strip
        // together. Its canvas lies one below that of the result, which therefore covers the
        // praise.
        var group = new CanvasGroup { LetsPointerThrough = true };
        var notice = Strip(Say("", 40, out var action), Say("", 48, out var points)).Named("Notice").With(group);
        points.Tint = Theme.Gold;
        return new SceneObject
        {
            new WindowBattleAchievements { Pages = { Page.Battle }, Action = action, Points = points, Group = group, EnableEsc = false },
            // One looks through the glass when there is something to praise.
            new Canvas { Order = CanvasOrder.Windows + 1 },
            Edges(notice.Stands(upright: (Spot.Bottom, 0, 450), wide: (Spot.Bottom, 0, 124))),
        }.Filling();
    }
}
