/*
 * Runs a long random life of the economy beside a simple ledger and demands that the two agree.
 * Each turn performs some random deeds, and each deed acts on the game and books what it should
 * have changed. Then the clock jumps, and now and then the game restarts. Restart is where the
 * ledger is compared with the loaded balances, so a mistake shows at the next restart rather than
 * at once.
 */
namespace Fairground.Runtime.Tests;

/// <summary>Plays at random for ten years, and keeps the books.</summary>
public sealed class TenYearsTests : Shop
{
    const int Days = 3650;
    const int Day = 86400;

    /// <summary>
    /// The balances compared at each restart. A balance added to the books is checked only if it is
    /// named here too.
    /// </summary>
    static readonly string[] balances = ["gold", "total", "gems", "experience"];

    /// <summary>
    /// The expected balances, changed only through Book. Total begins at 0 because the first 100
    /// gold were not earned.
    /// </summary>
    readonly Dictionary<string, double> books = new() { ["gold"] = 100, ["total"] = 0, ["gems"] = 0, ["experience"] = 0 };
    /// <summary>
    /// The ids of purchases already booked, used to recognise a repeated one.
    /// </summary>
    readonly HashSet<string> sales = [];
    /// <summary>
    /// Replaced by BeginServices after each start, so it belongs to the running game.
    /// </summary>
    RankSystem ranks = null!;

    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        Balances(),
        new ReferenceLongs { ["longs.daily"] = new() },
        new ReferenceRanks { new() { Cost = 0 }, new() { Cost = 50, Rewards = { Gives(7) } } },
        new ReferenceUnits { ["units.ship001"] = new() },
        new ReferencePermanentBonuses
        {
            ["permanentBonuses.sale"] = new()
            {
                Grades =
                {
                    new(),
                    new() { Price = Costs(40, "gems"), Settings = new() { [SettingName.Discount] = new(0.1f) } },
                    new() { Price = Costs(400, "gems"), Settings = new() { [SettingName.Discount] = new(0.2f) } },
                },
            },
        },
        new ReferenceTimeBonuses
        {
            ["timeBonuses.boost"] = new() { Price = Costs(10), Settings = new() { [SettingName.Duration] = new(600, 1800) } },
        },
        new ReferenceTimeWarps
        {
            ["timeWarps.day"] = new()
            {
                Price = Costs(40),
                Reward = new() { ResourceId = "resources.gems", ReferenceType = ReferenceType.Units, Seconds = 10, Category = Category },
            },
        },
        new ReferenceLootBoxesUniversal
        {
            ["lootBoxes.wood"] = new()
            {
                PriceTime = new()
                {
                    ResourceId = "resources.gems",
                    MaxAmount = 20,
                    Category = Category,
                    Requirement = new("resources.box", Day),
                },
                Rewards =
                {
                    new ReferenceRewardRandom { ResourceId = "resources.gold", MinAmount = 60, MaxAmount = 60, Category = Category },
                },
            },
        },
        new ReferenceRewardsCounter
        {
            ["rewards.daily"] = new()
            {
                DataCounterId = "longs.daily",
                Requirement = new("resources.daily", Day),
                Rewards = { Gives(20), Gives(30), Gives(5, "gems") },
            },
        },
        new ReferenceQuests
        {
            ["quests.ads"] = new ReferenceQuestAds { Grades = { Grade(5, 50), Grade(50, 500), Grade(500, 5000) } },
            ["quests.daily"] = new ReferenceQuestAds { Requirement = new("resources.tomorrow", Day), Grades = { Grade(1, 9) } },
        },
        new ReferencePurchases { ["store.gems"] = new() { Rewards = { Gives(50, "gems") } } },
    ];

    static ReferenceResources Balances()
    {
        var resources = Resources("total", "gems", "experience", "box", "daily", "ads", "tomorrow");
        // Gold that comes in also raises the total, while payments leave it alone. Book follows
        // the same rule.
        resources["resources.total"]!.IncrementSources.Add(new ReferenceGetterResource("resources.gold"));
        return resources;
    }

    static ReferenceQuestGrade Grade(double amount, double gold) => new() { Amount = amount, Reward = Gives(gold) };

    /// <summary>
    /// In the one-line deeds the call that pays or buys is the last argument of Book, so its answer
    /// decides whether the amount is booked.
    /// </summary>
    Action[] Deeds =>
    [
        () => Buy(Costs(30)),
        () => Buy(new ReferencePriceGeometryProgression
        {
            ResourceId = "resources.gold",
            Amount = 3,
            Q = 1.5,
            DiscountId = "permanentBonuses.sale",
            Category = Category,
        }),
        () => Book("gold", 25, Gives(25).Pay(Payer)),
        () => Book("gold", -10, Data<DataTimeBonus>(ReferenceType.TimeBonuses, "timeBonuses.boost").Buy(Payer, ads: false, null)),
        TravelInTime,
        Upgrade,
        OpenBox,
        TakeDaily,
        WatchAdvertisement,
        () => Collect("quests.ads"),
        () => Collect("quests.daily"),
        BuyFromStore,
        Learn,
    ];

    [Fact]
    public void All_balances_are_what_was_earned_and_paid()
    {
        Begin();
        // Each trip costs 40 of the first 100 gold. Two leave 20, so the third is refused with
        // this message.
        Test.Expect("Can't buy 'timeWarps.day'");
        // Two are all that he can pay at first.
        for (var i = 0; i < 3; i++)
            TravelInTime();
        for (var day = 0; day < Days; day++)
        {
            // The upper bound is exclusive, as the index below relies on, so a turn has from 0 to
            // 11 deeds.
            for (var i = Chance.Range(0, 12); i > 0; i--)
                Deeds[Chance.Range(0, Deeds.Length)]();
            // In one turn of twenty the clock goes back, by less than 30 days. Otherwise it goes
            // on by less than two, so a turn is not exactly a day.
            Test.Skip(TimeSpan.FromSeconds(Chance.Range(0, 20) == 0 ? -Chance.Range(0, 30 * Day) : Chance.Range(0, 2 * Day)));
            Test.Frames(1);
            if (Chance.Range(0, 12) == 0)
                Restart(day);
        }
        // Compares once more, so that deeds since the last random restart are checked too.
        Restart(Days);
        Assert.InRange(books["gold"], 1, 1e9);
    }

    void Begin()
    {
        Start();
        // Seeded after the start, so draws made while starting cannot shift the sequence. The
        // fixed seed makes each run the same.
        Chance.Seed(1);
        BeginServices();
    }

    void Restart(int day)
    {
        // No time passes, so the balances must come back just as they were.
        Leave(0);
        // The turn as seed gives each stretch its own sequence, which can still be repeated.
        Chance.Seed(day);
        BeginServices();
        // The day and the name are the same on both sides. They are there to show in the message
        // when a balance differs.
        foreach (var balance in balances)
            Assert.Equal((day, balance, books[balance]), (day, balance, Balance(balance).Value));
    }

    void BeginServices()
    {
        ranks = new RankSystem();
        Test.Add(new SceneObject("ranks") { ranks });
        Test.Frames(1);
        ranks.Reaction(Message.ProfileLoaded);
        GameComponent.isVideoAvailable = true;
        // A video is watched to the end in two cases of three.
        GameComponent.OnVideoRewarded.Add((_, done) => done(Chance.Range(0, 3) > 0));
    }

    static T Data<T>(ReferenceType type, string id) where T : Data => type.GetData<T>(id)!;

    void Book(string balance, double amount, bool isDone = true)
    {
        // A refused deed leaves the books alone. A done one of 25 gold raises gold and total, and
        // one of -10 lowers gold only.
        if (!isDone)
            return;
        books[balance] += amount;
        if (balance == "gold")
            books["total"] += Math.Max(0, amount);
    }

    void Collect(string id)
    {
        var quest = Data<DataQuest>(ReferenceType.Quests, id);
        // Arguments are evaluated from left to right, so the reward is read before Collect can
        // move the quest on to its next grade. Without a current grade it counts as 0.
        Book("gold", quest.CurrentGrade?.Reward.Amount ?? 0, quest.Collect(Payer));
    }

    void Buy(ReferencePriceResource price)
    {
        // The ledger says beforehand whether the price can be met, and Pay has to give the same
        // answer. The amount is read first because paying may change it.
        var amount = price.GetAmount(Payer);
        var canPay = books["gold"] >= amount;
        Assert.Equal(canPay, price.Pay(Payer));
        Book("gold", -amount, canPay);
        // A purchase sets a new random count from 0 to 8, and a refusal sets it back to 0.
        Data<DataUnit>(ReferenceType.Units, "units.ship001").Bought = canPay ? Chance.Range(0, 9) : 0;
    }

    void TravelInTime()
    {
        var isDone = Data<DataTimeWarp>(ReferenceType.TimeWarps, "timeWarps.day").Buy(Payer);
        Book("gold", -40, isDone);
        // Ten seconds of earnings at 3 a second, paid in gems.
        Book("gems", 30, isDone);
    }

    void Upgrade()
    {
        var bonus = Data<DataPermanentBonus>(ReferenceType.PermatentBonuses, "permanentBonuses.sale");
        // Has to be read before Buy, which moves on to the next grade. After the last grade there
        // is none, and the cost is 0.
        var cost = bonus.NextGrade?.Price.Amount ?? 0;
        Book("gems", -cost, bonus.Buy(Payer));
    }

    void OpenBox()
    {
        var box = Data<DataLootBoxUniversal>(ReferenceType.LootBoxes, "lootBoxes.wood");
        // Makes sure that there is a box to open. Starting it has no effect if one is already
        // running.
        if (box.Amount == 0)
            box.TestReward(1);
        box.TryStartAction(Payer);
        box.TimeOutCheck();
        // The price of haste is read before it is paid, since it depends on the state of the
        // timer. It lies between 0 and 20 gems, and without enough gems the box simply keeps
        // running.
        var haste = box.Reference!.PriceTime.GetAmount(Payer);
        if (box.InProcess && box.Reference.PriceTime.Pay(Payer))
        {
            Assert.InRange(haste, 0, 20);
            Book("gems", -haste);
            box.TimeOutAtOnce();
        }
        if (!box.IsTimeOut)
            return;
        // Pay hands the contents out once, so the second call should return nothing and one box is
        // worth 60. The box is put away only after that.
        Book("gold", 60 * (box.Pay(Payer).Count + box.Pay(Payer).Count));
        box.OnComplete();
    }

    void TakeDaily()
    {
        var chain = Data<DataRewardCounter>(ReferenceType.RewardsCounter, "rewards.daily");
        // Left is negative when no wait is running. From 0 up the reward is not due yet.
        if (chain.Reference!.Requirement.Left >= 0)
            return;
        // Begins the next wait of a day, so a second try in the same turn stops at the check
        // above.
        chain.Reference.Requirement.Update(Payer);
        var reward = chain.Get()!;
        reward.Pay(Payer);
        // Cuts the prefix off, so "resources.gems" is booked as "gems".
        Book(reward.ResourceId["resources.".Length..], reward.Amount);
    }

    void WatchAdvertisement() => new ReferencePriceAds().Pay(Payer, isWatched =>
    {
        if (isWatched)
            Balance("ads").Increment(1);
    });

    // The store repeats itself now and then.
    void BuyFromStore()
    {
        // The id is the number of known sales or one more. With "0" and "2" sold the count is 2,
        // so "2" may come again. The game has to ignore it, as Add returns false and nothing is
        // booked.
        var sale = $"{sales.Count + Chance.Range(0, 2)}";
        Data<DataPurchase>(ReferenceType.Purchases, "store.gems").Final(Payer, sale);
        Book("gems", 50, sales.Add(sale));
    }

    void Learn()
    {
        // The level is read before and after, because the experience may lift it. Each level
        // gained is worth 7 gold.
        var level = ranks.Current!.Level;
        var gained = Chance.Range(0, 200);
        Gives(gained, "experience").Pay(Payer);
        Book("experience", gained);
        Book("gold", 7 * (ranks.Current!.Level - level));
    }
}
