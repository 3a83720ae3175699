/*
 * Checks the drawing and keeping of a test's value for new players and for those who played before
 * the test existed. Start designs a test on the gems with two items, 7 worth 70 and 8 worth 80,
 * starts the game and adds the remote component. MakeProfile decides whether the profile knows
 * tests at all, so it has to be set before the start it is meant for.
 */
namespace Fairground.Runtime.Tests;

public sealed class ExperimentTests : IDisposable
{
    readonly SavedGame game = new() { MakeProfile = () => new SavedGame.OwnProfile(new DataABTests()) };
    readonly RemoteSettingsAPI remote = new() { LongKeys = { "longs.sessions" }, TestsKeys = { "tests.price" } };

    public void Dispose() => game.Dispose();

    static DataABTest Price => ReferenceType.Tests.GetData<DataABTest>("tests.price")!;

    void Start(bool enabled = true)
    {
        game.Design(new ReferenceABTests
        {
            ["tests.price"] = new()
            {
                DataValue = new(ReferenceType.Resources, "resources.gems"),
                Enabled = enabled,
                Items = { new(Id: 7, Value: 70), new(Id: 8, Value: 80) },
            },
        });
        game.Start();
        game.Test.Add(new SceneObject("remote") { remote });
        game.Test.Frames(1);
    }

    /// <summary>
    /// A weight of 1 covers a hundred numbers: 100 still belongs to item 0, 101 begins item 1, and
    /// 300 ends item 2. Zero and 301 lie outside and give the first item.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(100, 0)]
    [InlineData(101, 1)]
    [InlineData(300, 2)]
    [InlineData(301, 0)]
    public void Values_are_drawn_by_weight(long drawn, long id) =>
        Assert.Equal(id, DataABTest.Pick([new(0, 1), new(1, 1), new(2, 1)], drawn).Id);

    [Fact]
    public void A_new_player_gets_a_value_and_keeps_it()
    {
        Start();
        var (item, gems) = (Price.Item, SavedGame.Balance("resources.gems").Value);
        // Either item may be drawn, and in both cases its value is ten times its id.
        Assert.Equal((true, item * 10.0), (Price.Applied, gems));
        // The changed balance shows that a restart doesn't pay the value out again.
        SavedGame.Balance("resources.gems").Set(1);
        game.Restart();
        Assert.Equal((true, item, 1.0), (Price.Applied, Price.Item, SavedGame.Balance("resources.gems").Value));
        // This is the index of the item that wasn't drawn: item 7 gives 1 and item 8 gives 0. The
        // choice has been made, so the gems stay at 1.
        Price.Set(1 - (int)(item - 7));
        Assert.Equal(1, SavedGame.Balance("resources.gems").Value);
    }

    [Fact]
    public void A_test_that_came_later_waits_for_a_choice_from_afar()
    {
        // The first run is saved by a profile without tests, which makes the player an old one
        // when the test arrives. Nothing is drawn for him.
        game.MakeProfile = () => new ProfileBase();
        game.Start();
        game.MakeProfile = () => new SavedGame.OwnProfile(new DataABTests());
        game.Test.Restart();
        Start();
        Assert.Equal((false, 0.0), (Price.Applied, SavedGame.Balance("resources.gems").Value));

        remote.Reaction(Message.ProfileLoaded);
        ReferenceType.Longs.GetData<DataLong>("longs.sessions")!.Set(2);
        // There are only two items, so index 9 is passed over and the test still waits.
        RemoteSettings.Receive(new() { ["tests.price"] = 9 });
        Assert.False(Price.Applied);
        RemoteSettings.Receive(new() { ["tests.price"] = 1, ["longs.sessions"] = 3 });
        RemoteSettings.Receive(new() { ["tests.price"] = 0, ["longs.sessions"] = 30 });
        Assert.Equal((true, 80.0), (Price.Applied, SavedGame.Balance("resources.gems").Value));
        // The 3 of the first answer came on top of the 2 the player had. The 30 that followed left
        // no trace.
        Assert.Equal(5, ReferenceType.Longs.GetData<DataLong>("longs.sessions")!.Value);
    }
}
