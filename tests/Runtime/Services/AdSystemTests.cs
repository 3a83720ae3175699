/*
 * Sends ad requests to AdSystem through the static signals of GameComponent and checks the
 * answers, the reported events and whether time and sound come back. The constructor subscribes
 * before the system exists, so its first reports are heard too. A test sets the supply or NoAds
 * first and then calls Begin. Ask makes one request and returns what was answered, while "told"
 * keeps collecting events until a test clears it.
 */
namespace Fairground.Runtime.Tests;

public sealed class AdSystemTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<string> told = [];
    readonly List<bool> answers = [];

    public AdSystemTests()
    {
        GameComponent.VideoAdsAvailable.Add(Write);
        GameComponent.VideoAdsStarted.Add(Write);
        GameComponent.VideoAdsWatched.Add(Write);
        GameComponent.OpenNoVidPopup.Add(() => told.Add("no video"));
    }

    public void Dispose() => game.Dispose();

    void Write(VideoAdsEvent what) => told.Add($"{what.Placement} {what.Kind} {what.Result}");

    void Begin()
    {
        game.Add(new SceneObject { new AdSystem() });
        game.Seconds(1);
    }

    /// <summary>
    /// Waits one second plus "after", presses the named button and waits one second more. Without
    /// "way" no card is expected and nothing is pressed. The answers are joined, so a request
    /// answered twice gives "True True" and fails the comparison.
    /// </summary>
    string Ask(Signal<string, Action<bool>> kind, string place, string? way = null, double after = 0)
    {
        answers.Clear();
        kind.Raise(place, answers.Add);
        game.Seconds(1 + after);
        if (way is not null)
            game.Click($"Advertisement/{way}");
        game.Seconds(1);
        return string.Join(' ', answers);
    }

    [Fact]
    public void A_reward_is_earned_by_watching_to_the_end()
    {
        Begin();
        Assert.True(GameComponent.isVideoAvailable);
        // Six seconds pass before the button, which is enough to see the whole ad. Closing after
        // one second, or after 4.9, earns nothing.
        Assert.Equal("True", Ask(GameComponent.OnVideoRewarded, "revive", "Go on", after: 5));
        Assert.Equal(["revive rewarded success", "revive rewarded start", "revive rewarded watched"], told);
        Assert.Equal("False", Ask(GameComponent.OnVideoRewarded, "revive", "Close"));
        // Its last moment passes while the card goes.
        Assert.Equal("False", Ask(GameComponent.OnVideoRewarded, "revive", "Close", after: 3.9));
        Assert.True(GameComponent.isVideoAvailable);
        Assert.Equal((1, false), (Time.Scale, Audio.IsPaused));
    }

    [Fact]
    public void Between_two_breaks_the_player_is_left_alone()
    {
        Begin();
        // A break owes the player no reward, so closing it early still counts as success.
        Assert.Equal("True", Ask(GameComponent.OnVideoInterstitial, "end", "Close"));
        Assert.Equal(["end interstitial success", "end interstitial start", "end interstitial success"], told);
        // About 21 seconds after the first break another is refused without any event. Ten seconds
        // and one request later, at about 33, it is allowed.
        game.Seconds(20);
        told.Clear();
        Assert.Equal("False", Ask(GameComponent.OnVideoInterstitial, "end"));
        Assert.Empty(told);
        game.Seconds(10);
        Assert.Equal("True", Ask(GameComponent.OnVideoInterstitial, "end", "Close"));
        // A rewarded ad holds the next break off for longer: 41 seconds after it the break is
        // still refused, and at about 53 it is shown.
        Ask(GameComponent.OnVideoRewarded, "revive", "Close");
        game.Seconds(40);
        Assert.Equal("False", Ask(GameComponent.OnVideoInterstitial, "end"));
        game.Seconds(10);
        Assert.Equal("True", Ask(GameComponent.OnVideoInterstitial, "end", "Close"));
    }

    [Fact]
    public void Without_advertising_every_request_is_answered_and_it_is_looked_for_again()
    {
        AdSdk.Supply = AdSupply.None;
        Begin();
        Assert.Equal("False", Ask(GameComponent.OnVideoRewarded, "revive"));
        Assert.Equal("False", Ask(GameComponent.OnVideoInterstitial, "end"));
        // Both kinds report not_available, but the popup opens for the rewarded one alone, since
        // there the player asked for a video.
        Assert.Equal(["revive rewarded not_available", "no video", "end interstitial not_available"], told);
        AdSdk.Supply = AdSupply.Plenty;
        // Thirty seconds are enough for the system to look again and find the new supply without
        // being asked.
        game.Seconds(30);
        Assert.True(GameComponent.isVideoAvailable && GameComponent.isInterstitialAvailable);
        // Here ads are loaded but can't be shown, which must end in an answer as well.
        AdSdk.Supply = AdSupply.Broken;
        Assert.Equal("False", Ask(GameComponent.OnVideoRewarded, "revive"));
        Assert.Equal("False", Ask(GameComponent.OnVideoInterstitial, "end"));
    }

    [Fact]
    public void Who_bought_himself_free_gets_no_breaks()
    {
        GameComponent.NoAds = true;
        Begin();
        // Forty seconds are longer than the gap between two breaks, so it is NoAds that keeps them
        // away. Rewarded ads stay available.
        game.Seconds(40);
        Assert.False(GameComponent.isInterstitialAvailable);
        Assert.True(GameComponent.isVideoAvailable);
    }

    [Fact]
    public void An_ad_whose_system_leaves_with_its_scene_leaves_nobody_waiting()
    {
        Begin();
        GameComponent.OnVideoRewarded.Raise("revive", answers.Add);
        game.Seconds(1);
        // While an ad shows, time is slowed to 0.05 and not stopped, and the sound is paused.
        Assert.Equal((0.05f, true), (Time.Scale, Audio.IsPaused));
        Scenes.First<AdSystem>()!.Object.Destroy();
        game.Frames(1);
        Assert.Equal([false], answers);
        Assert.Equal((1, false), (Time.Scale, Audio.IsPaused));
        // The card outlives the system and can still be pressed once the ad is over. That late
        // result must not become a second answer.
        game.Seconds(6);
        game.Click("Advertisement/Go on");
        game.Seconds(1);
        Assert.Single(answers);
    }

    [Fact]
    public void Whoever_ends_the_game_after_an_ad_has_earned_what_it_promised()
    {
        Begin();
        GameComponent.OnVideoRewarded.Raise("revive", answers.Add);
        // Leaving the game after three seconds answers nothing, as the ad isn't over. After six
        // the reward is earned, and the pause itself gives the answer and ends the ad without a
        // button.
        game.Seconds(3);
        LookAway();
        Assert.Empty(answers);
        game.Seconds(3);
        LookAway();
        Assert.Equal([true], answers);
        game.Seconds(1);
        Assert.Single(answers);
        Assert.Equal((false, 1, false), (AdSdk.IsShowing, Time.Scale, Audio.IsPaused));

        void LookAway()
        {
            game.Pause(true);
            game.Pause(false);
        }
    }

    [Fact]
    public void Enter_goes_on_after_an_ad()
    {
        Begin();
        GameComponent.OnVideoRewarded.Raise("revive", answers.Add);
        // Enter does nothing while the ad runs. Some six seconds in, it acts as the button that
        // goes on.
        game.Seconds(3);
        game.Press(Key.Enter);
        game.Seconds(1);
        Assert.Empty(answers);
        game.Seconds(2);
        game.Press(Key.Enter);
        game.Seconds(1);
        Assert.Equal([true], answers);
    }
}
