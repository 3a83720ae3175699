/*
 * Puts AdsContainer in front of several ad networks and checks whose turn it is, how the game is
 * held while an ad shows and that a request gets one answer. Begin fills the container, adds the
 * networks with their placements and gives them two seconds to load. Designed records, Eager
 * networks and the supply therefore have to be in place before it. Ask follows one request to its
 * answer, and Turns records which network each of several requests reaches.
 */
namespace Fairground.Runtime.Tests;

public sealed class AdsTests : IDisposable
{
    /// <summary>Always has something to show, and writes down when it is its turn.</summary>
    sealed class Eager(string name, StaticType type, List<string> turns) : StaticPattern, IADS
    {
        /// <summary>
        /// The type is borrowed from something that Begin doesn't add, so that Eager can be found
        /// under it.
        /// </summary>
        public override StaticType StaticType => type;
        public void Init() { }
        public bool AdAvailable(string placementId) => true;
        /// <summary>
        /// Leaves the action uncalled, which is enough for Turns, as it passes null.
        /// </summary>
        public void ShowAds(string placementId, Action<bool>? action) => turns.Add(name);
        public void StopAds(string placementId) { }
    }

    readonly SavedGame game = new();
    readonly List<string> turns = [];
    readonly AdsContainer ads = new();
    readonly List<bool> answers = [];

    public void Dispose() => game.Dispose();

    void Begin(params AdsMediationSettings[] networks)
    {
        ads.Advertisements.AddRange(networks);
        // "reward" is known to both mediations, the other placements to this one alone. "nobody's"
        // names no network, so a request for it has to fail.
        var main = new AdsMediationMain
        {
            PlacementsList =
            {
                new() { PlacementId = "reward", Type = AdType.Rewarded, LogicType = AdsLogicType.MediationMain, IosId = "r" },
                new() { PlacementId = "bonus", Type = AdType.Rewarded, LogicType = AdsLogicType.MediationMain, IosId = "b" },
                new() { PlacementId = "break", Type = AdType.Interstitial, LogicType = AdsLogicType.MediationMain },
                new() { PlacementId = "edge", Type = AdType.Banner, LogicType = AdsLogicType.MediationMain },
                new() { PlacementId = "nobody's" },
            },
        };
        var alternative = new AdsMediationAlt
        {
            PlacementsList = { new() { PlacementId = "reward", LogicType = AdsLogicType.MediationAlt } },
        };
        game.Begin();
        game.Test.Add(new SceneObject
        {
            new Coroutines(), main, alternative, new AdsManager(), new AdsNetworkDirect(), new AdsNetworkSocial(), ads,
        });
        game.Test.Seconds(2);
    }

    /// <summary>
    /// The name forms the ids of two records, one for the quota and one for the order. Where no
    /// such record is designed, Count and the place in the list decide.
    /// </summary>
    static AdsMediationSettings Network(StaticType type, string name = "", long quota = 1) =>
        new() { StaticType = type, Count = quota, DataLongId = $"longs.{name}", DataLongOrderId = $"longs.{name}.order" };

    /// <summary>
    /// An empty result means that the request is still waiting, as it does while an ad is on the
    /// screen.
    /// </summary>
    string Ask(string placement)
    {
        answers.Clear();
        ads.ShowAds(placement, answers.Add);
        game.Test.Seconds(1);
        return Answers;
    }

    /// <summary>
    /// Asks without waiting in between, so the result shows the bare order, such as "A A B".
    /// </summary>
    string Turns(int count)
    {
        turns.Clear();
        for (var i = 0; i < count; i++)
            ads.ShowAds("reward", null);
        return string.Join(' ', turns);
    }

    string Answers => string.Join(' ', answers);

    [Fact]
    public void An_advertisement_holds_the_game_and_answers_once()
    {
        Begin(Network(StaticType.AdsMediationMain));
        Assert.True(ads.AdAvailable("reward"));
        Assert.Equal("", Ask("reward"));
        Assert.Equal((0.05f, true), (Time.Scale, Audio.IsPaused));
        // A second request can't be shown and hears so; the first one still waits.
        game.Test.Expect("All ads is not AVAILABLE");
        ads.ShowAds("reward", result => Assert.False(result));
        ads.ShowAds("bonus", result => Assert.False(result));
        // With the second that Ask waited, six seconds have passed, enough to earn the reward. The
        // refused requests have left the first one's answer alone.
        game.Test.Seconds(5);
        game.Test.Click("Advertisement/Go on");
        game.Test.Seconds(1);
        Assert.Equal("True", Answers);
        Assert.Equal((1, false), (Time.Scale, Audio.IsPaused));

        Ask("reward");
        game.Test.Click("Advertisement/Close");
        game.Test.Seconds(1);
        Assert.Equal("False", Answers);
    }

