using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Shows the way to the nearest thing that survivors have to do. The hunter is led from one to the next.</summary>
public sealed class WayPointer : PointerBase
{
    /// <summary>So near the hunter has looked behind walls and corn as well.</summary>
    const float LookedFrom = 4;

    /// <summary>Where the hunter has looked on his round.</summary>
    readonly List<Transform> visited = [];

    protected override Transform? Choose(IUnitController unit, IQuestDispatcher quests)
    {
        // The hunter finds people where they have something to do, and survivors a place where nobody does it yet.
        var wanted = quests.GetShown(Survivors);
        var places = quests.GetByTeam(Survivors, onlyActive: true)
            .Where(thing => thing.Available && wanted.Exists(quest => quest.ID == thing.QuestID))
            .Select(static thing => thing.Transform)
            .OrderBy(place => unit.Team == Survivors && IsTaken(place, unit))
            .ThenBy(place => Vector3.DistanceSquared(place.Position, unit.Transform.Position))
            .ToList();
        return unit.Team == Survivors ? places.FirstOrDefault() : NextOfRound(places, unit.Transform.Position);
    }

    /// <summary>A friend is busy there.</summary>
    static bool IsTaken(Transform place, IUnitController unit) =>
        place.Object.Get<IInteractive>() is { } thing && thing.IsBeingUsed(null)
        && unit.Transform.Object.GetBelow<IActor>() is { } hands && !thing.IsBeingUsed(hands);

    /// <summary>With nobody there he goes on to the next place, and begins anew when he has seen all.</summary>
    Transform? NextOfRound(List<Transform> places, Vector3 position)
    {
        if (places.Find(place => Vector3.Distance(place.Position, position) <= LookedFrom) is { } here && !visited.Contains(here))
            visited.Add(here);
        if (places.TrueForAll(visited.Contains))
            visited.RemoveRange(0, Math.Max(0, visited.Count - 1));
        return places.Find(place => !visited.Contains(place));
    }
}
