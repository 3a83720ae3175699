/*
 * Lists the quests with what each one counts, its targets and the gems for them. Each entry ends
 * in Of, which sets the name and adds the grades in the order given; Daily, Ship and Rating only
 * prepare the quest for it. Table makes new objects at each reading, so whoever needs the same
 * quests again must keep the ones he got.
 */
namespace Fairground.Fusemark;

/// <summary>Small tasks for gems: some for each day, some for the whole way.</summary>
static class QuestTable
{
    const int Day = 24 * 3600;

    public static ReferenceQuests Table => new()
    {
        ["quests.daily.merge40"] = Daily(new ReferenceQuestMerge(), Records.DailyQuest1, 40, gems: 2),
        ["quests.daily.merge120"] = Daily(new ReferenceQuestMerge(), Records.DailyQuest2, 120, gems: 4),
        ["quests.daily.ads"] = Daily(new ReferenceQuestAds { ResourceId = Records.Ads }, Records.DailyQuest3, 3, gems: 4),
        ["quests.merge"] = Of(new ReferenceQuestMerge(), (100, 5), (500, 10), (1500, 15), (3000, 20), (6000, 30)),
        ["quests.unit010"] = Ship(10, gems: 10),
        ["quests.unit020"] = Ship(20, gems: 10),
        ["quests.unit030"] = Ship(30, gems: 20),
        ["quests.unit040"] = Ship(40, gems: 30),
        ["quests.unit050"] = Ship(50, gems: 50),
        ["quests.rank"] = Of(new ReferenceQuestRank(), (20, 10), (50, 20), (100, 40)),
        ["quests.ads"] = Of(new ReferenceQuestAds { ResourceId = Records.Ads }, (10, 5), (50, 10), (200, 20)),
        ["quests.rating001"] = Rating,
    };

    // The grades pass by in silence, and the last one pays for all.
    static ReferenceQuest Rating
    {
        get
        {
            // The targets fall from place 1000 to place 1, as a lower place is better. Nine grades
            // give 5 gems each and the last gives 50, 95 in all.
            var quest = Of(new ReferenceQuestRating { LowerBetter = true },
                (1000, 5), (500, 5), (250, 5), (100, 5), (50, 5), (25, 5), (10, 5), (5, 5), (3, 5), (1, 50));
            return quest;
        }
    }

    /// <summary>
    /// The level chooses the ship and isn't the target: Ship(30, 20) asks for one ship of level 30.
    /// </summary>
    static ReferenceQuest Ship(int level, int gems) => Of(new ReferenceQuestUnit { UnitId = Records.UnitId(level) }, (1, gems));

    /// <summary>
    /// Each daily quest has a single grade and a timer record of its own, so one can wait out its
    /// 86,400 seconds apart from the others.
    /// </summary>
    static ReferenceQuest Daily(ReferenceQuest quest, Record timer, int target, int gems)
    {
        quest.Section = QuestSection.DailyQuests;
        quest.Requirement = new(timer, Day);
        return Of(quest, (target, gems));
    }

    static ReferenceQuest Of(ReferenceQuest quest, params (int Target, int Gems)[] grades)
    {
        // Quests of one type share a name: both daily merge quests and the long one are called
        // quest.merge.
        quest.Name = quest.QuestType;
        foreach (var (target, gems) in grades)
            quest.Grades.Add(new() { Amount = target, Reward = Gives.Gems(gems) });
        return quest;
    }
}
