using System.Numerics;

namespace Fairground.Shooter;

static class InView
{
    /// <summary>Through a glass, what stands over a head can be far above the edge: it stops at that distance from all edges.</summary>
    public static void StayInView(this RectTransform sign, float distance)
    {
        var edge = new Vector2(distance);
        if (sign.Object.Parent?.Rect is { } view)
            sign.AnchoredPosition = Vector2.Clamp(sign.AnchoredPosition, edge, Vector2.Max(edge, view.Size - edge));
    }
}
