/*
 * Checks how TextLayout turns tagged text into glyphs, wraps it and shrinks it to fit its area.
 * Layout makes each subject at size 40, and Read writes its glyphs as one string that the cases
 * can compare. Some tests change a layout after having read results from it, so it must work them
 * out anew.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class TextLayoutTests
{
    /// <summary>
    /// Read leaves out a size of exactly 40, so the two must change together.
    /// </summary>
    static TextLayout Layout(string text, float width, TextAlign align = TextAlign.Center) =>
        new() { Text = text, Size = 40, Wraps = true, Align = align, Area = new Vector2(width, 400) };

    /// <summary>Each letter with its look: * for bold, / for slanted, # and its colour, @ and its size. Lines end with |.</summary>
    [Theory]
    [InlineData("a<b>b<i>c</b>d</i>e", "a b* c*/ d/ e")]
    [InlineData("<color=red>a<color=#00FF80>b</color>c</color>d", "a#FF0000 b#00FF80 c#FF0000 d")]
    [InlineData("<size=20>a<size=30>b</size>c</size>d", "a@20 b@30 c@20 d")]
    [InlineData("a<br>b\nc", "a | b | c")]
    [InlineData("a<c>", "a < c >")]
    [InlineData("<color=mud>", "< c o l o r = m u d >")]
    [InlineData("a</b><", "a < / b > <")]
    public void Tags_change_the_letters_between_them(string text, string letters)
    {
        // So wide that no line wraps for lack of room: each | in the expected letters comes from a
        // <br> or a line feed.
        var layout = Layout(text, 10_000);
        Assert.Equal(letters, Read(layout));
        layout.IsPlain = true;
        // When plain, tags are letters like others and only the line feed becomes a break. Spaces
        // and bars can be removed from the result because no case has them in its text.
        Assert.Equal(text.Replace("\n", ""), Read(layout).Replace(" ", "").Replace("|", ""));
    }

    static string Read(TextLayout layout)
    {
        var letters = new List<string>();
        foreach (var glyph in layout.Glyphs)
        {
            // Red is in the lowest byte, then green, then blue: 0x80FF00 in the lower three bytes
            // reads as #00FF80. Zero stands for a letter without a colour of its own.
            var color = glyph.Color == 0 ? "" : $"#{glyph.Color & 255:X2}{glyph.Color >> 8 & 255:X2}{glyph.Color >> 16 & 255:X2}";
            var style = (glyph.Weight == FontWeight.Bold ? "*" : "") + (glyph.IsSlanted ? "/" : "");
            var size = glyph.Size == 40 ? "" : $"@{glyph.Size}";
            // Source is an index into the text, which gives the letter back even when tags stand
            // before it.
            letters.Add(glyph.Kind == TextGlyphKind.Break ? "|" : $"{layout.Text[glyph.Source]}{style}{color}{size}");
        }
        return string.Join(' ', letters);
    }

    [Fact]
    public void A_long_text_goes_on_in_further_lines_and_then_shrinks_to_fit()
    {
        var layout = Layout("Your ships earned a fortune while you were away", 300);
        Assert.Equal(40, layout.FittedSize);
        Assert.InRange(layout.Bounds.Width, 100, 300);
        Assert.True(layout.Bounds.Height > 150);
        (layout.Area, layout.SmallestSize) = (new Vector2(300, 60), 10);
        // The area is now only 60 high, so the size falls below 40 until the lines fit, well
        // before it reaches the lower limit of 10.
        Assert.InRange(layout.FittedSize, 15, 30);
        Assert.InRange(layout.Bounds.Height, 30, 60.1f);
        // The limit goes before the fit: the text would need at most 30, but stays at 35.
        layout.SmallestSize = 35;
        Assert.Equal(35, layout.FittedSize, 0.5f);
    }

    [Fact]
    public void Centred_lines_are_about_equally_long()
    {
        const string text = "Your ships earned while you were away";
        // Measured without wrapping, this is the width of the whole text in one line.
        var needed = Layout(text, 10_000).Measure().X;
        // At nine tenths of that width it takes two lines. Aligned left, the first is filled as
        // far as whole words allow. Centred, the words are shared out, so the wider line is only
        // about half of the whole.
        var (centred, left) = (Layout(text, needed * 0.9f), Layout(text, needed * 0.9f, TextAlign.Left));
        Assert.Equal(left.Bounds.Height, centred.Bounds.Height);
        Assert.InRange(left.Bounds.Width, needed * 0.7f, needed * 0.9f);
        Assert.InRange(centred.Bounds.Width, needed * 0.45f, needed * 0.65f);
    }
}
