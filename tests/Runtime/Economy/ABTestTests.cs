/*
 * Checks which value a player gets from a test of several values, and when the server's choice
 * counts. A start draws an item by weight and writes its value to longs.lives; AskServer then puts
 * settings where the remote component reads them and lets a second pass. Tables reads isEnabled,
 * so a test sets it before Start.
 */
namespace Fairground.Runtime.Tests;

public sealed class ABTestTests : Shop
{
    bool isEnabled = true;

    /// <summary>
    /// Items 10 and 30 have no weight, so the draw gives item 20 and its value 7 each time.
    /// </summary>
    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        Resources(),
        new ReferenceLongs { ["longs.lives"] = new() { DefaultValue = 3 }, ["longs.pause"] = new() { DefaultValue = 30 } },
        new ReferenceABTests
        {
            ["tests.lives"] = new()
            {
                DataValue = new(ReferenceType.Longs, "longs.lives"),
                Enabled = isEnabled,
                Items =
                {
                    new() { Id = 10, Weight = 0, Value = 5 },
                    new() { Id = 20, Value = 7 },
                    new() { Id = 30, Weight = 0, Value = 9 },
                },
            },
        },
    ];

    static long Value(string name) => ReferenceType.Longs.GetData<DataLong>($"longs.{name}")!.Value;

    static DataABTest Lives => ReferenceType.Tests.GetData<DataABTest>("tests.lives")!;

    void AskServer(string settings)
    {
        RemoteSettingsSdk.Folder.Write(Edition.NameInPlay, settings);
        var remote = new RemoteSettingsAPI { LongKeys = { "longs.pause", "longs.none" }, TestsKeys = { "tests.lives" } };
        Test.Add(new SceneObject("remote") { remote });
        remote.Reaction(Message.ProfileLoaded);
        Test.Seconds(1);
    }

    [Theory]
    [InlineData(true, 7, 7)]
    [InlineData(false, 7, 9)]
    public void The_first_start_draws_a_value_and_the_server_may_have_a_say(bool isEnabled, long drawn, long afterServer)
    {
        this.isEnabled = isEnabled;
        Start();
        Assert.Equal((drawn, 20, isEnabled), (Value("lives"), Lives.Item, Lives.Applied));
        AskServer("""{"longs.pause": 45, "tests.lives": 2}""");
        // The server names an item by its index, so 2 means the value 9. It counts only where the
        // draw wasn't applied as a test, which is the disabled case.
        Assert.Equal((afterServer, 45), (Value("lives"), Value("pause")));
        AskServer("""{"tests.lives": 0}""");
        Leave(100);
        // Index 0 would mean 5, but a choice once made stands. The pause, which the second answer
        // doesn't mention, is back at its default of 30.
        Assert.Equal((afterServer, 30), (Value("lives"), Value("pause")));
    }

    [Fact]
    public void Settings_that_nobody_can_read_change_nothing()
    {
        Start();
        Test.Expect("The remote settings can't be read");
        AskServer("[broken");
        Assert.Equal((7, 30), (Value("lives"), Value("pause")));
    }
}
