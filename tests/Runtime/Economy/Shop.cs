/*
 * Gives economy tests a running game with a profile, a few simple units and an analytics recorder.
 * A derived class supplies Tables and calls Start before it touches Payer, Gold or Balance. Leave
 * then closes and reopens the game on newly made tables, so data objects fetched earlier should be
 * looked up again.
 */
namespace Fairground.Runtime.Tests;

/// <summary>A profile with everything that the economy keeps.</summary>
sealed class ShopProfile : ProfileBase
{
    public ShopProfile()
    {
        Own("permanentBonuses", new DataPermanentBonuses());
        Own("timeBonuses", new DataTimeBonuses());
        Own("timeWarps", new DataTimeWarps());
        Own("lootBoxes", new DataLootBoxesUniversal());
        Own("rewardsCounter", new DataRewardsCounter());
        Own("levels", new DataLevels());
        Own("actions", new DataActions());
        Own("units", new DataUnits());
        Own("tutorials", new DataTutorials());
        Own("tops", new DataTops());
        Own("seasons", new DataSeasons());
        Own("social", new DataSocialNetworks());
        Own("tests", new DataABTests());
        Own("events", new DataGameEvents());
        Own("quests", new DataQuests());
    }
}

sealed class ReferenceUnit : Reference;

sealed class ReferenceUnits() : ReferenceTable<ReferenceUnit>(ReferenceType.Units);

sealed class DataUnit : Data
{
    public long Bought { get; set; }

    /// <summary>
    /// A test sets Bought directly, and so moves what a price depends on without buying a unit.
    /// </summary>
    public override long PriceDependenceValue => Bought;
}

/// <summary>They earn three gold a second.</summary>
sealed class DataUnits() : DataTable<DataUnit>(ReferenceType.Units)
{
    /// <summary>
    /// Constant whatever units are owned, so earnings can be checked by hand: 10 seconds are 30.
    /// </summary>
    public override double EarningPerSecond => 3;
}

/// <summary>A game that sells, with 100 gold to begin with.</summary>
public abstract class Shop : IDisposable
{
    readonly SavedGame game = new() { MakeProfile = () => new ShopProfile() };

    /// <summary>
    /// The same list is handed to the Analyst in Start, so what it records can be read here.
    /// </summary>
    protected readonly List<string> Events = [];

    protected TestGame Test => game.Test;

    protected IPayer Payer => game.Profile;

    /// <summary>Made anew for each run, as a game's own tables are.</summary>
    protected abstract IEnumerable<ReferenceCollection> Tables { get; }

    public void Dispose() => game.Dispose();

    protected static DataResource Balance(string id) => SavedGame.Balance($"resources.{id}");

    /// <summary>
    /// Looked up at each reading, so it stays right after a restart.
    /// </summary>
    protected static double Gold => Balance("gold").Value;

    protected static ReferenceResources Resources(params string[] more)
    {
        // Only gold gets a default amount here. Resources("gems") yields gold, gems and
        // registrationDate, which is added for every caller.
        var resources = new ReferenceResources { ["resources.gold"] = new() { DefaultValue = 100 } };
        foreach (var name in more.Append("registrationDate"))
            resources[$"resources.{name}"] = new();
        return resources;
    }

    protected void Start()
    {
        // The tables have to be in place before the game starts on them.
        game.Design([.. Tables]);
        game.Start();
        Test.Add(new SceneObject("analytics") { new Analyst { Events = Events } });
    }

    /// <summary>Closes the game for some time.</summary>
    protected void Leave(double seconds, bool kill = false)
    {
        // The clock moves before the restart, so the game wakes at the new time. Negative seconds
        // set the clock back.
        Test.Skip(TimeSpan.FromSeconds(seconds));
        game.Design([.. Tables]);
        game.Restart(kill);
    }

    internal sealed class Analyst : StaticBehaviour, IAnalytics
    {
        [NotAuthored]
        public List<string> Events { get; set; } = [];

        public override StaticType StaticType => StaticType.Analytics;

        /// <summary>
        /// Keeps the name and the values but drops the keys: an event "buy" with values 1 and 2
        /// becomes "buy 1 2".
        /// </summary>
        public void SendEvent(string eventName, Dictionary<string, object?> data) =>
            Events.Add($"{eventName} {string.Join(" ", data.Values)}");

        public void SendPurchase(IInAppItem item) { }

        public void SendADS(string eventName, Dictionary<string, object?> data) { }
    }
}
