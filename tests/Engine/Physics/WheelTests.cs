/*
 * Drives a car on four wheels over a wide ground and checks that it settles, speeds up, turns,
 * brakes and sleeps again. The constructor builds the whole car, wheels included, before it enters
 * the game, and Drive sets torque and brake on the wheels together.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class WheelTests : PhysicsTest
{
    readonly Body car = new() { Mass = 1000, Drag = 0.1f, AngularDrag = 1, CenterOfMass = new(0, 0.4f, 0) };
    readonly Wheel[] wheels;

    /// <summary>Forward is +z; the first two wheels steer.</summary>
    public WheelTests()
    {
        Put(new BoxCollider { Size = new Vector3(500, 2, 500) }, y: -1);
        // The box begins 0.5 above the car's origin, while wheels of radius 0.5 at height 0.5
        // reach down to it. A car that stands on its wheels is therefore at height 0.
        var whole = new SceneObject("car", new(0, 1, 0)) { car, new BoxCollider { Size = new(2, 1, 4), Center = new(0, 1, 0) } };
        wheels = [.. new Vector3[] { new(-1, 0.5f, 1.5f), new(1, 0.5f, 1.5f), new(-1, 0.5f, -1.5f), new(1, 0.5f, -1.5f) }.Select(place =>
        {
            var wheel = new Wheel { Radius = 0.5f };
            whole.Add(new SceneObject("wheel", place) { wheel });
            return wheel;
        })];
        Game.Add(whole);
    }

    [Fact]
    public void Carries_drives_steers_and_stops_a_car()
    {
        Assert.All(wheels, wheel => Assert.False(wheel.IsOnGround));
        Steps(200);
        Assert.All(wheels, wheel => Assert.True(wheel.IsOnGround));
        Near(new Vector3(-1, 0.5f, 1.5f), wheels[0].Position, 0.05f);
        Assert.True(car.IsAsleep);

        // The car is asleep here, so the torque has to wake it. Four wheels with 800 / 0.5 = 1600
        // of force each push 1000 of mass by 6.4 a second squared, about 19 after 3 seconds before
        // drag.
        Drive(torque: 800);
        Steps(150);
        Assert.InRange(car.Transform.Position.Z, 10, 40);
        Assert.InRange(car.Velocity.Z, 10, 30);
        Assert.Equal(0, car.Transform.Position.X, 0.1f);

        wheels[0].Steering = wheels[1].Steering = 20;
        Steps(60);
        Assert.True(car.Transform.EulerAngles.Y is > 20 and < 180, $"Turned by {car.Transform.EulerAngles.Y} degrees.");
        Assert.True(car.Transform.Up.Y > 0.95f, "It has nearly fallen over.");

        Drive(torque: 0, brake: 5000);
        Steps(300);
        Assert.True(car.IsAsleep);
        Assert.Equal(0, car.Transform.Position.Y, 0.05f);
    }

    [Fact]
    public void Stands_on_no_trigger_and_on_nothing_that_its_layer_passes_by()
    {
        Put(new BoxCollider { Size = new Vector3(50, 1, 50), IsTrigger = true }, y: 1);
        // Both slabs have their top at 1.5. Wheels that stood on either would hold the car up
        // there instead of at 0.
        Put(new BoxCollider { Size = new Vector3(50, 1, 50) }, y: 1).Object.Layer = 7;
        Physics.LetMeet(0, 7, false);
        Steps(200);
        Assert.Equal(0, car.Transform.Position.Y, 0.05f);
    }

    void Drive(float torque, float brake = 0)
    {
        foreach (var wheel in wheels)
            (wheel.Torque, wheel.Brake) = (torque, brake);
    }
}
