/*
 * Plays two whole seasons through the game's data, using the pointer only for the harvest and the
 * button after it. Each round of Work waits, follows the hint, picks, plants, buys and then checks
 * the balance. Every price paid goes into one running sum, so that what was earned less what was
 * paid must equal the gold in hand. Now and then Reopen leaves and comes back, and BringHarvest
 * ends the season once the market would take it.
 */
namespace Fairground.Grovil.Tests;

/// <summary>The whole game, played by somebody who picks what is ripe and buys what he can.</summary>
public sealed class StoryTests : Garden
{
    const int Seasons = 3;
    const int BedsForMarket = 6;

    /// <summary>What was paid for this season.</summary>
    double paid;

    [Fact]
    public void Seeds_carry_the_garden_into_its_third_season()
    {
        for (var season = 1; season < Seasons; season++)
        {
            // No step is -1, so the first round of a season reopens the game in any case.
            var step = -1L;
            var rounds = 0;
            while (Root.OpenedSlots < BedsForMarket || Root.CalculateSeeds() < 1 || Root.Design.TimeMarketOpens.Left > 0)
            {
                Work();
                // In the middle of each step of the tutorial, and once in each season.
                if (step != Root.Tutorial.Step || ++rounds == 100)
                    Reopen();
                // Read again after Reopen, which may itself have moved the tutorial on by a step.
                step = Root.Tutorial.Step;
                Assert.True(rounds < 20_000, $"Season {season} doesn't end: {Root.OpenedSlots} beds, {Root.Gold.Value} gold, step {step}.");
            }
            BringHarvest();
            Assert.Equal((season, 0d), (Value(Records.Market), Root.Gold.Value));
            // The gold earned in a season starts again from zero, so the sum of what was paid has
            // to do the same.
            paid = 0;
        }
        Assert.True(Value(Records.Seeds) > 1);
    }

    void Work()
    {
        Wait(Root.OpenedSlots < 2 ? 2 : 10);
        FollowHint();
        foreach (var bed in Root.Slots.Planted)
            bed.CollectReadyIncome();
        PlantBeds();
        foreach (var offer in Root.Bonuses.ShopList.Where(static offer => offer.ResourceID == CommonRecords.Gold).ToList())
        {
            // The price is read before buying, since the purchase moves the offer on to its next
            // grade.
            var price = offer.Price.GetAmount(Payer);
            if (offer.EnoughMoney && offer.IsNext && offer.Buy(Payer, confirmed: true))
                paid += price;
        }
        foreach (var bed in Root.Slots.Planted.Reverse())
        {
            // Half of it stays for the next bed.
            for (var price = bed.AddSeedsPrice(Payer, 1); price < Root.Gold.Value / 2; price = bed.AddSeedsPrice(Payer, 1))
            {
                bed.AddSeeds(1, Payer, direct: false);
                paid += price;
            }
        }
        CheckBalance();
    }

    void PlantBeds()
    {
        // At most one empty bed is tried in a round, and its price counts only if SetPlant
        // accepts.
        foreach (var bed in Root.Slots.Beds.Where(static bed => !bed.IsFilled).Take(1))
        {
            var price = bed.AddSeedsPrice(Payer, 1);
            if (bed.SetPlant(Root.Plants.ChoicesFor(bed)[0].ReferenceId, Payer))
                paid += price;
        }
    }

    void CheckBalance()
    {
        var earned = Value(Records.GoldSeason);
        Assert.True(double.IsFinite(earned) && Root.Gold.Value >= 0, $"{earned} earned, {Root.Gold.Value} left");
        // The tolerance is a millionth of what was earned, as large sums lose their last digits:
        // for 1e9 it is 1000 gold. Max keeps it above zero at the start.
        Assert.Equal(earned - paid, Root.Gold.Value, Math.Max(1, earned) * 1e-6);
    }

    void Reopen()
    {
        // Gold, beds and seeds have to be the same after a second away; the step is kept apart
        // because it may advance.
        var (before, step) = ((Root.Gold.Value, Root.OpenedSlots, Value(Records.Seeds)), Root.Tutorial.Step);
        Leave(1);
        Assert.Equal(before, (Root.Gold.Value, Root.OpenedSlots, Value(Records.Seeds)));
        // What is done already is ticked off at once.
        Assert.InRange(Root.Tutorial.Step, step, step + 1);
    }

    /// <summary>Hints that lead somewhere want the player to go there.</summary>
    void FollowHint()
    {
        if (Root.TutorialCompleted)
            return;
        var page = Root.Tutorial.Step switch
        {
            2 => Page.Plant,
            8 => Page.Shop,
            10 => Page.BonusCloud,
            12 => Page.BonusSun,
            15 => Page.Market,
            _ => Page.Base,
        };
        if (BehaviourBase.UI!.CurrentPage != page)
            StaticType.UI.Reaction(Message.RequestPage, page);
        Test.Seconds(0.4);
    }

    void BringHarvest()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.Market);
        Test.Seconds(0.5);
        Test.Click("Market/market_button_toMarket");
        // Each turn waits 0.4 seconds, so 500 of them last 200 seconds at most. Taps are held back
        // until the harvest page is there, and the remainder leads them round the open beds.
        for (var taps = 0; taps < 500 && BehaviourBase.UI!.CurrentPage != Page.NextSeason; taps++)
        {
            Test.Seconds(0.4);
            if (BehaviourBase.UI!.CurrentPage == Page.Harvest)
                Test.Click($"Slot_{taps % Root.OpenedSlots}");
        }
        Test.Seconds(0.5);
        Test.Click("NextSeason/season_next");
        Test.Seconds(8);
    }
}
