using Raylib_cs;

namespace Fairground.Engine;

/// <summary>How the graphics card is set up for things in the world. Whoever draws flat things expects it otherwise.</summary>
static class GpuState
{
    const int Front = 0, Back = 1;

    public static void Begin()
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableScissorTest();
        DrawSolidThings();
    }

    /// <summary>Each hides what is behind it.</summary>
    public static void DrawSolidThings()
    {
        BlendThings();
        Rlgl.DisableColorBlend();
        Rlgl.EnableDepthMask();
    }

    /// <summary>They hide nothing, and are hidden by what is solid.</summary>
    public static void BlendThings()
    {
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableDepthTest();
        Rlgl.DisableDepthMask();
        Rlgl.EnableBackfaceCulling();
        // The library's own world is the mirror image of ours.
        Rlgl.SetCullFace(Front);
    }

    public static void Clear(bool alsoColors)
    {
        Rlgl.ColorMask(alsoColors, alsoColors, alsoColors, alsoColors);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }

    public static void End()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableScissorTest();
        Rlgl.DisableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.SetCullFace(Back);
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.Viewport(0, 0, Display.Width, Display.Height);
    }
}
