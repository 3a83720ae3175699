using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>A program on the graphics card that paints flat things.</summary>
sealed unsafe class FlatProgram
{
    readonly uint id;
    readonly int toScreen;

    /// <param name="subject">What it paints, for the log.</param>
    public FlatProgram(string subject, string vertex, string fragment)
    {
        id = ShaderCompiler.Build(vertex, fragment);
        if (id == 0)
        {
            Log.Error($"This graphics card refuses the shader for {subject}: plain areas stand in their place.");
            id = ShaderCompiler.Build(FlatShaders.PlainVertex, FlatShaders.Plain);
        }
        fixed (byte* name = "toScreen\0"u8)
            toScreen = Rlgl.GetLocationUniform(id, (sbyte*)name);
    }

    public void Use(in Matrix4x4 matrix)
    {
        Rlgl.EnableShader(id);
        Rlgl.SetUniformMatrix(toScreen, Matrix4x4.Transpose(matrix));
    }
}