    [Fact]
    public void A_break_is_answered_however_soon_it_is_closed_and_time_runs_again()
    {
        Begin(Network(StaticType.AdsMediationMain));
        // The game already stands still when the break begins. Afterwards the scale must return to
        // this 0 and not to 1.
        Time.Scale = 0;
        Assert.Equal("", Ask("break"));
        game.Test.Click("Advertisement/Close");
        game.Test.Seconds(1);
        // Closing after one second still answers True, as a break has nothing to earn; a reward
        // closed so early answers False.
        Assert.Equal("True", Answers);
        Assert.Equal((0, false), (Time.Scale, Audio.IsPaused));
    }

    [Theory]
    [InlineData(AdSupply.None, "reward", "False")]
    [InlineData(AdSupply.None, "break", "False")]
    [InlineData(AdSupply.Broken, "reward", "False")]
    [InlineData(AdSupply.Plenty, "nobody's", "False")]
    [InlineData(AdSupply.Plenty, "unknown", "False")]
    [InlineData(AdSupply.Plenty, "edge", "True")]
    public void Whatever_goes_wrong_there_is_one_answer(AdSupply supply, string placement, string answer)
    {
        AdSdk.Supply = supply;
        game.Test.Expect(supply == AdSupply.Broken ? "OnRewardedAdFailedToDisplayEvent!" : "All ads is not AVAILABLE");
        // Loading fails during Begin, so these messages have to be expected before it.
        if (supply == AdSupply.None)
        {
            game.Test.Expect("OnRewardedAdLoadFailedEvent!");
            game.Test.Expect("OnInterstitialFailedEvent");
        }
        Begin(Network(StaticType.AdsMediationMain));
        Assert.Equal(answer, Ask(placement));
        Assert.Equal((1, false), (Time.Scale, Audio.IsPaused));
        // Neither stopping the placement nor twenty more seconds may bring a second answer.
        ads.StopAds(placement);
        game.Test.Seconds(20);
        Assert.Single(answers);
    }

    [Fact]
    public void Networks_without_anything_to_show_say_so()
    {
        Begin(Network(StaticType.AdsMediationAlt), Network(StaticType.AdsEngine), Network(StaticType.AdsNetworkDirect),
            Network(StaticType.AdsNetworkSocial), Network(StaticType.Pedia));
        game.Test.Expect("All ads is not AVAILABLE");
        // There are as many requests as networks, so a turn that passes from one to the next can't
        // hide one that stays silent.
        for (var i = 0; i < 5; i++)
            Assert.Equal("False", Ask("reward"));
        ads.StopAds("reward");
    }

    /// <summary>
    /// Quotas of 2 and 1 give A two turns for each one of B, and then the round begins again. A
    /// quota of 0 leaves a network out while another has one.
    /// </summary>
    [Theory]
    [InlineData(2, 1, "A A B A A B")]
    [InlineData(0, 1, "B B B")]
    [InlineData(0, 0, "A B A")]
    public void Networks_take_turns_by_their_quotas(long first, long second, string order)
    {
        new Eager("A", StaticType.Pedia, turns).Wake();
        new Eager("B", StaticType.Tips, turns).Wake();
        Begin(Network(StaticType.Pedia, quota: first), Network(StaticType.Tips, quota: second));
        // If nobody has a quota, the container says so and lets the networks alternate instead of
        // showing nothing.
        if (first + second == 0)
            game.Test.Expect("All ads counts is ZERO");
        Assert.Equal(order, Turns(order.Split(' ').Length));
    }

    [Fact]
    public void Records_of_the_player_change_quotas_and_order_at_once()
    {
        // A has quota 2 and order 0. B has no quota record, so the 1 from Network holds, and its
        // order is 1. A therefore comes first, though B is first in the list.
        game.Design(new ReferenceLongs
        {
            ["longs.a"] = new() { DefaultValue = 2 },
            ["longs.a.order"] = new(),
            ["longs.b.order"] = new() { DefaultValue = 1 },
        });
        new Eager("A", StaticType.Pedia, turns).Wake();
        new Eager("B", StaticType.Tips, turns).Wake();
        Begin(Network(StaticType.Tips, "b"), Network(StaticType.Pedia, "a"));
        Assert.Equal("A A B A", Turns(4));
        // The last round stopped after one turn of A. The new quota starts a fresh one: A A A B,
        // where going on would have brought B sooner.
        ReferenceType.Longs.GetData<DataLong>("longs.a")!.Set(3);
        Assert.Equal("A A A B", Turns(4));
        // A's order is now 2 against B's 1, so B opens the round and A's three turns follow.
        ReferenceType.Longs.GetData<DataLong>("longs.a.order")!.Set(2);
        Assert.Equal("B A A A", Turns(4));
    }
}
