/*
 * Declares the saved counters and the tables that hold their starting values. Code elsewhere names
 * a value through these fields, while Tables gives each one its entry.
 */
namespace Fairground.Tarnvey;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    public static readonly Table<DataWeapons> Weapons = new(ReferenceType.Weapons);

    public static readonly Record<DataResource> Credits = new(ReferenceType.Resources, "resources.credits");

    /// <summary>
    /// Builds new collections at each call.
    /// </summary>
    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            // Credits and experience both begin at 1,000,000, which is also the cost of the first
            // rank in RankTable, so a new player has just reached it.
            [Credits] = new() { Name = "resources.credits.name", Icon = "UI/Icons/coin", DefaultValue = RankTable.Start },
            [CommonRecords.Experience] = new() { Icon = "UI/Icons/star", DefaultValue = RankTable.Start, IsVisible = false },
        },
        new ReferenceStrings
        {
            [CommonRecords.Login] = new(),
            [CommonRecords.PlayerId] = new(),
        },
        new ReferenceLongs
        {
            [CommonRecords.Sessions] = new(),
        },
    ];
}
