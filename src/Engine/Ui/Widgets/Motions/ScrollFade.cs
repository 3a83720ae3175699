/*
 * Paints strips in the panel's colours over the edges of a scrolled list, so that rows cut off
 * there seem to fade out. OnLateUpdate measures how much content lies beyond each side and keeps
 * it in a shared field, from which Paint takes the depth of each strip. The colours come from the
 * Box found by GetAbove, and without one nothing is painted.
 */
using System.Numerics;

namespace Fairground.Engine;

/// <summary>Lets the rows of a list sink into the panel that it lies on, where there are more of them.</summary>
public sealed class ScrollFade : Element
{
    const float Depth = 64;

    /// <summary>How deep they sink at each side.</summary>
    Margins hidden;

    public ScrollView? View { get; set; }

    protected internal override void OnLateUpdate()
    {
        if (View is not { Content: { } content })
            return;
        // Content that fits gives 0 and so no strip. With content 500 high in a view of 300, rest
        // is 200: at position 0.9, 20 lie hidden above and 180 below, which Depth cuts to 64.
        var rest = Vector2.Max(Vector2.Zero, content.Size - View.Rect.Size);
        var shown = Vector2.Clamp(View.Position, Vector2.Zero, Vector2.One);
        var (before, after) = (Vector2.Min(rest * shown, new(Depth)), Vector2.Min(rest * (Vector2.One - shown), new(Depth)));
        Set(ref hidden, new(Left: before.X, Top: after.Y, Right: after.X, Bottom: before.Y));
    }

    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color)
    {
        if (GetAbove<Box>() is not { } ground)
            return;
        var (top, bottom) = (ColorAt(ground, 1) * color, ColorAt(ground, 0) * color);
        if (hidden.Top > 0)
            painting.Fill(Matrix3x2.CreateTranslation(0, size.Y - hidden.Top) * place, size with { Y = hidden.Top }, top, top.WithAlpha(0));
        if (hidden.Bottom > 0)
            painting.Fill(place, size with { Y = hidden.Bottom }, bottom.WithAlpha(0), bottom);
        if (hidden.Left > 0)
            FillSide(painting, place, 0, hidden.Left, size.Y, top, bottom);
        if (hidden.Right > 0)
            FillSide(painting, place, size.X, size.X - hidden.Right, size.Y, top, bottom);
    }

    /// <summary>
    /// Two triangles make the strip, opaque at edge and clear at inside. For the right side inside
    /// is the smaller x: 380 for an edge at 400 and a depth of 20.
    /// </summary>
    static void FillSide(Painting painting, in Matrix3x2 place, float edge, float inside, float height, Color top, Color bottom)
    {
        ShapeCorner low = new(new(edge, 0), bottom), high = new(new(edge, height), top);
        ShapeCorner innerLow = new(new(inside, 0), bottom.WithAlpha(0)), innerHigh = new(new(inside, height), top.WithAlpha(0));
        painting.Triangles(place, [low, high, innerHigh, low, innerHigh, innerLow]);
    }

    // The panel's colours blend from its top to its bottom.
    Color ColorAt(Box ground, float part)
    {
        // Heights are compared in world space, as the two rectangles may differ in size and place.
        // If the panel reaches from 100 to 500, a point at 400 is 0.75 of the way from Bottom to
        // Top.
        var (bottom, top) = (HeightOf(ground.Rect, 0), HeightOf(ground.Rect, 1));
        return Color.Lerp(ground.Look.Bottom, ground.Look.Top, (HeightOf(Rect, part) - bottom) / (top - bottom));
    }

    static float HeightOf(RectTransform rect, float part) =>
        rect.Position.Y + rect.WorldScale.Y * rect.Height * (part - rect.Pivot.Y);
}
