/*
 * Times frames in which 60 vehicles drive along six parallel ways over one large floor. Measure
 * lays the ground and the ways, and Drive puts each vehicle on its way and sets it going. After
 * that only the frames move them.
 */
using Fairground.World;

namespace Fairground.Bench;

/// <summary>A road has some sixty vehicles, and each drives by itself.</summary>
static class Traffic
{
    const int Lanes = 6;
    const int VehiclesOnLane = 10;
    const int LaneLength = 10_000;

    public static double Measure(int rounds)
    {
        Game.Reset();
        Physics.LetMeet(Layers.Meetings);
        // The object lies at -0.5 and the box is 1 high, which puts its top at height 0, where the
        // ways run.
        Scenes.Main.Add(new SceneObject("Ground", new(0, -0.5f, 0)) { new BoxCollider { Size = new(2 * LaneLength, 1, 2 * LaneLength) } });
        for (var lane = 0; lane < Lanes; lane++)
        {
            var way = new Way();
            Scenes.Main.Add(new SceneObject("Way", new(5 * lane, 0, 0))
            {
                way, new SceneObject(), new SceneObject("", new(0, 0, LaneLength)),
            });
            // The vehicles of a lane start 10 metres apart, the last of them 90 metres ahead of
            // the first.
            for (var i = 0; i < VehiclesOnLane; i++)
                Drive(way, metres: 10 * i);
        }
        return Rounds.Time(rounds, Rounds.PlayFrame);
    }

    static void Drive(Way way, float metres)
    {
        var vehicle = new VehicleRovanta { NormalMaterial = new Surface { Friction = 0 } };
        Scenes.Main.Add(new SceneObject("Vehicle") { new Body { Mass = 1000, IsSmooth = true }, new RoadCar(), vehicle });
        vehicle.Init(false);
        vehicle.SetModel(new SceneObject("Model") { new BoxCollider { Size = new(2, 1.6f, 4), Center = new(0, 0.8f, 0) } });
        vehicle.SetWay(way, null);
        // This has to follow SetWay, as the metres are added to the position that the vehicle has
        // by then.
        vehicle.SetPosition(vehicle.Transform.Position + new System.Numerics.Vector3(0, 0, metres));
        vehicle.SetSpeed(10);
        vehicle.CanMove = true;
    }
}
