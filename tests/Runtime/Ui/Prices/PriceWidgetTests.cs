/*
 * Checks the widgets that show prices, resource balances, bonus timers, buffs and page headers by
 * running them in a test game and reading back their texts, looks and pictures. The constructor
 * starts the shop, adds the services that the widgets need and subscribes the test to UI messages,
 * which Reaction writes into one list. Most tests hand their widget to Show, which places it under
 * a canvas and runs a frame, then initialize it with a price from Costs or a balance. Time moves
 * just when a test calls Test.Frames or Test.Seconds, so what is asserted between two such calls
 * has happened at once.
 */
namespace Fairground.Runtime.Tests;

public sealed class PriceWidgetTests : Shop, ISubscriber
{
    readonly List<string> heard = [];

    public PriceWidgetTests()
    {
        Start();
        Test.Add([new Coroutines(), new ResourcesLoader(), new ItemsFactory()]);
        StaticType.UI.AddSubscriber(this);
    }

    protected override IEnumerable<ReferenceCollection> Tables
    {
        get
        {
            var resources = Resources("gems");
            // Gold gets a page and gems gets none; the counter test relies on this difference to
            // see its button appear and disappear.
            resources["resources.gold"]!.PageOnClick = Page.Shop;
            yield return resources;
            yield return new ReferenceTutorials { ["tutorials.main"] = new() { Steps = { ["steps.first"] = new() } } };
            yield return new ReferenceTimeBonuses
            {
                ["timeBonuses.speedboost"] = new()
                {
                    Settings = new() { [SettingName.Duration] = new(65, 65), [SettingName.Speed] = new(0.375f) },
                },
            };
        }
    }

    string ISubscriber.Description { get; set; } = "";

    /// <summary>
    /// Joins the message name and its parameters with spaces, so a click on the tile reads
    /// "ItemClick boat". A null parameter leaves an empty place between two spaces.
    /// </summary>
    void ISubscriber.Reaction(Message message, params object?[] parameters) => heard.Add(string.Join(" ", parameters.Prepend(message)));

    /// <summary>
    /// The fixed id and the red colour are there to be found again: the id in the view's name and
    /// in the click message, the colour in the tint of the text.
    /// </summary>
    static ReferencePriceResource Costs(double amount, string left = "", string right = "") =>
        new(CommonRecords.Gold, amount) { Id = "boat", TextLeft = left, TextRight = right, Color = Color.Hex(0xFF0000) };

    /// <summary>
    /// Each extra part gets a scene object of its own below the one that holds the component. The
    /// frame runs before the return, so whatever a test does next meets a component that has
    /// already been in the scene for a frame.
    /// </summary>
    T Show<T>(T component, params Component[] parts) where T : Component
    {
        Test.Add(new SceneObject
        {
            new Canvas(),
            new SceneObject("place") { component, parts.Select(static part => new SceneObject { part }) },
        });
        Test.Frames(1);
        return component;
    }

    /// <summary>
    /// An empty word leaves the left text switched off, which the test reads as null. A right word
    /// is a format for the amount, so "only {0}!" becomes "only 250!", and the reversed case swaps
    /// the two sides.
    /// </summary>
    [Theory]
    [InlineData("", "", false, "250", null)]
    [InlineData("Buy", "", false, "250", "Buy")]
    [InlineData("Buy", "only {0}!", false, "only 250!", "Buy")]
    [InlineData("Buy", "", true, "Buy", "250")]
    public void A_price_shows_its_amount_and_its_word(string left, string right, bool reversed, string shownRight, string? shownLeft)
    {
        var view = new ItemPriceView { TextRight = new(), TextLeft = new(), TextRightBack = new(), TextLeftBack = new() };
        Show(view, view.TextRight, view.TextLeft);
        // HideRight concerns the backgrounds: the right one goes off and the left one stays on,
        // while both texts are still filled.
        view.Initialize(Costs(250, left, right), reversed, new List<PriceViewOption> { PriceViewOption.HideRight });
        Assert.Equal((shownRight, shownLeft), (view.TextRight.Text, view.TextLeft.Object.Active ? view.TextLeft.Text : null));
        Assert.Equal(("ItemPriceView[boat]", Color.Hex(0xFF0000)), (view.Name, view.TextRight.Tint));
        Assert.Equal((false, true), (view.TextRightBack.Active, view.TextLeftBack.Active));
        // The expected line is announced before the call that logs it. An update with null must
        // leave the last amount standing, which the final assertion checks.
        Test.Expect("Error of update ItemPriceView by null IPrice for item ItemPriceView[boat]");
        view.UpdateItem(null);
        Assert.Equal(shownRight, view.TextRight.Text);
    }

