using System.Numerics;
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>Stands at one spot of an upright window and, smaller, at another of a wide one, where the level leaves room.</summary>
public sealed class TurningSpot : UIBase
{
    Vector2 seen;

    public Spot Upright { get; set; }

    /// <summary>How far it is from the edge there.</summary>
    public float UprightGap { get; set; }

    public Spot Wide { get; set; }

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
        var isWide = seen.X > seen.Y;
        Object.At(isWide ? Wide : Upright, 0, isWide ? 0 : UprightGap);
        Transform.LocalScale = new Vector3(isWide ? WideSize : 1);
    }
}
