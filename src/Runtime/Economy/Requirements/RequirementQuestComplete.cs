namespace Fairground.Runtime;

/// <summary>The player must have left a grade of a quest behind.</summary>
public sealed class RequirementQuestComplete : Requirement
{
    /// <summary>Stands for none where a table needs an id.</summary>
    const string NoQuest = "quests.empty";

    DataQuest? dataQuest;

    public string QuestId { get; set; } = "";

    public long Level { get; set; }

    /// <summary>The key of the text while there is no quest.</summary>
    public string Label { get; set; } = "";

    public override string RequirementType => "requirement.quest";

    public DataQuest? DataQuest => dataQuest ??= ReferenceType.Quests.GetData<DataQuest>(QuestId);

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

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("questId", QuestId)
        .With("level", Level)
        .With("label", Label);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        QuestId = data.Extract<string>("questId") ?? "";
        Level = data.Extract<long>("level");
        Label = data.Extract<string>("label") ?? "";
    }

    ReferenceQuestGrade? Grade =>
        QuestId.Length == 0 ? null : DataQuest?.Reference?.Grades.ItemsByLevel.GetValueOrDefault(Level);
}
