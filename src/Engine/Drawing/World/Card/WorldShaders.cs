/*
 * Holds the shader texts that WorldProgram compiles. Where Scene is used it comes first, since it
 * carries the #version line that GLSL wants at the top; Instance adds the inputs for things in the
 * world. LitVertex prepares place, colour and shadow coordinates at each corner, and LitFragment
 * lights the pixels with the function that SunReaches writes. The others serve shadows, background
 * and fallback.
 */
using System.Globalization;
using System.Text;

namespace Fairground.Engine;

/// <summary>
/// What the graphics card does with things in the world. Colours are squared on their way in and rooted on their way
/// out: near enough to true linear light, and cheap where the card is only software.
/// </summary>
static class WorldShaders
{
    const int ShadowSamples = 25;

    /// <summary>
    /// The indices must match the order of the vectors in SceneNumbers, which is handed over as
    /// plain memory. The empty last line leaves a line break, without which the next text would
    /// join the last #define.
    /// </summary>
    const string Scene = """
        #version 330
        uniform vec4 scene[11];
        #define EYE scene[0].xyz
        #define TO_SUN scene[1].xyz
        #define SHADOW_STRENGTH scene[1].w
        #define SUN scene[2].rgb
        #define SKY scene[3].rgb
        #define EQUATOR scene[4].rgb
        #define GROUND scene[5].rgb
        #define BOTTOM scene[6].rgb
        #define TOP scene[7].rgb
        #define FOG_START scene[8].x
        #define FOG_DEPTH scene[8].y
        #define WINDOW scene[8].z
        #define TIME scene[8].w
        #define SHADOW_RIGHT scene[9].xyz
        #define SHADOW_UP scene[10].xyz
        #define SPREAD scene[9].w
        #define DEEPEN scene[10].w

        """;

    /// <summary>
    /// toX, toY and toZ are rows of the matrix to the world: with toX (1, 0, 0, 5), a corner at x =
    /// 2 lands at 2 + 5 = 7.
    /// </summary>
    const string Instance = """
        layout(location = 0) in vec3 place;
        layout(location = 1) in vec3 normal;
        layout(location = 2) in vec2 uv;
        layout(location = 3) in vec4 tint;
        layout(location = 4) in vec4 toX;
        layout(location = 5) in vec4 toY;
        layout(location = 6) in vec4 toZ;
        layout(location = 7) in vec4 color;
        layout(location = 8) in vec4 surface;
        uniform mat4 toCard;

        """;

    /// <summary>
    /// Normals are divided by the squared scale of each axis and then scaled once by the matrix: at
    /// scale (2, 1, 1), (1, 1, 0) becomes (0.25, 1, 0) and then (0.5, 1, 0) before normalizing. The
    /// 0.1 in lean limits the slope where light only grazes the surface.
    /// </summary>
    public const string LitVertex = Scene + Instance + """
        uniform mat4 toShadow;
        out vec3 world;
        out vec3 outward;
        out vec4 albedo;
        out vec3 shaded;
        out vec2 lean;
        flat out vec2 shine;
        void main() {
            vec4 at = vec4(place, 1);
            world = vec3(dot(toX, at), dot(toY, at), dot(toZ, at));
            // Uneven scales bend normals the other way.
            vec3 even = normal / (toX.xyz * toX.xyz + toY.xyz * toY.xyz + toZ.xyz * toZ.xyz);
            outward = normalize(vec3(dot(toX.xyz, even), dot(toY.xyz, even), dot(toZ.xyz, even)));
            albedo = tint * color;
            albedo.rgb *= albedo.rgb;
            shine = surface.xy;
            shaded = (toShadow * vec4(world, 1)).xyz;
            // How much deeper the surface lies beside this point: without it, slopes would shade themselves.
            lean = vec2(dot(outward, SHADOW_RIGHT), dot(outward, SHADOW_UP)) * DEEPEN / max(dot(outward, TO_SUN), 0.1);
            gl_Position = toCard * vec4(world, 1);
        }
        """;

