using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class TextLayoutTests
{
    static TextLayout Layout(string text, float width, TextAlign align = TextAlign.Center) =>
        new() { Text = text, Size = 40, Wraps = true, Align = align, Area = new Vector2(width, 400) };

    [Fact]
    public void Centred_lines_are_about_equally_long()
    {
        const string text = "Your ships earned while you were away";
        var needed = Layout(text, 10_000).Measure().X;
        var (centred, left) = (Layout(text, needed * 0.9f), Layout(text, needed * 0.9f, TextAlign.Left));
        Assert.Equal(left.Bounds.Height, centred.Bounds.Height);
        Assert.InRange(left.Bounds.Width, needed * 0.7f, needed * 0.9f);
        Assert.InRange(centred.Bounds.Width, needed * 0.45f, needed * 0.65f);
    }
}
