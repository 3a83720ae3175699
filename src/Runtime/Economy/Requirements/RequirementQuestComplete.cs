namespace Fairground.Runtime;

/// <summary>The player must have left a grade of a quest behind.</summary>
public sealed class RequirementQuestComplete : Requirement
{
    /// <summary>Stands for none where a table needs an id.</summary>
    const string NoQuest = "quests.empty";

    DataQuest? dataQuest;

    [Saved("questId")]
    public string QuestId { get; set; } = "";

    [Saved("level")]
    public long Level { get; set; }

    /// <summary>The key of the text while there is no quest.</summary>
    [Saved("label")]
    public string Label { get; set; } = "";

    public override string RequirementType => "requirement.quest";

    public DataQuest? DataQuest => dataQuest ??= ReferenceType.Quests.GetNamed<DataQuest>(QuestId);

    public override bool IsNull => Id.Length == 0 || QuestId is "" or NoQuest;

    public override string Description
    {
        get => QuestId.Length == 0 ? "" : DataQuest?.Reference?.Name.Translate() ?? "";
        set { }
    }

    public override bool Check(IPayer payer) => IsNull || DataQuest is not { } quest || Level < quest.Level;

    public override double Percent(IPayer payer) => Grade is { } grade ? DataQuest!.Amount / grade.Amount : 1;

    public override string Text(IPayer payer) =>
        Grade is { } grade ? $"{DataQuest!.Amount}/{grade.Amount}" : Label.Translate();

    ReferenceQuestGrade? Grade =>
        QuestId.Length == 0 ? null : DataQuest?.Reference?.Grades.ItemsByLevel.GetValueOrDefault(Level);
}
