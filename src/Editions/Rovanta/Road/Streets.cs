/*
 * Builds one crossing street: its paving, a bridge by the coast, signals at a railway, and a
 * spawner for each flow of traffic. Build puts the parts together; SpawnerOf gives each flow a way
 * of its own and the signals that the crossing's flows share, which SpawnRovanta then sets off for
 * each vehicle it sends. In the street's own space x runs along the street and z along the road
 * that it crosses. Stages looks for the result by its name and may hold its spawners back until
 * the player is near.
 */
using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>What crosses the road: the street itself, and who comes along it.</summary>
static class Streets
{
    /// <summary>How far from the road vehicles come into being, and leave again.</summary>
    const float Reach = 62;
    /// <summary>
    /// At 30 metres a second a train needs 5 seconds for these 150 m; from 62 m it would be there
    /// after about 2.
    /// </summary>
    const float TrainReach = 150;

    /// <summary>From the middle of a street to the middle of a lane.</summary>
    const float Lane = 2;

    static readonly Color worn = new(0.95f, 0.95f, 1);

    /// <summary>
    /// Each name needs a template of that name under Prefabs/Vehicles. A spawner goes through the
    /// whole list before it refills it.
    /// </summary>
    static readonly string[] cars = ["commuter", "sprout", "parcel", "rancher", "shoal", "whisk", "minnow", "tiller"];

    /// <summary>
    /// Rail is asked first, so the number of flows doesn't widen a railway. With two lanes, 2 m
    /// from the middle, 4.2 leaves 2.2 m between the middle of a lane and the edge.
    /// </summary>
    public static float HalfWidth(Crossing crossing) => crossing.IsRail ? 2.4f : crossing.Flows.Length == 1 ? 2.6f : 4.2f;

    /// <summary>In the space of the crossing's block.</summary>
    public static SceneObject Build(Crossing crossing, long country, int seed)
    {
        // Half the length puts the street into the middle of its block. Under another name
        // StartLater wouldn't find it, and its vehicles would run from the start of the level.
        var street = new SceneObject("Street", new(0, 0, crossing.Length / 2)) { RoadBlocks.Paved("Asphalt", Pave(crossing)) };
        // The bridge is on the side of positive x only: its walls reach from 18 to 92 m, where the
        // paving of a car street ends too.
        if (country == Countries.Coast)
            street.Add(new SceneObject("Bridge") { new MeshDrawer { Mesh = Bridge(HalfWidth(crossing)), Material = RoadBlocks.Material } });
        var signals = crossing.IsRail ? Signals() : [];
        street.Add(signals.Select(signal => signal.Object));
        foreach (var flow in crossing.Flows)
            street.Add(SpawnerOf(flow, crossing.Flows.Length > 1, signals, new Random(seed)));
        return street;
    }

    static SceneObject SpawnerOf(Flow flow, bool isPair, List<SignalLogic> signals, Random dice)
    {
        var isTrain = flow.Kind == FlowKind.Train;
        var (reach, side) = (isTrain ? TrainReach : Reach, flow.FromLeft ? -1 : 1);
        // Those from the left drive on the nearer lane.
        var lane = isPair ? side * Lane : 0;
        var way = new Way();
        // SpawnRovanta takes for a train what has a lowest speed above 25, so a train's flow must
        // be faster than that, and 0.9 times a car's speed must not be. A car flow of 10 gives 9
        // to 11, drawn once for each start.
        var spawn = new SpawnRovanta
        {
            Team = 1,
            Count = flow.Group,
            Cycles = 999,
            Way = way,
            Speed = isTrain ? new(flow.Speed, flow.Speed, flow.Speed) : new(flow.Speed * 0.9f, flow.Speed, flow.Speed * 1.1f),
            SpawnDelay = new(flow.Delay, flow.Delay, flow.Delay * 1.7f),
            CycleDelay = new(flow.Pause, flow.Pause, flow.Pause * 1.3f),
            StartDelay = new(0, 0, 1 + 2 * dice.NextSingle()),
            KinematicOnCrash = flow.Kind is FlowKind.Buses or FlowKind.Train,
            RandomModels = [.. ModelsOf(flow.Kind).Select(name => Resources.Load<SceneObject>($"Prefabs/Vehicles/{name}")!)],
        };
        // A signal waits 0.015 seconds for each metre to the spawner. With a single track that is
        // about 2.17 seconds for the near one and 2.33 for the far one; a train's speeds are all
        // equal, so nothing stretches it.
        spawn.SignalObjects.AddRange(signals);
        if (flow.Kind == FlowKind.Money)
            spawn.MoneySettings.Add(new SpawnMoneySettings { RandomObjects = [Resources.Load<SceneObject>("Prefabs/Money")!] });
        // The turn makes the spawner face the road. From the left, side is -1: it stands at x =
        // -62, and the end of its way, 124 m ahead, is at x = 62.
        return new SceneObject("Spawn", new(side * reach, 0, lane), -90 * side)
        {
            spawn,
            new SceneObject("Way") { way, new SceneObject("from"), new SceneObject("to", new(0, 0, 2 * reach)) },
        };
    }

