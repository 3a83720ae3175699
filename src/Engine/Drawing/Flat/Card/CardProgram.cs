/*
 * Builds a shader program from its two source texts and looks up its toScreen matrix once, so that
 * Use only has to switch the program on and hand over the matrix.
 */
using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>A program on the graphics card that paints flat things.</summary>
sealed unsafe class CardProgram
{
    readonly uint id;
    readonly int toScreen;

    public CardProgram(string vertex, string fragment)
    {
        fixed (byte* vertexText = Encoding.UTF8.GetBytes(vertex + '\0'), fragmentText = Encoding.UTF8.GetBytes(fragment + '\0'))
            id = Rlgl.LoadShaderCode((sbyte*)vertexText, (sbyte*)fragmentText);
        fixed (byte* name = "toScreen\0"u8)
            toScreen = Rlgl.GetLocationUniform(id, (sbyte*)name);
    }

    public void Use(in Matrix4x4 matrix)
    {
        Rlgl.EnableShader(id);
        // Numerics keeps a translation in the fourth row, raylib in the fourth column.
        Rlgl.SetUniformMatrix(toScreen, Matrix4x4.Transpose(matrix));
    }
}
