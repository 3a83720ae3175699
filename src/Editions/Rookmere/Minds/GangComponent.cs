namespace Fairground.Rookmere;

/// <summary>A yard that belongs to a gang.</summary>
public sealed class GangComponent : MultipleComponentBase<GangComponent>, ITriggerEnter, ITriggerExit
{
    /// <summary>Somebody came, or with false left.</summary>
    public static readonly Signal<GangComponent, bool> PlayerEnterZone = new();

    public int MembersCount { get; set; }

    /// <summary>What the members draw when they attack.</summary>
    public List<WeaponConfig> Weapons { get; } = [];

    /// <summary>Lends them its looks.</summary>
    public NPCSpawnComponent? SkinNPC { get; set; }

    /// <summary>Its members may fire.</summary>
    [NotAuthored]
    public bool IsAgressive { get; set; }

    [NotAuthored]
    public GangState State { get; set; }

    [NotAuthored]
    public bool IsPlayerInside { get; set; }

    /// <summary>Until then its members hunt whoever has hit them from outside.</summary>
    [NotAuthored]
    public double AngryUntil { get; set; }

    public List<UnitComponent> Members { get; } = [];

    public Dictionary<UnitComponent, Transform> Posts { get; } = [];

    void ITriggerEnter.OnTriggerEnter(Collider other) => Tell(other, true);

    void ITriggerExit.OnTriggerExit(Collider other) => Tell(other, false);

    // Whoever else comes and goes is none of the gang's business.
    void Tell(Collider other, bool entered)
    {
        if (other.Object.Get<UnitComponent>() is { IsAi: false })
            PlayerEnterZone.Raise(this, IsPlayerInside = entered);
    }
}
