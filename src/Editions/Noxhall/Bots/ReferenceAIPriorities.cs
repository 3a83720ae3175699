namespace Fairground.Noxhall;

/// <summary>What draws the bots of each side, and how strongly. Each bot has one of its side's characters.</summary>
public sealed class ReferenceAIPriorities() : ReferenceList<ReferenceAIPriority>(ReferenceType.Priorities)
{
    public IReadOnlyList<ReferenceAIPriority> GetByTeam(long team) => [.. Records.Where(priority => priority.Team == team)];
}

public sealed class ReferenceAIPriority : ReferenceBase
{
    [Saved("settings")]
    public ReferenceAIPrioritySettings Settings { get; } = new();

    /// <summary>0 for survivors, 1 for hunters.</summary>
    public long Team { get; set; }
}

/// <summary>By the kinds of places.</summary>
public sealed class ReferenceAIPrioritySettings() : ReferenceTable<ReferenceAIPrioritySetting>(ReferenceType.Priorities)
{
    /// <summary>Serves all kinds that have none of their own.</summary>
    public const string Default = "default";

    public ReferenceAIPrioritySetting? GetSetting(string id) =>
        GetRef<ReferenceAIPrioritySetting>(ItemsDict.ContainsKey(id) ? id : Default);
}

public sealed class ReferenceAIPrioritySetting : ReferenceBase
{
    /// <summary>Each place draws its weight from here.</summary>
    public Clamper Weight { get; set; } = new(100, 100, 1000);

    /// <summary>Who sees such a place thinks at once about going there.</summary>
    [Saved("checkOnAdd")]
    public bool CheckOnAdd { get; set; }

    /// <summary>Out of sight, out of mind.</summary>
    [Saved("deleteOnExit")]
    public bool DeleteOnExit { get; set; }

    /// <summary>From farther away nobody goes there; 0 or less from anywhere.</summary>
    [Saved("interactDistance")]
    public float InteractDistance { get; set; } = -1;

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("minWeight", Weight.Min).With("maxWeight", Weight.Max);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            (Weight.Min, Weight.Max) = (data.Extract<float>("minWeight"), data.Extract<float>("maxWeight"));
    }
}
