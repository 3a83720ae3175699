using System.Numerics;

namespace Fairground.Engine;

/// <summary>A line through some points, counted from the rectangle's lower left corner.</summary>
public sealed class Line : Element
{
    float width = 8;

    public float Width { get => width; set => Set(ref width, value); }

    /// <summary>Call <see cref="Renew"/> after changing them.</summary>
    public List<Vector2> Points { get; } = [];

    public void Renew() => Repaint();

    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color)
    {
        for (var i = 1; i < Points.Count; i++)
            painting.Line(place, Points[i - 1], Points[i], width, color);
    }
}
