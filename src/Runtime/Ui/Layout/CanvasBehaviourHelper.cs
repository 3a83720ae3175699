using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Follows the shape of the window, and tells everybody when it turns from upright to wide or back.</summary>
public sealed class CanvasBehaviourHelper : UIBase
{
    Vector2 lastResolution;

    /// <summary>The one around it, if none is named.</summary>
    public Canvas? CanvasScaler { get; set; }

    /// <summary>What the interface was made for, upright or wide as the window is.</summary>
    public Vector2 ReferenceResolution { get; set; } = new(1080, 1920);

    /// <summary>How much larger than the safe area the fitted rectangle is, along an axis where something is cut off.</summary>
    public Vector2 Coefficients { get; set; } = new(1.5f, 1.35f);

    /// <summary>Gets the same place, so that one can see it.</summary>
    public RectTransform? DebugTransform { get; set; }

    public float ScaleFactor => CanvasScaler?.K ?? 1;

    public static bool Horizontal => Display.Height < Display.Width;

    protected override void OnStart()
    {
        CanvasScaler ??= GetAbove<Canvas>();
        lastResolution = Display.Size;
        CheckRes();
    }

    protected override void OnUpdate()
    {
        if (Display.Size == lastResolution)
            return;
        var wasHorizontal = lastResolution.Y < lastResolution.X;
        lastResolution = Display.Size;
        CheckRes();
        if (Horizontal != wasHorizontal)
            StaticType.UI.Reaction(Message.ChangeOrientation, Horizontal);
    }

    /// <summary>Turns the reference if the window has turned. A square one suits both.</summary>
    public void CheckRes()
    {
        var (screen, reference) = (Display.Size, ReferenceResolution);
        if ((screen.X - screen.Y) * (reference.X - reference.Y) < 0)
            SwitchRef();
        CanvasScaler?.ReferenceSize = ReferenceResolution;
    }

    public void SwitchRef() => ReferenceResolution = new Vector2(ReferenceResolution.Y, ReferenceResolution.X);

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
