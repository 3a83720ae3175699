/*
 * Builds one shader program, finds its uniforms once in the constructor, and gives them their
 * values in Use. Use has to come before the draw calls, since it makes the program current and the
 * values go to the current one. Uniforms that a simpler program lacks have a negative place and
 * are skipped.
 */
using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>A program on the graphics card that draws things in the world.</summary>
sealed unsafe class WorldProgram
{
    /// <summary>Games run for days, and the card counts in small numbers.</summary>
    const double SecondsOfLooks = 3600;

    readonly uint id;
    readonly int toClip;
    readonly int toShadow;
    readonly int scene;
    readonly int lamps;
    readonly int shadowMap;
    readonly int sheet;
    readonly int moment;

    /// <param name="name">For the log, should the card refuse it.</param>
    public WorldProgram(string name, string vertex, string fragment)
    {
        id = ShaderCompiler.Build(vertex, fragment);
        // Places are looked up only after this, so that they belong to whichever program came out.
        if (id == 0)
        {
            Log.Error($"This graphics card refuses the shader '{name}': what needs it looks plain.");
            id = ShaderCompiler.Build(WorldShaders.VertexFor(Shading.Plain), WorldShaders.FragmentFor(Shading.Plain, Look.Unlit));
        }
        toClip = Locate("toClip\0"u8);
        toShadow = Locate("toShadow\0"u8);
        scene = Locate("scene\0"u8);
        lamps = Locate("lamps\0"u8);
        shadowMap = Locate("shadowMap\0"u8);
        sheet = Locate("sheet\0"u8);
        moment = Locate("moment\0"u8);
    }

    /// <summary>Those that wait to be drawn with it.</summary>
    public List<Crowd> Crowds { get; } = [];

    /// <param name="height">Of the picture, in pixels.</param>
    public void Use(in Sight sight, float height)
    {
        Rlgl.EnableShader(id);
        // System.Numerics keeps the translation in the fourth row, raylib in the fourth column.
        Rlgl.SetUniformMatrix(toClip, Matrix4x4.Transpose(sight.ToClip));
        if (toShadow >= 0)
            Rlgl.SetUniformMatrix(toShadow, Matrix4x4.Transpose(sight.ToShadow));
        fixed (SceneNumbers* numbers = &sight.Numbers)
            Rlgl.SetUniform(scene, numbers, (int)ShaderUniformDataType.Vec4, sizeof(SceneNumbers) / sizeof(Vector4));
        if (lamps >= 0)
            SetLamps(sight.Lamps);
        SetSampler(sheet, 0);
        SetSampler(shadowMap, 1);
        if (moment < 0)
            return;
        // The remainder is taken in double: 7205 seconds become 5, and a float below 3600 still
        // has steps finer than a millisecond. Once an hour the time jumps back to 0.
        var now = new Vector2((float)(Time.Now % SecondsOfLooks), 1 / height);
        Rlgl.SetUniform(moment, &now, (int)ShaderUniformDataType.Vec2, 1);
    }

    /// <summary>
    /// The shader reads three vec4 for each lamp and stops at the first lamp whose w isn't above 0,
    /// so those that burn must stand in front.
    /// </summary>
    void SetLamps(in LampNumbers burning)
    {
        fixed (LampNumbers* numbers = &burning)
            Rlgl.SetUniform(lamps, numbers, (int)ShaderUniformDataType.Vec4, sizeof(LampNumbers) / sizeof(Vector4));
    }

    static void SetSampler(int place, int slot)
    {
        if (place >= 0)
            Rlgl.SetUniform(place, &slot, (int)ShaderUniformDataType.Int, 1);
    }

    int Locate(ReadOnlySpan<byte> name)
    {
        fixed (byte* start = name)
            return Rlgl.GetLocationUniform(id, (sbyte*)start);
    }
}
