using Fairground.Grovil;

namespace Fairground.Trials;

/// <summary>Plays Grovil.</summary>
sealed class Gardener(Kind kind) : Person
{
    // What a hand needs for it, in seconds.
    const double Tap = 0.4;
    const double Swipe = 2;
    const double Walk = 3;
    const double Harvest = 45;

    const int AllBeds = 9;

    const double Week = 7 * 86400;

    /// <summary>Most plants that a held finger adds before it goes on to the next bed.</summary>
    const int Handful = 60;

    /// <summary>Of his gold, for one plant more.</summary>
    const double PartForPlants = 0.1;

    /// <summary>He ends a season when it makes his seeds so many times as many.</summary>
    const double WorthASeason = 1.5;

    readonly Dictionary<string, double> ready = [];
    long beds;
    long plants;
    long rank = 1;

    public static Kind[] Kinds => [new("never pays"), new("watches ads", WatchesAds: true), new("buys gems", WatchesAds: true, GemsAWeek: 700)];

    public override string Name => kind.Name;

    public override bool IsDone => beds == AllBeds;

    public override string Summary =>
        $"{Root.OpenedSlots} beds, {Root.OpenedPlants} plants, rank {Root.RankLevel}, season {Records.Market.Data!.Value + 1}, "
        + $"{Root.Gold.Value:0.##e0} gold, {Records.Seeds.Data!.Value:0.##e0} seeds, {Root.Gems.Value} gems.";

    public override string? Fault
    {
        get
        {
            double[] numbers = [Root.Gold.Value, Root.Gems.Value, Records.Seeds.Data!.Value, .. Root.Slots.Planted.Select(static bed => bed.IncomeValue)];
            return numbers.All(static number => double.IsFinite(number) && number >= 0) ? null : $" OUT OF BOUNDS: {string.Join(", ", numbers)}";
        }
    }

    protected override Edition Edition => new Grovil.Grovil();

    static DataGrovil Root => Records.Grovil;

    protected override SceneObject Scene() => [new ProfileGrovil()];

    protected override void Begin(bool isFirst)
    {
        GameComponent.isVideoAvailable = kind.WatchesAds;
        // The hints only say what he does anyway.
        while (!Root.TutorialCompleted)
            Root.Tutorial.IncrementStep();
        if (kind.GemsAWeek > 0 && !isFirst && IsReady("gems", Week))
            Root.Gems.Increment(kind.GemsAWeek);
    }

    protected override void Act()
    {
        if (Pick() || PlantBed() || Buy() || AddPlants() || OpenBox() || TakeGifts() || EndSeason())
            return;
        Wait(1.5);
    }

    protected override void Wait(double seconds)
    {
        base.Wait(seconds);
        foreach (var bed in Root.Slots.Planted)
            bed.UpdateIncome();
        Root.UpdateNonIdleTimeStamp();
        Root.QuestsCheck(Payer);
        LookAround();
    }

    void LookAround()
    {
        // Those of a season that has ended are new only once.
        for (; beds < Root.OpenedSlots; beds++)
            Tell($"bed {beds + 1}");
        for (; plants < Root.OpenedPlants; plants++)
            Tell($"plant {plants + 1}");
        for (; rank < Root.RankLevel; rank++)
            Tell($"{More}rank {rank + 1}");
    }

    // The beds.

    bool Pick()
    {
        if (!IsReady("pick", Swipe))
            return false;
        var ripe = Root.Slots.Planted.Where(static bed => bed.IncomeReady > 0).ToList();
        if (ripe.Count == 0)
            return false;
        Do(Tap * ripe.Count);
        foreach (var bed in ripe)
        {
            bed.CollectReadyIncome();
            StaticType.UI.Reaction(Message.IncomeCollected);
        }
        return true;
    }

    bool PlantBed()
    {
        if (Root.Slots.Beds.FirstOrDefault(static bed => !bed.IsFilled) is not { } free || free.AddSeedsPrice(Payer, 1) > Root.Gold.Value)
            return false;
        Do(Walk);
        return free.SetPlant(Root.Plants.ChoicesFor(free).MaxBy(static plant => plant.ProfitsLevelBonus)!.ReferenceId, Payer);
    }

