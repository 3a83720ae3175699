/*
 * Sends events and purchases through Analytics and reads back the lines that the platforms write
 * to the analytics file. Begin starts the game, adds the platforms and notes how many lines are
 * there already, so that Written shows what the test itself has caused. The lists of platforms to
 * be told are changed before Begin.
 */
namespace Fairground.Runtime.Tests;

public sealed class AnalyticsTests : IDisposable
{
    sealed record Item : IInAppItem
    {
        public string ID => "gems.small";
        public string Title => "Gems";
        public decimal LocalizedPrice => 3.99m;
        /// <summary>
        /// The price as the player sees it, with a comma and a currency sign. The file must carry
        /// LocalizedPrice instead, written with a point.
        /// </summary>
        public string Price => "3,99 €";
        public string ISO => "EUR";
        public string TransactionID { get; set; } = "t1";
        public string Receipt { get; set; } = "";
    }

    readonly SavedGame game = new();
    readonly Analytics analytics = new();
    /// <summary>
    /// How many lines Written skips. It is 0 until Begin has counted, so the first count covers the
    /// whole file.
    /// </summary>
    int beginning;

    public void Dispose() => game.Dispose();

    static string[] All => (PlayerFiles.Read(AnalyticsFile.Path) ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries);

    List<string> Written => [.. All.Skip(beginning)];

    void Begin()
    {
        game.Start();
        game.Test.Add(new SceneObject
        {
            analytics, new AttributionAPI(), new DeviceMetricsAPI(), new EngineAnalyticsAPI(), new ProductAnalyticsAPI(),
            new SocialSdkAPI(),
        });
        game.Test.Frames(1);
        beginning = Written.Count;
    }

    [Fact]
    public void Events_carry_the_players_lifetime_and_purchases_a_price_that_machines_read()
    {
        Begin();
        // Registered sixty seconds ago, which gives the life_time of 60.0 below.
        SavedGame.Balance("resources.registrationDate").Set(ExtensionsBase.CurrentTime - 60);
        analytics.SendEvent("level", new() { ["time"] = AdType.Banner, ["part"] = 0.5f });
        analytics.SendPurchase(new Item());
        Assert.Equal(
        [
            """{"at":"2029-01-01T08:00:01Z","platform":"device metrics","event":"level","data":"""
                + """{"time":"Banner","part":0.5,"life_time":60.0}}""",
            """{"at":"2029-01-01T08:00:01Z","platform":"attribution","event":"af_revenue","data":"""
                + """{"af_currency":"EUR","af_revenue":"3.99","af_quantity":"1"}}""",
        ], Written);
    }

    [Fact]
    public void Whoever_is_listed_is_told_and_who_is_missing_costs_nobody_else_the_event()
    {
        // Pedia has no analytics and stands first, so the three lines below show that the loop
        // goes on after it: two from the platforms named here and one from the default list.
        analytics.EventsAnalitycs.InsertRange(0, [StaticType.Pedia, StaticType.AnalyticsEngine, StaticType.AnalyticsSocialSdk]);
        analytics.PurchasesAnalitycs.AddRange(
        [
            StaticType.AnalyticsDeviceMetrics, StaticType.AnalyticsEngine, StaticType.AnalyticsProduct, StaticType.AnalyticsSocialSdk,
        ]);
        Begin();
        var data = new Dictionary<string, object?>();
        game.Test.Expect("Analytics  is null");
        analytics.SendEvent("start", data);
        // SendEvent adds its own keys to the dictionary it is given, so a caller who uses it again
        // carries them along.
        Assert.Equal(["life_time", "eventName"], data.Keys);
        Assert.Equal(3, Written.Count);
        analytics.SendPurchase(new Item());
        Assert.Equal(7, Written.Count);
    }

    [Fact]
    public void The_file_never_grows_without_end()
    {
        Begin();
        // The file drops old lines as it grows, so a count from before no longer fits.
        beginning = 0;
        for (var i = 0; i < 2000; i++)
            analytics.SendEvent("step", new() { ["number"] = i });
        var text = PlayerFiles.Read(AnalyticsFile.Path)!;
        // Trimming keeps at least a third of the longest size, cuts between lines, so that each
        // still parses, and spares the newest event.
        Assert.InRange(text.Length, AnalyticsFile.Longest / 3, AnalyticsFile.Longest);
        Assert.All(Written, line => JsonHelper.FromJSON(line));
        Assert.Contains("\"number\":1999", Written[^1]);
    }
}
