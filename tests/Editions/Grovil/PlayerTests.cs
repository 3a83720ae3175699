/*
 * Plays through the real windows by clicking paths and letting time run, and reads the game's
 * state to decide what to click next. The tutorial test repeats Follow until the step changes;
 * Follow does what the step asks for, or falls back on Work, which earns and spends gold. The
 * clicks that lead from the garden to another page go through Visit, which first closes whatever
 * is open. The other tests follow single stretches: a hint, a night away and a minute of sun.
 */
namespace Fairground.Grovil.Tests;

/// <summary>What somebody lives through who has nothing but the pointer.</summary>
public sealed class PlayerTests : Garden
{
    const string Gardener = "pBonus.automation.0";

    /// <summary>So often at most he does something before a step is over.</summary>
    const int Patience = 600;

    [Fact]
    public void Each_step_of_the_tutorial_can_be_followed()
    {
        while (Root.Tutorial.CurrentStep is not null)
        {
            // By then the hint is there, and what it speaks of.
            Test.Seconds(3);
            var step = Root.Tutorial.Step;
            // The step is kept in a variable because a click can move the tutorial on. The loop
            // ends as soon as the two differ, and the outer loop waits for the next hint.
            for (var tries = 0; Root.Tutorial.Step == step; tries++)
            {
                Assert.True(tries < Patience, $"Step {step} has no end: page {Page}, {Root.OpenedSlots} beds, {Root.Gold.Value} gold.");
                Follow((int)step);
            }
        }
        Assert.True(Root.TutorialCompleted);
    }

    [Fact]
    public void Nobody_speaks_of_new_beds_while_plants_are_added()
    {
        while (Root.Tutorial.Step < 6)
            Root.Tutorial.IncrementStep();
        Fill(0);
        Root.Gold.Set(1000d);
        Test.Seconds(4);
        // The hint is judged by its alpha: the window stays, and only its visibility changes with
        // the page. The four seconds around each reading leave time for fading.
        var hint = Scenes.First<WindowTutorial>()!.View.Get<CanvasGroup>()!;
        Assert.Equal(1, hint.Alpha);
        Click("Modes/Mode", 4);
        Assert.Equal((Page.Plant, 0), (Page, hint.Alpha));
        Click("Modes/Mode", 4);
        Assert.Equal((Page.Base, 1), (Page, hint.Alpha));
    }

    [Fact]
    public void After_a_night_he_is_told_once_what_it_has_brought()
    {
        while (!Root.TutorialCompleted)
            Root.Tutorial.IncrementStep();
        Fill(0, 10);
        Buy(Gardener);
        StaticType.UI.Reaction(Message.SiloReceived);
        Test.Seconds(2);
        Leave(8 * 3600);
        Test.Seconds(4);
        Assert.Equal(Page.IdleResult, Page);
        // A film doubles it, and then the same button leads into the garden.
        Click("IdleResult/idleResult_double", 6);
        Click("Go on", 4);
        Click("IdleResult/idleResult_double", 2);
        Assert.Equal(Page.Base, Page);
        Click("Slot_0", 2);
        // Ten plants earn 10 a second: 8 * 3600 * 10 = 288,000, doubled 576,000. The one percent
        // above it leaves room for what grows while the test clicks.
        Assert.InRange(Root.Gold.Value, 2 * 8 * 3600 * 10, 2 * 8 * 3600 * 10 * 1.01);

        var gold = Root.Gold.Value;
        // Five seconds away are too short for a result page, and the gold must be the same to the
        // last piece.
        Leave(5);
        Test.Seconds(4);
        Assert.Equal(Page.Base, Page);
        Assert.Equal(gold, Root.Gold.Value);
    }

    [Fact]
    public void The_sun_shines_for_a_minute_and_says_what_it_has_brought()
    {
        while (!Root.TutorialCompleted)
            Root.Tutorial.IncrementStep();
        Fill(0, 10);
        Click("Sun/Sun", 1);
        Click("BonusSun/bonusSun_button", 6);
        Click("Go on", 2);
        Assert.Equal((Page.Sun, 20), (Page, Bed(0).IncomeValue));
        // 58 clicks of 0.97 seconds take about 56 seconds. At 20 gold a second that is some 1,125,
        // below the 1,200 of a full minute. The four seconds after them carry the game past its
        // end.
        for (var second = 0; second < 58; second++)
            Click("Slot_0", 0.97);
        Test.Seconds(4);
        Assert.Equal(Page.SunResult, Page);
        Assert.InRange(Root.SunProfits, 500, 1200);
        Click("SunResult/sunResult_button", 1);
        Assert.Equal(Page.Base, Page);
    }

