/*
 * Paints the scenery behind the garden from one of two pictures, an upright and a wide one. Draw
 * writes each as SVG text once, when the class is first used, and Paint then chooses by the shape
 * of the element and enlarges where needed. The helpers append to one StringBuilder, and what is
 * appended later lies in front, so Draw calls them from the sky down to the flowers.
 */
using System.Numerics;
using System.Text;

namespace Fairground.Grovil;

/// <summary>
/// Sky, hills and meadow behind the garden. They have no ink lines, so that they lie back: only what can be touched has one.
/// </summary>
public sealed class Meadow : Element
{
    static readonly Picture upright = Draw("meadow", new Vector2(1440, 2400), horizon: 850);
    static readonly Picture wide = Draw("wide meadow", new Vector2(2560, 1440), horizon: 430);

    // As large as the screen or larger: what is over is cut off evenly.
    protected override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color)
    {
        // A square counts as upright.
        var picture = size.X > size.Y ? wide : upright;
        // The larger ratio is taken, so that both directions are covered, and never less than 1,
        // so that the picture is not shrunk. At 3200 by 1440 the wide one grows by 1.25 to 3200 by
        // 1800.
        var drawn = picture.Size * MathF.Max(1, MathF.Max(size.X / picture.Size.X, size.Y / picture.Size.Y));
        // Centred within the element first and put in its place after; the order of the product
        // matters. In the case above 180 is cut off at the top and at the bottom.
        painting.Picture(Matrix3x2.CreateTranslation((size - drawn) / 2) * place, drawn, picture, color);
    }

    static Picture Draw(string name, Vector2 size, int horizon)
    {
        var (width, height) = ((int)size.X, (int)size.Y);
        var svg = new StringBuilder($"""
            <svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 {width} {height}'><defs>
            {Gradient("sky", ("0", "#4DB7FF"), ("0.65", "#A6E3FF"), ("1", "#FFF3CF"))}
            {Gradient("grass", ("0", "#B4E56B"), ("0.35", "#93D657"), ("1", "#5DB84A"))}
            {Gradient("hill", ("0", "#8FD98A"), ("1", "#B9E88C"))}
            <radialGradient id='glow'>{Stop("0", "#FFF6C4", "0.95")}{Stop("1", "#FFF6C4", "0")}</radialGradient></defs>
            <rect width='{width}' height='{horizon + 130}' fill='url(#sky)'/>
            """);
        svg.Append($"<circle cx='{width / 4}' cy='{horizon - 270}' r='340' fill='url(#glow)'/>");
        AddClouds(svg, width, horizon);
        // Both ranges of hills reach down to horizon + 300, well behind the meadow. Its edge
        // swings between horizon + 60 and + 120, and the sky ends at + 130, so no gap opens
        // between them.
        AddHill(svg, width, horizon + 300, horizon - 60, 60, 3, "#8CCFC0");
        AddHill(svg, width, horizon + 300, horizon, 46, 2, "url(#hill)");
        // One tree for every 150 of width, 9 upright and 17 wide. The remainders shift place,
        // height and size without chance; sizes run from 0.7 to 1.19.
        for (var i = 0; i < width / 150; i++)
            AddTree(svg, i * 150 + i * 67 % 90, horizon + 10 + i * 41 % 30, 0.7f + i * 29 % 50 / 100f);
        AddHill(svg, width, height, horizon + 90, 30, 1, "url(#grass)");
        AddGrass(svg, width, height, horizon + 150);
        return new Picture(name, svg.Append("</svg>").ToString());
    }

    /// <summary>From above to below.</summary>
    static string Gradient(string name, params (string Offset, string Color)[] stops) =>
        $"<linearGradient id='{name}' x1='0' y1='0' x2='0' y2='1'>"
        + string.Concat(stops.Select(stop => Stop(stop.Offset, stop.Color))) + "</linearGradient>";

    static string Stop(string offset, string color, string opacity = "") =>
        $"<stop offset='{offset}' stop-color='{color}'" + (opacity.Length > 0 ? $" stop-opacity='{opacity}'/>" : "/>");

    static void AddClouds(StringBuilder svg, int width, int horizon)
    {
        // Shares of the width and of the horizon, then the size, so that clouds keep to the sky in
        // both pictures.
        foreach (var (x, y, size) in ((float, float, float)[])
        [
            (0.6f, 0.52f, 1), (0.3f, 0.42f, 0.6f), (0.08f, 0.68f, 0.9f), (0.86f, 0.66f, 0.75f),
        ])
            svg.Append($"<path transform='translate({width * x:0} {horizon * y:0}) scale({size})' fill='#FFFFFF' opacity='0.7' "
                + "d='M0 0q4 -44 54 -40q18 -42 72 -30q50 -18 68 28q52 -6 54 42z'/>");
    }

    /// <param name="waves">How often it rises and falls over the whole width.</param>
    static void AddHill(StringBuilder svg, int width, int foot, int top, int rise, int waves, string fill)
    {
        var path = $"M0 {foot}V{top}";
        // A quarter of a wave. For 1440 and three waves it is 120, and six curves of 240 fill the
        // width.
        var step = width / (4f * waves);
        for (var i = 0; i < 2 * waves; i++)
            path += $"q{step:0} {(i % 2 == 0 ? -2 : 2) * rise} {2 * step:0} 0";
        svg.Append($"<path d='{path}V{foot}Z' fill='{fill}'/>");
    }

    static void AddTree(StringBuilder svg, int x, int y, float size) => svg.Append(
        $"<g transform='translate({x} {y}) scale({size})'><rect x='-6' y='-10' width='12' height='44' fill='#A77B4E'/>"
        + "<path d='M0 -92C36 -92 48 -60 40 -40C56 -8 30 8 0 8C-30 8 -56 -8 -40 -40C-48 -60 -36 -92 0 -92Z' fill='#5FB35B'/>"
        + "<path d='M-8 -82C-30 -76 -34 -56 -28 -42' stroke='#8BD377' stroke-width='9' fill='none' stroke-linecap='round'/></g>");

    // Clover, blades and flowers, everywhere and never in rows.
    static void AddGrass(StringBuilder svg, int width, int height, int top)
    {
        // A fixed seed gives the same meadow each time. All three loops draw from it in turn, so
        // another number of patches also moves every blade and flower after them.
        var random = new Random(4);
        // In millions of square units, so that both pictures are equally dense. Upright it is 1440
        // by 1400, about 2.02, which makes 41 patches, 142 tufts and 91 flowers.
        var area = width * (height - top) / 1_000_000f;
        for (var i = 0; i < 20 * area; i++)
        {
            var (x, y) = Next();
            svg.Append(
                $"<ellipse cx='{x}' cy='{y}' rx='{random.Next(50, 130)}' ry='{random.Next(14, 30)}' fill='#C6F07E' opacity='0.28'/>");
        }
        for (var i = 0; i < 70 * area; i++)
        {
            var (x, y) = Next();
            svg.Append($"<path d='M{x} {y}l-5 -14m5 14l3 -17m-3 17l10 -11' "
                + "stroke='#4FA544' stroke-width='4' stroke-linecap='round' fill='none' opacity='0.55'/>");
        }
        // White stands here twice, so that about half of the flowers are white.
        string[] colors = ["#FFFFFF", "#FFE066", "#FF9CC0", "#FFFFFF"];
        for (var i = 0; i < 45 * area; i++)
        {
            var (x, y) = Next();
            // Two short, thick strokes with round ends cross to make four petals; the heart goes
            // on top.
            svg.Append($"<path d='M{x - 5} {y}h10M{x} {y - 5}v10' stroke='{colors[i % 4]}' stroke-width='10' stroke-linecap='round'/>"
                + $"<circle cx='{x}' cy='{y}' r='3.5' fill='#F5A623'/>");
        }

        (int X, int Y) Next() => (random.Next(width), random.Next(top, height));
    }
}
