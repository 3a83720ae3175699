namespace Fairground.Shooter;

/// <summary>Sets up a turret. While one aims, a likeness of it shows where it will stand.</summary>
public sealed class SpawnerWeapon(WeaponSetup setup) : WeaponLogic(setup)
{
    const string Hologram = "Units/TurretHologram", Turret = "Units/TurretWeapon";

    SceneObject? turretHologram;

    /// <summary>The last one that was set up.</summary>
    public SceneObject? TurretWeapon { get; private set; }

    public override void Prepare()
    {
        Log.Info("[Prepare SpawnerWeapon!]".Color("orange"));
        BehaviourBase.Coroutines?.StartStaticCoroutine(this, Targeting());
        turretHologram.Alive()?.Active = true;
    }

    public override void Perform()
    {
        Log.Info("[Perform SpawnerWeapon!]".Color("orange"));
        BehaviourBase.Coroutines?.StopStaticCoroutine(this);
        if (turretHologram.Alive() is { } place)
        {
            place.Active = false;
            TurretWeapon = Load(Turret)?.Copy(place.Transform.Position, place.Transform.Rotation);
            if (IsMine)
                StaticType.UI.Reaction(
                    Message.TurretUse, Left, (int)Settings.ValueOf(SettingName.LifeTime), Config.Icon, TurretWeapon?.Transform);
        }
        base.Perform();
    }

    static SceneObject? Load(string path) => BehaviourBase.ResourcesLoader?.Load<SceneObject>(path);

    IEnumerator<Wait> Targeting()
    {
        var (from, way) = (Point.Position, Point.Forward);
        for (; !Weapon.IsDestroyed;)
        {
            if (Shots.Trace(Weapon, from, way, out var hit, Settings.ValueOf(SettingName.Scope), Mask))
                Show(hit);
            yield return Wait.FrameEnd;
        }
    }

    void Show(Hit hit)
    {
        turretHologram = turretHologram.Alive() ?? Load(Hologram)?.Copy();
        if (turretHologram is null)
            return;
        turretHologram.Transform.Position = hit.Point;
        turretHologram.Transform.EulerAngles = new(0, Point.EulerAngles.Y, 0);
    }
}