    static Page Page => BehaviourBase.UI!.CurrentPage;

    void Follow(int step)
    {
        switch (step)
        {
            case 2:
                Click("Modes/Mode");
                break;
            case 3:
                Click("Slot_0");
                break;
            // Without the guard a click outside the plant page would open that mode instead of
            // leaving it. On other pages the step falls through to Work.
            case 4 when Page == Page.Plant:
                Click("Modes/Mode");
                break;
            case 8:
                Visit("Dock/garden_shop");
                break;
            // Until the gold reaches the gardener's price this case doesn't match, and Work goes
            // on saving.
            case 9 when Root.Gold.Value >= Bonus(Gardener).NextGrade!.Price.Amount:
                BuyCheapest();
                break;
            case 10:
                Visit("Cloud/Button");
                break;
            case 12:
                Visit("Sun/Sun");
                break;
            case 15:
                Visit("Modes/garden_market");
                break;
            case 16 or 17:
                BringHarvest();
                break;
            default:
                Work();
                break;
        }
    }

    /// <summary>Picks what is ripe, and spends half of it on more.</summary>
    void Work()
    {
        GoHome();
        // The more beds are open, the longer he waits: 5 seconds with one or two, 60 with three or
        // four, 600 from five on. That keeps the number of tries below Patience.
        Wait(Root.OpenedSlots switch { < 3 => 5, < 5 => 60, _ => 600 });
        foreach (var bed in Root.Slots.Beds)
        {
            // The group of a bed is also the number in its path, so group 2 is clicked as Slot_2.
            var number = (int)bed.Reference!.Group;
            if (bed.IsFilled)
                Click($"Slot_{number}", 0.12);
            else if (bed.State == SlotState.Enabled && bed.AddSeedsPrice(Payer, 1) <= Root.Gold.Value)
                Plant(number);
        }
        // As long as he saves for his gardener he spends nothing.
        if (Root.Tutorial.Step > 9 && Root.Slots.Planted.Any(bed => bed.AddSeedsPrice(Payer, 1) < Root.Gold.Value / 10))
            AddPlants();
        if (Root.Tutorial.Step > 9 && Root.Bonuses.ShopList.First(static offer => offer.ResourceID == CommonRecords.Gold).EnoughMoney)
            BuyCheapest();
    }

    void BuyCheapest()
    {
        Visit("Dock/garden_shop");
        Click("Shop/Item_0/Buy");
        GoHome();
    }

    void Plant(int bed)
    {
        Click($"Slot_{bed}", 1);
        Click("PickPlant/ItemPickPlant", 1);
    }

    /// <summary>
    /// The first click on the mode button turns taps into planting, and the last one turns it back;
    /// without that the next taps in Work would plant instead of picking. The last bed comes first,
    /// with ten taps at most and while a plant costs less than a tenth of the gold: with 1000 gold,
    /// 99 is paid and 100 isn't.
    /// </summary>
    void AddPlants()
    {
        Click("Modes/Mode");
        foreach (var bed in Root.Slots.Planted.Reverse())
        {
            for (var taps = 0; taps < 10 && bed.AddSeedsPrice(Payer, 1) < Root.Gold.Value / 10; taps++)
                Click($"Slot_{bed.Reference!.Group}", 0.12);
        }
        Click("Modes/Mode");
    }

    void BringHarvest()
    {
        // The same three conditions as for a harvest in earnest: six beds, gold worth a seed, and
        // no time left until the market opens.
        if (Root.OpenedSlots < 6 || Root.CalculateSeeds() < 1 || Root.Design.TimeMarketOpens.Left > 0)
        {
            Work();
            return;
        }
        Visit("Modes/garden_market");
        Click("Market/market_button_toMarket");
        for (var taps = 0; taps < 200 && Page != Page.NextSeason; taps++)
            Click($"Slot_{taps % Root.OpenedSlots}", 0.3);
        Click("NextSeason/season_next", 9);
    }

    void Visit(string button)
    {
        GoHome();
        Click(button, 2);
    }

    void GoHome()
    {
        // What comes of itself has one button, and waits until he is there.
        while (Page != Page.Base)
        {
            // These two cards are left by buttons of their own. For the others the page's name is
            // the first part of the path, so a window has to be named like its page.
            if (Page == Page.SiloReceived)
                Click("SiloReceive/siloReceive_take", 3);
            else if (Page == Page.RateUs)
                Click("RateUs/offer_later", 1);
            else
                Click($"{Page}/Close", 1);
        }
    }

    void Click(string path, double seconds = 0.5)
    {
        Test.Click(path);
        Test.Seconds(seconds);
    }
}
