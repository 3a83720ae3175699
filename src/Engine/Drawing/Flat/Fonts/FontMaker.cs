/*
 * Turns the font files into two blocks of bytes: Measure gives the letters' measures, their places
 * on the sheet and the steps between them, and Draw gives the pixels. Measure puts a box around
 * each outline and packs the boxes of both weights into one sheet. Draw reads the outlines again
 * and gets each box back from the fractions in the glyphs, so both rely on the same files, letter
 * size and sheet width.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>Measures the font and draws its sheet: work for the first start on a machine.</summary>
static class FontMaker
{
    public const int SheetWidth = 2048;

    /// <summary>
    /// In the order of FontWeight: Font.Of picks a font by the weight's number, and Draw pairs
    /// these names with the sheet's fonts by position.
    /// </summary>
    static readonly string[] files = ["Inter-Regular.ttf", "Inter-Bold.ttf"];

    /// <summary>A letter's piece of the sheet and where its lower left corner lies from the pen's place, in pixels.</summary>
    record struct Piece(int Left, int Bottom, int Width, int Height, int X, int Y);

    public static byte[] Measure()
    {
        var weights = Array.ConvertAll(files, file => new FontLetters(file));
        if (!weights[0].IsFound)
            Log.Error("No font was there when this was built, so text is shown as boxes: restore the packages and build again");
        // The first weight decides for both which characters there are. Without a font file only
        // the missing sign and the space remain.
        char[] characters = [FontLetters.Missing, .. FontCharacters.All.Where(weights[0].Has)];
        // One weight after the other, each in the order of the characters.
        var pieces = weights.SelectMany(letters => characters.Select(character => Measure(letters.OutlineOf(character)))).ToArray();
        var sheetSize = new Vector2(SheetWidth, Place(pieces));
        var data = new MemoryStream();
        Add(data, (int)sheetSize.Y, characters.Length);
        Add(data, characters);
        foreach (var letters in weights)
        {
            // From here to the steps, the order and types must match what Font's constructor
            // takes.
            Add(data, letters.Ascent, letters.Descent);
            Add(data, characters.Zip(pieces, (character, piece) => new FontGlyph(
                letters.AdvanceOf(character),
                new Vector2(piece.Left, piece.Bottom) / FontLetters.Size,
                new Vector2(piece.Width, piece.Height) / FontLetters.Size,
                new Vector2(piece.X, piece.Y) / sheetSize,
                new Vector2(piece.Width, piece.Height) / sheetSize)).ToArray());
            AddSteps(data, letters.StepsBetween(characters), characters.Length);
            // Zip stopped at the last character, so dropping that many pieces brings the next
            // weight's to the front.
            pieces = pieces[characters.Length..];
        }
        return data.ToArray();
    }

    public static byte[] Draw(FontSheet sheet)
    {
        var sheetSize = new Vector2(SheetWidth, sheet.Height);
        var pixels = new byte[SheetWidth * sheet.Height];
        foreach (var (file, font) in files.Zip(sheet.Fonts))
        {
            var letters = new FontLetters(file);
            // Letters can be drawn at the same time because their pieces don't overlap and
            // OutlineOf makes a new reader and list for each call.
            Parallel.For(0, sheet.Characters.Length, i =>
            {
                var glyph = font[i];
                var outline = letters.OutlineOf(sheet.Characters[i]);
                for (var edge = 0; edge < outline.Count; edge++)
                {
                    // Moves the piece's lower left corner to zero, where DistanceField expects it.
                    var offset = glyph.Corner * FontLetters.Size;
                    outline[edge] = new OutlineEdge(outline[edge].From - offset, outline[edge].To - offset);
                }
                var (x, y) = Round(glyph.TextureCorner * sheetSize);
                var (width, height) = Round(glyph.TextureSize * sheetSize);
                DistanceField.Draw(outline, pixels.AsSpan(y * SheetWidth + x), SheetWidth, width, height);
            });
        }
        return pixels;
    }

    /// <summary>
    /// A fraction multiplied back may land just below the whole number, and a plain cast would then
    /// lose a pixel.
    /// </summary>
    static (int X, int Y) Round(Vector2 place) => ((int)MathF.Round(place.X), (int)MathF.Round(place.Y));

    static Piece Measure(List<OutlineEdge> outline)
    {
        if (outline.Count == 0)
            return default;
        // Looking at From is enough: outlines are closed, so each To is the From of another edge.
        var min = outline.Aggregate(outline[0].From, (corner, edge) => Vector2.Min(corner, edge.From));
        var max = outline.Aggregate(outline[0].From, (corner, edge) => Vector2.Max(corner, edge.From));
        // The margin leaves room for the distances told outside the letter. An outline from 3.4 to
        // 40.2 across gets a left of 3 - 12 = -9 and a right of 41 + 12 = 53, so a width of 62.
        var (left, bottom) = ((int)MathF.Floor(min.X) - DistanceField.Outside, (int)MathF.Floor(min.Y) - DistanceField.Outside);
        var (right, top) = ((int)MathF.Ceiling(max.X) + DistanceField.Outside, (int)MathF.Ceiling(max.Y) + DistanceField.Outside);
        return new Piece(left, bottom, right - left, top - bottom, 0, 0);
    }

    // In rows, the tallest first, so that little is left empty. Answers the sheet's height.
    static int Place(Piece[] pieces)
    {
        var (x, y, rowHeight) = (0, 0, 0);
        // Since heights only fall, the first piece of a row sets its height. With x at 2000, a
        // piece 62 wide would end at 2062, past 2048, so it opens the next row.
        foreach (var i in Enumerable.Range(0, pieces.Length).OrderByDescending(i => pieces[i].Height))
        {
            ref var piece = ref pieces[i];
            if (x + piece.Width > SheetWidth)
                (x, y, rowHeight) = (0, y + rowHeight, 0);
            (piece.X, piece.Y) = (x, y);
            x += piece.Width;
            rowHeight = Math.Max(rowHeight, piece.Height);
        }
        return y + rowHeight;
    }

    // Most letters stand beside their neighbours as others do: equal rows and columns are kept once.
    static void AddSteps(Stream data, float[] steps, int count)
    {
        var (lefts, rows) = Classify(count, left => steps.AsSpan(left * count, count).ToArray());
        // Comparing columns in the distinct rows alone is enough, as each other row equals one of
        // them.
        var (rights, columns) = Classify(count, right => rows.Select(left => steps[left * count + right]).ToArray());
        Add(data, lefts);
        Add(data, rights);
        Add(data, columns.Count, rows.Count * columns.Count);
        Add(data, rows.SelectMany(left => columns.Select(right => steps[left * count + right])).ToArray());
    }

    /// <summary>
    /// Numbers the classes in the order they first appear; Firsts holds one member of each, from
    /// which its values can be read.
    /// </summary>
    static (ushort[] Classes, List<int> Firsts) Classify(int count, Func<int, float[]> read)
    {
        var known = new Dictionary<string, ushort>();
        var firsts = new List<int>();
        var classes = new ushort[count];
        for (var i = 0; i < count; i++)
        {
            // Arrays would be compared by reference, so the floats' bits become a string, two
            // chars to a float, which the dictionary compares by content.
            var key = new string(MemoryMarshal.Cast<float, char>(read(i)));
            if (!known.TryGetValue(key, out classes[i]))
            {
                known[key] = classes[i] = (ushort)firsts.Count;
                firsts.Add(i);
            }
        }
        return (classes, firsts);
    }

    static void Add<T>(Stream data, params T[] values) where T : unmanaged => data.Write(MemoryMarshal.AsBytes<T>(values));
}
