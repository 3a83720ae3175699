/*
 * Tests the windows of garage, result, crash and rating by clicks and messages, together with the
 * records behind them. The constructor starts a game and lets it run for 3 s, so the tests begin
 * on the main page. Open, Click and WatchFilm wait after they act, because pages and purchases
 * take time. Tests about haste therefore call the game directly instead. Arrive and Fail set up
 * the end of a run without driving it.
 */
namespace Fairground.Rovanta.Tests;

public sealed class WindowTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public WindowTests()
    {
        game.Play(new Rovanta());
        game.Seconds(3);
    }

    static DataResource Money => CommonRecords.Money.Data!;

    static DataUnitsRovanta Garage => Records.Garage.Data!;

    static Page Page => BehaviourBase.UI!.CurrentPage;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_draw_buys_one_of_the_page_and_who_leaves_in_its_midst_keeps_his_money()
    {
        Money.Set(300);
        Open(Page.Shop);
        game.Click("Garage/Buy");
        game.Seconds(0.5);
        // All 17 are still for sale half a second into the draw.
        Assert.Equal(8, Garage.Known.Count(DataUnitsRovanta.IsForSale) - 9);
        Assert.False(game.Find("Garage/Buy").Get<Button>()!.Interactable);
        game.Press(Key.Escape);
        game.Seconds(4);
        // Leaving before the draw is over ends with the full 300 and no vehicle.
        Assert.Equal((Page.Base, 300), (Page, Money.Value));

        Open(Page.Shop);
        Click("Garage/Buy");
        game.Seconds(4);
        var bought = Assert.Single(Garage.Known, unit => unit is { Bought: true, Reference.IsDefault: false });
        // 300 - 250 leaves 50, and the vehicle is of rarity 0, the one that this page sells.
        Assert.Equal((50, 0), (Money.Value, bought.Reference!.Rare));
        Assert.Same(bought, Garage.Current);
        Assert.Equal("350", game.Find("Garage").GetBelow<WindowGarageRovanta>()!.Price!.Text);

        Click("Garage/[ItemUnit] units.pebble");
        Assert.Equal("units.pebble", Garage.Current!.ReferenceId);
        // A click on a vehicle that is not yet bought leaves the current one as it is.
        Click($"Garage/[ItemUnit] {Garage.Known.First(DataUnitsRovanta.IsForSale).ReferenceId}");
        Assert.Equal("units.pebble", Garage.Current!.ReferenceId);
    }

    [Fact]
    public void A_swipe_or_the_wheel_leads_to_the_next_page_of_the_garage()
    {
        Open(Page.Shop);
        Assert.Equal((0, "250"), PageAndPrice());
        game.Drag("Garage/View", new System.Numerics.Vector2(-160, 0));
        game.Seconds(1);
        Assert.Equal((1, "1,200"), PageAndPrice());
        game.Point("Garage/View");
        game.Scroll(-1);
        game.Seconds(1);
        Assert.Equal(2, PageAndPrice().Page);
        // The third page has no price to pay, so its buy button is hidden.
        Assert.False(game.Find("Garage").Descendant("Buy")!.IsActive);
        game.Drag("Garage/View", new System.Numerics.Vector2(160, 0));
        game.Seconds(1);
        Assert.Equal((1, "1,200"), PageAndPrice());

        // Whoever comes back finds the vehicle that he drives.
        Open(Page.Base);
        // Not done with Open, which would wait a second: the right page must be there after a
        // single frame, without turning to it.
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        game.Frames(1);
        Assert.Equal((0, "250"), PageAndPrice());

        (double Page, string Price) PageAndPrice() =>
            (Math.Round(2 * Scenes.First<PageView>()!.View.Position.X, 2), Scenes.First<WindowGarageRovanta>()!.Price!.Text);
    }

    [Fact]
    public void Nobody_buys_on_a_page_that_he_has_only_just_turned_to()
    {
        Money.Set(5000);
        Open(Page.Shop);
        game.Click("Garage/Buy");
        // The page is turned right after the click, before the draw can end. Nothing may be sold
        // then, neither from the old page nor from the new one.
        game.Find("Garage/Bullets").ChildAt(1).Get<Toggle>()!.IsOn = true;
        game.Seconds(4);
        Assert.Equal(5000, Money.Value);
    }

    [Fact]
    public void Whoever_leaves_as_he_presses_the_button_can_buy_the_next_time()
    {
        Money.Set(300);
        Open(Page.Shop);
        game.Click("Garage/Buy");
        // Leaves without waiting after the click. What the click has set going must not keep the
        // button locked on the next visit.
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Seconds(2);
        Assert.Equal(300, Money.Value);
        Open(Page.Shop);
        Click("Garage/Buy");
        game.Seconds(4);
        Assert.Equal(50, Money.Value);
    }

    [Fact]
    public void Films_unlock_vehicles_and_paints()
    {
        Open(Page.Shop);
        game.Find("Garage/Bullets").ChildAt(2).Get<Toggle>()!.IsOn = true;
        game.Seconds(1);
        // The label counts down X4, X3, X2, X1. The fourth film unlocks the vehicle and makes it
        // the current one at once.
        for (var i = 4; i > 0; i--)
        {
            Assert.Equal($"X{i}", game.Find("Garage/[ItemUnit] units.kettle/Films").GetBelow<Label>()!.Text);
            WatchFilm("Garage/[ItemUnit] units.kettle");
        }
        Assert.Equal("units.kettle", Garage.Current!.ReferenceId);
        // Two columns, and in each every second one.
        var pots = game.Find("Garage/Paints").GetAllBelow<ItemColorRovanta>().ToList();
        game.Click(CenterOf(pots[2]));
        EndFilm();
        Assert.Equal(1, Garage.Current.Colors.Items.ToList().IndexOf(Garage.Current.Colors.Current!));
        // The vehicle in the scene must wear the new paint too, not only the record.
        Assert.Same(Garage.Current.Colors.Current!.Reference!.Material, Driver.Mine.Model!.GetBelow<MeshDrawer>()!.Material);
    }

    [Fact]
    public void A_film_brings_money_also_after_a_long_way_without_an_accident()
    {
        // Three ever longer ways are on record, and the film still brings just 100.
        foreach (var metres in (double[])[20, 200, 700])
            Records.Metres.Data!.Set(metres);
        Open(Page.Shop);
        WatchFilm("Garage/garage_money");
        Assert.Equal(100, Money.Value);
    }

    [Fact]
    public void A_result_is_paid_once_and_a_film_pays_it_twice()
    {
        // The road is kept to show later that another one has taken its place.
        var (road, fare) = (Scenes.First<LevelRovanta>()!, 100);
        Arrive(bonus: 7);
        Assert.Equal("7", Scenes.First<WindowResultRovanta>()!.BonusText.Text);
        // He has it already, and still reads of the road that lies behind him.
        Assert.Equal((1, fare + 7), (Records.Levels.Data!.Current, Money.Value));
        Assert.Equal("1", Scenes.First<PanelMainRovanta>()!.CurrentLevel!.Text);
        // Clicked twice without a pause: the level must stay at 1 and the money at 107.
        game.Click("Result/result_next");
        game.Click("Result/result_next");
        game.Seconds(2);
        Assert.Equal((Page.Base, 1, fare + 7), (Page, Records.Levels.Data!.Current, Money.Value));
        Assert.Equal("2", Scenes.First<PanelMainRovanta>()!.CurrentLevel!.Text);
        Assert.NotSame(road, Scenes.First<LevelRovanta>());

        Money.Set(0);
        Arrive(bonus: 0);
        WatchFilm("Result/result_double");
        // The second fare is 101, so the film makes it 202. It also leads on to the main page,
        // without a click on the next button.
        Assert.Equal((Page.Base, 2, 2 * 101), (Page, Records.Levels.Data!.Current, Money.Value));
    }

    [Fact]
    public void Only_who_was_past_the_middle_may_go_on_for_a_film()
    {
        // At 0.505 there is no offer yet, at 0.52 there is one.
        Fail(0.505f);
        Assert.False(game.Find("Fail").Descendant("Offer")!.IsActive);
        game.Press(Key.Space);
        game.Seconds(1);
        // Without an offer the space key leads home, and the display of the run has faded out.
        Assert.Equal((Page.Base, 0), (Page, game.Find("PanelMain/Run").Get<CanvasGroup>()!.Alpha));

        Records.RunsEnded.Data!.Set(2);
        Fail(0.52f);
        WatchFilm("Fail/fail_go_on");
        // Going on for a film sets the count of ended runs from 2 back to 0.
        Assert.Equal((Page.GameMode, 0), (Page, Records.RunsEnded.Data!.Value));
    }

    [Fact]
    public void Ads_come_every_few_runs_but_not_to_newcomers()
    {
        Assert.Equal(0, AdsIn(runs: 9));
        Records.Levels.Data!.Current = 5;
        Assert.Equal(2, AdsIn(runs: 9));
    }

    [Fact]
    public void He_is_asked_for_a_rating_at_home_and_never_on_the_road()
    {
        Records.Levels.Data!.Current = 25;
        // The victory at level 25 calls for the question, but the player sets off a second later.
        // It has to wait through the 5 s on the road, and appears when he asks for the main page.
        StaticType.UI.Reaction(Message.ToHangar, BattleResult.Victory);
        game.Seconds(1);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(5);
        Assert.Equal(Page.GameMode, Page);
        Open(Page.Base);
        Assert.Equal(Page.RateUs, Page);
    }

    int AdsIn(int runs)
    {
        var ads = 0;
        // The handler stays registered after the method returns. As it counts in the variable of
        // its own call, an earlier call does not disturb a later count.
        GameComponent.VideoAdsStarted.Add(_ => ads++);
        for (var i = 0; i < runs; i++)
        {
            StaticType.UI.Reaction(Message.RequestADS);
            game.Seconds(1);
            game.Press(Key.Escape);
            // A minute passes between two requests, so that they do not follow too closely on one
            // another.
            game.Seconds(60);
        }
        return ads;
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1000, 900)]
    public void The_paints_hang_beside_the_vehicle(int width, int height)
    {
        game.Resize(width, height);
        Open(Page.Shop);
        game.Seconds(2);
        var paints = game.Find("Garage/Paints").Rect!;
        var mine = Driver.Mine.Transform;
        var nose = mine.Position + 2 * mine.Forward;
        // The two front corners, 2 ahead of the vehicle's centre and 1 to either side. The one
        // further left on the screen must lie right of the paints and still in the left half of
        // the window.
        System.Numerics.Vector3[] corners = [nose - mine.Right, nose + mine.Right];
        var left = corners.Min(static corner => BehaviourBase.MainCamera!.Camera.ToScreen(corner).X);
        Assert.InRange(left, Canvas.ToWindow(paints, new(paints.Local.Right, 0)).X, width / 2);
    }

    [Fact]
    public void A_vehicle_that_brakes_stays_in_the_window()
    {
        game.Hold(Key.Space);
        game.Seconds(5);
        game.Release(Key.Space);
        // Looks ten times within the first second of braking, when the camera could run ahead. The
        // vehicle's rear must stay between 20 and 200 of the window's 720 pixels.
        for (var tenth = 0; tenth < 10; tenth++)
        {
            game.Seconds(0.1);
            var bumper = Driver.Mine.Transform.Position - 2 * Driver.Mine.Transform.Forward;
            Assert.InRange(BehaviourBase.MainCamera!.Camera.ToScreen(bumper).Y, 20, 200);
        }
    }

    void Open(Page page, params object?[] more)
    {
        StaticType.UI.Reaction(Message.RequestPage, [page, .. more]);
        game.Seconds(1);
    }

    /// <summary>
    /// The bonus is added before the result page opens, because it is paid together with the fare
    /// by then. The vehicle is stopped so that it does not arrive a second time by itself.
    /// </summary>
    void Arrive(double bonus)
    {
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(0.5);
        var road = Scenes.First<LevelRovanta>()!;
        road.AddBonus(bonus);
        Driver.Mine.CanMove = false;
        Open(Page.Result, Records.Levels.Data!.CurrentLevel, road);
        game.Seconds(1);
    }

    void Fail(float part)
    {
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(0.5);
        Driver.Mine.CanMove = false;
        Open(Page.Fail, part);
    }

    void Click(string path)
    {
        game.Click(path);
        game.Seconds(1);
    }

    void WatchFilm(string button)
    {
        game.Click(button);
        EndFilm();
    }

    /// <summary>
    /// After 10 s the film can be left with its button. The seconds that follow give the reward
    /// time to arrive before a test reads it.
    /// </summary>
    void EndFilm()
    {
        game.Seconds(10);
        Click("Advertisement/Go on");
        game.Seconds(1);
    }

    static System.Numerics.Vector2 CenterOf(UIBase item) => Canvas.ToWindow(item.Rect, item.Rect.Local.Center);
}
