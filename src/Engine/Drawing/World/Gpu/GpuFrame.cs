using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>A picture on the graphics card that can be drawn into and stays as it is until then.</summary>
sealed partial class GpuFrame : IDisposable
{
    public const int Depths = 0x100, Colors = 0x4000;
    const int Read = 0x8CA8;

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
        Switch(id);
        Rlgl.Viewport(0, 0, (int)size.X, (int)size.Y);
    }

    /// <summary>From now on another frame is drawn into; the window is number 0. All drawing passes here.</summary>
    public static void Switch(uint frame)
    {
        WorldGpu.Current.Fences.Hold();
        Rlgl.EnableFramebuffer(frame);
    }

    /// <summary>From now on the window itself is drawn into.</summary>
    public static void BeginWindow()
    {
        Switch(0);
        Rlgl.Viewport(0, 0, Display.Width, Display.Height);
    }

    /// <summary>Copies all of it onto the window.</summary>
    public void Show()
    {
        Copy(id, 0, new Rect(0, 0, Size.X, Size.Y), Colors);
        Switch(0);
    }

    /// <summary>Copies a part to the same place in another frame.</summary>
    public void Copy(GpuFrame to, Rect part) => Copy(id, to.id, part, Colors);

    /// <summary>Copies a part from one frame to the same place in another. The window is number 0.</summary>
    public static void Copy(uint from, uint to, Rect part, int what)
    {
        Switch(to);
        Rlgl.BindFramebuffer(Read, from);
        var (x, y, right, top) = ((int)part.X, (int)part.Y, (int)part.Right, (int)part.Top);
        Copy(x, y, right, top, x, y, right, top, what);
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
