/*
 * Draws a finished frame's texture through a single program, once for each patch, with the stage
 * lent to it for that time.
 */
using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Takes the steps out of slanted edges when a picture is done.</summary>
sealed class Smoothing(Stage stage)
{
    static readonly Mesh whole = MeshShapes.Upright(2, 2);
    static readonly Material plain = new();

    readonly WorldProgram program = new("smooth edges", WorldShaders.WholeVertex, WorldShaders.SmoothFragment);

    public void Draw(CardFrame rough, Patches patches)
    {
        Rlgl.DisableColorBlend();
        // Depths left from earlier drawing could otherwise reject the sheet.
        Rlgl.DisableDepthTest();
        Rlgl.EnableTexture(rough.Texture);
        stage.OnlyProgram = program;
        foreach (var patch in patches.All)
        {
            Stage.BeginPatch(patch);
            stage.Add(whole, plain, Matrix4x4.Identity, Color.White);
            stage.Draw();
        }
        // The stage outlives this call, and would go on using the program for other things.
        stage.OnlyProgram = null;
        Rlgl.EnableDepthTest();
    }
}
