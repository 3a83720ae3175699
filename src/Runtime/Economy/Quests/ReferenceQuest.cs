namespace Fairground.Runtime;

public enum QuestSection
{
    DailyQuests = 0,
    Achievements = 1,
}

/// <summary>
/// Something to strive for, grade by grade. Each kind watches one thing of the player's and brings the quest's
/// amount in line with it.
/// </summary>
public abstract class ReferenceQuest : Reference
{
    string name = "";

    [Saved("section")]
    public QuestSection Section { get; set; } = QuestSection.Achievements;

    /// <summary>When it has run out, a quest that counts begins anew. Without a resource that never happens.</summary>
    [Saved("requirement")]
    public RequirementTimeResource Requirement { get; set; } = new();

    [Saved("grades")]
    public ReferenceQuestGrades Grades { get; } = [];

    /// <summary>The first place is better than the second.</summary>
    public bool LowerBetter { get; set; }

    /// <summary>A reached grade leads to the next one without waiting for the player.</summary>
    [Saved("nextGradeOnComplete")]
    public bool NextGradeOnComplete { get; set; }

    /// <summary>Begins as soon as the player's quests are loaded.</summary>
    public bool CheckOnInit { get; set; } = true;

    /// <summary>Begins anew with each session.</summary>
    public bool SessionQuest { get; set; }

    /// <summary>The word for its kind.</summary>
    public abstract string QuestType { get; }

    /// <summary>A key when it is written. When it is read, the player's text with the numbers of the present grade.</summary>
    public override string Name
    {
        get => CurrentGrade is not null && NameValues is { } values ? string.Format(name.Translate(), values) : name;
        set => name = value;
    }

    public override DataQuest? Data => base.Data as DataQuest;

    public virtual ReferenceQuestGrade? CurrentGrade => Data is { } data ? Grades.GetGrade(data.Level) : null;

    public ReferenceQuestGrade? NextGrade => Data is { } data ? Grades.GetGrade(data.Level + 1) : null;

    /// <summary>Whether it counts what happens, and so can begin anew. All others follow something that only grows.</summary>
    public virtual bool Counts => false;

    /// <summary>Begins to watch. Calling it again, as after a copy from the server, changes nothing.</summary>
    public virtual void Init(IPayer payer) => Renew();

    /// <summary>
    /// Begins anew what counts and has run out. A reward that still waits for the player waits on. Whoever shows the quest
    /// asks first: the game may have been open since yesterday.
    /// </summary>
    public virtual bool Renew()
    {
        // One without a resource has always run out.
        if (!Counts || Data is not { State: not QuestState.Completed } data || Requirement.DataResource is null
            || BehaviourBase.Payer is not { } payer || !Requirement.Check(payer))
            return false;
        Requirement.Update(payer);
        data.BeginAnew();
        return true;
    }

    /// <summary>Completes the present grade if it is reached.</summary>
    public virtual void Check()
    {
        if (Data is { State: QuestState.Started } data && CurrentGrade?.Amount <= data.Amount)
            Complete();
    }

    public virtual void Complete() => Data?.Complete();

    /// <summary>Whoever has completed the grade has earned it, whatever has become of the amount since.</summary>
    public virtual void GetReward(IPayer payer) => CurrentGrade?.Reward.Pay(payer);

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("name", name)
        .With("questType", QuestType);

    /// <summary>What stands in the name's places; null for kinds whose name has none.</summary>
    protected virtual object?[]? NameValues => null;

    /// <summary>Hears of each change of what the quest watches, once.</summary>
    protected void Watch(Data? source)
    {
        source?.OnChangedItem.Remove(Check);
        source?.OnChangedItem.Add(Check);
    }
}
