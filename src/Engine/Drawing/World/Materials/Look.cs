namespace Fairground.Engine;

/// <summary>
/// How light plays on a surface. Own looks are a few lines of GLSL that change <c>color</c>, <c>normal</c>,
/// <c>gloss</c> and <c>glow</c> of a pixel before the light falls on it. They can read its <c>place</c> on the mesh
/// and in the <c>world</c>, its <c>uv</c>, the <c>time</c> in seconds and the material's named numbers.
/// </summary>
/// <param name="name">For the log, should a graphics card refuse it.</param>
/// <param name="numbers">The names of up to four numbers that materials set.</param>
[Shared]
public sealed class Look(string name, string code, params string[] numbers)
{
    /// <summary>Sun, sky and shadows.</summary>
    public static readonly Look Lit = new("lit", "");

    /// <summary>As thick paint: its surface is never quite even.</summary>
    public static readonly Look Wet = new("wet", """
        vec2 at = world.xz * 1.7;
        vec2 wave = vec2(cos(at.x + 1.3 * sin(at.y * 0.8)), cos(at.y * 1.1 + 1.7 * sin(at.x * 0.7)));
        normal = normalize(normal + vec3(wave.x, 0, wave.y) * 0.16);
        """);

    /// <summary>The plain colour, as signs and lamps have it.</summary>
    public static readonly Look Unlit = new("unlit", "");

    internal string Code => code;

    /// <summary>It changes with time, so that it has to be drawn in each frame.</summary>
    internal bool IsMoving { get; } = code.Contains("time", StringComparison.Ordinal);

    internal ReadOnlySpan<string> Numbers => numbers;

    public override string ToString() => name;
}
