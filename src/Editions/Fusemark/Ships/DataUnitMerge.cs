namespace Fairground.Fusemark;

/// <summary>What the player has had of one ship, and what it earns for him.</summary>
public sealed class DataUnitMerge : Data, IOwnedUnits
{
    /// <summary>In seconds. On the track no ship goes without pay for so long.</summary>
    const double ShortestAbsence = 60;

    DataUnitMerge? nextUnit;

    /// <summary>Two ships were merged into this one.</summary>
    public Signal OnMerge { get; } = new();

    /// <summary>How many were bought. Each makes the next one dearer.</summary>
    [Saved("buyNumber", Least = 0)]
    public long BuyNumber { get; private set; }

    /// <summary>How many the player ever came by.</summary>
    [Saved("ownNumber", Least = 0)]
    public long OwnNumber { get; private set; }

    public override ReferenceUnit? Reference => base.Reference as ReferenceUnit;

    public long Level => Reference?.Level ?? 0;

    /// <summary>Those in the harbour now.</summary>
    public int Amount => Slots.All.Count(slot => slot.UnitId == ReferenceId);

    public override double AmountValue => Amount;

    public override long PriceDependenceValue => BuyNumber;

    /// <summary>Null for the last ship.</summary>
    public DataUnitMerge? NextUnit => nextUnit ??= Reference?.NextUnit?.Data;

    public double CurrentEarning => Design.Settings.ValueOf(SettingName.Earning) * BonusOf(SettingName.Earning);

    public float CurrentSpeed => Design.Settings.ValueOf(SettingName.Speed) * BonusOf(SettingName.Speed);

    public double EarningPerSecond => CurrentEarning * CurrentSpeed;

    /// <summary>The longest absence that is paid, in seconds.</summary>
    public static float CurrentTimeReduction => BonusOf(SettingName.Reduction) * Slots.Design.OfflineEarningsClamp;

    /// <summary>What a second of absence earns, against one of play.</summary>
    public static float AbsenceBonus => BonusOf(SettingName.OfflineEarning);

    static DataSlots Slots => Records.Slots.Data!;

    ReferenceUnit Design => Reference!;

    /// <summary>
    /// Pays out what the ship has earned since that moment, and answers how much it was. The machine may have slept, or the
    /// player left in the middle of the tutorial: that counts as an absence, of which taps make no more.
    /// </summary>
    /// <param name="k">What the player's taps make of it.</param>
    public double Earning(double lastEarnedTS, float k)
    {
        var wasAbsent = SecondsSince(lastEarnedTS) >= ShortestAbsence;
        var amount = GetEarning(lastEarnedTS) * (wasAbsent ? AbsenceBonus : k);
        CommonRecords.Gold.Data!.Increment(amount);
        return amount;
    }

    /// <summary>What it has earned since then.</summary>
    public double GetEarning(double lastEarnedTS) => Math.Min(SecondsSince(lastEarnedTS), CurrentTimeReduction) * EarningPerSecond;

    /// <summary>
    /// Pays the present price and puts the ship into the slot. For an advertisement the answer only says whether one is
    /// shown: the ship comes when it was watched, and the callback hears of it.
    /// </summary>
    /// <param name="fastBuy">It comes without a box.</param>
    public bool Buy(IPayer payer, DataSlot slot, bool fastBuy, Action<bool>? callback = null)
    {
        var price = Design.GetPrice(payer);
        if (price is ReferencePriceAds)
            return price.Check(payer) && price.Pay(payer, OnPaid);
        if (!price.Pay(payer))
            return false;
        OnPaid(true);
        return true;

        void OnPaid(bool isPaid)
        {
            // While the ad ran a box may have landed there.
            var free = slot.IsFree ? slot : Slots.GetFree();
            if (isPaid && free is not null)
            {
                free.SetUnit(ReferenceId, fastBuy ? UnitAction.BoughtFast : UnitAction.Bought);
                BuyNumber++;
                Send();
            }
            callback?.Invoke(isPaid && free is not null);
        }
    }

    /// <summary>Makes a better ship of one that was just bought. The callback hears whether an ad was watched.</summary>
    public bool LevelUp(IPayer payer, DataSlot slot, bool ads, Action<bool>? callback = null)
    {
        if (Design.LevelUpUnit is not { } better)
            return false;
        if (ads)
        {
            return Design.PriceLevelUpAds.Pay(payer, isWatched =>
            {
                if (isWatched)
                    slot.SetUnit(better.Id, UnitAction.Bought);
                callback?.Invoke(isWatched);
            });
        }
        if (!Design.PriceLevelUpInGems.Pay(payer))
            return false;
        slot.SetUnit(better.Id, UnitAction.Bought);
        return true;
    }

    /// <summary>Ships are a price too: as many as are in the harbour can be paid.</summary>
    public override bool CheckPay(IPrice price, IPayer payer, long count) => price.GetAmount(payer, count) <= Amount;

    public override bool Pay(IPrice price, IPayer payer, long count)
    {
        var left = price.GetAmount(payer, 1);
        foreach (var slot in Slots.All.Where(slot => slot.UnitId == ReferenceId))
        {
            if (left <= 0)
                break;
            slot.SetUnit("", UnitAction.Removed);
            left--;
        }
        return left <= 0;
    }

    internal void IncrementOwnNumber(bool merged)
    {
        OwnNumber++;
        Send();
        if (merged)
            OnMerge.Raise();
    }

    // A clock that was set back earns nothing, and costs nothing.
    static double SecondsSince(double moment) => Math.Max(0, ExtensionsBase.CurrentTime - moment);

    static float BonusOf(SettingName setting) => BehaviourBase.SummaryInfo?.GetSummary(setting)?.Bonus ?? 1;
}

/// <summary>The player's ships, one record for each level.</summary>
public sealed class DataUnitsMerge() : DataTable<DataUnitMerge>(ReferenceType.Units)
{
    Dictionary<long, DataUnitMerge>? itemsByLevel;

    /// <summary>Two ships were merged, whichever.</summary>
    public Signal OnMerge { get; } = new();

    public IReadOnlyDictionary<long, DataUnitMerge> ItemsByLevel =>
        itemsByLevel ??= Items.Cast<DataUnitMerge>().ToDictionary(static unit => unit.Level);

    /// <summary>The best ship up to which the player has had them all; null before the first.</summary>
    public DataUnitMerge? CurrentUnit
    {
        get
        {
            var best = 0;
            while (ItemsByLevel.TryGetValue(best + 1, out var next) && next.OwnNumber > 0)
                best++;
            return ItemsByLevel.GetValueOrDefault(best);
        }
    }

    public override void Init()
    {
        base.Init();
        itemsByLevel = null;
        foreach (var unit in Items.Cast<DataUnitMerge>())
        {
            unit.OnMerge.Remove(OnMerge.Raise);
            unit.OnMerge.Add(OnMerge.Raise);
        }
    }
}
