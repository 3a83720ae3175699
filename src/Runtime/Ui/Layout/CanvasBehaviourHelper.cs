using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// Fits its rectangle into what the device leaves free. The canvas itself turns with the window, and the hub tells of it.
/// No game uses it yet.
/// </summary>
public sealed class CanvasBehaviourHelper : UIBase
{
    /// <summary>The one around it, if none is named.</summary>
    public Canvas? CanvasScaler { get; set; }

    /// <summary>What the interface was made for, upright or wide as the window is.</summary>
    public Vector2 ReferenceResolution => CanvasScaler?.TurnedSize ?? Display.Size;

    /// <summary>How much larger than the safe area the fitted rectangle is, along an axis where something is cut off.</summary>
    public Vector2 Coefficients { get; set; } = new(1.5f, 1.35f);

    /// <summary>Gets the same place, so that one can see it.</summary>
    public RectTransform? DebugTransform { get; set; }

    public float ScaleFactor => CanvasScaler?.K ?? 1;

    public static bool Horizontal => Canvas.IsWide;

    protected override void OnStart() => CanvasScaler ??= GetAbove<Canvas>();

    public void ApplySafeArea()
    {
        var (safe, scale) = (Display.SafeArea, ScaleFactor);
        var size = safe.Size / scale;
        var corner = safe.Position / scale;
        var fitted = size * new Vector2(
            safe.Width == Display.Size.X ? 1 : Coefficients.X,
            safe.Height == Display.Size.Y ? 1 : Coefficients.Y);
        Place(DebugTransform, corner + (size - fitted) / 2, fitted);
        Place(Rect, corner + (size - fitted) / 2, fitted);
    }

    static void Place(RectTransform? rect, Vector2 position, Vector2 size)
    {
        rect?.AnchoredPosition = position;
        rect?.SizeDelta = size;
    }
}
