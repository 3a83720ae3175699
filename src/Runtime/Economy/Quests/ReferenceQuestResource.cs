namespace Fairground.Runtime;

/// <summary>
/// Bring a resource up to an absolute value. The quest's amount is only how far that was from where it began: those
/// who hand such quests out write both.
/// </summary>
public class ReferenceQuestResource : ReferenceQuest
{
    /// <summary>A quest's dictionary has this word for it.</summary>
    public const string Kind = "quest.resource";

    public ReferenceGetter Resource { get; set; } = new(ReferenceType.Resources, "");

    public override string QuestType => Kind;

    public override void Init(IPayer payer)
    {
        Watch(Resource.Data);
        Check();
    }

    public override void Check()
    {
        if (Data is { State: QuestState.Started } && IsReached)
            Complete();
    }

    public override void GetReward(IPayer payer)
    {
        foreach (var reward in CurrentGrade?.Rewards.Records ?? [])
            reward.Pay(payer);
    }

    bool IsReached => CurrentGrade?.Amount <= Resource.GetData<DataResource>()?.Value;
}

/// <summary>Each time by another amount.</summary>
public sealed class ReferenceQuestResourceRandomized : ReferenceQuestResource
{
    public long MinValue { get; set; }

    /// <summary>Is drawn too.</summary>
    public long MaxValue { get; set; }
}

/// <summary>By an amount that goes with the player's strength.</summary>
public sealed class ReferenceQuestWithDifficulty : ReferenceQuestResource
{
    public List<ReferenceQuestDifficulty> Difficulties { get; } = [];

    public long DifficultiesCount { get; private set; }

    [Saved("active")]
    public bool Active { get; set; } = true;

    public bool TryGetDifficulty(long diff, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out ReferenceQuestDifficulty? difficulty)
    {
        difficulty = Difficulties.Find(each => each.Difficulty == diff);
        return difficulty is not null;
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("count", Difficulties.Count);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            DifficultiesCount = data.Extract<long>("count");
    }
}

/// <summary>What a quest asks of players of one strength.</summary>
public sealed class ReferenceQuestDifficulty : ReferenceBase
{
    [Saved("difficulty")]
    public long Difficulty { get; set; }

    [Saved("minValue")]
    public double MinValue { get; set; }

    [Saved("maxValue")]
    public double MaxValue { get; set; }

    public ReferenceRewardUniversal Reward { get; set; } = new();
}
