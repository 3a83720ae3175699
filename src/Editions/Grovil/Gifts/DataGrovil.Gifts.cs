namespace Fairground.Grovil;

// What comes by chance while the player picks, and the two ladders of gifts.
public sealed partial class DataGrovil
{
    /// <summary>The rank with which the silo is offered.</summary>
    const int SiloRank = 4;

    /// <summary>What a plant that goes to the market adds to the chance of a box, in thousandths.</summary>
    const double HarvestDelta = 2.2;

    const double ChanceAfterBox = -0.3;
    const int CollectionsPerRoll = 100;

    /// <summary>Percent of the ads with a box behind them, less one.</summary>
    const int AdsWithBox = 33;

    const double ExperienceFound = 25;

    /// <summary>In seconds, with some room.</summary>
    const long LongestChain = 24 * 3600;

    readonly List<string> chainPlants = [];
    long expChanceCounter;
    long boxChanceCounter;

    /// <summary>In percent.</summary>
    [Saved("expChance", Least = 0)]
    public double ExpChanceSoFar { get; private set; }

    /// <summary>In thousandths.</summary>
    [Saved("boxChance", Least = -1)]
    public double BoxChanceSoFar { get; private set; } = -1;

    [Saved("chainAdsAwardReady")]
    public bool ChainAdsRewardReady { get; private set; }

    /// <summary>The chain's timer runs.</summary>
    [Saved("chainAdsLaunched")]
    public bool ChainAdsLaunched { get; private set; }

    /// <summary>How long it runs.</summary>
    [Saved("chainSeconds", Most = LongestChain)]
    public long ChainSeconds { get => Design.TimeChainAds.Seconds; private set => Design.TimeChainAds.Seconds = value; }

    // This month's drawn plants.

    [Saved("dailyPlant12")]
    public string DailyPlant12 { get; private set; } = "";

    [Saved("dailyPlant18")]
    public string DailyPlant18 { get; private set; } = "";

    [Saved("dailyPlant24")]
    public string DailyPlant24 { get; private set; } = "";

    /// <summary>The four plants that the chain lets the player choose from.</summary>
    public IReadOnlyList<string> ChainPlants => chainPlants;

    public DataRewardCounter Chain => Records.Chain.Data!;

    static ReferenceRewardsUniversal ChainGifts => Records.Chain.Data!.Reference!.Rewards;

    /// <summary>Called by every window whose ad was watched to its end.</summary>
    public void AdsComplete()
    {
        if (ExtensionMethods.GetRandom(100) <= AdsWithBox)
            GiveBox();
    }

    public void GiveBox()
    {
        LootBoxes.AddLootBoxes(1);
        StaticType.UI.Reaction(Message.NewPopup, PopupType.Box);
    }

    /// <summary>Pieces of plants that the player had already.</summary>
    public void PayForDuplicates(long pieces) => Gems.Increment(pieces * Design.GemsForDuplicate);

    // Mostly it takes many harvests until there is another draw.
    void RollExperience(IItemSlot? bed)
    {
        ExpChanceSoFar += Design.ExpChanceDelta * Math.Max(12 - 2 * RankLevel, 1);
        if (++expChanceCounter > Math.Min(8, RankLevel - 1))
        {
            expChanceCounter = 0;
            if (ExpChanceSoFar > ExtensionMethods.GetRandom(100) && !IsBonusSunActive)
            {
                ExpChanceSoFar = RankLevel < 3 ? 1 : 0;
                CommonRecords.Experience.Data?.Increment(ExperienceFound);
                bed?.SpawnExp();
            }
        }
        BoxChance(bed, Design.BoxChanceDelta, force: false);
    }

    void BoxChance(IItemSlot? bed, double delta, bool force)
    {
        BoxChanceSoFar += delta;
        boxChanceCounter++;
        if (boxChanceCounter <= CollectionsPerRoll && !force)
            return;
        if (boxChanceCounter > CollectionsPerRoll)
            boxChanceCounter = 0;
        if (BoxChanceSoFar <= ExtensionMethods.GetRandom(1000))
            return;
        (BoxChanceSoFar, boxChanceCounter) = (ChanceAfterBox, 0);
        bed?.SpawnBox();
        GiveBox();
    }

    void OfferSilo() => BehaviourBase.Coroutines?.StartStaticCoroutine(this, OfferSiloRoutine());

