/*
 * Tests counters, the features they open, and resource balances, mainly through what is still
 * there after a restart. A test sets its design with game.Design, calls Start and changes records.
 * Restart then saves and loads them, so the checks that follow it see values read back and not
 * those in memory. Design has to come before the Start or Restart that shall use it.
 */
namespace Fairground.Runtime.Tests;

public sealed class FlagTests : IDisposable
{
    readonly SavedGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Looks the record up at each use, so after a restart it gives the one of the game now
    /// running.
    /// </summary>
    static DataLong Sessions => ReferenceType.Longs.GetData<DataLong>("longs.sessions")!;

    /// <summary>
    /// A maximum of 5 cuts 7 to 5 but sets no lower bound, so -3 stays. A maximum of 0 or less
    /// means no limit.
    /// </summary>
    [Theory]
    [InlineData(5, 7, 5)]
    [InlineData(5, -3, -3)]
    [InlineData(0, 7, 7)]
    [InlineData(-1, long.MaxValue, long.MaxValue)]
    public void A_counter_keeps_to_its_highest_value(long max, long value, long kept)
    {
        game.Design(new ReferenceLongs { ["longs.sessions"] = new() { MaxValue = max } });
        game.Start();
        Sessions.Set(value);
        game.Restart();
        Assert.Equal(kept, Sessions.Value);
    }

    [Fact]
    public void A_new_clear_version_sends_a_counter_back_once()
    {
        game.Start();
        Sessions.Set(4);
        // The changed ClearVersion replaces the saved 4 with the default 1. The next restart has
        // the same version and must leave the value alone; 9.9 is kept as 9 because a counter
        // holds whole numbers.
        game.Design(new ReferenceLongs { ["longs.sessions"] = new() { ClearVersion = "2", DefaultValue = 1 } });
        game.Restart();
        Assert.Equal(1, Sessions.Value);
        Sessions.Set(9.9);
        game.Restart();
        Assert.Equal(9, Sessions.Value);
    }

    [Fact]
    public void A_feature_opens_with_its_counter_or_by_a_reward()
    {
        game.Design(new ReferenceFeaturesLong
        {
            ["features.shop"] = new() { DataLong = new(ReferenceType.Longs, "longs.sessions"), Target = 2 },
            ["features.garage"] = new() { DataLong = new(ReferenceType.Longs, "longs.sessions"), Target = 9 },
        });
        game.Start();
        var features = new DataFeaturesLong();
        features.Load();
        var shop = features.GetItem<DataFeatureLong>("features.shop")!;
        var garage = features.GetItem<DataFeatureLong>("features.garage")!;
        // Subscribing twice must not count twice: one increment gives one change.
        shop.Subscribe();
        shop.Subscribe();
        garage.Subscribe();
        var changes = 0;
        shop.OnChangedItem.Add(() => changes++);
        Sessions.Increment(1);
        Assert.Equal((false, 1), (shop.Available, changes));
        Sessions.Increment(1);
        Assert.True(shop.Available);
        Assert.False(garage.Available);
        Assert.False(garage.Opened(game.Profile));
        // The counter stands at 2 of 9, so it is the reward alone that opens the garage.
        garage.Reward(null!, game.Profile, 1);
        Assert.True(garage.Available);
        Assert.True(garage.Opened(game.Profile));
    }

    [Fact]
    public void A_resource_gains_what_its_sources_gain()
    {
        game.Design(new ReferenceResources
        {
            ["resources.total"] = new() { IncrementSources = { new ReferenceGetterResource("resources.gold") } },
            ["resources.gold"] = new() { DefaultValue = 100 },
        });
        game.Start();
        // Loading once more must not tie the total to its source a second time, or a gain of 7
        // would count as 14. Losses are not passed on: gold goes 100 + 7 - 50 = 57 while the total
        // stays at 7.
        game.Profile.Deserealize(game.Profile.Serialize());
        SavedGame.Balance("resources.gold").Increment(7);
        SavedGame.Balance("resources.gold").Increment(-50);
        Assert.Equal((57, 7), (game.Gold, SavedGame.Balance("resources.total").Value));
    }

    [Fact]
    public void Balances_end_at_the_largest_number()
    {
        game.Start();
        // The sum of two largest doubles would be infinity and is held at the largest. NaN comes
        // back as 0.
        SavedGame.Balance("resources.gold").Set(double.MaxValue);
        SavedGame.Balance("resources.gold").Increment(double.MaxValue);
        SavedGame.Balance("resources.gems").Set(double.NaN);
        game.Restart();
        Assert.Equal((double.MaxValue, 0), (game.Gold, SavedGame.Balance("resources.gems").Value));
    }

    [Fact]
    public void A_handle_finds_its_record_as_soon_as_there_is_one()
    {
        // Made before there is any record. The null it finds must not be remembered, or it would
        // stay empty after Start.
        var getter = new ReferenceGetter(ReferenceType.Longs, "longs.sessions") { Debug = true };
        Assert.Null(getter.Data);
        game.Start();
        game.Test.ForgetLines();
        Assert.Same(Sessions, getter.Data);
        getter.GetData<DataLong>()!.Set(3);
        Assert.Null(getter.GetData<DataBool>());
        // Three reads are logged: Data, GetData of the right type, and GetData of the wrong type,
        // which is logged although it gives null. Only Set logs a change.
        Assert.Equal(3, game.Test.Lines.Count(line => line.Text.Contains("longs.sessions is used")));
        Assert.Single(game.Test.Lines, line => line.Text.Contains("longs.sessions is changed"));
    }
}
