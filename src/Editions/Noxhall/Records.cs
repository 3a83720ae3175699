/*
 * Names the saved values and data tables of the game and describes their defaults. The static
 * fields are typed handles, each made of a reference type and, for single values, an id; other
 * classes read and write through their Data. Tables gives the matching descriptions, with the same
 * handles as keys. Resources adds to its fixed entries those of Roster, BoxTable and TaskTable.
 */
namespace Fairground.Noxhall;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    /// <summary>
    /// These four name a whole table by its type, so they need no id; the records below pick one
    /// entry by its id.
    /// </summary>
    public static readonly Table<DataUnitsNoxhall> Units = new(ReferenceType.Units);
    public static readonly Table<DataScenesNoxhall> Scenes = new(ReferenceType.Scenes);
    public static readonly Table<DataQuestsNoxhall> Tasks = new(ReferenceType.Quests);
    public static readonly Table<DataLootBoxesUniversal> Boxes = new(ReferenceType.LootBoxes);

    /// <summary>The player wants to be told what he can do.</summary>
    public static readonly Record<DataBool> Hints = new(ReferenceType.Bools, "bools.hints");

    /// <summary>Matches, to the end or not.</summary>
    public static readonly Record<DataLong> Battles = new(ReferenceType.Longs, "longs.battles");

    /// <summary>The day of the year of the last match.</summary>
    public static readonly Record<DataLong> LastDay = new(ReferenceType.Longs, "longs.lastDay.battles");

    /// <summary>The matches before that day.</summary>
    public static readonly Record<DataLong> LastDayBattles = new(ReferenceType.Longs, "longs.lastDay.battles.count");

    // Moments from which something is counted.

    public static readonly Record<DataResource> TasksTimer = new(ReferenceType.Resources, "resources.timeTasks");
    /// <summary>
    /// The id is also the key of the saved value, so another id would leave the old value behind.
    /// </summary>
    public static readonly Record<DataResource> RateUsTimer = new(ReferenceType.Resources, "resources.timeRateUs");

    /// <summary>When the hunter last broke a door, by the clock of the run.</summary>
    public static readonly Record<DataResource> LastDoor = new(ReferenceType.Resources, "resources.tasks.2doors5secondsTimer");

    /// <summary>
    /// A new record of this class needs an entry here or in Resources, in the collection that fits
    /// its type, as the handles above have. Each read builds the collections anew.
    /// </summary>
    public static IEnumerable<ReferenceCollection> Tables =>
    [
        Resources,
        new ReferenceStrings
        {
            [CommonRecords.Login] = new() { DefaultValue = "Player" },
            [CommonRecords.PlayerId] = new(),
        },
        new ReferenceBools
        {
            [Hints] = new() { DefaultValue = true },
        },
        new ReferenceLongs
        {
            [CommonRecords.Sessions] = new(),
            [Battles] = new(),
            [LastDay] = new(),
            [LastDayBattles] = new(),
        },
    ];

    /// <summary>
    /// Currencies start with their DefaultValue, 150 of the soft and 10 of the hard one. Timers,
    /// counters and the volume use the same kind of entry, but with IsVisible = false, as they are
    /// no goods to be shown.
    /// </summary>
    static ReferenceResources Resources
    {
        get
        {
            var table = new ReferenceResources
            {
                [CommonRecords.SoftCurrency] = new()
                {
                    Name = "resources.soft.name",
                    Icon = "UI/Icons/coin",
                    DefaultValue = 150,
                    PageOnClick = Page.Shop,
                },
                [CommonRecords.HardCurrency] = new()
                {
                    Name = "resources.hard.name",
                    Icon = "UI/Icons/gem",
                    DefaultValue = 10,
                    PageOnClick = Page.Shop,
                },
                [CommonRecords.Experience] = new() { Icon = "UI/Icons/star", IsVisible = false },
                [CommonRecords.SoundVolume] = new() { DefaultValue = 1, IsVisible = false },
                [TasksTimer] = new() { IsVisible = false },
                [RateUsTimer] = new() { IsVisible = false },
                [LastDoor] = new() { IsVisible = false },
            };
            // Entries are set by index, so an id that is already there is replaced instead of
            // failing as a duplicate.
            foreach (var (id, resource) in Roster.Resources)
                table[id] = resource;
            // Runs last, so an id from these two lists ends up hidden even if it was described
            // before. Each id gets an object of its own.
            foreach (var id in BoxTable.Timers.Concat(TaskTable.Counters))
                table[id] = new() { IsVisible = false };
            return table;
        }
    }
}
