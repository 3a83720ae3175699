using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The player's own car waits where his match begins, as soon as he has one.</summary>
public sealed class CarSpawnSystem : SceneSystem
{
    /// <summary>Room for both, and the street lies before it. Where something stands already, it waits a little further on.</summary>
    static readonly Vector3[] beside = [new(-5, 0, -3.6f), new(5, 0, -3.6f), new(9, 0, -7), new(-9, 0, -7), new(0, 0, -9)];

    /// <summary>East of him stand those who came along.</summary>
    const float West = -90;

    readonly List<Collider> inTheWay = [];
    CarComponent? own;

    public AllCarSkinsConfig Config { get; set; } = Cars.Skins;

    protected override void Join()
    {
        Hear(UnitComponent.OnInit, OnUnitInit);
        // In the next match it may be anybody's.
        Hear(GameComponent.OnGameMenu, () => own = null);
    }

    // Who gets up again finds the one that he had, unless it is a wreck or somebody has taken it.
    void OnUnitInit(UnitComponent unit)
    {
        if (unit.PController is not { IsMine: true } || !Config.Skins[Config.Current].IsOwned)
            return;
        if (own.Alive() is { IsRunning: true, Lives: > 0, VehicleRovanta: { } waiting } car && !car.Driver.IsAlive())
            Put(waiting, FreePlace(unit.Transform.Position, waiting));
        else
            SpawnCar(FreePlace(unit.Transform.Position, null));
    }

    public void SpawnCar(Vector3 position)
    {
        var skin = Config.Skins[Config.Current];
        if (Pool?.Get<VehicleRovanta>(VehicleRovanta.PoolKind, VehicleRovanta.TemplatePath) is not { } vehicle
            || skin.Skin is not { } template)
            return;
        vehicle.Object.SetParent(GameComponent.CurrentMap?.Object);
        vehicle.SetFromPool(true);
        vehicle.Init(false);
        vehicle.SetModel(Pool.Get(template.Name, template.Transform)?.Object);
        own = vehicle.Get<CarComponent>();
        own?.IsAi = false;
        Put(vehicle, position);
    }

    static void Put(VehicleRovanta vehicle, Vector3 position)
    {
        vehicle.InitRigidbody();
        vehicle.SetBrake(CarSystem.HandBrake);
        vehicle.Transform.Position = position;
        vehicle.Transform.EulerAngles = new(0, West, 0);
    }

    Vector3 FreePlace(Vector3 start, VehicleRovanta? except)
    {
        foreach (var place in beside)
        {
            Physics.Overlaps(Probe.Box(new(8, 2, 4)), start + place + 1.8f * Vector3.UnitY, inTheWay, Layers.Ground | Layers.Vehicle);
            if (!inTheWay.Exists(thing => !thing.IsTrigger && (except is null || thing.Body != except.Body)))
                return start + place;
        }
        return start + beside[0];
    }
}
