/*
 * Finds a shape's data through the loca table and turns it into straight edges. Read looks at the
 * number of contours: a negative one marks a shape made of others, for which ReadParts calls Read
 * again with a combined matrix, while ReadContours unpacks the points and hands each contour to
 * AddContour. The flags and points lists are refilled for each shape with contours of its own, so
 * one reader can't serve several threads at once.
 */
using System.Numerics;

namespace Fairground.Engine;

/// <summary>A straight piece of an outline. What it encloses lies to one side of it.</summary>
readonly record struct OutlineEdge(Vector2 From, Vector2 To);

/// <summary>Reads the outlines of a font's shapes, and cuts their curves into straight pieces.</summary>
sealed class FontOutline(FontFile file)
{
    const int OnCurve = 1, ShortX = 2, ShortY = 4, Repeats = 8, SameX = 16, SameY = 32;
    const int PiecesPerCurve = 6;

    readonly int shapes = file.Table("glyf");
    readonly int places = file.Table("loca");
    readonly List<byte> flags = [];
    readonly List<Vector2> points = [];

    /// <summary>The box around a shape, in the font's units; empty for a space.</summary>
    public Rect BoundsOf(int shape)
    {
        var at = PlaceOf(shape);
        // The box follows the number of contours: least x and y, then greatest x and y.
        return at < 0 ? default : Rect.Between(new(file.I16(at + 2), file.I16(at + 4)), new(file.I16(at + 6), file.I16(at + 8)));
    }

    /// <summary>Adds the outline, moved from the font's units by the matrix.</summary>
    public void Read(int shape, Matrix3x2 matrix, List<OutlineEdge> edges)
    {
        var at = PlaceOf(shape);
        if (at < 0)
            return;
        // The number of contours and the box take 2 + 4 * 2 = 10 bytes, and the rest follows them.
        var contours = file.I16(at);
        if (contours < 0)
            ReadParts(at + 10, matrix, edges);
        else
            ReadContours(at + 10, contours, matrix, edges);
    }

    int PlaceOf(int shape)
    {
        // A shape ends where the next begins, so two equal places mean that it has no data.
        var (from, to) = (file.I32(places + 4 * shape), file.I32(places + 4 * shape + 4));
        return from == to ? -1 : shapes + from;
    }

    // A letter with an accent names the two shapes that it is made of.
    void ReadParts(int at, Matrix3x2 matrix, List<OutlineEdge> edges)
    {
        const int areWords = 1, hasScale = 8, isFollowed = 32, hasTwoScales = 64, hasMatrix = 128;
        int kind;
        do
        {
            kind = file.U16(at);
            var part = file.U16(at + 2);
            at += 4;
            var own = Matrix3x2.Identity;
            (own.M31, own.M32) = (kind & areWords) != 0 ? (file.I16(at), file.I16(at + 2)) : ((sbyte)file.U8(at), (sbyte)file.U8(at + 1));
            at += (kind & areWords) != 0 ? 4 : 2;
            var numbers = (kind & hasMatrix) != 0 ? 4 : (kind & hasTwoScales) != 0 ? 2 : (kind & hasScale) != 0 ? 1 : 0;
            // One number scales both ways, two scale x and y, four are a whole matrix. The last is
            // always M22: at + 2 for two numbers, at + 6 for four.
            if (numbers > 0)
                own.M11 = own.M22 = Fraction(at);
            if (numbers > 1)
                own.M22 = Fraction(at + 2 * numbers - 2);
            if (numbers > 2)
                (own.M12, own.M21) = (Fraction(at + 2), Fraction(at + 4));
            at += 2 * numbers;
            // The part's own matrix comes first, then the one for the whole shape; swapped, the
            // part's offset would not be scaled with the shape.
            Read(part, own * matrix, edges);
        }
        while ((kind & isFollowed) != 0);
    }

    /// <summary>
    /// Fixed point with 14 bits after the point: 8192 is 0.5.
    /// </summary>
    float Fraction(int at) => file.I16(at) / 16384f;

