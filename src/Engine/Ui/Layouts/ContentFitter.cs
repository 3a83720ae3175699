namespace Fairground.Engine;

/// <summary>Gives its object the size that its content prefers, unless a group around it does that.</summary>
public sealed class ContentFitter : LayoutRule
{
    bool fitsWidth;
    bool fitsHeight;

    public bool FitsWidth { get => fitsWidth; set => Set(ref fitsWidth, value); }

    public bool FitsHeight { get => fitsHeight; set => Set(ref fitsHeight, value); }

    internal void Fit(int axis)
    {
        if (!(axis == 0 ? fitsWidth : fitsHeight) || IsSizedByGroup(axis))
            return;
        var size = Rect.Size;
        size[axis] = LayoutSize.Of(Object, axis).Preferred;
        Rect.Size = size;
    }

    bool IsSizedByGroup(int axis) =>
        Object.Parent?.Get<LayoutGroup>() is { Enabled: true } around && around.Sizes(axis)
        && Get<LayoutElement>() is not { IsIgnored: true, Enabled: true };
}
