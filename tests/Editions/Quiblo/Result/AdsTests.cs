/*
 * Checks when advertisements break into play and when they stay away. Start brings up the game and
 * notes each video ad in told, and IsAdShown looks for an object named Advertisement. Results
 * turns a run of results into a string with one letter each, so a whole rhythm is compared at
 * once.
 */
namespace Fairground.Quiblo.Tests;

public sealed class AdsTests : IDisposable
{
    /// <summary>After an ad that earned something, the next break is so many seconds away.</summary>
    const double Grace = 51;

    readonly TestGame game = new();
    readonly List<string> told = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Ads_come_after_every_third_result_until_the_player_buys_them_off()
    {
        Start();
        // Nobody is bothered in his first five levels.
        Assert.Equal("-----", Results(from: 1, to: 5));
        // Results 8 and 11 bring the ads, and only the first of the two is followed by the offer.
        Assert.Equal("--O--A", Results(from: 6, to: 11));
        Assert.Equal(["onbattlecomplete interstitial", "onbattlecomplete interstitial"], told);
        Records.RemoveAds.Data!.Final(BehaviourBase.Payer!, null);
        Assert.Equal("------", Results(from: 12, to: 17));
        Assert.True(GameComponent.NoAds);
        Assert.False(GameComponent.isInterstitialAvailable);
    }

    [Fact]
    public void Who_has_watched_an_ad_to_skip_a_level_gets_no_second_one()
    {
        Start();
        Records.Levels.Data!.Current = 8;
        // Level 8 is past the first five and two results are counted, so the coming one would be
        // the third and due an ad, had he not watched one to skip.
        Records.Results.Data!.Set(2);
        Play();
        game.Seconds(17);
        game.Click("GameMode/play_skip");
        game.Seconds(6);
        game.Click("Advertisement/Go on");
        game.Seconds(3);
        game.Click("Result/result_next");
        game.Seconds(2);
        Assert.False(IsAdShown);
    }

    [Fact]
    public void Who_wants_to_watch_an_ad_that_is_not_there_is_told_so()
    {
        // The supply is cut before Start, so the game finds no ad from its first frame on.
        AdSdk.Supply = AdSupply.None;
        Start();
        Play();
        game.Seconds(17);
        game.Click("GameMode/play_skip");
        game.Seconds(0.5);
        Assert.Contains(Scenes.All<Label>(), label => label.Text == "No video to watch right now" && label.Object.IsActive);
    }

    bool IsAdShown => Scenes.All<Transform>().Any(thing => thing.Name == "Advertisement");

    void Start()
    {
        // The listener is added before the game plays, so told has the ads from the beginning in
        // their order.
        GameComponent.VideoAdsStarted.Add(ad => told.Add($"{ad.Placement} {ad.Kind}"));
        game.Play(new Quiblo());
        game.Seconds(3);
    }

    void Play()
    {
        Scenes.First<GameControllerQuiblo>()!.StartGame();
        game.Seconds(1);
        game.Press(Key.Enter);
    }

    /// <summary>A letter for each result: an ad, an ad with the offer to be rid of them, or neither.</summary>
    string Results(int from, int to) => string.Concat(Enumerable.Range(from, to - from + 1).Select(Result));

    char Result(int levelsDone)
    {
        // Waits out the pause that follows an ad, so that the count of results alone decides.
        game.Seconds(Grace);
        Records.Levels.Data!.Current = levelsDone;
        StaticType.UI.Reaction(Message.RequestPage, Page.Result);
        game.Seconds(1);
        game.Click("Result/result_next");
        game.Seconds(2);
        if (!IsAdShown)
            return '-';
        game.Press(Key.Escape);
        game.Seconds(2);
        // Escape closes the ad; the page that is then open tells whether the offer followed.
        return StaticType.UI.Instance<UIMain>()!.CurrentPage == Page.NoAds ? 'O' : 'A';
    }
}
