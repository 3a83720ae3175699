/*
 * Runs the version notice, the rating request and the advertising breaks against a saved game and
 * checks which pages they ask for. The constructor fills the tables, begins the game, adds the
 * services the prompts run on and only then attaches the Pages recorder. Each test calls a helper
 * directly and moves game time on, because prompts come with a delay and limits depend on the time
 * passed. xUnit builds a new instance for each case, so the recorded list starts empty.
 */
namespace Fairground.Runtime.Tests;

public sealed class PromptTests : IDisposable
{
    readonly SavedGame game = new();
    readonly List<string> pages = [];

    sealed class Pages(List<string> seen) : ISubscriber
    {
        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters)
        {
            // Keeps just the page and text parameters, so flags and nulls in a request don't show
            // up in the expected lines.
            if (message == Message.RequestPage)
                seen.Add(string.Join(' ', parameters.Where(parameter => parameter is Page or string)));
        }
    }

    public PromptTests()
    {
        game.Design(
            new ReferenceBools { ["bools.rateUs"] = new() },
            new ReferenceStrings { ["strings.version"] = new() },
            new ReferenceResources { ["resources.gold"] = new(), ["resources.rated"] = new(), ["resources.registrationDate"] = new() },
            new ReferenceLongs
            {
                ["longs.sessions"] = new(),
                ["longs.ads.minrequestnumber"] = new() { DefaultValue = 3 },
                ["longs.ads.freq"] = new() { DefaultValue = 2 },
                ["longs.ads.currentrequestnumber"] = new(),
                ["longs.ads.lastday"] = new(),
                ["longs.ads.banner.enabled"] = new() { DefaultValue = 1 },
            });
        game.Begin();
        game.Test.Add(new SceneObject { new EventsQueue(), new Coroutines(), new TweenEngineAPI() });
        game.Test.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        // Attached after Page.Base was requested above, which keeps that request out of the list.
        StaticType.UI.AddSubscriber(new Pages(pages));
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_version_is_told_once_and_before_the_player_is_asked_for_a_rating()
    {
        var rating = new RateUsHelperBase { RefRateUsTime = new("resources.rated", 100) };
        rating.Init(game.Profile, []);
        rating.Init(game.Profile, []);
        // Init ran twice, yet the stored value is 1, not 2.
        Assert.Equal(1, Preferences.Get("rate_us", 0));
        // Stops just before the rating request would appear. The version notice started now gets
        // in first, and the rating waits until Page.Base is requested again. Two helpers are
        // started, but UpdateInfo is listed once.
        game.Test.Seconds(1.9);
        Assert.Empty(pages);
        new VersionHelperBase().Init();
        new VersionHelperBase().Init();
        game.Test.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Test.Seconds(1);
        Assert.Equal(["UpdateInfo label_version_caption label_version_text", "Base", "RateUs"], pages);

        game.Test.Skip(TimeSpan.FromHours(1));
        // With this flag set, another Init an hour later adds no page: the count stays at 3.
        ReferenceType.Bools.GetData<DataBool>("bools.rateUs")!.Set(true);
        game.Test.Frames(1);
        rating.Init(game.Profile, []);
        game.Test.Seconds(3);
        Assert.Equal(3, pages.Count);
    }

    /// <summary>
    /// The third session is matched exactly, not as a minimum: 2 and 4 both ask nothing.
    /// </summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(3, 1)]
    [InlineData(4, 0)]
    public void The_shooter_asks_in_the_third_session(long session, int asked)
    {
        ReferenceType.Longs.GetData<DataLong>("longs.sessions")!.Set(session);
        new RateUsHelperRookmere().Init(game.Profile, []);
        game.Test.Seconds(3);
        Assert.Equal(asked, pages.Count);
    }

    [Fact]
    public void Breaks_show_advertising_now_and_then_and_offer_to_be_free_of_it_once_a_day()
    {
        var answers = new List<bool>();
        var breaks = new InterstitialAdsHelper
        {
            PurchasesAds = { new ReferenceGetter(ReferenceType.Purchases, "purchases.chest") },
            PriceBattleCompleteAds = new ReferencePriceAds { PlacementId = "onbattlecomplete" },
        };
        game.Test.Add(new SceneObject { new AdSystem() });
        game.Test.Seconds(1);
        Assert.True(breaks.BannerEnabled);
        // With a minimum of 3 and a frequency of 2, calls 1 to 3 are refused and call 4 shows the
        // advertisement. Further down, call 5 is refused and call 6 accepted.
        Assert.Equal([false, false, false, true], Enumerable.Range(1, 4).Select(_ => breaks.ShowADS(answers.Add)));
        game.Test.Seconds(1);
        game.Test.Click("Advertisement/Close");
        game.Test.Seconds(1);
        // The callback runs for the accepted call alone; the three refused ones left no answer.
        Assert.Equal([true], answers);
        Assert.Equal(["RemoveAds Base"], pages);

        // Too soon for another one: the request is answered all the same, and the offer was made today.
        Assert.Equal([false, true], Enumerable.Range(1, 2).Select(_ => breaks.ShowADS(answers.Add)));
        Assert.Equal([true, false], answers);
        Assert.Single(pages);
        game.Test.Skip(TimeSpan.FromDays(1));
        game.Test.Frames(1);
        // A day later the offer may come again, and an unpaid result is enough to bring it.
        breaks.OnPayAds(result: false);
        Assert.Equal(2, pages.Count);

        // Completes the purchase without a store card. The chest is listed in PurchasesAds, so
        // owning it ends the breaks.
        ReferenceType.Purchases.GetData<DataPurchase>("purchases.chest")!.Final(game.Profile, null);
        Assert.Equal([false, false], Enumerable.Range(1, 2).Select(_ => breaks.ShowADS(answers.Add)));
        // Four calls and two more make 6; the two after the purchase are not counted.
        Assert.Equal(6, ReferenceType.Longs.GetData<DataLong>("longs.ads.currentrequestnumber")!.Value);
    }
}
