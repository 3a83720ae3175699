/*
 * Plays through the player's progress: ranks, quests, boosts, gifts, the shop, the leaderboard and
 * the comparison with the server's copy. Most steps change records directly and then let time
 * pass, by Test.Seconds where the game must run and by Wait or Leave where hours or days are
 * skipped. Tests that use windows call EnterHarbour first, which agrees to the policy.
 */
namespace Fairground.Fusemark.Tests;

public sealed class ProgressTests : Harbour
{
    static double Gems => CommonRecords.Gems.Data!.Value;

    void EnterHarbour()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(1);
    }

    /// <summary>
    /// Each round makes one ship of level 2 and removes it again, so the slots end as they began.
    /// Two slots must be free.
    /// </summary>
    static void Merge(int times)
    {
        for (var i = 0; i < times; i++)
        {
            var (one, other) = (Put(1), Put(1));
            one.SetUnit("", UnitAction.Removed);
            other.Merge(Ship(2).Reference!, Payer);
            other.SetUnit("", UnitAction.Removed);
        }
    }

    [Fact]
    public void The_place_of_the_last_week_is_rewarded_once_also_in_an_old_save()
    {
        Records.Earnings.Data!.RewardPlace = 1;
        Records.Earnings.Data.Send();
        Leave(60);
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        // Read before the reward window has been answered, so that the 200 gems show up as a
        // difference.
        var gems = CommonRecords.Gems.Data!.Value;
        var opened = 0;
        for (var second = 0; second < 20; second++)
        {
            Test.Seconds(1);
            // Looks once a second for 20 seconds and takes the reward whenever the window is
            // there; a second opening would make the count 2.
            if (BehaviourBase.UI!.CurrentPage == Page.CongratulationReward)
            {
                opened++;
                Test.Click("TournamentReward/tournament_take");
            }
        }
        Assert.Equal((1, gems + 200), (opened, CommonRecords.Gems.Data.Value));
    }

    [Fact]
    public void Ranks_bring_room_and_gold()
    {
        Merge(5);
        Leave(0);
        // Level, slots and spawns: after 5 merges rank 2 has two spawns, and after 18 more rank 3
        // has three, while the slots stay at five.
        Assert.Equal((2, 5, 2), (BehaviourBase.RankSystem!.Current!.Level, Slots.Items.Count, Slots.Spawns));
        Assert.True(Gold > 250 + 60 * 4);
        Merge(18);
        Leave(0);
        Assert.Equal((3, 5, 3), (BehaviourBase.RankSystem.Current!.Level, Slots.Items.Count, Slots.Spawns));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void Whoever_has_bought_himself_free_of_ads_sees_none(int bought, int seen)
    {
        var ads = 0;
        // Counts the films that were shown. The way back from the new ship's window to the harbour
        // is what brings one.
        GameComponent.OnVideoRewarded.Add((_, _) => ads++);
        GameComponent.isVideoAvailable = true;
        EnterHarbour();
        for (var sale = 0; sale < bought; sale++)
            Records.FirstNoAds.Data!.Final(Payer, "sale");
        StaticType.UI.Reaction(Message.RequestPage, Page.NewResearch, Ship(9).Reference);
        Test.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Test.Seconds(1);
        Assert.Equal(seen, ads);
    }

    [Fact]
    public void A_captain_with_a_name_rises_among_the_others_by_what_he_earns()
    {
        EnterHarbour();
        CommonRecords.Login.Data!.Set("Ann");
        var top = Records.Earnings.Data!;
        Wait(TimeSpan.FromDays(3).TotalSeconds);
        Test.Seconds(130);
        var first = top.Place;
        CommonRecords.Gold.Data!.Increment(1e12);
        Test.Seconds(130);
        StaticType.UI.Reaction(Message.RequestPage, Page.Tournament);
        Test.Seconds(1);
        // A smaller place is a better one. From 20 he must reach 15 or better, but not come as far
        // as 2.
        Assert.True(top.Place < first - 4 && top.Place > 2, $"from {first} to {top.Place}");
    }

    [Fact]
    public void A_boost_that_is_full_costs_nothing_more()
    {
        EnterHarbour();
        CommonRecords.Gems.Data!.Set(100);
        for (var click = 0; click < 15; click++)
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.SpeedBoost);
            Test.Seconds(0.5);
            Test.Click("WindowSpeedBoost/gems");
            Test.Seconds(0.5);
        }
        // Of 15 clicks only three are charged, at 10 gems each, which leaves 70.
        Assert.Equal(100 - 10 * 3, CommonRecords.Gems.Data.Value);
    }

    [Fact]
    public void The_income_falls_when_a_boost_has_ended()
    {
        EnterHarbour();
        Put(10, onTrack: true);
        Records.EarningBoost.Data!.Activate();
        Test.Seconds(1);
        var income = Scenes.First<PanelGold>()!.Delta!;
        // Five times the 3,489 below, as the boost multiplies the income by five.
        Assert.Equal("+17,445/sec", income.Text);
        // With the second before, 47 seconds have passed since the boost began, and it has run
        // out.
        Test.Seconds(46);
        Assert.Equal("+3,489/sec", income.Text);
    }

    /// <summary>Windows that another one has opened close like all others, and lead back to it.</summary>
    [Fact]
    public void Escape_leads_from_the_stardust_back_to_the_bonuses_but_the_shop_begins_with_ships()
    {
        EnterHarbour();
        CommonRecords.Gold.Data!.Set(1e9);
        // The 1 opens the shop at its bonuses, the tab to which Escape must lead back; opened by
        // its button, the shop shows the ships.
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop, 1);
        Test.Seconds(1);
        // The window gets 700 as the amount to exchange, and exactly that much is bought.
        StaticType.UI.Reaction(Message.SetPage, Page.CurrencyExchange, Page.Shop, 700d);
        Test.Seconds(1);
        Test.Click("WindowCurrencyExchange/exchange");
        Test.Seconds(0.5);
        Assert.Equal(700, CommonRecords.Premium.Data!.Value);
        Test.Press(Key.Escape);
        Test.Seconds(1);
        Assert.True(Test.Find("WindowShop/Bonuses").IsActive);
        Test.Press(Key.Escape);
        Test.Seconds(1);
        Test.Click("ButtonShop");
        Test.Seconds(1);
        Assert.True(Test.Find("WindowShop/Ships").IsActive);
    }

    [Fact]
    public void An_amount_of_stardust_is_read_as_the_players_language_writes_it()
    {
        EnterHarbour();
        CommonRecords.Gold.Data!.Set(5000 * BonusTable.GoldForOne);
        Scenes.First<Localization>()!.SetSystemLanguage(SystemLanguage.Russian);
        StaticType.UI.Reaction(Message.RequestPage, Page.CurrencyExchange);
        Test.Seconds(1);
        var window = Scenes.First<WindowConverter>()!;
        window.OnMaxClick();
        Assert.Equal("5 000", window.InputFieldAmount!.Text);
        window.InputFieldAmount.Focus();
        // A space in an odd place, as is left when a digit of 5 000 is deleted, must not spoil the
        // number: it is read as 500.
        window.InputFieldAmount.Text = "5 00";
        window.OnExchangeClick();
        Assert.Equal(500, CommonRecords.Premium.Data!.Value);
    }

    [Fact]
    public void All_that_the_richest_have_can_become_stardust()
    {
        EnterHarbour();
        StaticType.UI.Reaction(Message.RequestPage, Page.CurrencyExchange);
        Test.Seconds(1);
        var window = Scenes.First<WindowConverter>()!;
        // Tries some 300 amounts, each 7 percent above the last. At 1e17 neighbouring doubles are
        // already 16 apart, so a price worked out from the largest amount could round to more than
        // the player has, and the exchange would be refused.
        for (var gold = 1e17; gold < 1e26; gold *= 1.07)
        {
            CommonRecords.Gold.Data!.Set(gold);
            window.OnMaxClick();
            Assert.True(window.ButtonExchange!.Interactable, $"{gold:R}");
        }
    }

    /// <summary>The shop strikes out three times the price of its sale.</summary>
    [Fact]
    public void The_gems_on_sale_would_cost_no_less_than_what_is_struck_out()
    {
        var packs = ReferenceType.Purchases.GetRefs<ReferencePurchases>()!.Records
            .Where(static product => product.Place == BonusPlace.Shop).ToList();
        var sale = Records.Sale.Data!.Reference!;
        // The gems of the sale, bought as ordinary packs, must cost at least three times its
        // price.
        Assert.True(CostOf(GemsIn(sale)) >= 3 * sale.BaseCost);

        // The cheapest way to at least that many gems: tries each pack and adds the best price for
        // the rest, until nothing is missing. With packs of 10 for 1 and 50 for 4, 60 gems would
        // cost 5. It ends only if each pack brings some gems.
        double CostOf(double gems) => gems <= 0 ? 0 : packs.Min(pack => pack.BaseCost + CostOf(gems - GemsIn(pack)));

        static double GemsIn(ReferencePurchase product) => product.Rewards.Records[0].Amount;
    }

    [Fact]
    public void Todays_quests_come_again_tomorrow()
    {
        var quest = ReferenceType.Quests.GetData<DataQuest>("quests.daily.merge40")!;
        // One short of the 40 that the quest wants, so collecting fails; the next merge completes
        // it.
        Merge(39);
        Assert.False(quest.Collect(Payer));
        Merge(1);
        var gems = Gems;
        Assert.True(quest.Collect(Payer));
        Assert.False(quest.Collect(Payer));
        Merge(5);
        // The reward is two gems, paid once, and merging on does not reopen a collected quest.
        Assert.Equal((2, QuestState.Collected), (Gems - gems, quest.State));
        // 100 seconds more than a day, so that Renew finds a new day and starts the quest again
        // from 0.
        Wait(86500);
        ReferenceType.Quests.GetDatas<DataQuests>()!.Renew();
        Assert.Equal((0, QuestState.Started), (quest.Amount, quest.State));
    }

    [Fact]
    public void The_helicopter_brings_its_gifts_in_turn()
    {
        var gifts = Records.RandomBonuses.Data!;
        // Four calls in a row must give the two gifts alternately, beginning with the earnings.
        Assert.Equal(
            [Records.EarningGift, Records.GoldBoxes, Records.EarningGift, Records.GoldBoxes],
            Enumerable.Range(0, 4).Select(_ => gifts.GetBonus()!.Id));
        CommonRecords.Gems.Data!.Set(10);
        Assert.True(Records.EarningGift.Data!.Buy(Payer, ads: false, null));
        // The factor on earnings is 5 while the gift lasts and back at 1 after 46 seconds.
        Assert.Equal(5, BehaviourBase.SummaryInfo!.GetSummary(SettingName.Earning)!.Bonus);
        Test.Seconds(46);
        Assert.Equal(1, BehaviourBase.SummaryInfo.GetSummary(SettingName.Earning)!.Bonus);
    }

    [Fact]
    public void Golden_boxes_that_are_paid_for_wait_until_there_is_room()
    {
        // Ships take the free slots, so the boxes bought next have nowhere to go.
        for (var slot = 0; slot < 4; slot++)
            Put(1);
        CommonRecords.Gems.Data!.Set(5);
        Assert.True(Records.GoldBoxes.Data!.Buy(Payer, ads: false, null));
        Assert.False(Records.GoldBoxes.Data.Buy(Payer, ads: false, null));
        Test.Seconds(2);
        // The boxes still owed must outlast a restart and an hour away; they appear once there are
        // more slots.
        Leave(3600);
        Slots.IncrementSlots(9);
        Test.Seconds(5);
        Assert.Equal(4, Slots.All.Count(slot => slot.BoxType == UnitBoxType.Gold));
        Leave(0);
        Slots.IncrementSlots(9);
        Test.Seconds(2);
        // Four ships and four boxes. New room after another restart brings no second delivery.
        Assert.Equal(8, Slots.All.Count(slot => !slot.IsFree));
    }

    /// <summary>
    /// For gems and stardust one more is enough to be ahead. Gold needs a clear lead: a tenth above
    /// 910 is 1001, so 1000 is not ahead and 1002 is.
    /// </summary>
    [Theory]
    [InlineData("resources.gems", 0, 1, true)]
    [InlineData("resources.premium", 0, 1, true)]
    [InlineData("resources.gold", 910, 1000, false)]
    [InlineData("resources.gold", 910, 1002, true)]
    [InlineData("resources.gold", 1002, 910, false)]
    public void The_servers_copy_is_ahead_with_more_than_the_player_has_here(string resource, double here, double there, bool isAhead)
    {
        var balance = ReferenceType.Resources.GetData<DataResource>(resource)!;
        balance.Set(there);
        // Going through JSON gives a copy of its own in the form that a saved game has, which
        // later changes to the balance do not touch.
        var copy = (Dictionary<string, object?>)JsonHelper.FromJSON(JsonHelper.ToJSON(((ProfileBase)BehaviourBase.Profile!).Serialize()))!;
        balance.Set(here);
        // Score is set too, so that nothing of the copy's larger amount remains in it.
        balance.Score = here;
        Assert.Equal(isAhead, new ServerProgressComparerHarbolt().Compare(copy));
        // Comparing must leave the player's own balance as it was.
        Assert.Equal(here, balance.Value);
    }

    // After a crash the server still has what the last ships have cost.
    [Theory]
    [InlineData("resources.gold")]
    [InlineData("resources.gems")]
    public void What_was_spent_here_since_does_not_put_the_servers_copy_ahead(string id)
    {
        var balance = ReferenceType.Resources.GetData<DataResource>(id)!;
        balance.Set(1000);
        var copy = (Dictionary<string, object?>)JsonHelper.FromJSON(JsonHelper.ToJSON(((ProfileBase)BehaviourBase.Profile!).Serialize()))!;
        // Leaves 100 here against 1000 in the copy. The copy is still not ahead, so the comparison
        // cannot rest on the balance alone.
        balance.Increment(-900);
        Assert.False(new ServerProgressComparerHarbolt().Compare(copy));
    }
}
