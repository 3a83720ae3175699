/*
 * Runs the objectives of a match from the loading of the level to the return to the hangar. Things
 * register through AddQuestObject and may get a copy of a personalized objective. Once the player
 * has a unit, LaunchFirstQuests begins those with AutoLaunch; from then on each completion comes
 * back to OnQuestComplete, which launches what NextIDs names. Quests holds templates and copies
 * side by side, and Clear takes the copies out again and resets the templates. The lookups at the
 * end read the same lists.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// Leads through the objectives of a match: begins the first ones, and when one is done those that follow. The list stays from
/// match to match, the things on the farm come and go.
/// </summary>
public sealed class QuestDispatcher : StaticBehaviour, IQuestDispatcher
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
        // Other kinds of map neither begin nor clear anything.
        if (map == MapType.Battle)
            Run(LaunchFirstQuests());
        else if (map == MapType.Hangar)
            Clear();
    }

    /// <summary>
    /// A later spawn with the same id takes the place of the earlier one.
    /// </summary>
    public void AddQuestSpawn(ISpawnObjects spawn) => spawns[spawn.QuestID] = spawn.Spawns;

    public IQuest? AddQuestObject(IQuestObject thing)
    {
        var quest = Quests.Find(quest => quest.ID == thing.QuestID);
        if (quest is null)
        {
            if (DebugEnabled)
                Log.Error($"Can't add quest object because quest with id '{thing.QuestID}' doesn't exist", thing);
            // A thing without an objective isn't kept in items either, so the lookups don't find
            // it.
            return null;
        }
        if (quest.Personalized)
        {
            Log.Told($"Quest copy created for '{thing.QuestID}'", thing);
            // This also changes the thing's QuestID to that of the copy.
            quest = DemandPersonalizedQuest(thing, quest);
        }
        quest.AddObject(thing);
        if (DebugEnabled)
            Log.Told($"Added quest object for quest '{thing.QuestID}'", thing);
        items.Add(thing);
        return quest;
    }

    /// <summary>
    /// Only the lookups forget it; its objective goes on counting it.
    /// </summary>
    public void RemoveQuestObject(IQuestObject thing) => items.Remove(thing);

    public void ForceActivateQuest(string id)
    {
        // It counts as one activation like any other: with an AmountToActivate of 2, the first
        // call doesn't begin it yet.
        if (FindQuest(id) is { } quest)
            Launch(quest);
    }

    public void Clear()
    {
        // The copies go first, so that only templates are left to reset. Templates keep their
        // listener, as OnStart adds it just once.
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
        // Activate does nothing while the player has no unit, so a launch before that would be
        // lost.
        while (GameManager?.Current is null)
            yield return Wait.Frame;
        current = GameManager.Current;
        // By index, because a copy may be added to Quests during a launch, and foreach would throw
        // then. Copies take AutoLaunch over from their template and begin here too.
        for (var i = 0; i < Quests.Count; i++)
        {
            if (Quests[i].AutoLaunch)
                Launch(Quests[i]);
        }
    }

    /// <summary>
    /// One call is one step towards AmountToActivate, so the same objective may come through here
    /// several times before it becomes active.
    /// </summary>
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
            // NextIDs names templates, so a copy such as "repair_2" is compared as "repair". An id
            // in the list that has a "_" of its own would be cut as well and not be found.
            var id = GetQuestBaseID(next.ID);
            if (!quest.NextIDs.Contains(id))
                continue;
            if (next.Personalized)
            {
                // All fitting copies are launched in one go. Without the return, each further copy
                // met in this loop would launch them again. When copy 2 is done, only copies with
                // index 2 follow; after a shared objective, all do.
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
            // Templates have index -1 and are left out, as only copies belong to a thing.
            if (quest.ID.Contains(id, StringComparison.Ordinal) && quest.Index >= 0 && (index is null || quest.Index == index))
                Launch(quest);
        }
    }

    Quest DemandPersonalizedQuest(IQuestObject thing, Quest template)
    {
        var copy = template.Clone();
        // Copies are grouped by the template's id, so this must come before UpdateOnDemand changes
        // the thing's QuestID.
        if (!personalizedQuests.TryGetValue(thing.QuestID, out var copies))
            personalizedQuests.Add(thing.QuestID, copies = []);
        // A thing without an index gets the number of copies made so far: 0, then 1, then 2.
        copy.Index = thing.Index >= 0 ? thing.Index : copies.Count;
        copies.Add(copy);
        newPersonalizedQuests.Add(copy);
        Quests.Add(copy);
        // OnStart only listened to what was in the list then, so a copy needs its own listener or
        // nothing would follow it.
        copy.OnComplete += OnQuestComplete;
        (copy.Name, copy.ID) = ($"{template.Name} {copy.Index}", $"{template.ID}_{copy.Index}");
        // From here on the thing is found under its copy, for example "repair_0" instead of
        // "repair".
        thing.UpdateOnDemand(copy.ID);
        return copy;
    }

    // Where there is something to do, for those who look for it.

    public IQuest? GetQuestByID(string id) => FindQuest(id);

    public IQuestObject? GetNearest(Vector3 position, int team)
    {
        var best = float.MaxValue;
        IQuestObject? nearest = null;
        // Living hands out the items list itself, so nothing in this loop may add or remove
        // things.
        foreach (var thing in Living())
        {
            var distance = Vector3.Distance(position, thing.Transform.Position);
            if (thing.Team == team && distance < best && IsActive(thing))
                (nearest, best) = (thing, distance);
        }
        return nearest;
    }

    public IQuestObject? GetRandom(int team) => Living().FindAll(thing => thing.Team == team && !IsActive(thing)).GetAtRandom();

    public List<IQuestObject> GetByTeam(int team, bool onlyActive) =>
        Living().FindAll(thing => thing.Team == team && (!onlyActive || IsActive(thing)));

    public List<Transform> GetPotentialPoints(int team, string questID)
    {
        var points = new List<Transform>();
        var known = new HashSet<string>();
        foreach (var (id, places) in spawns)
        {
            if (!IsWanted(id) || FindQuest(id) is not { Active: true } quest || quest.Team != team)
                continue;
            points.AddRange(places);
            // Marked only when its places were taken, so that the things of other objectives still
            // give their own points below.
            known.Add(id);
        }
        foreach (var thing in Living())
        {
            if (!known.Contains(thing.QuestID) && IsWanted(thing.QuestID) && thing.Team == team && IsActive(thing))
                points.Add(thing.Transform);
        }
        return points;

        bool IsWanted(string id) => questID.Length == 0 || questID == id;
    }

    public List<IQuest> GetShown(int team) => [.. Quests.Where(quest => quest is { Active: true, ShowInUI: true } && quest.Team == team)];

    // Things that went with a part of the farm are forgotten here.
    List<IQuestObject> Living()
    {
        items.RemoveAll(static thing => !thing.IsAlive());
        return items;
    }

    bool IsActive(IQuestObject thing) => FindQuest(thing.QuestID) is { Active: true };

    /// <summary>Gives it the colour that it has for the player.</summary>
    Quest? FindQuest(string id)
    {
        var quest = Quests.Find(quest => quest.ID == id);
        // White as long as the player has no living unit; after that it depends on whether the
        // objective is his team's.
        if (quest is not null && UI?.ColorScheme is { } scheme)
            quest.Color = current.Alive() is null ? Color.White : quest.Team == current!.Team ? scheme.Positive : scheme.Negative;
        return quest;
    }
}
