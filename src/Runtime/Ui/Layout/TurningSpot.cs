using System.Numerics;
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>Stands at one spot of an upright window and, smaller, at another of a wide one, where the level leaves room.</summary>
public sealed class TurningSpot : UIBase
{
    Vector2 seen;

    public Spot Upright { get; set; }

    /// <summary>How far it is from the edges there; where it has none, to the right and up.</summary>
    public Vector2 UprightGap { get; set; }

    public Spot Wide { get; set; }

    /// <inheritdoc cref="UprightGap"/>
    public Vector2 WideGap { get; set; }

    public float WideSize { get; set; } = 1;

    protected override void OnStart() => Turn();

    protected override void OnUpdate()
    {
        if (seen != Display.Size)
            Turn();
    }

    void Turn()
    {
        seen = Display.Size;
        var (spot, gap, size) = Canvas.IsWide ? (Wide, WideGap, WideSize) : (Upright, UprightGap, 1);
        Object.At(spot, gap.X, gap.Y);
        Transform.LocalScale = new Vector3(size);
    }
}
