namespace Fairground.Rookmere;

/// <summary>
/// Hurts and pushes by touching, as cars do, and picks up what its unit walks over. What a touch does is up to the systems
/// that hear of it.
/// </summary>
public sealed class Attacker : BehaviourBase, ITriggerEnter, IContactEnter
{
    public static readonly Signal<Attacker, Collider> OnCheckTrigger = new();

    public static readonly Signal<Attacker, Contact> OnCheckCollision = new();

    /// <summary>The least time between two touches that count.</summary>
    public float Seconds { get; set; } = 0.2f;

    public float BumpForce { get; set; } = 10_000;

    public float BumpForceUnit { get; set; } = 8_000;

    /// <summary>As heavy as a car.</summary>
    public bool SuperForce { get; set; }

    /// <summary>Whose work it is.</summary>
    public UnitComponent? Owner { get => field.Alive(); set; }

    /// <summary>When a touch last counted.</summary>
    [NotAuthored]
    public float DelayTime { get; set; }

    /// <summary>When it last dented a car.</summary>
    [NotAuthored]
    public float CrashTime { get; set; }

    [NotAuthored]
    public Recruiter? Recruiter { get; set; }

    [NotAuthored]
    public PController? PController { get => field ??= Get<PController>(); set; }

    public Collider? Collider => field ??= Get<Collider>();

    public ISoundSettings? SoundSettings => field ??= GetAbove<ISoundSettings>();

    void ITriggerEnter.OnTriggerEnter(Collider other) => OnCheckTrigger.Raise(this, other);

    void IContactEnter.OnContactEnter(in Contact contact) => OnCheckCollision.Raise(this, contact);
}
