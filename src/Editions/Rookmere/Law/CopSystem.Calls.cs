using System.Numerics;

namespace Fairground.Rookmere;

// Whom the stars call, and how he comes: on foot or by car, out of a pool that is filled before the match.
public sealed partial class CopSystem
{
    /// <summary>Seconds between two looks whether enough patrol cars are about.</summary>
    const float CarPause = 2;

    /// <summary>Seconds until somebody takes the place of the dead.</summary>
    const float SheriffPause = 4, SwatPause = 5;

    /// <summary>Out of the player's sight, but not of his reach.</summary>
    const float Away = 25;

    readonly List<CopSpawnScenarioItem> copScenarios = [];
    readonly Dictionary<CopType, CarsBundleComponent> cars = [];

    /// <summary>Seconds until the next of them is called; null while nobody is due.</summary>
    float? sherifTimer, swatTimer;

    /// <summary>Their outfits, by number in the player's table.</summary>
    public int SherifSkin { get; set; } = 26;

    /// <inheritdoc cref="SherifSkin"/>
    public int SwatSkin { get; set; } = 27;

    /// <summary>Everybody on duty, and all who wait.</summary>
    public IReadOnlyList<CopSpawnScenarioItem> CopScenarios => copScenarios;

    // Nobody is built while there is a chase.
    void Muster()
    {
        copScenarios.Clear();
        cars.Clear();
        foreach (var (type, model) in new[]
        {
            (CopType.Default, CarModels.Patrol), (CopType.Sherif, CarModels.Sheriff), (CopType.SWAT, CarModels.Swat),
        })
        {
            cars[type] = new CarsBundleComponent { CarTemplate = CityCar.PathOf(model) };
            var bundle = new SceneObject($"Cars of {type}") { cars[type] };
            bundle.SetParent(GameComponent.CurrentMap?.Object);
        }
        for (var i = CopSpawnComponent.Items.Count - 1; i >= 0; i--)
        {
            var station = CopSpawnComponent.Items[i];
            copScenarios.Add(new() { State = CopSpawnScenarioState.SpawnPoint, IsSpawnPoint = true, Pos = station.Transform.Position });
            station.Object.Active = false;
        }
        SpawnCops(30, hasCar: false, toPool: true, CopType.Default);
        SpawnCops(10, hasCar: true, toPool: true, CopType.Default);
        SpawnCops(10, hasCar: true, toPool: true, CopType.Sherif);
        SpawnCops(10, hasCar: true, toPool: true, CopType.SWAT);
        SpawnCops(10, hasCar: false, toPool: true, CopType.SWAT);
    }

    void CallCars(float seconds)
    {
        if (Wanted >= 2 && (carTimer += seconds) > CarPause && !HasCopWithCar())
        {
            carTimer = 0;
            SpawnCop(hasCar: true, toPool: false, CopType.Default);
        }
        if (Wanted >= 3 && IsDue(ref sherifTimer, seconds))
            SpawnCop(hasCar: true, toPool: false, CopType.Sherif);
        if (Wanted >= 4 && IsDue(ref swatTimer, seconds))
            SpawnCop(hasCar: true, toPool: false, CopType.SWAT);
    }

    static bool IsDue(ref float? timer, float seconds)
    {
        if (timer is null || (timer -= seconds) > 0)
            return false;
        timer = null;
        return true;
    }

    /// <summary>As many patrol cars hunt the player as his stars ask for.</summary>
    public bool HasCopWithCar()
    {
        var count = copScenarios.Count(static duty =>
            duty is { State: not CopSpawnScenarioState.PoolWithCar, CopUnit.Lives: > 0, SpawnCar: { } car }
            && car.Get<CarComponent>() is { Lives: > 0 });
        return count >= (Wanted < 4 ? 1 : Wanted < 5 ? 2 : 3);
    }

    public void SpawnCops(int count, bool hasCar, bool toPool, CopType type)
    {
        for (var i = 0; i < count; i++)
            SpawnCop(hasCar, toPool, type);
    }

