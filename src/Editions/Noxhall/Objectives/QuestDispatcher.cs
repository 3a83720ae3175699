namespace Fairground.Noxhall;

/// <summary>
/// Leads through the objectives of a match: begins the first ones, and when one is done those that follow. The list stays from
/// match to match, the things on the farm come and go.
/// </summary>
public sealed partial class QuestDispatcher : StaticBehaviour, IQuestDispatcher
{
    readonly List<Quest> activeQuests = [];
    readonly List<Quest> newPersonalizedQuests = [];
    readonly Dictionary<string, List<Quest>> personalizedQuests = [];
    readonly Dictionary<string, List<Transform>> spawns = [];
    readonly List<IQuestObject> items = [];
    IUnitController? current;

    public bool DebugEnabled { get; set; }

    public List<Quest> Quests { get; init; } = [];

    public override StaticType StaticType => StaticType.QuestDispatcher;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.LevelLoaded)
            return;
        var map = parameters.Get<MapType>();
        if (DebugEnabled)
            Log.Told($"MAP TYPE {map}", this);
        if (map == MapType.Battle)
            Run(LaunchFirstQuests());
        else if (map == MapType.Hangar)
            Clear();
    }

    public void AddQuestSpawn(ISpawnObjects spawn) => spawns[spawn.QuestID] = spawn.Spawns;

    public IQuest? AddQuestObject(IQuestObject thing)
    {
        var quest = Quests.Find(quest => quest.ID == thing.QuestID);
        if (quest is null)
        {
            if (DebugEnabled)
                Log.Error($"Can't add quest object because quest with id '{thing.QuestID}' doesn't exist", thing);
            return null;
        }
        if (quest.Personalized)
        {
            Log.Told($"Quest copy created for '{thing.QuestID}'", thing);
            quest = DemandPersonalizedQuest(thing, quest);
        }
        quest.AddObject(thing);
        if (DebugEnabled)
            Log.Told($"Added quest object for quest '{thing.QuestID}'", thing);
        items.Add(thing);
        return quest;
    }

    public void RemoveQuestObject(IQuestObject thing) => items.Remove(thing);

    public void ForceActivateQuest(string id)
    {
        if (FindQuest(id) is { } quest)
            Launch(quest);
    }

    public void Clear()
    {
        foreach (var copy in newPersonalizedQuests)
        {
            copy.OnComplete -= OnQuestComplete;
            Quests.Remove(copy);
        }
        Quests.ForEach(static quest => quest.Reset());
        newPersonalizedQuests.Clear();
        personalizedQuests.Clear();
        activeQuests.Clear();
        spawns.Clear();
        items.Clear();
    }

    /// <summary>A copy's id is that of its template, "_" and its index.</summary>
    public static string GetQuestBaseID(string id) => id.Split('_', 2)[0];

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        foreach (var quest in Quests)
            quest.OnComplete += OnQuestComplete;
    }

    IEnumerator<Wait> LaunchFirstQuests()
    {
        yield return Wait.FrameEnd;
        while (GameManager?.Current is null)
            yield return Wait.Frame;
        current = GameManager.Current;
        for (var i = 0; i < Quests.Count; i++)
        {
            if (Quests[i].AutoLaunch)
                Launch(Quests[i]);
        }
    }

    void Launch(Quest quest)
    {
        quest.Activate();
        activeQuests.Add(quest);
    }

    void OnQuestComplete(IQuest done)
    {
        var quest = (Quest)done;
        activeQuests.Remove(quest);
        Log.Told($"{(quest.Personalized ? "Personalized q" : "Q")}uest {quest.ID} complete, ensuing next {quest.NextIDs.Count}"
            .Color(quest.Team == current?.Team ? "yellow" : "gray"), this);
        for (var i = 0; i < Quests.Count; i++)
        {
            var next = Quests[i];
            var id = GetQuestBaseID(next.ID);
            if (!quest.NextIDs.Contains(id))
                continue;
            if (next.Personalized)
            {
                LaunchCopies(id, quest.Personalized ? quest.Index : null);
                return;
            }
            Launch(next);
        }
    }

    /// <param name="index">Whoever has an objective of his own goes on with his own.</param>
    void LaunchCopies(string id, int? index)
    {
        for (var i = 0; i < Quests.Count; i++)
        {
            var quest = Quests[i];
            if (quest.ID.Contains(id, StringComparison.Ordinal) && quest.Index >= 0 && (index is null || quest.Index == index))
                Launch(quest);
        }
    }

    Quest DemandPersonalizedQuest(IQuestObject thing, Quest template)
    {
        var copy = template.Clone();
        if (!personalizedQuests.TryGetValue(thing.QuestID, out var copies))
            personalizedQuests.Add(thing.QuestID, copies = []);
        copy.Index = thing.Index >= 0 ? thing.Index : copies.Count;
        copies.Add(copy);
        newPersonalizedQuests.Add(copy);
        Quests.Add(copy);
        copy.OnComplete += OnQuestComplete;
        (copy.Name, copy.ID) = ($"{template.Name} {copy.Index}", $"{template.ID}_{copy.Index}");
        thing.UpdateOnDemand(copy.ID);
        return copy;
    }
}
