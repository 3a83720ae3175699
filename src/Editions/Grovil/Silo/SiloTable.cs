/*
 * Turns the list of silo levels into a new ReferenceSilos on each read of Table, carrying the
 * former level's minutes along so that an entry also knows what it gains.
 */
namespace Fairground.Grovil;

static class SiloTable
{
    /// <summary>How many minutes each level holds, what it costs in gems, and whether the silo grows with it.</summary>
    static readonly (int Minutes, int Gems, bool Grows)[] levels =
    [
        (60, 0, false),
        (90, 10, true),
        (120, 20, false),
        (180, 30, true),
        (240, 40, false),
        (300, 50, true),
        (360, 60, false),
        (480, 80, true),
        (600, 100, false),
        (720, 120, true),
    ];

    public static ReferenceSilos Table
    {
        get
        {
            var table = new ReferenceSilos();
            var former = 0;
            foreach (var (minutes, gems, grows) in levels)
            {
                // Delta is the gain over the level before, so the rows must stay in rising order
                // of minutes: 60 gives 60, then 90 gives 30.
                table.Add(new()
                {
                    Period = minutes,
                    Delta = minutes - former,
                    LevelUp = grows,
                    Price = new(CommonRecords.Gems, gems) { Category = "silo" },
                });
                former = minutes;
            }
            return table;
        }
    }
}
