using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// Takes the steps out of slanted edges when a picture is done, and spreads one that was drawn in haste over the window.
/// </summary>
sealed class Smoothing(Stage stage)
{
    static readonly Mesh whole = MeshShapes.Upright(2, 2);
    static readonly Material plain = new();

    readonly WorldProgram smooth = new("smooth edges", PictureShaders.WholeVertex, PictureShaders.SmoothFragment);
    readonly WorldProgram stretch = new("stretched picture", PictureShaders.WholeVertex, PictureShaders.StretchFragment);

    /// <summary>Draws parts of a rough picture, without the steps, into the frame that has begun.</summary>
    public void Smooth(GpuFrame rough, ReadOnlySpan<Rect> patches) => Draw(smooth, rough, Vector2.One, patches);

    /// <summary>Fills the frame that has begun with the lower left part of a picture.</summary>
    /// <param name="part">How much of the picture that is, in each direction.</param>
    public void Spread(GpuFrame picture, Vector2 part) => Draw(stretch, picture, part, [Rect.Between(Vector2.Zero, picture.Size)]);

    void Draw(WorldProgram program, GpuFrame picture, Vector2 part, ReadOnlySpan<Rect> patches)
    {
        Rlgl.DisableColorBlend();
        Rlgl.DisableDepthTest();
        Rlgl.EnableTexture(picture.Texture);
        var toTexture = Matrix4x4.CreateTranslation(1, 1, 0) * Matrix4x4.CreateScale(part.X / 2, part.Y / 2, 1);
        stage.Begin(default, new Sight(toTexture, default, default), picture.Size);
        stage.OnlyProgram = program;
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
