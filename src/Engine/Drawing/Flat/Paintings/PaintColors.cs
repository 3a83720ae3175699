namespace Fairground.Engine;

/// <summary>Colours as the flat shaders want them: four bytes, the first three already multiplied with the opacity.</summary>
static class PaintColors
{
    public static uint Premultiplied(this Color color) =>
        new Color(color.R * color.A, color.G * color.A, color.B * color.A, color.A).ToBytes();

    /// <summary>Four bytes, red first, of which only the opacity changes.</summary>
    public static uint PremultipliedAndFaded(uint bytes, float alpha)
    {
        var color = Color.FromBytes(bytes);
        return color.WithAlpha(color.A * alpha).Premultiplied();
    }
}
