/*
 * Answers where a team has something to do, from the things that have registered and the spawn
 * places. The lookups drop dead things through Living and ask IsActive about a thing's objective,
 * which ends in FindQuest. FindQuest also recolours the objective it finds, so even a plain
 * question writes to it.
 */
using System.Numerics;

namespace Fairground.Noxhall;

// Where there is something to do, for those who look for it.
public sealed partial class QuestDispatcher
{
    public IQuest? GetQuestByID(string id) => FindQuest(id);

    public IQuestObject? GetNearest(Vector3 position, int team)
    {
        var best = float.MaxValue;
        IQuestObject? nearest = null;
        foreach (var thing in Living())
        {
            var distance = Vector3.Distance(position, thing.Transform.Position);
            // The objective is looked up last, only for a thing of the team that is nearer than
            // the best so far. At equal distance the earlier one stays.
            if (thing.Team == team && distance < best && IsActive(thing))
                (nearest, best) = (thing, distance);
        }
        return nearest;
    }

    public IQuestObject? GetRandom(int team) => Living().FindAll(thing => thing.Team == team && !IsActive(thing)).GetAtRandom();

    public List<IQuestObject> GetByTeam(int team, bool onlyActive) =>
        Living().FindAll(thing => thing.Team == team && (!onlyActive || IsActive(thing)));

    /// <summary>
    /// An empty questID stands for any objective. Otherwise the whole id must match, so a
    /// template's id doesn't find its copies.
    /// </summary>
    public List<Transform> GetPotentialPoints(int team, string questID)
    {
        var points = new List<Transform>();
        var known = new HashSet<string>();
        foreach (var (id, places) in spawns)
        {
            if (!IsWanted(id) || FindQuest(id) is not { Active: true } quest || quest.Team != team)
                continue;
            points.AddRange(places);
            known.Add(id);
        }
        foreach (var thing in Living())
        {
            // An objective whose spawn places were taken gives no points for its things as well: 3
            // places and 5 things make 3 points.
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
        // Without a colour scheme the objective keeps the colour it had.
        if (quest is not null && UI?.ColorScheme is { } scheme)
            quest.Color = current.Alive() is null ? Color.White : quest.Team == current!.Team ? scheme.Positive : scheme.Negative;
        return quest;
    }
}
