namespace Fairground.Noxhall;

/// <summary>A few words that float below a point of the world.</summary>
public sealed class ItemHintInfo : UIBase, IUIItem
{
    const float Drop = -148, Margin = 16;

    Transform? point;

    public Label Caption { get; set; } = null!;

    /// <summary>Makes room for the caption.</summary>
    public Label CaptionSize { get; set; } = null!;

    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemHintInfo;

    public void Initialize(object?[] parameters)
    {
        if (parameters.Get<Transform>() is { } anchor)
            UpdateItem(anchor, parameters.Str() ?? "");
    }

    public void UpdateItem(Transform anchor, string text)
    {
        point = anchor;
        Caption.Text = CaptionSize.Text = text;
        Follow();
    }

    public void DestroySelf() => Object.Destroy();

    protected override void OnLateUpdate() => Follow();

    void Follow()
    {
        if (point.Alive() is not { } anchor || Object.Parent?.Rect is not { } area)
            return;
        // All of it wants to be read, also at the edge of a narrow window.
        var (place, half) = (anchor.Position.ToUIOnScreen(area, Drop), Rect.Width / 2 + Margin);
        Rect.AnchoredPosition = place with { X = half < area.Width / 2 ? Math.Clamp(place.X, half, area.Width - half) : area.Width / 2 };
    }
}
