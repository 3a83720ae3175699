using System.Numerics;

namespace Fairground.Engine;

/// <summary>Lets the rows of a list sink into the panel that it lies on, where there are more of them.</summary>
public sealed class ScrollFade : Element
{
    const float Height = 64;

    (float Above, float Below) hidden;

    public ScrollView? View { get; set; }

    protected internal override void OnLateUpdate()
    {
        if (View is not { Content: { } content })
            return;
        var rest = MathF.Max(0, content.Height - View.Rect.Height);
        var above = rest * (1 - Math.Clamp(View.Position.Y, 0, 1));
        Set(ref hidden, (MathF.Min(above, Height), MathF.Min(rest - above, Height)));
    }

    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color)
    {
        if (GetAbove<Box>() is not { } ground)
            return;
        var (top, bottom) = (ColorAt(ground, 1) * color, ColorAt(ground, 0) * color);
        var upper = Matrix3x2.CreateTranslation(0, size.Y - hidden.Above) * place;
        if (hidden.Above > 0)
            painting.Fill(upper, new Vector2(size.X, hidden.Above), top, top.WithAlpha(0));
        if (hidden.Below > 0)
            painting.Fill(place, new Vector2(size.X, hidden.Below), bottom.WithAlpha(0), bottom);
    }

    // The panel's colours blend from its top to its bottom.
    Color ColorAt(Box ground, float part)
    {
        var (bottom, top) = (HeightOf(ground.Rect, 0), HeightOf(ground.Rect, 1));
        return Color.Lerp(ground.Look.Bottom, ground.Look.Top, (HeightOf(Rect, part) - bottom) / (top - bottom));
    }

    static float HeightOf(RectTransform rect, float part) =>
        rect.Position.Y + rect.WorldScale.Y * rect.Height * (part - rect.Pivot.Y);
}
