using System.Numerics;

namespace Fairground.Tarnvey;

// Whom he sees, and how well he aims.
public sealed partial class AIMarksman
{
    /// <summary>Runners are hard to hit: so much harder with each metre a second.</summary>
    const float ErrorPerSpeed = 0.45f;

    /// <summary>Where his next shot goes: a weapon aims at a thing, not at a mistake.</summary>
    readonly SceneObject mark = new("Mark");

    IMark? target;
    double sawSince;

    WeaponBehavior? Weapon => Unit?.WeaponSwitcher?.CurrentWeapon as WeaponBehavior;

    void LookAround()
    {
        Kneel(false);
        if (FindEnemy() is not { } seen)
        {
            sawSince = Time.Now;
            if (Time.Now > until)
                Do(Deed.Hide, Chance.Range(0.9f, 2.2f));
            return;
        }
        Face(seen.Chest - me.Eyes);
        if (Time.Now - sawSince < skill.Notice)
            return;
        target = seen;
        Do(Deed.Aim, skill.Aim * Chance.Range(0.85f, 1.25f));
        Subscribers.Tell(Message.Button, [ButtonKey.Fire1, ButtonMode.Down]);
    }

    void TakeAim()
    {
        if (target is not { IsDead: false } enemy || !Sees(enemy))
        {
            Do(Deed.Look, Chance.Range(1.2f, 2.2f));
            return;
        }
        Face(enemy.Chest - me.Eyes);
        if (Time.Now > until && Weapon?.Weapon is { CanUse: true } ready)
            Fire(enemy, ready);
    }

    void Fire(IMark enemy, WeaponLogic weapon)
    {
        const float chanceToDuck = 0.6f;
        var line = enemy.Chest - me.Eyes;
        var way = IsSurprised(enemy) ? Beside(line) : Aimed(line, skill.Error * (1 + ErrorPerSpeed * enemy.Speed));
        mark.Transform.Position = me.Eyes + line.Length() * way;
        me.Warn(way);
        Subscribers.Tell(Message.Targetting, [mark.Transform]);
        Subscribers.Tell(Message.Button, [ButtonKey.Fire1, ButtonMode.Press]);
        if (weapon.Cooldown)
            Do(Deed.Hide, weapon.Settings.ValueOf(SettingName.Cooldown));
        else if (Chance.Value < chanceToDuck)
            Do(Deed.Hide, Chance.Range(1.2f, 2.6f));
        else
            Do(Deed.Aim, 60 / weapon.Settings.ValueOf(SettingName.RPM) + 0.5f * skill.Aim);
    }

    /// <summary>Nobody falls to a shot that he had no chance to answer: the first one is a warning.</summary>
    static bool IsSurprised(IMark enemy)
    {
        const float calm = 12, harmless = 6;
        return enemy is Presence { IsPlayer: true } player
            && Time.Now - player.AttackedAt > calm && Time.Now - player.LastShot > harmless;
    }

    /// <summary>Close enough to be heard, and past his elbow.</summary>
    static Vector3 Beside(Vector3 line)
    {
        const float gap = 0.75f;
        var aside = Vector3.Normalize(Vector3.Cross(line, Vector3.UnitY));
        return Vector3.Normalize(line + (Chance.Value < 0.5f ? gap : -gap) * aside);
    }

    static Vector3 Aimed(Vector3 line, float error) =>
        Vector3.Transform(Vector3.UnitZ, Angles.Look(line) * Angles.FromEuler(0.5f * Miss(error), Miss(error), 0));

    /// <summary>Small mistakes are more frequent than large ones.</summary>
    static float Miss(float error) => (Chance.Value + Chance.Value + Chance.Value - 1.5f) * 2 * error;

    /// <summary>The nearest, unless somebody else has drawn attention.</summary>
    IMark? FindEnemy()
    {
        const float forAttacker = 25, forShot = 20, forTarget = 8, fresh = 2.5f;
        var range = Weapon?.SettingsContainer?.GetSetting(SettingName.Scope).Current ?? 0;
        var (best, least) = (default(IMark), float.PositiveInfinity);
        foreach (var other in Room?.Marks ?? [])
        {
            if (other.Team == Team || other.IsDead)
                continue;
            var away = Vector3.Distance(other.Chest, me.Eyes);
            var price = away - (other == me.Attacker ? forAttacker : 0) - (Time.Now - other.LastShot < fresh ? forShot : 0)
                - (other == target ? forTarget : 0) - other.Lure;
            if (price < least && away < range && Sees(other))
                (best, least) = (other, price);
        }
        return best;
    }

    bool Sees(IMark other)
    {
        var line = other.Chest - me.Eyes;
        return !Physics.Ray(me.Eyes, line, out _, line.Length(), Layers.Ground);
    }
}
