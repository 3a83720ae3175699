namespace Fairground.Runtime;

/// <summary>A leaderboard: players compared by one of their records.</summary>
public sealed class ReferenceTop : ReferenceBase
{
    [Saved("scoreReferenceType")]
    public ReferenceType ScoreReferenceType { get; set; } = ReferenceType.Resources;

    [Saved("scoreReferenceId")]
    public string ScoreReferenceId { get; set; } = CommonRecords.Gold;

    /// <summary>
    /// Scores go to the server as a power of ten and the first digits: its own numbers end where idle games begin.
    /// </summary>
    public bool SplitByPow { get; set; } = true;

    /// <summary>Whether players take part without being asked.</summary>
    public bool Entered { get; set; }

    /// <summary>Read again after every score that is sent.</summary>
    public bool UpdateOnChange { get; set; }

    /// <summary>What the places earn.</summary>
    public string RewardsId { get; set; } = "rewards.place.tournament";

    public Data? DataScore => ScoreReferenceType.GetNamed<Data>(ScoreReferenceId);

    /// <summary>Null when this game rewards no places.</summary>
    public ReferenceRewardsPlace? Rewards => ReferenceType.RewardsPlace.GetRef<ReferenceRewardPlaceContainer>(RewardsId)?.Rewards;
}

public sealed class ReferenceTops() : ReferenceTable<ReferenceTop>(ReferenceType.Tops);
