namespace Fairground.Noxhall;

/// <summary>All tasks that there are, and those of today, each in its slot.</summary>
public sealed class DataQuestsNoxhall : DataQuests
{
    const string Slot = "quest_";

    /// <summary>Two slots of each difficulty.</summary>
    const int SlotsEach = 2;

    readonly List<DataQuestWithDifficulties> quests = [];

    public IReadOnlyList<DataQuestWithDifficulties> Quests => quests;

    public Action? OnQuestsChanged { get; set; }

    public new ReferenceQuestsNoxhall? Reference => base.Reference as ReferenceQuestsNoxhall;

    /// <summary>Draws a whole day. What was done on the last one is paid first.</summary>
    public void ResetDay(IPayer payer)
    {
        foreach (var done in quests.FindAll(static quest => quest.State == QuestState.Completed))
        {
            var reward = BandOf(done)?.Reward;
            if (done.Collect(payer) && reward is not null)
                BehaviourBase.GameInformer?.Create(
                    GameNotification.Base, 1, reward.Icon, string.Format("tasks_paid".Translate(), reward.GetAmountString(payer)));
        }
        quests.Clear();
        Reference?.TimeQuestsRefresh.Update(payer);
        for (var slot = 0; slot < Reference?.Count; slot++)
            GetInactiveQuest(slot, slot / SlotsEach, payer, replaceAvailable: true);
        Send();
    }

    /// <summary>Another task of the same difficulty takes its place. That one can't be exchanged again.</summary>
    public void ReplaceQuest(int slot, IPayer payer)
    {
        // One that got done meanwhile stays, with its reward.
        if (quests.Find(quest => quest.Slot == slot) is not { State: QuestState.Started } former)
            return;
        former.PassOver();
        quests.Remove(former);
        GetInactiveQuest(slot, former.Difficulty, payer, replaceAvailable: false);
        Send();
    }

    /// <summary>Fills a slot, and answers the id of its task; without a fitting one it stays empty.</summary>
    public string GetInactiveQuest(int slot, long difficulty, IPayer payer, bool replaceAvailable)
    {
        if (GetInactiveQuest(difficulty) is not { } quest)
            return "";
        ActivateQuest(quest, difficulty, slot, payer, replaceAvailable);
        return quest.ReferenceId;
    }

    /// <summary>One of those that the player has done least often.</summary>
    public DataQuestWithDifficulties? GetInactiveQuest(long difficulty)
    {
        var candidates = Items.OfType<DataQuestWithDifficulties>()
            .Where(quest => quest.Reference is { Active: true } design && design.TryGetDifficulty(difficulty, out _))
            .Where(quest => !AlreadyHasQuest(quest.ReferenceId) && IsAvailable(quest.ReferenceId))
            .ToList();
        return candidates.Where(quest => quest.Completed == candidates.Min(other => other.Completed)).ToList().RandomElement();
    }

    public bool AlreadyHasQuest(string id) => quests.Exists(quest => quest.ReferenceId == id);

    public void ActivateQuest(DataQuestWithDifficulties quest, long difficulty, int slot, IPayer payer, bool replaceAvailable)
    {
        (quest.Difficulty, quest.Slot) = (difficulty, slot);
        // An earlier slot may have stayed empty.
        quests.Insert(Math.Min(slot, quests.Count), quest);
        if (BandOf(quest) is not { } band)
            return;
        var amount = Chance.Range((int)band.MinValue, (int)band.MaxValue + 1);
        quest.StartAmount = quest.Reference!.Resource.GetData<DataResource>()?.Value ?? 0;
        quest.SetAmount(amount);
        Aim(quest, band);
        // What was completed on another day must not stand in the way.
        quest.SetState(QuestState.Started);
        quest.Init(payer);
        quest.ReplaceAvailable = replaceAvailable;
        StaticType.UI.Reaction(Message.QuestsNotification);
        Send();
        OnQuestsChanged?.Invoke();
    }

    public override void Extract(Dictionary<string, object?>? data)
    {
        base.Extract(data);
        quests.Clear();
        for (var slot = 0; slot < Reference?.Count; slot++)
        {
            if (GetItem<DataQuestWithDifficulties>(data.Extract<string>($"{Slot}{slot}")) is not { } quest)
                continue;
            if (quest.Reference?.TryGetDifficulty(quest.Difficulty, out _) != true)
                quest.Difficulty = slot / SlotsEach;
            if (BandOf(quest) is not { } band)
                continue;
            quest.Slot = slot;
            Aim(quest, band);
            quests.Add(quest);
            if (BehaviourBase.Payer is { } payer)
                quest.Init(payer);
        }
    }

    public override Dictionary<string, object?> Serialize()
    {
        var data = base.Serialize();
        foreach (var quest in quests)
            data[$"{Slot}{quest.Slot}"] = quest.ReferenceId;
        return data;
    }

    protected override DataQuest Make() => new DataQuestWithDifficulties();

    static bool IsAvailable(string id)
    {
        if (BehaviourBase.TaskDispatcher?.QuestAvailable(id) != false)
            return true;
        Log.Info($"!QuestAvailable {id}");
        return false;
    }

    static ReferenceQuestDifficulty? BandOf(DataQuestWithDifficulties quest)
    {
        if (quest.Reference?.TryGetDifficulty(quest.Difficulty, out var band) == true)
            return band;
        Log.Error($"Can't find difficulty {quest.Difficulty} of quest {quest.ReferenceId}");
        return null;
    }

    // The counter goes on for ever: what today asks for begins where it stands.
    static void Aim(DataQuestWithDifficulties quest, ReferenceQuestDifficulty band)
    {
        if (quest.Reference!.Grades.GetGrade(0) is not { } grade)
            return;
        grade.Amount = quest.StartAmount + quest.Amount;
        grade.Reward = band.Reward;
        grade.Rewards.SetList([band.Reward]);
    }
}
