using System.Numerics;

namespace Fairground.Runtime;

/// <summary>In which order a way's points are visited.</summary>
public enum PatrolMode
{
    PingPong = 0,
    Cycle = 1,
    OneWay = 2,
    Random = 3,
}

/// <summary>A chain of points along which units patrol, vehicles drive and ships fly.</summary>
public sealed class Way : BehaviourBase
{
    public PatrolMode Mode { get; set; }

    /// <summary>
    /// The waypoints on this object and below it, unless others were chosen. Without any, each direct child is made one.
    /// They are looked up once.
    /// </summary>
    public IReadOnlyList<Waypoint> Waypoints
    {
        get
        {
            if (Chosen.Count == 0)
                Chosen.AddRange(Object.GetAllBelow<Waypoint>());
            if (Chosen.Count == 0)
                SetWaypoints([.. Object.Children.ToArray().Select(child => child.Transform)]);
            return Chosen;
        }
    }

    /// <summary>What copies take over: a way can lead over points that hang elsewhere in its tree.</summary>
    public List<Waypoint> Chosen { get; } = [];

    /// <summary>Makes these places the way, numbered in their order.</summary>
    public void SetWaypoints(IReadOnlyList<Transform> places)
    {
        Chosen.Clear();
        Chosen.AddRange(places.Select(place => place.Object.GetOrAdd<Waypoint>()));
        for (var i = 0; i < Chosen.Count; i++)
            Chosen[i].Index = i;
    }

    /// <summary>Of equally near ones the first; null when the way has no points.</summary>
    public Waypoint? GetNear(Vector3 position)
    {
        Waypoint? nearest = null;
        var least = float.PositiveInfinity;
        foreach (var waypoint in Waypoints)
        {
            var distance = Vector3.DistanceSquared(waypoint.Position, position);
            if (distance >= least)
                continue;
            least = distance;
            nearest = waypoint;
        }
        return nearest;
    }

    /// <summary>The number of the nearest point, which is -1 for one that was never numbered.</summary>
    public int GetNearIndex(Vector3 position) => GetNear(position)?.Index ?? 0;

    public Waypoint? GetByType(WaypointType type)
    {
        foreach (var waypoint in Waypoints)
        {
            if (waypoint.Type == type)
                return waypoint;
        }
        return null;
    }

    public override string ToString() => $"{Name}({Waypoints.Count})";
}
