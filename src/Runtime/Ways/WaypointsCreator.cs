using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Lays waypoints on an arc. A template calls it while it is built, and its copies have the points. No game uses it yet.</summary>
public sealed class WaypointsCreator : Component
{
    /// <summary>How many.</summary>
    public int Points { get; set; } = 8;

    public float Radius { get; set; } = 3.5f;

    /// <summary>From the lower bound to the upper, in degrees about the centre; 0 is to the right, 90 towards the viewer.</summary>
    public Clamper Angles { get; set; } = new(0, 0, -90);

    /// <summary>The number of the first.</summary>
    public int StartIndex { get; set; }

    public List<Waypoint> Waypoints { get; } = [];

    /// <summary>Around it the arc is drawn; without one around this object.</summary>
    public Transform? Center { get; set; }

    /// <summary>Below it the points hang; without one below this object.</summary>
    public Transform? Parent { get; set; }

    /// <summary>Off, it leaves everything as it is.</summary>
    public bool EnableGenerator { get; set; } = true;

    public void Create()
    {
        if (!EnableGenerator)
            return;
        if (Waypoints.Count != Points)
            Renew();
        for (var i = 0; i < Points; i++)
            Place(Waypoints[i], i);
    }

    void Renew()
    {
        foreach (var waypoint in Waypoints)
            waypoint.Object.DestroyNow();
        Waypoints.Clear();
        for (var i = 0; i < Points; i++)
        {
            var waypoint = new Waypoint();
            Waypoints.Add(waypoint);
            (Parent ?? Transform).Object.Add(new SceneObject { waypoint });
        }
    }

    void Place(Waypoint waypoint, int order)
    {
        waypoint.Index = StartIndex + order;
        waypoint.Object.Name = $"Waypoint ({waypoint.Index})";
        waypoint.Object.SiblingIndex = waypoint.Index;
        // A single point stands at the beginning of the arc.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Angles.GetPercent(order / MathF.Max(1, Points - 1))));
        waypoint.Transform.Position = (Center ?? Transform).Position + new Vector3(cos, 0, -sin) * Radius;
        waypoint.Position = waypoint.Transform.Position;
    }
}
