/*
 * Opens pages by message or click, presses buttons and keys as a player would, and compares the
 * current page and the balances afterwards. The helpers Open, Press and Click let half a second
 * pass, so that a window can settle before anything is read. Tests of double clicks call Test
 * directly instead, because there the time between two presses is what matters. Many tests finish
 * the tutorial first, since some pages and buttons don't answer before that. Amounts are chosen so
 * that a second purchase would show in what is left.
 */
namespace Fairground.Grovil.Tests;

/// <summary>What the player does in the windows, with the pointer alone.</summary>
public sealed class WindowTests : Garden
{
    const string Gardener = "pBonus.automation.0";

    [Fact]
    public void The_shop_sells_for_gold_at_once_and_for_gems_after_a_question()
    {
        FinishTutorial();
        Fill(0);
        // Exactly the gardener's price, so the balance is 0 after one click and no question comes
        // between.
        Root.Gold.Increment(2000);
        Open(Page.Shop);
        Click("Shop/Item_0/Buy");
        var offer = Root.Bonuses.ShopList.First(static offer => offer.Bonus!.ReferenceId == Records.SeedsProfits);
        Assert.Contains("times as much", offer.Describe());
        Assert.Equal((1L, 0d, 1d), (Bonus(Gardener).Grade, Root.Gold.Value, Value(Records.ShopGold)));

        Root.Gems.Set(40d);
        Click("Shop/Toggles/shop_gems");
        Click("Shop/Rows/shop_gems/Item_1/Buy");
        // The question alone takes nothing: the 40 gems are still there, and go only with the
        // second button.
        Assert.Equal((Page.PurchaseConfirm, 40d), (BehaviourBase.UI!.CurrentPage, Root.Gems.Value));
        Click("PurchaseConfirm/Buy");
        Assert.Equal((Page.Shop, 0d), (BehaviourBase.UI!.CurrentPage, Root.Gems.Value));
    }

    [Fact]
    public void A_double_click_out_of_the_store_buys_nothing_in_the_shop()
    {
        FinishTutorial();
        Records.Seeds.Data!.Set(100d);
        Test.Resize(1280, 720);
        Open(Page.Shop);
        Click("Shop/Item_3/Buy");
        Test.Seconds(1);
        // In a wide window something for seeds is sold right below the way out.
        Test.Point("Shop/Item_1/Buy");
        // Each pair holds the wait after a press and the seeds expected then. The first press
        // leaves the store, the second comes 0.3 seconds later and must buy nothing, and the
        // third, after a full second, pays 10.
        foreach (var (wait, seeds) in new[] { (0.3, 100d), (1, 100), (1, 90) })
        {
            Test.Press(Key.MouseLeft);
            Test.Seconds(wait);
            Assert.Equal(seeds, Value(Records.Seeds));
        }
    }

    [Theory, InlineData(1080, 1920), InlineData(1280, 720)]
    public void The_first_page_of_the_shop_fills_its_counter(int width, int height)
    {
        FinishTutorial();
        Test.Resize(width, height);
        Open(Page.Shop);
        var (counter, last) = (Test.Find("Shop/List").Rect!, Test.Find("Shop/Item_3").Rect!);
        // The share of the counter's height that is left below the last card. Dividing by the
        // signed height gives the same result whichever way Y grows. A negative share would mean
        // that the card sticks out; more than 0.15 would leave a gap.
        var free = (Height(last, 0) - Height(counter, 0)) / (Height(counter, 1) - Height(counter, 0));
        Assert.InRange(free, 0, 0.15f);

        // Finds a point along the height of a thing, in the window's coordinates: shares 0 and 1
        // are its two ends.
        static float Height(RectTransform thing, float share) =>
            Canvas.ToWindow(thing, thing.Local.Position + new System.Numerics.Vector2(0, thing.Size.Y * share)).Y;
    }

