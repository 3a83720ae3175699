/*
 * Breaks a text into lines, shrinks it if it may, and gives each line and glyph its place in the
 * area, with y growing upwards. Place runs the steps in order: read, find the scale, break,
 * balance, then set the places. Glyph advances and line widths stay unscaled, so the area is
 * divided by the scale before breaking. The trials of Fit and Balance overwrite the same lines, so
 * each search has to be followed by a break at the width it settled on.
 */
using System.Numerics;

namespace Fairground.Engine;

partial class TextLayout
{
    // What rounding may add to a text that is as wide as its area.
    const float Tolerance = 0.01f;

    Rect bounds;
    /// <summary>
    /// Whether the latest BreakLines had to split a word between its letters because it was wider
    /// than a line.
    /// </summary>
    bool isWordCut;

    void Place()
    {
        Read();
        if (isPlaced)
            return;
        isPlaced = true;
        scale = Fit();
        // Fit may have ended on a scale that was too large, and its lines are still there.
        BreakLines(Area.X / scale);
        if (Align == TextAlign.Center && lineCount > 1)
            Balance(Area.X / scale);
        var size = new Vector2(Widest(), TotalHeight()) * scale;
        // The height of the upper edge: a text 40 high in the middle of an area of 100 has its top
        // at 70 and its bottom at 30.
        var top = VerticalAlign switch
        {
            VerticalAlign.Top => Area.Y,
            VerticalAlign.Middle => (Area.Y + size.Y) / 2,
            _ => size.Y,
        };
        bounds = new Rect(LeftOf(size.X), top - size.Y, size.X, size.Y);
        PlaceLines(top);
    }

    void PlaceLines(float top)
    {
        var font = Font.Of(Weight);
        var y = top - font.Ascent * lines[0].Size * scale;
        for (var i = 0; i < lineCount; i++)
        {
            ref var line = ref lines[i];
            // Each further line goes down by its own size, not that of the line above; TotalHeight
            // has to count the same way.
            if (i > 0)
                y -= font.LineHeight * line.Size * LineSpacing * scale;
            line.Place = new Vector2(LeftOf(line.Width * scale), y);
            var place = line.Place;
            foreach (ref var glyph in glyphs.AsSpan(line.First, line.End - line.First))
            {
                glyph.Place = place;
                place.X += glyph.Advance * scale;
            }
        }
    }

    float LeftOf(float width) => Align switch
    {
        TextAlign.Left => 0,
        TextAlign.Center => (Area.X - width) / 2,
        _ => Area.X - width,
    };

    // The largest scale, down to the smallest size, at which the text stays inside its area without cut words.
    float Fit()
    {
        // Without a smallest size below the normal one there is nothing to search.
        if (SmallestSize <= 0 || SmallestSize >= Size || Fits(1))
            return 1;
        var (fits, tooLarge) = (SmallestSize / Size, 1f);
        // Each round halves the range: from 0.5 to 1, seven rounds leave less than 0.004. If
        // nothing fits, the smallest scale is returned all the same, and the text overflows.
        for (var i = 0; i < 7; i++)
        {
            var middle = (fits + tooLarge) / 2;
            if (Fits(middle))
                fits = middle;
            else
                tooLarge = middle;
        }
        return fits;
    }

    bool Fits(float atScale)
    {
        BreakLines(Area.X / atScale);
        return !isWordCut && Widest() * atScale <= Area.X + Tolerance && TotalHeight() * atScale <= Area.Y + Tolerance;
    }

    // Centred lines are about equally long: a last one with a single word on it looks forgotten.
    void Balance(float width)
    {
        // Searches for the narrowest width that still gives as many lines. The full width stays
        // the answer if no narrower one does without cutting a word.
        var (wanted, tooNarrow, fits) = (lineCount, 0f, width);
        for (var i = 0; i < 7; i++)
        {
            var middle = (tooNarrow + fits) / 2;
            BreakLines(middle);
            if (lineCount == wanted && !isWordCut)
                fits = middle;
            else
                tooNarrow = middle;
        }
        BreakLines(fits);
    }

    void BreakLines(float width)
    {
        lineCount = 0;
        isWordCut = false;
        var limit = Wraps ? width + Tolerance : float.PositiveInfinity;
        var first = 0;
        // Runs once even for an empty text, as other methods read the first line without asking.
        do
        {
            var end = EndOfLine(first, limit);
            AddLine(first, end);
            first = end;
        }
        while (first < glyphCount);
        // The caret can stand behind a last line break.
        if (glyphCount > 0 && glyphs[glyphCount - 1].Kind == TextGlyphKind.Break)
            AddLine(glyphCount, glyphCount);
    }

    int EndOfLine(int first, float limit)
    {
        var (width, end) = (0f, first);
        for (var i = first; i < glyphCount; i++)
        {
            ref readonly var glyph = ref glyphs[i];
            if (glyph.Kind == TextGlyphKind.Break)
                return i + 1;
            width += glyph.Advance;
            // A space may hang over the edge. The first glyph is taken however wide it is, or the
            // loop in BreakLines would never move on.
            if (width > limit && glyph.Kind != TextGlyphKind.Space && i > first)
            {
                isWordCut |= end == first;
                // With advances of 10 and a limit of 45, "ab cd" ends after the space, at 3. With
                // a limit of 25, "abcd" has no such place and is cut at 2.
                return end > first ? end : i;
            }
            if (glyph.Kind != TextGlyphKind.Letter)
                end = i + 1;
        }
        return glyphCount;
    }

    void AddLine(int first, int end)
    {
        var (width, visibleWidth, size) = (0f, 0f, 0f);
        foreach (ref readonly var glyph in glyphs.AsSpan(first, end - first))
        {
            width += glyph.Advance;
            size = MathF.Max(size, glyph.Size);
            // Spaces at the end don't count, so "ab " is as wide as "ab" when it is aligned; those
            // between words do.
            if (glyph.Kind is TextGlyphKind.Letter or TextGlyphKind.Hyphen)
                visibleWidth = width;
        }
        if (lineCount == lines.Length)
            Array.Resize(ref lines, 2 * lineCount);
        // A line without glyphs takes the text's own size, so that it still has a height.
        lines[lineCount++] = new TextLine(first, end, visibleWidth, size > 0 ? size : Size);
    }

    float Widest()
    {
        var widest = 0f;
        foreach (ref readonly var line in lines.AsSpan(0, lineCount))
            widest = MathF.Max(widest, line.Width);
        return widest;
    }

    float TotalHeight()
    {
        var font = Font.Of(Weight);
        var height = font.Ascent * lines[0].Size + font.Descent * lines[lineCount - 1].Size;
        for (var i = 1; i < lineCount; i++)
            height += font.LineHeight * lines[i].Size * LineSpacing;
        return height;
    }
}
