namespace Fairground.Runtime;

public enum ProjectName
{
    None = 0,
    Harbolt = 1,
    Rookmere = 2,
}

/// <summary>
/// Knows when the server's copy of a player is further than the one on this device. Each game judges by its own.
/// </summary>
public abstract class ServerProgressComparerBase
{
    static readonly PerRun<Dictionary<ProjectName, Func<ServerProgressComparerBase>>> makers = new(() => []);

    /// <summary>A game says at its start how it judges.</summary>
    public static void Register(ProjectName game, Func<ServerProgressComparerBase> maker) => makers.Value[game] = maker;

    /// <summary>Null for games that always keep the device's copy.</summary>
    public static ServerProgressComparerBase? Create(ProjectName game) => makers.Value.GetValueOrDefault(game)?.Invoke();

    /// <param name="serverData">Each table by its key, as it is saved.</param>
    public abstract bool Compare(Dictionary<string, object?> serverData);

    /// <summary>More was earned there. What was merely spent here since, perhaps right before a crash, puts no copy ahead.</summary>
    /// <param name="share">By so much of what the player has here it must be more.</param>
    protected static bool HasMore(DataResources there, Record<DataResource> resource, double share = 0) =>
        there.GetItem<DataResource>(resource) is { } copy && resource.Data is { } own
        && copy.Score > own.Score * (1 + share);
}

/// <summary>For games that check a whole profile before they take it over. No game uses it yet.</summary>
public class ServerLoader
{
    public virtual bool Check(Dictionary<string, object?> profile) => false;
}
