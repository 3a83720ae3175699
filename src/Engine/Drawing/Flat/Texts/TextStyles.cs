using System.Globalization;
using System.Runtime.CompilerServices;

namespace Fairground.Engine;

/// <summary>
/// What the tags say about the next letter. Each kind nests on its own, so that tags may also overlap. A tag that
/// says nothing sensible is refused, and then shown as text.
/// </summary>
struct TextStyles(float size, FontWeight weight)
{
    const int Depth = 8;

    [InlineArray(Depth)]
    struct Nested<T>
    {
        T first;
    }

    Nested<float> sizes;
    Nested<uint> colors;
    int sizeCount;
    int colorCount;
    int boldCount;
    int slantCount;

    public readonly float Size => sizeCount == 0 ? size : sizes[sizeCount - 1];

    public readonly uint Color => colorCount == 0 ? 0 : colors[colorCount - 1];

    public readonly FontWeight Weight => boldCount > 0 ? FontWeight.Bold : weight;

    public readonly bool IsSlanted => slantCount > 0;

    /// <summary>Takes what stands between the angle brackets.</summary>
    public bool Take(ReadOnlySpan<char> tag) => tag switch
    {
        "b" => Open(ref boldCount),
        "/b" => Close(ref boldCount),
        "i" => Open(ref slantCount),
        "/i" => Close(ref slantCount),
        "/size" => Close(ref sizeCount),
        "/color" => Close(ref colorCount),
        ['s', 'i', 'z', 'e', '=', .. var value] => OpenSize(value.Trim('"')),
        ['c', 'o', 'l', 'o', 'r', '=', .. var value] => OpenColor(value.Trim('"')),
        _ => false,
    };

    bool OpenSize(ReadOnlySpan<char> value)
    {
        if (!float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var chosen)
            || chosen is not (> 0 and < 10_000) || !Open(ref sizeCount))
            return false;
        sizes[sizeCount - 1] = chosen;
        return true;
    }

    bool OpenColor(ReadOnlySpan<char> value)
    {
        if (!TextColors.TryParse(value, out var color) || !Open(ref colorCount))
            return false;
        // Nothing at all would mean the text's own colour.
        colors[colorCount - 1] = Math.Max(color.ToBytes(), 1u << 24);
        return true;
    }

    static bool Open(ref int count)
    {
        if (count == Depth)
            return false;
        count++;
        return true;
    }

    static bool Close(ref int count)
    {
        if (count == 0)
            return false;
        count--;
        return true;
    }
}
