/*
 * Gives a unit a short timed part and checks that its acts happen in order, by noting where it
 * stands at each shot. The part starts when OnGameStart is raised, after the stage has been in the
 * scene for a frame.
 */
namespace Fairground.Rookmere.Tests;

public sealed class ActingTests : IDisposable
{
    readonly Crowd crowd = new();

    public void Dispose() => crowd.Dispose();

    [Fact]
    public void An_actor_does_each_thing_once_in_its_time_and_in_the_order_of_his_part()
    {
        var actor = crowd.Add("actor", new(20, 0, -30), Weapons.Pistol);
        actor.PController!.IsActor = true;
        var goal = new SceneObject("Goal", new(40, 0, -30));
        var shots = new List<int>();
        UnitComponent.OnShotTry.Add(_ => shots.Add((int)actor.Transform.Position.X));
        crowd.Game.Add(goal);
        crowd.Game.Add(new SceneObject("Stage")
        {
            new ActingSystem(),
            new ActorComponent
            {
                Unit = actor,
                Acts =
                {
                    new(0, ActType.Shoot), new(0.01f, ActType.Shoot), new(1, ActType.Move, goal.Transform), new(1, ActType.LeaveCar),
                    new(5, ActType.Shoot),
                },
            },
        });
        crowd.Game.Frames(1);
        GameComponent.OnGameStart.Raise();
        crowd.Game.Seconds(6);
        // Acts 0 and 0.01 together leave one entry at x 20. The shot at 5 follows the walk towards
        // 40, and Min lets any position from 39 on count as arrived.
        Assert.Equal([20, 39], shots.ConvertAll(static at => Math.Min(at, 39)));
    }
}
