/*
 * Defines the tasks that can be drawn, with their amounts and rewards by difficulty. Tasks lists
 * them by id, Task and InOneMatch turn the amounts into records, and RewardOf sets the price.
 * Table then adds what follows from the id alone: name, icon and counter. Tasks builds a new table
 * at each access, so nothing written to one is found in the next.
 */
namespace Fairground.Noxhall;

/// <summary>The tasks of a day: two easy ones for coins, two for more coins, two hard ones for gems.</summary>
static class TaskTable
{
    /// <summary>
    /// One id serves as key for the wording, the icon, the counter and the saved slot. Changing one
    /// means changing all of these, and a saved day no longer finds its task.
    /// </summary>
    public const string Upgrade = "tasks.upgradeCharacter", LevelUp = "tasks.levelUpAccount", Generators = "tasks.repairGeneratorsSession",
        Kills = "tasks.killSession", Wound = "tasks.wound", Knockdowns = "tasks.knockdowns", GetWounded = "tasks.getWounded",
        AsWren = "tasks.mUnitFemale", AsFinch = "tasks.mUnitMale", Sprint = "tasks.sprint50", Doors = "tasks.2doors5seconds",
        Experience = "tasks.2000ExpSession", Escape = "tasks.escapeIn3Minutes", KillAll = "tasks.killAllIn3Minutes";

    /// <summary>
    /// DataQuestsNoxhall gives two slots to each difficulty, so 6 slots make the difficulties 0, 0,
    /// 1, 1, 2, 2. The day is in seconds.
    /// </summary>
    const int Slots = 6, Day = 24 * 3600;

    /// <summary>What the tasks count, each for itself.</summary>
    public static IEnumerable<string> Counters => Tasks.Items.Select(static task => CounterOf(task.Id));

    public static ReferenceQuestsNoxhall Table
    {
        get
        {
            // Held in a variable because a second access to Tasks would return a table without
            // these changes.
            var table = Tasks;
            foreach (var task in table.Records)
            {
                task.Name = task.Id;
                // "tasks.wound" becomes "UI/Icons/Tasks/wound", and its counter
                // "resources.tasks.wound". Ids must therefore begin with "tasks.".
                task.Icon = $"UI/Icons/Tasks/{task.Id["tasks.".Length..]}";
                task.Resource = new(ReferenceType.Resources, CounterOf(task.Id));
            }
            return table;
        }
    }

    static ReferenceQuestsNoxhall Tasks => new()
    {
        Count = Slots,
        TimeQuestsRefresh = new(Records.TasksTimer, Day),
        [Generators] = InOneMatch((1, 1), (2, 2), (3, 3)),
        [Kills] = InOneMatch((1, 1), (2, 2), (3, 3)),
        [Wound] = Task((2, 3), (4, 6), (8, 10)),
        [Knockdowns] = Task((2, 3), (4, 6), (8, 10)),
        [GetWounded] = Task((2, 3), (4, 6), (8, 10)),
        [Upgrade] = Task((1, 1), (2, 2), (4, 4)),
        [AsWren] = Task((1, 1), (2, 2), (4, 4)),
        [AsFinch] = Task((1, 1), (2, 2), (4, 4)),
        [Sprint] = Task((50, 50), (50, 50)),
        [LevelUp] = Task(null, (1, 1)),
        [Doors] = Task(null, (1, 1), (2, 2)),
        [Experience] = InOneMatch(null, null, (2000, 2000)),
        [Escape] = Task(null, null, (1, 1)),
        [KillAll] = Task(null, null, (1, 1)),
    };

    public static string CounterOf(string id) => $"resources.{id}";

    static ReferenceQuestWithDifficulty InOneMatch(params (double Least, double Most)?[] bands)
    {
        var task = Task(bands);
        task.SessionQuest = true;
        return task;
    }

    /// <summary>
    /// The place of a band is its difficulty, and null leaves that difficulty out: Doors begins at
    /// 1, and Sprint, with two bands, has no hard form. Both ends can be drawn, so (4, 6) asks for
    /// 4, 5 or 6.
    /// </summary>
    static ReferenceQuestWithDifficulty Task(params (double Least, double Most)?[] bands)
    {
        // It begins when it is drawn for a day.
        var task = new ReferenceQuestWithDifficulty { CheckOnInit = false };
        // An empty grade that DataQuestsNoxhall.Aim fills with the day's target and reward.
        // Without it Aim would return early and the task have no goal.
        task.Grades.Add(new() { Id = "tasks.grade" });
        foreach (var (difficulty, band) in bands.Index())
        {
            if (band is not var (least, most))
                continue;
            task.Difficulties.Add(new()
            {
                Difficulty = difficulty,
                MinValue = least,
                MaxValue = most,
                Reward = RewardOf(difficulty),
            });
        }
        return task;
    }

    static ReferenceRewardUniversal RewardOf(int difficulty) => difficulty switch
    {
        0 => new(CommonRecords.SoftCurrency, 40),
        1 => new(CommonRecords.SoftCurrency, 100),
        _ => new(CommonRecords.HardCurrency, 10),
    };
}
