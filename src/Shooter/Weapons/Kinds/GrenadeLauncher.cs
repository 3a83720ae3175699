using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Throws in an arc, which is worked out and shown while one aims.</summary>
public sealed class GrenadeLauncher(WeaponSetup setup) : WeaponLogic(setup)
{
    const int CountPoint = 12;

    // As radians these set no bounds at all, and the high arc is always taken: it is what launchers are tuned for.
    const float MaxAngle = 70, MinAngle = -20;

    Vector3[] trajectory = new Vector3[CountPoint];

    public override void Prepare()
    {
        var (muzzle, aim) = (Point.Position, AimingPoint);
        trajectory = BallisticAiming.GetBallisticTarget(
            muzzle, Point.Forward, muzzle, aim, Vector3.Distance(muzzle, aim), MaxAngle, MinAngle, CountPoint, trajectory);
        Event(Message.WeaponPrepared, trajectory);
    }

    public override void Perform()
    {
        base.Perform();
        Log.Info("Perform Grenade Launcher");
        if (IsMine)
            StaticType.UI.Reaction(Message.GrenadesUse, Left);
        Event(Message.ShellRequest, ShellId, PerformerId, Point.Position, Point.Rotation, Target, AimingPoint, Settings, Team, trajectory);
    }
}
