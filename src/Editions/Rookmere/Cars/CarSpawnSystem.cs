using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The player's own car waits where his match begins, as soon as he has one.</summary>
public sealed class CarSpawnSystem : SceneSystem
{
    /// <summary>Room for both, and the street lies before it.</summary>
    static readonly Vector3 beside = new(5.5f, 0, -4);

    const float East = 90;

    public AllCarSkinsConfig Config { get; set; } = Cars.Skins;

    protected override void Join() => Hear(UnitComponent.OnInit, OnUnitInit);

    void OnUnitInit(UnitComponent unit)
    {
        if (unit.PController is { IsMine: true } && Config.Skins[Config.Current].IsOwned)
            SpawnCar(unit.Transform.Position + beside);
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
        vehicle.InitRigidbody();
        vehicle.Get<CarComponent>()?.IsAi = false;
        vehicle.Transform.Position = position;
        vehicle.Transform.EulerAngles = new(0, East, 0);
    }
}
