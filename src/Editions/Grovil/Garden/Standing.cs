using System.Numerics;

namespace Fairground.Grovil;

/// <summary>Has one place on an upright screen and another, perhaps smaller, on a wide one: from the middle of both.</summary>
public sealed class Standing : UIBase
{
    Vector2 seen;

    public static bool IsWide => Display.Size.X > Display.Size.Y;

    public Vector2 Upright { get; set; }

    public Vector2 Wide { get; set; }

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
        Rect.AnchoredPosition = IsWide ? Wide : Upright;
        Rect.LocalScale = new Vector3(IsWide ? WideSize : 1);
    }
}
