/*
 * Holds the tables for a small shop and the actions behind its buttons. The properties look their
 * data up at each call, so they follow the game that is running. The methods join several steps
 * that belong together: checking a wait, paying, and counting or closing what was paid for. Payer
 * takes the prices and receives the rewards.
 */
namespace Fairground.Runtime.Tests;

/// <summary>What the shop's page sells, and what its buttons do.</summary>
static class Goods
{
    /// <summary>
    /// The tables are built anew at each reading, so no game shares them with another. The amounts
    /// depend on each other: two chests cost 60 of the 100 gold and bring 120 experience, enough
    /// for the second rank at 100. The skin costs 5 gems, none are there at first, and a film
    /// brings 6.
    /// </summary>
    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            ["resources.gold"] = new() { DefaultValue = 100 },
            ["resources.gems"] = new(),
            ["resources.experience"] = new(),
            ["resources.ads"] = new(),
            ["resources.box"] = new(),
            ["resources.day"] = new(),
            ["resources.registrationDate"] = new(),
        },
        new ReferenceLongs { ["longs.day"] = new() },
        new ReferenceActions
        {
            ["actions.chest"] = new() { Price = Costs(30), Reward = Gives(60, "experience") },
            ["actions.skin"] = new() { Price = Costs(5, "gems"), Reward = Gives(60, "experience") },
        },
        new ReferenceRanks { new() { Cost = 0 }, new() { Cost = 100, Rewards = { Gives(11) } } },
        new ReferenceTimeBonuses
        {
            ["timeBonuses.boost"] = new() { Price = Costs(10), Settings = new() { [SettingName.Duration] = new(600, 1800) } },
        },
        new ReferenceLootBoxesUniversal
        {
            ["lootBoxes.wood"] = new()
            {
                PriceTime = new() { Requirement = new("resources.box", 3600) },
                Rewards =
                {
                    new ReferenceRewardRandom { ResourceId = "resources.gold", MinAmount = 40, MaxAmount = 40, Category = Category },
                },
            },
        },
        new ReferenceQuests
        {
            ["quests.films"] = new ReferenceQuestAds { Grades = { new() { Amount = 2, Reward = Gives(1000) } } },
        },
        new ReferenceRewardsCounter
        {
            ["rewards.daily"] = new()
            {
                DataCounterId = "longs.day",
                Requirement = new("resources.day", 86400),
                Rewards = { Gives(1), Gives(2) },
            },
        },
    ];

    public static IPayer Payer => BehaviourBase.Payer!;

    public static DataAction Chest => ReferenceType.Actions.GetData<DataAction>("actions.chest")!;

    public static DataAction Skin => ReferenceType.Actions.GetData<DataAction>("actions.skin")!;

    public static DataTimeBonus Boost => ReferenceType.TimeBonuses.GetData<DataTimeBonus>("timeBonuses.boost")!;

    public static DataLootBoxUniversal Box => ReferenceType.LootBoxes.GetData<DataLootBoxUniversal>("lootBoxes.wood")!;

    public static DataQuest Quest => ReferenceType.Quests.GetData<DataQuest>("quests.films")!;

    public static DataRewardCounter Day => ReferenceType.RewardsCounter.GetData<DataRewardCounter>("rewards.daily")!;

    /// <summary>
    /// The gems come in the callback and only for a film that was watched to its end. The counter
    /// moves with them, and two films complete the quest.
    /// </summary>
    public static void WatchFilm() => new ReferencePriceAds().Pay(Payer, isWatched =>
    {
        if (!isWatched)
            return;
        Gives(6, "gems").Pay(Payer);
        ReferenceType.Resources.GetData<DataResource>("resources.ads")!.Increment(1);
    });

    public static string BoxState()
    {
        // The check comes first because it brings IsTimeOut up to date. A finished wait goes
        // before a running one, and only a box that does neither shows its amount.
        Box.TimeOutCheck();
        return Box.IsTimeOut ? "ready" : Box.InProcess ? Box.Reference!.Timer.Left.ToTime() : $"{Box.Amount} closed";
    }

    /// <summary>The first press begins to open it, the one after that takes what is in it.</summary>
    public static void OpenBox()
    {
        // A press while the wait still runs also lands here, and so takes nothing out.
        if (!Box.IsTimeOut)
        {
            Box.TryStartAction(Payer);
            return;
        }
        // The content is paid out first, and only then is the box marked as done.
        Box.Pay(Payer);
        Box.OnComplete();
    }

    public static void TakeDaily()
    {
        // Only a negative rest means that the wait is over; at exactly zero it still counts as
        // running.
        if (Day.Reference!.Requirement.Left >= 0)
            return;
        // The wait begins again before the reward is taken, so a second press stops at the check
        // above. If the chain has nothing to give, nothing is paid.
        Day.Reference.Requirement.Update(Payer);
        Day.Get()?.Pay(Payer);
    }
}
