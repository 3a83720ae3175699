/*
 * Checks how beds gather income, grow faster and richer with more plants, and refuse what cannot
 * be paid. Fill plants a bed at its exact cost, Wait lets time pass in the open game, and Leave
 * restarts the game around the gap. After Leave a bed is fetched again with Bed, since the game
 * has been started anew.
 */
namespace Fairground.Grovil.Tests;

public sealed class BedTests : Garden
{
    const double Week = 7 * 86400;

    [Fact]
    public void A_bed_waits_for_the_player_until_it_has_a_gardener()
    {
        var bed = Fill(0, 3);
        Wait(5);
        Assert.Equal((3, 0), (bed.IncomeReady, bed.IncomeProgressPercent));
        Assert.Equal(3, bed.CollectReadyIncome());
        Assert.Equal((3, 3, 3), (Root.Gold.Value, Value(Records.GoldSeason), Value(Records.GoldTotal)));

        // Without a gardener the bed makes one payout of 3 and stops. With one, five seconds at a
        // two-second interval add two payouts and leave a second over: 3 + 6 = 9, halfway into the
        // next.
        Wait(3);
        Buy("pBonus.automation.0");
        Wait(5);
        Assert.Equal((9, 1.5), (bed.IncomeReady, bed.IncomePerSecond));
        Assert.Equal(0.5, bed.IncomeProgressPercent, 0.01);
        bed.CollectReadyIncome();
        Wait(1);
        Assert.Equal(3, bed.IncomeReady);

        Leave(Week);
        // The 4.02 seconds add two whole intervals to the week's 302400, so 302402 payouts of 3.
        Assert.Equal(3 * Math.Floor((Week + 4.02) / 2), Bed(0).IncomeReady);
    }

    [Theory]
    [InlineData(9, 2, 1, 0, 10)]
    [InlineData(10, 1, 1, 10, 25)]
    [InlineData(60, 0.5, 2, 50, 100)]
    [InlineData(1000, 0.125, 128, 0, 0)]
    public void Many_plants_make_a_bed_faster_and_richer(int plants, double interval, int richer, long previous, long next)
    {
        var bed = Fill(0);
        var news = 0;
        bed.OnLocalIntervalModChanged.Add(() => news++);
        bed.OnLocalProfitsModChanged.Add(() => news++);
        // Several thresholds may be crossed in this one call, yet each kind of change is told just
        // once: 60 plants give two news, one for pace and one for profit. Adding 0 tells nothing.
        bed.AddSeeds(plants - 1, Payer, direct: true);
        bed.AddSeeds(0, Payer, direct: true);
        Assert.Equal((interval, 1.0 * richer * plants, (previous, next)), (bed.IncomeInterval, bed.IncomeValue, bed.GetClosestModCount()));
        Assert.Equal((interval < 2 ? 1 : 0) + (richer > 1 ? 1 : 0), news);
        Leave(0);
        Assert.Equal((interval, 1.0 * richer * plants), (Bed(0).IncomeInterval, Bed(0).IncomeValue));
    }

    [Fact]
    public void Gifts_of_time_and_doublings_wait_in_the_beds()
    {
        var (first, second) = (Fill(0, 5), Fill(1, 2));
        Buy("pBonus.automation.1");
        Wait(6);
        Assert.Equal((5, 30), (first.IncomeReady, second.IncomeReady));
        Gives.TwoHours.Pay(Payer);
        // The first bed has no gardener, so the two hours bring it nothing. The second made 30 in
        // 6 seconds, hence 5 a second.
        Assert.Equal((5, 30 + 5 * 7200), (first.IncomeReady, second.IncomeReady));
        Root.Slots.DailyDoubleIncome();
        Root.Slots.MultiplyCurrentIncomeTemporarily(2);
        Assert.Equal((20, 120 + 20 * 7200), (first.IncomeReady, second.IncomeReady));
        Wait(0);
        Leave(0);
        // Only one of the two doublings is left after the restart: 4 × 36030 becomes 2 × 36030.
        Assert.Equal((10, 60 + 10 * 7200), (Bed(0).IncomeReady, Bed(1).IncomeReady));
    }

    [Fact]
    public void Nothing_is_planted_that_cannot_be_paid()
    {
        var bed = Bed(1);
        var plant = Root.Plants.ChoicesFor(bed)[0].ReferenceId;
        Assert.False(bed.SetPlant(plant, Payer));
        Assert.Equal((false, 0, 0), (bed.IsFilled, bed.SeedsCount, Value(Records.CropsTotal)));
        // Planting costs 250 and leaves 99, one short of the next seed's 100, so the first
        // AddSeeds must change nothing.
        Root.Gold.Increment(250 + 99);
        Assert.True(bed.SetPlant(plant, Payer));
        Assert.False(bed.SetPlant(plant, Payer));
        bed.AddSeeds(1, Payer, direct: false);
        Assert.Equal((1, 99), (bed.SeedsCount, Root.Gold.Value));
        Root.Gold.Increment(1);
        bed.AddSeeds(1, Payer, direct: false);
        Assert.Equal((2, 0, 112), (bed.SeedsCount, Root.Gold.Value, bed.AddSeedsPrice(Payer, 1)));
    }

    [Fact]
    public void A_clock_that_was_set_back_begins_the_interval_anew()
    {
        var bed = Fill(0);
        Buy("pBonus.automation.0");
        Wait(-Week);
        Gives.TwoHours.Pay(Payer);
        Wait(3);
        // One plant brings 1 every two seconds: 3600 for the gift and a single payout for the
        // three seconds after the jump.
        Assert.Equal(3600 + 1, bed.IncomeReady);
    }

    [Fact]
    public void A_clock_that_was_set_back_takes_no_gold_from_the_beds()
    {
        Fill(0);
        Buy("pBonus.automation.0");
        Leave(3600);
        Test.Seconds(2);
        var ready = Bed(0).IncomeReady;
        Leave(-Week);
        // The start after the jump takes a few seconds itself, which may add some payouts.
        Assert.InRange(Bed(0).IncomeReady, ready - 1, ready + 5);
    }

    [Fact]
    public void No_number_of_plants_is_too_large()
    {
        var bed = Fill(0);
        // The count stops at int.MaxValue instead of wrapping round, even with 5 more on top, and
        // the next seed's price is then infinite.
        bed.AddSeeds(long.MaxValue, Payer, direct: true);
        bed.AddSeeds(5, Payer, direct: true);
        Buy("pBonus.automation.0");
        Leave(100 * 365 * 86400.0);
        Assert.Equal(int.MaxValue, Bed(0).SeedsCount);
        Assert.True(double.IsFinite(Bed(0).CollectReadyIncome()) && Root.Gold.Value > 1e18);
        Assert.True(double.IsInfinity(Bed(0).AddSeedsPrice(Payer, 1)));
    }
}
