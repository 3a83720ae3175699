using System.Numerics;

namespace Fairground.Engine;

/// <summary>Keeps its rectangle, which fills the canvas, clear of the device's rounded corners and cameras.</summary>
public sealed class SafeArea : Component
{
    Rect fitted;

    /// <summary>In windows that are wider than this, width by height, it keeps to the middle; 0 for no limit.</summary>
    public float WidestShape { get; set; }

    protected internal override bool NeedsRect => true;

    protected override void OnWake() => Fit();

    protected internal override void OnUpdate() => Fit();

    void Fit()
    {
        if (GetAbove<Canvas>()?.Root is not { } canvas || canvas.SafeArea == fitted)
            return;
        fitted = canvas.SafeArea;
        var spare = WidestShape > 0 ? MathF.Max(0, fitted.Width - fitted.Height * WidestShape) : 0;
        var side = new Vector2(spare / 2, 0);
        Rect.AnchorMin = Vector2.Zero;
        Rect.AnchorMax = Vector2.One;
        Rect.OffsetMin = fitted.Position + side;
        Rect.OffsetMax = fitted.Position + fitted.Size - canvas.Rect.Size - side;
    }
}
