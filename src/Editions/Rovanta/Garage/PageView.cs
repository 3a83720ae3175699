using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>Shows one of several pages, each as wide as the view. A swipe, the wheel or a bullet leads to another.</summary>
public sealed class PageView : UIBase, IBeginDrag, IEndDrag, IWheel
{
    const float Haste = 12;

    /// <summary>The part of a page that a swipe has to cover.</summary>
    const float LeastSwipe = 0.1f;

    readonly List<Toggle> bullets = [];
    bool isDragged;

    /// <summary>On the same object.</summary>
    public ScrollView View { get; set; } = null!;

    public SceneEvent PageChanged { get; } = new();

    int Page => Math.Max(0, bullets.FindIndex(bullet => bullet.IsOn));

    /// <summary>Where the view stands, in pages.</summary>
    float Place => View.Position.X * (bullets.Count - 1);

    public void AddPage(Toggle bullet)
    {
        bullets.Add(bullet);
        bullet.Changed.Add(isOn =>
        {
            if (isOn)
                PageChanged.Raise(this);
        });
    }

    /// <summary>Is there at once, without a way that one could watch.</summary>
    public void Open(Toggle bullet)
    {
        bullet.IsOn = true;
        View.Position = new Vector2(Page / MathF.Max(1, bullets.Count - 1), View.Position.Y);
    }

    protected override void OnDisable() => isDragged = false;

    protected override void OnUpdate()
    {
        if (isDragged || bullets.Count < 2 || Place == Page)
            return;
        View.Position = new Vector2(Easing.Towards(Place, Page, Haste, near: 0.002f) / (bullets.Count - 1), View.Position.Y);
    }

    void IBeginDrag.OnBeginDrag(PointerEvent pointer) => isDragged = View.Enabled;

    void IEndDrag.OnEndDrag(PointerEvent pointer)
    {
        if (isDragged && MathF.Abs(Place - Page) > LeastSwipe)
            Turn(MathF.Sign(Place - Page));
        isDragged = false;
    }

    void IWheel.OnWheel(PointerEvent pointer) => Turn(-MathF.Sign(pointer.Wheel.Y));

    void Turn(int pages)
    {
        if (View.Enabled)
            bullets[Math.Clamp(Page + pages, 0, bullets.Count - 1)].IsOn = true;
    }
}
