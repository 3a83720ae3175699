using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Hits in the very moment in which it is fired.</summary>
public sealed class RayWeapon(WeaponSetup setup) : WeaponLogic(setup)
{
    public override void Perform()
    {
        base.Perform();
        Log.Info($"Use Ray weapon! {Point.Name}");
        // The camera belongs to one player: all others see with their own eyes.
        if ((IsMine ? Sight.Point : AimingPoint) is not { } aim)
            return;
        var muzzle = Origin;
        var (way, reach) = (Vector3.Normalize(Vector3.Normalize(aim - muzzle) + Dispersion), Settings.ValueOf(SettingName.Scope));
        var isHit = Shots.Trace(Weapon, muzzle, way, out var hit, reach, Mask);
        Shots.Graze(Weapon, muzzle, way, isHit ? hit.Distance : reach, Mask);
        if (!isHit)
            return;
        Event(Message.Hit, Hit, hit.Collider.Surface, hit.Point, hit.Normal);
        if (BehaviourBase.CollidersContainer is null)
            Log.Error($"Please, put 'CollidersContainer' to SystemInstantiator! {Point.Name}", Weapon);
        Shots.ReceiverOf(hit.Collider)?.Process(PerformerId, hit.Collider, Settings, hit.Point, Team);
    }
}
