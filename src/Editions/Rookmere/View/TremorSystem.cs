namespace Fairground.Rookmere;

/// <summary>The picture trembles with what the player does and suffers: a little with his shots, more when somebody falls by him.</summary>
public sealed class TremorSystem : SceneSystem
{
    protected override void Join()
    {
        Hear(UnitComponent.OnShotDone, (unit, slot) => Feel(unit, slot.Item is WeaponComponent ? 0.14f : 0, 0.12f));
        Hear(UnitComponent.OnDeath, (_, killer, _) => Feel(killer, 0.5f, 0.3f));
        Hear(UnitComponent.OnDamage, OnDamage);
    }

    // The closing ring hurts in every frame.
    static void OnDamage(UnitComponent unit, UnitComponent? by, float amount, DamageConfig? kind) =>
        Feel(unit, kind?.DamageType == DamageType.BattleRoyale ? 0 : 0.35f, 0.25f);

    static void Feel(UnitComponent? unit, float degrees, float seconds)
    {
        if (degrees > 0 && unit == GameComponent.CurrentUnit && unit is not null)
            MainCamera?.Camera.Shake(degrees, seconds);
    }
}
