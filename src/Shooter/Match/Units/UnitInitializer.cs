/*
 * Adds to a unit the components and settings it needs to be played. Init runs the steps in order:
 * hit points, controller by type, brain if wanted, then weapon. InitAI and InitWeapon both look up
 * a PController on the unit, so one must be there by then to be connected.
 */
namespace Fairground.Shooter;

/// <summary>What kind of unit somebody steers. No game uses it yet.</summary>
public enum ControllerType
{
    Human = 0,
    Tank = 1,
    Car = 2,
}

/// <summary>Completes a unit that stands in a level as it was authored. No game uses it yet.</summary>
public sealed class UnitInitializer : Component
{
    /// <summary>Whose highest value is lower, nobody has authored.</summary>
    const float Nothing = 0.1f;

    public ControllerType Type { get; set; }

    public bool IsAI { get; set; }

    public void Init()
    {
        var settings = Object.GetOrAdd<SettingsContainer>().Settings;
        // Set before the hit point system is initialised, so that it starts with a value in place.
        SetMissing(settings, SettingName.HP, 100);
        Object.GetOrAdd<HitPointsSystem>().Init();
        InitController(settings);
        if (IsAI)
            InitAI();
        InitWeapon();
    }

    public void InitController(Settings settings)
    {
        if (Type == ControllerType.Tank)
        {
            InitRigidBody();
            Object.GetOrAdd<TopDownCar>();
            Object.GetOrAdd<CarDriver>().IsTank = true;
            SetMissing(settings, SettingName.RotationSpeed, 60);
            SetMissing(settings, SettingName.Speed, 20);
        }
        else if (Type == ControllerType.Human)
        {
            Object.GetOrAdd<AnimatorSystemSimple>().Init();
            // Replaces even an authored speed, whereas a tank keeps its own.
            settings[SettingName.Speed] = new(250);
        }
    }

    public void InitAI()
    {
        var brain = Object.Add<AI>();
        Get<PController>()?.AI = brain;
    }

    public void InitWeapon()
    {
        // Found by this exact name; without it no weapon or aiming is set up.
        if (Object.Descendant("Main Turret") is not { } turret)
            return;
        turret.GetOrAdd<WeaponInitializer>().Init();
        var aiming = turret.GetOrAdd<AimingSystemAuto>();
        aiming.Init(Transform);
        (aiming.Controller, aiming.WeaponBehavior) = (Get<PController>(), turret.Get<WeaponBehavior>());
    }

    public void InitRigidBody()
    {
        // A body that is already there keeps its own mass and drag.
        if (Get<Body>() is null)
            Object.Add(new Body { Mass = 750, Drag = 1, AngularDrag = 0.4f, UsesGravity = false, IsContinuous = true, IsSmooth = true });
    }

    static void SetMissing(Settings settings, SettingName name, float value)
    {
        // A tank whose highest speed is 0 gets 20, while one with 5 keeps it.
        if (settings[name].Max < Nothing)
            settings[name] = new(value);
    }
}
