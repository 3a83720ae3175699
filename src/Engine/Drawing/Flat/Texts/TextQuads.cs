using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Makes a quad for each letter. Shadows and outlines are letters of their own, fatter or softer, that all lie below
/// the first face: so no outline covers the neighbour.
/// </summary>
static class TextQuads
{
    const float Slant = 0.2f;

    /// <summary>All that the text paints on, outlines and shadows included.</summary>
    public static Rect Reach(in Painted text)
    {
        var bounds = ((TextLayout)text.Subject!).Bounds;
        // Slanted letters lean out of their line.
        var margin = bounds.Height * 0.1f;
        if (text.TextLook is { } look)
            margin += look.Outline + look.ShadowBlur + look.ShadowDrop;
        return bounds.Grow(margin).Transform(text.Place);
    }

    public static void Add(QuadList<FlatVertex> quads, in Painted text, float pixel)
    {
        quads.Begin(Reach(text), text.Clip);
        if (text.TextLook is { } look)
        {
            if (look.ShadowDrop > 0 || look.ShadowBlur > 0)
                Add(quads, text, new Layer(look.ShadowColor, look.Outline, look.ShadowBlur, -look.ShadowDrop), pixel);
            if (look.Outline > 0)
                Add(quads, text, new Layer(look.OutlineColor, look.Outline, 0, 0), pixel);
        }
        Add(quads, text, new Layer(null, 0, 0, 0), pixel);
    }

    /// <summary>All letters once, in one colour or each in its own.</summary>
    readonly record struct Layer(Color? Color, float Growth, float Blur, float Rise);

    static void Add(QuadList<FlatVertex> quads, in Painted text, in Layer layer, float pixel)
    {
        var layout = (TextLayout)text.Subject!;
        var sheet = FontSheet.Shared;
        var (right, up) = (new Vector2(text.Place.M11, text.Place.M12), new Vector2(text.Place.M21, text.Place.M22));
        var color = layer.Color is { } whole ? whole.WithAlpha(whole.A * text.Tint.A) : text.Tint;
        var vertex = new FlatVertex { Color = color.Premultiplied() };
        var (ownColor, size, inset) = (vertex.Color, 0f, 0f);
        foreach (ref readonly var glyph in layout.Glyphs)
        {
            ref readonly var letter = ref sheet.Fonts[(int)glyph.Weight][glyph.Index];
            if (letter.Size.X == 0 || glyph.Kind == TextGlyphKind.Break)
                continue;
            if (size != glyph.Size * layout.Scale)
            {
                size = glyph.Size * layout.Scale;
                (vertex.Edge, inset) = EdgeOf(layer, size / FontLetters.Size, pixel);
            }
            if (layer.Color is null)
                vertex.Color = glyph.Color == 0 ? ownColor : PaintColors.PremultipliedAndFaded(glyph.Color, text.Tint.A);
            var corner = letter.Corner + new Vector2(inset / FontLetters.Size);
            var reach = (letter.Size - new Vector2(2 * inset / FontLetters.Size)) * size;
            var lean = glyph.IsSlanted ? right * Slant : default;
            var place = glyph.Place + corner * size + new Vector2(0, layer.Rise);
            quads.Add(
                vertex,
                FourOf(Vector2.Transform(place, text.Place) + lean * corner.Y * size, letter.TextureCorner + inset * sheet.Pixel),
                new Vector4(right * reach.X, letter.TextureSize.X - 2 * inset * sheet.Pixel.X, 0),
                new Vector4((up + lean) * reach.Y, 0, letter.TextureSize.Y - 2 * inset * sheet.Pixel.Y));
        }
    }

    static Vector4 FourOf(Vector2 place, Vector2 texture) => new(place, texture.X, texture.Y);

    // How fat and soft the letters are, for the card, and how much of the room around them on the sheet stays unused.
    static (uint Edge, float Inset) EdgeOf(in Layer layer, float sheetPixel, float pixel)
    {
        const float step = 255f / DistanceField.Range;
        var growth = MathF.Min(layer.Growth / sheetPixel, DistanceField.Outside);
        var blur = MathF.Min(layer.Blur / sheetPixel, DistanceField.Outside - growth);
        var inset = MathF.Max(0, DistanceField.Outside - 1 - growth - blur - 0.5f * pixel / sheetPixel);
        return ((uint)(growth * step + 0.5f) | (uint)(blur * step + 0.5f) << 8, inset);
    }
}
