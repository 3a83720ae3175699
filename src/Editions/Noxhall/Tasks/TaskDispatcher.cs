/*
 * Keeps the day of tasks going. Once the profile is loaded, WatchDay looks every second whether
 * the day has run out, and ResetDay then has DataQuestsNoxhall pay what is done and draw anew.
 * During that drawing the data asks back through QuestAvailable which tasks the player can do at
 * all. Messages drive the rest: a return to the lobby resets the tasks bound to one match, and a
 * skip starts a film, whose end exchanges the task in the remembered slot.
 */
namespace Fairground.Noxhall;

/// <summary>Hands out the tasks of the day, counts for them, and exchanges one for a film.</summary>
public sealed class TaskDispatcher : StaticBehaviour, ITaskDispatcher
{
    /// <summary>
    /// Slots count from 0, so no task is ever found under this one.
    /// </summary>
    const int NoSlot = -1;

    /// <summary>A day is too short for more than so much experience.</summary>
    const double NearRank = 3000;

    /// <summary>Who must be there, and have learnt what, so that a task can be done. One of several is enough.</summary>
    static readonly Dictionary<string, (string Unit, string? Ability)[]> rules = new()
    {
        [TaskTable.AsWren] = [(Roster.Wren, null)],
        [TaskTable.AsFinch] = [(Roster.Finch, null)],
        [TaskTable.Sprint] = [(Roster.Otto, AbilityTable.Sprint)],
        [TaskTable.Doors] = [(Roster.Butcher, AbilityTable.Ram), (Roster.Prisoner, AbilityTable.Ram)],
    };

    /// <summary>
    /// Remembered from the click until the film answers, because OnWatched is told only the result
    /// and not the slot.
    /// </summary>
    int slotToReplace = NoSlot;

    public bool DebugEnabled { get; set; }

    /// <summary>The film that pays for another task.</summary>
    public ReferencePriceAds Rewarded { get; set; } = new() { Id = "prices.task", PlacementId = "task" };

    public override StaticType StaticType => StaticType.TaskDispatcher;

    public IReadOnlyList<DataQuestWithDifficulties> Quests => Data?.Quests ?? [];

    static DataQuestsNoxhall? Data => Records.Tasks.Data;

    public DataQuestWithDifficulties? GetQuest(string id) => Quests.FirstOrDefault(quest => quest.ReferenceId == id);

    /// <summary>
    /// Counts only for a task that is among today's; for another id nothing happens.
    /// </summary>
    public void Increment(string questID, double increment) =>
        GetQuest(questID)?.Reference?.Resource.GetData<DataResource>()?.Increment(increment);

    public void ResetDay()
    {
        if (Payer is not { } payer)
            return;
        Data?.ResetDay(payer);
        StaticType.UI.Reaction(Message.QuestsRefreshed);
    }

    /// <summary>
    /// A task without a rule here counts as available. With a rule, one fitting entry suffices:
    /// Doors is open if either Butcher or Prisoner has Ram.
    /// </summary>
    public bool QuestAvailable(string id) =>
        id switch
        {
            TaskTable.Upgrade => Records.Units.Data?.Items.OfType<DataUnitNoxhall>().Any(CanGrow) == true,
            TaskTable.LevelUp => IsRankNear,
            _ => !rules.TryGetValue(id, out var rule) || rule.Any(one => Can(one.Unit, one.Ability)),
        };

    /// <summary>
    /// With 10000 needed for the next rank and 7500 gained, 2500 are missing and the task may come;
    /// with 6000 gained it may not. The comparison of levels turns down an answer that is no higher
    /// rank. If the experience is unknown, the comparison with null is false, so the task stays
    /// away.
    /// </summary>
    static bool IsRankNear => RankSystem is { Current: { } current } ranks && ranks.GetRank((int)current.Level) is { } next
        && next.Level > current.Level && next.Cost - CommonRecords.Experience.Data?.Value <= NearRank;

    static bool CanGrow(DataUnitNoxhall unit) => unit is { HasNextGrade: true, LevelUpProcess: false };

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            Begin();
        else if (message == Message.LevelLoaded && parameters.Get<DataSceneNoxhall>() is { } scene)
            Enter(scene.MapType);
        else if (message == Message.QuestSkip)
            ReplaceQuest(parameters.Get<int>());
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    void Begin()
    {
        Coroutines?.StartStaticCoroutine(this, WatchDay());
        ResetSessionQuests();
    }

    /// <summary>
    /// The unit needs a level above 0, and the ability must ask for no higher level than the unit
    /// has. An ability that isn't found gives null, which compares as false.
    /// </summary>
    static bool Can(string id, string? ability) =>
        Records.Units.Data?.GetItem<DataUnitNoxhall>(id) is { Level: > 0 } unit
        && (ability is null || unit.GetAbilityBinding(ability)?.Reference?.Level <= unit.Level);

    static void Enter(MapType map)
    {
        if (map == MapType.Battle)
            Records.LastDoor.Data?.Set(Time.Now);
        else if (map == MapType.Hangar)
            ResetSessionQuests();
    }

    IEnumerator<Wait> WatchDay()
    {
        // Without its timer a day would end in every second.
        if (Data?.Reference?.TimeQuestsRefresh is { DataResource: null } && Quests.Count == 0)
            ResetDay();
        while (IsRunning)
        {
            // DataQuestsNoxhall.ResetDay updates this timer before it draws. Were that left out,
            // the time would stay used up and a new day be drawn each second.
            if (Data?.Reference?.TimeQuestsRefresh is { DataResource: not null, Left: <= 0 })
            {
                if (DebugEnabled)
                    Log.Info("RefreshQuests");
                ResetDay();
            }
            yield return Wait.RealSeconds(1);
        }
    }

    /// <summary>They must be done between two visits to the lobby.</summary>
    static void ResetSessionQuests()
    {
        if (Payer is not { } payer)
            return;
        foreach (var quest in Data?.Quests ?? [])
        {
            // Only unfinished ones start over. A completed one keeps its reward until it is taken.
            if (quest is { State: QuestState.Started, Reference.SessionQuest: true })
                quest.Reset(payer);
        }
    }

    void ReplaceQuest(int slot)
    {
        slotToReplace = slot;
        // Without a film this says so by itself.
        if (Payer is { } payer)
            Rewarded.Pay(payer, OnWatched);
    }

    void OnWatched(bool result)
    {
        if (!result || Payer is not { } payer)
        {
            StaticType.UI.Reaction(Message.Warning);
            return;
        }
        // A task completed while the film ran is left alone by ReplaceQuest, so its reward isn't
        // lost.
        Data?.ReplaceQuest(slotToReplace, payer);
        slotToReplace = NoSlot;
        StaticType.UI.Reaction(Message.QuestsRefreshed);
    }
}
