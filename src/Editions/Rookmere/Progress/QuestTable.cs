/*
 * Lists the long quests, each tied to a counter in Records and paid in money. Every read of Table
 * builds new objects, so changing one result doesn't touch the next.
 */
namespace Fairground.Rookmere;

/// <summary>What one strives for over many matches. Each has three grades.</summary>
static class QuestTable
{
    public static ReferenceQuests Table => new()
    {
        ["quests.wins"] = Of(Records.Wins, (1, 200), (5, 600), (20, 2000)),
        ["quests.kills"] = Of(Records.Kills, (10, 200), (50, 600), (250, 2000)),
        ["quests.battles"] = Of(Records.Battles, (5, 150), (25, 500), (100, 1500)),
        ["quests.cars"] = Of(Records.Cars, (3, 150), (15, 500), (60, 1500)),
    };

    /// <summary>
    /// The pairs become grades in the order given: for wins, 1 pays 200, 5 pays 600 and 20 pays
    /// 2000.
    /// </summary>
    static ReferenceQuestLong Of(Record counter, params (int Target, int Money)[] grades)
    {
        var quest = new ReferenceQuestLong { LongId = counter, Name = $"{counter.Id}.quest" };
        foreach (var (target, money) in grades)
            quest.Grades.Add(new() { Amount = target, Reward = new(CommonRecords.Money, money) });
        return quest;
    }
}
