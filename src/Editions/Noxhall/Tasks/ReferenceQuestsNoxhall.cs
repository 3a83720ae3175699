namespace Fairground.Noxhall;

/// <summary>What a day can ask for. Each task watches a resource of its own.</summary>
public sealed class ReferenceQuestsNoxhall() : ReferenceTable<ReferenceQuestWithDifficulty>(ReferenceType.Quests)
{
    /// <summary>Slots of a day.</summary>
    [Saved("count")]
    public long Count { get; set; }

    public long ReplacesDaily { get; set; }

    /// <summary>How long a day is.</summary>
    public RequirementTimeResource TimeQuestsRefresh { get; set; } = new();

    public override IReference? CreateItem(Dictionary<string, object?>? data)
    {
        Log.Info($"Create quest: {data.Extract<string>("id")}");
        return data.Extract<string>("questType") == ReferenceQuestResource.Kind ? base.CreateItem(data) : null;
    }
}
