/*
 * Plays the shop page as a player would, by clicking buttons and reading the rows. Open has to
 * follow each start or restart, because it adds the ranks and the page to the scene and makes
 * videos available. One test carries purchases and timers across restarts, and the other lays the
 * page out in different windows.
 */
namespace Fairground.Runtime.Tests;

public sealed class ShopPageTests : Shop
{
    protected override IEnumerable<ReferenceCollection> Tables => Goods.Tables;

    void Open()
    {
        var ranks = new RankSystem();
        Test.Add(new SceneObject("ranks") { ranks });
        Test.Add(ShopPage.Page());
        // The ranks get a frame in the scene before they are told by hand that the profile is
        // loaded.
        Test.Frames(1);
        ranks.Reaction(Message.ProfileLoaded);
        GameComponent.isVideoAvailable = true;
        GameComponent.OnVideoRewarded.Add((_, done) => done(true));
        Test.Seconds(0.5);
    }

    void Take(string offer) => Test.Click($"{offer}/Take");

    /// <summary>Closes the shop and comes back.</summary>
    void ComeBack(double seconds)
    {
        Leave(seconds);
        Open();
    }

    string State(string offer) => Test.Find($"{offer}/State").Get<Label>()!.Text;

    [Fact]
    public void Everything_goes_on_after_a_restart_in_the_middle()
    {
        Start();
        Open();
        Take("Chest");
        Take("Boost");
        Take("Film");
        Goods.Box.TestReward(1);
        Take("Box");
        Take("Daily");
        Assert.Equal((61, 6), (Gold, Balance("gems").Value));
        ComeBack(300);
        // Only the beginnings are compared, as the running seconds are not exact. After 300
        // seconds a boost of ten minutes has a little under five left, so "04:5" fits 04:50 to
        // 04:59.
        Assert.Equal(["1 of 2 films", "04:5", "54:5", "23:54:5"],
            new[] { State("Quest"), State("Boost")[..4], State("Box")[..4], State("Daily")[..7] });
        Take("Skin");
        Assert.Equal((83, 3), (Gold, BehaviourBase.RankSystem!.Current!.Level));

        Take("Film");
        // The box had less than 55 minutes to go, and 4000 seconds are more than that.
        ComeBack(4000);
        Assert.Equal("ready", State("Box"));
        // The second round must bring nothing: the 1000 and the 40 below are added once, not
        // twice.
        for (var i = 0; i < 2; i++)
        {
            Take("Quest");
            Take("Box");
            Take("Daily");
        }
        Assert.Equal(83 + 1000 + 40, Gold);
        ComeBack(86400);
        Take("Daily");
        // After a full day the daily reward is due again and adds 2 to the 1123.
        Assert.Equal(1125, Gold);
    }

    [Fact]
    public void Fits_into_every_window() => PageWalk.Check("Shop", game =>
    {
        // The walk hands over its own game, so Start is not used and the data objects are added
        // here. They get a second to settle before the page reads them.
        var tables = new ReferencesContainerBase();
        tables.Tables.AddRange(Goods.Tables);
        game.Add(new SceneObject("data") { new UIMain { PathToLoading = "" }, new Files(), tables, new ShopProfile() });
        game.Seconds(1);
        game.Add(ShopPage.Page());
    });
}