    [Fact]
    public void Words_of_a_hidden_price_follow_the_language()
    {
        var texts = new Localization();
        texts.AvailableLanguages.AddRange([SystemLanguage.English, SystemLanguage.Russian]);
        texts.Deserealize(JsonHelper.FromJSON("""{ "buy": { "EN": "Buy", "RU": "Купить" } }"""));
        Test.Add([texts]);
        Test.Frames(1);
        // English is set first so that the later switch to Russian is a real change of language.
        texts.SetSystemLanguage(SystemLanguage.English);
        var view = new ItemPriceView { TextRight = new(), TextLeft = new() };
        var window = new SceneObject("window") { Active = false };
        window.Add(new SceneObject { view, new SceneObject { view.TextLeft }, new SceneObject { view.TextRight } });
        Test.Add(new SceneObject { new Canvas(), window });
        // The price is given while the window is still inactive, and the language changes before
        // it opens. The word is a key of the table, so the right translation must be there one
        // frame after the window becomes active.
        view.Initialize(Costs(250, "buy"));
        texts.SetSystemLanguage(SystemLanguage.Russian);
        window.Active = true;
        Test.Frames(1);
        Assert.Equal("Купить", view.TextLeft.Text);
    }

    [Fact]
    public void Its_letters_follow_the_button_and_a_picture_is_never_lost()
    {
        // The outlines differ so that the three looks cannot be equal to one another, and a mix-up
        // of left, right and resting look fails the test.
        var (resting, left, right) = (new TextLook { Outline = 1 }, new TextLook { Outline = 2 }, new TextLook { Outline = 3 });
        var view = new ItemPriceView
        {
            TextRight = new(),
            TextLeft = new(),
            ValutaIcon = new(),
            IconByDefault = "UI/Icons/film",
            DisabledFontAsset = resting,
            MainLeftFontAsset = left,
            MainRightFontAsset = right,
        };
        var button = new Button { Interactable = false };
        Show(view, view.TextRight, view.TextLeft, view.ValutaIcon, button);
        // The button cannot be pressed yet, so both texts take the disabled look. The price brings
        // no picture that is shown, and the default icon fills the place.
        view.Initialize(Costs(1), button);
        Assert.Equal((resting, resting, Icons.Film), (view.TextLeft.Look, view.TextRight.Look, view.ValutaIcon.Picture));
        button.Interactable = true;
        // The looks are read again here, after the button has become interactable; left and right
        // then part ways.
        view.UpdateFonts();
        // This path leads to no picture. The update that follows must keep the film instead of
        // emptying the icon.
        view.IconByDefault = "nowhere";
        view.UpdateItem(Costs(2));
        Assert.Equal((left, right, Icons.Film), (view.TextLeft.Look, view.TextRight.Look, view.ValutaIcon.Picture));
    }

    /// <summary>
    /// With one decimal, twice 0.7 is "1.4" in the second text, while the first text turns 0.7 into
    /// "0" or hides it. 1,234,567 is shortened to "1,234k", but its double is written out as
    /// 2469134.
    /// </summary>
    [Theory]
    [InlineData(0.7, true, "", "1.4")]
    [InlineData(0.7, false, "0", "1.4")]
    [InlineData(1_234_567, true, "1,234k", "2469134")]
    public void A_tile_hides_what_is_less_than_one(double amount, bool hides, string shown, string twice)
    {
        var price = Costs(amount);
        price.Round = 1;
        var tile = Show(new ItemPrice { Amount = new(), Amountx2 = new(), HideZeroAmount = hides });
        tile.Initialize(price);
        Assert.Equal((shown, twice), (tile.Amount!.Text, tile.Amountx2!.Text));
    }

    [Fact]
    public void A_tile_counts_up_to_a_multiple_and_tells_of_clicks()
    {
        var tile = new ItemPrice { Amount = new(), Amountx2 = new(), Button = new(), EnableButton = true };
        Show(tile, tile.Amount, tile.Button);
        tile.Initialize(Costs(100));
        // The amount runs from 100 towards 100 × 3 = 300. After 20 frames it must be somewhere on
        // the way, and a second later both texts have arrived.
        tile.SetExtraReward(3);
        Test.Frames(20);
        Assert.InRange(int.Parse(tile.Amount.Text), 150, 250);
        Test.Seconds(1);
        Assert.Equal(("300", "300"), (tile.Amount.Text, tile.Amountx2.Text));
        // The factor applies to the price of 100 and not to the 300 on show, so the result is 50
        // and not 150. It is there without a frame passing.
        tile.SetExtraReward(0.5f);
        Assert.Equal("50", tile.Amount.Text);
        tile.Button.Click();
        Assert.Equal("ItemClick boat", heard[^1]);
    }

