/*
 * Draws the grid of FarmPlan as one SVG text, which TorchOnPlan loads under Path and lays beneath
 * its light. Make paints from back to front, since in SVG what comes later covers what came
 * before: ground, lamps, trees, hay, then the discs of the marked places. AddGround asks ColorAt
 * for each square's ground, while Disc and Middle turn squares into picture coordinates. Every
 * piece of markup with numbers goes through Format.
 */
using System.Globalization;
using System.Text;

namespace Fairground.Noxhall;

/// <summary>The farm as somebody has drawn it who knows it well.</summary>
static class PlanPicture
{
    public const string Path = "UI/Backdrops/Plan";

    /// <summary>Of a square of the plan, in the picture.</summary>
    const int Size = 20;

    const string Ink = "#141C34";

    [Resource(Path)]
    static Picture Make()
    {
        var (width, height) = (FarmPlan.Columns * Size, FarmPlan.Rows * Size);
        var drawing = new StringBuilder(Format($"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 {width} {height}'>"));
        drawing.Append(Format($"<rect width='{width}' height='{height}' fill='#24463E'/>"));
        AddGround(drawing);
        foreach (var (column, row) in FarmPlan.Cells(FarmPlan.Lamp))
            drawing.Append(Format($"<circle cx='{Middle(column)}' cy='{Middle(row)}' r='36' fill='#FFC860' opacity='.25'/>"))
                .Append(Disc(column, row, 6, "#FFE6A0"));
        foreach (var (column, row) in FarmPlan.Cells(FarmPlan.Tree))
            drawing.Append(Disc(column, row, 13, "#2F6A4A"));
        // The margins centre a bale in its square: 2 + 16 + 2 and 3 + 14 + 3 both make 20.
        foreach (var (column, row) in FarmPlan.Cells(FarmPlan.Hay))
            drawing.Append(Format($"<rect x='{column * Size + 2}' y='{row * Size + 3}' width='16' height='14' rx='4' "))
                .Append(Format($"fill='#E0BC5C' stroke='{Ink}' stroke-width='2'/>"));
        // At radius 15 these discs are 30 wide and reach 5 into the neighbouring squares, so they
        // are drawn last to stay whole.
        foreach (var (letter, color) in new[]
        {
            (FarmPlan.Generator, "#E8503C"), (FarmPlan.MainSwitch, "#B04AE0"), (FarmPlan.Cage, "#5A6478"), (FarmPlan.Boat, "#2F7AE0"),
            (FarmPlan.Gate, "#2FB85A"),
        })
        {
            foreach (var (column, row) in FarmPlan.Cells(letter))
                drawing.Append(Disc(column, row, 15, color));
        }
        return new Picture("plan", drawing.Append("</svg>").ToString());
    }

    // Squares of one colour in a row are one shape.
    static void AddGround(StringBuilder drawing)
    {
        for (var row = 0; row < FarmPlan.Rows; row++)
        {
            // Each run starts where the last one ended. The square at from always matches its own
            // colour, so to moves on by at least one and the loop ends.
            for (var (from, to) = (0, 0); from < FarmPlan.Columns; from = to)
            {
                var color = ColorAt(from, row);
                while (to < FarmPlan.Columns && ColorAt(to, row) == color)
                    to++;
                // The extra half unit overlaps the next shape, so no seam shows between them: two
                // squares give a width of 40.5.
                drawing.Append(Format(
                    $"<rect x='{from * Size}' y='{row * Size}' width='{(to - from) * Size + 0.5}' height='{Size + 0.5}' fill='{color}'/>"));
            }
        }
    }

    /// <summary>
    /// The guard holds for both the generator and hay, and looks at the squares to the left and
    /// below. Letters without a case get the last colour.
    /// </summary>
    static string ColorAt(int column, int row) => FarmPlan.At(column, row) switch
    {
        FarmPlan.Forest => "#24463E",
        FarmPlan.Water or FarmPlan.Boat => "#2F6E9A",
        FarmPlan.Corn => "#8FA83C",
        FarmPlan.Road or FarmPlan.Gate => "#B49C7C",
        FarmPlan.Floor or FarmPlan.MainSwitch => "#C49A6C",
        FarmPlan.Wall => "#4A2E34",
        FarmPlan.Door => "#FFB84A",
        FarmPlan.Jetty => "#9A6A48",
        FarmPlan.Fence => "#8A6A4A",
        // What stands in a room stands on its floor.
        FarmPlan.Generator or FarmPlan.Hay when FarmPlan.At(column - 1, row) is FarmPlan.Floor or FarmPlan.Hay
            && FarmPlan.At(column, row + 1) is FarmPlan.Floor or FarmPlan.Hay => "#C49A6C",
        _ => "#557F5E",
    };

    static string Disc(int column, int row, int radius, string color) =>
        Format($"<circle cx='{Middle(column)}' cy='{Middle(row)}' r='{radius}' fill='{color}' stroke='{Ink}' stroke-width='3'/>");

    static int Middle(int square) => square * Size + Size / 2;

    /// <summary>
    /// A culture with decimal commas would write 40,5, which SVG doesn't read as one number.
    /// </summary>
    static string Format(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
