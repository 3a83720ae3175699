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
        var (work, damage) = (generator.Get<InteractiveSimpleProcessorHold>()!, generator.Object.Child("Damage")!.Get<InteractiveSimpleBehaviour>()!);
        Assert.False(damage.GetAvailable());
        Mend(generator, work);
        Assert.True(damage.GetAvailable());
        night.Me.Transform.Position = generator.TransformInterest!.Position;
        night.Game.Seconds(0.5);
        var left = work.CurrentTime;
        night.Game.Press(Key.E);
        night.Game.Seconds(2.5);
        Assert.InRange(work.CurrentTime, left + 4, work.BaseTime);
        night.Game.Seconds(15);
        Assert.Equal(work.BaseTime, work.CurrentTime);
        Assert.False(damage.GetAvailable());

        void Mend(IInteractive thing, InteractiveSimpleProcessorHold hold)
        {
            var hands = new InteractiveActor();
            night.Game.Add(new SceneObject("Friend") { hands });
            hold.ForceTimer(0.4f);
            hands.StartUse(thing, null);
            night.Game.Seconds(0.2);
            hands.StopUseCurrentObject();
        }
    }
}
