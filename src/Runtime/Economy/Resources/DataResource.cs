namespace Fairground.Runtime;

/// <summary>One balance of the player's.</summary>
public sealed class DataResource : Data
{
    /// <summary>Where the count ends for what costs nothing.</summary>
    const long MostAtOnce = 1 << 20;

    readonly Dictionary<DataResource, double> seen = [];

    [Saved("value", Least = 0)]
    public double Value { get; private set; }

    /// <summary>The balance before the last change.</summary>
    [Saved("prevValue")]
    public double PrevValue { get; private set; }

    /// <summary>All that was ever gained, and never less than the balance.</summary>
    [Saved("score", Least = 0)]
    public override double Score { get; set; }

    /// <summary>The balance up to which ranks have given their rewards. Null where there are no ranks for it.</summary>
    public double? Rewarded { get; set; }

    public override double AmountValue => Value;

    public override ReferenceResource? Reference => base.Reference as ReferenceResource;

    public void Set(double value)
    {
        value = value.Finite();
        PrevValue = Value;
        Value = value;
        Score = Math.Max(Score, Value);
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

    /// <summary>Gains what the source has gained since it was last seen; its losses are its own.</summary>
    public void IncrementFromSource(DataResource source)
    {
        var gained = source.Value - seen.GetValueOrDefault(source, source.PrevValue);
        seen[source] = source.Value;
        if (gained > 0)
            Increment(gained);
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

    public override Dictionary<string, object?> Serialize()
    {
        var data = base.Serialize();
        if (Rewarded is not null)
            data["rewarded"] = Rewarded;
        return data;
    }

    // Another device's game brings its own total, also a smaller one. Older files don't say what was gained.
    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Score = Math.Max(Score, Value);
        Rewarded = data?.GetValueOrDefault("rewarded") as double?;
    }

    /// <summary>Once all resources are there, and again after a copy from the server: from now on their gains count here.</summary>
    internal void FollowSources(DataResources resources)
    {
        foreach (var getter in Reference?.IncrementSources ?? [])
        {
            if (resources.GetItem<DataResource>(getter.ReferenceId) is not { } source)
                continue;
            if (!seen.ContainsKey(source))
                source.OnChangedItem.Add(() => IncrementFromSource(source));
            seen[source] = source.Value;
        }
    }

    protected override void SetDefaults() => Score = Value = Reference?.DefaultValue ?? 0;
}
