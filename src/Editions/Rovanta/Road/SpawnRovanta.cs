using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>
/// Sends vehicles along a way, in groups. Team 0 is the player's own way, team 1 runs from the start of a level, and
/// higher ones wait until somebody starts them.
/// </summary>
public sealed class SpawnRovanta : Spawn
{
    /// <summary>What drives faster runs on rails.</summary>
    const float TrainSpeed = 25;

    /// <summary>Who has to stop does so within a few metres.</summary>
    const float HaltDrag = 5;

    /// <summary>Vehicles in a group.</summary>
    public int Count { get; set; } = 1;

    /// <summary>Seconds after each vehicle.</summary>
    public Clamper SpawnDelay { get; set; } = new(1.5f, 1.5f, 1.5f);

    public Way? Way { get; set; }

    /// <summary>In metres a second. All vehicles of one start are equally fast.</summary>
    public Clamper Speed { get; set; } = new(7, 10, 10);

    public IReadOnlyList<SceneObject> RandomModels { get; set; } = [];

    public bool CanRotation { get; set; }

    public int Cycles { get; set; } = 1;

    /// <summary>Seconds after each group, if there is more than one.</summary>
    public Clamper CycleDelay { get; set; } = new(3, 3, 3);

    /// <summary>Seconds before the first vehicle.</summary>
    public Clamper StartDelay { get; set; } = Clamper.Zero;

    public bool SpawnOnStart { get; set; }

    public bool KinematicOnCrash { get; set; }

    /// <summary>Light up before a vehicle is there.</summary>
    public List<SignalLogic> SignalObjects { get; } = [];

    public List<SpawnMoneySettings> MoneySettings { get; } = [];

    readonly List<VehicleRovanta> spawned = [], crashed = [];
    readonly List<SceneObject> currentRandomModels = [];
    Transform? player;
    Routine? routine;
    bool isHalted;

    protected override void OnStart()
    {
        if (SpawnOnStart)
            Spawn();
    }

    protected override void OnDestroy() => ClearSpawned();

    /// <summary>Begins, unless it is at work. After an accident it waits for <see cref="ResetSpawn"/>.</summary>
    public void Spawn()
    {
        if (isHalted || routine is { IsRunning: true })
            return;
        player ??= GameManager?.CurrentTransform;
        Speed.Current = Speed.RandomValue();
        routine = Run(SpawnAll());
    }

    public void ResetSpawn()
    {
        DeleteCrashes();
        routine?.Stop();
        isHalted = false;
        ClearSpawned();
        if (Team == 1)
            Spawn();
    }

    /// <summary>Takes the wrecks away.</summary>
    public void DeleteCrashes()
    {
        foreach (var vehicle in crashed)
        {
            if (vehicle is { IsDestroyed: false, IsCrashed: true })
                Take(vehicle);
        }
        crashed.Clear();
    }

    public void ClearSpawned()
    {
        while (spawned.Count > 0)
            Take(spawned[^1]);
    }

    IEnumerator<Wait> SpawnAll()
    {
        yield return Wait.Frame;
        yield return Wait.Seconds(StartDelay.RandomValue());
        for (var cycle = 0; cycle < Cycles; cycle++)
        {
            for (var i = 0; i < Count; i++)
            {
                if (Way is not null && Spawn(Way) is { } vehicle)
                    spawned.Add(vehicle);
                yield return Wait.Seconds(SpawnDelay.RandomValue());
            }
            if (Cycles > 1)
                yield return Wait.Seconds(CycleDelay.RandomValue());
        }
    }

    /// <summary>One more vehicle on that way.</summary>
    public VehicleRovanta? Spawn(Way way)
    {
        if (Pool?.Get<VehicleRovanta>(VehicleRovanta.PoolKind, VehicleRovanta.TemplatePath) is not { } vehicle)
            return null;
        vehicle.Init(false);
        vehicle.SetFromPool(true);
        vehicle.SetSpeed(Speed);
        vehicle.KinematicOnCrash = KinematicOnCrash;
        Dress(vehicle);
        vehicle.SetWay(way, null);
        vehicle.Transform.Rotation = Transform.Rotation;
        vehicle.CanMove = true;
        vehicle.CanRotate = CanRotation;
        vehicle.OnEndMove.Add(OnEndWay);
        vehicle.IsTrain = Speed.Min > TrainSpeed;
        foreach (var signal in SignalObjects)
            Run(Announce(signal));
        return vehicle;
    }

    // Each model is used once before one comes again.
    void Dress(VehicleRovanta vehicle)
    {
        if (currentRandomModels.Count == 0)
            currentRandomModels.AddRange(RandomModels);
        if (currentRandomModels.GetAtRandom(remove: true) is not { } model)
            return;
        vehicle.SetModel(Pool?.Get(model.Name, model.Transform)?.Object);
        foreach (var setting in MoneySettings)
        {
            if (setting.CheckMoney() is not { } money)
                continue;
            vehicle.SetMoney(money.Copy());
            return;
        }
    }

    // A signal far away lights up later, so that it does so as long before the vehicle as a near one.
    IEnumerator<Wait> Announce(SignalLogic signal)
    {
        const float secondsPerMetre = 0.015f;
        var distance = Vector3.Distance(Transform.Position, signal.Transform.Position);
        yield return Wait.Seconds(distance * secondsPerMetre / (Speed.Current / Speed.Max));
        if (!isHalted && signal.IsAlive() && player.Alive() is { } listener)
            signal.Play(listener);
    }

    void OnEndWay(VehicleRovanta vehicle, bool result)
    {
        if (result)
        {
            Take(vehicle);
            if (spawned.Count == 0)
                Spawn();
            return;
        }
        vehicle.OnEndMove.Remove(OnEndWay);
        crashed.Add(vehicle);
        // The whole street: who comes along the other lane would push the wrecks about.
        foreach (var lane in (Object.Parent ?? Object).GetAllBelow<SpawnRovanta>())
            lane.Halt();
    }

    void Halt()
    {
        isHalted = true;
        routine?.Stop();
        foreach (var vehicle in spawned)
        {
            vehicle.CanMove = false;
            // Who was hit comes to himself after a while, and would drive away.
            vehicle.SetSpeed(0);
            vehicle.Body.Drag = HaltDrag;
        }
    }

    void Take(VehicleRovanta vehicle)
    {
        spawned.Remove(vehicle);
        if (!vehicle.IsAlive())
            return;
        vehicle.OnEndMove.Remove(OnEndWay);
        vehicle.PutIntoPull();
    }
}

/// <summary>A chance that a vehicle carries money.</summary>
public sealed class SpawnMoneySettings
{
    public string Name { get; set; } = "";

    public float Probability { get; set; } = 1;

    public IReadOnlyList<SceneObject> RandomObjects { get; set; } = [];

    /// <summary>The template of the money; null if this vehicle has none.</summary>
    public SceneObject? CheckMoney() => Chance.Range(0f, 1f) < Probability ? RandomObjects.RandomElement() : null;
}

/// <summary>Starts several spawners at once. Those that are at work aren't disturbed.</summary>
public sealed class SpawnReactor : Component
{
    public List<SpawnRovanta> Spawns { get; } = [];

    public void React()
    {
        foreach (var spawn in Spawns)
            spawn.Spawn();
    }
}
