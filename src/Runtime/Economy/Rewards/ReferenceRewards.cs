namespace Fairground.Runtime;

/// <summary>Rewards that are all given.</summary>
public sealed class ReferenceRewardsUniversal : ReferencePriceList<ReferenceRewardUniversal>
{
    public bool Pay(IPayer payer) => PayAll(payer);
}

/// <summary>Rewards that are given or not, each by its own chance.</summary>
public sealed class ReferenceRewardsRandom : ReferencePriceList<ReferenceRewardRandom>
{
    /// <summary>
    /// Answers what was given. Each reward has to pass two draws, here and when it is paid: the chances of all
    /// tables are set for that.
    /// </summary>
    public List<IPrice> Pay(IPayer payer)
    {
        var paid = new List<IPrice>();
        foreach (var reward in Records)
        {
            if (reward.Check(payer))
                paid.AddRange(reward.PayResult(payer));
        }
        return paid;
    }
}

/// <summary>Rewards of which one is drawn.</summary>
public sealed class ReferenceRewardsWeight : ReferencePriceList<ReferenceRewardWeight>
{
    public IPrice[] Rewards => [.. Records];

    /// <summary>Null only for an empty list.</summary>
    public ReferenceRewardWeight? GetOne()
    {
        var total = Records.Sum(reward => reward.Weight);
        var draw = Chance.Range(0f, total);
        foreach (var reward in Records)
        {
            draw -= reward.Weight;
            if (draw <= 0)
                return reward;
        }
        // Of very large weights, rounding can leave a little over.
        return Records.LastOrDefault();
    }
}