    static string[] ModelsOf(FlowKind kind) => kind switch
    {
        FlowKind.Buses => ["bus"],
        FlowKind.Money => ["van"],
        FlowKind.Train => ["train"],
        _ => cars,
    };

    static Mesh Pave(Crossing crossing)
    {
        // 30 m more than the reach, so that vehicles appear and leave on paving: it ends at 92 m
        // for cars and at 180 m for trains.
        var (half, reach) = (HalfWidth(crossing), (crossing.IsRail ? TrainReach : Reach) + 30);
        // The line runs along x, so a band's first two numbers lie across the street and the next
        // two along it.
        var street = new Paving(metres => (new(metres, 0, 0), Vector3.UnitX));
        if (crossing.IsRail)
        {
            street.Band(Hue.RockDark, -half, half, -reach, reach, 0.02f, step: 60)
                .Band(Hue.Steel, -0.9f, -0.7f, -reach, reach, 0.12f, step: 60)
                .Band(Hue.Steel, 0.7f, 0.9f, -reach, reach, 0.12f, step: 60);
            // Sleepers 0.6 m wide with 1 m between them. Their height of 0.07 lies between the bed
            // at 0.02 and the rails at 0.12.
            for (var at = -reach; at < reach; at += 1.6f)
                street.Band(Hue.Trunk, -1.5f, 1.5f, at, at + 0.6f, 0.07f);
            return street.Build();
        }
        street.Band(Hue.Verge, -half - 1, half + 1, -reach, reach, 0.015f, step: 60)
            .Band(Hue.Road, -half, half, -reach, reach, 0.035f, step: 60, tint: worn);
        // The dashes leave out the 12 m around the middle, where the road crosses.
        return crossing.Flows.Length == 1
            ? street.Build()
            : street.Dashes(Hue.Line, 0, 0.2f, -reach, -6, 2.4f, 2.6f, 0.05f)
                .Dashes(Hue.Line, 0, 0.2f, 6, reach, 2.4f, 2.6f, 0.05f).Build();
    }

    /// <summary>By the coast the street goes on over the water.</summary>
    static Mesh Bridge(float half) => new Pen()
        .OnBothSides((bridge, side) => bridge
            .Box(Hue.Cream, new(74, 0.7f, 0.35f), new(55, 0.15f, side * (half + 0.8f)), 0.08f)
            .Times(9, (_, i) => bridge.Tube(Hue.Rock, 0.6f, 2.4f, new(20 + 9 * i, -1.1f, side * half))))
        .Build();

    /// <summary>One at each side of the road, where one has to stop.</summary>
    static List<SignalLogic> Signals()
    {
        var signals = new List<SignalLogic>();
        foreach (var side in (float[])[-1, 1])
        {
            var signal = new SignalLogic { SignalSound = Tones.Bell };
            _ = new SceneObject("Signal", new(side * 5.4f, 0, -6))
            {
                signal,
                new SceneObject("Post") { new MeshDrawer { Mesh = RoadModels.StopSign, Material = RoadBlocks.Material } },
                new SceneObject("prop_Light") { new MeshDrawer { Mesh = light, Material = new Material { Glow = 1 } } },
            };
            // Only now does the signal belong to an object with this child. Dark is the state in
            // which Shine expects the lamp, and to which it returns it.
            signal.Object.Child("prop_Light")!.Active = false;
            signals.Add(signal);
        }
        return signals;
    }

    static readonly Mesh light = new MeshBuilder().Sphere(Color.Hex(0xFF3B30), 0.42f, new(0, 2.8f, 0)).Build();
}
