using System.Numerics;

namespace Fairground.Engine;

/// <summary>Places the children of its object, in their order.</summary>
public abstract class LayoutGroup : LayoutRule, ISized
{
    readonly LayoutSize[] sizes = new LayoutSize[2];
    Margins padding;
    Vector2 align = new(0, 1);

    /// <summary>Left free at the sides.</summary>
    public Margins Padding { get => padding; set => Set(ref padding, value); }

    /// <summary>Where the children stand when they don't fill the group: (0, 1) is the upper left corner.</summary>
    public Vector2 Align { get => align; set => Set(ref align, value); }

    bool ISized.IsSized => Enabled;

    /// <summary>The children that take part, since the last measuring.</summary>
    private protected List<RectTransform> Members { get; } = [];

    LayoutSize ISized.Measure(int axis) => sizes[axis];

    internal void Measure(int axis)
    {
        Members.Clear();
        foreach (var child in Object.Children)
        {
            if (child is { Active: true, Rect: { } rect } && child.Get<LayoutElement>() is not { IsIgnored: true, Enabled: true })
                Members.Add(rect);
        }
        sizes[axis] = MeasureMembers(axis);
    }

    internal abstract void Arrange(int axis);

    /// <summary>Gives its children their lengths along an axis, whatever they are now.</summary>
    internal abstract bool Sizes(int axis);

    private protected abstract LayoutSize MeasureMembers(int axis);

    private protected LayoutSize Measured(int axis) => sizes[axis];

    private protected float PaddingBefore(int axis) => axis == 0 ? padding.Left : padding.Top;

    /// <summary>Which part of the free space lies before the children: from the left or from the top.</summary>
    private protected float AlignBefore(int axis) => axis == 0 ? align.X : 1 - align.Y;

    /// <summary>Along one axis: so far from the group's left or upper side, and so long.</summary>
    private protected static void Put(RectTransform child, int axis, float from, float length)
    {
        var min = child.AnchorMin;
        var max = child.AnchorMax;
        min[axis] = max[axis] = axis;
        var size = child.SizeDelta;
        size[axis] = length;
        var position = child.AnchoredPosition;
        position[axis] = axis == 0 ? from + length * child.Pivot.X : -from - length * (1 - child.Pivot.Y);
        child.AnchorMin = min;
        child.AnchorMax = max;
        child.SizeDelta = size;
        child.AnchoredPosition = position;
    }
}