    /// <param name="toPool">Builds one more who waits; else one of those who wait comes out, if there is any.</param>
    public CopSpawnScenarioItem? SpawnCop(bool hasCar, bool toPool, CopType type)
    {
        if (toPool)
            return Recruit(hasCar, type);
        var waits = hasCar ? CopSpawnScenarioState.PoolWithCar : CopSpawnScenarioState.Pool;
        var duty = copScenarios.Find(duty => duty.State == waits && duty.CopUnit?.CopType == type);
        if (duty is { CopUnit: { } cop })
            Send(duty, cop);
        return duty;
    }

    CopSpawnScenarioItem Recruit(bool hasCar, CopType type)
    {
        var duty = new CopSpawnScenarioItem
        {
            InitState = hasCar ? CopSpawnScenarioState.PoolWithCar : CopSpawnScenarioState.Pool,
            Pos = GetPosNearPlayer(hasCar),
        };
        StaticType.UI.Reaction(
            Message.SpawnCop, duty.Pos, duty, type switch { CopType.Sherif => SherifSkin, CopType.SWAT => SwatSkin, _ => 0 });
        copScenarios.Add(duty);
        duty.CopUnit?.CopType = type;
        Rest(duty);
        return duty;
    }

    // Back among those who wait, with a car for who came in one.
    void Rest(CopSpawnScenarioItem duty)
    {
        duty.State = duty.InitState;
        if (duty.CopUnit is not { } cop)
            return;
        if (duty.InitState == CopSpawnScenarioState.PoolWithCar && (duty.SpawnCar = SpawnCar(cop.CopType)) is { } car)
            car.Object.Active = false;
        Show(cop, false);
    }

    void Send(CopSpawnScenarioItem duty, UnitComponent cop)
    {
        var hasCar = duty.State == CopSpawnScenarioState.PoolWithCar;
        duty.Pos = GetPosNearPlayer(hasCar);
        Show(cop, true);
        cop.PController?.PutAt(duty.Pos);
        if (cop.CopType == CopType.SWAT)
            cop.Armor = cop.MaxArmor;
        duty.State = hasCar ? CopSpawnScenarioState.SpawnWithCar : CopSpawnScenarioState.Spawn;
        if (!hasCar || duty.SpawnCar is not { } vehicle || vehicle.Get<CarComponent>() is not { } car)
            return;
        vehicle.Object.Active = true;
        vehicle.Transform.Position = duty.Pos;
        vehicle.Transform.Rotation = Angles.Look((GameComponent.MyPosition - duty.Pos) with { Y = 0 });
        cop.PController?.EnterCarImmediate(car);
    }

    static void Show(UnitComponent cop, bool isThere)
    {
        cop.Object.Active = isThere;
        cop.PController?.Interpolator.Active = isThere;
    }

    /// <summary>A car for the police out of the common pool. No game uses it yet: theirs come in bundles.</summary>
    public static VehicleRovanta? GetVehicle() => Pool?.Get<VehicleRovanta>("cop_car", VehicleRovanta.TemplatePath);

    VehicleRovanta? SpawnCar(CopType type)
    {
        var car = cars.GetValueOrDefault(type).Alive()?.GetCar();
        car?.Object.SetParent(GameComponent.CurrentMap?.Object);
        return car;
    }

    /// <summary>Somewhere on the ways of the town, on any side of the player.</summary>
    /// <param name="forCar">There is room for more than a man.</param>
    Vector3 GetPosNearPlayer(bool forCar)
    {
        var player = GameComponent.CurrentUnit?.Transform.Position ?? GameComponent.MyPosition;
        var wanted = Aside.Of(player, Away);
        var (best, least) = (NavigationComponent.Items.FirstOrDefault()?.Transform.Position ?? wanted, float.PositiveInfinity);
        foreach (var point in NavigationComponent.Items)
        {
            var place = point.Transform.Position;
            var distance = Vector3.DistanceSquared(place, wanted);
            if (distance < least && Vector3.DistanceSquared(place, player) > Away * Away && (!forCar || HasRoomForCar(place)))
                (best, least) = (place, distance);
        }
        return best;
    }

    static bool HasRoomForCar(Vector3 place)
    {
        const float room = 4, kerb = 1;
        return !Physics.Overlaps(Probe.Sphere(room), place + new Vector3(0, room + kerb, 0), Layers.Ground | Layers.Vehicle);
    }
}
