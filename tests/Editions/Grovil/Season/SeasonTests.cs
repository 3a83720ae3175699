/*
 * Checks how a season's gold turns into seeds, what seeds are good for, and what a new season
 * keeps. AddGold counts as earned and so decides the seeds, while incrementing Gold changes the
 * balance alone. To begin a season the tests send the NextSeason message, one of them after
 * calling Root.NextSeason itself. Bonuses for a season fall back to grade 0 with it, while
 * permanent ones and totals stay.
 */
using System.Numerics;

namespace Fairground.Grovil.Tests;

public sealed class SeasonTests : Garden
{
    [Fact]
    public void Gems_buy_what_the_season_is_worth_and_never_nothing()
    {
        Root.Gems.Set(300d);
        var offer = new ShopItemData(ShopTable.QuickSeeds.Data!);
        // Without earned gold the season is worth no seeds, so the purchase is refused and the 300
        // gems stay. After 1e12 gold the same offer takes 150 gems and brings 141 seeds.
        Assert.False(offer.Buy(Payer, confirmed: true));
        Assert.Equal((300d, 0d), (Root.Gems.Value, Value(Records.Seeds)));
        Root.AddGold(1e12);
        Assert.True(offer.Buy(Payer, confirmed: true));
        Assert.Equal((150d, 141d, 141d), (Root.Gems.Value, Value(Records.Seeds), Value(Records.SeedsTotal)));
    }

    [Fact]
    public void Offers_tell_what_comes_of_seeds_that_the_player_has()
    {
        var bonus = Bonus(Records.SeedsProfits);
        Records.Seeds.Data!.Set(3d);
        Assert.Equal("All beds earn 3 times as much", new ShopItemData(bonus, bonus.NextGrade!).Describe());
        // Each seed in hand adds 2%, so ten make 1 + 10 * 0.02 = 1.2. Spending them leaves a
        // factor of 1, tripled to 3. With three seeds the second line is missing.
        Records.Seeds.Data!.Set(10d);
        Assert.Equal("All beds earn 3 times as much\n1.2X → 3X", new ShopItemData(bonus, bonus.NextGrade!).Describe());
    }

    [Fact]
    public void Offers_say_whether_the_next_season_still_has_them()
    {
        Fill(0);
        // Of a delivery the plants go.
        var offers = Root.Bonuses.ShopList.Where(static offer => offer.IsNext && !offer.ID.Contains("delivery")).ToList();
        foreach (var offer in offers)
            Buy(offer.Bonus!.ReferenceId);
        StaticType.UI.Reaction(Message.NextSeason);
        // Whatever says that it is for the season must be back at grade 0, and whatever says
        // otherwise must still have its grade.
        Assert.All(offers, static offer => Assert.Equal(offer.Lasting == "shop_forSeason", offer.Bonus!.Grade == 0));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(9.9e8, 0)]
    [InlineData(1e9, 0)]
    [InlineData(1.1e9, 1)]
    [InlineData(1.3e9, 2)]
    [InlineData(1.6e9, 3)]
    [InlineData(1e30, 141421356236)]
    public void Gold_is_worth_seeds(double gold, double seeds)
    {
        // 1e9 itself brings nothing yet. From there the rows rise by 1e8, 2e8 and 3e8 for the
        // first, second and third seed, so each costs more than the one before.
        Root.AddGold(gold);
        Assert.Equal(seeds, Math.Floor(Root.CalculateSeeds()));
    }

    [Fact]
    public void A_double_click_on_the_market_sells_no_garden()
    {
        Test.Resize(1920, 1080);
        while (!Root.TutorialCompleted)
            Root.Tutorial.IncrementStep();
        for (var bed = 0; bed < 6; bed++)
            Fill(bed);
        Root.AddGold(1e12);
        Test.Skip(TimeSpan.FromHours(1));
        Test.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Test.Seconds(1);
        var door = Test.Find("garden_market").Rect!;
        // On one corner of it the button comes up that leads there with all that grows.
        Test.Click(Canvas.ToWindow(door, door.Local.Center + door.Width * new Vector2(-0.3f, 0.2f)));
        Test.Seconds(0.3);
        // The pointer hasn't moved, and the page's button now lies beneath it. A press 0.3 seconds
        // after the first must do nothing; one that comes a second later starts the harvest.
        Test.Press(Key.MouseLeft);
        Test.Seconds(1);
        Assert.Equal(Page.Market, BehaviourBase.UI!.CurrentPage);
        Test.Press(Key.MouseLeft);
        Test.Seconds(1);
        Assert.Equal(Page.Harvest, BehaviourBase.UI!.CurrentPage);
    }

    [Fact]
    public void A_new_season_begins_with_seeds_alone()
    {
        var bed = Fill(0, 30);
        foreach (var bonus in (string[])
        [
            "pBonus.automation.0", "pBonus.slot.profits.0", "pBonus.slot.discount.0", "pBonus.profits", "pBonus.profits.permanent",
        ])
            Buy(bonus);
        // Thirty plants times the factors of what was bought: 30 * 36 = 1080.
        Assert.Equal(30 * 2 * 3 * 2 * 3, bed.IncomeValue);
        Wait(1);
        Root.AddGold(1.6e9);
        // These 100 enter the balance but not the total: at the end GoldTotal is still 1.6e9.
        Root.Gold.Increment(100);

        Root.NextSeason();
        StaticType.UI.Reaction(Message.NextSeason);
        Assert.Equal(
            (0, 0, 3, 3, 1),
            (Root.Gold.Value, Value(Records.GoldSeason), Value(Records.Seeds), Value(Records.SeedsTotal), Value(Records.Market)));
        Assert.Equal((false, false, 0, SlotState.Enabled), (bed.IsFilled, bed.Automation, bed.IncomeReady, bed.State));
        Assert.Equal(
            (0, 0, 0, 1),
            (
                Bonus("pBonus.automation.0").Grade,
                Bonus("pBonus.slot.profits.0").Grade,
                Bonus("pBonus.profits").Grade,
                Bonus("pBonus.profits.permanent").Grade));

        Fill(0, 2);
        // Two plants, three times as much from the permanent bonus, and 2% for each of the three
        // seeds: 2 * 3 * 1.06 = 6.36.
        Assert.Equal(2 * 3 * 1.06, bed.IncomeValue, 1e-5);
        Assert.Equal(4, bed.AddSeedsPrice(Payer, 1));
        Leave(0);
        Assert.Equal(4, Bed(0).AddSeedsPrice(Payer, 1));
        Assert.Equal((true, 1.6e9), (Root.FirstSeasonEnded, Math.Round(Value(Records.GoldTotal))));
    }
}
