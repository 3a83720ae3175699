/*
 * Takes each daily task, plays the deed that should fulfil it and expects the task to be
 * completed. The table names the character, his level and the deed for every task; the test starts
 * a night with them, stops the bots, begins the task and only then performs the deed. The deeds
 * use real strikes, keys and messages where they can, and shorten what would take long.
 */
namespace Fairground.Noxhall.Tests;

/// <summary>What a day asks for is done by playing.</summary>
public sealed class DeedTests
{
    /// <summary>
    /// Every task in TaskTable needs an entry here, or its test fails at the lookup. Wounding takes
    /// one strike at each survivor; knocking down takes a second round over all of them.
    /// </summary>
    static readonly Dictionary<string, (string Character, int Level, Action<Night> Deed)> deeds = new()
    {
        [TaskTable.Generators] = (Roster.Wren, 0, Mend),
        [TaskTable.Kills] = (Roster.Butcher, 0, night => Kill(night, 1)),
        [TaskTable.KillAll] = (Roster.Butcher, 0, night => Kill(night, GameManagerNoxhall.Survivors)),
        [TaskTable.Wound] = (Roster.Butcher, 0, static night => night.Survivors.ToList().ForEach(night.Strike)),
        [TaskTable.Knockdowns] = (
            Roster.Butcher, 0, static night => night.Survivors.Concat(night.Survivors).ToList().ForEach(night.Strike)),
        [TaskTable.GetWounded] = (Roster.Wren, 0, BleedThrice),
        [TaskTable.Upgrade] = (Roster.Wren, 0, static _ => Records.Units.Data!.GetCurrent()!.InstantUpgrade(BehaviourBase.Payer!)),
        [TaskTable.AsWren] = (Roster.Wren, 0, End),
        [TaskTable.AsFinch] = (Roster.Finch, 0, End),
        [TaskTable.Sprint] = (Roster.Otto, 5, Sprint),
        [TaskTable.Doors] = (Roster.Butcher, 5, RunThroughHouse),
        [TaskTable.LevelUp] = (Roster.Wren, 0, MendAllAndEnd),
        [TaskTable.Experience] = (Roster.Wren, 0, MendAllAndEnd),
        [TaskTable.Escape] = (Roster.Wren, 0, static night => night.Me.SetActive(false)),
    };

    public static TheoryData<string> All => [.. TaskTable.Table.Items.Select(static task => task.Id)];

    [Theory, MemberData(nameof(All))]
    public void A_task_is_completed_by_what_it_says(string id)
    {
        var (character, level, deed) = deeds[id];
        using var night = new Night(character, level);
        // Nobody else may act, so that any progress comes from the deed.
        night.StopBots();
        var task = Begin(id);
        deed(night);
        Assert.Equal(QuestState.Completed, task.State);
    }

    [Fact]
    public void Who_smashes_doors_has_struck_no_survivor()
    {
        using var night = new Night(isHunter: true);
        night.StopBots();
        var task = Begin(TaskTable.Wound);
        // The doors take damage from the player's own weapon, just as a survivor would, yet the
        // task about wounds must stay at 0.
        foreach (var door in Scenes.All<BreakableDoor>())
            door.Life!.ProcessDamage(night.Me.DamageSystem!);
        Assert.Equal(0, task.CurrentProgress);
    }

    /// <summary>
    /// Begins the task at the lowest difficulty it offers, in slot 0. Checking for Started makes
    /// sure that the later Completed is due to the deed.
    /// </summary>
    static DataQuestWithDifficulties Begin(string id)
    {
        var (tasks, task) = (Records.Tasks.Data!, Records.Tasks.Data!.GetItem<DataQuestWithDifficulties>(id)!);
        tasks.ActivateQuest(
            task, task.Reference!.Difficulties.Min(static band => band.Difficulty), 0, BehaviourBase.Payer!, replaceAvailable: false);
        Assert.Equal(QuestState.Started, task.State);
        return task;
    }

    static void Mend(Night night)
    {
        // The repair is brought to 97 percent so that only the last bit is left for the key. The
        // five frames let the game notice that the player stands at the generator before E is
        // pressed.
        var generator = Scenes.All<InteractiveSimpleBehaviour>().First(static thing => thing.TypePoint == PriorityTable.Generator);
        night.Me.Transform.Position = generator.TransformInterest!.Position;
        generator.Get<InteractiveSimpleProcessorHold>()!.ForceTimer(0.97f);
        night.Game.Frames(5);
        night.Game.Press(Key.E);
        night.Game.Seconds(4);
    }

    /// <summary>
    /// Two strikes bring a survivor down. With his life almost used up and leaking, he dies within
    /// the half second that follows.
    /// </summary>
    static void Kill(Night night, int count)
    {
        foreach (var victim in night.Survivors.Take(count))
        {
            night.Strike(victim);
            night.Strike(victim);
            victim.SettingsContainer!.GetSetting(SettingName.Life).Current = 0.1f;
            victim.GetBelow<SimpleHPSystem>()!.LifeLeak = true;
            night.Game.Seconds(0.5);
        }
    }

    /// <summary>
    /// Each round strikes once and then heals by the ability. He must be back to normal before the
    /// next strike, or that one would knock him down instead of wounding him again.
    /// </summary>
    static void BleedThrice(Night night)
    {
        for (var i = 0; i < 3; i++)
        {
            night.Strike(night.Me);
            StaticType.UI.Reaction(
                Message.Use, night.Me.Data is DataUnitNoxhall wren ? wren.GetAbilityBinding(AbilityTable.Healing) : null);
            night.Game.Seconds(4);
            Assert.Equal(PlayerState.Normal, night.Me.CurrentState);
        }
    }

    /// <summary>
    /// Ends the match with no quest as its cause; the second leaves time for the results to be
    /// counted.
    /// </summary>
    static void End(Night night)
    {
        StaticType.UI.Reaction(Message.EndGame, [null]);
        night.Game.Seconds(1);
    }

    static void MendAllAndEnd(Night night)
    {
        // Four repairs are entered into the statistics without being played, and the end of the
        // match turns them into experience.
        BehaviourBase.Statistics!.IncrementStat(PayTable.Repairs, 4);
        End(night);
    }

    // The road is long enough for one sprint at a time.
    static void Sprint(Night night)
    {
        for (var i = 0; i < 4; i++)
        {
            // Back to the start of the road each time, or the later sprints would run out of room.
            night.Me.Transform.Position = FarmPlan.MiddleOf(19, 4);
            night.Game.Frames(2);
            StaticType.UI.Reaction(Message.Use, ((DataUnitNoxhall)night.Me.Data!).GetAbilityBinding(AbilityTable.Sprint));
            night.Game.Hold(Key.S);
            night.Game.Seconds(3.2);
            night.Game.Release(Key.S);
        }
    }

    /// <summary>Two doors lie behind each other, and he knows how to run them down.</summary>
    static void RunThroughHouse(Night night)
    {
        night.Me.Transform.Position = FarmPlan.MiddleOf(23, 12);
        night.Game.Hold(Key.D);
        night.Game.Seconds(6);
        night.Game.Release(Key.D);
    }
}
