using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Fairground.Engine;

/// <summary>
/// Draws a picture in the one style of all our pictures: a dark ink line of even width, flat colours, one shade at the
/// lower right, one light. Later parts cover earlier ones. Shapes are paths as in SVG, y down.
/// <code>new Sketch().Solid(Sketch.Circle(50, 50, 40), 0xFFC531).Light("M24 44A28 28 0 0 1 42 25").ToPicture("coin")</code>
/// </summary>
public sealed partial class Sketch(float width = 100, float height = 100, float line = 6)
{
    const uint Ink = 0x2A2150;

    readonly StringBuilder parts = new();
    int solids;

    /// <summary>A thing in its colour, with its shade and the line around it.</summary>
    /// <param name="shade">How wide the shade is.</param>
    public Sketch Solid(string path, uint color, float shade = 7)
    {
        var dark = Darker(color, 0.28f);
        var clip = $"c{solids++}";
        Add($"<clipPath id='{clip}'><path d='{path}'/></clipPath><path d='{path}' fill='#{dark:X6}'/>");
        Add($"<g clip-path='url(#{clip})'><path d='{path}' fill='#{color:X6}' transform='translate({-shade} {-shade})'/></g>");
        return Line(path);
    }

    /// <summary>Colour without a line, for parts inside of a thing.</summary>
    public Sketch Flat(string path, uint color, float alpha = 1) =>
        Add($"<path d='{path}' fill='#{color:X6}' fill-opacity='{alpha}'/>");

    /// <summary>The ink line alone.</summary>
    public Sketch Line(string path) => Stroke(path, Ink, line);

    /// <summary>A thick line in its colour, with the ink line around it: for signs.</summary>
    public Sketch Bar(string path, uint color = 0xFFFFFF, float thickness = 15)
    {
        var dark = Darker(color, 0.2f);
        Stroke(path, Ink, thickness + 2 * line);
        Add($"<path d='{path}' stroke='#{dark:X6}' stroke-width='{thickness}' fill='none'/>");
        return Add($"<path d='{path}' stroke='#{color:X6}' stroke-width='{thickness - 4}' fill='none' transform='translate(-1 -2)'/>");
    }

    /// <summary>The one light, where the sun meets the thing: at the upper left.</summary>
    public Sketch Light(string path, float thickness = 5) => Stroke(path, 0xFFFFFF, thickness, 0.75f);

    /// <summary>A line in a colour, for parts inside of a thing.</summary>
    public Sketch Stroke(string path, uint color, float thickness, float alpha = 1) =>
        Add($"<path d='{path}' stroke='#{color:X6}' stroke-width='{thickness}' stroke-opacity='{alpha}' fill='none'/>");

    /// <summary>All that is drawn so far, turned about the middle, clockwise.</summary>
    public Sketch Turned(float degrees)
    {
        parts.Insert(0, string.Create(CultureInfo.InvariantCulture, $"<g transform='rotate({degrees} {width / 2} {height / 2})'>"));
        return Add($"</g>");
    }

    /// <summary>All that is drawn so far in two colours, for things that nobody has seen yet.</summary>
    public Sketch Shadow(uint fill, uint line)
    {
        var shadow = Colors().Replace(parts.ToString(), color => color.Value == $"#{Ink:X6}" ? $"#{line:X6}" : $"#{fill:X6}");
        parts.Clear().Append(shadow);
        return this;
    }

    public Picture ToPicture(string name) => new(name, ToSvg());

    /// <inheritdoc cref="Picture.IsSign"/>
    public Picture ToSign(string name) => new(name, ToSvg()) { IsSign = true };

    public static string Circle(float x, float y, float radius) => Ellipse(x, y, radius, radius);

    public static string Ellipse(float x, float y, float across, float up) => string.Create(CultureInfo.InvariantCulture,
        $"M{x - across} {y}a{across} {up} 0 1 1 {2 * across} 0a{across} {up} 0 1 1 {-2 * across} 0z");

    public static string Box(float x, float y, float width, float height, float radius)
    {
        var (across, down, corner) = (width - 2 * radius, height - 2 * radius, $"a{radius} {radius} 0 0 1");
        return string.Create(CultureInfo.InvariantCulture,
            $"M{x + radius} {y}h{across}{corner} {radius} {radius}v{down}{corner} {-radius} {radius}"
            + $"h{-across}{corner} {-radius} {-radius}v{-down}{corner} {radius} {-radius}z");
    }

    /// <summary>Points that lie in turn on two circles: a star, or the teeth of a wheel.</summary>
    public static string Star(float x, float y, float outer, float inner, int points = 5)
    {
        var path = new StringBuilder();
        for (var i = 0; i < 2 * points; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / points);
            var radius = i % 2 == 0 ? outer : inner;
            path.Append(CultureInfo.InvariantCulture, $"{(i == 0 ? 'M' : 'L')}{x + radius * sin:0.##} {y - radius * cos:0.##}");
        }
        return path.Append('z').ToString();
    }

    // Shades lean towards violet, as in evening light; grey ones would look dirty.
    static uint Darker(uint color, float amount)
    {
        var bytes = Color.Lerp(Color.Hex(color), Color.Hex(0x5B2A78), amount).ToBytes();
        return (bytes & 255) << 16 | bytes & 0xFF00 | bytes >> 16 & 255;
    }

    [GeneratedRegex("#[0-9A-F]{6}")]
    private static partial Regex Colors();

    string ToSvg() => string.Create(CultureInfo.InvariantCulture,
        $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 {width} {height}'>"
        + $"<g stroke-linejoin='round' stroke-linecap='round'>{parts}</g></svg>");

    Sketch Add(FormattableString part)
    {
        parts.Append(part.ToString(CultureInfo.InvariantCulture));
        return this;
    }
}
