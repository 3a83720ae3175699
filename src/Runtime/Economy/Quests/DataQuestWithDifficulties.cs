namespace Fairground.Runtime;

/// <summary>
/// A quest whose goal was drawn for this player: the amount is how much more of the resource it asks for, and the
/// first grade has the value that the resource must reach.
/// </summary>
public sealed class DataQuestWithDifficulties : DataQuest
{
    /// <summary>Its place among the active ones.</summary>
    public long Slot { get; set; }

    [Saved("replaceAvailable")]
    public bool ReplaceAvailable { get; set; } = true;

    [Saved("difficulty")]
    public long Difficulty { get; set; } = -1;

    public override ReferenceQuestWithDifficulty? Reference => base.Reference as ReferenceQuestWithDifficulty;

    public double TargetAmount => FirstGrade?.Amount ?? 0;

    public double TargetDelta => TargetAmount - StartAmount;

    public double CurrentProgress => Math.Min((float)Amount, (float)(ResourceValue - StartAmount));

    public override bool Collect(IPayer payer)
    {
        if (State != QuestState.Completed)
            return false;
        Reference?.GetReward(payer);
        SetState(QuestState.Collected);
        return true;
    }

    /// <summary>Asks for the same once more, from where the player is now.</summary>
    public override void Reset(IPayer payer)
    {
        Log.Info($"Resetting session quest {ReferenceId}");
        StartAmount = ResourceValue;
        if (FirstGrade is { } grade)
            grade.Amount = StartAmount + Amount;
        Init(payer);
        SetState(QuestState.Started);
        base.Reset(payer);
    }

    ReferenceQuestGrade? FirstGrade => Reference?.Grades.Records.FirstOrDefault();

    double ResourceValue => Reference?.Resource.GetData<DataResource>()?.Value ?? 0;
}
