using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// A vector picture (SVG). It is drawn at the size it is shown at, when it is first shown, and kept on this machine.
/// </summary>
/// <param name="name">For the log.</param>
[Shared]
public sealed class Picture(string name, string svg)
{
    static readonly Vector2 unknownSize = new(100);

    readonly ulong key = AppCache.Mix(MemoryMarshal.AsBytes(svg.AsSpan()));

    /// <summary>Of a solid thing, as garages and shops show it: in the light of a fair day, as large as there is room.</summary>
    /// <param name="look">
    /// The way in which one looks at it, as pitch, yaw and roll in degrees. Usually it is seen from its front, a bit from
    /// above and from the side.
    /// </param>
    public Picture(string name, Func<SceneObject> model, Vector2? size = null, Vector3? look = null) : this(name, "")
    {
        Size = size ?? unknownSize;
        Photo = new ModelPhoto(model, Size, look ?? ModelPhoto.UsualLook);
    }

    /// <summary>Its natural size: what its view box or its width and height say.</summary>
    public Vector2 Size { get; } = SizeOf(svg);

    /// <summary>White, to be tinted like the text beside it.</summary>
    public bool IsSign { get; init; }

    internal string Svg => svg;

    /// <summary>What it is drawn from in place of a text.</summary>
    internal ModelPhoto? Photo { get; }

    /// <summary>Says which files of the cache show the same.</summary>
    internal ulong Key => Photo?.Key ?? key;

    /// <summary>What all things in the world have in common that show it.</summary>
    internal Material? OnSurface { get; set; }

    public override string ToString() => name;

    // Read without a parser for the whole text: all pictures are asked for it at the start.
    static Vector2 SizeOf(string svg)
    {
        var box = Attribute(svg, " viewBox=");
        Span<Range> parts = stackalloc Range[5];
        if (box.SplitAny(parts, " ,", StringSplitOptions.RemoveEmptyEntries) == 4)
            return SizeOf(box[parts[2]], box[parts[3]]);
        return SizeOf(Attribute(svg, " width="), Attribute(svg, " height="));
    }

    static Vector2 SizeOf(ReadOnlySpan<char> width, ReadOnlySpan<char> height) =>
        float.TryParse(width, CultureInfo.InvariantCulture, out var x) && x > 0
            && float.TryParse(height, CultureInfo.InvariantCulture, out var y) && y > 0 ? new Vector2(x, y) : unknownSize;

    static ReadOnlySpan<char> Attribute(string svg, string name)
    {
        var end = svg.IndexOf('>', Math.Max(0, svg.IndexOf("<svg", StringComparison.Ordinal)));
        var head = svg.AsSpan(0, Math.Max(0, end));
        var start = head.IndexOf(name);
        if (start < 0)
            return default;
        var value = head[(start + name.Length + 1)..];
        return value[..Math.Max(0, value.IndexOfAny('"', '\''))];
    }
}
