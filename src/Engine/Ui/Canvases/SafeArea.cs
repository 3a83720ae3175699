using System.Numerics;

namespace Fairground.Engine;

/// <summary>Keeps its rectangle, which fills the canvas, clear of the device's rounded corners and cameras.</summary>
public sealed class SafeArea : Component
{
    (Rect Area, Vector2 Canvas) fitted;

    /// <summary>In windows that are wider than this, width by height, it keeps to the middle; 0 for no limit.</summary>
    public float WidestShape { get; set; }

    protected internal override bool NeedsRect => true;

    protected override void OnWake() => Fit();

    protected internal override void OnUpdate() => Fit();

    void Fit()
    {
        // The canvas may take in a new size of the window later than the display does.
        if (GetAbove<Canvas>()?.Root is not { } canvas || (canvas.SafeArea, canvas.Rect.Size) == fitted)
            return;
        fitted = (canvas.SafeArea, canvas.Rect.Size);
        var area = fitted.Area;
        var spare = WidestShape > 0 ? MathF.Max(0, area.Width - area.Height * WidestShape) : 0;
        var side = new Vector2(spare / 2, 0);
        Rect.AnchorMin = Vector2.Zero;
        Rect.AnchorMax = Vector2.One;
        Rect.OffsetMin = area.Position + side;
        Rect.OffsetMax = area.Position + area.Size - fitted.Canvas - side;
    }
}
