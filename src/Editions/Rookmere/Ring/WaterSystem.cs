/*
 * Keeps lists of the units and cars that are in water, and hurts those units and the cars'
 * drivers. The events of WaterComponent fill and empty the lists, and the end of a match or the
 * menu clears them. In each frame UnitWaterHit adds to the time a unit has spent in water and
 * turns it into damage in small portions.
 */
namespace Fairground.Rookmere;

/// <summary>Whoever falls into the water drowns within a moment, and so does whoever drives into it.</summary>
public sealed class WaterSystem : SceneSystem
{
    const float DamagePerSecond = 300, SecondsBetweenHits = 0.1f;

    readonly List<UnitComponent> unitsInWater = new(16);
    readonly List<CarComponent> carsInWater = new(16);

    public GameConfig? GameConfig { get; set; }

    protected override void Join()
    {
        Hear(WaterComponent.OnFallWater, OnFallWater);
        Hear(WaterComponent.OnOutWater, OnOutWater);
        Hear(GameComponent.OnGameEnd, OnGameEnd);
        Hear(GameComponent.OnGameMenu, OnGameEnd);
    }

    protected override void OnUpdate()
    {
        for (var i = unitsInWater.Count - 1; i >= 0; i--)
            UnitWaterHit(unitsInWater[i]);
        // The driver is looked up in each frame, so an empty car hurts nobody and a new driver is
        // hit from then on.
        for (var i = carsInWater.Count - 1; i >= 0; i--)
            UnitWaterHit(carsInWater[i].Driver);
    }

    void UnitWaterHit(UnitComponent? unit)
    {
        if (unit is null || unit.IsLeaving || unit.Lives <= 0)
            return;
        unit.TimeInWater += Time.Delta;
        if (unit.TimeInWater <= SecondsBetweenHits)
            return;
        // The damage follows the time really gathered, so a slow frame loses none: frames of 0.04
        // s pass the limit at 0.12 s, which gives 0.12 * 300 = 36.
        var amount = unit.TimeInWater * DamagePerSecond;
        unit.TimeInWater = 0;
        UnitComponent.OnDamage.Raise(unit, unit, amount, GameConfig?.WaterDamageConfig);
    }

    void OnFallWater(Collider collider, WaterComponent water)
    {
        // A car's doors reach over the quay while it still drives along it.
        if (collider.IsTrigger || collider.Body is not { } body)
            return;
        if (collider.Get<UnitComponent>() is { } unit && !unitsInWater.Contains(unit))
            unitsInWater.Add(unit);
        // Several colliders of one car may fall in; a second entry would count its driver's time
        // twice in a frame.
        if (body.Get<CarComponent>() is { } car && !carsInWater.Contains(car))
            carsInWater.Add(car);
    }

    void OnOutWater(Collider collider, WaterComponent water)
    {
        if (collider.IsTrigger || collider.Body is not { } body)
            return;
        if (collider.Get<UnitComponent>() is { } unit)
            unitsInWater.Remove(unit);
        if (body.Get<CarComponent>() is { } car)
            carsInWater.Remove(car);
    }

    void OnGameEnd()
    {
        unitsInWater.Clear();
        carsInWater.Clear();
    }
}
