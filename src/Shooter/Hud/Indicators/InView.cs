using System.Numerics;

namespace Fairground.Shooter;

static class InView
{
    /// <summary>Through a glass, what stands over a head can be far above the edge: it stops at that distance from all edges.</summary>
    public static void StayInView(this RectTransform sign, float distance)
    {
        if (sign.Object.Parent?.Rect is { } view)
            sign.AnchoredPosition = Vector2.Clamp(sign.AnchoredPosition, new(distance), Vector2.Max(new(distance), view.Size - new Vector2(distance)));
    }
}
