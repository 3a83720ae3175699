using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>A picture on the graphics card that can be drawn into and stays as it is until then.</summary>
sealed partial class GpuFrame : IDisposable
{
    const int Read = 0x8CA8, Write = 0x8CA9, Colors = 0x4000;

    readonly uint id = Rlgl.LoadFramebuffer();

    public GpuFrame(Vector2 size, bool hasDepth)
    {
        Size = size;
        var (width, height) = ((int)size.X, (int)size.Y);
        Texture = new GpuTexture(width, height, PixelFormat.UncompressedR8G8B8A8).Id;
        Rlgl.FramebufferAttach(id, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (hasDepth)
        {
            var depth = Rlgl.LoadTextureDepth(width, height, true);
            Rlgl.FramebufferAttach(id, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        }
        Rlgl.DisableFramebuffer();
    }

    public Vector2 Size { get; }

    public uint Texture { get; }

    /// <param name="size">How much of it is used, from the lower left corner.</param>
    public void Begin(Vector2 size)
    {
        Rlgl.EnableFramebuffer(id);
        Rlgl.Viewport(0, 0, (int)size.X, (int)size.Y);
    }

    /// <summary>Copies all of it onto the window.</summary>
    public void Show()
    {
        Rlgl.BindFramebuffer(Read, id);
        Rlgl.BindFramebuffer(Write, 0);
        var (width, height) = ((int)Size.X, (int)Size.Y);
        Copy(0, 0, width, height, 0, 0, width, height, Colors);
        Rlgl.DisableFramebuffer();
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(id);
        Rlgl.UnloadTexture(Texture);
    }

    // The wrapper of this one has lost its parameters.
    [LibraryImport(Raylib.NativeLibName, EntryPoint = "rlBlitFramebuffer")]
    private static partial void Copy(int x, int y, int right, int top, int toX, int toY, int toRight, int toTop, int what);
}
