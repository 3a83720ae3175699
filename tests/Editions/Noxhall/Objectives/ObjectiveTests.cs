/*
 * Plays the quest system on a bare farm without a real match. Lead puts a QuestDispatcher with the
 * wanted quests into the scene, Add puts in things that count towards a quest, and Load announces
 * a map, which begins the quests that launch themselves. Things have to be there before Load, and
 * what is finished before it counts for nothing. Finish reports a thing as done directly, while
 * Use takes the longer way through an actor who has to be allowed to work at it. Leaving for the
 * Hangar map clears the night's progress, so one dispatcher can serve several nights.
 */
namespace Fairground.Noxhall.Tests;

public sealed class ObjectiveTests : IDisposable
{
    readonly Farmland farm = new();

    public void Dispose() => farm.Dispose();

    /// <summary>
    /// Runs one frame after adding the dispatcher, so that the scene has taken it up before things
    /// and maps follow. It is returned for tests that ask it which quests exist.
    /// </summary>
    QuestDispatcher Lead(params Quest[] quests)
    {
        var dispatcher = new QuestDispatcher { Quests = [.. quests] };
        farm.Game.Add(new SceneObject("Objectives") { dispatcher });
        farm.Game.Frames(1);
        return dispatcher;
    }

    /// <summary>
    /// Tells the whole game of the map by message and gives it three frames to react; no level is
    /// really loaded.
    /// </summary>
    void Load(MapType map)
    {
        StaticType.UI.Reaction(Message.LevelLoaded, null, map);
        farm.Game.Frames(3);
    }

    /// <summary>
    /// With sums a thing adds 4 at a time and stays active, so it can be finished repeatedly;
    /// otherwise it is done once. The processor sits on the same object because Finish looks for it
    /// there.
    /// </summary>
    QuestObject Add(string quest, int index = -1, bool sums = false)
    {
        var thing = new QuestObject { QuestID = quest, Index = index, Increment = sums ? 4 : 0, AlwaysActive = sums };
        var work = new InteractiveSimpleProcessor();
        farm.Game.Add(new SceneObject("Thing") { work, thing });
        farm.Game.Frames(1);
        return thing;
    }

    /// <summary>
    /// Calls the completion handler itself and so skips availability and holding time. The actor
    /// may be null, which stands for nobody having done it.
    /// </summary>
    static void Finish(QuestObject thing, IActor? actor) => thing.Get<InteractiveSimpleProcessor>()!.OnComplete?.Invoke(actor);

    [Fact]
    public void Two_nights_in_a_row_lead_from_the_generators_over_the_switch_through_the_gate()
    {
        Lead([.. QuestTable.All]);
        // The second round runs on the same dispatcher, so anything left over from the first night
        // would show in the counts below.
        for (var night = 1; night <= 2; night++)
        {
            List<SceneObject> generators = [.. Enumerable.Range(0, 5).Select(i => farm.Place(FarmThings.Generator, new(10 * i, 0, 20)))];
            SceneObject main = farm.Place(FarmThings.MainSwitch, new(0, 0, 30)), gate = farm.Place(FarmThings.Gate, new(0, 0, 40));
            Load(MapType.Battle);
            // Four of the five generators are enough. The switch refuses before each of them, and
            // after the fourth the spare one refuses while the switch gives way.
            foreach (var generator in generators.Take(4))
            {
                Assert.False(Use(main));
                Assert.True(Use(generator));
            }
            Assert.False(Use(generators[4]));
            Assert.False(Use(gate));
            Assert.True(Use(main));
            Assert.True(gate.Child("Open")!.IsActive);
            // Somebody else leaves first, and the gate stays open.
            var other = farm.AddUnit().Actor;
            Assert.True(Use(gate, other));
            // What was heard piles up over both nights, so the ends of earlier nights are skipped:
            // none in the first, one in the second.
            Assert.Empty(farm.Heard<IQuest>(Message.EndGame).Skip(night - 1));
            Assert.True(Use(gate));
            Assert.Equal(QuestTable.Leave, farm.Heard<IQuest>(Message.EndGame)[night - 1].ID);
            // Generators, switch and gate make three quests a night for team 0, so 3 are heard
            // after the first night and 6 after the second.
            Assert.Equal(3 * night, farm.Heard<IQuest>(Message.QuestStarted).Count(quest => quest.Team == 0));
            // The things go before the next round puts new ones in the same places.
            generators.Append(main).Append(gate).ToList().ForEach(thing => thing.DestroyNow());
            Load(MapType.Hangar);
        }
    }

    /// <summary>Works at it until it is done, in no time.</summary>
    bool Use(SceneObject thing, InteractiveActor? actor = null)
    {
        // False comes back when the thing is not available, when the actor may not start, or when
        // he is still busy with it afterwards. Only the holding time is skipped; the rules about
        // who may do what and when still apply.
        var work = thing.Get<InteractiveSimpleProcessorHold>()!;
        actor ??= farm.Me.Actor;
        if (!thing.Get<IInteractive>()!.GetAvailable() || !actor.StartUse(thing.Get<IInteractive>(), null))
            return false;
        work.ForceTimer(1);
        farm.Game.Frames(2);
        return actor.CurrentInteractive is null;
    }

