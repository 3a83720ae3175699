/*
 * Keeps a framebuffer with only a depth texture attached, so that drawing between Begin and End
 * leaves its depths in Texture.
 */
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>How far the sun sees, as a picture of depths.</summary>
sealed class ShadowMap
{
    public const int Size = 2048;

    readonly uint frame = Rlgl.LoadFramebuffer();

    public ShadowMap()
    {
        Texture = Rlgl.LoadTextureDepth(Size, Size, false);
        Rlgl.FramebufferAttach(frame, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.DisableFramebuffer();
    }

    public uint Texture { get; }

    public void Begin()
    {
        Rlgl.EnableFramebuffer(frame);
        Rlgl.Viewport(0, 0, Size, Size);
        Rlgl.ClearScreenBuffers();
    }

    public static void End()
    {
        Rlgl.DisableFramebuffer();
        // Leaving the framebuffer doesn't bring back the viewport: without this, the window would
        // be drawn to at 2048 by 2048.
        Rlgl.Viewport(0, 0, Display.Width, Display.Height);
    }
}