    void ReadContours(int at, int count, Matrix3x2 matrix, List<OutlineEdge> edges)
    {
        var ends = at;
        at += 2 * count;
        // Skips the instructions, whose length stands in front of them.
        at += 2 + file.U16(at);
        // Each contour names its last point, so the last contour's end plus one is the count of
        // all points. Ends of 3 and 7 make two contours of four points.
        ReadPoints(at, file.U16(ends + 2 * count - 2) + 1, matrix);
        var first = 0;
        for (var i = 0; i < count; i++)
        {
            var next = file.U16(ends + 2 * i) + 1;
            AddContour(first, next - first, edges);
            first = next;
        }
    }

    /// <summary>
    /// The file holds all flags, then all x steps, then all y steps, so the three loops must run in
    /// this order.
    /// </summary>
    void ReadPoints(int at, int count, Matrix3x2 matrix)
    {
        flags.Clear();
        points.Clear();
        while (flags.Count < count)
        {
            var flag = file.U8(at++);
            // The byte after a repeated flag tells how many more times it counts: 3 gives four
            // equal flags.
            var times = (flag & Repeats) != 0 ? file.U8(at++) + 1 : 1;
            for (; times > 0; times--)
                flags.Add(flag);
        }
        var x = 0;
        foreach (var flag in flags)
            points.Add(new Vector2(x += Step(ref at, flag, ShortX, SameX), 0));
        var y = 0;
        // The matrix may mix x and y, so points are moved only when both are known.
        for (var i = 0; i < count; i++)
            points[i] = Vector2.Transform(new Vector2(points[i].X, y += Step(ref at, flags[i], ShortY, SameY)), matrix);
    }

    // A short step keeps its sign in the flag that else says that there is none.
    int Step(ref int at, byte flag, int isShort, int isSame)
    {
        if ((flag & isShort) != 0)
            return (flag & isSame) != 0 ? file.U8(at++) : -file.U8(at++);
        if ((flag & isSame) != 0)
            return 0;
        at += 2;
        return file.I16(at - 2);
    }

    // Between two points off the curve lies one on it that the file leaves out.
    void AddContour(int first, int count, List<OutlineEdge> edges)
    {
        // Wraps around, so that the last point joins the first.
        Vector2 At(int i) => points[first + i % count];
        bool IsOn(int i) => (flags[first + i % count] & OnCurve) != 0;

        var start = 0;
        while (start < count && !IsOn(start))
            start++;
        if (start == count)
            start = 0;
        // With no point on the curve at all, the contour starts halfway between its first two
        // points.
        var from = IsOn(start) ? At(start) : (At(start) + At(start + 1)) / 2;
        // Runs up to the start point again, which closes the contour.
        for (var i = start + 1; i <= start + count; i++)
        {
            if (IsOn(i))
            {
                edges.Add(new OutlineEdge(from, At(i)));
                from = At(i);
                continue;
            }
            var to = IsOn(i + 1) ? At(i + 1) : (At(i) + At(i + 1)) / 2;
            AddCurve(from, At(i), to, edges);
            from = to;
            // The curve has already ended at that point, so it is not visited again.
            if (IsOn(i + 1))
                i++;
        }
    }

    static void AddCurve(Vector2 from, Vector2 middle, Vector2 to, List<OutlineEdge> edges)
    {
        var last = from;
        for (var i = 1; i <= PiecesPerCurve; i++)
        {
            var t = i / (float)PiecesPerCurve;
            // A quadratic curve by repeated blending: from (0, 0) over (2, 4) to (4, 0), t = 0.5
            // blends (1, 2) and (3, 2) into (2, 2).
            var next = Vector2.Lerp(Vector2.Lerp(from, middle, t), Vector2.Lerp(middle, to, t), t);
            edges.Add(new OutlineEdge(last, next));
            last = next;
        }
    }
}
