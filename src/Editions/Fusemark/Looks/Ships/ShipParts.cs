using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace Fairground.Fusemark;

/// <summary>What ships are made of. They are the same on both sides, so a part is drawn for the right one only.</summary>
static partial class ShipParts
{
    public const uint Ink = 0x2A2150;
    public const uint Gold = 0xFFC93C;
    public const uint White = 0xFFFFFF;

    /// <summary>Ships are this wide and high.</summary>
    const float Side = 100;

    public static Sketch Pair(this Sketch sketch, string path, uint color, float shade = 0) =>
        sketch.Solid(path, color, shade).Solid(Mirror(path), color, shade);

    public static Sketch FlatPair(this Sketch sketch, string path, uint color, float alpha = 1) =>
        sketch.Flat(path + Mirror(path), color, alpha);

    /// <summary>Round parts, which no mirror is needed for.</summary>
    public static Sketch Dots(this Sketch sketch, uint color, float radius, params Vector2[] places)
    {
        foreach (var place in places)
            sketch.Flat(Sketch.Circle(place.X, place.Y, radius) + Sketch.Circle(Side - place.X, place.Y, radius), color);
        return sketch;
    }

    /// <summary>Thin limbs: legs, feelers, rims.</summary>
    public static Sketch Limbs(this Sketch sketch, string path, uint color, float width)
    {
        var both = path + Mirror(path);
        return sketch.Stroke(both, Ink, width + 5).Stroke(both, color, width);
    }

    public static Sketch GlassWings(this Sketch sketch, string path, uint color) =>
        sketch.FlatPair(path, color, 0.85f).Line(path + Mirror(path));

    public static Sketch Fire(this Sketch sketch, float x, float y, float width, ShipPaint paint) => sketch
        .Solid(Flame(x, y, width, width * 2.2f), paint.Fire, shade: 2)
        .Flat(Flame(x, y, width * 0.5f, width * 1.2f), White, 0.9f);

    public static Sketch Fires(this Sketch sketch, float x, float y, float width, ShipPaint paint) =>
        sketch.Fire(x, y, width, paint).Fire(Side - x, y, width, paint);

    public static Sketch Porthole(this Sketch sketch, float y, float radius, ShipPaint paint) => sketch
        .Solid(Sketch.Circle(50, y, radius), paint.Glass, shade: 3)
        .Flat(Sketch.Ellipse(50 - radius * 0.3f, y - radius * 0.35f, radius * 0.38f, radius * 0.28f), White);

    /// <summary>Both look up, where the ship is going.</summary>
    public static Sketch Eyes(this Sketch sketch, float apart, float y, float size)
    {
        foreach (var x in (float[])[50 - apart, 50 + apart])
        {
            sketch.Solid(Sketch.Circle(x, y, size), White, shade: 0)
                .Flat(Sketch.Circle(x, y - size * 0.2f, size * 0.55f), Ink)
                .Flat(Sketch.Circle(x - size * 0.2f, y - size * 0.45f, size * 0.2f), White);
        }
        return sketch;
    }

    /// <summary>A smaller one inside, which leaves a rim of the first.</summary>
    public static string Within(string wing) => Move(wing, new(0.72f), new(17.5f));

    static string Mirror(string path) => Move(path, new(-1, 1), new(Side, 0));

    static string Flame(float x, float y, float width, float length) => string.Create(CultureInfo.InvariantCulture,
        $"M{x - width} {y - 2}Q{x - width * 1.2f} {y + length * 0.5f} {x} {y + length}"
        + $"Q{x + width * 1.2f} {y + length * 0.5f} {x + width} {y - 2}Z");

    // Paths are written in absolute places: pairs of x and y, but for H and V, which have one of them.
    static string Move(string path, Vector2 scale, Vector2 shift) => Steps().Replace(path, step =>
    {
        var command = step.Value[0];
        var numbers = step.Value[1..].Split(' ').Select((text, i) =>
        {
            var axis = command == 'V' || (command != 'H' && i % 2 == 1) ? 1 : 0;
            return (float.Parse(text, CultureInfo.InvariantCulture) * scale[axis] + shift[axis])
                .ToString("0.##", CultureInfo.InvariantCulture);
        });
        return command + string.Join(' ', numbers);
    });

    [GeneratedRegex("[MLQCHV][-0-9. ]+")]
    private static partial Regex Steps();
}