    /// <summary>
    /// A colour of 0.5 arrives squared as 0.25, and sqrt gives 0.5 back. Shadows are only sampled
    /// on sides turned to the sun, and shine.y = 1 replaces all light by white. Fog mixes in after
    /// the root with the formula of BackgroundFragment, so that far things melt into the
    /// background: change both together.
    /// </summary>
    public static string LitFragment { get; } = Scene + """
        in vec3 world;
        in vec3 outward;
        in vec4 albedo;
        in vec3 shaded;
        in vec2 lean;
        flat in vec2 shine;
        uniform sampler2D shadowMap;
        out vec4 result;

        """ + SunReaches() + """

        void main() {
            vec3 n = normalize(outward);
            vec3 view = EYE - world;
            float far = length(view);
            view /= far;
            float facing = dot(n, TO_SUN);
            float sun = facing > 0 ? facing * mix(1, sunReaches(), SHADOW_STRENGTH) : 0;
            vec3 ambient = n.y > 0 ? mix(EQUATOR, SKY, n.y) : mix(EQUATOR, GROUND, -n.y);
            vec3 light = ambient + SUN * sun;
            float edge = 1 - max(dot(n, view), 0);
            edge *= edge;
            vec3 color = albedo.rgb * mix(light, vec3(1), shine.y);
            vec3 up = reflect(-view, n);
            float gleam = smoothstep(0.94, 0.985, dot(up, TO_SUN)) * min(sun * 4, 1);
            color += shine.x * (edge * edge * SKY * 0.6 + SUN * gleam * 0.75) + edge * edge * SKY * 0.08;
            vec3 background = mix(BOTTOM, TOP, gl_FragCoord.y * WINDOW);
            result = vec4(mix(sqrt(color), background, clamp((far - FOG_START) * FOG_DEPTH, 0, 1)), albedo.a);
        }
        """;

    public const string ShadowVertex = Scene + Instance + """
        void main() {
            vec4 at = vec4(place, 1);
            gl_Position = toCard * vec4(dot(toX, at), dot(toY, at), dot(toZ, at), 1);
        }
        """;

    public const string ShadowFragment = """
        #version 330
        void main() {}
        """;

    public const string PlainVertex = Scene + Instance + """
        out vec4 albedo;
        void main() {
            vec4 at = vec4(place, 1);
            albedo = tint * color;
            gl_Position = toCard * vec4(dot(toX, at), dot(toY, at), dot(toZ, at), 1);
        }
        """;

    public const string PlainFragment = """
        #version 330
        in vec4 albedo;
        out vec4 result;
        void main() { result = albedo; }
        """;

    /// <summary>
    /// Depth 1 is the farthest there is, so the background passes the depth test only where nothing
    /// solid stands.
    /// </summary>
    public const string BackgroundVertex = """
        #version 330
        layout(location = 0) in vec3 place;
        uniform mat4 toCard;
        void main() { gl_Position = vec4(place.xy, 1, 1); }
        """;

    public const string BackgroundFragment = Scene + """
        out vec4 result;
        void main() { result = vec4(mix(BOTTOM, TOP, gl_FragCoord.y * WINDOW), 1); }
        """;

    // Samples on a spiral show 25 different steps at the edge of a shadow, whichever way it runs. The outermost come
    // first: where they agree, which is nearly everywhere, the others would say the same.
    static string SunReaches()
    {
        var code = new StringBuilder("""
            float sunAt(vec2 aside) {
                return step(shaded.z - DEEPEN * 0.25 + dot(aside, lean), texture(shadowMap, shaded.xy + aside * SPREAD).r);
            }
            float sunReaches() {
                float lit = 0;

            """);
        // Writes one call per sample, from the rim inwards: i = 24 reaches sqrt(24.5 / 25) = 0.99,
        // i = 0 only 0.14. The root spreads them evenly over the disc's area. After i = 19 six are
        // summed, so 0 or 6 means that they agree.
        for (var i = ShadowSamples - 1; i >= 0; i--)
        {
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var reach = MathF.Sqrt((i + 0.5f) / ShadowSamples);
            // Invariant culture, because a decimal comma would split one number into two
            // arguments.
            code.Append(CultureInfo.InvariantCulture, $"    lit += sunAt(vec2({cos * reach}, {sin * reach}));\n");
            if (i == ShadowSamples - 6)
                code.Append("    if (lit == 0 || lit == 6) return lit / 6;\n");
        }
        return code.Append(CultureInfo.InvariantCulture, $"    return lit / {ShadowSamples};\n}}\n").ToString();
    }
}
