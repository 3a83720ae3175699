using SkiaSharp;
using Svg.Skia;

namespace Fairground.Engine;

/// <summary>Turns vector pictures into pixels, on any thread, and keeps them on this machine.</summary>
static class PictureDrawing
{
    /// <summary>Change it with everything that makes other pixels of the same text.</summary>
    const string Stamp = "1";

    const string Folder = "pictures";

    /// <summary>In bytes. Each size of the window has pictures of its own, and so has each version of a game.</summary>
    const long Room = 400 << 20;

    /// <summary>What was drawn earlier, in another run too; null when it must be drawn first.</summary>
    public static ReadOnlyMemory<byte>? Find(PictureCopy copy) => AppCache.Find(NameOf(copy), Stamp);

    /// <summary>
    /// Four bytes for each pixel, the first three multiplied with the opacity, the highest row first. A picture that
    /// can't be read gives a stand-in, which is not kept, and says why.
    /// </summary>
    public static ReadOnlyMemory<byte> Draw(PictureCopy copy, out string? fault)
    {
        fault = null;
        try
        {
            return AppCache.Get(NameOf(copy), Stamp, () => copy.Picture.Photo?.Draw(copy.Width, copy.Height) ?? Draw(copy, DrawSvg));
        }
        catch (Exception e)
        {
            fault = e.Message;
            return Draw(copy, DrawStandIn);
        }
    }

    static byte[] Draw(PictureCopy copy, Action<PictureCopy, SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(copy.Width, copy.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        draw(copy, canvas);
        return bitmap.Bytes;
    }

    static void DrawSvg(PictureCopy copy, SKCanvas canvas)
    {
        using var svg = new SKSvg();
        if (svg.FromSvg(copy.Picture.Svg) is not { CullRect: { IsEmpty: false } area } drawing)
            throw new FormatException("there is nothing to see in it");
        canvas.Scale(copy.Width / area.Width, copy.Height / area.Height);
        canvas.Translate(-area.Left, -area.Top);
        canvas.DrawPicture(drawing);
    }

    // Nobody takes it for the picture.
    static void DrawStandIn(PictureCopy copy, SKCanvas canvas)
    {
        canvas.Scale(copy.Width, copy.Height);
        using var line = new SKPaint { Color = new SKColor(0xFFE0489A), StrokeWidth = 0.06f, IsStroke = true, IsAntialias = true };
        canvas.DrawRect(0.1f, 0.1f, 0.8f, 0.8f, line);
        canvas.DrawLine(0.1f, 0.1f, 0.9f, 0.9f, line);
        canvas.DrawLine(0.1f, 0.9f, 0.9f, 0.1f, line);
    }

    static string NameOf(PictureCopy copy) => $"{Folder}/{copy.Key:x16}-{copy.Width}";

    /// <summary>Once a start is enough.</summary>
    public static void Tidy() => AppCache.Tidy(Folder, static name => name.Split('-') is [{ Length: 16 } key, var width]
        && key.All(char.IsAsciiHexDigitLower) && width.All(char.IsAsciiDigit), Room);
}