    /// <summary>The cheapest that the shop has, as long as half of what he has stays his. Seeds are worth more where they are.</summary>
    bool Buy()
    {
        var offer = Root.Bonuses.ShopList.FirstOrDefault(static offer =>
            offer.Grade!.Level == offer.Bonus!.Grade + 1 && offer.Price.Amount <= PartFor(offer.ResourceID) * offer.Resource!.Value);
        if (offer is null)
            return false;
        Do(Walk);
        return offer.Buy(Payer, confirmed: true);
    }

    static double PartFor(string resource) =>
        resource == CommonRecords.Gold ? 0.5 : resource == CommonRecords.Gems ? 1 : 0.05;

    bool AddPlants()
    {
        var added = 0;
        foreach (var bed in Root.Slots.Planted.Reverse())
        {
            for (var count = 0; count < Handful && bed.AddSeedsPrice(Payer, 1) < Root.Gold.Value * PartForPlants; count++, added++)
                bed.AddSeeds(1, Payer, direct: false);
        }
        if (added == 0)
            return false;
        Do(Math.Min(Walk + added * 0.1, 3 * Walk));
        return true;
    }

    /// <summary>When it is worth its while and the market is open.</summary>
    bool EndSeason()
    {
        var seeds = Math.Floor(Root.CalculateSeeds());
        if (Root.OpenedSlots < Root.Design.MarketOpensAt || Root.Design.TimeMarketOpens.Left > 0
            || seeds < 1 || seeds < (WorthASeason - 1) * Records.Seeds.Data!.Value)
            return false;
        StaticType.UI.Reaction(Message.ToHarvest);
        Do(Harvest);
        Root.NextSeason();
        StaticType.UI.Reaction(Message.NextSeason);
        Tell($"season {Records.Market.Data!.Value + 1}");
        return true;
    }

    // Gifts.

    bool OpenBox()
    {
        if (Root.LootBoxes.Owned < 1)
            return false;
        Do(Walk);
        return Records.CommonBox.Data!.Buy(Payer, ads: false, null);
    }

    bool TakeGifts() => TakeSilo() || TakeDay() || Collect() || PlayWithAnimals() || LetItRain();

    bool TakeSilo()
    {
        if (!Root.Silos.SiloReceived && Root.RankLevel >= 4)
            StaticType.UI.Reaction(Message.SiloReceived);
        if (Root.Silos.IdleProfit <= 0)
            return false;
        Do(Walk);
        Root.Silos.Collect(kind.WatchesAds ? 2 : 1);
        return true;
    }

    bool TakeDay()
    {
        var calendar = Records.Daily.Data!;
        if (calendar.Reference!.Requirement.Left > 0 || calendar.Get() is not { } gift)
            return false;
        Do(Walk);
        gift.Give(Payer);
        calendar.Reference.Requirement.Update(Payer);
        return true;
    }

    bool Collect()
    {
        if (!IsReady("quests", 30) || !Root.Quests.HasCompleted)
            return false;
        Do(Walk);
        foreach (var quest in Root.Quests.Items.Cast<DataQuest>())
            quest.Collect(Payer);
        return true;
    }

    /// <summary>What quests ask for. Instead of the sun, and of films if he watches none, he would rather have another one.</summary>
    bool PlayWithAnimals()
    {
        foreach (var id in Root.Quests.ActiveItems)
        {
            if (Root.Quests.GetItem<DataQuestGrovil>(id) is not { State: QuestState.Started } quest)
                continue;
            if (id == "quests.sun" || !kind.WatchesAds && id is "quests.rain" or "quests.weather")
            {
                quest.SetState(QuestState.Collected);
                continue;
            }
            if ((id == "quests.cat" ? Records.Cat : id == "quests.doghouse" ? Records.Doghouse : null) is not { } animal)
                continue;
            Do(Tap);
            animal.Data!.Increment(1);
            return true;
        }
        return false;
    }

    bool LetItRain()
    {
        if (!kind.WatchesAds || Records.Rain.Data!.IsRunning || !IsReady("rain", 60) || !Records.Rain.Data.Buy(Payer, ads: true, null))
            return false;
        Do(Walk);
        Root.AdsComplete();
        return true;
    }

    bool IsReady(string what, double pause)
    {
        if (ready.GetValueOrDefault(what) > Now)
            return false;
        ready[what] = Now + pause;
        return true;
    }
}
