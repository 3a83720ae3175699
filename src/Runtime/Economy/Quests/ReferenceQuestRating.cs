namespace Fairground.Runtime;

/// <summary>
/// Rise on a leaderboard. The amount is a place, so less is better, and the grades pass by in silence: the quest is
/// complete when the last one is behind.
/// </summary>
public sealed class ReferenceQuestRating : ReferenceQuest
{
    /// <summary>Stands for no place at all.</summary>
    const double LastOfAll = 9999;

    DataTop? dataTop;

    [Saved("topId")]
    public string TopId { get; set; } = "tops.earnings";

    public override string QuestType => "quest.rating";

    protected override object?[] NameValues => [CurrentGrade?.Amount];

    DataTop? DataTop => dataTop ??= ReferenceType.Tops.GetNamed<DataTop>(TopId);

    public override void Init(IPayer payer)
    {
        base.Init(payer);
        Watch(DataTop);
    }

    public override void Check()
    {
        if (Data is not { } data)
            return;
        if (DataTop is { Entered: true } top)
            data.SetPlace(top.Place + 1);
        if (DataTop is not { Entered: true } || data.Amount <= 0)
            data.SetAmount(LastOfAll);
        if (data.State != QuestState.Started)
            return;
        if (CurrentGrade is not { } grade)
            Complete();
        else if (grade.Amount >= data.Amount)
            data.PassGrade();
    }
}
