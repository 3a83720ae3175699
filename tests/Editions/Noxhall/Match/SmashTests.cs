/*
 * Checks that the hunter's blows undo the work on a generator, and that he stops by himself when
 * nothing is left to undo or the work is finished. CurrentTime is the work still to do, so a blow
 * raises it, and BaseTime means that nothing is mended. An actor without a unit plays the friend,
 * whose short use in Mend gives the hunter something to smash.
 */
namespace Fairground.Noxhall.Tests;

public sealed class SmashTests
{
    [Fact]
    public void The_hunter_undoes_with_each_blow_what_was_mended_until_nothing_is_left()
    {
        using var night = new Night(isHunter: true);
        foreach (var other in night.Manager.People.Where(unit => !unit.IsMine))
            other.IsReleased = false;
        var generator = Scenes.All<InteractiveSimpleBehaviour>().First(thing => thing.TypePoint == PriorityTable.Generator);
        var work = generator.Get<InteractiveSimpleProcessorHold>()!;
        var damage = generator.Object.Child("Damage")!.Get<InteractiveSimpleBehaviour>()!;
        var friend = new InteractiveActor();
        night.Game.Add(new SceneObject("Friend") { friend });
        var hands = night.Me.GetBelow<InteractiveActor>()!;
        Assert.False(damage.GetAvailable());
        Mend(generator, work);
        Assert.True(damage.GetAvailable());
        night.Me.Transform.Position = generator.TransformInterest!.Position;
        night.Game.Seconds(0.5);
        var left = work.CurrentTime;
        night.Game.Press(Key.E);
        // Waits at most 2.5 seconds for the first blow, which shows as more work left than before.
        for (var end = Time.Now + 2.5; work.CurrentTime <= left && Time.Now < end;)
            night.Game.Frames(1);
        night.Game.Frames(1);
        Assert.Contains("blow", Hearing.Now);
        night.Game.Seconds(1.7);
        Assert.InRange(work.CurrentTime, left + 4, work.BaseTime);
        night.Game.Seconds(15);
        Assert.Equal(work.BaseTime, work.CurrentTime);
        Assert.False(damage.GetAvailable());
        Assert.Null(hands.CurrentInteractive);

        // Nor does he go on when somebody has finished it under his blows.
        Mend(generator, work);
        night.Game.Press(Key.E);
        night.Game.Seconds(0.5);
        Assert.Same(damage, hands.CurrentInteractive);
        // So close to the end that the friend finishes it within the half second below, while the
        // hunter is still at it.
        work.ForceTimer(0.999f);
        Assert.True(friend.StartUse(generator, null));
        night.Game.Seconds(0.5);
        Assert.True(work.Completed);
        Assert.Null(hands.CurrentInteractive);

        // Leaves the work at 0.4 or a little more, with nobody at it.
        void Mend(IInteractive thing, InteractiveSimpleProcessorHold hold)
        {
            hold.ForceTimer(0.4f);
            friend.StartUse(thing, null);
            night.Game.Seconds(0.2);
            friend.StopUseCurrentObject();
        }
    }
}
