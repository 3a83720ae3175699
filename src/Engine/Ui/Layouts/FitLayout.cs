using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Its children in the middle, one upon the other, at the size they prefer; those that can grow fill all of it. Where
/// there is no room for that, everything becomes smaller as a whole.
/// </summary>
public sealed class FitLayout : LayoutGroup
{
    /// <summary>Smaller than this nobody could read or hit anything.</summary>
    const float SmallestScale = 0.25f;

    /// <summary>A smaller scale gives texts longer lines, which need less height: it is found in a few turns.</summary>
    const int FreeTurns = 3;

    float scale = 1;
    bool isRescaled;
    int turns;

    Vector2 Room => Vector2.Max(Vector2.One, Rect.Size - Padding.Size);

    internal override bool Sizes(int axis) => true;

    internal override bool WasResized()
    {
        turns = isRescaled ? turns + 1 : 0;
        return base.WasResized() | isRescaled;
    }

    private protected override LayoutSize MeasureMembers(int axis)
    {
        var largest = 0f;
        foreach (var member in Members)
            largest = MathF.Max(largest, LayoutSize.Of(member.Object, axis).Preferred);
        return new(0, largest + Padding.Size[axis], 0);
    }

    internal override void Arrange(int axis)
    {
        if (axis == 1)
            Rescale();
        foreach (var member in Members)
        {
            var wish = LayoutSize.Of(member.Object, axis);
            var length = wish.Flexible > 0 ? MathF.Max(wish.Preferred, Room[axis] / scale) : wish.Preferred;
            Put(member, axis, PaddingBefore(axis) + (Room[axis] - length) / 2, length);
        }
    }

    void Rescale()
    {
        var shares = Room / Vector2.Max(Vector2.One, new Vector2(Measured(0).Preferred, Measured(1).Preferred) - Padding.Size);
        var fitting = Math.Clamp(MathF.Min(shares.X, shares.Y), SmallestScale, 1);
        // A line that breaks at one scale and not at the other would never let it rest.
        if (turns > FreeTurns)
            fitting = MathF.Min(fitting, scale);
        isRescaled = MathF.Abs(fitting - scale) > 0.002f;
        if (!isRescaled)
            return;
        scale = fitting;
        Rect.LocalScale = new Vector3(scale, scale, 1);
    }
}