    [Theory]
    [InlineData(0, false, false, true)]
    [InlineData(1, false, false, false)]
    [InlineData(1, true, false, true)]
    [InlineData(0, false, true, false)]
    public void What_counts_depends_on_who_has_done_it(int team, bool alsoOthers, bool onlyPlayer, bool counts)
    {
        // A unit of team 0 counts and one of team 1 does not, unless TriggerOnlyForOtherTeam lets
        // it in. OnlyForPlayer turns away even a unit of the own team that is not the player.
        Lead(new Quest { ID = "a", AutoLaunch = true, TriggerOnlyForOtherTeam = alsoOthers, OnlyForPlayer = onlyPlayer });
        var thing = Add("a");
        Finish(thing, farm.Me.Actor);
        // The player himself would count, but the map has not been loaded yet.
        Assert.False(thing.Completed);
        Load(MapType.Battle);
        Finish(thing, null);
        Assert.False(thing.Completed);
        Finish(thing, farm.AddUnit(team: team).Actor);
        Assert.Equal(counts, thing.Completed);
    }

    [Fact]
    public void A_sum_needs_less_when_a_part_of_it_has_failed()
    {
        var quest = new Quest { ID = "a", AutoLaunch = true, AmountToComplete = 10 };
        Lead(quest);
        var thing = Add("a", sums: true);
        Load(MapType.Battle);
        Finish(thing, farm.Me.Actor);
        Finish(thing, farm.Me.Actor);
        Assert.True(quest.Active);
        // Twice 4 makes 8 of 10, so the quest is still open. Two that failed lower the need to 8,
        // which has already been reached, and the quest ends without another success.
        quest.OnObjectComplete(farm.Me.Actor, 0, 2);
        Assert.False(quest.Active);
    }

    [Fact]
    public void Whoever_is_begun_twice_hears_of_each_part_once()
    {
        Quest part = new() { ID = "part" }, whole = new() { ID = "whole", AutoLaunch = true, Subquests = ["part"] };
        Lead(whole, part);
        Load(MapType.Battle);
        // Load has already begun this quest. Beginning it again must not listen to the part a
        // second time, or the one completion below would be counted as two changes.
        whole.Activate();
        var changes = 0;
        whole.OnChange += _ => changes++;
        Assert.Equal(1, whole.LeftToComplete);
        part.CompleteQuest(null);
        Assert.Equal(1, changes);
    }

    [Fact]
    public void Whoever_has_an_objective_of_his_own_goes_on_with_his_own()
    {
        var dispatcher = Lead(
            new Quest { ID = "find", AutoLaunch = true, Personalized = true, NextIDs = ["bring"] },
            new Quest { ID = "bring", Personalized = true });
        var found = Enumerable.Range(0, 3).Select(_ => Add("find")).ToList();
        var brought = Enumerable.Range(0, 3).Select(_ => Add("bring")).ToList();
        Load(MapType.Battle);
        // A personalized quest is split by thing, and each thing's ID takes its number as a
        // suffix.
        Assert.Equal(["find_0", "find_1", "find_2"], found.Select(thing => thing.QuestID));
        Finish(found[1], farm.Me.Actor);
        // Finishing find_1 opens only bring_1; the other two owners have not got that far.
        Assert.Equal([false, true, false], brought.Select(thing => thing.Available));
        Assert.Same(
            brought[1],
            dispatcher.GetByTeam(0, onlyActive: true).Single(thing => thing.QuestID.StartsWith("bring", StringComparison.Ordinal)));
        Load(MapType.Hangar);
        // The copies made for each owner are gone after the match, and the two quests given to
        // Lead are left.
        Assert.Equal(2, dispatcher.Quests.Count);
    }

    [Fact]
    public void Two_places_that_exclude_each_other_never_both_get_something_however_many_are_asked_for()
    {
        Lead([.. QuestTable.All]);
        for (var i = 0; i < 20; i++)
        {
            var places = FarmThings.Propellers([new(0), new(50, 0, 0), new(100, 0, 0)]);
            var spawner = places.Get<SpawnObjects>()!;
            // Three are asked for at three points, but the first two ban each other. That leaves
            // the third point and one of the pair, so 2 in all.
            spawner.QuestsCount = new Clamper(3, 3, 9);
            var (one, other) = (spawner.Points[0].Point!, spawner.Points[1].Point!);
            // The bans are set before the places enter the game, because the spawner does its work
            // in the frames after that.
            one.Object.Add(new Spawn { BanPoint = other });
            other.Object.Add(new Spawn { BanPoint = one });
            farm.Game.Add(places);
            farm.Game.Frames(2);
            Assert.Equal(2, spawner.TotalSpawns);
            Assert.Equal(1, one.Object.Children.Length + other.Object.Children.Length);
            places.DestroyNow();
        }
    }
}
