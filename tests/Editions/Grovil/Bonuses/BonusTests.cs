/*
 * Checks what bonuses cost and bring, and how the shop offers them. Grades are compared with fixed
 * numbers, with what was worked out before any purchase, and with the text on the card. Buy from
 * Garden hands over the exact price first, while the shop test pays from gold it has counted out,
 * so what remains there shows what was charged.
 */
namespace Fairground.Grovil.Tests;

public sealed class BonusTests : Garden
{
    [Theory]
    [InlineData("pBonus.profits", 1, 5e10, 1)]
    [InlineData("pBonus.profits", 2, 5e16, 3)]
    [InlineData("pBonus.slot.profits.1", 1, 5e7, 2)]
    [InlineData("pBonus.slot.profits.1", 2, 5e17, 8)]
    [InlineData("pBonus.seeds.profits", 1, 10, 2)]
    [InlineData("pBonus.seeds.profits", 6, 1e9, 1079)]
    [InlineData("pBonus.seeds.profits", 9, 1e12, 43199)]
    [InlineData("pBonus.profits.permanent", 1, 550, 2)]
    public void Grades_are_worked_out(string bonus, long grade, double price, float earning)
    {
        // An earning is what is added to the plain factor of 1, as the test below shows for seeds:
        // 1079 stands for 1080 times.
        var made = Bonus(bonus).Reference!.Grades.GetGrade(grade)!;
        Assert.Equal((price, earning), (made.Price.Amount, made.Settings.ValueOf(SettingName.Earning)));
    }

    [Fact]
    public void A_grade_is_the_same_whatever_the_player_had_when_it_was_worked_out()
    {
        var bonus = Bonus("pBonus.seeds.profits");
        // Taken before the first purchase, and it must already hold the first nine grades, because
        // the loop looks each of them up. Grades that only appear later have nothing to be
        // compared with and pass.
        var expected = Offers(bonus);
        for (var i = 0; i < 9; i++)
        {
            Buy("pBonus.seeds.profits");
            Assert.All(Offers(bonus), offer => Assert.True(!expected.TryGetValue(offer.Key, out var former) || former == offer.Value));
            Assert.Equal(expected[bonus.Grade].Earning, bonus.GetBonus(SettingName.Earning));
        }
        Leave(0);
        // After a restart the factor is worked out again from the saved grade, and must be the
        // same.
        Assert.Equal(expected[9].Earning, Bonus("pBonus.seeds.profits").GetBonus(SettingName.Earning));
        Assert.Equal(expected[9].Earning + 1, Root.Plants.IncomeProfitGlobalMod);
    }

    [Theory]
    [InlineData(0, 3, "1X → 3X")]
    [InlineData(1, 2, "3X → 6X")]
    [InlineData(3, 1.33, "9X → 12X")]
    public void What_is_sold_for_good_brings_what_its_card_says(int owned, double times, string outlook)
    {
        for (var i = 0; i < owned; i++)
            Buy(Records.PermanentProfits);
        var bonus = Bonus(Records.PermanentProfits);
        var former = Root.Plants.IncomeProfitGlobalMod;
        Root.Gems.Set(550d);
        Assert.Equal($"Everything earns {times} times as much\n{outlook}", new ShopItemData(bonus, bonus.NextGrade!).Describe());
        Buy(Records.PermanentProfits);
        // Each grade adds 3 to the factor once the first is owned: from 9 to 12 is 1.333 times,
        // which the card rounds to 1.33, hence the tolerance.
        Assert.Equal(times, Root.Plants.IncomeProfitGlobalMod / former, 0.01);
    }

    [Fact]
    public void Without_an_end_factors_stay_finite()
    {
        Fill(0);
        for (var i = 0; i < 150; i++)
        {
            Gives.PermanentProfits.Pay(Payer);
            // Even 150 such gifts stay far below the largest double, so an infinity at the end
            // could only come from the factors or the income.
            Root.Gold.Increment(1e300);
            Records.Seeds.Data!.Increment(1e300);
            foreach (var bonus in (string[])["pBonus.profits", "pBonus.slot.profits.0", "pBonus.seeds.profits"])
                Bonus(bonus).Buy(Payer);
        }
        // The earning is a float, which ends near 3.4e38, so the factor has to stop short of that.
        Assert.Equal(1e38f, Bonus("pBonus.slot.profits.0").GetBonus(SettingName.Earning));
        Wait(10);
        Assert.True(double.IsFinite(Bed(0).CollectReadyIncome()) && double.IsFinite(Root.Gold.Value));
    }

    [Fact]
    public void The_shop_lists_what_there_is_and_tells_of_what_has_become_affordable()
    {
        var news = 0;
        StaticType.UI.AddSubscriber(new Listener(() => news++));
        Fill(0);
        Assert.Equal(["pBonus.automation.0", "pBonus.slot.discount.0", "pBonus.slot.delivery.0"],
            ForGold.Take(3).Select(offer => offer.Data.ReferenceId));
        // Only bed 0 is planted, so offers for the other beds stay out of the list.
        Assert.DoesNotContain(ForGold, offer => offer.Bonus!.Reference!.SlotGroup > 0);
        Assert.Equal(0, news);
        Root.Gold.Increment(2000);
        // The offer was already affordable before this last piece of gold, so it must not be
        // announced a second time.
        Root.Gold.Increment(1);
        Assert.Equal(1, news);

        ForGold.First().Buy(Payer, confirmed: false);
        // The gardener cost 2000 of the 2001 gold. The bought offer leaves the list, so First and
        // ElementAt mean other offers from here on.
        Assert.Equal((true, 1, 1), (Bed(0).Automation, Value(Records.ShopGold), Root.Gold.Value));
        Root.Gold.Increment(3000);
        ForGold.ElementAt(1).Buy(Payer, confirmed: false);
        // The delivery adds ten plants to the one in the bed and takes 3000, which leaves 1 gold.
        // That is too little for the next offer, so the last Buy changes nothing.
        Assert.Equal((11, 2), (Bed(0).SeedsCount, Value(Records.ShopGold)));
        ForGold.First().Buy(Payer, confirmed: false);
        Assert.Equal((2, 1), (Value(Records.ShopGold), Root.Gold.Value));
    }

    /// <summary>
    /// The list is read anew at each use, so it follows purchases.
    /// </summary>
    static IEnumerable<ShopItemData> ForGold => Root.Bonuses.ShopList.Where(offer => offer.ResourceID == CommonRecords.Gold);

    /// <summary>
    /// Copies price and earning by level, so that later changes to the grades cannot reach the
    /// copy.
    /// </summary>
    static Dictionary<long, (double Price, float Earning)> Offers(DataBonusGrovil bonus) =>
        bonus.Reference!.Grades.Records.ToDictionary(
            grade => grade.Level, grade => (grade.Price.Amount, grade.Settings.ValueOf(SettingName.Earning)));

    /// <summary>
    /// Counts shop notifications and lets all other messages pass.
    /// </summary>
    sealed class Listener(Action news) : ISubscriber
    {
        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters)
        {
            if (message == Message.ShopNotification)
                news();
        }
    }
}
