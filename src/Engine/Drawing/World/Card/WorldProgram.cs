/*
 * Builds one shader program and sets its inputs. The constructor compiles and links both texts,
 * falls back to the plain pair if that gives 0, and then looks up where the uniforms are. Use must
 * run before anything is drawn with it, as it switches the program on and hands over matrices and
 * scene numbers.
 */
using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>A program on the graphics card that draws things in the world.</summary>
sealed unsafe class WorldProgram
{
    const int Vertex = 0x8B31, Fragment = 0x8B30;

    readonly uint id;
    /// <summary>
    /// Places of uniforms: -1 where the program has none or the compiler dropped it, as with
    /// toShadow in the plain pair.
    /// </summary>
    readonly int toCard;
    readonly int toShadow;
    readonly int scene;
    readonly int shadow;
    readonly int picture;

    /// <param name="name">For the log, should the card refuse it.</param>
    public WorldProgram(string name, string vertex, string fragment)
    {
        id = Build(vertex, fragment);
        if (id == 0)
        {
            Log.Error($"This graphics card refuses the shader '{name}': things drawn with it look plain.");
            id = Build(WorldShaders.PlainVertex, WorldShaders.PlainFragment);
        }
        toCard = Locate("toCard\0"u8);
        toShadow = Locate("toShadow\0"u8);
        scene = Locate("scene\0"u8);
        shadow = Locate("shadowMap\0"u8);
        picture = Locate("picture\0"u8);
    }

    public void Use(in Matrix4x4 newToCard, in Matrix4x4 newToShadow, in SceneNumbers numbers)
    {
        Rlgl.EnableShader(id);
        // System.Numerics puts a vector to the left of a matrix, the shaders put it to the right,
        // hence the transposing.
        Rlgl.SetUniformMatrix(toCard, Matrix4x4.Transpose(newToCard));
        if (toShadow >= 0)
            Rlgl.SetUniformMatrix(toShadow, Matrix4x4.Transpose(newToShadow));
        // The length is counted in vectors: 176 bytes / 16 = 11, as scene has in the shaders.
        fixed (SceneNumbers* start = &numbers)
            Rlgl.SetUniform(scene, start, (int)ShaderUniformDataType.Vec4, sizeof(SceneNumbers) / sizeof(Vector4));
        SetSampler(picture, 0);
        SetSampler(shadow, 1);
    }

    static void SetSampler(int place, int slot)
    {
        if (place >= 0)
            Rlgl.SetUniform(place, &slot, (int)ShaderUniformDataType.Int, 1);
    }

    static uint Build(string vertex, string fragment)
    {
        var first = Compile(vertex, Vertex);
        var second = Compile(fragment, Fragment);
        return first == 0 || second == 0 ? 0 : Rlgl.LoadShaderProgram(first, second);
    }

    static uint Compile(string text, int kind)
    {
        fixed (byte* start = Encoding.UTF8.GetBytes(text + '\0'))
            return Rlgl.CompileShader((sbyte*)start, kind);
    }

    int Locate(ReadOnlySpan<byte> name)
    {
        fixed (byte* start = name)
            return Rlgl.GetLocationUniform(id, (sbyte*)start);
    }
}