    [Fact]
    public void Whoever_is_sent_to_the_gardener_finds_him_also_by_way_of_the_gems()
    {
        const int gemsTab = 4;
        Fill(0);
        Root.Gold.Increment(2000);
        while (Root.Tutorial.Step < 8)
            Root.Tutorial.IncrementStep();
        // The additional number opens the shop on the gems' tab. At step 8 the first item must be
        // the gardener all the same.
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop, gemsTab);
        Test.Seconds(1);
        Click("Shop/Item_0/Buy");
        Assert.Equal(1L, Bonus(Gardener).Grade);
    }

    [Fact]
    public void The_cloud_offers_no_rain_before_it_is_seen()
    {
        Test.Click("Cloud/Button");
        Test.Seconds(0.5);
        // The click comes too early and must leave the page as it is; after the tutorial the same
        // click opens the cloud's page.
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
        FinishTutorial();
        Test.Click("Cloud/Button");
        Test.Seconds(0.5);
        Assert.Equal(Page.BonusCloud, BehaviourBase.UI.CurrentPage);
    }

    [Theory, InlineData((Page)10_001, true), InlineData(Page.Harvest, false)]
    public void Behind_a_new_card_the_dock_stays(Page page, bool isThere)
    {
        FinishTutorial();
        Open(page);
        // The dock is looked for by its window: behind the card it has to be found, during the
        // harvest First has to give null.
        Assert.Equal(isThere, Scenes.First<WindowTopRight>() is not null);
    }

    [Fact]
    public void A_double_click_buys_one_thing()
    {
        FinishTutorial();
        Fill(0);
        Root.Gold.Increment(1e12);
        Open(Page.Shop);
        // The next offer has taken its place by then.
        Test.Click("Shop/Item_0/Buy");
        Test.Seconds(0.2);
        Click("Shop/Item_0/Buy");
        // Only one price of 2000 is missing. The second click, 0.2 seconds after the first, hits
        // the offer that has moved up and must not buy it.
        Assert.Equal((1L, 1e12 - 2000), (Bonus(Gardener).Grade, Root.Gold.Value));

        // Beside the collection nobody is asked.
        for (var bed = 1; bed < 9; bed++)
            Fill(bed);
        Root.Gems.Set(1000d);
        Open(Page.Crops);
        // The cards beside the collection are told apart by their order; the second one sells ten
        // boxes.
        var ten = Test.Find("Crops").GetAllBelow<ItemShop>().ElementAt(1).Button!.Rect;
        for (var click = 0; click < 2; click++)
        {
            Test.Click(Canvas.ToWindow(ten, ten.Local.Center));
            Test.Seconds(0.2);
        }
        // Ten boxes for 200 gems, once. If the second click counted too, there would be 20 boxes
        // and 600 gems.
        Assert.Equal((10L, 800d), (Root.LootBoxes.Owned, Root.Gems.Value));
    }

    [Fact]
    public void However_often_somebody_clicks_in_a_row_he_buys_one_thing_for_seeds()
    {
        FinishTutorial();
        Fill(0);
        Records.Seeds.Data!.Set(5000d);
        Open(Page.Shop);
        Click("Shop/Toggles/shop_seeds");
        Test.Point("Shop/Rows/shop_seeds/Item_1/Buy");
        // The next grade comes up in its place, at ten times the price. The second click comes before the first has bought anything.
        foreach (var wait in new[] { 0.05, 0.42, 0.25, 1 })
        {
            Test.Press(Key.MouseLeft);
            Test.Seconds(wait);
            // The range allows for a first click that hasn't bought yet, and for its price of 100.
            // A second purchase would cost 1000 and fall far below it.
            Assert.InRange(Value(Records.Seeds), 4900, 5000);
        }
        // After a full second of rest the press counts again, and the next grade is paid: 4900 -
        // 1000 = 3900.
        Test.Press(Key.MouseLeft);
        Test.Seconds(0.5);
        Assert.Equal(3900, Value(Records.Seeds));
    }

    [Fact]
    public void A_double_click_that_puts_a_box_away_buys_no_other()
    {
        FinishTutorial();
        for (var bed = 0; bed < 9; bed++)
            Fill(bed);
        Root.Gems.Set(1000d);
        Open(Page.Crops);
        // The third card sells the golden box, at 60 gems each. Its button is pointed at once, and
        // all presses fall on that spot.
        var golden = Test.Find("Crops").GetAllBelow<ItemShop>()[2].Button!.Rect;
        Test.Point(Canvas.ToWindow(golden, golden.Local.Center));
        // He opens one, puts it away, clicks once more, and later again.
        foreach (var (wait, gems) in new[] { (1.5, 940d), (0.3, 940), (1, 940), (1, 880) })
        {
            Test.Press(Key.MouseLeft);
            Test.Seconds(wait);
            // 940 after the first press, which buys. The second puts the box away and the third
            // comes too soon, so both leave 940; the fourth buys again and leaves 880.
            Assert.Equal(gems, Root.Gems.Value);
        }
    }

    [Fact]
    public void The_silo_grows_once_for_a_double_click()
    {
        // Experience is added in small portions until the rank is reached, so the test doesn't
        // depend on how much each rank needs.
        while (Root.RankLevel < 6)
            CommonRecords.Experience.Data!.Increment(100);
        Root.Silos.Receive();
        Root.Gems.Set(1000d);
        Open(Page.Silo);
        Test.Click("Silo/Upgrade");
        Test.Seconds(0.2);
        Click("Silo/Upgrade");
        // One level for 10 gems. The second click comes 0.2 seconds after the first and must not
        // pay for another level.
        Assert.Equal((1L, 990d), (Root.Silos.CurrentLevel, Root.Gems.Value));
    }

    [Fact]
    public void Seeds_that_earn_more_than_what_they_buy_are_spent_only_after_a_question()
    {
        FinishTutorial();
        Fill(0);
        Records.Seeds.Data!.Set(105_000d);
        while (Bonus(Records.SeedsProfits).NextGrade!.Price.Amount < 100_000)
            Assert.True(Bonus(Records.SeedsProfits).Buy(Payer));
        // Filled up again, because the cheaper grades have used some of the seeds. Now one
        // purchase at 100,000 leaves exactly 5000.
        Records.Seeds.Data!.Set(105_000d);
        Open(Page.Shop);
        Click("Shop/Toggles/shop_seeds");
        var offer = new ShopItemData(Bonus(Records.SeedsProfits), Bonus(Records.SeedsProfits).NextGrade!);
        var before = Root.Plants.IncomeProfitGlobalMod;
        // At 2% for each seed the factor falls from 2101 to 101 when 100,000 are spent, about a
        // twentieth, and the new grade doesn't make up for that.
        Assert.True(offer.IsLoss);
        var card = Test.Find("Shop/Rows/shop_seeds").GetAllBelow<ItemShop>().Single(card => card.Price!.Text == "100k");
        Assert.False(card.IsAdvised);
        Test.Click(Canvas.ToWindow(card.Button!.Rect, card.Button.Rect.Local.Center));
        Test.Seconds(0.5);
        Assert.Equal((Page.PurchaseConfirm, 105_000d), (BehaviourBase.UI!.CurrentPage, Value(Records.Seeds)));
        // The forecast is kept before the purchase, because it is compared with what really
        // changes: the ratio of then to now must match the ratio of the income factors.
        var outlook = offer.Outlook!.Value;
        Click("PurchaseConfirm/Buy");
        Assert.Equal(5000, Value(Records.Seeds));
        Assert.Equal(outlook.Then / outlook.Now, Root.Plants.IncomeProfitGlobalMod / before, 1e-4);
    }

    [Fact]
    public void The_sun_says_what_it_has_brought_when_the_player_is_back_in_the_garden()
    {
        FinishTutorial();
        Fill(0);
        Records.Sun.Data!.Activate();
        Open(Page.Sun);
        Click("Dock/garden_quests");
        Assert.Equal(Page.Quests, BehaviourBase.UI!.CurrentPage);
        // The sun's minute ends while the quests are open. The result must not push them aside; it
        // comes up on the way back to the garden.
        Wait(61);
        Test.Seconds(1);
        Assert.Equal(Page.Quests, BehaviourBase.UI!.CurrentPage);
        Open(Page.Base);
        Assert.Equal(Page.SunResult, BehaviourBase.UI!.CurrentPage);
    }

    [Fact]
    public void Whoever_leaves_while_the_sun_shines_finds_it_shining()
    {
        FinishTutorial();
        Fill(0);
        Records.Sun.Data!.Activate();
        Open(Page.Sun);
        Root.AddGold(100);
        Leave(10);
        Test.Seconds(1);
        Assert.True(Scenes.First<WindowSun>()!.Left.IsActive);
        // Ten seconds away and sixty here go past the minute. The 100 gold earned before leaving
        // must still be in the sun's account.
        Wait(60);
        Test.Seconds(2);
        Assert.Equal((Page.SunResult, 100d), (BehaviourBase.UI!.CurrentPage, Root.SunProfits));
    }

    [Fact]
    public void Boxes_are_counted_on_their_button_until_they_are_opened()
    {
        FinishTutorial();
        Root.LootBoxes.AddLootBoxes(2);
        // Looking at the collection opens no box, so the mark on the button must still be visible
        // afterwards.
        Click("Dock/garden_plants");
        Open(Page.Base);
        Assert.Equal(1, Scenes.First<WindowTopRight>()!.Crops.Notification.Get<CanvasGroup>()!.Alpha);
    }

    [Fact]
    public void A_level_that_opens_a_plant_says_so()
    {
        while (Root.RankLevel < 2)
            CommonRecords.Experience.Data!.Increment(25);
        Assert.True(Plant(0, 1).Unlocked);
        // Single also proves that the news comes once, and not again with each portion of
        // experience.
        Assert.Equal("A new plant!", Scenes.All<ItemPopup>().Single().Text.Text);
    }

    [Fact]
    public void A_bed_counts_the_plants_that_the_shop_brings()
    {
        Fill(6, 3);
        Buy("pBonus.slot.delivery.6");
        // Three plants were there and the delivery brings ten. The bed is found by having a plant,
        // which is why no other may be filled here.
        Assert.Equal("13", Scenes.All<ItemSlot>().Single(static bed => bed.DataPlant is not null).PlantsLabel.Text);
    }

    [Fact]
    public void Nobody_pays_for_hours_in_which_nothing_is_earned()
    {
        Fill(0);
        Root.Gems.Set(1000d);
        var day = new ShopItemData(ReferenceType.TimeWarps.GetData<DataTimeWarp>(ShopTable.Week)!);
        // Without the gardener no bed earns by itself, so the purchase is refused and costs
        // nothing. With him the same offer takes 700 gems.
        Assert.False(day.Buy(Payer, confirmed: true));
        Assert.Equal(1000, Root.Gems.Value);
        Buy(Gardener);
        Assert.True(day.Buy(Payer, confirmed: true));
        Assert.Equal(300, Root.Gems.Value);
        // What was bought lies ready on the bed. The first call takes all of it, so the second
        // gives 0.
        Assert.True(Bed(0).CollectReadyIncome() > 0);
        Assert.Equal(0, Bed(0).CollectReadyIncome());
    }

    [Fact]
    public void Whoever_would_rather_have_another_quest_is_paid_for_the_one_that_he_has_done()
    {
        FinishTutorial();
        Root.QuestsCheck(Payer);
        Open(Page.Quests);
        var quest = Root.Quests.At(0)!;
        ((ReferenceQuestResource)quest.Reference!).Resource.GetData<DataResource>()!.Increment(quest.Amount);
        // Read only after the watched resource was raised, so that this increment can't be
        // mistaken for the reward.
        var before = Root.Gems.Value;
        Click("Quests/Places/ItemQuest/quests_other");
        Assert.Equal(QuestState.Collected, quest.State);
        Assert.NotEqual(before, Root.Gems.Value);
    }

    [Theory]
    [InlineData(Page.SunResult, Page.Base)]
    [InlineData(Page.SiloReceived, Page.Base)]
    [InlineData(Page.SiloCollect, Page.Base)]
    [InlineData(Page.IdleResult, Page.Base)]
    [InlineData(Page.AdsError, Page.Base)]
    [InlineData(Page.Market, Page.Base)]
    [InlineData(Page.NextSeason, Page.NextSeasonBonus)]
    public void Enter_goes_on_where_nothing_is_asked_for(Page page, Page next)
    {
        FinishTutorial();
        Open(page);
        Press(Key.Enter);
        Assert.Equal(next, BehaviourBase.UI!.CurrentPage);
    }

    [Fact]
    public void Enter_takes_what_is_there_and_begins_neither_a_film_nor_a_season()
    {
        FinishTutorial();
        foreach (var page in (Page[])[Page.BonusSun, Page.BonusCloud, Page.Chain])
        {
            Open(page);
            Press(Key.Enter);
            // A film would hear it instead of the card.
            Press(Key.Escape);
            Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
        }

        Open(Page.DailyBonus);
        Press(Key.Enter);
        // The day's first gift is 5 gems on top of the 10 at the start.
        Assert.Equal(15, Root.Gems.Value);

        Root.LootBoxes.AddLootBoxes(1);
        Open(Page.Crops);
        Click("Crops/ItemShop/Buy");
        Test.Seconds(1);
        Press(Key.Enter);
        Assert.Equal((Page.Crops, false), (BehaviourBase.UI!.CurrentPage, Test.Find("Crops").Descendant("Opened")!.Active));

        for (var bed = 0; bed < 6; bed++)
            Fill(bed);
        // With six beds, the waiting time over and enough gold the harvest could begin. So the
        // page stays because Enter doesn't start it, not because something is missing.
        Wait(31 * 60);
        Root.AddGold(1e10);
        Open(Page.Market);
        Press(Key.Enter);
        Assert.Equal((Page.Market, false), (BehaviourBase.UI!.CurrentPage, Root.HarvestModeEnabled));
    }

    [Fact]
    public void Escape_leaves_a_window_also_while_the_first_hints_are_given()
    {
        Open(Page.Settings);
        Test.Press(Key.Escape);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
    }

    [Fact]
    public void A_box_is_worth_its_piece_though_nobody_watches_it_open()
    {
        Root.LootBoxes.AddLootBoxes(1);
        Open(Page.Crops);
        var before = Pieces;
        Click("Crops/ItemShop/Buy");
        Assert.True(Test.Find("Crops/Opened").Active);
        // A box gives either a new piece or 3 gems for a duplicate. Dividing the gems above 10 by
        // 3 makes both cases count as one.
        Assert.Equal((0L, 1d), (Root.LootBoxes.Owned, Pieces - before + (Root.Gems.Value - 10) / 3));
        Open(Page.Base);
        Open(Page.Crops);
        // The price is still the first one: a box that was given doesn't make the next one dearer.
        Assert.Equal(1000, Root.LootBoxes.CurrentPrice);
    }

    [Fact]
    public void The_market_turns_the_season_into_seeds()
    {
        FinishTutorial();
        for (var bed = 0; bed < 6; bed++)
            Fill(bed);
        Wait(31 * 60);
        // Worth no seed yet: the market wouldn't take it.
        Open(Page.Market);
        Click("Market/market_button_toMarket");
        // The click only leads back to the garden, and no harvest begins.
        Assert.Equal((Page.Base, false), (BehaviourBase.UI!.CurrentPage, Root.HarvestModeEnabled));

        // The sun is started before the harvest, so that its minute ends after the season and its
        // gold could wrongly slip into the new one.
        Records.Sun.Data!.Activate();
        Root.AddGold(1e10);
        Open(Page.Market);
        Click("Market/market_button_toMarket");
        Assert.True(Root.HarvestModeEnabled);
        // Whoever touches anything but the beds goes on with the harvest.
        foreach (var other in (string[])["Tractor", "Sun/Sun", "Hud/Level"])
            Click(other);
        Assert.Equal(Page.Harvest, BehaviourBase.UI!.CurrentPage);
        // The taps go round the six beds until the page changes; the limit of 100 keeps a harvest
        // without an end from hanging the test.
        for (var taps = 0; taps < 100 && BehaviourBase.UI!.CurrentPage != Page.NextSeason; taps++)
            Click($"Slot_{taps % 6}");
        // What the sun has brought until it sets is gone too.
        Wait(61);
        Test.Seconds(2);
        Click("NextSeason/season_next");
        Assert.Equal((false, 0d, 1d), (Root.HarvestModeEnabled, Root.Gold.Value, Value(Records.Market)));
        Assert.True(Value(Records.Seeds) > 10);
        Assert.Equal(Page.NextSeasonBonus, BehaviourBase.UI!.CurrentPage);
        // The page of the bonus goes away by itself within these eight seconds.
        Test.Seconds(8);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
        // All beds say again what they cost.
        Assert.All(Scenes.All<ItemSlot>(), static bed => Assert.True(bed.EmptyGO.IsActive));
    }

    [Fact]
    public void The_market_warns_of_gold_that_nobody_has_picked()
    {
        FinishTutorial();
        for (var bed = 0; bed < 6; bed++)
            Fill(bed);
        Root.AddGold(1e10);
        // There is more than one such window, and this one is still inactive before its page
        // opens, so the search includes inactive ones and picks by NextSeason.
        var market = Scenes.All<WindowMarket>(alsoInactive: true).Single(static market => !market.NextSeason);
        Open(Page.Market);
        Assert.False(market.Unpicked!.Object.Active);
        Open(Page.Base);
        // Gold that lies on the bed and isn't yet earned. The warning appears because of it and
        // names the seeds that it would bring.
        Bed(0).AddAdditionalProfit(1e12);
        Open(Page.Market);
        Assert.True(market.Unpicked.Object.Active);
        Assert.Contains("141 seeds", market.Unpicked.Text);
    }

    [Fact]
    public void Each_day_brings_one_gift()
    {
        Open(Page.DailyBonus);
        Click("Daily/daily_button_claim");
        Click("Daily/daily_button_claim");
        // The second click on the same day changes nothing: the counter stays at 1 and the gems at
        // 10 + 5.
        Assert.Equal((1, 15d), (Records.Daily.Data!.Counter, Root.Gems.Value));
        // Twenty-one hours are enough for the next gift, which opens a plant.
        Wait(21 * 3600);
        Open(Page.Base);
        Open(Page.DailyBonus);
        Click("Daily/daily_button_claim");
        Assert.True(Plant(0, 5).Unlocked);
    }

    [Fact]
    public void A_button_rests_until_its_film_is_there()
    {
        Open(Page.Chain);
        var button = Test.Find("Chain/chain_button_next").Get<Button>()!;
        Assert.True(button.Interactable);
        // Updating the requirement starts the wait for the next film without showing one. The
        // button rests meanwhile and answers again after 61 seconds.
        Root.Chain.Reference!.ADSPrice.Requirement.Update(Payer);
        Test.Seconds(0.5);
        Assert.False(button.Interactable);
        Wait(61);
        Test.Seconds(0.5);
        Assert.True(button.Interactable);
    }

    [Fact]
    public void Nine_quests_bring_the_rainbow()
    {
        Open(Page.Quests);
        Records.RainbowQuests.Data!.Set(8);
        Click("Quests/quests_rainbow_start");
        // Eight quests aren't enough. With nine the same button starts the rainbow and sets the
        // count back to 0.
        Assert.False(Records.Rainbow.Data!.IsRunning);
        Records.RainbowQuests.Data!.Set(9);
        Click("Quests/quests_rainbow_start");
        Assert.Equal((true, 0L), (Records.Rainbow.Data!.IsRunning, Records.RainbowQuests.Data!.Value));
    }

    /// <summary>
    /// Counts four pieces for each level gained from -1, which holds for the first levels, and adds
    /// the loose ones: level 0 with one piece makes 4 + 1 = 5, and a closed plant counts only what
    /// was found.
    /// </summary>
    static double Pieces => Root.Plants.Items.Cast<DataPlant>().Sum(static plant => plant.PartsFound + 4 * (plant.Level + 1));

    static void FinishTutorial()
    {
        while (!Root.TutorialCompleted)
            Root.Tutorial.IncrementStep();
    }

    void Open(Page page)
    {
        StaticType.UI.Reaction(Message.RequestPage, page);
        Test.Seconds(0.5);
    }

    void Press(Key key)
    {
        Test.Press(key);
        Test.Seconds(0.5);
    }

    void Click(string path)
    {
        Test.Click(path);
        Test.Seconds(0.5);
    }
}
