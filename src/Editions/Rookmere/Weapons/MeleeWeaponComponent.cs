namespace Fairground.Rookmere;

/// <summary>Something to strike with. Its trigger reaches as far as it does, and is there only during a swing.</summary>
public sealed class MeleeWeaponComponent : InventoryItemComponent, ITriggerEnter, ITriggerExit
{
    public static readonly Signal<UnitComponent, MeleeWeaponComponent, Collider> OnEnter = new();

    public static readonly Signal<UnitComponent, MeleeWeaponComponent, Collider> OnExit = new();

    public SceneObject? ContactTrigger { get; set; }

    [NotAuthored]
    public bool IsAtack { get; set; }

    /// <summary>Seconds since the swing began.</summary>
    [NotAuthored]
    public float AtackTime { get; set; }

    /// <summary>All that it touches.</summary>
    [NotAuthored]
    public List<Collider> Targets { get; } = [];

    /// <summary>Each is hurt once in a swing.</summary>
    [NotAuthored]
    public List<Collider> Hited { get; } = [];

    public ISoundSettings? SoundSettings { get; private set; }

    protected override void OnStart() => SoundSettings = Get<ISoundSettings>();

    public void Touch(Collider other) => OnEnter.Raise(Owner!, this, other);

    public void Leave(Collider other) => OnExit.Raise(Owner!, this, other);

    void ITriggerEnter.OnTriggerEnter(Collider other) => Touch(other);

    void ITriggerExit.OnTriggerExit(Collider other) => Leave(other);
}

/// <summary>Tells a weapon what its trigger meets, when that is another object.</summary>
public sealed class MeleeWeaponTriggerComponent : Component, ITriggerEnter, ITriggerExit
{
    public MeleeWeaponComponent? MeleeWeapon { get; set; }

    void ITriggerEnter.OnTriggerEnter(Collider other) => MeleeWeapon?.Touch(other);

    void ITriggerExit.OnTriggerExit(Collider other) => MeleeWeapon?.Leave(other);
}
