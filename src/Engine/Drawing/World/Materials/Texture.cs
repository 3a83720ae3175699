using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// A picture to put on surfaces, where it repeats. It needs no window: the graphics card gets its copy when it is
/// first seen.
/// </summary>
[Shared]
public sealed class Texture
{
    readonly byte[] pixels = [];
    readonly Picture? picture;

    /// <param name="width">How finely a vector picture is drawn, in pixels.</param>
    public Texture(Picture picture, int width = 512)
    {
        this.picture = picture;
        (Width, Height) = (width, new PictureCopy(picture, width).Height);
    }

    /// <summary>Transparent at first; code fills it.</summary>
    public Texture(int width, int height)
    {
        (Width, Height) = (width, height);
        pixels = new byte[width * height * 4];
    }

    /// <summary>For players to read, where one is chosen by it.</summary>
    public string Name { get; init; } = "";

    public int Width { get; }

    public int Height { get; }

    /// <summary>
    /// Four bytes for each pixel, the first three multiplied with the opacity, the highest row first. Call
    /// <see cref="Renew"/> after a change.
    /// </summary>
    public Span<byte> Pixels => pixels;

    /// <summary>At a place from 0 to 1 in both directions. Of vector pictures nobody knows it here.</summary>
    internal Color ColorAt(Vector2 place)
    {
        if (pixels.Length == 0)
            return Color.White;
        var (x, y) = ((int)MathF.Floor(place.X * Width), (int)MathF.Floor(place.Y * Height));
        var pixel = ((y % Height + Height) % Height * Width + (x % Width + Width) % Width) * 4;
        return Color.FromBytes(BitConverter.ToUInt32(pixels, pixel));
    }

    /// <summary>What it is made of; null when code fills it.</summary>
    public Picture? Picture => picture;

    internal int Version { get; private set; }

    internal TextureOnGpu? OnGpu { get; set; }

    public void Renew() => Version++;
}
