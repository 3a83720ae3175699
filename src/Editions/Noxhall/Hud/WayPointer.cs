using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// Shows the way to the nearest thing that survivors have to do, as long as the player wants hints. The hunter is led from one to
/// the next.
/// </summary>
public sealed class WayPointer : UIBase
{
    /// <summary>From so many metres on one sees it, unless a roof is above it.</summary>
    const float SeenFrom = 9;

    /// <summary>So near the hunter has looked behind walls and corn as well.</summary>
    const float LookedFrom = 4;

    const float Interval = 0.5f;

    const int Survivors = 0;

    /// <summary>Where the hunter has looked on his round.</summary>
    readonly List<Transform> visited = [];

    Transform? goal;

    /// <summary>Turned about the player. What hangs on it lies below its middle.</summary>
    public RectTransform Rotator { get; set; } = null!;

    protected override void OnStart() => Repeat(Choose, Interval);

    protected override void OnLateUpdate()
    {
        var way = goal.Alive() is { } target && GameManager?.Current is { } unit && !IsSeen(target.Position, unit.Transform.Position)
            ? target.Position - unit.Transform.Position : default;
        Rotator.Object.Active = way != default;
        if (!Rotator.Object.Active)
            return;
        // As the player sees it.
        way = Vector3.Transform(way, Quaternion.Inverse(MainCamera?.Transform.Rotation ?? Quaternion.Identity));
        Rotator.LocalEulerAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.X, -way.Z)));
    }

    static bool IsSeen(Vector3 place, Vector3 from) => Vector3.Distance(place, from) <= SeenFrom && !FarmBuilding.Hides(place, from);

    void Choose()
    {
        goal = null;
        // Whoever lies on the ground or sits in a cage goes nowhere.
        if (GameManager is not { Current: { } unit } || GameManager.Me is { State: PlayerState.Knocked or PlayerState.Imprisoned }
            || MatchServices.Quests is not { } quests || Records.Hints.Data is not { Value: true })
            return;
        // The hunter finds people where they have something to do, and survivors a place where nobody does it yet.
        var wanted = quests.GetShown(Survivors);
        var places = quests.GetByTeam(Survivors, onlyActive: true)
            .Where(thing => thing.Available && wanted.Exists(quest => quest.ID == thing.QuestID))
            .Select(static thing => thing.Transform)
            .OrderBy(place => unit.Team == Survivors && IsTaken(place, unit))
            .ThenBy(place => Vector3.DistanceSquared(place.Position, unit.Transform.Position))
            .ToList();
        goal = unit.Team == Survivors ? places.FirstOrDefault() : NextOfRound(places, unit.Transform.Position);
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
