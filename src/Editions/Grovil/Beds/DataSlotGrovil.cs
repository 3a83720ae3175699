namespace Fairground.Grovil;

/// <summary>
/// A bed: its plants, and the gold that waits in it. It goes by the clock alone, so it earns while the game is closed too.
/// Until it has a gardener, it stops after one interval and waits for the player.
/// </summary>
public sealed partial class DataSlotGrovil : Data
{
    /// <summary>More plants no file can hold.</summary>
    const long MostPlants = int.MaxValue;

    double incomeReady;
    double currentIntervalStart;
    double bonusFactor = 1;

    // The last ones that were announced.
    int intervalMilestone = -1;
    int profitMilestone = -1;

    /// <summary>The id of what grows here; empty for an empty bed.</summary>
    [Saved("plantId")]
    public string PlantId { get; private set; } = "";

    [Saved("seedsCount", Most = MostPlants)]
    public long SeedsCount { get; private set; }

    /// <summary>The moment from which the intervals are counted.</summary>
    [Saved("lastCollectedTS", Least = 0)]
    public double LastCollectedTS { get; private set; }

    /// <summary>What so many plants make of the interval, and of the income.</summary>
    [Saved("incomeIntervalMod")]
    public double IncomeIntervalMod { get; private set; } = 1;

    /// <inheritdoc cref="IncomeIntervalMod"/>
    [Saved("incomeValueMod")]
    public long ProfitsModSeedsCount { get; private set; } = 1;

    /// <summary>There is a gardener.</summary>
    [Saved("automation")]
    public bool Automation { get; private set; }

    /// <summary>Gold from time warps and doublings.</summary>
    [Saved("timeWarp", Least = 0)]
    public double AdditionalProfits { get; private set; }

    /// <summary>An interval was completed before there was a gardener, and waits still.</summary>
    [Saved("notAutomatedIntervalCompleted")]
    public bool NotAutomatedIntervalCompleted { get; private set; }

    public SlotState State
    {
        get;
        private set
        {
            field = value;
            OnStateChange.Raise();
        }
    } = SlotState.Disabled;

    public Signal OnStateChange { get; } = new();

    public Signal OnPlantAdded { get; } = new();

    public Signal OnSeedsAdded { get; } = new();

    public Signal OnIncomeIncreased { get; } = new();

    /// <summary>So many plants are faster than before.</summary>
    public Signal OnLocalIntervalModChanged { get; } = new();

    /// <summary>So many plants earn more than before.</summary>
    public Signal OnLocalProfitsModChanged { get; } = new();

    public Signal OnLocalBonusesModChanged { get; } = new();

    public Signal OnClear { get; } = new();

    public override ReferenceSlotGrovil? Reference => base.Reference as ReferenceSlotGrovil;

    public bool IsFilled => PlantId.Length > 0;

    public DataPlant? DataPlant => IsFilled ? Grovil.Plants.GetItem<DataPlant>(PlantId) : null;

    /// <summary>What the player can take.</summary>
    public double IncomeReady => incomeReady + AdditionalProfits;

    /// <summary>How far the interval under way has come, from 0 to 1.</summary>
    public double IncomeProgressPercent { get; private set; }

    public double IncomeInterval => Design.IncomeInterval * IncomeIntervalMod * Grovil.Plants.IncomeIntervalGlobalMod;

    /// <summary>Gold of one interval.</summary>
    public double IncomeValue => (Grovil.Plants.IncomeProfitGlobalMod
        * (Design.IncomeValue * (DataPlant?.ProfitsLevelBonus ?? 1) * ProfitsModSeedsCount * bonusFactor * SeedsCount)).Finite();

    /// <summary>Only what comes by itself counts.</summary>
    public double IncomePerSecond => Automation ? IncomeValue / IncomeInterval : 0;

    /// <summary>The first plant is the bed's.</summary>
    public ReferencePriceResource CurrentPrice => SeedsCount == 0 ? Design.StartPrice : Design.Price;

    public override long PriceDependenceValue => Math.Max(0, SeedsCount - 1);

    static DataGrovil Grovil => Records.Grovil;

    ReferenceSlotGrovil Design => Reference!;

    // What grows by itself.

    /// <summary>Whoever shows the bed asks in every frame.</summary>
    public void UpdateIncome()
    {
        var now = ExtensionsBase.CurrentTime;
        if (LastCollectedTS > now)
            FollowClock(now);
        var (elapsed, interval) = (now - LastCollectedTS, IncomeInterval);
        var intervals = Math.Truncate(elapsed / interval);
        currentIntervalStart = LastCollectedTS + interval * intervals;
        IncomeProgressPercent = (elapsed - interval * intervals) / interval;
        if (!Automation && intervals >= 1)
        {
            NotAutomatedIntervalCompleted = true;
            (IncomeProgressPercent, intervals) = (0, 1);
        }
        else if (Automation && NotAutomatedIntervalCompleted)
        {
            intervals++;
        }
        var former = incomeReady;
        incomeReady = (IncomeValue * intervals).Finite();
        if (incomeReady > former)
            OnIncomeIncreased.Raise();
    }

