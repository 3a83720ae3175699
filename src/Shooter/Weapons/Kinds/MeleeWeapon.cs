namespace Fairground.Shooter;

/// <summary>Strikes everything within its reach at once, each part of a body by itself.</summary>
public sealed class MeleeWeapon(WeaponSetup setup) : WeaponLogic(setup)
{
    /// <summary>A blade is reported as nobody's: whoever needs a name for it looks who stands near.</summary>
    const int Anybody = 0;

    public override void Perform()
    {
        base.Perform();
        Log.Info("Use Melee weapon");
        var (hand, struck) = (Point.Position, new List<Collider>());
        Physics.Overlaps(Probe.Sphere(Settings.ValueOf(SettingName.Scope)), hand, struck, Mask);
        foreach (var collider in struck)
        {
            // One blow can take away what the next one was meant for.
            if (collider.IsLeaving || !Shots.IsSolid(collider) || Shots.IsOwn(Weapon, collider))
                continue;
            var place = collider.Transform.Position;
            Event(Message.Hit, Hit, collider.Surface, hand, place - hand);
            Shots.ReceiverOf(collider)?.Process(Anybody, collider, Settings, place, Team);
        }
    }
}
