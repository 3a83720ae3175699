using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// Turns outlines into pictures of how far each pixel is from the edge, so that one small picture gives sharp
/// letters, outlines and soft shadows at any size.
/// </summary>
static class DistanceField
{
    /// <summary>The largest distance told outside and inside, in pixels of the picture.</summary>
    public const int Outside = 12, Inside = 4;

    public const int Range = Outside + Inside;

    /// <summary>Fills a part of a sheet. The outline is in the part's own pixels, y up like its rows.</summary>
    public static void Draw(List<OutlineEdge> outline, Span<byte> sheet, int stride, int width, int height)
    {
        outline.RemoveAll(static edge => edge.From == edge.To);
        var visible = VisibleEdges(outline);
        var columns = Columns(width);
        for (var row = 0; row < height; row++)
            DrawRow(outline, visible, row + 0.5f, columns, sheet.Slice(row * stride, width));
    }

    static void DrawRow(List<OutlineEdge> outline, List<OutlineEdge> visible, float y, Vector<float>[] columns, Span<byte> row)
    {
        Span<float> distances = stackalloc float[Vector<float>.Count];
        for (var i = 0; i < columns.Length; i++)
        {
            var distance = DistancesAt(visible, columns[i], y);
            Vector.ConditionalSelect(AreInside(outline, columns[i], y), distance, -distance).CopyTo(distances);
            var start = i * Vector<float>.Count;
            for (var x = start; x < Math.Min(start + distances.Length, row.Length); x++)
                row[x] = (byte)(Math.Clamp((distances[x - start] + Outside) / Range, 0, 1) * 255 + 0.5f);
        }
    }

    // Several neighbours at once: this is what takes the time when the font is first used.
    static Vector<float> DistancesAt(List<OutlineEdge> edges, Vector<float> x, float y)
    {
        var nearest = new Vector<float>(Outside * Outside);
        foreach (var (from, to) in CollectionsMarshal.AsSpan(edges))
        {
            if (MathF.Min(from.Y, to.Y) - y > Outside || y - MathF.Max(from.Y, to.Y) > Outside)
                continue;
            var along = to - from;
            var (offsetX, offsetY) = (x - new Vector<float>(from.X), y - from.Y);
            var t = (offsetX * along.X + new Vector<float>(offsetY * along.Y)) * (1 / along.LengthSquared());
            t = Vector.Min(Vector.Max(t, Vector<float>.Zero), Vector<float>.One);
            offsetX -= t * along.X;
            var restY = new Vector<float>(offsetY) - t * along.Y;
            nearest = Vector.Min(nearest, offsetX * offsetX + restY * restY);
        }
        return Vector.SquareRoot(nearest);
    }

    static Vector<int> AreInside(List<OutlineEdge> outline, Vector<float> x, float y)
    {
        var windings = Vector<int>.Zero;
        foreach (var (from, to) in CollectionsMarshal.AsSpan(outline))
        {
            if (from.Y <= y == to.Y <= y)
                continue;
            var isLeft = Vector.LessThan(x, new Vector<float>(CrossingAt(from, to, y)));
            windings += to.Y > from.Y ? isLeft : -isLeft;
        }
        return ~Vector.Equals(windings, Vector<int>.Zero);
    }

    // Where a stroke or an accent overlaps another, the edges inside the common shape can't be seen.
    static List<OutlineEdge> VisibleEdges(List<OutlineEdge> outline)
    {
        var visible = new List<OutlineEdge>(outline.Count);
        var cuts = new List<float>();
        foreach (var edge in outline)
        {
            FindCuts(edge, outline, cuts);
            for (var i = 1; i < cuts.Count; i++)
            {
                var piece = new OutlineEdge(Vector2.Lerp(edge.From, edge.To, cuts[i - 1]), Vector2.Lerp(edge.From, edge.To, cuts[i]));
                if (IsVisible(piece, outline))
                    visible.Add(piece);
            }
        }
        return visible;
    }

    // Where others cross the edge, from 0 at its start to 1 at its end.
    static void FindCuts(OutlineEdge edge, List<OutlineEdge> outline, List<float> cuts)
    {
        cuts.Clear();
        cuts.Add(0);
        var along = edge.To - edge.From;
        foreach (var (from, to) in CollectionsMarshal.AsSpan(outline))
        {
            var (start, end) = (Cross(along, from - edge.From), Cross(along, to - edge.From));
            if (start > 0 == end > 0)
                continue;
            var t = Vector2.Dot(Vector2.Lerp(from, to, start / (start - end)) - edge.From, along) / along.LengthSquared();
            if (t is > 0.001f and < 0.999f)
                cuts.Add(t);
        }
        cuts.Add(1);
        cuts.Sort();
    }

    static bool IsVisible(OutlineEdge piece, List<OutlineEdge> outline)
    {
        const float aside = 0.02f;
        var middle = (piece.From + piece.To) / 2;
        var along = Vector2.Normalize(piece.To - piece.From) * aside;
        var across = new Vector2(-along.Y, along.X);
        return !IsInside(outline, middle + across) || !IsInside(outline, middle - across);
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    static bool IsInside(List<OutlineEdge> outline, Vector2 point) =>
        AreInside(outline, new Vector<float>(point.X), point.Y)[0] != 0;

    static float CrossingAt(Vector2 from, Vector2 to, float y) => from.X + (to.X - from.X) * (y - from.Y) / (to.Y - from.Y);

    // The middles of a row's pixels, as many to a vector as the machine takes at once.
    static Vector<float>[] Columns(int width)
    {
        var columns = new Vector<float>[(width + Vector<float>.Count - 1) / Vector<float>.Count];
        for (var i = 0; i < columns.Length; i++)
            columns[i] = Vector.CreateSequence(i * Vector<float>.Count + 0.5f, 1f);
        return columns;
    }
}
