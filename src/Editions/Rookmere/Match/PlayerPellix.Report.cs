namespace Fairground.Rookmere;

// What he has done, and what he earns by it.
public sealed partial class PlayerPellix
{
    readonly Dictionary<string, double> stats = [];
    IRank? rank;
    ReferenceRewardStats? reward;
    int position = -1;

    /// <summary>Counted from 1. During the match it changes with every death.</summary>
    public int Position
    {
        get => position > 0 ? position : (GameManager?.GetPosition(this) ?? -1) + 1;
        set => position = value;
    }

    /// <summary>Others are about as good as the player.</summary>
    public IRank? Rank => rank ??= ChooseRank();

    /// <summary>What his place earns, if anything.</summary>
    public ReferenceRewardPlace? RewardPlace =>
        ReferenceType.RewardsPlace.GetRef<ReferenceRewardPlaceContainer>(Records.SessionPlaces)
            ?.Rewards.GetByPlace(IsDead ? -1 : Position);

    /// <summary>What his match earns.</summary>
    public ReferenceRewardStats? Reward => reward ??= MakeReward();

    public int Kills => Recruiter?.Kills ?? (int)stats.GetValueOrDefault("kills");

    public void SetStat(string key, double value) => stats[key] = value;

    /// <summary>With all that his former self has done in this match.</summary>
    public void GoOn(PlayerPellix? before)
    {
        foreach (var (key, value) in before?.stats ?? [])
            stats[key] = value;
    }

    public void IncrementStat(string key, double value) => stats[key] = stats.GetValueOrDefault(key) + value;

    /// <summary>Writes the player's match into his records. Others have none.</summary>
    /// <param name="timeout">It went on to its end; with false he is dead.</param>
    public void Final(bool timeout)
    {
        if (!IsMine || Payer is not { } payer)
            return;
        if (Records.PeoplesMax.Data is { } most && most.Value < Count)
            most.Set(Count);
        var kills = Records.KillsSession.Data?.Value ?? 0;
        var report = new Dictionary<string, object?>
        {
            ["finish_reason"] = timeout ? "timeout" : "death",
            ["player_result"] = Count,
            ["player_place"] = position,
            ["kills"] = kills,
            ["big_start"] = BigStart,
            ["skin_name"] = Records.Skins.Data?.Current?.ReferenceId,
            ["experience"] = RewardPlace?.GetAmount(payer) ?? 0,
            ["reward"] = Reward?.GetAmount(payer) ?? 0,
        };
        foreach (var (key, value) in stats)
            report[$"stat_{key}"] = value;
        Records.KillsTournament.Data?.Increment(kills);
        if (position == 1)
            Records.WinsTournament.Data?.Increment(1);
        Add(Records.RecruitsTournament, "recruit");
        Add(Records.Statuettes, "statuette");
        Add(Records.Bonuses, "bonus");
        Add(Records.Cars, "car");
        Analytics?.SendEvent("player_run_finish", report);
    }

    void Add(Record<DataLong> record, string stat)
    {
        if (stats.TryGetValue(stat, out var value))
            record.Data?.Increment((long)value);
    }

    IRank? ChooseRank()
    {
        const float least = 0.75f, most = 1.75f;
        return IsMine ? RankSystem?.Current : RankSystem?.GetRank((CommonRecords.Experience.Data?.Value ?? 0) * Chance.Range(least, most));
    }

    ReferenceRewardStats? MakeReward()
    {
        if (ReferenceType.Rewards.GetRef<ReferenceRewardStats>(Records.MatchReward)?.Clone() is not ReferenceRewardStats made)
            return null;
        SetStat("place", (GameManager?.GetCount() ?? 0) - Position);
        SetStat("mult", 1);
        made.SetDictionary(stats);
        return made;
    }
}
