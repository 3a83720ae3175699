using System.Numerics;

namespace Fairground.Engine;

/// <summary>Keeps its rectangle, which fills the canvas, clear of the device's rounded corners and cameras.</summary>
public sealed class SafeArea : Component
{
    Rect fitted;

    protected internal override bool NeedsRect => true;

    protected override void OnWake() => Fit();

    protected internal override void OnUpdate() => Fit();

    void Fit()
    {
        if (GetAbove<Canvas>()?.Root is not { } canvas || canvas.SafeArea == fitted)
            return;
        fitted = canvas.SafeArea;
        Rect.AnchorMin = Vector2.Zero;
        Rect.AnchorMax = Vector2.One;
        Rect.OffsetMin = fitted.Position;
        Rect.OffsetMax = fitted.Position + fitted.Size - canvas.Rect.Size;
    }
}
