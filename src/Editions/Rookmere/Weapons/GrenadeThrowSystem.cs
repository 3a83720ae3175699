/*
 * Answers a unit's attempt to shoot by throwing from its weapon slots that hold a ready grenade.
 * OnUnitShot spends the ammunition, starts the cooldown and raises the events at once, while
 * DelayedThrow makes the projectile after the swing. From there GrenadeExplosionSystem takes over.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Throws grenades: the arm takes a moment, and who dies in it throws nothing more.</summary>
public sealed class GrenadeThrowSystem : SceneSystem
{
    const float SwingTime = 0.2f;

    /// <summary>Over everybody's heads.</summary>
    static readonly Vector3 start = new(0, 3.5f, 0);

    public float UpForce { get; set; } = 4.1f;

    public float ForwardForce { get; set; } = 20.5f;

    protected override void Join() => Hear(UnitComponent.OnShotTry, OnUnitShot);

    void OnUnitShot(UnitComponent unit)
    {
        if (unit.IsInCar || unit.Lives <= 0)
            return;
        foreach (var slot in unit.Slots ?? [])
        {
            // Guns and blades raise the same signal, so whatever is no loaded, cooled-down grenade
            // is passed over.
            if (slot.SlotConfig?.SlotType != InventorySlotType.Weapon
                || slot.Item is not GrenadeComponent { GrenadeConfig: { } config, Cooldown: <= 0, Ammo: > 0 } grenade)
                continue;
            grenade.Ammo--;
            UnitComponent.OnGrenadeAmmo.Raise(unit, slot, grenade, -1);
            grenade.Cooldown = config.Cooldown;
            // The direction is fixed now, but the starting place is read after the swing: who
            // turns meanwhile still throws the old way.
            Run(DelayedThrow(unit, grenade, config, (unit.ModelNode.Alive() ?? unit.Transform).Forward));
            UnitComponent.OnShotDone.Raise(unit, slot);
            grenade.SoundSettings?.Play(EffectTarget.Shot, grenade.Transform.Position);
            if (grenade.Ammo < 1)
                UnitComponent.OnGrenadeEmpty.Raise(unit, slot, grenade);
        }
    }

    IEnumerator<Wait> DelayedThrow(UnitComponent unit, GrenadeComponent grenade, GrenadeConfig config, Vector3 direction)
    {
        yield return Wait.Seconds(SwingTime);
        if (unit.IsLeaving || unit.Lives <= 0)
            yield break;
        // The grenade is already spent here, so a missing template costs one.
        if (Resources.Load<GrenadeProjectileComponent>(config.Projectile) is not { } template)
        {
            Log.Error($"{config.ItemId} has nothing to throw under '{config.Projectile}'.", this);
            yield break;
        }
        var thrown = template.Copy(unit.Transform.Position + start, grenade.Transform.Rotation);
        (thrown.Owner, thrown.Damage, thrown.DamageConfig) = (unit, config.Damage, config.DamageConfig);
        // It starts above the thrower and must not bump into him.
        if (unit.Get<Collider>() is { } own)
            thrown.Get<Collider>()?.Ignore(own);
        // With a level direction, 20.5 forward and 4.1 up make a climb of about 11 degrees.
        thrown.Get<Body>()?.AddImpulse(direction * ForwardForce + Vector3.UnitY * UpForce);
    }
}
