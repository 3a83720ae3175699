namespace Fairground.Noxhall;

/// <summary>What a day can ask for. Each task watches a resource of its own.</summary>
public sealed class ReferenceQuestsNoxhall : ReferenceResourceQuests<ReferenceQuestWithDifficulty>
{
    /// <summary>Slots of a day.</summary>
    [Saved("count")]
    public long Count { get; set; }

    public long ReplacesDaily { get; set; }

    /// <summary>How long a day is.</summary>
    public RequirementTimeResource TimeQuestsRefresh { get; set; } = new();
}
