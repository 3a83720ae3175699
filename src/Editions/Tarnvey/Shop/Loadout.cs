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
        if (StaticType.StackController.Instance<IStackController>()?.NormaliseStack() is [var first, ..]
            && Arms.Find(first.WeaponId) is { } heavy)
            Take(unit, heavy, dropCurrent: false);
        RaiseRifle(unit);
    }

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
        unit.Get<IWeaponSwitcher>()?.GetWeapon(weapon, dropCurrent);
    }

    static bool IsRifle(SceneObject weapon) => Rifles.Find(weapon.Get<WeaponInitializer>()?.Config?.Id) is not null;
}
