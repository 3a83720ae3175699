namespace Fairground.Grovil;

/// <summary>How the player takes what was earned without him.</summary>
public enum IdleIncomeCollectType
{
    Normal = 1,
    Ads = 2,
}

/// <summary>The beds, and what acts on all of them at once.</summary>
public sealed class DataSlotsGrovil() : DataTable<DataSlotGrovil>(ReferenceType.Slots), ISubscriber
{
    /// <summary>Gold that was earned without the player, beside that in the beds.</summary>
    [Saved("idleIncome", Least = 0)]
    public double IncomeIdle { get; private set; }

    public string Description { get; set; } = "";

    public IEnumerable<DataSlotGrovil> Beds => Items.Cast<DataSlotGrovil>();

    public IEnumerable<DataSlotGrovil> Planted => Beds.Where(static bed => bed.IsFilled);

    public override double EarningPerSecond => Planted.Sum(static bed => bed.IncomePerSecond);

    /// <summary>The gold of so many seconds at once, from all beds that have a gardener.</summary>
    public void TimeWarpIncome(double seconds)
    {
        foreach (var bed in Planted)
            bed.AddAdditionalProfit(bed.IncomePerSecond * seconds);
    }

    public void DailyDoubleIncome()
    {
        foreach (var bed in Planted)
            bed.AddAdditionalProfit(-1);
    }

    public void MultiplyCurrentIncomeTemporarily(double coeff)
    {
        foreach (var bed in Planted)
            bed.MultiplyCurrentIncomeTemporarily(coeff);
    }

    public void Clear()
    {
        foreach (var bed in Beds)
            bed.Clear();
    }

    public bool CollectIdleIncome(IPayer payer, IdleIncomeCollectType type)
    {
        if (type == IdleIncomeCollectType.Normal)
        {
            PayIdleIncome(times: 1);
            return true;
        }
        return type == IdleIncomeCollectType.Ads && Reference is ReferenceSlotsGrovil design
            && design.OffLineEarningAdsPrice.Pay(payer, isWatched => PayIdleIncome(times: isWatched ? 2 : 0));
    }

    /// <summary>Each call adds what all beds have earned since they were last picked.</summary>
    public double GetIdleIncome()
    {
        IncomeIdle += Beds.Sum(static bed => bed.GetReadyIncome());
        Send();
        return IncomeIdle;
    }

    public override void Init()
    {
        base.Init();
        StaticType.UI.AddSubscriber(this);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.NextSeason)
            Clear();
        else if (message == Message.ProfileLoaded)
            FollowBonuses();
    }

    void FollowBonuses()
    {
        foreach (var bed in Beds)
            bed.FollowBonuses();
    }

    void PayIdleIncome(double times)
    {
        if (IncomeIdle == 0 || times == 0)
            return;
        Records.Grovil.Gold.Increment(IncomeIdle * times);
        IncomeIdle = 0;
        Send();
    }
}
