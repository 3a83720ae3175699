namespace Fairground.Engine;

/// <summary>Children in a line, each at the size it prefers or keeping its own.</summary>
public abstract class LineLayout : LayoutGroup
{
    float spacing;
    bool spreads;
    bool sizesWidth;
    bool sizesHeight;
    bool fillsWidth;

    /// <summary>Between neighbours. What has no length, as a label without a text, has no gap either.</summary>
    public float Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>What is left over lies between the children.</summary>
    public bool Spreads { get => spreads; set => Set(ref spreads, value); }

    /// <summary>Children get the width that their content wants; else they keep their own.</summary>
    public bool SizesWidth { get => sizesWidth; set => Set(ref sizesWidth, value); }

    /// <inheritdoc cref="SizesWidth"/>
    public bool SizesHeight { get => sizesHeight; set => Set(ref sizesHeight, value); }

    /// <summary>What is left over is shared out, also among children that don't ask for it.</summary>
    public bool FillsWidth { get => fillsWidth; set => Set(ref fillsWidth, value); }

    /// <summary>The axis of the line: 0 for x, 1 for y.</summary>
    private protected abstract int Along { get; }

    internal override bool Sizes(int axis) => axis == 0 ? sizesWidth : sizesHeight;

    private protected override LayoutSize MeasureMembers(int axis)
    {
        var total = default(LayoutSize);
        foreach (var member in Members)
        {
            var size = Wish(member, axis);
            total = axis == Along
                ? new(total.Minimum + size.Minimum, total.Preferred + size.Preferred, total.Flexible + size.Flexible)
                : new(
                    MathF.Max(total.Minimum, size.Minimum),
                    MathF.Max(total.Preferred, size.Preferred),
                    MathF.Max(total.Flexible, size.Flexible));
        }
        var around = Padding.Size[axis] + (axis == Along ? spacing * Gaps(axis) : 0);
        return total with { Minimum = total.Minimum + around, Preferred = total.Preferred + around };
    }

    internal override void Arrange(int axis)
    {
        if (axis == Along)
            ArrangeAlong(axis);
        else
            ArrangeAcross(axis);
    }

    void ArrangeAlong(int axis)
    {
        var total = Measured(axis);
        var length = Rect.Size[axis];
        var spare = MathF.Max(0, length - total.Preferred);
        var perShare = total.Flexible > 0 ? spare / total.Flexible : 0;
        // Too little room squeezes everybody by the same part of what he can spare.
        var squeeze = total.Preferred > total.Minimum
            ? Math.Clamp((length - total.Minimum) / (total.Preferred - total.Minimum), 0, 1)
            : 1;
        var gaps = Gaps(axis);
        var isSpread = spreads && total.Flexible <= 0 && gaps > 0;
        var between = spacing + (isSpread ? spare / gaps : 0);
        var position = PaddingBefore(axis) + (isSpread || total.Flexible > 0 ? 0 : spare * AlignBefore(axis));
        foreach (var member in Members)
        {
            var wish = Wish(member, axis);
            var room = float.Lerp(wish.Minimum, wish.Preferred, squeeze) + wish.Flexible * perShare;
            PutWithin(member, axis, position, room);
            position += room + (HasLength(wish) ? between : 0);
        }
    }

    void ArrangeAcross(int axis)
    {
        var room = Rect.Size[axis] - Padding.Size[axis];
        foreach (var member in Members)
        {
            var granted = Wish(member, axis).Within(room);
            PutWithin(member, axis, PaddingBefore(axis) + (room - granted) * AlignBefore(axis), granted);
        }
    }

    void PutWithin(RectTransform member, int axis, float from, float room)
    {
        var length = Sizes(axis) ? room : member.Size[axis];
        if (member.Get<LayoutElement>() is { Enabled: true } element && element.Maximum[axis] >= 0)
            length = MathF.Min(length, element.Maximum[axis]);
        Put(member, axis, from + (room - length) * AlignBefore(axis), length);
    }

    int Gaps(int axis)
    {
        var count = 0;
        foreach (var member in Members)
            count += HasLength(Wish(member, axis)) ? 1 : 0;
        return Math.Max(0, count - 1);
    }

    static bool HasLength(in LayoutSize wish) => wish.Preferred > 0 || wish.Flexible > 0;

    LayoutSize Wish(RectTransform member, int axis)
    {
        var own = member.Size[axis];
        var wish = Sizes(axis) ? LayoutSize.Of(member.Object, axis) : new(own, own, 0);
        return axis == 0 && fillsWidth ? wish with { Flexible = MathF.Max(wish.Flexible, 1) } : wish;
    }
}

/// <summary>From left to right.</summary>
public sealed class HorizontalLayout : LineLayout
{
    private protected override int Along => 0;
}

/// <summary>From top to bottom.</summary>
public sealed class VerticalLayout : LineLayout
{
    private protected override int Along => 1;
}

/// <summary>Side by side in a wide window, one below the other in an upright one.</summary>
public sealed class TurningLayout : LineLayout
{
    bool wasWide;

    private protected override int Along => Canvas.IsWide ? 0 : 1;

    // One that is as large as its children doesn't change its size with the window.
    internal override bool WasResized()
    {
        var hasTurned = wasWide != Canvas.IsWide;
        wasWide = Canvas.IsWide;
        return base.WasResized() || hasTurned;
    }
}
