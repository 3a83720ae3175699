namespace Fairground.Runtime;

/// <inheritdoc cref="ReferenceLootBoxUniversal"/>
public sealed class DataLootBoxUniversal : DataTimeComplete
{
    bool isPaid;

    /// <summary>Boxes that were put away before somebody took what was in them.</summary>
    int owed;

    /// <summary>How many of them the player has.</summary>
    [Saved("amount", Least = 0)]
    public double Amount { get; private set; }

    /// <summary>How many were opened since the game began.</summary>
    public double Opened { get; private set; }

    public override ReferenceLootBoxUniversal? Reference => base.Reference as ReferenceLootBoxUniversal;

    /// <summary>Begins to open one of them. That costs nothing.</summary>
    public override bool TryStartAction(IPayer payer)
    {
        if (InProcess || IsTimeOut || Amount < 1)
            return false;
        Reference?.Timer.Update(payer);
        ActivateProcess();
        return true;
    }

    /// <summary>A late answer can come when the box is gone.</summary>
    public override void OnTimeOut()
    {
        if (Amount < 1)
            return;
        isPaid = false;
        base.OnTimeOut();
    }

    /// <summary>Gives what is in an opened box and answers it: once for each, however often the button is pressed.</summary>
    public List<IPrice> Pay(IPayer payer, Action<bool>? callback = null)
    {
        if (Reference is not { } box || (owed == 0 && (isPaid || !IsTimeOut)))
            return [];
        if (owed > 0)
            owed--;
        else
            isPaid = true;
        var rewards = box.Rewards.Pay(payer);
        callback?.Invoke(true);
        return rewards;
    }

    /// <summary>The opened box is gone, and the next one can be begun.</summary>
    public void OnComplete()
    {
        if (IsTimeOut)
            OnActionComplete();
    }

    public override void OnActionComplete()
    {
        Amount--;
        Opened++;
        owed += isPaid ? 0 : 1;
        base.OnActionComplete();
        Reset();
    }

    public override bool Reward(IPrice price, IPayer payer, long count) => Add(price.GetAmount(payer, count));

    public void TestReward(int count)
    {
        Log.Info("TestReward: ".Color("cyan") + count);
        Add(count);
    }

    // Only the player opens it: completing it here would take the box and give nothing.
    protected override void OnRunOutWhileClosed() => OnTimeOut();

    bool Add(double count)
    {
        Amount += count;
        Send();
        return true;
    }
}

public sealed class DataLootBoxesUniversal() : DataTable<DataLootBoxUniversal>(ReferenceType.LootBoxes);