    /// <summary>
    /// The clock was set back, and the bed would be dead until it has caught up. What had grown when the garden was last
    /// looked at stays.
    /// </summary>
    void FollowClock(double now)
    {
        LastCollectedTS = now - Math.Max(0, Grovil.NonIdleTimeStamp - LastCollectedTS);
        Send();
    }

    /// <summary>Takes all that is ready and answers how much it was.</summary>
    public double CollectReadyIncome()
    {
        var total = IncomeReady;
        incomeReady = AdditionalProfits = 0;
        NotAutomatedIntervalCompleted = false;
        Grovil.AddGold(total);
        SaveCollectedTS(update: !Automation);
        return total;
    }

    public double GetIncomeSince(double sinceTimeStamp) => IncomePerSecond * (ExtensionsBase.CurrentTime - sinceTimeStamp);

    public double GetReadyIncome() => GetIncomeSince(LastCollectedTS);

    public double GetIncomeForCustomIntervalsNumber(double intervals) => IncomeValue * intervals;

    /// <summary>More gold to take; -1 stands for as much as there is.</summary>
    public void AddAdditionalProfit(double value)
    {
        var former = AdditionalProfits;
        AdditionalProfits = (former + (value == -1 ? IncomeReady : value)).Finite();
        if (AdditionalProfits != former)
            OnIncomeIncreased.Raise();
        Send();
    }

    /// <summary>Lasts until the intervals are counted again.</summary>
    public void MultiplyCurrentIncomeTemporarily(double coeff)
    {
        var former = incomeReady;
        incomeReady = IncomeReady * coeff - AdditionalProfits;
        if (incomeReady != former)
            OnIncomeIncreased.Raise();
    }

    /// <summary>A gardener comes or goes. The interval under way goes on; a completed one waits beside the new ones.</summary>
    public void SetAutomation(bool auto)
    {
        if (Automation == auto)
            return;
        Automation = auto;
        SaveCollectedTS(update: NotAutomatedIntervalCompleted);
    }

    void SaveCollectedTS(bool update)
    {
        if (update || currentIntervalStart < 1)
            currentIntervalStart = ExtensionsBase.CurrentTime;
        LastCollectedTS = currentIntervalStart;
        Send();
    }

    // What the player plants.

    /// <summary>Puts a first plant into an empty bed, if it can be paid.</summary>
    public bool SetPlant(string plantId, IPayer payer)
    {
        if (IsFilled || !CurrentPrice.Pay(payer))
            return false;
        PlantId = plantId;
        Records.CropsTotal.Data?.Increment(1);
        AddSeeds(1, payer, direct: true);
        UpdateProfitsModBonuses();
        State = SlotState.Normal;
        SaveCollectedTS(update: true);
        OnPlantAdded.Raise();
        BehaviourBase.Analytics?.SendEvent("plants", new()
        {
            ["category"] = "plants",
            ["slot"] = Design.Group,
            ["plantID"] = PlantId,
            ["harvests"] = Records.Market.Data?.Value ?? 0,
        });
        return true;
    }

    /// <param name="direct">Nobody pays for them.</param>
    public void AddSeeds(long count, IPayer payer, bool direct)
    {
        count = Math.Min(count, MostPlants - SeedsCount);
        if (count <= 0 || !direct && !CurrentPrice.Pay(payer, count: count))
            return;
        Records.SeedsPlantedTotal.Data?.Increment(count);
        SeedsCount += count;
        UpdateIncomeIntervalMod(silentMode: false);
        UpdateProfitsModSeedsCount(silentMode: false);
        Send();
        OnSeedsAdded.Raise();
    }

    public double AddSeedsPrice(IPayer payer, long count) => CurrentPrice.GetAmount(payer, count);

    /// <summary>For a new season. What makes its plants cheaper stays.</summary>
    public void Clear()
    {
        PlantId = "";
        Automation = NotAutomatedIntervalCompleted = false;
        currentIntervalStart = LastCollectedTS = incomeReady = AdditionalProfits = IncomeProgressPercent = 0;
        IncomeIntervalMod = ProfitsModSeedsCount = 1;
        SeedsCount = 0;
        intervalMilestone = profitMilestone = -1;
        State = SlotState.Disabled;
        OnClear.Raise();
        Send();
    }

    // What a touch would do to it.

    public void ChangeMode(GardenMode mode)
    {
        if (IsFilled && mode != GardenMode.None)
            State = mode == GardenMode.AddPlants ? SlotState.PlantOff : SlotState.Normal;
    }

    /// <param name="pcmValue">How many plants a touch would add.</param>
    public void ToggleProperState(IPayer payer, long pcmValue)
    {
        if (IsFilled)
            State = State == SlotState.Normal ? SlotState.Normal : CanPay(pcmValue) ? SlotState.PlantOn : SlotState.PlantOff;
        else
            State = !Grovil.IsBonusSunActive && CanPay(1) ? SlotState.Enabled : SlotState.Disabled;

        bool CanPay(long count) => Grovil.Gold.Value >= AddSeedsPrice(payer, count);
    }

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        currentIntervalStart = LastCollectedTS;
        // What was stored of these is no more than a copy.
        intervalMilestone = profitMilestone = -1;
        UpdateIncomeIntervalMod(silentMode: true);
        UpdateProfitsModSeedsCount(silentMode: true);
        if (IsFilled)
            State = SlotState.Normal;
    }
}
