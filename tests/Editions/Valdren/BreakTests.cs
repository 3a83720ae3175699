/*
 * Checks what the game puts between attempts or into a pause: the request for a rating, the
 * settings, the ads and the notice of a reward. The constructor starts the game and goes home at
 * stage 1; GoHome does the same later for another stage. Tests send messages to the UI or click,
 * let time pass and then read the current page, the battle's clock or the gold.
 */
namespace Fairground.Valdren.Tests;

/// <summary>What comes between two attempts.</summary>
public sealed class BreakTests : IDisposable
{
    readonly TestGame game = new();

    public BreakTests()
    {
        game.Play(new Valdren());
        game.Seconds(3);
        GoHome(stage: 1);
    }

    static Page Page => BehaviourBase.UI!.CurrentPage;

    public void Dispose() => game.Dispose();

    [Fact]
    public void He_is_asked_for_a_rating_at_home_and_never_amid_an_attempt()
    {
        // Enough wins for the request to be due. It must hold back while the next attempt begins
        // and come only once he is home again.
        BehaviourBase.GameController!.WinBattleCount = 7;
        StaticType.UI.Reaction(Message.Result, BattleResult.Victory);
        game.Seconds(1);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(5);
        Assert.Equal(Page.GameMode, Page);
        GoHome(stage: 1);
        Assert.Equal(Page.RateUs, Page);
    }

    [Theory]
    [InlineData("settings_language")]
    [InlineData("settings_no_ads")]
    [InlineData("settings_rate")]
    public void The_stage_waits_also_while_he_goes_on_from_its_settings(string row)
    {
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(5);
        game.Press(Key.Escape);
        game.Seconds(0.5);
        // Noted while the menu is open, so the clock must show exactly this until the last page is
        // closed.
        var time = BattleTime;
        game.Click(row);
        game.Seconds(3);
        Assert.NotEqual(Page.FastMenu, Page);
        // The three rows may lead to pages that take a different number of steps to leave, so
        // Escape is pressed up to three times. The clock is compared before each press, while some
        // page still covers the stage.
        for (var i = 0; i < 3 && Page != Page.GameMode; i++)
        {
            Assert.Equal(time, BattleTime);
            game.Press(Key.Escape);
            game.Seconds(1);
        }
        Assert.Equal(Page.GameMode, Page);
        Assert.True(BattleTime > time);
    }

    static float BattleTime => Scenes.First<LevelValdren>()!.Battle.Time;

    [Fact]
    public void Ads_come_every_few_attempts_but_not_to_newcomers_nor_to_those_who_have_paid()
    {
        // At stage 1 he still counts as a newcomer, and nine requests bring nothing.
        Assert.Empty(AdsIn(attempts: 9));
        GoHome(stage: 5);
        var ads = AdsIn(attempts: 33);
        // Every fourth request brings one: 33 requests make 8, with one left over.
        Assert.Equal(8, ads.Count);
        // The game doesn't advertise itself.
        Assert.DoesNotContain("Valdren", ads);
        Records.RemoveAds.Data!.Final(BehaviourBase.Payer!, null);
        Assert.Empty(AdsIn(attempts: 9));
    }

    [Fact]
    public void Only_a_film_that_was_watched_counts_and_a_notice_says_what_it_has_brought()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.Inventory);
        game.Seconds(1);
        var gold = CommonRecords.Gold.Data!;
        var before = gold.Value;
        game.Click("Inventory/Free");
        game.Seconds(1);
        // Leaves the film early, which must bring nothing.
        game.Press(Key.Escape);
        game.Seconds(1);
        Assert.Equal(before, gold.Value);
        game.Click("Inventory/Free");
        // After six seconds the film offers its own way on, and leaving by that one is what pays.
        game.Seconds(6);
        game.Click("Advertisement/Go on");
        game.Seconds(1);
        Assert.Equal((before + 50, "+50"), (gold.Value, Scenes.First<GameInformerPanel>()!.Text!.Text));
        // Right after a reward the same button must not start another film.
        game.Click("Inventory/Free");
        game.Seconds(1);
        Assert.False(AdSdk.IsShowing);
    }

    [Fact]
    public void An_offer_to_be_rid_of_ads_ends_no_attempt()
    {
        GoHome(stage: 5);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(31);
        var stage = Scenes.First<LevelValdren>()!.Battle;
        // Four requests bring exactly one ad, and the offer follows when it is closed.
        Assert.Single(AdsIn(attempts: 4));
        Assert.Equal(Page.NoAds, Page);
        var time = BattleTime;
        game.Seconds(2);
        Assert.Equal(time, BattleTime);
        game.Click("NoAds/offer_later");
        game.Seconds(2);
        // The same battle object and not merely the same page: a stage begun anew would show
        // GameMode as well.
        Assert.Equal((Page.GameMode, stage, false), (Page, Scenes.First<LevelValdren>()!.Battle, stage.IsOver));
    }

    // Answers the games that they are for.
    List<string> AdsIn(int attempts)
    {
        var games = new List<string>();
        for (var i = 0; i < attempts; i++)
        {
            StaticType.UI.Reaction(Message.RequestADS);
            game.Seconds(1);
            if (AdSdk.IsShowing)
            {
                // The second label on the card carries the game's name. It has to be read before
                // Escape closes the ad.
                games.Add(game.Find("Advertisement/Card").GetAllBelow<Label>()[1].Text);
                game.Press(Key.Escape);
            }
            // Keeps the requests more than half a minute apart, whether or not an ad was shown.
            game.Seconds(31);
        }
        return games;
    }

    void GoHome(int stage)
    {
        // The stage is set before the reload, so that home is built for it.
        Records.Stages.Data!.CurrentStage = stage;
        StaticType.UI.Reaction(Message.Reload);
        game.Seconds(3);
    }
}
