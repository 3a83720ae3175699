namespace Fairground.Rookmere;

/// <summary>The round of a money van.</summary>
public sealed class CITWayComponent : MultipleComponentBase<CITWayComponent>
{
    /// <summary>All its guards are dead.</summary>
    public static readonly Signal<CITWayComponent> OnLoot = new();

    /// <summary>Passed in order, and then from the first again.</summary>
    public List<Transform> Points { get; } = [];

    [NotAuthored]
    public int NextPoint { get; set; }

    [NotAuthored]
    public CarComponent? Car { get; set; }

    /// <summary>The first of them drives.</summary>
    public List<UnitComponent> Guards { get; } = [];

    [NotAuthored]
    public CITState State { get; set; }

    /// <summary>Where they stand around the wreck.</summary>
    public Dictionary<UnitComponent, Transform> Posts { get; } = [];
}

public enum CITState
{
    Spawn = 0,
    Transit = 1,
    OnGuard = 2,
    Attack = 3,
    Loot = 4,
}
