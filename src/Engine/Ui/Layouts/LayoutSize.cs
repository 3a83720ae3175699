namespace Fairground.Engine;

/// <summary>
/// How long something would like to be along one axis: never less than the minimum, rather the preferred length,
/// and its share of what is left over. Negative numbers are no wish.
/// </summary>
public readonly record struct LayoutSize(float Minimum, float Preferred, float Flexible)
{
    /// <summary>What a layout grants: all of a wish that fits, else something between minimum and preferred.</summary>
    public float Within(float available) => Math.Clamp(available, Minimum, Flexible > 0 ? MathF.Max(available, Minimum) : Preferred);

    /// <summary>The wishes of everything on an object together; a layout element has the last word.</summary>
    internal static LayoutSize Of(SceneObject thing, int axis)
    {
        var minimum = 0f;
        var preferred = 0f;
        var flexible = 0f;
        LayoutElement? element = null;
        foreach (var component in thing.Components)
        {
            if (component is LayoutElement found)
                element = found;
            if (component is not ISized { IsSized: true } sized)
                continue;
            var wish = sized.Measure(axis);
            minimum = MathF.Max(minimum, wish.Minimum);
            preferred = MathF.Max(preferred, wish.Preferred);
            flexible = MathF.Max(flexible, wish.Flexible);
        }
        if (element is { Enabled: true })
        {
            minimum = element.Minimum[axis] >= 0 ? element.Minimum[axis] : minimum;
            preferred = element.Preferred[axis] >= 0 ? element.Preferred[axis] : preferred;
            flexible = element.Flexible[axis] >= 0 ? element.Flexible[axis] : flexible;
            if (element.Maximum[axis] >= 0)
                preferred = MathF.Min(preferred, element.Maximum[axis]);
        }
        return new LayoutSize(minimum, MathF.Max(minimum, preferred), flexible);
    }
}

/// <summary>A component that knows how large its content is: a text, a picture, a group of others.</summary>
interface ISized
{
    bool IsSized { get; }

    /// <summary>Along x (0) or y (1). The width is settled when the height is asked for.</summary>
    LayoutSize Measure(int axis);
}
