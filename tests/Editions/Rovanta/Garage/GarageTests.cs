/*
 * Tests prices, purchases and paints, partly on the records themselves and partly by clicks in the
 * windows. The constructor calls Start, so a test begins in a new game that has run for 3 s. A
 * test that restarts the game must call Start again before it reads anything. Payer, Garage and
 * Unit look their objects up at each use and so follow such a restart.
 */
namespace Fairground.Rovanta.Tests;

public sealed class GarageTests : IDisposable
{
    readonly TestGame test = new();

    public GarageTests() => Start();

    static IPayer Payer => BehaviourBase.Payer!;

    static DataUnitsRovanta Garage => Records.Garage.Data!;

    public void Dispose() => test.Dispose();

    [Fact]
    public void Each_vehicle_of_a_rarity_costs_more_than_the_last_and_is_there_the_next_day()
    {
        Assert.Equal((250, 1200), (PriceOf(0), PriceOf(1)));
        Assert.Equal(250, Garage.MostChip!.GetAmount(Payer));
        // A new player cannot pay the 250, so the purchase is refused.
        Assert.False(Unit("minnow").Buy(Garage.PriceByRare[0], Payer));

        CommonRecords.Money.Data!.Set(600);
        Assert.True(Unit("minnow").Buy(Garage.PriceByRare[0], Payer));
        // 600 - 250 leaves 350, and the next vehicle of rarity 0 happens to cost 350 as well: the
        // two equal numbers are different things.
        Assert.Equal((350, 350), (CommonRecords.Money.Data!.Value, PriceOf(0)));
        Garage.Current = Unit("minnow");
        Unit("minnow").Colors.Current = (DataColorRovanta)Unit("minnow").Colors.Items[2];
        Unit("rocket").IncrementAds();

        test.Restart();
        Start();
        Assert.Equal(("units.minnow", 2, 350), (Garage.Current!.ReferenceId, ColorOf(Garage.Current), PriceOf(0)));
        Assert.True(Unit("pebble").Bought);
        // One film was counted before the restart and three follow here. The rocket is bought only
        // with the fourth, so the first must have been saved.
        for (var i = 0; i < 3; i++)
        {
            Assert.False(Unit("rocket").Bought);
            Unit("rocket").IncrementAds();
        }
        Assert.True(Unit("rocket").Bought);
    }

    [Fact]
    public void A_double_click_on_the_way_into_the_garage_buys_nothing_there()
    {
        CommonRecords.Money.Data!.Set(600);
        StaticType.UI.Reaction(Message.ToBattle);
        test.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Result, Records.Levels.Data!.CurrentLevel, Scenes.First<LevelRovanta>());
        test.Seconds(1);
        // Read only now, when the result page has been open for a second, so that the fare is
        // already in it.
        var money = CommonRecords.Money.Data.Value;
        test.Click("Result/menu_garage");
        test.Seconds(0.3);
        // Pressed again at the same spot 0.3 s after the click. The garage's buy button lies there
        // by now, as the later press shows, which does buy for 250.
        test.Press(Key.MouseLeft);
        test.Seconds(5);
        Assert.Equal((Page.Shop, money), (BehaviourBase.UI!.CurrentPage, CommonRecords.Money.Data.Value));
        test.Press(Key.MouseLeft);
        test.Seconds(5);
        Assert.Equal(money - 250, CommonRecords.Money.Data.Value);
    }

    [Fact]
    public void Whoever_clicks_on_while_one_is_drawn_buys_no_other()
    {
        CommonRecords.Money.Data!.Set(2000);
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        test.Seconds(1);
        // Twenty clicks 0.3 s apart last 6 s, yet only the first may cost anything: 2000 - 250 =
        // 1750. After half a second more without a click the next purchase goes through at 350 and
        // leaves 1400.
        for (var click = 0; click < 20; click++)
        {
            test.Click("Garage/Buy");
            test.Seconds(0.3);
        }
        Assert.Equal(1750, CommonRecords.Money.Data.Value);
        test.Seconds(0.5);
        test.Click("Garage/Buy");
        test.Seconds(5);
        Assert.Equal(1400, CommonRecords.Money.Data.Value);
    }

    [Fact]
    public void Whoever_has_everything_is_asked_the_first_price()
    {
        // ToList ends the query before the first unit is changed, so that SetBought does not run
        // in the midst of it.
        foreach (var unit in Garage.Known.Where(unit => unit.Reference!.Page == PageUnlock.Buy).ToList())
            unit.SetBought(true);
        Assert.False(Garage.ReadyToBuy);
        // With nothing left for sale, rarity 0 asks 1200 like rarity 1, and no longer the 250 of a
        // new game.
        Assert.Equal((1200, 1200, 1_000_000), (PriceOf(0), PriceOf(1), PriceOf(2)));
    }

    [Fact]
    public void All_paints_are_free_for_whoever_has_bought_the_game_free_of_ads()
    {
        var colors = Unit("shoal").Colors.Items.Cast<DataColorRovanta>().ToList();
        Assert.Equal([true, false, false, false], colors.Select(color => color.Available));
        colors[1].Buy();
        // Buying a paint also puts it on: its index 1 becomes the current one.
        Assert.Equal((1, true), (ColorOf(Unit("shoal")), colors[1].Available));
        Records.RemoveAds.Data!.Final(Payer, null);
        // The same colour objects are asked again, and the two that were never bought have become
        // available too.
        Assert.All(colors, color => Assert.True(color.Available));
    }

    [Fact]
    public void The_traffic_finds_the_paints_of_its_models_and_none_is_the_players_yellow()
    {
        foreach (var model in (string[])["commuter", "sprout", "parcel", "rancher", "shoal", "whisk", "minnow", "tiller"])
        {
            var colors = Garage.GetByModel(model)!.Colors.Items.Cast<DataColorRovanta>();
            Assert.DoesNotContain(colors, color => color.Reference!.Color == Color.Hex(Paints.Yellow));
        }
        // A model that drives in the traffic but is not sold gives null, so callers must be ready
        // for that.
        Assert.Null(Garage.GetByModel("bus"));
    }

    static DataUnitRovanta Unit(string model) => Garage.GetByModel(model)!;

    static double PriceOf(long rarity) => Garage.PriceByRare[rarity].GetAmount(Payer);

    /// <summary>
    /// Gives the place of the current paint in the list, or -1 if it is not among the items.
    /// </summary>
    static int ColorOf(DataUnitRovanta unit) => unit.Colors.Items.ToList().IndexOf(unit.Colors.Current!);

    void Start()
    {
        test.Play(new Rovanta());
        test.Seconds(3);
    }
}
