/*
 * Checks the windows that ask for a rating, a purchase or a language, and where they lead when
 * they are answered or put off. The constructor adds an analyst that writes its events into
 * counted. Show passes its arguments on as a page request; a page given after the first is the one
 * to return to, and without it the way leads to Base.
 */
using Fairground.Gallery;

namespace Fairground.Runtime.Tests;

/// <summary>The windows that ask the player something, as he meets them in a game.</summary>
public sealed class QuestionTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<string> counted = [];

    public QuestionTests()
    {
        GalleryGame.Enter(game);
        game.Add([new Shop.Analyst { Events = counted }]);
    }

    static Page Present => BehaviourBase.UI!.CurrentPage;

    static bool HasRated => ReferenceType.Bools.GetData<DataBool>("bools.rateUs")!.Value;

    public void Dispose() => game.Dispose();

    void Show(params object?[] request)
    {
        StaticType.UI.Reaction(Message.RequestPage, request);
        game.Seconds(0.5);
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(5, true)]
    public void A_rating_is_kept_and_counted_and_the_best_one_is_led_to_the_store(int stars, bool isLed)
    {
        Show(Page.RateUs, new Dictionary<string, object?> { ["level"] = 7 });
        // Sending without a star must neither close the window nor count as a rating.
        game.Click("RateUs/rate_send");
        Assert.Equal((Page.RateUs, false), (Present, HasRated));
        // The first star can still be changed: the later choice is the one reported.
        game.Click("RateUs/Star 1");
        game.Seconds(0.5);
        game.Click($"RateUs/Star {stars}");
        game.Seconds(0.5);
        game.Click("RateUs/rate_send");
        game.Click("RateUs/rate_send");
        game.Seconds(0.5);
        Assert.Equal((Page.Base, true), (Present, HasRated));
        // The 7 is the level from the request. Two clicks on the button make one event, and only
        // five stars lead on to the store.
        Assert.Equal([$"rateUs 7 {stars}"], counted);
        Assert.Equal(isLed, game.Lines.Any(line => line.Text.Contains("/store/Gallery")));
    }

    [Fact]
    public void Who_will_not_rate_now_is_let_go()
    {
        Show(Page.RateUs, Page.Settings);
        game.Click("RateUs/offer_later");
        game.Seconds(0.5);
        Assert.Equal((Page.Settings, false), (Present, HasRated));
    }

    [Theory]
    [InlineData("Buy", 1)]
    [InlineData("offer_later", 0)]
    public void The_offer_without_ads_sells_and_leads_back(string button, int bought)
    {
        Show(Page.NoAds, Page.Settings);
        game.Click($"NoAds/{button}");
        game.Seconds(1);
        Assert.Equal(Page.Settings, Present);
        // Buy closes the offer first; the purchase itself is confirmed in the store that opens
        // over the page.
        if (bought > 0)
            game.Click("Store/Buy");
        game.Seconds(1);
        Assert.Equal(bought, ReferenceType.Purchases.GetData<DataPurchase>(GalleryGame.RemoveAds)!.Count);
        // This time no page to return to is given, so the same button leads to Base.
        Show(Page.NoAds);
        game.Click("NoAds/offer_later");
        game.Seconds(0.5);
        Assert.Equal(Page.Base, Present);
    }

    [Fact]
    public void A_double_click_leads_no_window_back_to_itself()
    {
        StaticType.UI.Reaction(Message.ToSettings);
        game.Seconds(0.5);
        game.Click("Settings/language_title");
        // If the second click asked for the language page again, that page would become its own
        // way back, and Escape would not reach Settings.
        game.Click("Settings/language_title");
        game.Seconds(0.5);
        Assert.Equal(Page.Language, Present);
        game.Press(Key.Escape);
        Assert.Equal(Page.Settings, Present);
    }

    [Fact]
    public void A_language_reaches_the_window_that_it_was_chosen_in()
    {
        Show(Page.Language);
        // The second button is Russian. The window is closed by the choice, so its title is read
        // after it has been opened again.
        game.Find("Language").GetAllBelow<Button>()[1].Click();
        Assert.Equal(Page.Settings, Present);
        Show(Page.Language);
        Assert.Equal("Язык", game.Find("Language/language_title").Get<Label>()!.Text);
    }
}
