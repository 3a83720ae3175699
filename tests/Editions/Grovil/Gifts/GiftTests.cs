/*
 * Checks the gifts that depend on time or chance: the chain with its ads, the monthly calendar,
 * and what picking finds. Time is moved with Wait while the game is open and with Leave across a
 * restart, also backwards. Plants are drawn at random, so the tests compare one draw with another
 * and do not name them.
 */
namespace Fairground.Grovil.Tests;

public sealed class GiftTests : Garden
{
    const double Hour = 3600;

    static string PlantOf(int gift) => Root.Chain.Reference!.Rewards.Records[gift].ResourceId;

    [Fact]
    public void The_chain_grows_with_each_ad_and_waits_for_it()
    {
        var plants = Root.ChainPlants.ToList();
        Assert.Equal(4, plants.Distinct().Count());
        // The four plants take turns along the chain: places 5 to 9 hold the fourth, then the
        // first to the fourth again.
        Assert.Equal([plants[3], .. plants], Enumerable.Range(5, 5).Select(PlantOf));
        Wait(Hour);
        Root.ChainAdsCheck();
        Assert.False(Root.ChainAdsRewardReady);

        Root.ChainStep();
        Wait(2 * Hour);
        Root.ChainStep();
        Root.ChainStep();
        // The hour before the first step does not count. Since that step 2 + 6.9 hours have
        // passed, short of the 9 that three steps ask for, and the 0.2 spent away make it 9.1.
        Wait(6.9 * Hour);
        Root.ChainAdsCheck();
        Assert.Equal((false, 3, 9 * Hour), (Root.ChainAdsRewardReady, Root.Chain.Counter, Root.ChainSeconds));
        Leave(0.2 * Hour);
        Root.ChainAdsCheck();
        Assert.Equal((true, 3), (Root.ChainAdsRewardReady, Root.Chain.Counter));
        Assert.Equal([plants[3], .. plants], Enumerable.Range(5, 5).Select(PlantOf));

        StaticType.UI.Reaction(Message.RemakeChain);
        Assert.Equal((false, false, 0, 0), (Root.ChainAdsRewardReady, Root.ChainAdsLaunched, Root.Chain.Counter, Root.ChainSeconds));
        Assert.NotEqual(plants, Root.ChainPlants);
    }

    [Fact]
    public void A_copy_from_the_server_brings_no_second_chain()
    {
        var plants = Root.ChainPlants.ToList();
        var profile = BehaviourBase.Profile!;
        // Loading a copy of the profile must keep the drawn plants and not draw again.
        profile.Deserealize(profile.Serialize());
        Assert.Equal(plants, Root.ChainPlants);
    }

    [Fact]
    public void Boxes_with_few_plants_hold_nothing_up()
    {
        // Cuts each of these boxes down to its first reward, so the new chain has few plants to
        // draw from, yet must still end with four different ones.
        foreach (var box in Root.LootBoxes.Items.Where(box => box.ReferenceId.EndsWith("Plants")))
            ((ReferenceLootBox)box.Reference!).Rewards.SetList([((ReferenceLootBox)box.Reference!).Rewards.Records[0]]);
        Root.RemakeChain();
        Assert.Equal(4, Root.ChainPlants.Distinct().Count());
    }

    [Fact]
    public void Each_month_has_plants_of_its_own()
    {
        string[] Drawn() => [Root.DailyPlant12, Root.DailyPlant18, Root.DailyPlant24];
        var gifts = Records.Daily.Data!.Reference!.Rewards.Records;
        var first = Drawn();
        // The list counts from 0, so the gift of day 12 is at 11.
        Assert.Equal(first, (string[])[gifts[11].ResourceId, gifts[17].ResourceId, gifts[23].ResourceId]);
        Assert.Equal((28, "pBonus.profits.permanent"), (gifts.Count, gifts[^1].ResourceId));
        Leave(Hour);
        Assert.Equal(first, Drawn());
        // No month is longer than 31 days, so this reaches another one from any date.
        Leave(31 * 24 * Hour);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Assert.NotEqual(first, Drawn());
    }

    [Fact]
    public void The_calendar_follows_the_days_and_a_clock_that_was_wrong_once_costs_nothing()
    {
        Assert.Equal("month_1 1", Claim());
        // An old save knows nothing but the place.
        Records.CalendarDay.Data!.Set(11);
        Leave(16 * Hour);
        Assert.Equal("month_1 12", Claim());
        // Two hundred days before month_1 lie in month_6, which starts with a calendar of its own.
        // Going 201 forward ends one day after the last claim in month_1, and its 12 marks must
        // still be there.
        Leave(-200 * 24 * Hour);
        Assert.Equal("month_6 1", Claim());
        Leave(201 * 24 * Hour);
        Assert.Equal("month_1 13", Claim());
        // Open over the turn of the month.
        Wait(29 * 24 * Hour);
        Assert.Equal("month_2 1", Claim());
    }

    // Answers the title and how many marks there are afterwards.
    string Claim()
    {
        // The base page comes first, so the daily page is opened afresh for the current date.
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Test.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.DailyBonus);
        Test.Seconds(1);
        // The second press must not claim another day: the very first call answers with a single
        // mark.
        for (var press = 0; press < 2; press++)
        {
            Test.Click("Daily/daily_button_claim");
            Test.Seconds(0.5);
        }
        var window = Scenes.First<WindowDaily>()!;
        return $"{window.Month!.Key} {Scenes.All<ItemDaily>().Count(static day => day.Owned!.IsActive)}";
    }

    [Fact]
    public void Picking_finds_experience_and_now_and_then_a_box()
    {
        for (var i = 0; i < 3000; i++)
            StaticType.UI.Reaction(Message.IncomeCollected, null, null);
        // Finds are left to chance, so the bounds are wide: 500 to 20000 experience over 3000
        // pickings.
        Assert.InRange(CommonRecords.Experience.Data!.Value, 500, 20_000);
        // Counted only now, so boxes owned before the harvests do not matter.
        var boxes = Root.LootBoxes.Owned;
        for (var i = 0; i < 3000; i++)
            StaticType.UI.Reaction(Message.SlotHarvested, 0, null, false);
        Assert.InRange(Root.LootBoxes.Owned - boxes, 20, 400);
    }
}
