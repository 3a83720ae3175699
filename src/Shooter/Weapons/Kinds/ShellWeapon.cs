namespace Fairground.Shooter;

/// <summary>Sends something off that flies by itself.</summary>
public sealed class ShellWeapon(WeaponSetup setup) : WeaponLogic(setup)
{
    public override void Perform()
    {
        base.Perform();
        Event(Message.ShellRequest, ShellId, PerformerId, Point.Position, Point.Rotation, Target, AimingPoint, Settings, Team);
    }
}
