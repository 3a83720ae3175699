/*
 * Runs melee attacks from the pull of the trigger to the end of the swing. OnUnitShot starts a
 * swing for each ready melee weapon in a living unit's slots: it sets the trigger in place and
 * puts the weapon into activeWeapons. Contact events then keep weapon.Targets current, and
 * OnUpdate moves each swing on through Swing, which calls Hit, until End resets the weapon. Hit
 * only raises damage signals; a unit's lives are changed by UnitLivesSystem.
 */
namespace Fairground.Rookmere;

/// <summary>Swings what one strikes with: it hurts from a moment after the start until the end.</summary>
public sealed class UnitHitSystem : SceneSystem
{
    readonly List<MeleeWeaponComponent> activeWeapons = [];

    protected override void Join()
    {
        Hear(UnitComponent.OnShotTry, OnUnitShot);
        Hear(MeleeWeaponComponent.OnEnter, OnWeaponAddContact);
        Hear(MeleeWeaponComponent.OnExit, OnWeaponRemoveContact);
    }

    protected override void OnUpdate()
    {
        // Runs backwards because finished swings are removed on the way.
        for (var i = activeWeapons.Count - 1; i >= 0; i--)
        {
            var weapon = activeWeapons[i];
            if (!weapon.IsLeaving && Swing(weapon))
                continue;
            activeWeapons.RemoveAt(i);
            if (!weapon.IsLeaving)
                End(weapon);
        }
    }

    void OnUnitShot(UnitComponent unit)
    {
        if (unit.Lives <= 0)
            return;
        foreach (var slot in unit.Slots ?? [])
        {
            // A weapon in mid-swing fails the IsAtack test, so it can't enter activeWeapons twice.
            if (slot.Item is not MeleeWeaponComponent { Cooldown: <= 0, IsAtack: false, ItemConfig: { } config } weapon)
                continue;
            (weapon.Cooldown, weapon.IsAtack, weapon.AtackTime) = (config.Cooldown, true, 0);
            // IsAtack must be true by now: contacts that come once the trigger is active are
            // dropped without it.
            Reach(unit, weapon);
            activeWeapons.Add(weapon);
            UnitComponent.OnShotDone.Raise(unit, slot);
            PlaySound(weapon, EffectTarget.Shot);
        }
    }

    // It strikes where its holder looks, wherever his arm is just then.
    static void Reach(UnitComponent unit, MeleeWeaponComponent weapon)
    {
        if (weapon.ContactTrigger is not { } trigger)
            return;
        var body = unit.ModelNode.Alive() ?? unit.Transform;
        (trigger.Transform.Position, trigger.Transform.Rotation) = (body.Position, body.Rotation);
        trigger.Active = true;
    }

    static void OnWeaponAddContact(UnitComponent unit, MeleeWeaponComponent weapon, Collider other)
    {
        if (weapon.IsAtack)
            weapon.Targets.Add(other);
    }

    static void OnWeaponRemoveContact(UnitComponent unit, MeleeWeaponComponent weapon, Collider other) => weapon.Targets.Remove(other);

    /// <summary>False at its end.</summary>
    static bool Swing(MeleeWeaponComponent weapon)
    {
        if (weapon is not { ItemConfig: MeleeWeaponConfig config, Owner: { } owner } || !weapon.IsRunning)
            return false;
        weapon.AtackTime += Time.Delta;
        // Targets are struck in each frame from the offset on, the last one included. The index is
        // clamped since a hit can shorten the list: if five targets shrink to two at i = 4, the
        // next is min(4, 2) - 1 = 1.
        if (weapon.AtackTime >= config.HitTimeContactOffset)
        {
            // Who dies of it leaves the list at once, and others may with him.
            for (var i = weapon.Targets.Count - 1; i >= 0; i = Math.Min(i, weapon.Targets.Count) - 1)
                Hit(weapon, owner, config, weapon.Targets[i]);
        }
        return weapon.AtackTime < config.HitTime;
    }

    static void Hit(MeleeWeaponComponent weapon, UnitComponent owner, MeleeWeaponConfig config, Collider target)
    {
        if (target.IsLeaving || weapon.Hited.Contains(target))
            return;
        // Noted before the signals go out, so a collider is hurt once in a swing however many
        // frames it stays in reach.
        weapon.Hited.Add(target);
        if (target.Get<CarComponent>() is { } car)
            CarComponent.OnDamage.Raise(car, owner, config.CarDamage);
        if (target.Get<UnitComponent>() is { } unit && unit != owner)
            UnitComponent.OnDamage.Raise(unit, owner, config.Damage, config.DamageConfig);
        if (target.Get<NPCComponent>() is { } npc)
            NPCComponent.OnDamage.Raise(npc, owner, config.Damage);
        target.Get<ICrashable>()?.GetDamage(-1, config.Damage / 5, target.Transform.Position);
        PlaySound(weapon, EffectTarget.Hit);
    }

    static void End(MeleeWeaponComponent weapon)
    {
        weapon.IsAtack = false;
        weapon.ContactTrigger?.Active = false;
        // Both lists start empty for the next swing, which may strike the same colliders again.
        weapon.Targets.Clear();
        weapon.Hited.Clear();
    }

    static void PlaySound(MeleeWeaponComponent weapon, EffectTarget occasion) =>
        weapon.SoundSettings?.Play(occasion, weapon.Transform.Position);
}
