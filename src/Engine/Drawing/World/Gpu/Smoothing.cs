using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// Takes the steps out of slanted edges when a picture is done. One that was drawn in haste is only spread over the
/// window: it is soft enough.
/// </summary>
sealed class Smoothing(Stage stage)
{
    static readonly Mesh whole = MeshShapes.Upright(2, 2);
    static readonly Material plain = new();

    readonly WorldProgram smooth = new("smooth edges", PictureShaders.WholeVertex, PictureShaders.SmoothFragment);
    readonly WorldProgram stretch = new("stretched picture", PictureShaders.WholeVertex, PictureShaders.StretchFragment);

    /// <summary>Draws into the frame that has begun.</summary>
    /// <param name="part">How much of the rough picture is spread over all of the smooth one, in each direction.</param>
    public void Draw(GpuFrame rough, Vector2 part, ReadOnlySpan<Rect> patches)
    {
        Rlgl.DisableColorBlend();
        Rlgl.DisableDepthTest();
        Rlgl.EnableTexture(rough.Texture);
        var toTexture = Matrix4x4.CreateTranslation(1, 1, 0) * Matrix4x4.CreateScale(part.X / 2, part.Y / 2, 1);
        stage.Begin(default, new Sight(toTexture, default, default), rough.Size);
        stage.OnlyProgram = part == Vector2.One ? smooth : stretch;
        foreach (var patch in patches)
        {
            Stage.BeginPatch(patch);
            stage.Add(whole, plain, Matrix4x4.Identity, Color.White);
            stage.Draw();
        }
        stage.OnlyProgram = null;
        Rlgl.EnableDepthTest();
    }
}
