namespace Fairground.Fusemark;

/// <summary>A stretch of the ranks: from one that pays gems over the next two to the third one after it.</summary>
public sealed class RewardsInterval
{
    const int Ranks = 4;

    readonly List<long> levels = [];

    /// <summary>One to four.</summary>
    public IReadOnlyList<long> Levels => levels;

    /// <summary>The first stretch begins with the first rank, and each further one where the last has ended.</summary>
    public static List<RewardsInterval> Split(IEnumerable<IRank> ranks)
    {
        var intervals = new List<RewardsInterval> { new() };
        foreach (var rank in ranks.OrderBy(static rank => rank.Level))
        {
            if (rank.Level > 1 && !rank.Rewards.Records.Any(static reward => reward.ResourceId == CommonRecords.Gems))
                continue;
            intervals[^1].levels.Add(rank.Level);
            if (intervals[^1].levels.Count == Ranks)
                intervals.Add(new() { levels = { rank.Level } });
        }
        intervals.RemoveAll(static interval => interval.levels.Count == 0);
        return intervals;
    }

    /// <summary>The one that a level lies in, else the last.</summary>
    public static RewardsInterval? Find(List<RewardsInterval> intervals, long level) =>
        intervals.Find(interval => interval.levels[0] <= level && level <= interval.levels[^1]) ?? intervals.LastOrDefault();

    /// <summary>How far a level has come in it, where all steps count the same.</summary>
    public float GetFill(long level)
    {
        if (levels.Count == 1)
            return 1;
        var fill = 0f;
        for (var i = 1; i < levels.Count; i++)
            fill += Math.Clamp((level - levels[i - 1]) / (float)(levels[i] - levels[i - 1]), 0, 1);
        return fill / (levels.Count - 1);
    }
}
