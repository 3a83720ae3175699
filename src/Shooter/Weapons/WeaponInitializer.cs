namespace Fairground.Shooter;

/// <summary>Makes a weapon out of a thing: gives it numbers where it has none, and the parts that every weapon has.</summary>
public sealed class WeaponInitializer : Component
{
    /// <summary>What a weapon can do whose makers haven't said anything else.</summary>
    static readonly (SettingName Name, float Min, float Current, float Max)[] usual =
    [
        (SettingName.Scope, 0, 100, 100),
        (SettingName.RPM, 0, 120, 120),
        (SettingName.Damage, 10, 10, 15),
        (SettingName.Cooldown, 0, 1, 1),
        (SettingName.Cage, 0, 7, 7),
        (SettingName.Ammunition, 0, 42, 42),
    ];

    ReferenceWeaponBase? made;

    public ReferenceWeaponBase? Config { get; set; }

    /// <summary>The end of the barrel; without one, whoever holds the weapon says where its shots begin.</summary>
    public Transform? AimingPoint { get; set; }

    /// <summary>Hands belong to it, which move by clips of their own.</summary>
    public bool NeedAnimation { get; set; }

    /// <summary>The weapon's numbers; without any, those of its record.</summary>
    public Settings? Settings { get; set; }

    [NotAuthored]
    public IInventory? Inventory { get; set; }

    public void Init(ReferenceWeaponBase? config, Transform aimingPoint)
    {
        Config = config;
        AimingPoint ??= aimingPoint;
        Init();
    }

    /// <summary>
    /// Once for each record: whoever takes the weapon in hand again finds in it what he has left. Without a record it is a plain gun.
    /// </summary>
    public void Init()
    {
        var config = Config ??= new() { WeaponType = WeaponType.Ray, HitType = HitType.Bullet };
        if (made == config)
            return;
        made = config;
        var container = Object.GetOrAdd<SettingsContainer>();
        container.SetSettings(Settings ?? (config.Settings.Count > 0 ? config.Settings : null));
        AddMissing(container.Settings);
        var behaviour = Object.GetOrAdd<WeaponBehavior>();
        behaviour.Init(config, Inventory, AimingPoint ?? Transform);
        if (NeedAnimation)
            Object.GetOrAdd<HandsAnimation>().Init();
        var buffs = Object.GetOrAdd<BuffInteractor>();
        buffs.Type = BuffInteractorType.Weapon;
        buffs.AddSubscriber(behaviour);
        if (Get<EffectSettings>() is null)
            Object.Add<EffectSettings>().SetEffect(EffectTarget.Shot, 0, []);
    }

    static void AddMissing(Settings settings)
    {
        const float nothing = 0.1f;
        foreach (var (name, min, current, max) in usual)
        {
            if (settings[name].Max < nothing)
                settings[name] = new(min, current, max);
        }
    }
}
