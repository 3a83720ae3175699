/*
 * Builds small scenes by hand and watches a spawner, a strolling mover and a signal in them,
 * without a player or a level. Each test adds its objects first, then lets time pass and compares
 * what is there at chosen moments. The delays in the spawner test are fixed by equal bounds, so
 * its moments can be reckoned in advance.
 */
using System.Numerics;

namespace Fairground.Rovanta.Tests;

public sealed class RoadTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_spawner_sends_groups_and_stands_still_after_an_accident_until_it_is_reset()
    {
        new Rovanta().Begin();
        var way = new Way();
        var spawn = new SpawnRovanta
        {
            Team = 1,
            Way = way,
            Count = 2,
            Cycles = 2,
            SpawnDelay = new(1, 1, 1),
            CycleDelay = new(3, 3, 3),
            Speed = new(10, 10, 10),
            RandomModels = [Resources.Load<SceneObject>("Prefabs/Vehicles/bus")!, Resources.Load<SceneObject>("Prefabs/Vehicles/van")!],
        };
        // The box is 1 thick and its centre lies at -0.5, so its top is at height 0, where the
        // vehicles drive.
        game.Add(new SceneObject("ground", new(0, -0.5f, 0)) { new BoxCollider { Size = new(2000, 1, 2000) } });
        // The way is long enough that the vehicles counted below are still on it.
        game.Add(new SceneObject("way") { way, new SceneObject(), new SceneObject("", new(0, 0, 900)) });
        game.Add(new SceneObject("spawn") { spawn });
        game.Seconds(0.5);
        spawn.Spawn();
        game.Seconds(2.5);
        // Two models and a group of two: both must appear, none twice. The names are sorted
        // because their order is left to chance.
        Assert.Equal(["bus", "van"], Driving.Select(vehicle => vehicle.Model!.Name).Order());
        game.Seconds(2);
        // After 4.5 s the pause of 3 s between the groups still holds, so there are two. After 6.5
        // s the second group has come as well.
        Assert.Equal(2, Driving.Count);
        game.Seconds(2);
        Assert.Equal(4, Driving.Count);

        var crashed = Driving[0];
        crashed.IsCrashed = true;
        crashed.EndWay(false);
        game.Seconds(4);
        Assert.All(Driving, vehicle => Assert.False(vehicle.CanMove));
        // Removes only the crashed one of the four, while ResetSpawn below clears the road
        // altogether.
        spawn.DeleteCrashes();
        Assert.Equal(3, Driving.Count);
        spawn.ResetSpawn();
        Assert.Empty(Driving);
        game.Seconds(1);
        // Spawn is not called again: the reset itself starts the sending anew, and after 1 s the
        // first vehicle is there.
        Assert.Single(Driving);
    }

    [Theory]
    [InlineData(PatrolMode.PingPong, "1 2 1 0 1")]
    [InlineData(PatrolMode.Cycle, "1 2 0 1 2")]
    [InlineData(PatrolMode.OneWay, "1 2 2 2 2")]
    public void Somebody_strolls_along_his_way(PatrolMode mode, string visited)
    {
        var way = new Way { Mode = mode };
        game.Add(new SceneObject("way")
        {
            way, new SceneObject(), new SceneObject("", new(0, 0, 10)), new SceneObject("", new(10, 0, 10)),
        });
        foreach (var point in way.Waypoints)
            point.Radius = 0.5f;
        var mover = new SimpleMover
        {
            Way = way,
            DefaultPoint = 0,
            Speed = 10,
            RotationSpeed = 50,
            RandomObjects = [new SceneObject("walker")],
        };
        game.Add(new SceneObject("mover") { mover });
        var met = new List<int>();
        for (var i = 0; i < 900; i++)
        {
            game.Frames(1);
            var near = way.GetNear(mover.MoveObject!.Transform.Position)!;
            // The limit of 0.6 lies a little above the points' radius of 0.5, so a mover that
            // turns away as soon as it is inside is still noticed. A point is noted once however
            // many frames he stays near it.
            if (Vector3.Distance(near.Position, mover.MoveObject.Transform.Position) < 0.6f && (met.Count == 0 || met[^1] != near.Index))
                met.Add(near.Index);
        }
        // Nine characters are five points, such as "0 1 2 1 0" for PingPong. OneWay is cut to "0 1
        // 2", because standing at the last point is never noted again. What comes after these
        // points is not compared.
        Assert.StartsWith($"0 {visited}"[..(mode == PatrolMode.OneWay ? 5 : 9)], string.Join(' ', met));
    }

    [Fact]
    public void A_signal_lights_up_before_somebody_comes_and_goes_out_again()
    {
        var signal = new SignalLogic();
        var light = new SceneObject("prop_Light") { Active = false };
        game.Add(new SceneObject("signal") { signal, light });
        signal.Play(null);
        game.Seconds(0.5);
        Assert.True(light.Active);
        game.Seconds(2);
        Assert.False(light.Active);
    }

    /// <summary>
    /// Looked up at each use and limited to active objects, so a vehicle that is only switched off
    /// counts as gone.
    /// </summary>
    static List<VehicleRovanta> Driving => [.. Scenes.All<VehicleRovanta>().Where(vehicle => vehicle.Object.IsActive)];
}
