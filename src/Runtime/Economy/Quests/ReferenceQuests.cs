namespace Fairground.Runtime;

/// <summary>The quests of a game.</summary>
public sealed class ReferenceQuests() : ReferenceTable<ReferenceQuest>(ReferenceType.Quests)
{
    /// <summary>By the word that a quest's dictionary has for its kind.</summary>
    public static readonly Kinds<ReferenceQuest> Kinds = new(new()
    {
        ["quest.unit"] = () => new ReferenceQuestUnit(),
        ["quest.ads"] = () => new ReferenceQuestAds(),
        ["quest.rating"] = () => new ReferenceQuestRating(),
        ["quest.long"] = () => new ReferenceQuestLong(),
        ["quest.rank"] = () => new ReferenceQuestRank(),
    });

    public override IReference? CreateItem(Dictionary<string, object?>? data)
    {
        Log.Info($"Create quest: {data.Extract<string>("id")}");
        return Kinds.Make(data.Extract<string>("questType"), data);
    }

    /// <summary>One more like the last, for a further ship: every third one has a quest.</summary>
    public override Dictionary<string, object?> NewItem()
    {
        var number = $"{Records.OfType<ReferenceQuestUnit>().Count() * 3 + 4:00}";
        var id = $"quests.unit0{number}";
        return Records[^1].Serialize().With("id", id).With("unitId", $"units.ship0{number}").With("name", $"{id}.name");
    }
}
