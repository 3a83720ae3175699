namespace Fairground.Grovil;

/// <summary>
/// The root of all that the player has here: every window and every rule finds the others by it. It has no records of its
/// own, only what belongs to no single bed or plant.
/// </summary>
public sealed partial class DataGrovil : DataCollection, ISubscriber
{
    /// <summary>The number of beds with which the wait for the market begins.</summary>
    const int BedsForMarket = 6;

    const int AllBeds = 9;

    /// <summary>Behind it the whole game is open.</summary>
    const int LastTutorialStep = 16;

    /// <summary>Taps and swipes on beds.</summary>
    [Saved("totalSwipes", Least = 0)]
    public long TotalSwipes { get; private set; }

    /// <summary>The harvest is on its way to the market.</summary>
    [Saved("harvestMode")]
    public bool HarvestModeEnabled { get; private set; }

    [Saved("firstSeasonEnded")]
    public bool FirstSeasonEnded { get; private set; }

    /// <summary>When the garden was last looked at.</summary>
    [Saved("nonIdleTimeStamp", Least = 0)]
    public double NonIdleTimeStamp { get; private set; }

    /// <summary>All beds were planted once.</summary>
    [Saved("allSlotsOpened")]
    public bool AllSlotsOpened { get; private set; }

    public bool FirstSeason => !FirstSeasonEnded;

    /// <summary>Plants that are open.</summary>
    public long OpenedPlants { get; private set; }

    /// <summary>Beds that are planted.</summary>
    public long OpenedSlots { get; private set; }

    /// <summary>The product that the shop puts in front.</summary>
    public int PurchaseWithPriority { get; private set; }

    /// <summary>The offer for gems that it puts in front.</summary>
    public int PurchaseGemsWithPriority { get; private set; }

    public string Description { get; set; } = "";

    public override ReferenceType ReferenceType => ReferenceType.Grovil;

    public ReferenceGrovil Design => (ReferenceGrovil)Reference!;

    // What else the player has.

    public DataResource Gold => CommonRecords.Gold.Data!;

    public DataResource Gems => CommonRecords.Gems.Data!;

    public DataPlants Plants => ReferenceType.Plants.GetDatas<DataPlants>()!;

    public DataSlotsGrovil Slots => ReferenceType.Slots.GetDatas<DataSlotsGrovil>()!;

    public DataSilos Silos => ReferenceType.Silos.GetDatas<DataSilos>()!;

    public DataBonusesGrovil Bonuses => ReferenceType.PermatentBonuses.GetDatas<DataBonusesGrovil>()!;

    public DataLootBoxesGrovil LootBoxes => ReferenceType.LootBoxes.GetDatas<DataLootBoxesGrovil>()!;

    public DataQuestsGrovil Quests => ReferenceType.Quests.GetDatas<DataQuestsGrovil>()!;

    public DataTutorial Tutorial => Records.Tutorial.Data!;

    public bool TutorialCompleted => Tutorial.Step > LastTutorialStep;

    public bool IsBonusSunActive => Records.Sun.Data?.Left.Current > 0;

    /// <summary>1 while nobody counts ranks.</summary>
    public long RankLevel => BehaviourBase.RankSystem?.Current?.Level ?? 1;

    /// <summary>All gold that waits in the beds.</summary>
    public double CurrentTotalReadyIncome => Slots.Beds.Sum(static bed => bed.IncomeReady);

    /// <summary>Some planted bed can have one plant more.</summary>
    public bool CanAddCrops(IPayer payer) => Slots.Planted.Any(bed => bed.CurrentPrice.Check(payer));

    public void AddSwipe()
    {
        TotalSwipes++;
        Send();
    }

    public void UpdateNonIdleTimeStamp()
    {
        NonIdleTimeStamp = ExtensionsBase.CurrentTime;
        Send();
    }

