/*
 * Holds the GLSL for things in the world as blocks of text, and joins them to a vertex and a
 * fragment shader for a given Shading. Head turns the flags into #define lines, by which the
 * #ifdef lines in the blocks pick what is worked out at corners and what at pixels. Both shaders
 * of a program have to be made from the same Shading, because what one passes on must be what the
 * other takes in.
 */
using System.Globalization;
using System.Text;

namespace Fairground.Engine;

/// <summary>
/// What the graphics card does with things in the world. Colours are squared on their way in and rooted on their way
/// out: near enough to true linear light, and cheap where the card is only software. All of them are multiplied with
/// their opacity, which squares and roots leave intact.
/// </summary>
static class WorldShaders
{
    /// <summary>What <see cref="SceneNumbers"/> tells, by its names.</summary>
    public const string Scene = """
        uniform vec4 scene[12];
        #define EYE scene[0].xyz
        #define TO_SUN scene[1].xyz
        #define SHADOW_STRENGTH scene[1].w
        #define SUN scene[2].rgb
        #define SKY scene[3].rgb
        #define EQUATOR scene[4].rgb
        #define GROUND scene[5].rgb
        #define BOTTOM scene[6].rgb
        #define TOP scene[7].rgb
        #define FOG scene[8]
        // The seconds that pass, and one by the height of the picture.
        uniform vec2 moment;
        #define WINDOW moment.y
        #define CLOUD scene[9].xyz
        #define HALF_MAP scene[9].w
        #define SHADOW_RIGHT scene[10].xyz
        #define SHADOW_UP scene[11].xyz
        #define GRAIN scene[10].w
        #define HAIR scene[11].w

        """;

    /// <summary>A corner of a mesh, and then the thing that it belongs to, as <see cref="Instance"/> has it.</summary>
    public const string Corner = """
        layout(location = 0) in vec3 corner;
        layout(location = 1) in vec3 direction;
        layout(location = 2) in vec2 onTexture;
        layout(location = 3) in vec4 tint;
        layout(location = 4) in vec4 toX;
        layout(location = 5) in vec4 toY;
        layout(location = 6) in vec4 toZ;
        layout(location = 7) in vec4 colorIn;
        layout(location = 8) in vec4 surface;
        layout(location = 9) in vec4 numbersIn;
        uniform mat4 toClip;

        """;

    /// <summary>
    /// Both need vectors of length 1. A normal with y = 0.5 gets half EQUATOR and half SKY. The rim
    /// is 0 where a surface faces the eye and 1 where it is seen edge-on; the third power keeps it
    /// narrow, as a dot product of 0.5 leaves only 0.125.
    /// </summary>
    const string Light = """
        vec3 ambient(vec3 normal) {
            return normal.y > 0 ? mix(EQUATOR, SKY, normal.y) : mix(EQUATOR, GROUND, -normal.y);
        }
        float rim(vec3 normal, vec3 view) {
            float edge = 1 - max(dot(normal, view), 0);
            return edge * edge * edge;
        }

        """;

    /// <summary>What <see cref="LampNumbers"/> tell. A lamp's light has a soft end, and reaches around edges a bit.</summary>
    const string Lamplight = """
        #ifdef LAMPS
        uniform vec4 lamps[24];
        vec3 lamplight(vec3 there, vec3 normal) {
            vec3 sum = vec3(0);
            for (int i = 0; i < 24 && lamps[i].w > 0; i += 3) {
                vec3 way = lamps[i].xyz - there;
                float far = dot(way, way) * lamps[i].w;
                if (far >= 1)
                    continue;
                way = normalize(way);
                float width = lamps[i + 1].w;
                float ahead = width < -1 ? 1 : smoothstep(width, 0.5 + 0.5 * width, -dot(way, lamps[i + 2].xyz));
                sum += lamps[i + 1].rgb * (1 - far) * (1 - far) * ahead * (0.35 + 0.65 * max(dot(normal, way), 0));
            }
            return sum;
        }
        #endif

        """;

