namespace Fairground.Shooter;

/// <summary>One of the things that a use of a weapon consists of.</summary>
public interface IWeaponAction
{
    void Execute();
}

public sealed class WeaponUse(WeaponLogic weapon) : IWeaponAction
{
    public void Execute() => weapon.Perform();
}

public sealed class WeaponUpdateTimer(WeaponLogic weapon) : IWeaponAction
{
    public void Execute() => weapon.UpdateTimer();
}

public sealed class WeaponChangeCage(WeaponLogic weapon) : IWeaponAction
{
    public void Execute() => weapon.ChangeCage();
}

/// <summary>Loads again on command. No game uses it yet.</summary>
public sealed class WeaponReload(WeaponLogic weapon) : IWeaponAction
{
    public void Execute() => weapon.Reload();
}