    /// <summary>Once a second while the garden is seen: draws a quest for each place that has waited long enough.</summary>
    public void QuestsCheck(IPayer payer)
    {
        const int QuestsOpen = 13;
        if (Tutorial.Step < QuestsOpen)
            return;
        var isNew = false;
        foreach (var (place, pause) in Design.QuestTimes.Index())
        {
            if (Quests.At(place) is null or { State: QuestState.Collected } && pause.Left <= 0)
                isNew |= Quests.GetInactiveQuest(place, payer);
        }
        if (isNew)
            Send();
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.ProfileLoaded:
                BeginPlay();
                break;
            case Message.ToHarvest:
                HarvestModeEnabled = true;
                Send();
                break;
            case Message.SetPage when parameters.Get<Page>() == Page.Sun:
                SunProfits = 0;
                break;
            case Message.RankUp when parameters.Get<IRank>()?.Level == SiloRank && !Silos.SiloReceived:
                OfferSilo();
                break;
            case Message.SiloReceived:
                Silos.Receive();
                Send();
                break;
            case Message.QuestStateChanged when parameters.Get<DataQuestGrovil>() is { State: QuestState.Collected } quest:
                PauseQuest(quest);
                break;
            case Message.IncomeCollected:
                RollExperience(parameters.Get<IItemSlot>());
                break;
            case Message.SlotHarvested:
                BoxChance(parameters.Get<IItemSlot>(), HarvestDelta, force: true);
                break;
            case Message.RemakeChain:
                RemakeChain();
                break;
            case Message.DailyNewMonth:
                GenerateMonthDaily(force: true);
                break;
        }
    }

    public override void Extract(Dictionary<string, object?>? data)
    {
        base.Extract(data);
        ExtractGifts(data);
    }

    public override Dictionary<string, object?> Serialize() => SerializeGifts(base.Serialize());

    public override void Init()
    {
        base.Init();
        UpdateOpenedSlots(init: true);
        UpdateOpenedPlants();
        UpdatePurchaseWithPriority();
        ReferenceType.Purchases.GetDatas<DataPurchases>()?.OnChangedCollection.Follow(UpdatePurchaseWithPriority);
        foreach (var plant in Plants.Items.Cast<DataPlant>())
        {
            plant.OnLevelUp.Follow(UpdateOpenedPlants);
            plant.OnPartUnlocked.Follow(UpdateOpenedPlants);
        }
        foreach (var service in (StaticType[])[StaticType.UI, StaticType.RankSystem, StaticType.DailyBonus])
            service.AddSubscriber(this);
        ChooseStartPage();
    }

    void BeginPlay()
    {
        foreach (var bed in Slots.Beds)
            bed.OnPlantAdded.Follow(UpdateOpenedSlots);
        if (RankLevel >= SiloRank && !Silos.SiloReceived)
            OfferSilo();
        BeginGifts();
    }

    void ChooseStartPage()
    {
        if (HarvestModeEnabled)
            StaticType.UI.Reaction(Message.SetStartPage, Page.NextSeason);
        else if (ExtensionsBase.CurrentTime - NonIdleTimeStamp > Design.IdleResultWindowDeltaTime
            && Slots.Beds.Any(static bed => bed.Automation))
            StaticType.UI.Reaction(Message.SetStartPage, Page.IdleResult);
    }

    void UpdateOpenedPlants() => OpenedPlants = Plants.Items.Count(static plant => plant is DataPlant { Unlocked: true });

    void UpdateOpenedSlots() => UpdateOpenedSlots(init: false);

    /// <param name="init">The game begins: nothing new has happened.</param>
    void UpdateOpenedSlots(bool init)
    {
        OpenedSlots = Slots.Planted.Count();
        AllSlotsOpened |= OpenedSlots == AllBeds;
        if (!init)
        {
            if (OpenedSlots == BedsForMarket)
                Design.TimeMarketOpens.Update(BehaviourBase.Payer!);
            AskForRating();
        }
        StaticType.UI.Reaction(Message.SlotOpened, OpenedSlots);
    }

    // Who is new is asked once, when he has seen the best of it. Later now and then, after something nice.
    void AskForRating()
    {
        if (CommonRecords.Rated.Data?.Value == true
            || !(TutorialCompleted ? OpenedSlots >= 3 && Design.TimeRateUs.Left <= 0 : OpenedSlots == 4))
            return;
        StaticType.UI.Reaction(Message.RequestPage, Page.RateUs, BehaviourBase.UI?.CurrentPage ?? Page.Base);
        Design.TimeRateUs.Update(BehaviourBase.Payer!);
    }

    /// <summary>Draws another offer for gems to be put in front. Until somebody does, it is the first.</summary>
    public void UpdateGemsPurchaseWithPriority()
    {
        var offers = ReferenceType.Rewards.GetRefs<ReferenceRewardsUniversal>()!.Records;
        PurchaseGemsWithPriority = ExtensionMethods.GetRandom(offers.Count + 1);
    }

    void UpdatePurchaseWithPriority() =>
        PurchaseWithPriority = ExtensionMethods.GetRandom(ReferenceType.Purchases.GetDatas<DataPurchases>()?.Items.Count ?? 0);

    void PauseQuest(DataQuestGrovil quest)
    {
        var place = Quests.ActiveItems.ToList().IndexOf(quest.ReferenceId);
        if (place >= 0)
            Design.QuestTimes[place].Update(BehaviourBase.Payer!);
    }
}
