using System.Numerics;

namespace Fairground.Shooter;

/// <summary>
/// The heart of a weapon: whether it can be used, what belongs to one use, its magazine and its reserve. What a shot is, the
/// kinds of it say. Those who listen to it show and carry out what it does.
/// </summary>
public abstract class WeaponLogic : ISender, ITeam
{
    /// <summary>What holds less than that is no reserve at all: such a weapon can always be loaded.</summary>
    const float SmallestReserve = 0.1f;

    readonly List<IWeaponAction> actions;
    readonly WeaponSetup setup;

    Transform[] points;
    int currentPoint;
    Transform? target;

    /// <summary>One second before the game began.</summary>
    double useTime = -1;

    bool cooldown;

    protected WeaponLogic(WeaponSetup setup)
    {
        this.setup = setup;
        (points, PerformerId, Team) = ([.. setup.Points], setup.PerformerId, setup.Team);
        actions = [new WeaponUse(this), new WeaponUpdateTimer(this)];
        // What comes without a magazine never runs dry.
        if (Settings.ValueOf(SettingName.Cage) > 0)
            actions.Add(new WeaponChangeCage(this));
    }

    public Subscribers Subscribers { get; } = new();

    public string Description { get => "[Weapon]"; set { } }

    /// <summary>The record that it was made for.</summary>
    public ReferenceWeaponBase Config => setup.Config;

    public Settings Settings => setup.Settings;

    public IInventory? Inventory => setup.Inventory;

    public int PerformerId { get; set; }

    public int Team { get; set; }

    /// <summary>The end of the barrel that is next.</summary>
    public Transform Point => points[currentPoint];

    public int CurrentPoint => currentPoint;

    /// <summary>Where its shots begin.</summary>
    public Vector3 Origin => IsMine && Sight.Eye is { } eye ? eye : Point.Position;

    /// <summary>
    /// Where it aims by itself: at its target, or straight on as far as it reaches. The player's goes no farther than he looks.
    /// </summary>
    public Vector3 AimingPoint
    {
        get
        {
            if (target.Alive() is { } aim)
                return aim.Position;
            var (muzzle, reach) = (Point.Position, Settings.ValueOf(SettingName.Scope) - 1);
            return IsMine && Sight.Point is { } seen && Vector3.Distance(seen, muzzle) < reach ? seen : muzzle + Point.Forward * reach;
        }
    }

    public bool CanUse => !Cooldown && Time.Now - useTime > 60 / Settings.ValueOf(SettingName.RPM);

    /// <summary>A use would not be wasted.</summary>
    public virtual bool HasPlace => true;

    /// <summary>In the hands of the player at this machine.</summary>
    public bool IsMine => Weapon.GetAbove<IUnitController>() is { IsMine: true };

    protected SceneObject Weapon => setup.Weapon;

    protected LayerMask Mask => setup.Mask;

    protected HitType Hit => setup.Hit;

    protected int ShellId => setup.ShellId;

    protected Transform? Target => target.Alive();

    /// <summary>Who fires fast doesn't fire straight.</summary>
    protected Vector3 Dispersion
    {
        get
        {
            const float calm = 0.5f, most = 0.05f;
            var haste = Math.Clamp((float)(useTime - Time.Now) + calm, 0, most);
            return Chance.InsideSphere() * haste * Settings.ValueOf(SettingName.Radius);
        }
    }

    /// <summary>Null for what has no use of its own, as a thing that one throws by hand.</summary>
    public static WeaponLogic? Create(WeaponSetup setup) => setup.Config.WeaponType switch
    {
        WeaponType.Melee => new MeleeWeapon(setup),
        WeaponType.Ray => new RayWeapon(setup),
        WeaponType.Shell => new ShellWeapon(setup),
        WeaponType.Grenader => new GrenadeLauncher(setup),
        WeaponType.Spawner => new SpawnerWeapon(setup),
        _ => null,
    };

    /// <summary>Joins those who carry out what it asks for.</summary>
    public void Subscribe()
    {
        AddSubscriber(StaticType.Effects.Instance() as ISubscriber);
        if (ShellId >= 0)
            AddSubscriber(Shells.Instance);
        Event(Message.UpdateAmmo, Settings);
    }

    public void AddSubscriber(ISubscriber? subscriber)
    {
        if (subscriber is not null)
            Subscribers.Add(subscriber, this);
    }

    public void RemoveSubscriber(ISubscriber? subscriber) => Subscribers.Remove(subscriber);

    public void Event(Message message, params object?[] parameters) => Subscribers.Tell(message, parameters);

    /// <summary>One shot or one blow, with all that belongs to it. Ask first whether it <see cref="CanUse"/>.</summary>
    public void Use()
    {
        foreach (var action in actions)
            action.Execute();
        Event(Message.UpdateAmmo);
    }

    /// <summary>The trigger is touched, and nothing has happened yet.</summary>
    public virtual void Prepare() { }

    /// <summary>The shot alone.</summary>
    public virtual void Perform() => NextPoint();

    public void UpdateTimer() => useTime = Time.Now;

    public void NextPoint() => currentPoint = (currentPoint + 1) % points.Length;

    /// <summary>The barrel that is next ends there.</summary>
    public void SetPoint(Transform point) => points[currentPoint] = point;

    public void SetTarget(Transform? newTarget)
    {
        Log.Info($"Weapon set target: [{newTarget.GetName()}]".Color("orange"));
        target = newTarget;
    }

    // Rounds in the magazine, and those that wait to be loaded.

    /// <summary>It is being loaded. Who ends that early leaves it as it is.</summary>
    public bool Cooldown
    {
        get => cooldown;
        set
        {
            cooldown = value;
            if (!value)
                BehaviourBase.Coroutines?.StopStaticCoroutine(this);
        }
    }

    /// <summary>How often it can be used, with all that waits to be loaded.</summary>
    protected int Left => (int)(Cage.Current + Reserve.Current);

    Clamper Cage => Settings[SettingName.Cage];

    Clamper Reserve => Settings[SettingName.Ammunition];

    bool HasReserve => Reserve.Max > SmallestReserve;

    /// <summary>Whole rounds that would still go into the magazine.</summary>
    float Missing => MathF.Truncate(Cage.Max - Cage.Current);

    /// <summary>A round is gone.</summary>
    public void ChangeCage()
    {
        Cage.Current--;
        if (Cage.Current <= 0)
            Reload();
        Event(Message.UpdateAmmo, Settings);
    }

    public void Reload()
    {
        // Whoever has nothing left to load keeps what is loaded. What has no reserve loads by itself: asking again would only take longer.
        if (HasReserve ? Cage.Current > 0 && Reserve.Current < 1 : Cooldown || Missing < 1)
            return;
        cooldown = true;
        Event(Message.AnimationRequest, AnimationType.Reload, true);
        var seconds = Settings.ValueOf(SettingName.Cooldown);
        // Below zero it stays as it is until somebody refreshes it.
        if (seconds >= 0)
            BehaviourBase.Coroutines?.StartStaticCoroutine(this, Load(seconds));
        Event(Message.SoundRequest, EffectTarget.Reloading);
    }

    IEnumerator<Wait> Load(float seconds)
    {
        var needed = Missing;
        if (HasReserve)
        {
            yield return Wait.Until(() => Reserve.Current >= 1 || Weapon.IsDestroyed);
            needed = MathF.Truncate(MathF.Min(Reserve.Current, needed));
        }
        yield return Wait.Seconds(seconds);
        cooldown = false;
        Reserve.Plus(-needed);
        Cage.Plus(needed);
        Event(Message.UpdateAmmo, Settings);
    }
}
