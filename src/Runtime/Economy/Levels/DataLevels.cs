namespace Fairground.Runtime;

/// <summary>How the player did at a level. Only whether he has done it is kept.</summary>
public sealed class DataLevel : Data
{
    public double StartTime { get; private set; }

    public double EndTime { get; private set; }

    public double Duration => EndTime - StartTime;

    /// <summary>Moves of the last attempt.</summary>
    public long Steps { get; private set; }

    public bool Skipped { get; private set; }

    [Saved("completed")]
    public bool Completed { get; private set; }

    public override ReferenceLevel? Reference => base.Reference as ReferenceLevel;

    public void Begin()
    {
        StartTime = ExtensionsBase.CurrentTime;
        Send();
    }

    public void End(bool skip, long steps)
    {
        EndTime = ExtensionsBase.CurrentTime;
        Steps = steps;
        Skipped = skip;
        Completed = true;
        Send();
    }
}

/// <summary>The levels and the player's way through them. After the last one the later ones come again.</summary>
public sealed class DataLevels() : DataTable<DataLevel>(ReferenceType.Scenes)
{
    public override ReferenceLevels? Reference => base.Reference as ReferenceLevels;

    /// <summary>How many the player has done, and so the number of the next.</summary>
    public long Current { get; set; }

    /// <summary>As players count them, from 1.</summary>
    public string CurrentLevelName => $"{Current + 1}";

    public DataLevel? CurrentLevel => LevelAt(Current);

    /// <summary>The one that has just ended.</summary>
    public DataLevel? PreviousLevel => Current > 0 ? LevelAt(Current - 1) : null;

    public void StartLevel()
    {
        if (CurrentLevel is { } level)
            level.Begin();
        else
            Log.Told("All levels complete!");
    }

    public void EndLevel(bool skip, long moves)
    {
        if (CurrentLevel is not { } level)
        {
            Log.Told("All levels complete!");
            return;
        }
        level.End(skip, moves);
        Current++;
        Send();
        BehaviourBase.Profile?.SaveImmediate();
    }

    public override void Load(Dictionary<string, object?>? data)
    {
        base.Load(data);
        // A server's copy can be older than the levels: it takes no progress away.
        if (data?.ContainsKey("current") == true)
            Current = Math.Clamp(data.Extract<long>("current"), 0, int.MaxValue);
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("current", Current);

    // The last level never comes again: players remember it as the end.
    DataLevel? LevelAt(long number)
    {
        var levels = ItemsSorted;
        if (number < levels.Count)
            return (DataLevel)levels[(int)number];
        var first = Reference?.StartCycle ?? 0;
        var repeated = levels.Count - first - 1;
        return repeated > 0 ? (DataLevel)levels[first + (int)(number % repeated)] : null;
    }
}
