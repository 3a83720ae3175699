/*
 * Makes a texture without pixels and fills it in parts through Update, which passes on the pixel
 * format chosen at the start.
 */
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>A picture on the graphics card.</summary>
sealed unsafe class CardTexture
{
    const int WrapAcross = 0x2802, WrapUp = 0x2803, Clamp = 0x812F, WhenSmaller = 0x2801, WhenLarger = 0x2800, Blend = 0x2601;

    readonly PixelFormat format;

    public CardTexture(int width, int height, PixelFormat format)
    {
        this.format = format;
        Id = Rlgl.LoadTexture(null, width, height, format, 1);
        Rlgl.TextureParameters(Id, WrapAcross, Clamp);
        // Clamped both ways, blending at a border doesn't mix in pixels from the opposite side.
        Rlgl.TextureParameters(Id, WrapUp, Clamp);
        Rlgl.TextureParameters(Id, WhenSmaller, Blend);
        Rlgl.TextureParameters(Id, WhenLarger, Blend);
    }

    public uint Id { get; }

    /// <summary>
    /// The pixels must fill the whole part, row after row without gaps.
    /// </summary>
    public void Update(int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        fixed (byte* start = pixels)
            Rlgl.UpdateTexture(Id, x, y, width, height, format, start);
    }
}
