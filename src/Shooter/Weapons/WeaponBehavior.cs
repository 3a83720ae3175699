namespace Fairground.Shooter;

/// <summary>
/// A weapon in somebody's hands: turns the buttons that it hears into shots, and lets them be seen, heard and felt. Only the
/// player's own weapon shakes his camera and fills his screen.
/// </summary>
public sealed partial class WeaponBehavior : BehaviourBase, IWeaponBehaviour, ISender, ITeam
{
    WeaponLogic? weapon;
    ISoundSettings? soundSettings;
    int performerId = -1;
    int team;

    public ButtonKey KeyShoot { get; set; } = ButtonKey.Fire1;

    /// <summary>The phase of the button that fires. The others prepare a shot.</summary>
    public ButtonMode Mode { get; set; } = ButtonMode.Press;

    public HitType Hit { get; set; }

    /// <summary>The ends of its barrels; without any, the weapon's own place.</summary>
    public List<Transform> Points { get; } = [];

    public LayerMask Mask { get; set; } = Shots.Targets;

    /// <summary>The number of what it throws or fires; -1 for weapons that do neither.</summary>
    public int ShellId { get; set; } = -1;

    /// <summary>Shows the weapon that the player has in <see cref="Slot"/>.</summary>
    public WeaponPoint? ModelPoint { get; set; }

    /// <summary>The weapon is what the player has chosen for this slot.</summary>
    public WeaponSlot Slot { get; set; }

    [NotAuthored]
    public IWeaponData? WeaponData { get; set; }

    public Subscribers Subscribers { get; } = new();

    public ISettingsContainer? SettingsContainer => Get<ISettingsContainer>();

    /// <summary>What fires; null while nobody has said which kind of weapon this is.</summary>
    public WeaponLogic? Weapon
    {
        get
        {
            if (weapon is null && WeaponData is ReferenceWeaponBase config)
                Renew(config, inventory: null);
            return weapon;
        }
    }

    [NotAuthored]
    public int PerformerId
    {
        get => weapon?.PerformerId ?? performerId;
        set
        {
            performerId = value;
            Weapon?.PerformerId = value;
            Log.Info($"{Name} set performer id {value}", this);
        }
    }

    [NotAuthored]
    public int Team
    {
        get => team;
        set
        {
            team = value;
            Weapon?.Team = value;
        }
    }

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    /// <param name="aimingPoint">Where its shots begin.</param>
    public void Init(ReferenceWeaponBase config, IInventory? inventory, Transform aimingPoint)
    {
        Hit = config.HitType;
        Points.Clear();
        Points.Add(aimingPoint);
        WeaponData ??= config;
        Renew(config, inventory);
    }

    public void SetParent(Transform? parent, bool worldPositionStays) => Object.SetParent(parent?.Object, worldPositionStays);

    public void SetActive(bool active) => Object.Active = active;

    public void AddSubscriberToWeapon(ISubscriber subscriber) => Weapon?.AddSubscriber(subscriber);

    public void AddSubscriber(ISubscriber? subscriber) => Subscribers.Add(subscriber, this);

    public void Refresh()
    {
        Log.Info($"{Name} Refresh!", this);
        SettingsContainer?.GetSetting(SettingName.Cage).Refresh();
        Weapon?.Cooldown = false;
        ShowMagazine();
    }

    protected override void OnWake()
    {
        soundSettings = Get<ISoundSettings>();
        if (Slot == WeaponSlot.None || StaticType.Profile.Instance<IProfile>() is not { } profile)
            return;
        if (StaticType.Entities.Instance<IEntitiesContainer>()?.GetWeaponByID(profile.GetWeaponIdInSlot(Slot)) is not { } chosen)
            return;
        SettingsContainer?.SetSettings(chosen.Settings);
        ModelPoint?.InstantiateModel(chosen);
    }

    protected override void OnStart()
    {
        if (WeaponData is ReferenceWeaponBase config && weapon?.Config != config)
            Renew(config, weapon?.Inventory);
        if (GetBelow<IAnimatorSubscriber>() is { } animator)
            AddSubscriber(animator);
        if (GetBelow<IEffectSettings>() is ISubscriber effects)
            AddSubscriber(effects);
        ShowMagazine();
    }

    // Who has just taken it into his hand can't fire at once.
    protected override void OnEnable() => weapon?.UpdateTimer();

    protected override void OnDestroy()
    {
        StaticType.Input.RemoveSubscriber(this);
        StaticType.UI.RemoveSubscriber(this);
    }

    // Those who listened to the former one listen to the new one.
    void Renew(ReferenceWeaponBase config, IInventory? inventory)
    {
        var former = weapon;
        former?.Cooldown = false;
        weapon = WeaponLogic.Create(new(config, Object, SettingsContainer?.GetSettings() ?? new(), Points.Count > 0 ? Points : [Transform])
        {
            Mask = Mask,
            Hit = Hit,
            ShellId = ShellId,
            PerformerId = performerId,
            Team = team,
            Inventory = inventory,
        });
        if (weapon is null)
            return;
        foreach (var listener in former?.Subscribers ?? [])
            weapon.AddSubscriber(listener);
        weapon.AddSubscriber(this);
        weapon.Subscribe();
    }
}
