namespace Fairground.Runtime;

/// <summary>The numbers of the running match.</summary>
public interface IStatistics
{
    void IncrementStat(string stat, double delta);

    void SetStat(string stat, double value);

    void ClearStats();

    /// <summary>0 for what was never counted.</summary>
    double GetStat(string stat, double value = 0);

    /// <summary>What the match has earned so far.</summary>
    IPrice? GetReward(ReferenceType referenceType, string rewardId);

    IPrice? GetReward(ReferenceGetter getter);

    /// <summary>At the end of a match: the count begins anew.</summary>
    List<IPrice> GetRewards(ReferenceGetter[] rewards);

    /// <summary>Each number as a reward of experience, for lists.</summary>
    List<IPrice> GetStats();
}
