namespace Fairground.Runtime;

/// <summary>
/// Rise on a leaderboard. The amount is a place, so less is better, and the grades pass by in silence: the quest is
/// complete when the last one is behind, and then it pays for all.
/// </summary>
public sealed class ReferenceQuestRating : ReferenceQuest
{
    /// <summary>Stands for no place at all.</summary>
    const double LastOfAll = 9999;

    DataTop? dataTop;
    ReferenceQuestGrade? all;

    [Saved("topId")]
    public string TopId { get; set; } = "tops.earnings";

    public override string QuestType => "quest.rating";

    public override ReferenceQuestGrade? CurrentGrade =>
        base.CurrentGrade ?? (Data is { State: not QuestState.Started } ? all ??= AllInOne() : null);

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

    // They all give the same thing.
    ReferenceQuestGrade? AllInOne()
    {
        if (Grades.Records is not [.., var last])
            return null;
        var whole = new ReferenceQuestGrade { Amount = last.Amount, Reward = (ReferenceRewardUniversal)last.Reward.Clone() };
        whole.Reward.Amount = Grades.Records.Sum(static grade => grade.Reward.Amount);
        return whole;
    }
}
