namespace Fairground.Runtime;

/// <summary>One balance of the player's.</summary>
public sealed class DataResource : Data
{
    /// <summary>Where the count ends for what costs nothing.</summary>
    const long MostAtOnce = 1 << 20;

    bool isFollowing;

    [Saved("value")]
    public double Value { get; private set; }

    /// <summary>The balance before the last change.</summary>
    [Saved("prevValue")]
    public double PrevValue { get; private set; }

    public override double AmountValue => Value;

    public override ReferenceResource? Reference => base.Reference as ReferenceResource;

    public void Set(double value)
    {
        value = value.Finite();
        PrevValue = Value;
        Value = value;
        if (Value != PrevValue)
            Send();
    }

    /// <summary>The first real number among the parameters.</summary>
    public override void Set(params object?[] parameters) => Set(parameters.Get<double>());

    /// <summary>Gains also count for the score, which never falls behind the balance.</summary>
    public void Increment(double delta)
    {
        delta = delta.Finite();
        PrevValue = Value;
        Value = (Value + delta).Finite();
        if (delta > 0)
            Score = (Score + delta).Finite();
        Score = Math.Max(Score, Value);
        Send();
    }

    /// <summary>Gains what the source has just gained; its losses are its own.</summary>
    public void IncrementFromSource(DataResource source)
    {
        if (source.PrevValue < source.Value)
            Increment(source.Value - source.PrevValue);
    }

    /// <summary>Prices may grow with the count: it is doubled while the balance lasts, then the gap is halved.</summary>
    public override long GetMaximumCount(IPrice price, IPayer payer)
    {
        var tooMany = 1L;
        while (tooMany <= MostAtOnce && CheckPay(price, payer, tooMany))
            tooMany *= 2;
        var enough = tooMany / 2;
        while (tooMany <= MostAtOnce && tooMany - enough > 1)
        {
            var middle = (enough + tooMany) / 2;
            if (CheckPay(price, payer, middle))
                enough = middle;
            else
                tooMany = middle;
        }
        return enough;
    }

    public override bool CheckPay(IPrice price, IPayer payer, long count) => Value >= price.GetAmount(payer, count);

    public override bool Pay(IPrice price, IPayer payer, long count)
    {
        Increment(-price.GetAmount(payer, count));
        return true;
    }

    /// <summary>The amount of a reward is what is given, whatever the count.</summary>
    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        Increment(price.GetAmount(payer, 1));
        return true;
    }

    /// <summary>Once all resources are there: from now on this one gains what its sources gain.</summary>
    internal void FollowSources(DataResources resources)
    {
        if (isFollowing)
            return;
        isFollowing = true;
        foreach (var getter in Reference?.IncrementSources ?? [])
        {
            if (resources.GetItem<DataResource>(getter.ReferenceId) is { } source)
                source.OnChangedItem.Add(() => IncrementFromSource(source));
        }
    }

    protected override void SetDefaults() => Value = Reference?.DefaultValue ?? 0;
}
