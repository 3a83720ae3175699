using System.Numerics;

namespace Fairground.Grovil;

/// <summary>Has one place on an upright screen and another, perhaps smaller, on a wide one.</summary>
public sealed class Standing : UIBase
{
    Vector2 seen;

    public static bool IsWide => Display.Size.X > Display.Size.Y;

    /// <summary>From <see cref="UprightFrom"/>, y up.</summary>
    public Vector2 Upright { get; set; }

    /// <summary>The point of the screen that it keeps to, both axes from 0 to 1.</summary>
    public Vector2 UprightFrom { get; set; } = new(0.5f);

    /// <inheritdoc cref="Upright"/>
    public Vector2 Wide { get; set; }

    /// <inheritdoc cref="UprightFrom"/>
    public Vector2 WideFrom { get; set; } = new(0.5f);

    public float WideSize { get; set; } = 1;

    protected override void Init()
    {
        base.Init();
        Turn();
    }

    protected override void OnUpdate()
    {
        if (seen != Display.Size)
            Turn();
    }

    void Turn()
    {
        seen = Display.Size;
        Rect.AnchorMin = Rect.AnchorMax = IsWide ? WideFrom : UprightFrom;
        Rect.AnchoredPosition = IsWide ? Wide : Upright;
        Rect.LocalScale = new Vector3(IsWide ? WideSize : 1);
    }
}
