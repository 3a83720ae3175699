using Raylib_cs;

namespace Fairground.Engine;

sealed partial class Window
{
    /// <summary>What has been drawn of this frame so far, as a PNG file.</summary>
    internal static unsafe byte[] TakePicture()
    {
        Rlgl.DrawRenderBatchActive();
        var image = Raylib.LoadImageFromScreen();
        var size = 0;
        using var type = ".png".ToUtf8Buffer();
        var file = Raylib.ExportImageToMemory(image, type.AsPointer(), &size);
        Raylib.UnloadImage(image);
        try
        {
            return new ReadOnlySpan<byte>(file, size).ToArray();
        }
        finally
        {
            Raylib.MemFree(file);
        }
    }
}
