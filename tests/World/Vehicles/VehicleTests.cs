/*
 * Sends vehicles along one Way of four points and checks how they advance, meet others, resume a
 * lost run and sound when they crash. The constructor lays the floor and the way; Add puts a car
 * into the game and Start gives it model, speed and way and lets it move. Tests then let game time
 * pass and read the vehicle or what its events reported. The run that is lost and revived makes
 * its own calls instead of Start, because it needs Init(true) and StartGame.
 */
using System.Numerics;

namespace Fairground.World.Tests;

public sealed class VehicleTests : IDisposable
{
    readonly TestGame game = new();
    readonly Way way;

    public VehicleTests()
    {
        Physics.LetMeet(Layers.Meetings);
        game.Add(new SceneObject("floor", new(0, -0.5f, 0)) { new BoxCollider { Size = new(1000, 1, 1000) } });
        // Straight on, then a bend to the right.
        way = new Way();
        game.Add(new SceneObject("way")
        {
            way, new SceneObject("0", new(0, 0, 0)), new SceneObject("1", new(0, 0, 40)), new SceneObject("2", new(20, 0, 60)),
            new SceneObject("3", new(60, 0, 60)),
        });
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void It_follows_its_way_to_the_end()
    {
        var vehicle = Add("car");
        bool? end = null;
        var (percent, kmh) = (0f, 0f);
        // The handler keeps the result and stops the car. As end begins as null, the later check
        // also fails if the event never came.
        vehicle.OnEndMove.Add((_, result) => (end, vehicle.CanMove) = (result, false));
        vehicle.OnMove.Add(part => percent = part);
        vehicle.OnSpeed.Add(speed => kmh = speed);
        Start(vehicle, speed: 10);
        game.Seconds(2);
        Assert.InRange(vehicle.Transform.Position.Z, 18, 21);
        Assert.InRange(vehicle.Transform.Position.Y, -0.05f, 0.15f);
        // The straight lines between the points add up to about 108, of which two seconds at 10
        // cover 20, or 0.18.
        Assert.Equal(0.18f, percent, 0.03f);
        // A speed of 10 a second is 36 km/h.
        Assert.InRange(kmh, 34, 36);
        // Eleven seconds in all are enough for 110, a little more than the whole way.
        game.Seconds(9);
        Assert.True(end);
        Assert.InRange(Vector3.Distance(vehicle.Transform.Position, new(60, 0, 60)), 0, 3);
    }

    [Fact]
    public void Two_that_meet_stop_each_other_and_go_on_later()
    {
        var (fast, slow) = (Add("fast"), Add("slow"));
        Start(fast, speed: 10);
        Start(slow, speed: 3);
        // With both boxes 4 long, 12 between the centres leaves a gap of 8. It closes at 7 a
        // second, so they meet after a good second, before the first check.
        slow.SetPosition(new(0, 0, 12));
        game.Seconds(2);
        Assert.False(fast.CanMove);
        Assert.True(slow.CanMove);
        game.Seconds(2);
        Assert.True(fast.CanMove);
        Assert.Equal(1, fast.Transform.Up.Y, 0.01f);
    }

    [Fact]
    public void What_nothing_can_push_does_not_turn_when_it_is_run_into()
    {
        var wreck = new SceneObject("bus", new(0, 0, 12)) { new Body { IsKinematic = true }, Model() };
        game.Add(wreck);
        var vehicle = Add("car");
        Start(vehicle, speed: 10);
        game.Seconds(2);
        Assert.False(vehicle.CanMove);
        // W is 1 or -1 when there is no rotation, since a quaternion and its negative mean the
        // same one.
        Assert.Equal(1, MathF.Abs(wreck.Transform.Rotation.W), 0.001f);
    }

    [Fact]
    public void A_run_goes_on_from_where_it_was_lost()
    {
        var vehicle = Add("mine");
        vehicle.Init(true);
        vehicle.SetModel(Model());
        vehicle.SetWay(way, null);
        vehicle.StartGame();
        vehicle.SetSpeed(10);
        // At 10 a second this is about 55, roughly half of the way and past the start of the bend.
        game.Seconds(5.5);
        var lost = vehicle.DistancePercent;
        vehicle.CanMove = false;
        vehicle.EndWay(false);
        vehicle.Revive();
        // Reviving may shift the car by 0.17 of the way, some 18 units, in either direction.
        Assert.InRange(vehicle.DistancePercent, lost - 0.17f, lost + 0.17f);
        vehicle.SetSpeed(10);
        game.Seconds(1);
        // A second adds about 0.09, and by then the car must be at least where it was lost.
        Assert.InRange(vehicle.DistancePercent, lost, lost + 0.25f);
    }

    [Theory]
    [InlineData("nothing but the ground", 0)]
    [InlineData("wall", 1)]
    [InlineData("car", 1)]
    [InlineData("person", 0)]
    [InlineData("bullet", 0)]
    public void Only_what_it_runs_into_sounds_like_a_crash(string obstacle, int crashes)
    {
        var vehicle = Add("mine");
        var crashesHeard = new SceneObject { new Crashes() };
        vehicle.SoundContainer = new SoundEventsContainerBehaviour { ContainerTemplate = crashesHeard.Get<Crashes>() };
        vehicle.Object.Add(vehicle.SoundContainer);
        Start(vehicle, speed: 10);
        // Starting 0.3 above the floor makes the car drop onto it, so every case also proves that
        // landing is no crash.
        vehicle.SetPosition(new(0, 0.3f, 0));
        // The count is static and outlives a case, so it is cleared after the setup and before
        // time passes.
        Crashes.Heard = 0;
        // Its near face is at 11.75 and the car's front at 2, so at 10 a second they touch after
        // about one second of the 1.5.
        var thing = new SceneObject(obstacle, new(0, 1, 12)) { new BoxCollider { Size = new(2, 2, 0.5f) } };
        if (obstacle == "car")
            thing.Tag = VehicleRovanta.ColliderTag;
        if (obstacle == "person")
            thing.Add(new Person());
        if (obstacle == "bullet")
            thing.Layer = Layers.Shot;
        // The first case leaves the thing out of the game, so only the floor is there to be
        // touched.
        if (obstacle != "nothing but the ground")
            game.Add(thing);
        game.Seconds(1.5);
        Assert.Equal(crashes, Crashes.Heard);
    }

    internal sealed class Person : Component, IPlayer
    {
        public int Team => 0;

        public bool IsMine => false;
    }

    internal sealed class Crashes : SoundNodeBase
    {
        [KeptBetweenRuns("The test begins with none.")]
        public static int Heard { get; set; }

        /// <summary>
        /// Counts the call and returns null, as there is no sound source to hand back.
        /// </summary>
        public override List<SoundSource>? Play(Vector3 position)
        {
            Heard++;
            return null;
        }

        public override void UpdateParameter(string id, float value) { }
    }

    /// <summary>
    /// The car must already be in the game through Add. CanMove comes last, when model, speed and
    /// way are set.
    /// </summary>
    void Start(VehicleRovanta vehicle, float speed)
    {
        vehicle.Init(false);
        vehicle.SetModel(Model());
        vehicle.SetSpeed(new Clamper(speed, speed, speed));
        vehicle.SetWay(way, null);
        vehicle.CanMove = true;
    }

    VehicleRovanta Add(string name)
    {
        var vehicle = new VehicleRovanta { NormalMaterial = new Surface { Friction = 0 } };
        game.Add(new SceneObject(name) { new Body { Mass = 1000 }, new RoadCar(), vehicle });
        return vehicle;
    }

    static SceneObject Model()
    {
        // Without wheels the box itself stands on the floor: it reaches from 0 to 1.6.
        var model = new SceneObject("model") { new BoxCollider { Size = new(1.8f, 1.6f, 4), Center = new(0, 0.8f, 0) } };
        model.Tag = VehicleRovanta.ColliderTag;
        return model;
    }
}