    /// <summary>
    /// toX, toY and toZ are the rows of the thing's placement, so three dot products give the place
    /// in the world. For normals, the sum of their squares holds the squared scale of each axis:
    /// with a scale of 2 along x, the normal's x is divided by 4 and then multiplied by 2, which
    /// leaves the half it needs. Without FINE all light is worked out here, and the sun's part
    /// travels apart in sunny, because only the pixel knows whether shadow falls on it. A glow of 1
    /// leaves sunny at 0 and the colour as it is.
    /// </summary>
    const string Vertex = Scene + Corner + Light + Lamplight + """
        uniform mat4 toShadow;
        out vec4 color;
        out float mist;
        out vec3 haze;
        #ifdef TEXTURED
        out vec2 uv;
        #endif
        #ifdef LIT
        out vec3 shaded;
        out vec2 lean;
        out float shadow;
        #ifdef FINE
        out vec3 place;
        out vec3 world;
        out vec3 normal;
        #ifdef LAMPS
        out vec3 lamp;
        #endif
        flat out vec2 shine;
        flat out vec4 numbers;
        #else
        out vec3 sunny;
        #endif
        #endif
        void main() {
            vec4 at = vec4(corner, 1);
            vec3 there = vec3(dot(toX, at), dot(toY, at), dot(toZ, at));
            gl_Position = toClip * vec4(there, 1);
            // Cut off only later: one corner of the ground may be far away, another behind the eye.
            mist = dot(vec4(there, 1), FOG);
            // What it fades into is the background behind it, which changes evenly over the picture. It is divided by the
            // depth only later, as the place is: a corner behind the eye has no place in the picture.
            haze = mix(BOTTOM, TOP, 0.5) * gl_Position.w + (TOP - BOTTOM) / 2 * gl_Position.y;
            color = tint * colorIn;
            color.rgb *= color.a;
            // What covers nothing only adds to what is there.
            color.a *= 1 - surface.z;
        #ifdef TEXTURED
            uv = onTexture;
        #endif
        #ifdef LIT
            // Uneven scales bend normals the other way.
            vec3 even = direction / (toX.xyz * toX.xyz + toY.xyz * toY.xyz + toZ.xyz * toZ.xyz);
            vec3 outward = normalize(vec3(dot(toX.xyz, even), dot(toY.xyz, even), dot(toZ.xyz, even)));
            float facing = dot(outward, TO_SUN);
            shaded = (toShadow * vec4(there, 1)).xyz;
            // How much deeper the surface lies beside this point: without it, slopes would shade themselves.
        #ifdef SHADOWS
            float towards = facing;
            shadow = SHADOW_STRENGTH;
        #else
            float towards = outward.y;
            shadow = SHADOW_STRENGTH * 0.7 * smoothstep(0.3, 0.9, outward.y);
        #endif
            lean = vec2(dot(outward, SHADOW_RIGHT), dot(outward, SHADOW_UP)) * GRAIN / max(towards, 0.08);
            shaded.z -= HAIR + 0.5 * (abs(lean.x) + abs(lean.y));
            color.rgb *= color.rgb;
        #ifdef FINE
            place = corner;
            world = there;
            normal = outward;
        #ifdef LAMPS
            lamp = lamplight(there, outward);
        #endif
            shine = surface.xy;
            numbers = numbersIn;
        #else
            sunny = color.rgb * SUN * max(facing, 0) * (1 - surface.y);
            vec3 around = ambient(outward);
        #ifdef LAMPS
            around += lamplight(there, outward);
        #endif
            color.rgb *= mix(around, vec3(1), surface.y);
            color.rgb += color.a * color.a * rim(outward, normalize(EYE - there)) * SKY * 0.1;
        #endif
        #endif
        }
        """;

    /// <summary>
    /// Names, types and flat must match what Vertex puts out under the same defines, or the program
    /// doesn't link. Without LAMPS, lamp is a constant zero, so that FineLight can add it without
    /// asking.
    /// </summary>
    const string FragmentHead = """
        in vec4 color;
        in float mist;
        in vec3 haze;
        out vec4 result;
        #ifdef TEXTURED
        in vec2 uv;
        uniform sampler2D sheet;
        #endif
        #ifdef LIT
        in vec3 shaded;
        in vec2 lean;
        in float shadow;
        uniform sampler2D shadowMap;
        #ifdef FINE
        in vec3 place;
        in vec3 world;
        in vec3 normal;
        #ifdef LAMPS
        in vec3 lamp;
        #else
        const vec3 lamp = vec3(0);
        #endif
        flat in vec2 shine;
        flat in vec4 numbers;
        #else
        in vec3 sunny;
        #endif
        #endif

        """;

    const string OwnLook = """
        void change(inout vec4 color, inout vec3 normal, inout float gloss, inout float glow) {
            float time = moment.x;
        #ifndef TEXTURED
            vec2 uv = vec2(0);
        #endif
        #line 1
        {LOOK}
        }

        """;

