namespace Fairground.Shooter;

/// <summary>Sets up a turret. While one aims, a likeness of it shows where it will stand.</summary>
public sealed class SpawnerWeapon(WeaponSetup setup) : WeaponLogic(setup)
{
    const string Hologram = "Units/TurretHologram", Turret = "Units/TurretWeapon";

    /// <summary>Whoever aims says so in each frame. He may fall, take another weapon or leave before he lets go.</summary>
    const double SecondsToForget = 0.1;

    readonly object aiming = new();

    SceneObject? turretHologram;
    double preparedAt = double.NegativeInfinity;

    /// <summary>The last one that was set up.</summary>
    public SceneObject? TurretWeapon { get; private set; }

    /// <summary>Somebody is looking for a place.</summary>
    public bool IsAimed => Time.Now - preparedAt < SecondsToForget;

    /// <summary>Where one sees no likeness nothing could stand.</summary>
    public override bool HasPlace => turretHologram.IsAlive();

    public override void Prepare()
    {
        Log.Info("[Prepare SpawnerWeapon!]".Color("orange"));
        preparedAt = Time.Now;
        BehaviourBase.Coroutines?.StartStaticCoroutine(aiming, Targeting());
    }

    public override void Perform()
    {
        Log.Info("[Perform SpawnerWeapon!]".Color("orange"));
        BehaviourBase.Coroutines?.StopStaticCoroutine(aiming);
        if (turretHologram.Alive() is { } place)
        {
            TurretWeapon = Load(Turret)?.Copy(place.Transform.Position, place.Transform.Rotation);
            place.Destroy();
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
        while (IsAimed)
        {
            if (Shots.Trace(Weapon, from, way, out var hit, Settings.ValueOf(SettingName.Scope), Mask))
                Show(hit);
            yield return Wait.FrameEnd;
        }
        turretHologram.Alive()?.Destroy();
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
