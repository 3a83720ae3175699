namespace Fairground.Engine;

partial class TextLayout
{
    const int LongestTag = 32;

    // From the text as written to glyphs that know their look and width.
    void Read()
    {
        if (isRead)
            return;
        isRead = true;
        isPlaced = false;
        glyphCount = 0;
        if (glyphs.Length < Text.Length)
            glyphs = new TextGlyph[Text.Length];
        var styles = new TextStyles(Size, Weight);
        for (var i = 0; i < Text.Length; i++)
        {
            if (Text[i] == '<' && !IsPlain && TakeTag(ref styles, i) is > 0 and var length)
                i += length - 1;
            else
                Add(Text[i], i, styles);
        }
    }

    // Answers the length of the tag that begins there, 0 when it is none.
    int TakeTag(ref TextStyles styles, int start)
    {
        var rest = Text.AsSpan(start, Math.Min(LongestTag, Text.Length - start));
        var end = rest.IndexOf('>');
        if (end < 0)
            return 0;
        var tag = rest[1..end];
        if (tag is "br")
            Add('\n', start, styles);
        else if (!styles.Take(tag))
            return 0;
        return end + 1;
    }

    void Add(char character, int source, in TextStyles styles)
    {
        if (IsInvisible(character))
            return;
        var (kind, index) = Identify(character);
        ref var glyph = ref glyphs[glyphCount];
        glyph.Source = source;
        glyph.Index = index;
        glyph.Kind = kind;
        glyph.Weight = styles.Weight;
        glyph.IsSlanted = styles.IsSlanted;
        glyph.Color = styles.Color;
        glyph.Size = styles.Size;
        var font = Font.Of(glyph.Weight);
        glyph.Advance = kind == TextGlyphKind.Break ? 0 : font[index].Advance * glyph.Size;
        if (glyphCount > 0)
        {
            ref var last = ref glyphs[glyphCount - 1];
            if (last.Weight == glyph.Weight && last.Kind != TextGlyphKind.Break)
                last.Advance += font.StepBetween(last.Index, index) * last.Size;
        }
        glyphCount++;
    }

    (TextGlyphKind Kind, int Index) Identify(char character) => character switch
    {
        '\n' => (TextGlyphKind.Break, 0),
        ' ' or '\t' => (TextGlyphKind.Space, FontSheet.Shared.GlyphOf(' ')),
        // A minus sign belongs to its number.
        '-' when glyphCount > 0 && glyphs[glyphCount - 1].Kind == TextGlyphKind.Letter =>
            (TextGlyphKind.Hyphen, FontSheet.Shared.GlyphOf(character)),
        _ => (TextGlyphKind.Letter, FontSheet.Shared.GlyphOf(character)),
    };

    // Signs that only say how others are to be written, and the second halves of those that the font doesn't have.
    static bool IsInvisible(char character) =>
        character is '\r' or '\u00AD' or (>= '\u200B' and <= '\u200F') or '\u2060' or '\uFE0F' or '\uFEFF'
        || char.IsLowSurrogate(character);
}
