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

    public void Reward(IPayer payer) => Rewards.Pay(payer);

    /// <summary>Ranks that were worked out are called after their level.</summary>
    public void SetLevel(long level)
    {
        Level = level;
        Name = $"{level}";
    }

    public ReferenceRank Clone() => new ReferenceRank().From(Serialize());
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
        var all = new List<IReference>(Items);
        var last = Records[^1];
        var cost = last.Cost;
        for (var i = 0; i < MoreRanks; i++)
        {
            cost = Math.Truncate(Math.Min(cost * Coeff, int.MaxValue));
            var next = last.Clone();
            next.SetLevel(all.Count + 1);
            next.Id = $"ranks.00{next.Level}";
            next.Cost = cost - StartError;
            all.Add(next);
        }
        last.Cost -= StartError;
        Save(all);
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
