namespace Fairground.Rookmere;

/// <summary>One of the townspeople: walks about, belongs to nobody and never fights.</summary>
public sealed class NPCComponent : MultipleComponentBase<NPCComponent>
{
    public static readonly Signal<NPCComponent> OnLivesChange = new();

    public static readonly Signal<NPCComponent, UnitComponent?> OnDeath = new();

    public static readonly Signal<NPCComponent, UnitComponent?, float> OnDamage = new();

    TopDownPController? controller;

    /// <summary>Dead at 0 and below.</summary>
    [NotAuthored]
    public float Lives { get; set; }

    [NotAuthored]
    public float MaxLives { get; set; }

    /// <summary>Seconds until the dead body goes.</summary>
    [NotAuthored]
    public float DeadTimer { get; set; }

    [NotAuthored]
    public Transform? RootBones { get; set; }

    [NotAuthored]
    public Routine? BehaviorChangeRoutine { get; set; }

    /// <summary>Walks to what its brain has chosen.</summary>
    [NotAuthored]
    public bool DoFollow { get; set; }

    [NotAuthored]
    public TopDownPController? PController
    {
        get => controller ??= Get<TopDownPController>();
        set => controller = value;
    }

    public AIGangs? Ai => PController?.AI as AIGangs;
}
