/*
 * Plays Grovil with fixed rules instead of a finger on the screen. Each turn, Act() goes through
 * what he could do in a fixed order, and the first thing that comes off ends the turn. Whatever
 * takes time goes through Do() or straight to Wait(), which runs the game's frames, brings the
 * beds up to date and notes what is new. Purchases for gold are picked from Investment's list,
 * those for gems and seeds by rules of their own. The numbers he reads and changes are in the
 * static Records.
 */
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

    const double Day = 86400;
    const double Week = 7 * Day;
    const double Month = 30 * Day;

    /// <summary>
    /// He ends a season when it makes his seeds so many times as many. After a day less will do, and after two even less.
    /// </summary>
    static readonly double[] worthASeason = [2.5, 1.7, 1.1];

    /// <summary>The first are no use.</summary>
    const double FewestSeeds = 12;

    /// <summary>Seeds are worth something where they are: what he buys with them must do so much better.</summary>
    const double WorthSeeds = 1.2;

    /// <summary>Purchases that he makes in one go.</summary>
    const int Handful = 20;

    /// <summary>
    /// Kept over all seasons, so a plant or an upgrade bought again in a later season isn't news.
    /// </summary>
    readonly HashSet<string> known = [];
    double seasonBegan;
    /// <summary>
    /// The highest bed and rank told so far. They only go up, so LookAround() can run after every
    /// wait and still tell each number once.
    /// </summary>
    long beds;
    long rank = 1;

    public static Kind[] Kinds =>
    [
        new("never pays"), new("watches ads", WatchesAds: true), new("buys gems", WatchesAds: true, GemsAWeek: 700),
    ];

    public override string Name => kind.Name;

    /// <summary>
    /// In Plans.Days the visit that starts when exactly 30 days are over takes him past this limit,
    /// so it is the last.
    /// </summary>
    public override bool IsDone => Now > Month;

    public override string Summary =>
        $"{Root.OpenedSlots} beds, {Root.OpenedPlants} plants, rank {Root.RankLevel}, season {Records.Market.Data!.Value + 1}, "
        + $"{Root.Gold.Value:0.##e0} gold, {Records.GoldTotal.Data!.Value:0.##e0} ever, {Records.Seeds.Data!.Value:0.##e0} seeds, "
        + $"{Root.Gems.Value} gems.";

    /// <summary>
    /// Catches NaN and infinity as well as negative numbers, in his gold, gems, seeds and the
    /// income of each planted bed. Plans.Days and Plans.Years stop at the first fault.
    /// </summary>
    public override string? Fault
    {
        get
        {
            double[] numbers =
            [
                Root.Gold.Value, Root.Gems.Value, Records.Seeds.Data!.Value,
                .. Root.Slots.Planted.Select(static bed => bed.IncomeValue),
            ];
            return numbers.All(static number => double.IsFinite(number) && number >= 0)
                ? null
                : $" OUT OF BOUNDS: {string.Join(", ", numbers)}";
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
        // The timer isn't touched on the first opening, because isFirst is checked before
        // IsReady(). So the first gems come with the second opening, and later ones with the first
        // opening at least a week after the last.
        if (kind.GemsAWeek > 0 && !isFirst && IsReady("gift", Week))
            Root.Gems.Increment(kind.GemsAWeek);
    }

    protected override void Act()
    {
        // The order is the priority, and || stops at the first true. IsReady() starts its pause
        // when it is asked, not when something comes of it: a look at the gems that finds nothing
        // still costs ten seconds until the next.
        if (Pick() || Invest() || OpenBox() || TakeGifts() || SpendGems() || SpendSeeds() || EndSeason())
            return;
        Wait(1.5);
    }

    /// <summary>
    /// Do() ends here too, so no deed can pass time without the beds and quests following. The base
    /// moves the clock first, so LookAround() stamps its news with the time after the wait.
    /// </summary>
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
        foreach (var plant in Root.Plants.Items.Cast<DataPlant>().Where(static plant => plant.Unlocked))
            TellOnce(plant.Level == 0 ? plant.ReferenceId : $"{plant.ReferenceId} at level {plant.Level + 1}");
        for (; rank < Root.RankLevel; rank++)
            Tell($"rank {rank + 1}");
    }

    /// <summary>What he has bought for a season is new only in the first.</summary>
    void TellOnce(string what)
    {
        if (known.Add(what))
            Tell(what);
    }

    // The beds.

    bool Pick()
    {
        if (!IsReady("pick", Swipe))
            return false;
        // The list is fixed before Do(), since the wait in there updates every bed and would
        // change what the query finds. Three ripe beds take 1.2 seconds.
        var ripe = Root.Slots.Planted.Where(static bed => bed.IncomeReady > 0).ToList();
        if (ripe.Count == 0)
            return false;
        Do(Tap * ripe.Count);
        foreach (var bed in ripe)
        {
            bed.CollectReadyIncome();
            StaticType.UI.Reaction(Message.IncomeCollected, null, null);
        }
        return true;
    }

    /// <summary>Buys what is paid back soonest, and whatever else is paid back while he saves for it.</summary>
    bool Invest()
    {
        var bought = 0;
        // Choose() is asked anew after each purchase, because that changes his gold and what pays
        // best. Nothing to choose, a purchase that fails or a full handful ends the round. The
        // time is paid afterwards in one piece: 20 purchases take 3 + 20 * 0.4 = 11 seconds.
        while (bought < Handful && Choose() is { } choice && choice.Take())
        {
            bought++;
            if (choice.What is { } what)
                TellOnce(what);
        }
        if (bought == 0)
            return false;
        Do(Walk + bought * Tap);
        return true;
    }

    static Investment? Choose()
    {
        // The tiny floor keeps Wait() from dividing by zero while no bed earns anything.
        var (gold, income) = (Root.Gold.Value, Math.Max(Investment.GoldPerSecond, 1e-9));
        var all = Investment.All;
        // Counts the time to save up as well as the time to earn it back. With 100 gold and 10 a
        // second, something for 300 that brings 5 more takes 20 + 60 = 80 seconds and beats
        // something for 100 that brings 1 and takes 100. An empty list gives null.
        var best = all.MinBy(choice => Wait(choice) + choice.SecondsToPayBack);
        return best is null || best.Price <= gold
            ? best
            : all.Where(choice => choice.Price <= gold && choice.SecondsToPayBack < Wait(best))
                .MinBy(static choice => choice.SecondsToPayBack);

        // Seconds of saving until he can pay, 0 if he can already. It only reckons; no time passes
        // as in the method of the same name.
        double Wait(Investment choice) => Math.Max(0, choice.Price - gold) / income;
    }

    /// <summary>A larger silo first, then whatever lasts for good.</summary>
    bool SpendGems()
    {
        if (!IsReady("gems", 10))
            return false;
        // The silo stays behind his rank: at level 0 he needs rank 3 for the next, at level 1 rank
        // 4.
        if (Root.Silos is { SiloReceived: true, NextSilo: { } next } silos && silos.CurrentLevel + 2 < Root.RankLevel
            && next.Price.Check(Payer))
        {
            Do(Walk);
            silos.Buy(Payer);
            Tell($"silo {silos.CurrentLevel + 1}");
            return true;
        }
        // Buy() in the condition is the purchase itself, so it has to stay last. Who buys no gems
        // doesn't get that far until his silos are at their highest level.
        if (kind.GemsAWeek == 0 && !Root.Silos.MaxLevel || !Records.PermanentProfits.Data!.Buy(Payer))
            return false;
        Do(Walk);
        Tell($"three times as much for good, {Records.PermanentProfits.Data.Grade}");
        return true;
    }

    bool SpendSeeds()
    {
        if (!IsReady("seeds", 10))
            return false;
        var seeds = Records.Seeds.Data!.Value;
        foreach (var offer in Root.Bonuses.ShopList.Where(static offer => offer.ResourceID == Records.Seeds && offer.IsNext))
        {
            // Each seed he holds adds 2% to income. With 100 seeds and a factor of 2, a price of
            // 20 leaves 2.6 * 2 = 5.2 against 3 * 1.2 = 3.6, and he buys; a price of 80 leaves 1.4
            // * 2 = 2.8, and he keeps them.
            var (now, left) = (1 + seeds * 0.02, 1 + (seeds - offer.Price.Amount) * 0.02);
            // For SeedsProfits the factor is the new earning over the present one, each plus 1:
            // from 1 to 2 makes 1.5. Any other offer is reckoned as doubling.
            var factor = offer.Bonus!.ReferenceId == Records.SeedsProfits
                ? (offer.Grade!.Settings.ValueOf(SettingName.Earning) + 1) / (offer.Bonus.GetBonus(SettingName.Earning) + 1)
                : 2;
            if (offer.Price.Amount > seeds || left * factor < now * WorthSeeds)
                continue;
            Do(Walk);
            TellOnce($"{offer.Bonus.ReferenceId} {offer.Grade!.Level}");
            return offer.Buy(Payer, confirmed: true);
        }
        return false;
    }

    /// <summary>When it is worth its while and the market is open.</summary>
    bool EndSeason()
    {
        var seeds = Math.Floor(Root.CalculateSeeds());
        // The days of this season pick the entry, and from the third day on it stays the last.
        // With 100 seeds in total the harvest must bring 150 on the first day and 70 on the
        // second; after that 10 would do, but FewestSeeds asks for 12.
        var wanted = worthASeason[Math.Min((int)((Now - seasonBegan) / Day), worthASeason.Length - 1)];
        if (Root.OpenedSlots < Root.Design.MarketOpensAt || Root.Design.TimeMarketOpens.Left > 0
            || seeds < FewestSeeds || seeds < (wanted - 1) * Records.SeedsTotal.Data!.Value)
            return false;
        StaticType.UI.Reaction(Message.ToHarvest);
        Do(Harvest);
        Root.NextSeason();
        StaticType.UI.Reaction(Message.NextSeason);
        // Set after Do(), so the harvest's 45 seconds still count to the old season.
        seasonBegan = Now;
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

    bool TakeGifts() => TakeSilo() || TakeDay() || Collect() || ClaimRainbow() || PlayWithAnimals() || AskForWeather();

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
        if (!calendar.IsDue || calendar.Get() is not { } gift)
            return false;
        Do(Walk);
        gift.Give(Payer);
        return true;
    }

    bool Collect()
    {
        if (!IsReady("quests", 30) || !Root.Quests.HasCompleted)
            return false;
        Do(Walk);
        foreach (var quest in Root.Quests.Items.Cast<DataQuest>())
        {
            if (!quest.Collect(Payer))
                continue;
            TellOnce("quest");
            Records.RainbowQuests.Data!.Increment(1);
        }
        return true;
    }

    bool ClaimRainbow()
    {
        // Nine collected quests make a rainbow. The count goes back to 0 only after a purchase
        // that succeeded; otherwise it stays and he tries again on a later turn.
        if (Records.RainbowQuests.Data!.Value < 9 || !Records.Rainbow.Data!.Buy(Payer, ads: false, null))
            return false;
        Records.RainbowQuests.Data.Set(0L);
        Do(Walk);
        Tell("rainbow");
        return true;
    }

    /// <summary>
    /// What quests ask for. Instead of what takes a season, and of films if he watches none, he would rather have another one.
    /// </summary>
    bool PlayWithAnimals()
    {
        foreach (var id in Root.Quests.ActiveItems)
        {
            if (Root.Quests.GetItem<DataQuestGrovil>(id) is not { State: QuestState.Started } quest)
                continue;
            // Marked as collected without going through Collect(), so no reward is taken here and
            // nothing is added towards the rainbow.
            if (id is "quests.seeds" or "quests.market" || !kind.WatchesAds && id is "quests.sun" or "quests.rain" or "quests.weather")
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

    /// <summary>The sun shines for a minute, and he is there to pick.</summary>
    bool AskForWeather()
    {
        if (!kind.WatchesAds || !IsReady("weather", 30))
            return false;
        // Rain comes first, and the sun is tried only if rain can't be had. If both refuse,
        // default leaves bonus null and no time is spent.
        var (bonus, counter) = Records.Rain.Data!.Buy(Payer, ads: true, null) ? (Records.Rain, Records.RainActivated)
            : Records.Sun.Data!.Buy(Payer, ads: true, null) ? (Records.Sun, Records.SunActivated)
            : default;
        if (bonus is null)
            return false;
        Do(Walk);
        counter.Data!.Increment(1);
        Records.WeatherActivated.Data!.Increment(1);
        Root.AdsComplete();
        return true;
    }
}
