namespace Fairground.Engine;

/// <summary>Colours as the flat shaders want them: four bytes, the first three already multiplied with the opacity.</summary>
static class PaintColors
{
    public static uint Premultiplied(this Color color) =>
        new Color(color.R * color.A, color.G * color.A, color.B * color.A, color.A).ToBytes();

    /// <summary>Four bytes, red first, of which only the opacity changes.</summary>
    public static uint PremultipliedAndFaded(uint bytes, float alpha)
    {
        var color = new Color((bytes & 255) / 255f, (bytes >> 8 & 255) / 255f, (bytes >> 16 & 255) / 255f, (bytes >> 24) / 255f * alpha);
        return color.Premultiplied();
    }
}
