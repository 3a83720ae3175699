/*
 * Turns a shot attempt into bullets. OnUnitShot picks each loaded, cooled-down gun in a living
 * unit's weapon slots and fires it either as a volley, all in one frame, or as a burst, a
 * coroutine that waits between bullets. Both go through Spend, SpawnBullet and Finish in that
 * order, so the ammo is already lower when OnShotDone and OnWeaponEmpty are raised.
 * WeaponCooldownSystem counts the cooldown set here down again, and WeaponReloadSystem answers
 * OnWeaponEmpty.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Fires the guns: one bullet, several at once, or one after the other.</summary>
public sealed class UnitShotSystem : SceneSystem
{
    /// <summary>The player knows his shots by it.</summary>
    static readonly Color own = Color.Hex(0xFFE98A);

    /// <summary>Of a bullet, in units a second.</summary>
    public float Speed { get; set; } = 50;

    protected override void Join() => Hear(UnitComponent.OnShotTry, OnUnitShot);

    void OnUnitShot(UnitComponent unit)
    {
        if (unit.Lives <= 0)
            return;
        foreach (var slot in unit.Slots ?? [])
        {
            if (slot.SlotConfig?.SlotType != InventorySlotType.Weapon
                || slot.Item is not WeaponComponent { Ammo: > 0, Cooldown: <= 0 } weapon)
                continue;
            // Hands fire nothing.
            if (weapon.WeaponConfig is not { ProjectileTemplate: not null } config)
                continue;
            // A burst needs both a length other than 1 and a pause. It is capped by the magazine:
            // with BirstLen 3 and two cartridges left it fires two.
            if (config.BirstLen != 1 && config.BirstCooldown != 0)
                Run(SpawnBirst(unit, slot, weapon, config, Math.Min(weapon.Ammo, config.BirstLen)));
            else
                SpawnVolley(unit, slot, weapon, config);
        }
    }

    void SpawnVolley(UnitComponent unit, UnitSlotComponent slot, WeaponComponent weapon, WeaponConfig config)
    {
        // The whole volley costs one cartridge, however many bullets BirstLen asks for.
        weapon.Cooldown = config.Cooldown;
        Spend(unit, slot, weapon);
        for (var i = 0; i < config.BirstLen; i++)
            SpawnBullet(unit, weapon, config);
        Finish(unit, slot, weapon);
    }

    // One cartridge for each bullet. A dead man's finger comes off the trigger.
    IEnumerator<Wait> SpawnBirst(UnitComponent unit, UnitSlotComponent slot, WeaponComponent weapon, WeaponConfig config, int bulletsCount)
    {
        weapon.Cooldown = config.Cooldown;
        // Tested again after each wait, since the shooter may have died or the gun may have gone
        // in the meantime.
        for (var i = 0; i < bulletsCount && !weapon.IsLeaving && !unit.IsLeaving && unit.Lives > 0 && weapon.Ammo > 0; i++)
        {
            Spend(unit, slot, weapon);
            SpawnBullet(unit, weapon, config);
            // Makes up for the pause that follows, as the cooldown runs on during the burst. Three
            // shots 0.1 apart add 0.3 and take 0.3, so about the full Cooldown is left at the end.
            weapon.Cooldown += config.BirstCooldown;
            Finish(unit, slot, weapon);
            yield return Wait.Seconds(config.BirstCooldown);
        }
    }

    static void Spend(UnitComponent unit, UnitSlotComponent slot, WeaponComponent weapon)
    {
        weapon.Ammo--;
        // The last argument is the change in ammo; a reload raises the same signal with a positive
        // count.
        UnitComponent.OnWeaponAmmo.Raise(unit, slot, weapon, -1);
        weapon.ShotEffect?.Play();
    }

    static void Finish(UnitComponent unit, UnitSlotComponent slot, WeaponComponent weapon)
    {
        PlaySound(weapon);
        UnitComponent.OnShotDone.Raise(unit, slot);
        if (weapon.Ammo < 1)
            UnitComponent.OnWeaponEmpty.Raise(unit, slot, weapon);
    }

    static void PlaySound(WeaponComponent weapon) => weapon.SoundSettings?.Play(EffectTarget.Shot, weapon.Transform.Position);

    void SpawnBullet(UnitComponent unit, WeaponComponent weapon, WeaponConfig config)
    {
        // Each part must be there before the bullet is set up; otherwise nothing flies, though the
        // caller has already spent the cartridge.
        if (Resources.Load<BulletProjectileComponent>(config.ProjectileTemplate!) is not { } template
            || Pool?.Get(template.Name, template) is not { } bullet
            || bullet.Get<Collider>() is not { } collider || bullet.Get<Body>() is not { } body)
        {
            Log.Error($"{config.ItemId} has no bullet '{config.ProjectileTemplate}' with a body and a collider.", this);
            return;
        }
        bullet.Object.SetParent(Object);
        (bullet.WeaponSource, bullet.UnitSource, bullet.LifeTime) = (weapon, unit, config.Distance);
        var way = DirectionOf(unit, weapon, config.BirstAngle);
        bullet.GetBelow<MeshDrawer>()?.Tint = unit.IsAi
            ? (GameManager?.GetColor(unit.PController?.Team ?? 0) ?? Color.White).Lighter(0.45f)
            : own;
        bullet.Transform.Position = (weapon.ShotEffect?.Transform ?? weapon.Transform).Position;
        bullet.Transform.Rotation = Angles.Look(way);
        // A bullet from the pool may still spin from its last flight.
        body.AngularVelocity = Vector3.Zero;
        // Speed times LifeTime gives the reach: 50 units a second for 0.5 seconds is 25 units.
        body.Velocity = way * Speed;
        // The bullet starts close to its shooter and would otherwise strike him.
        if (unit.Get<Collider>() is { } shooter)
            collider.Ignore(shooter);
    }

    /// <summary>Along the ground, wherever the gun happens to point between two steps of its holder.</summary>
    static Vector3 DirectionOf(UnitComponent unit, WeaponComponent weapon, float spread)
    {
        // Without Y the length shows how level the gun is. A squared length under 0.8 means a tilt
        // of more than about 27 degrees, and then the body's direction is taken.
        var ahead = weapon.Transform.Forward with { Y = 0 };
        // An arm that is still on its way up points at the ground.
        if (ahead.LengthSquared() < 0.8f)
            ahead = (unit.ModelNode.Alive() ?? unit.Transform).Forward with { Y = 0 };
        // Only the random offset is scaled by the spread, as "with" binds before the
        // multiplication. The second Normalize keeps the bullet's speed the same whatever the
        // offset.
        var way = Vector3.Normalize(ahead) + Chance.InsideSphere() with { Y = 0 } * spread;
        return Vector3.Normalize(way);
    }
}
