namespace Fairground.Runtime;

/// <summary>Quests that all watch resources. A dictionary of any other kind makes none.</summary>
public abstract class ReferenceResourceQuests<T>() : ReferenceTable<T>(ReferenceType.Quests) where T : ReferenceQuestResource
{
    public override IReference? CreateItem(Dictionary<string, object?>? data)
    {
        Log.Info($"Create quest: {data.Extract<string>("id")}");
        return data.Extract<string>("questType") == ReferenceQuestResource.Kind ? base.CreateItem(data) : null;
    }
}
