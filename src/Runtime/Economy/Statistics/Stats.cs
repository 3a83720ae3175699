namespace Fairground.Runtime;

/// <summary>Counts what happens in a match, by name, and turns the numbers into rewards at its end.</summary>
public sealed class Stats : StaticBehaviour, IStatistics
{
    readonly Dictionary<string, double> stats = [];

    public override StaticType StaticType => StaticType.Statistics;

    public void IncrementStat(string stat, double delta) => stats[stat] = stats.GetValueOrDefault(stat) + delta;

    public void SetStat(string stat, double value) => stats[stat] = value;

    public void ClearStats() => stats.Clear();

    public double GetStat(string stat, double value = 0) => stats.GetValueOrDefault(stat);

    public IPrice? GetReward(ReferenceType referenceType, string rewardId)
    {
        if (referenceType.GetRef<ReferenceRewardStats>(rewardId)?.Clone() is not ReferenceRewardStats reward)
            return null;
        reward.SetDictionary(new(stats));
        return reward;
    }

    public IPrice? GetReward(ReferenceGetter getter) => GetReward(getter.ReferenceType, getter.ReferenceId);

    public List<IPrice> GetRewards(ReferenceGetter[] rewards)
    {
        var earned = rewards.Select(GetReward).OfType<IPrice>().ToList();
        ClearStats();
        return earned;
    }

    public List<IPrice> GetStats() =>
    [
        .. stats.Select(stat => new ReferenceRewardUniversal(CommonRecords.Experience, stat.Value)
        {
            Icon = ReferenceType.Stats.GetRef<ReferenceStat>(stat.Key)?.Icon ?? "",
        }),
    ];
}

/// <summary>A number that matches count. Its id is the name that it is counted under.</summary>
public sealed class ReferenceStat : ReferenceIcon;

public sealed class ReferenceStats() : ReferenceTable<ReferenceStat>(ReferenceType.Stats);

/// <summary>Lets things of a match count.</summary>
public sealed class StatValueChanger : BehaviourBase
{
    public ReferenceGetter Stat { get; set; } = new(ReferenceType.Stats, "");

    public void Increment(float delta) => Statistics?.IncrementStat(Stat.ReferenceId, delta);
}
