/*
 * Checks how an actor takes up, holds, leaves and finishes a timed piece of work on a small
 * Farmland. The tests add a processor, which keeps the time and the rules, and get back the thing
 * around it, which actors use and which carries the button and the ring. They let game time run
 * and compare callbacks, remaining seconds and visibility. Work can end by completion, by the
 * actor letting go or by being switched off, and the tests tell these apart.
 */
namespace Fairground.Noxhall.Tests;

public sealed class UseTests : IDisposable
{
    /// <summary>
    /// Shared by the small game's test: the first ring comes after 1 second of work and others
    /// every 2. A hit takes off a quarter of BaseTime, a miss adds a twentieth.
    /// </summary>
    static readonly HoldCheck ring = new(Page.MiniGameInspiration, "ring") { After = 1, Every = 2, Gain = 0.25f, Loss = 0.05f };

    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so each has a farm of its own,
    /// which Dispose clears away.
    /// </summary>
    readonly Farmland farm = new();

    public void Dispose() => farm.Dispose();

    [Fact]
    public void Who_stays_with_a_thing_finishes_it_and_everybody_hears_of_it_in_turn()
    {
        var told = new List<string>();
        var thing = farm.Add(new InteractiveSimpleProcessorHold { BaseTime = 2 });
        thing.OnSetVisible += isVisible => told.Add($"button {isVisible}");
        thing.OnComplete += () => told.Add("done");
        thing.OnStopInteract += actor => told.Add($"stop {actor == farm.Me.Actor}");
        farm.Me.Actor.OnCompleteInteractCallback += _ => told.Add("mine");
        farm.Me.Actor.OnStopUse += () => told.Add("hands free");
        farm.Game.Seconds(0.1);
        Assert.True(thing is { Visible: true, Interactable: true });
        thing.OnClick();
        // 1.9 of the 2 seconds are over, so he must still be at it. The next 0.2 carry him past
        // the end.
        farm.Game.Seconds(1.9);
        Assert.Same(thing, farm.Me.Actor.CurrentInteractive);
        farm.Game.Seconds(0.2);
        // The order is the rule here: completion is told before the stop, and the thing reports
        // the stop both before and after the actor's hands are free. Only the last six entries
        // count, since the button has reported earlier too.
        Assert.Equal(["button False", "done", "mine", "stop True", "hands free", "stop True"], told.Skip(told.Count - 6));
        Assert.True(thing.Completed);
        Assert.False(farm.Me.Actor.StartUse(null, null) && thing.IsBeingUsed(null));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void What_is_left_unfinished_says_so_once_and_keeps_what_was_done_or_not(bool resets, double secondsLeft)
    {
        var (stops, work) = (0, new InteractiveSimpleProcessorHold { BaseTime = 2, ResetOnStop = resets });
        var thing = farm.Add(work);
        var other = farm.AddUnit().Actor;
        work.OnCompleteStop += () => stops++;
        farm.Me.Actor.StartUse(thing, null);
        farm.Game.Seconds(1);
        // While the first actor works, a second can neither begin nor, by stopping, end the work
        // or raise the stop callback.
        Assert.False(work.StartInteract(other, null));
        work.StopInteract(other);
        Assert.Equal(0, stops);
        farm.Me.Actor.StopUseCurrentObject();
        Assert.Equal(1, stops);
        Assert.Equal(secondsLeft, work.CurrentTime, 0.05);
        // The second actor works at double speed, so he needs half the seconds left: 0.5 when
        // progress was kept, 1 when it was reset. The extra 0.1 carries him over the end.
        other.StartUse(thing, new(2));
        farm.Game.Seconds(secondsLeft / 2 + 0.1);
        Assert.True(thing.Completed);
        Assert.Equal(1, stops);
    }

    [Fact]
    public void The_ring_shows_what_is_done_also_when_it_was_undone_or_begins_anew()
    {
        var (shown, work) = (0f, new InteractiveSimpleProcessorHold { BaseTime = 2, Repeats = true });
        var thing = farm.Add(work);
        thing.OnUpdateCallback += part => shown = part;
        farm.Me.Actor.StartUse(thing, null);
        farm.Game.Seconds(1);
        farm.Me.Actor.StopUseCurrentObject();
        Assert.Equal(0.5f, shown, 0.05f);
        work.ForceTimer(0.1f);
        // A forced timer has to report to the ring at once, even with nobody at work and no frame
        // run.
        Assert.Equal(0.1f, shown);
        farm.Me.Actor.StartUse(thing, null);
        // A tenth of 2 seconds is done, so 1.8 are left and 2 are enough. Repeating work then goes
        // back to 0, but it still lets the actor go.
        farm.Game.Seconds(2);
        Assert.Null(farm.Me.Actor.CurrentInteractive);
        Assert.Equal(0, shown);
    }

    [Fact]
    public void The_player_sees_no_button_where_another_one_works_until_that_one_leaves()
    {
        var other = farm.AddUnit(place: new(5, 0, 0)).Actor;
        // Long enough not to finish by itself during the test, so only leaving or switching off
        // can end it.
        var work = new InteractiveSimpleProcessorHold { BaseTime = 50 };
        var thing = farm.Add(work, new(3, 0, 0));
        other.StartUse(thing, null);
        farm.Me.Transform.Position = new(2, 0, 0);
        farm.Game.Seconds(0.2);
        Assert.False(thing.Visible);
        Assert.Null(farm.Me.Actor.Near);
        other.StopUseCurrentObject();
        farm.Game.Seconds(0.1);
        Assert.True(thing is { Visible: true, Interactable: true });
        Assert.Same(thing, farm.Me.Actor.Near);
        // Nobody can go on with what is switched off under his hands.
        farm.Me.Actor.StartUse(null, null);
        work.Available = false;
        farm.Game.Frames(1);
        Assert.Null(farm.Me.Actor.CurrentInteractive);
        thing.Object.Destroy();
        farm.Game.Frames(2);
        Assert.Null(farm.Me.Actor.Near);
    }

    [Fact]
    public void A_small_game_throws_forward_or_back_and_whoever_leaves_it_gets_neither()
    {
        var (answers, work) = (new List<bool>(), new InteractiveSimpleProcessorHold { BaseTime = 100, Check = ring });
        var thing = farm.Add(work);
        work.OnMiniGameInteractCallback += (_, success) => answers.Add(success);
        farm.Me.Actor.StartUse(thing, null);
        farm.Game.Seconds(1.1);
        Assert.Equal(Page.MiniGameInspiration, BehaviourBase.UI!.CurrentPage);
        StaticType.UI.Reaction(Message.MiniGameInspiration, true);
        // About 1 second of 100 has run and the hit takes off 25, which leaves 74. Two seconds
        // later 72 are left, and the miss adds 5 to make 77.
        Assert.Equal(74, work.CurrentTime, 0.2f);
        farm.Game.Seconds(2);
        StaticType.UI.Reaction(Message.MiniGameInspiration, false);
        Assert.Equal(77, work.CurrentTime, 0.2f);
        farm.Game.Seconds(2);
        farm.Me.Actor.StopUseCurrentObject();
        Assert.Equal(Page.GameMode, BehaviourBase.UI!.CurrentPage);
        // He has left while a ring was open, so this late answer must not be counted. The list
        // keeps just the two earlier ones.
        StaticType.UI.Reaction(Message.MiniGameInspiration, false);
        Assert.Equal([true, false], answers);
    }

    [Fact]
    public void A_door_that_nobody_has_touched_is_broken_by_nobody()
    {
        var door = new InteractiveSimpleProcessorObjectEnabler();
        var leaf = new SceneObject("leaf") { Active = false };
        var who = new List<IActor?>();
        door.ObjectsToEnable.Add(leaf);
        var thing = farm.Add(door);
        thing.Object.Add(leaf);
        door.OnComplete += who.Add;
        farm.Me.Actor.StartUse(thing, null);
        Assert.True(leaf.IsActive && thing.IsBeingUsed(farm.Me.Actor));
        farm.Me.Actor.StopUseCurrentObject();
        Assert.False(leaf.IsActive || thing.IsBeingUsed(farm.Me.Actor));
        // The door is completed after its user has left, and the completion must still name him as
        // the last one who touched it.
        door.SetCompleted();
        Assert.Equal([farm.Me.Actor], who);
        Assert.False(thing.GetAvailable());

        // Nobody has ever used this one, so there is no actor to go with the resource change. It
        // has to complete all the same.
        var untouched = new InteractiveSimpleProcessorObjectEnabler { ResourceChanger = new ResourceChanger() };
        farm.Add(untouched, new(9, 0, 0));
        untouched.SetCompleted();
        Assert.True(untouched.Completed);
    }
}
