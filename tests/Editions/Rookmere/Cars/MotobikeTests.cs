/*
 * Checks that a rider is thrown off his bike by a sudden loss of speed, and that he lands again.
 * The scene is put together by hand from a floor, a few systems, a person and a bike. The test
 * seats the rider, sets the speed of the bike directly, and then follows his flight through OutPos
 * and IsFlying.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class MotobikeTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The loss of speed counts, not the speed: losing 10 throws him, losing 7 does not, and
    /// neither does going from 20 to 17.
    /// </summary>
    [Theory]
    [InlineData(10, 0, true)]
    [InlineData(7, 0, false)]
    [InlineData(20, 17, false)]
    public void Throws_off_who_is_stopped_at_once(float before, float after, bool flies)
    {
        Physics.LetMeet(Layers.Meetings);
        game.Add(new SceneObject("floor", new(0, -0.5f, 0)) { new BoxCollider { Size = new(200, 1, 200) } });
        game.Add(new SceneObject("systems")
        {
            new UIMain(), new UpdateSystem(), new ResourcesLoader(), new CarSystem(), new MotobikeSystem(),
        });
        var rider = new UnitComponent { Lives = 100 };
        var controller = new TopDownPController();
        var person = Resources.Load<SceneObject>(CityUnit.Path)!.Copy();
        person.Add(rider);
        person.Add(controller);
        var bike = Resources.Load<MotobikeComponent>(CityCar.PathOf(Motorbike.Name))!.Copy();
        game.Frames(2);
        controller.EnterCarImmediate(bike.Get<CarComponent>()!);
        Assert.True(rider.IsInCar);
        Assert.NotNull(bike.Rider);
        // Keeps the vehicle from driving by itself, so that the speeds set below are the ones that
        // count.
        bike.Get<VehicleRovanta>()!.CanMove = false;
        foreach (var speed in new[] { before, after })
        {
            bike.Get<Body>()!.Velocity = new Vector3(0, 0, speed);
            // Each speed lasts for one frame of 0.02 seconds, so the whole loss falls between two
            // frames.
            game.Frame(0.02);
        }
        game.Frames(1);
        Assert.Equal(!flies, rider.IsInCar);
        Assert.Equal(flies, controller.IsFlying);
        if (!flies)
            return;
        game.Seconds(0.5);
        Assert.InRange(rider.OutPos.Y, 2, 12);
        game.Seconds(2);
        Assert.False(controller.IsFlying);
        // Once he has landed the height of the flight is gone, and he himself lies on the ground,
        // ahead of where he was thrown.
        Assert.Equal(Vector3.Zero, rider.OutPos);
        Assert.InRange(rider.Transform.Position.Z, 2, 40);
        Assert.InRange(rider.Transform.Position.Y, -0.1f, 0.1f);
    }
}
