using System.Numerics;

namespace Fairground.Engine;

partial class TextLayout
{
    /// <summary>The line before a character of the text as written, or behind the last one.</summary>
    public Rect CaretAt(int index)
    {
        Place();
        var glyph = 0;
        while (glyph < glyphCount && glyphs[glyph].Source < index)
            glyph++;
        var line = 0;
        while (line < lineCount - 1 && glyph >= lines[line].End)
            line++;
        var font = Font.Of(Weight);
        var size = lines[line].Size * scale;
        return new Rect(LeftOf(glyph, lines[line]), lines[line].Place.Y - font.Descent * size, 0, font.LineHeight * size);
    }

    /// <summary>The place in the text as written that is nearest to a point of the area.</summary>
    public int IndexAt(Vector2 point)
    {
        Place();
        var line = 0;
        while (line < lineCount - 1 && point.Y < lines[line].Place.Y - Font.Of(Weight).Descent * lines[line].Size * scale)
            line++;
        var glyph = lines[line].First;
        while (glyph < lines[line].End && glyphs[glyph].Kind != TextGlyphKind.Break
            && point.X > glyphs[glyph].Place.X + glyphs[glyph].Advance * scale / 2)
            glyph++;
        return glyph < glyphCount ? glyphs[glyph].Source : Text.Length;
    }

    float LeftOf(int glyph, in TextLine line)
    {
        if (glyph < line.End)
            return glyphs[glyph].Place.X;
        return line.End == line.First ? line.Place.X : glyphs[line.End - 1].Place.X + glyphs[line.End - 1].Advance * scale;
    }
}
