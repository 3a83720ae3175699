namespace Fairground.Runtime;

/// <inheritdoc cref="IRank"/>
public sealed class ReferenceRank : ReferenceName, IRank
{
    public Action? OnUpdate { get; set; }

    public Picture? IconSprite { get; set; }

    [Saved("cost")]
    public double Cost { get; set; } = -1;

    public Clamper? Expa { get; set; }

    [Saved("level")]
    public long Level { get; set; } = 1;

    [Saved("rewards")]
    public ReferenceRewardsUniversal Rewards { get; } = [];

    /// <summary>How many times as much experience the rank after it takes.</summary>
    public double Coeff { get; private set; } = 1;

    public void SetCoeff(double coeff) => Coeff = coeff;

    public void Reward(IPayer payer) => Rewards.Pay(payer);

    /// <summary>Ranks that were worked out are called after their level.</summary>
    public void SetLevel(long level)
    {
        Level = level;
        Name = $"{level}";
    }

    public ReferenceRank Clone() => new ReferenceRank().From(Serialize());

    /// <summary>The rank that follows two others. All that it needs to know is in the later one.</summary>
    public static ReferenceRank operator +(ReferenceRank later, ReferenceRank earlier)
    {
        var next = later.Clone();
        next.SetLevel(later.Level + 1);
        next.Id = $"ranks.00{next.Level}";
        next.Cost = Math.Truncate(Math.Min(later.Cost * later.Coeff, int.MaxValue));
        return next;
    }

    // Rewards in their older form. A stored rank that names no others gives these.

    public List<ReferenceRewardUniversal> RewardResources { get; } = [];

    public ReferenceRewardSlot? ReferenceRewardSlot { get; set; }

    public ReferenceRewardSpawn? ReferenceRewardSpawn { get; set; }

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (Rewards.Records.Count > 0)
            return;
        foreach (var reward in RewardResources)
            Rewards.Add(reward);
        if (ReferenceRewardSlot is { Amount: > 0 } slot)
            Rewards.Add(slot.ToUniversal());
        if (ReferenceRewardSpawn is { Amount: > 0 } spawn)
            Rewards.Add(spawn.ToUniversal());
    }
}

/// <summary>
/// The ranks in order; their levels count from 1. Two or three of them are enough: the others follow from the last.
/// </summary>
public sealed class ReferenceRanks() : ReferenceList<ReferenceRank>(ReferenceType.Ranks)
{
    const int MoreRanks = 98;

    /// <summary>Rewards are given at once, without waiting for a window.</summary>
    public bool InstantReward { get; set; } = true;

    /// <summary>How many times as much experience each further rank takes.</summary>
    public double Coeff { get; set; } = 1.1;

    /// <summary>By so much all further ranks come earlier.</summary>
    public int StartError { get; set; }

    public override void Add(ReferenceRank rank)
    {
        rank.Level = Records.Count + 1;
        base.Add(rank);
    }

    /// <summary>Works out the ranks that nobody has designed.</summary>
    public void Extend()
    {
        if (Records.Count is not (2 or 3))
            return;
        var all = Records.ToList();
        var designed = all.Count;
        for (var i = 0; i < MoreRanks; i++)
        {
            all[^1].SetCoeff(Coeff);
            all.Add(all[^1] + all[^2]);
        }
        foreach (var rank in all.Skip(designed - 1))
            rank.Cost -= StartError;
        Save([.. all]);
    }

    /// <summary>Whatever the dictionary says, it becomes the next rank.</summary>
    public override IReference CreateItem(Dictionary<string, object?>? data)
    {
        var number = Records.Count;
        var rank = new ReferenceRank().From(data);
        rank.Id = $"ranks.{number:000}";
        rank.Level = number;
        rank.Name = $"{rank.Id}.name";
        rank.Icon = $"{rank.Id}.icon";
        rank.Cost = number * 1000;
        return rank;
    }
}
