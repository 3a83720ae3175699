using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Draws a line where its object has been: a skid mark, the way of a bullet, the wake of a boat. The line beside it
/// decides how that looks; it starts where the object was longest ago.
/// </summary>
public sealed class Trail : Component
{
    readonly Queue<(Vector3 Place, double Time)> places = [];
    LineDrawer line = null!;
    Vector3 last;
    Vector3 end;

    /// <summary>How long each point stays.</summary>
    public float Seconds { get; set; } = 1;

    /// <summary>The distance of its points.</summary>
    public float Step { get; set; } = 0.3f;

    /// <summary>Without it, what is there stays and fades from its start.</summary>
    public bool IsDrawing { get; set; } = true;

    /// <summary>Begins anew, as after a jump.</summary>
    public void Clear()
    {
        places.Clear();
        Show();
    }

    protected override void OnWake()
    {
        line = Object.GetOrAdd<LineDrawer>();
        line.IsInWorld = true;
    }

    protected override void OnDisable() => Clear();

    protected internal override void OnLateUpdate()
    {
        var count = places.Count;
        while (places.TryPeek(out var oldest) && oldest.Time + Seconds < Time.Now)
            places.Dequeue();
        var here = Transform.Position;
        var hasMoved = IsDrawing && here != end;
        if (hasMoved)
        {
            end = here;
            if (places.Count == 0 || Vector3.Distance(last, here) >= Step)
                places.Enqueue((last = here, Time.Now));
        }
        if (hasMoved || places.Count != count)
            Show();
    }

    void Show()
    {
        line.Points.Clear();
        foreach (var (place, _) in places)
            line.Points.Add(place);
        if (places.Count > 0 && end != last)
            line.Points.Add(end);
        line.Renew();
    }
}
