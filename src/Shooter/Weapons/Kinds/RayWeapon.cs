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
        var way = Vector3.Normalize(aim - muzzle) + Dispersion;
        if (!Shots.Trace(Weapon, muzzle, Vector3.Normalize(way), out var hit, Settings.ValueOf(SettingName.Scope), Mask))
            return;
        Event(Message.Hit, Hit, hit.Collider.Surface, hit.Point, hit.Normal);
        if (BehaviourBase.CollidersContainer is null)
            Log.Error($"Please, put 'CollidersContainer' to SystemInstantiator! {Point.Name}", Weapon);
        Shots.ReceiverOf(hit.Collider)?.Process(PerformerId, hit.Collider, Settings, hit.Point, Team);
    }
}
