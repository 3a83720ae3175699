namespace Fairground.Fusemark;

/// <summary>How the player takes what was earned without him.</summary>
public enum OfflineEarningGettingType
{
    Usual = 1,
    Ads = 2,
    Gems = 3,
}

/// <summary>The harbour: who lies where, how many may fly, and what all of them earn.</summary>
public sealed class DataSlots() : DataTable<DataSlot>(ReferenceType.Slots), ISlots
{
    const int FirstSlots = 4;
    const int FirstSpawns = 2;

    /// <summary>Places on the track.</summary>
    [Saved("spawns", Most = nameof(MostSpawns))]
    public long Spawns { get; private set; }

    /// <summary>Gold that waits for the player.</summary>
    [Saved("offlineEarned", Least = 0)]
    public double OfflineEarned { get; private set; }

    /// <summary>The player was away for longer than his ships have earned it.</summary>
    [Saved("haveRested")]
    public bool HaveRested { get; private set; }

    protected override bool HasSeveral => true;

    protected override int MostRecords => (int)Design.MaxSlots;

    public ReferenceSlots Design => (ReferenceSlots)Reference!;

    public long MostSpawns => Design.MaxSpawns;

    public IEnumerable<DataSlot> All => Items.Cast<DataSlot>();

    public IEnumerable<DataSlot> Busy => All.Where(static slot => slot.IsBusy);

    public bool HasFreeWay => Busy.Count() < Spawns;

    /// <summary>Gold a second of the track.</summary>
    public double EarningInSecond => Busy.Sum(static slot => slot.DataUnit!.EarningPerSecond);

    /// <summary>The same if all ships could fly: gifts of time go by it.</summary>
    public override double EarningPerSecond => All.Sum(static slot => slot.DataUnit?.EarningPerSecond ?? 0);

    /// <summary>Null when the harbour is full.</summary>
    public DataSlot? GetFree() => All.FirstOrDefault(static slot => slot.IsFree);

    public void IncrementSlots(long delta)
    {
        for (; delta > 0 && Items.Count < Design.MaxSlots; delta--)
            Add(Records.AnySlot.Id);
        for (; delta < 0 && Items.Count > 0; delta++)
            RemoveLast();
        Send();
        Save();
    }

    public void IncrementSpawns(long delta)
    {
        Spawns = Math.Clamp(Spawns + delta, 0, Design.MaxSpawns);
        CheckSlots();
        Send();
    }

    /// <summary>Calls back the ships for which the track has no place.</summary>
    public void CheckSlots()
    {
        foreach (var slot in All.Where(static slot => slot.State == UnitState.Busy).Skip((int)Spawns).ToList())
            slot.SetState(UnitState.Normal);
    }

    /// <summary>Adds to what waits all that was earned since the ships were last paid.</summary>
    public double GetOfflineEarningValue()
    {
        foreach (var slot in Busy)
        {
            HaveRested |= slot.IsResting;
            OfflineEarned = (OfflineEarned + slot.GetFullEarning()).Finite();
        }
        Send();
        return OfflineEarned;
    }

    /// <summary>For an advertisement the answer only says whether one is shown.</summary>
    public bool GetOfflineEarning(IPayer payer, OfflineEarningGettingType gettingType, Action<bool>? callback = null)
    {
        switch (gettingType)
        {
            case OfflineEarningGettingType.Usual:
                OfflineEarning(1);
                return true;
            case OfflineEarningGettingType.Ads:
                return Design.OffLineEarningAdsPrice.Pay(payer, isWatched =>
                {
                    OfflineEarning(isWatched ? 2 : 0);
                    callback?.Invoke(isWatched);
                });
            case OfflineEarningGettingType.Gems when Design.OffLineEarningGemsPrice.Pay(payer):
                OfflineEarning(3);
                return true;
            default:
                return false;
        }
    }

    public override void Init()
    {
        base.Init();
        while (Items.Count < FirstSlots)
            Add(Records.AnySlot.Id);
        if (Spawns == 0)
            Spawns = FirstSpawns;
        CheckSlots();
    }

    void OfflineEarning(double koeff)
    {
        if (OfflineEarned == 0 || koeff == 0)
            return;
        CommonRecords.Gold.Data!.Increment(OfflineEarned * koeff);
        (OfflineEarned, HaveRested) = (0, false);
        Send();
    }

    // A subscription has ended. Its ship finds another place, and only if there is none the smallest one has to go.
    void RemoveLast()
    {
        var last = (DataSlot)Items[^1];
        if (!last.IsFree)
        {
            var place = All.SkipLast(1).FirstOrDefault(static slot => slot.IsFree) ?? All.MinBy(static slot => slot.DataUnit?.Level);
            if (place == last)
                last.SetUnit("", UnitAction.Removed);
            else
                place?.TakeOver(last);
        }
        Remove();
    }
}
