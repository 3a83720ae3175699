namespace Fairground.Runtime;

/// <inheritdoc cref="ReferenceRewardCounter"/>
public sealed class DataRewardCounter : Data
{
    DataLong? counter;
    DataLong? day;

    public override ReferenceRewardCounter? Reference => base.Reference as ReferenceRewardCounter;

    // Where there is a reward for each day, nothing is lost before another ladder has begun with its first reward. Even then
    // the one before is remembered: a clock that was wrong once costs nothing.

    /// <summary>The last day on which the player was there and his ladder went on. 0 while no day is known.</summary>
    [Saved("lastDay")]
    public long LastDay { get; private set; }

    /// <summary>The same of the ladder before this one.</summary>
    [Saved("leftDay")]
    public long LeftDay { get; private set; }

    [Saved("leftCounter")]
    public long LeftCounter { get; private set; }

    /// <summary>The present reward waits for the player, while the time until the next one runs already.</summary>
    public bool IsOffered { get; private set; }

    /// <summary>How many rewards were given, and so the number of the next.</summary>
    public int Counter { get => (int)Math.Clamp(CounterRecord?.Value ?? 0, 0, int.MaxValue); set => CounterRecord?.Set(value); }

    /// <summary>The number of the next reward as things stand today: after a missed day it is the first.</summary>
    public int Number
    {
        get
        {
            if (!GoesOn)
                return 0;
            // An update can leave the player beyond the end of a chain that repeats: that too is its beginning.
            return Reference is { AutoCycle: true } chain && Counter >= chain.Rewards.Records.Count ? 0 : Counter;
        }
    }

    /// <summary>Null when the chain has come to its end.</summary>
    public ReferenceRewardUniversal? Present => Reference?.Rewards.Records.ElementAtOrDefault(Number);

    /// <summary>The present reward can be taken now.</summary>
    public bool IsDue => Present is not null
        && (DayRecord is { } taken ? taken.Value != Today.DayNumber : IsOffered || Reference!.Requirement.Left < 0);

    /// <summary>Answers the present reward, for the caller to pay, and goes on to the next.</summary>
    public ReferenceRewardUniversal? Get()
    {
        Renew();
        if (Present is not { } reward)
            return null;
        var next = Number + 1;
        if (!GoesOn)
            (LeftDay, LeftCounter) = (LastDay, Counter);
        LastDay = Today.DayNumber;
        if (DayRecord is { } taken)
            taken.Set(Today.DayNumber);
        else if (!IsOffered)
            Reference!.Requirement.Update(BehaviourBase.Payer!);
        IsOffered = false;
        Counter = next;
        Counter = Number;
        Send();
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

    // Chains without a timer know nothing of it.
    public override Dictionary<string, object?> Serialize() => Reference is { DataDayId: "", Requirement.TimeResource: not "" }
        ? base.Serialize().With("offered", IsOffered)
        : base.Serialize();

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        IsOffered = data?.GetValueOrDefault("offered") is true;
    }

    /// <summary>The player is there: whoever shows the rewards says so first.</summary>
    public void Renew()
    {
        if (DayRecord is null)
            return;
        if (!GoesOn && IsNear(LeftDay))
            (LastDay, Counter, LeftDay, LeftCounter) = (LeftDay, (int)LeftCounter, LastDay, Counter);
        if (!GoesOn || LastDay == Today.DayNumber)
            return;
        LastDay = Today.DayNumber;
        Send();
    }

    /// <summary>The time until the next reward begins as this one is announced.</summary>
    internal void Offer()
    {
        Reference?.Requirement.Update(BehaviourBase.Payer!);
        IsOffered = true;
        Send();
    }

    /// <summary>He comes back tomorrow for the first one.</summary>
    public void SkipToday() => DayRecord?.Set(Today.DayNumber);

    static DateOnly Today => DateOnly.FromDateTime(Time.Utc.ToLocalTime());

    DataLong? CounterRecord => counter ??= ReferenceType.Longs.GetNamed<DataLong>(Reference?.DataCounterId ?? "");

    DataLong? DayRecord => Reference is { DataDayId: { Length: > 0 } id } ? day ??= ReferenceType.Longs.GetNamed<DataLong>(id) : null;

    bool GoesOn => LastDay == 0 || DayRecord is null || IsNear(LastDay);

    /// <summary>Whoever was there on that day has missed none since.</summary>
    bool IsNear(long number)
    {
        var day = DateOnly.FromDayNumber((int)Math.Clamp(number, 0, DateOnly.MaxValue.DayNumber));
        return Reference is { } chain
            && (!chain.ByMonth || (day.Year, day.Month) == (Today.Year, Today.Month))
            && (!chain.ResetOnMiss || Math.Abs(day.DayNumber - Today.DayNumber) <= 1);
    }
}

public sealed class DataRewardsCounter() : DataTable<DataRewardCounter>(ReferenceType.RewardsCounter);
