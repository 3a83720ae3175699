namespace Fairground.Runtime;

/// <inheritdoc cref="ReferenceRewardCounter"/>
public sealed class DataRewardCounter : Data
{
    DataLong? counter;

    public override ReferenceRewardCounter? Reference => base.Reference as ReferenceRewardCounter;

    /// <summary>How many rewards were given, and so the number of the next.</summary>
    public int Counter { get => (int)(CounterRecord?.Value ?? 0); set => CounterRecord?.Set(value); }

    /// <summary>Null when the chain has come to its end.</summary>
    public ReferenceRewardUniversal? Present => Reference?.Rewards.Records.ElementAtOrDefault(Counter);

    /// <summary>Answers the present reward, for the caller to pay, and goes on to the next.</summary>
    public ReferenceRewardUniversal? Get()
    {
        if (Present is not { } reward)
            return null;
        Counter++;
        if (Reference is { AutoCycle: true } chain && Counter >= chain.Rewards.Records.Count)
            Counter = 0;
        return reward;
    }

    public double GetAmount(IPayer payer) => Present?.GetAmount(payer) ?? 0;

    public override void Reset(IPayer payer)
    {
        base.Reset(payer);
        Counter = 0;
        Send();
    }

    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        Send();
        return true;
    }

    DataLong? CounterRecord => counter ??= ReferenceType.Longs.GetNamed<DataLong>(Reference?.DataCounterId ?? "");
}

public sealed class DataRewardsCounter() : DataTable<DataRewardCounter>(ReferenceType.RewardsCounter);
