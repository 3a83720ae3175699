/*
 * Walks through the lobby as a player would, by clicks, keys and touches, and checks the page, the
 * people on the stage and the saved records that follow. Each test has its own TestGame, started
 * through Start or, where something must be set up or done differently, by calling Play itself;
 * the pauses after each step let pages and windows settle. The records are reached through static
 * classes, so they can be read only once a game is playing.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

public sealed class LobbyTests : IDisposable
{
    readonly TestGame game = new(1920, 1080);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_click_leads_to_the_character_another_into_the_night_and_a_third_back_home()
    {
        game.Play(new Noxhall());
        game.Seconds(3);
        game.Click("noxhall_survivor");
        game.Seconds(1);
        Assert.Equal(Page.UnitInfo, BehaviourBase.UI!.CurrentPage);
        game.Click("Play");
        // Loading may take a varying time, so the page is asked for once a second, for twenty
        // seconds at most.
        for (var seconds = 0; BehaviourBase.UI.CurrentPage != Page.GameMode && seconds < 20; seconds++)
            game.Seconds(1);
        Assert.Equal(Page.GameMode, BehaviourBase.UI.CurrentPage);
        Assert.Equal(Roster.Wren, BehaviourBase.GameManager!.Current!.Name);

        game.Press(Key.Escape);
        game.Seconds(1);
        game.Click("Leave");
        game.Seconds(5);
        Assert.Equal(Page.Base, BehaviourBase.UI.CurrentPage);
        game.Click("noxhall_hunter");
        game.Seconds(1);
        Assert.Equal((Page.UnitInfo, 1), (BehaviourBase.UI.CurrentPage, Records.Units.Data!.Team));
    }

    [Fact]
    public void Whoever_is_chosen_again_takes_the_place_of_a_locked_friend_who_was_looked_at()
    {
        Start();
        game.Click("noxhall_survivor");
        game.Seconds(1);
        // Looking at Finch puts him on the stage as a guest; choosing Wren again must clear the
        // guest, which is why null is expected.
        foreach (var (clicked, guest) in new[] { (Roster.Finch, Roster.Finch), (Roster.Wren, null) })
        {
            StaticType.UI.Reaction(Message.ItemClick, clicked);
            game.Frames(1);
            Assert.Equal(guest, Scenes.First<LobbyStage>()!.Guest?.ReferenceId);
        }
    }

    [Fact]
    public void Enter_keeps_a_new_name()
    {
        Start();
        StaticType.UI.Reaction(Message.RequestPage, Page.Stat);
        game.Seconds(1);
        game.Click("player_name");
        game.Type("Bartleby");
        game.Press(Key.Enter);
        game.Seconds(1);
        Assert.Equal("Bartleby", CommonRecords.Login.Data!.Value);
    }

    /// <summary>
    /// A change of character must replace the walking figure, not just alter it, hence the
    /// comparison by reference. The garbage is measured over 100 frames and divided, so that 300 is
    /// the limit for an average frame.
    /// </summary>
    [Fact]
    public void People_in_the_lobby_follow_the_choice_and_leave_no_garbage_while_they_stand_there()
    {
        Start();
        var before = Scenes.First<LobbyStage>()!.GetBelow<FarmGait>();
        Records.Units.Data!.SetCurrent(Records.Units.Data.GetItem<DataUnitNoxhall>(Roster.Otto)!);
        game.Seconds(1);
        Assert.NotSame(before, Scenes.First<LobbyStage>()!.GetBelow<FarmGait>());
        Assert.InRange(Garbage.Of(() => game.Frames(100)) / 100, 0, 300);
    }

    [Fact]
    public void Two_fingers_walk_to_a_generator_and_mend_it()
    {
        // Set before the game starts, so that it starts as on a phone.
        Platform.Kind = PlatformKind.Android;
        game.Play(new Noxhall());
        game.Seconds(3);
        game.Tap("noxhall_survivor");
        game.Seconds(1);
        game.Tap("Play");
        for (var seconds = 0; BehaviourBase.UI!.CurrentPage != Page.GameMode && seconds < 20; seconds++)
            game.Seconds(1);
        var generator = Scenes.All<InteractiveSimpleBehaviour>().First(static thing => thing.TypePoint == PriorityTable.Generator);
        var me = BehaviourBase.GameManager!.Current!;
        // Four units short of the generator, so that pushing the stick to the right leads him
        // there.
        me.Transform.Position = generator.TransformInterest!.Position - new Vector3(4, 0, 0);
        // Finger 2 stays on the stick during the first tap, which is thus made while he walks. The
        // second tap comes after it has been lifted.
        game.Push(2, "Hud/Stick", new Vector2(100, 0));
        game.Seconds(1);
        game.Tap("Hud/Generator/Button");
        game.Touch(2, isDown: false);
        game.Tap("Hud/Generator/Button");
        game.Seconds(1.5);
        Assert.True(generator.IsBeingUsed(null));
    }

    [Fact]
    public void On_the_next_day_what_took_time_is_ready_and_there_are_new_tasks()
    {
        Start();
        CommonRecords.SoftCurrency.Data!.Set(500);
        // LevelUp is tried only if InstantUpgrade has succeeded, and both must succeed for the
        // sums below to hold.
        Assert.True(Wren.InstantUpgrade(BehaviourBase.Payer!) && Wren.LevelUp(BehaviourBase.Payer!));
        new ReferenceRewardUniversal(ReferenceType.LootBoxes, BoxTable.Wooden, 1).Pay(BehaviourBase.Payer!);
        Assert.True(Box.TryStartAction(BehaviourBase.Payer!));
        var done = Records.Tasks.Data!.Quests[0];
        // Adding the whole TargetDelta fulfils the task in one step.
        BehaviourBase.TaskDispatcher!.Increment(done.ReferenceId, done.TargetDelta);
        game.Restart();
        game.Skip(TimeSpan.FromDays(1));
        Start();
        // What he had done is paid before the new day begins.
        Assert.Equal((2, 500 - 60 - 150 + 40), (Wren.Level, CommonRecords.SoftCurrency.Data!.Value));
        Assert.True(Box.IsTimeOut);
        Assert.Equal(6, Records.Tasks.Data!.Quests.Count(static task => task.State == QuestState.Started));
    }

    /// <summary>
    /// Looked up anew at each use, like Box below, so that after the restart the test sees the
    /// loaded records and not the old objects.
    /// </summary>
    static DataUnitNoxhall Wren => Records.Units.Data!.GetItem<DataUnitNoxhall>(Roster.Wren)!;

    static DataLootBoxUniversal Box => Records.Boxes.Data!.GetItem<DataLootBoxUniversal>(BoxTable.Wooden)!;

    void Start()
    {
        game.Play(new Noxhall());
        game.Seconds(3);
    }
}
