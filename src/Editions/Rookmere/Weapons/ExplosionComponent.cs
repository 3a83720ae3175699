namespace Fairground.Rookmere;

/// <summary>
/// A blast, for as long as it is enabled: a ball that grows and hurts whom it reaches. It can leave a fire behind.
/// </summary>
public sealed class ExplosionComponent : Component, ITriggerEnter
{
    public static readonly Signal<ExplosionComponent> OnEn = new();

    public static readonly Signal<ExplosionComponent> OnDis = new();

    public static readonly Signal<ExplosionComponent, Collider> OnBlastContact = new();

    /// <summary>A trigger.</summary>
    public SphereCollider? Collider { get; set; }

    public float Radius { get; set; } = 8;

    public float Force { get; set; } = 10;

    /// <summary>In its middle.</summary>
    public float Damage { get; set; } = 100;

    /// <summary>For each second in the fire.</summary>
    public float BurningDamage { get; set; }

    /// <summary>Seconds; 0 for no fire.</summary>
    public float BurningTime { get; set; }

    /// <summary>It hurts whoever caused it too.</summary>
    public bool SelfDamage { get; set; }

    [NotAuthored]
    public UnitComponent? Owner { get; set; }

    [NotAuthored]
    public DamageConfig? DamageConfig { get; set; }

    /// <summary>Nobody is hit twice.</summary>
    [NotAuthored]
    public List<Body> Hited { get; } = [];

    protected override void OnEnable() => OnEn.Raise(this);

    protected override void OnDisable() => OnDis.Raise(this);

    void ITriggerEnter.OnTriggerEnter(Collider other) => OnBlastContact.Raise(this, other);
}
