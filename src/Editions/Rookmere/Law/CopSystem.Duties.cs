using System.Numerics;

namespace Fairground.Rookmere;

// What policemen do once they are there. The way to their goal they find themselves, as all bots do.
public sealed partial class CopSystem
{
    const float Stroll = 2.5f, Chase = 10;

    const int Cartridges = 1000;

    /// <summary>So near to the player they get out of their cars.</summary>
    public float SmallDistance { get; set; } = 9;

    static bool IsOnScreen(Vector3 place) =>
        MainCamera?.Camera.ToViewport(place) is { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 };

    static bool IsOnScreen(UnitComponent cop) => IsOnScreen(cop.Transform.Position);

    /// <summary>The player has earned that kind.</summary>
    static bool IsCalledFor(CopType type) => Wanted >= type switch { CopType.Sherif => 3, CopType.SWAT => 4, _ => 2 };

    void UpdateScenarious()
    {
        for (var i = copScenarios.Count - 1; i >= 0; i--)
        {
            var duty = copScenarios[i];
            if (duty.IsSpawnPoint)
                UpdateScenrioSpawnPoint(duty);
            if (duty.CopUnit is { Lives: > 0 } cop)
                Update(duty, cop);
        }
    }

    // A policeman comes out of his station when the player comes by.
    static void UpdateScenrioSpawnPoint(CopSpawnScenarioItem duty)
    {
        if (duty.CopUnit is { Lives: <= 0 } dead && !IsOnScreen(dead))
        {
            Show(dead, false);
            (duty.CopUnit, duty.State) = (null, CopSpawnScenarioState.SpawnPoint);
        }
        var isOnScreen = IsOnScreen(duty.Pos);
        if (isOnScreen && !duty.IsOnScreen && duty.CopUnit is null)
        {
            StaticType.UI.Reaction(Message.SpawnCop, duty.Pos, duty);
            duty.State = CopSpawnScenarioState.Spawn;
        }
        duty.IsOnScreen = isOnScreen;
    }

    void Update(CopSpawnScenarioItem duty, UnitComponent cop)
    {
        switch (duty.State)
        {
            case CopSpawnScenarioState.Spawn or CopSpawnScenarioState.AtackUnit when Wanted == 0:
                Holster(duty, cop);
                break;
            case CopSpawnScenarioState.Spawn or CopSpawnScenarioState.Walk when Wanted > 0:
                Draw(duty, cop);
                break;
            case CopSpawnScenarioState.SpawnWithCar when duty.SpawnCar is not null:
                Pursue(duty, cop);
                break;
            case CopSpawnScenarioState.DriveToUnit:
                Drive(duty, cop);
                break;
            // Who came by car and lost the player goes back for another one.
            case CopSpawnScenarioState.AtackUnit when duty.InitState == CopSpawnScenarioState.PoolWithCar && !IsOnScreen(cop):
                BackToPool(duty, cop);
                if (Wanted > 1)
                    SpawnCop(hasCar: true, toPool: false, CopType.Default);
                break;
        }
    }

    void Holster(CopSpawnScenarioItem duty, UnitComponent cop)
    {
        WeaponComponent.OnPick.Raise(cop, GameConfig.Hands, Cartridges);
        cop.PController?.Speed = Stroll;
        cop.Ai?.TargetTransform = null;
        duty.State = CopSpawnScenarioState.Walk;
    }

    void Draw(CopSpawnScenarioItem duty, UnitComponent cop)
    {
        WeaponComponent.OnPick.Raise(cop, GunOf(cop), Cartridges);
        cop.PController?.Speed = Chase;
        duty.State = CopSpawnScenarioState.AtackUnit;
    }

    static void Pursue(CopSpawnScenarioItem duty, UnitComponent cop)
    {
        (duty.State, duty.StandsFor) = (CopSpawnScenarioState.DriveToUnit, 0);
        cop.PController?.Speed = Chase;
        if (cop.Ai is not { } brain || GameComponent.CurrentUnit is not { } player)
            return;
        (brain.UnitTarget, brain.TargetTransform, brain.BotTarget) = (player, player.Transform, BotTarget.Enemy);
        cop.DoFollow = true;
    }

    void Drive(CopSpawnScenarioItem duty, UnitComponent cop)
    {
        if (!IsCalledFor(cop.CopType))
            GiveUp(duty, cop);
        else if (!cop.IsInCar)
            duty.State = CopSpawnScenarioState.AtackUnit;
        else if (IsStuck(duty, cop.Transform.Position) || (cop.Ai?.UnitTarget is { Lives: > 0, IsCop: false } target
            && Vector3.DistanceSquared(target.Transform.Position, cop.Transform.Position) < SmallDistance * SmallDistance))
        {
            cop.PController?.EnterCar();
            duty.State = CopSpawnScenarioState.AtackUnit;
        }
    }

    /// <summary>His car doesn't get on: he does better on foot.</summary>
    static bool IsStuck(CopSpawnScenarioItem duty, Vector3 place)
    {
        const float patience = 4;
        duty.StandsFor += Time.Delta;
        if (Vector3.DistanceSquared(duty.LastPlace, place) > 1)
            (duty.LastPlace, duty.StandsFor) = (place, 0);
        return duty.StandsFor > patience;
    }

    // He vanishes as he came: while nobody looks.
    void GiveUp(CopSpawnScenarioItem duty, UnitComponent cop)
    {
        cop.Ai?.TargetTransform = null;
        cop.PController?.SetAxis(0, 0);
        if (IsOnScreen(duty.SpawnCar?.Transform.Position ?? cop.Transform.Position))
            return;
        if (cop.IsInCar)
            cop.PController?.EnterCar();
        if (duty.SpawnCar is { } car)
            cars.GetValueOrDefault(cop.CopType).Alive()?.BackCar(car);
        if (cop.CopType == CopType.Sherif)
            sherifTimer = 0;
        else if (cop.CopType == CopType.SWAT)
            swatTimer = 0;
        BackToPool(duty, cop);
    }

    void BackToPool(CopSpawnScenarioItem duty, UnitComponent cop)
    {
        cop.Lives = cop.MaxLives;
        Rest(duty);
    }

    WeaponConfig GunOf(UnitComponent cop) => cop.CopType switch
    {
        CopType.Sherif => GameConfig.Shotgun,
        CopType.SWAT => GameConfig.Rifle,
        _ => GameConfig.Pistol,
    };

    void OnCarLeave(CarComponent car, UnitComponent unit)
    {
        if (!unit.IsCop || unit.Lives <= 0 || !IsCalledFor(unit.CopType))
            return;
        WeaponComponent.OnPick.Raise(unit, GunOf(unit), Cartridges);
        // The heavy ones come in pairs, one out of each door.
        if (unit.CopType == CopType.SWAT && SpawnCop(hasCar: false, toPool: false, CopType.SWAT)?.CopUnit is { } second)
            second.PController?.PutAt(2 * car.Transform.Position - unit.Transform.Position);
    }
}
