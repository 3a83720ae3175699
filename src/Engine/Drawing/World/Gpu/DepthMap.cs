using Raylib_cs;

namespace Fairground.Engine;

/// <summary>A square picture on the graphics card that knows only how far things are.</summary>
sealed class DepthMap
{
    readonly uint frame = Rlgl.LoadFramebuffer();

    public DepthMap(int size)
    {
        Texture = Rlgl.LoadTextureDepth(size, size, useRenderBuffer: false);
        Rlgl.FramebufferAttach(frame, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        // Nothing is drawn there, but OpenGL 3.3 knows no frame without colours.
        var colors = new GpuTexture(size, size, PixelFormat.UncompressedGrayscale).Id;
        Rlgl.FramebufferAttach(frame, colors, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.DisableFramebuffer();
    }

    public uint Texture { get; }

    /// <param name="pixels">How much of it is used in each direction, from the lower left corner.</param>
    public void Begin(int pixels)
    {
        GpuFrame.Switch(frame);
        Rlgl.Viewport(0, 0, pixels, pixels);
    }

    /// <summary>Takes over parts of another one.</summary>
    public void Copy(DepthMap other, ReadOnlySpan<Rect> parts)
    {
        Rlgl.DisableScissorTest();
        foreach (var part in parts)
            GpuFrame.Copy(other.frame, frame, part, GpuFrame.Depths);
        Rlgl.EnableScissorTest();
    }
}