    IEnumerator<Wait> OfferSiloRoutine()
    {
        do
            yield return Wait.Seconds(5);
        while (BehaviourBase.UI?.CurrentPage != Page.Base);
        StaticType.UI.Reaction(Message.SiloOffer);
        // Whoever has opened something else by then, or the silo itself, isn't disturbed.
        do
            yield return Wait.Seconds(1);
        while (BehaviourBase.UI?.CurrentPage != Page.Base);
        if (!Silos.SiloReceived)
            StaticType.UI.Reaction(Message.RequestPage, Page.SiloReceived);
    }

    // The chain: each ad makes its gifts more, and the wait for them longer.

    /// <summary>An ad of the chain was watched. The gifts come later, all together.</summary>
    public void ChainStep()
    {
        Chain.Get();
        ChainSeconds += Design.ChainAdsAddition;
        if (Chain.Counter == 1)
        {
            ChainAdsLaunched = true;
            Design.TimeChainAds.Update(BehaviourBase.Payer!);
        }
        Send();
    }

    /// <summary>Once a second: the wait may be over.</summary>
    public void ChainAdsCheck()
    {
        if (ChainAdsRewardReady || !ChainAdsLaunched || Design.TimeChainAds.Left >= 0)
            return;
        ChainAdsRewardReady = true;
        Send();
        StaticType.UI.Reaction(Message.ChainRewardReady);
    }

    public void RemakeChain()
    {
        Chain.Reset(BehaviourBase.Payer!);
        ChainSeconds = 0;
        ChainAdsLaunched = ChainAdsRewardReady = false;
        chainPlants.Clear();
        while (chainPlants.Count < GiftTable.ChainPlants)
            chainPlants.Add(DrawForChain());
        ShowChainPlants();
        Send();
    }

    // Another one than those before, out of the same box. One that has too few of them is put aside.
    string DrawForChain()
    {
        const int DrawsPerBox = 30;
        const int MostDraws = 10 * DrawsPerBox;
        ReferenceLootBox? box = null;
        for (var draw = 0; draw < MostDraws; draw++)
        {
            if (draw % DrawsPerBox == 0)
                box = Records.CommonBox.Data?.DrawBox();
            if (DataLootBoxGrovil.DrawFrom(box) is { } plant && !chainPlants.Contains(plant.ReferenceId))
                return plant.ReferenceId;
        }
        return Plants.Items.First(plant => !chainPlants.Contains(plant.ReferenceId)).ReferenceId;
    }

    /// <summary>Until the player has chosen, the last of them is his.</summary>
    void ShowChainPlants()
    {
        foreach (var (place, plant) in chainPlants.Index())
            ChainGifts.Records[GiftTable.ChainPlant + 1 + place].ResourceId = plant;
        ChainGifts.Records[GiftTable.ChainPlant].ResourceId = chainPlants[^1];
    }

    // The calendar.

    void GenerateMonthDaily(bool force)
    {
        DailyPlant12 = Draw(Records.CommonBox, DailyPlant12);
        DailyPlant18 = Draw(Records.GoldenBox, DailyPlant18);
        DailyPlant24 = Draw(Records.GoldenBox, DailyPlant24);
        var gifts = Records.Daily.Data!.Reference!.Rewards.Records;
        foreach (var (day, plant) in GiftTable.PlantDays.Zip([DailyPlant12, DailyPlant18, DailyPlant24]))
            gifts[day - 1].ResourceId = plant;
        Send();

        string Draw(Record<DataLootBoxGrovil> box, string former) =>
            force || !Plants.Contains(former) ? box.Data?.DrawPlant()?.ReferenceId ?? "" : former;
    }

    void BeginGifts()
    {
        if (ChainAdsRewardReady)
            StaticType.UI.Reaction(Message.ChainRewardReady);
        GenerateMonthDaily(force: false);
        if (chainPlants.Count < GiftTable.ChainPlants || !chainPlants.TrueForAll(Plants.Contains))
            RemakeChain();
        ShowChainPlants();
        if (RankLevel <= 2)
            ExpChanceSoFar = 4 - 2 * RankLevel;
    }

    Dictionary<string, object?> SerializeGifts(Dictionary<string, object?> data)
    {
        foreach (var (place, plant) in chainPlants.Index())
            data[$"chainPlant_{place}"] = plant;
        return data;
    }

    void ExtractGifts(Dictionary<string, object?>? data)
    {
        if (data is null)
            return;
        chainPlants.Clear();
        for (var place = 0; place < GiftTable.ChainPlants; place++)
            chainPlants.Add(data.Extract<string>($"chainPlant_{place}") ?? "");
    }
}