    [Fact]
    public void A_counter_follows_one_resource_at_a_time_and_leads_to_its_page()
    {
        var counter = new ItemResource { Value = new(), Image = new(), Button = new() };
        counter.View = new();
        Show(counter, counter.Value, counter.Image, counter.Button, counter.View);
        // Gems has no page, so the button is hidden although the counter has one.
        counter.Initialize(Balance("gems"));
        Assert.StartsWith("RegisterResourceElements", Assert.Single(heard));
        Assert.False(counter.Button.Object.Active);
        // Initializing again moves the counter to gold. The 7 gems set next must leave no trace,
        // and 12,345 gold reads "12k".
        counter.Initialize(Balance("gold"), 0, 3);
        Balance("gems").Set(7);
        Balance("gold").Set(12_345);
        Assert.Equal(("12k", true), (counter.Value.Text, counter.Button.Object.Active));
        // Emptied so that the first entry is the one that the click causes.
        heard.Clear();
        counter.Button.Click();
        Assert.Equal("RequestPage Shop None Resources resources.gold resources.gold", heard[0]);
        ReferenceType.Tutorials.GetData<DataTutorial>("tutorials.main")!.Skip(31);
        // Emptied after the skip, so the count of zero below covers the second click alone. That
        // click runs OnClick once and sends no page request.
        heard.Clear();
        var clicks = 0;
        counter.OnClick = () => clicks++;
        counter.Button.Click();
        Assert.Equal((1, 0), (clicks, heard.Count));
    }

    [Fact]
    public void A_timer_runs_down_also_after_its_window_was_closed()
    {
        var bonus = ReferenceType.TimeBonuses.GetData<DataTimeBonus>("timeBonuses.speedboost")!;
        var timer = Show(new UIBonusTimer { TextTimer = new() { Text = "Faster" } });
        // Until the bonus is active the timer keeps the text that it was made with, and it returns
        // to it after Send.
        Assert.Equal("Faster", timer.TextTimer!.Text);
        bonus.Activate();
        Assert.Equal("01:05", timer.TextTimer.Text);
        // Time passes for the bonus while the timer is hidden: 65 - 10 = 55 seconds are left when
        // it is shown again.
        timer.Object.Active = false;
        Test.Seconds(10);
        timer.Object.Active = true;
        Assert.Equal("00:55", timer.TextTimer.Text);
        // 60 seconds are more than the 55 left, and the text stops at zero instead of going
        // negative.
        Test.Seconds(60);
        Assert.Equal("00:00", timer.TextTimer.Text);
        bonus.Send();
        Assert.Equal("Faster", timer.TextTimer.Text);
    }

    /// <summary>
    /// Takes the place of the game's bonus summary for the buff panel. It knows the speed setting
    /// alone and answers null for other settings.
    /// </summary>
    internal sealed class Bonuses : StaticBehaviour, ISummaryInfo
    {
        public override StaticType StaticType => StaticType.SummaryInfo;

        [NotAuthored]
        public DataBonusSummary Summary { get; } = new()
        {
            SettingName = SettingName.Speed,
            Bonuses = [new(ReferenceType.TimeBonuses, "timeBonuses.speedboost")],
        };

        public DataBonusSummary? GetSummary(SettingName settingName) => settingName == SettingName.Speed ? Summary : null;
    }

    [Fact]
    public void A_buff_is_a_rounded_factor()
    {
        var bonuses = new Bonuses();
        // The summary is initialized before its behaviour joins the game and before the panel
        // first reads it.
        bonuses.Summary.Init();
        Test.Add([bonuses]);
        var buff = Show(new PanelBuff { Value = new() });
        // An inactive bonus leaves the factor at 1, written without decimals.
        Assert.Equal("x1", buff.Value!.Text);
        ReferenceType.TimeBonuses.GetData<DataTimeBonus>("timeBonuses.speedboost")!.Activate();
        Assert.Equal("x1.38", buff.Value.Text);
    }

    /// <summary>
    /// Both pages give the same title; what differs is whether the header's button is active.
    /// </summary>
    [Theory]
    [InlineData(Page.Main, true)]
    [InlineData(Page.None, false)]
    public void A_panel_makes_its_header_once(Page page, bool hasButton)
    {
        var panel = Show(new PanelHeader { Page = page, Root = new() });
        var header = panel.Header!;
        // Reading Header a second time must return the same object and not build another.
        Assert.Same(header, panel.Header);
        Assert.Equal(("window_shop_title", hasButton), (header.Text!.Text, panel.GetButtonObject()!.Object.Active));
    }
}
