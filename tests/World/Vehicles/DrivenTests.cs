/*
 * Drives a VehicleRovanta through a small physics scene with a stub driver and checks its speed,
 * place and stance. The constructor builds the floor and the car, then lets half a second pass, so
 * a test starts with the car standing near the origin. Drive hands a wish to the driver and steps
 * the game frame by frame, after which the test reads the body and the transform.
 */
using System.Numerics;

namespace Fairground.World.Tests;

public sealed class DrivenTests : IDisposable
{
    readonly TestGame game = new();
    readonly Driver driver = new();
    readonly VehicleRovanta vehicle = new()
    {
        Settings = new Settings
        {
            [SettingName.Speed] = new(0, 0, 26.7f),
            [SettingName.Accelerate] = new(0, 18, 18),
            [SettingName.Reduction] = new(0, 30, 30),
        },
        RotationSpeed = 4,
        MostTurn = 160,
    };

    public DrivenTests()
    {
        Physics.LetMeet(Layers.Meetings);
        // The box is 1 high and centred at -0.5, so its top lies at 0, the height that the tests
        // expect of the car.
        game.Add(new SceneObject("floor", new(0, -0.5f, 0)) { new BoxCollider { Size = new(1000, 1, 1000) } });
        game.Add(new SceneObject("car") { new Body { Mass = 1000 }, driver, vehicle });
        vehicle.Init(false);
        vehicle.SetModel(Model());
        vehicle.InitRigidbody();
        vehicle.CanMove = true;
        game.Seconds(0.5);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Goes_where_its_driver_wants_to()
    {
        Drive(Vector3.UnitZ, seconds: 2);
        Assert.InRange(vehicle.Body.Velocity.Z, 22, 25);
        Assert.Equal(0, vehicle.Transform.Position.X, 0.1f);

        // Round a corner within the width of a street, and on at full speed.
        var corner = vehicle.Transform.Position.Z;
        // The car comes from the Z direction, so what it still gains in Z during the turn is the
        // width of its curve.
        Drive(Vector3.UnitX, seconds: 1.2f);
        Assert.InRange(vehicle.Transform.Position.Z - corner, 5, 16);
        Assert.InRange(vehicle.Body.Velocity.X, 20, 25);
        // Up.Y is the cosine of the lean: 0.98 allows about 11 degrees.
        Assert.True(vehicle.Transform.Up.Y > 0.98f, "It leans like a ship.");

        var braking = vehicle.Transform.Position;
        Drive(Vector3.Zero, seconds: 1.5f);
        Assert.Equal(0, vehicle.Body.Velocity.Length(), 0.1f);
        Assert.InRange(Vector3.Distance(braking, vehicle.Transform.Position), 8, 20);
    }

    [Fact]
    public void Stands_still_without_a_driver_and_is_slow_with_a_bot()
    {
        // The record now returns null as its driver. Drive still sets a movement, so the wish
        // alone must not move the car.
        driver.IsThere = false;
        Drive(Vector3.UnitZ, seconds: 1);
        Assert.Equal(0, vehicle.Transform.Position.Z, 0.1f);

        (driver.IsThere, driver.IsDriverMine) = (true, false);
        // The same two seconds bring 22 to 25 when the driver is mine.
        Drive(Vector3.UnitZ, seconds: 2);
        Assert.InRange(vehicle.Body.Velocity.Z, 9, 12);
    }

    [Fact]
    public void Is_held_by_walls_that_it_steers_against()
    {
        // Centres at 9 and widths of 12 put the inner faces at -3 and 3. The model is 3.4 wide,
        // which leaves 1.3 on either side, too little for its length of 7.4 to turn across.
        foreach (var side in new[] { -1, 1 })
            game.Add(new SceneObject("wall", new(side * 9, 5, 0)) { new BoxCollider { Size = new(12, 10, 100) } });
        Drive(Vector3.UnitX, seconds: 2);
        Assert.Equal(0, vehicle.Transform.Position.Y, 0.2f);
        Assert.InRange(vehicle.Transform.Position.X, -1.5f, 1.5f);
        // Along the lane the way is free, so having pressed against a wall must not hold the car
        // for good.
        Drive(Vector3.UnitZ, seconds: 2);
        Assert.True(vehicle.Transform.Position.Z > 15, "It never gets out again.");
    }

    [Fact]
    public void Takes_over_the_wheels_of_another_one()
    {
        game.Add(new SceneObject("pool") { new PoolManager() });
        vehicle.SetModel(Model());
        // They carry nothing until then.
        var used = BehaviourBase.Pool!.Get("model", Model().Transform)!.Object;
        vehicle.SetModel(used);
        game.Seconds(1);
        Assert.Equal(0, vehicle.Transform.Position.Y, 0.2f);
        Assert.True(used.GetBelow<Wheel>()!.IsOnGround);
    }

    /// <summary>
    /// Accelerate is called before each frame, at 60 frames a second: 1.5 seconds make 90 rounds.
    /// The wish stays set afterwards.
    /// </summary>
    void Drive(Vector3 way, float seconds)
    {
        driver.Movement = way;
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            vehicle.Accelerate();
            game.Frames(1);
        }
    }

    static SceneObject Model()
    {
        // The box reaches from 0.7 to 2.3 above the ground, so the wheels carry the car: their
        // centres are as high as their radius.
        var model = new SceneObject("model") { new BoxCollider { Size = new(3.4f, 1.6f, 7.4f), Center = new(0, 1.5f, 0) } };
        foreach (var (side, end) in new[] { (-1, 1), (1, 1), (-1, -1), (1, -1) })
            model.Add(new SceneObject("Wheel", new(side * 1.6f, 0.78f, end * 2.35f))
            {
                new Wheel { Radius = 0.78f, Grip = 4 }, new WheelVisual { Forward = end > 0 },
            });
        return model;
    }

    internal sealed class Driver : UnitControllerBase, ICarRecord
    {
        public bool IsThere { get; set; } = true;

        public bool IsAi => false;

        public bool FreeWay => true;

        IUnitController? ICarRecord.Driver => IsThere ? this : null;

        public bool IsDriverMine { get; set; } = true;

        public Vector3 Movement { get; set; }

        public Vector3 Aim => Vector3.Zero;
    }
}
