namespace Fairground.Runtime;

/// <summary>The player's quests. They begin to watch when they are loaded: a profile has them after all that they watch.</summary>
public class DataQuests() : DataTable<DataQuest>(ReferenceType.Quests)
{
    /// <summary>A reward waits to be collected.</summary>
    public bool HasCompleted => Items.Any(quest => quest is DataQuest { State: QuestState.Completed });

    public override void Load(Dictionary<string, object?>? data)
    {
        base.Load(data);
        if (BehaviourBase.Payer is { } payer)
            Attach(payer);
    }

    /// <summary>Before they are shown: what was for yesterday begins anew.</summary>
    public void Renew()
    {
        foreach (var quest in Items.OfType<DataQuest>())
            quest.Reference?.Renew();
    }

    public virtual void Attach(IPayer payer)
    {
        foreach (var quest in Items.OfType<DataQuest>().Where(quest => quest.Reference?.CheckOnInit == true))
            quest.Init(payer);
    }
}