    /// <summary>
    /// The colour arrives multiplied with its opacity and squared. An own look gets it plain, so
    /// the root and the division come first, and both steps are done again afterwards in reverse.
    /// Shadow is looked up only where the sun reaches the surface at all. Gloss mirrors 0.12 of the
    /// surroundings head-on and 0.72 at the edge. Glow replaces the light that falls on the
    /// surface, but not the mirrored part. That part is multiplied with the squared opacity, to
    /// match the squared colour.
    /// </summary>
    const string FineLight = """
        // A bright day as smooth things mirror it: the sky, the sun, and a white cloud with a pale haze around it.
        vec3 mirrored(vec3 way, vec3 normal, float sun) {
            float gleam = smoothstep(0.95, 0.985, dot(way, TO_SUN)) * min(sun * 4, 1);
            float slope = dot(normal, CLOUD);
            float cloud = smoothstep(0.88, 1, slope) + 4 * smoothstep(0.983, 0.992, slope);
            return SKY * smoothstep(-0.3, 0.5, way.y) + vec3(cloud) + SUN * 4 * gleam;
        }
        vec3 shine_on(vec4 albedo) {
            vec3 n = normalize(normal);
            float gloss = shine.x;
            float glow = shine.y;
        #ifdef OWN
            albedo.rgb = sqrt(albedo.rgb) / max(albedo.a, 0.001);
            change(albedo, n, gloss, glow);
            albedo.rgb *= albedo.a;
            albedo.rgb *= albedo.rgb;
        #endif
            vec3 view = normalize(EYE - world);
            float sun = max(dot(n, TO_SUN), 0);
            if (sun > 0)
                sun *= mix(1, reached(), shadow);
            float edge = rim(n, view);
            vec3 mirror = mirrored(reflect(-view, n), n, sun) * gloss * (edge * 0.6 + 0.12);
            return albedo.rgb * mix(ambient(n) + lamp + SUN * sun, vec3(1), glow) + albedo.a * albedo.a * (mirror + edge * SKY * 0.1);
        }

        """;

    /// <summary>
    /// Only lit colours were squared, so only they are rooted at the end: 0.8 at half opacity comes
    /// in as 0.4, is lit as 0.16 and leaves as 0.4 under a light of 1. gl_FragCoord.w is one
    /// divided by the depth and completes the division that the vertex shader put off for haze.
    /// Haze is multiplied with the opacity like any colour here, so that things which only add,
    /// with an opacity of 0, fade to nothing instead of to fog.
    /// </summary>
    const string FragmentMain = """
        void main() {
            vec4 seen = color;
        #ifdef TEXTURED
            vec4 texel = texture(sheet, uv);
            seen.a *= texel.a;
        #ifdef LIT
            texel.rgb *= texel.rgb;
        #endif
            seen.rgb *= texel.rgb;
        #endif
        #ifdef LIT
        #ifdef FINE
            seen.rgb = shine_on(seen);
        #else
            if (sunny.r + sunny.g + sunny.b > 0) {
                vec3 sun = sunny * mix(1, reached(), shadow);
        #ifdef TEXTURED
                sun *= texel.rgb;
        #endif
                seen.rgb += sun;
            }
        #endif
            seen.rgb = sqrt(seen.rgb);
        #endif
            seen.rgb = mix(seen.rgb, haze * (gl_FragCoord.w * seen.a), clamp(mist, 0, 1));
            result = seen;
        }
        """;

    public static string VertexFor(Shading shading) => Head(shading) + Vertex;

    /// <summary>
    /// GLSL wants functions declared before they are used, so the order matters: FineLight calls
    /// rim and ambient from Light, reached from the shadow block and change from OwnLook. Fine
    /// therefore needs Lit as well. The size of the sun's map is written into the text as a number.
    /// </summary>
    public static string FragmentFor(Shading shading, Look look) =>
        Head(shading) + Scene + FragmentHead + Light
        + (shading.HasFlag(Shading.Lit) ? ShadowShaders.Reaching.Replace("{SIZE}", $"{SunMap.Size}") : "")
        + (shading.HasFlag(Shading.Own) ? OwnLook.Replace("{LOOK}", look.Code) : "")
        + (shading.HasFlag(Shading.Fine) ? FineLight : "") + FragmentMain;

    static string Head(Shading shading)
    {
        // The version has to be the first line. Gathering texels became part of GLSL only after
        // 3.30, hence the extension; with enable, a card without it gives a warning here and no
        // error.
        var head = new StringBuilder("#version 330\n#extension GL_ARB_texture_gather : enable\n");
        foreach (var task in Enum.GetValues<Shading>())
        {
            // The names of the enum's members are what the #ifdef lines test: Lit becomes LIT, and
            // a renamed member leaves its blocks out. Upper case is made without regard to
            // culture, since Turkish would turn the i into a dotted capital.
            if (task != Shading.Plain && shading.HasFlag(task))
                head.Append(CultureInfo.InvariantCulture, $"#define {task.ToString().ToUpperInvariant()}\n");
        }
        return head.ToString();
    }
}
