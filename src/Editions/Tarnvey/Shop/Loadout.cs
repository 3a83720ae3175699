namespace Fairground.Tarnvey;

/// <summary>What the player takes into a match beside his rifle.</summary>
static class Loadout
{
    /// <summary>
    /// The rifle goes into his hand. Every unit begins with the usual pistol: who has chosen something else leaves it in the camp.
    /// </summary>
    public static void Give(SceneObject unit, SceneObject? rifle)
    {
        if (unit.Get<WeaponSwitcher>() is not { } hands)
            return;
        var chosen = StaticType.Profile.Instance<IProfile>()?.GetWeaponIdInSlot(WeaponSlot.Secondary) ?? Wares.Nothing;
        if (!Wares.IsUsual(chosen) && Arms.Find(chosen) is { } other)
        {
            var usual = hands.Weapons.ToArray();
            Take(unit, other, dropCurrent: true);
            Array.ForEach(usual, static weapon => weapon.Destroy());
        }
        if (rifle is not null)
            Take(unit, rifle, dropCurrent: false);
        if (Heavy is { } heavy)
            Take(unit, heavy, dropCurrent: false);
        RaiseRifle(unit);
    }

    /// <summary>He still carries what he has chosen for his back.</summary>
    public static bool HasHeavy(SceneObject unit) => FindHeavy(unit) is not null;

    /// <summary>What he has chosen for his back, while he carries it.</summary>
    public static SceneObject? FindHeavy(SceneObject unit) =>
        Heavy is { } heavy ? unit.Get<WeaponSwitcher>()?.Weapons.FirstOrDefault(weapon => IdOf(weapon) == IdOf(heavy)) : null;

    /// <summary>Whatever he has held last.</summary>
    public static void RaiseRifle(SceneObject unit)
    {
        if (unit.Get<WeaponSwitcher>() is { } hands)
            hands.SetCurrent(hands.Weapons.TakeWhile(static weapon => !IsRifle(weapon)).Count());
    }

    /// <summary>Gives him a weapon that he can lay down again.</summary>
    public static void Take(SceneObject unit, SceneObject template, bool dropCurrent)
    {
        var weapon = template.Copy();
        StaticType.WeaponsLoader.Instance<IWeaponsLoader>()?.PrepareModelToSpawn(weapon);
        if (unit.Get<IWeaponSwitcher>()?.GetWeapon(weapon, dropCurrent) != true)
            weapon.Destroy();
    }

    static SceneObject? Heavy => StaticType.StackController.Instance<IStackController>()?.NormaliseStack() is [var first, ..]
        ? Arms.Find(first.WeaponId)
        : null;

    static string? IdOf(SceneObject weapon) => weapon.Get<WeaponInitializer>()?.Config?.Id;

    static bool IsRifle(SceneObject weapon) => Rifles.Find(IdOf(weapon)) is not null;
}
