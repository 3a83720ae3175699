/*
 * Wraps one texture of fixed size and format, which is made empty, filled through Update and freed
 * only by Unload.
 */
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>A picture on the graphics card.</summary>
sealed unsafe class GpuTexture
{
    readonly PixelFormat format;

    public GpuTexture(int width, int height, PixelFormat format)
    {
        this.format = format;
        // Without pixels the contents are undefined until Update has written them.
        Id = Rlgl.LoadTexture(null, width, height, format, 1);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
    }

    public uint Id { get; }

    /// <summary>
    /// The span must hold width times height pixels in the texture's format; nothing here checks
    /// that.
    /// </summary>
    public void Update(int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        fixed (byte* start = pixels)
            Rlgl.UpdateTexture(Id, x, y, width, height, format, start);
    }

    public void Unload() => Rlgl.UnloadTexture(Id);
}
