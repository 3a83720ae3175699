/*
 * Checks what a match counts and pays, the table of results, battle news, tips, hints, quests and
 * grenade clocks, by sending messages and then reading the widgets. The constructor starts a game
 * with the shared services and hangs the ear hub on the UI, so a test can also read what the
 * windows send out. Show puts a component on a canvas and lets it live for two frames, after which
 * Tell can reach it through the UI. Row, Line and Clock supply templates that the tested parts
 * look up by path. The services are reached through statics, so Dispose must end the game after a
 * test.
 */
using System.Numerics;
using static Fairground.Engine.Widgets;

namespace Fairground.Shooter.Tests;

public sealed class HudTests : IDisposable
{
    readonly TestGame game = new(1920, 1080);
    /// <summary>
    /// Notes these four messages in the order in which they are raised. A check on Heard therefore
    /// also says that none of the other kinds came in between.
    /// </summary>
    readonly Ear hub = new(Message.LockCursor, Message.ApplyExitWindow, Message.GetTip, Message.SendTip);

    public HudTests()
    {
        game.Add(new SceneObject("services")
        {
            new UIMain(), new Coroutines(), new ResourcesLoader(), new ItemsFactory(), new GameManager(),
        });
        // The services have to live through a frame before the ear can be hung on the UI.
        game.Frames(1);
        StaticType.UI.AddSubscriber(hub);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Goes through the UI hub and not to one chosen component, so it reaches a part only once that
    /// part listens there.
    /// </summary>
    static void Tell(Message message, params object?[] parameters) => StaticType.UI.Reaction(message, parameters);

    T Show<T>(T part, params SceneObject[] parts) where T : Component
    {
        // The other parts become children of the part's own object, where Object.Child finds them
        // by name.
        game.Add(new SceneObject("canvas") { new Canvas(), new SceneObject("part") { part, parts } });
        game.Frames(2);
        return part;
    }

    // What a match counts and pays.

    [Fact]
    public void A_won_match_is_completed_and_paid()
    {
        var (statistics, awards, profile, ear) = (new Statistics(), new Awards(), new Profile(), new Ear(Message.Result));
        // Frags pay 10 experience and 5 credits apiece, accuracy 1 experience per percent. Three
        // frags at 40 percent give 3 * 10 + 40 = 70 experience and 3 * 5 = 15 credits.
        awards.Parameters.AddRange([new(StatisticParameter.Frags, 10, 5), new(StatisticParameter.Accuracy, 1, 0)]);
        game.Add(new SceneObject("match") { profile, statistics, awards });
        game.Frames(1);
        awards.AddSubscriber(ear);
        // Read before the match, because the profile may start with values of its own; the check
        // below is on the gain.
        var (experience, credits) = (profile.Expa, profile.Credits);
        statistics.Reaction(Message.GamePhase, GamePhase.Game);
        for (var shot = 0; shot < 5; shot++)
            statistics.Reaction(Message.StatisticUpdate, StatisticParameter.Shots, 1f, true);
        // Two hits out of five shots make the accuracy of 40 that is expected below.
        statistics.Reaction(Message.StatisticUpdate, StatisticParameter.Hits, 2f, true);
        statistics.Reaction(Message.StatisticUpdate, StatisticParameter.Frags, 3f, true);
        // These two seconds are the Time that the statistics must show.
        game.Seconds(2);
        statistics.Reaction(Message.Result, true, BattleResult.Victory, ResultContext.CalculatedResult);
        Assert.Equal([5, 2, 3, 40, 1, 1, 2, 70, 15],
            new[]
            {
                StatisticParameter.Shots, StatisticParameter.Hits, StatisticParameter.Frags, StatisticParameter.Accuracy,
                StatisticParameter.Battles, StatisticParameter.Victories, StatisticParameter.Time, StatisticParameter.Experience,
                StatisticParameter.Credits,
            }.Select(parameter => statistics.GetItem(parameter, -1)));
        Assert.Equal((experience + 70, credits + 15), (profile.Expa, profile.Credits));
        // The awards tell their subscribers of the result once, not once for each parameter that
        // pays.
        Assert.Single(ear.Heard);
        // Waiting for the next start wipes the statistics, so GetItem falls back to the -1 it is
        // handed.
        statistics.Reaction(Message.GamePhase, GamePhase.WaitingForStart);
        Assert.Equal(-1, statistics.GetItem(StatisticParameter.Shots, -1));
    }

    /// <summary>One blow can meet several parts of a body.</summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(1, 9, 100)]
    public void Nobody_hits_less_than_never_or_more_than_always(int shots, int hits, int accuracy)
    {
        // Without a shot the accuracy must be 0 and not the outcome of a division by zero. Nine
        // hits from one shot would be 900 percent and are held at 100.
        var statistics = new Statistics();
        game.Add(new SceneObject("match") { statistics });
        statistics.AddNewItem(StatisticParameter.Shots, shots, addition: true);
        statistics.AddNewItem(StatisticParameter.Hits, hits, addition: true);
        statistics.Reaction(Message.Result, true);
        Assert.Equal(accuracy, statistics.GetItem(StatisticParameter.Accuracy, -1));
    }

    [Fact]
    public void Metres_are_counted_that_somebody_walks_and_not_those_that_he_is_put_away()
    {
        var (statistics, walker) = (new Statistics(), new DistanceCalculator());
        game.Add(new SceneObject("match") { statistics });
        var unit = game.Add(new SceneObject("unit") { walker });
        game.Frames(1);
        for (var step = 0; step < 90; step++)
        {
            // Ninety steps of 0.1, one per frame, make 9 metres.
            unit.Transform.Position += new Vector3(0.1f, 0, 0);
            game.Frames(1);
        }
        // A jump of some 80 metres within one frame is no walk. If it were counted, the distance
        // would be near 90, far outside the tolerance of 1.
        unit.Transform.Position = new Vector3(0, 0, 80);
        game.Seconds(2);
        Assert.Equal(9, statistics.GetItem(StatisticParameter.Distance, 0), 1.0);
    }

    // The table of both sides.

    internal sealed class TwoSides : StaticBehaviour, IGameRules
    {
        public override StaticType StaticType => StaticType.GameRules;

        /// <summary>
        /// Side 7 has a player but no place in the window, which has two roots and two score
        /// labels. It must neither appear nor break the table.
        /// </summary>
        public IReadOnlyDictionary<int, TeamNet> Teams { get; } = new Dictionary<int, TeamNet>
        {
            [0] = new() { Players = [new SingleNetPlayer(), new SingleNetPlayer()], Score = 4 },
            [1] = new() { Players = [new SingleNetPlayer { TeamID = 1 }], Score = 2 },
            [7] = new() { Players = [new SingleNetPlayer { TeamID = 7 }] },
        };
    }

    /// <summary>
    /// The height of 50 is what puts the second row of a side at -50.
    /// </summary>
    [Template("UI/Items/ItemType/ItemTeamPlayer")]
    static SceneObject Row() => new SceneObject { new ItemTeamPlayer() }.Size(100, 50);

    WindowResult Table()
    {
        game.Add(new SceneObject("rules") { new TwoSides() });
        var (left, right, score, other) = (new SceneObject("left").Filling(), new SceneObject("right").Filling(), new Label(), new Label());
        var respawn = new SceneObject("respawn").Filling();
        // Roots and score labels go by the number of the side: index 0 is shown on the left, index
        // 1 on the right.
        var window = new WindowResult
        {
            TeamRoots = { left.Rect!, right.Rect! },
            TeamScores = { score, other },
            RespawnButton = respawn,
            EnableEsc = false,
        };
        return Show(window, left, right, respawn, new SceneObject("score") { score }, new SceneObject("other") { other });
    }

    [Fact]
    public void The_table_shows_both_sides_and_closes_with_the_key_that_opened_it()
    {
        var table = Table();
        // With the context of the key the table opens without a LockCursor, which the empty hub
        // shows below.
        Tell(Message.Result, true, ResultContext.TabPressed);
        game.Frames(2);
        Assert.True(table.Object.IsActive);
        Assert.Equal([0, -50], table.Object.Child("left")!.GetAllBelow<ItemTeamPlayer>().Select(row => row.Rect.AnchoredPosition.Y));
        Assert.Single(table.Object.Child("right")!.GetAllBelow<ItemTeamPlayer>());
        Assert.Equal(("4", "2"), (table.TeamScores[0].Text, table.TeamScores[1].Text));
        Assert.Empty(hub.Heard);
        Tell(Message.Result, false, ResultContext.TabPressed);
        Assert.False(table.Object.IsActive);
    }

    [Fact]
    public void A_result_stays_whoever_touches_that_key()
    {
        var table = Table();
        // A dead player is offered the respawn button; the final result that follows must take it
        // away again.
        Tell(Message.Result, true, ResultContext.PlayerDead);
        Assert.True(table.RespawnButton!.IsActive);
        // Flag and context come in the opposite order to the other calls, so the window has to
        // find them by type and not by position.
        Tell(Message.Result, ResultContext.CalculatedResult, true);
        Assert.False(table.RespawnButton.IsActive);
        // While a result is on show, pressing and releasing the key changes nothing. A Result of
        // false without the key's context is what closes it.
        Tell(Message.Result, true, ResultContext.TabPressed);
        Tell(Message.Result, false, ResultContext.TabPressed);
        Assert.True(table.Object.IsActive);
        Tell(Message.Result, false);
        Assert.False(table.Object.IsActive);
        // Each of the two results frees the cursor and the closing locks it again; the key adds
        // nothing to the list.
        Assert.Equal(["LockCursor False", "LockCursor False", "LockCursor True"], hub.Heard);
    }

    // News, tips, hints.

    [Template("UI/Items/ItemType/ItemBattleChat")]
    static SceneObject Line() => new SceneObject { new ItemBattleChat { Colors = { new(1, 0, 0), new(0, 0.5f, 0) } } }
        .With(new Label()).Size(100, 20);

    [Fact]
    public void Of_the_news_the_latest_four_stay_for_six_seconds()
    {
        var panel = Show(new PanelBattleChat());
        // Sends one line more than the panel holds, with the sides taking turns.
        for (var i = 0; i < 5; i++)
            Tell(Message.BattleMessageRequest, "Ann", "Bob", "label_kill", "", i % 2);
        game.Frames(2);
        Assert.Equal(4, panel.Object.ChildCount);
        // Together with the two frames before, this is past the six seconds of the youngest line,
        // so the panel must be empty.
        game.Seconds(6);
        Assert.Equal(0, panel.Object.ChildCount);
    }

    [Fact]
    public void What_another_page_hides_halfway_is_gone_afterwards()
    {
        var (news, group) = (Show(new PanelBattleChat()), new CanvasGroup());
        var deed = Show(new WindowBattleAchievements { Pages = { Page.Battle }, Group = group }, new SceneObject("group") { group });
        // The window belongs to the Battle page, so that page is opened before a deed is told.
        Tell(Message.RequestPage, Page.Battle);
        game.Frames(2);
        Tell(Message.BattleMessageRequest, "Ann", "Bob", "label_kill", "", 0);
        Tell(Message.BattleAchieveRequest, "iFrag", 150);
        // Late enough for the group to be fully visible, early enough for the line of news to be
        // still there.
        game.Seconds(1.5);
        Assert.Equal((1, 1), (news.Object.ChildCount, group.Alpha));
        (news.Object.Active, deed.Object.Active) = (false, false);
        // The time of both the line and the fade runs out while their objects are inactive. Shown
        // again, neither may be stuck where it was interrupted.
        game.Seconds(6);
        (news.Object.Active, deed.Object.Active) = (true, true);
        game.Frames(2);
        Assert.Equal((0, 0), (news.Object.ChildCount, group.Alpha));
    }

    [Theory]
    [InlineData(0, "<color=#FF0000>Ann</color>", "<color=#007F00>Bob</color>")]
    [InlineData(1, "<color=#007F00>Ann</color>", "<color=#FF0000>Bob</color>")]
    [InlineData(9, "<color=#007F00>Ann</color>", "<color=#FF0000>Bob</color>")]
    public void Everybody_is_written_in_the_colour_of_his_side(int team, string performer, string victim)
    {
        // For side 0 the performer gets the first colour, for 1 and the unlisted 9 the second, and
        // the victim gets the other one. A green of 0.5 is written as 7F, since 0.5 * 255 = 127.5
        // is cut to 127.
        var (one, other) = (new Label(), new Label());
        var row = Show(new ItemBattleChat { PerformerText = one, VictimText = other, Colors = { new(1, 0, 0), new(0, 0.5f, 0) } },
            new SceneObject("one") { one }, new SceneObject("other") { other });
        row.Init(0, "Ann", "Bob", "label_kill", team, null, isHeadShot: false);
        Assert.Equal((performer, victim), (one.Text, other.Text));
    }

    [Fact]
    public void Tips_follow_each_other_until_one_is_nearly_there()
    {
        var (tip, percent) = (new Label(), new Label());
        var window = Show(new WindowLoading { Pages = { Page.Battle }, Tip = tip, PercentText = percent },
            new SceneObject("tip") { tip }, new SceneObject("percent") { percent });
        Tell(Message.RequestPage, Page.Battle);
        Tell(Message.ToBattle);
        // Opening the window may have raised messages already; the counts below must start from
        // nothing.
        hub.Heard.Clear();
        // Handed straight to the window, because the ear on the UI listens for SendTip too and
        // would count it.
        window.Reaction(Message.SendTip, new TipEntity("one") { Title = "Kneel", TimeToReading = 2 });
        Assert.Equal("Kneel", tip.Text);
        // Just past the reading time of 2 seconds the window must have raised one message to get
        // the next tip.
        game.Seconds(2.1);
        Assert.Single(hub.Heard);
        window.Reaction(Message.LevelLoading, 0.954f);
        // 0.954 is 95.4 percent, shown without its fraction.
        Assert.Equal("95%", percent.Text);
        window.Reaction(Message.SendTip, new TipEntity("two") { TimeToReading = 2 });
        // The same reading time passes again, but this far into loading no further tip is asked
        // for, so the count stays at one.
        game.Seconds(2.1);
        Assert.Single(hub.Heard);
    }

    [Fact]
    public void The_hint_goes_within_a_second_once_somebody_walks()
    {
        var group = new CanvasGroup();
        var hint = Show(new PanelControls { CanvasGroup = group });
        // Looking around is not walking, and neither is a set of axes whose value is 0. The hint
        // must stay fully visible after both, whichever form the message takes.
        hint.Reaction(Message.Axis, Fairground.Runtime.Axis.Mouse_X, 1f);
        hint.Reaction(Message.Axis, new Dictionary<int, float> { [0] = 0 });
        game.Seconds(1.1);
        Assert.Equal(1, group.Alpha);
        hint.Reaction(Message.Axis, Fairground.Runtime.Axis.Vertical, 1f);
        // The fade takes one second: halfway alpha is 0.5, give or take a few frames, and after
        // 1.1 seconds the hint is destroyed.
        game.Seconds(0.5);
        Assert.Equal(0.5f, group.Alpha, 0.05f);
        game.Seconds(0.6);
        Assert.False(hint.IsAlive());
    }

    // The diary.

    [Fact]
    public void A_quest_is_begun_put_aside_and_done()
    {
        var diary = new QuestsController
        {
            Quests = { new(4, new("Hit"), new(QuestType.Attack)), new(7, new("Take"), new(QuestType.Take)) },
        };
        // After two calls for 7 and one for 4 both quests are available, but Hit alone is current.
        // The unknown number 99 must change nothing and not throw.
        diary.Swith(7);
        diary.Swith(7);
        diary.Swith(4);
        diary.Swith(99);
        Assert.Equal(["Take", "Hit"], diary.GetAvailable().Select(quest => quest.Name));
        Assert.Equal(["Hit"], diary.GetCurrent().Select(quest => quest.Name));
        // Completing takes the quest out of the current ones and puts it among the completed.
        diary.Complete(4);
        Assert.Empty(diary.GetCurrent());
        Assert.Equal(["Hit"], diary.GetCompleted().Select(quest => quest.Name));
    }

    // Clocks over things.

    [Template("UI/Items/ItemType/InteractiveTimer")]
    static SceneObject Clock()
    {
        // One label serves as child and as TimerText, so a test can read the clock through its
        // timer.
        var label = new Label();
        return new SceneObject { new InteractiveTimer { TimerText = label }, new SceneObject("seconds") { label } }.Size(10, 10);
    }

    [Fact]
    public void The_last_grenade_turns_red_and_has_a_clock_that_runs_out()
    {
        var (image, count) = (new Image(), new Label());
        var counters = Show(new InteractiveItemController { GrenadeImage = image, GrenadeCount = count },
            new SceneObject("image") { image }, new SceneObject("count") { count });
        var grenade = game.Add(new SceneObject("grenade"));
        // The 1 includes the grenade just used, so 0 are left and the image loses its green. The 2
        // is the time on the clock in seconds.
        Tell(Message.GrenadesUse, 1, 2, "", grenade.Transform);
        game.Frames(2);
        Assert.Equal(("0", 0), (count.Text, image.Tint.G));
        var clock = counters.GetBelow<InteractiveTimer>()!;
        Assert.Equal("2", clock.TimerText!.Text);
        game.Seconds(1);
        Assert.Equal("1", clock.TimerText.Text);
        // Makes more than 2 seconds in all, after which the clock destroys itself.
        game.Seconds(1.1);
        Assert.False(clock.IsAlive());
        // With no grenade to use, the same message must not bring up a clock.
        Tell(Message.GrenadesUse, 0, 2, "", grenade.Transform);
        game.Frames(2);
        Assert.Null(counters.GetBelow<InteractiveTimer>());
    }
}
