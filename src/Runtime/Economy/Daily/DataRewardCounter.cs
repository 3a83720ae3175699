namespace Fairground.Runtime;

/// <inheritdoc cref="ReferenceRewardCounter"/>
public sealed class DataRewardCounter : Data
{
    DataLong? counter;

    public override ReferenceRewardCounter? Reference => base.Reference as ReferenceRewardCounter;

    /// <summary>How many rewards were given, and so the number of the next.</summary>
    public int Counter { get => (int)(CounterRecord?.Value ?? 0); set => CounterRecord?.Set(value); }

    /// <summary>Null when the chain has come to its end.</summary>
    public ReferenceRewardUniversal? Present => Reference?.Rewards.Records.ElementAtOrDefault(Number);

    /// <summary>Answers the present reward, for the caller to pay, and goes on to the next.</summary>
    public ReferenceRewardUniversal? Get()
    {
        if (Present is not { } reward)
            return null;
        Counter = Number + 1;
        Counter = Number;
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

    // An update can leave the player beyond the end of a chain that repeats: that too is its beginning.
    int Number => Reference is { AutoCycle: true } chain && Counter >= chain.Rewards.Records.Count ? 0 : Counter;

    DataLong? CounterRecord => counter ??= ReferenceType.Longs.GetNamed<DataLong>(Reference?.DataCounterId ?? "");
}

public sealed class DataRewardsCounter() : DataTable<DataRewardCounter>(ReferenceType.RewardsCounter);
