namespace Fairground.Engine;

/// <summary>The short shaders around the things themselves: the sun's map, the background, and smooth edges.</summary>
static class PictureShaders
{
    public const string ShadowVertex = "#version 330\n" + WorldShaders.Scene + WorldShaders.Corner + """
        void main() {
            vec4 at = vec4(corner, 1);
            gl_Position = toClip * vec4(dot(toX, at), dot(toY, at), dot(toZ, at), 1);
        }
        """;

    public const string ShadowFragment = """
        #version 330
        void main() {}
        """;

    public const string BackgroundVertex = "#version 330\n" + WorldShaders.Corner + """
        void main() { gl_Position = vec4(corner.xy, 1, 1); }
        """;

    // A little noise hides the steps between neighbouring shades.
    public const string BackgroundFragment = "#version 330\n" + WorldShaders.Scene + """
        out vec4 result;
        void main() {
            float noise = fract(52.98 * fract(dot(gl_FragCoord.xy, vec2(0.0671, 0.00584)))) - 0.5;
            result = vec4(mix(BOTTOM, TOP, gl_FragCoord.y * WINDOW) + noise / 255, 1);
        }
        """;

    public const string WholeVertex = """
        #version 330
        layout(location = 0) in vec3 corner;
        uniform mat4 toClip;
        out vec2 at;
        flat out vec2 end;
        void main() {
            gl_Position = vec4(corner.xy, 0, 1);
            at = (toClip * gl_Position).xy;
            end = (toClip * vec4(1, 1, 0, 1)).xy;
        }
        """;

    /// <summary>
    /// Blends pixels along edges, where neighbours differ much. Green tells well enough how bright they are, and cards
    /// give it for four pixels at once. The loop spares software the work where there is no edge: a branch it would run
    /// through in any case.
    /// </summary>
    public const string SmoothFragment = """
        #version 330
        #extension GL_ARB_gpu_shader5 : enable
        uniform sampler2D sheet;
        out vec4 result;
        void main() {
            vec2 pixel = 1 / vec2(textureSize(sheet, 0));
            vec2 at = gl_FragCoord.xy * pixel;
            vec4 color = texelFetch(sheet, ivec2(gl_FragCoord.xy), 0);
        #ifdef GL_ARB_gpu_shader5
            vec2 before = textureGather(sheet, at - pixel / 2, 1).xz;
            vec2 after = textureGather(sheet, at + pixel / 2, 1).zx;
        #else
            vec2 before = vec2(texture(sheet, at - vec2(pixel.x, 0)).g, texture(sheet, at - vec2(0, pixel.y)).g);
            vec2 after = vec2(texture(sheet, at + vec2(pixel.x, 0)).g, texture(sheet, at + vec2(0, pixel.y)).g);
        #endif
            vec2 least = min(before, after);
            vec2 most = max(before, after);
            float low = min(color.g, min(least.x, least.y));
            float high = max(color.g, max(most.x, most.y));
            vec2 along = vec2(after.y - before.y, before.x - after.x);
            along *= pixel * 2 / max(max(abs(along.x), abs(along.y)), 0.01);
            int steps = high - low < max(0.05, high * 0.12) ? 0 : 4;
            for (int i = 0; i < steps; i++)
                color += texture(sheet, at + along * (i - 1.5));
            result = color / (1 + steps);
        }
        """;

    /// <summary>
    /// For a picture with fewer pixels than the window. Beyond its end lie those of an older one, and the last ones before it
    /// have something of them.
    /// </summary>
    public const string StretchFragment = """
        #version 330
        in vec2 at;
        flat in vec2 end;
        uniform sampler2D sheet;
        out vec4 result;
        void main() { result = texture(sheet, min(at, end - 1.5 / vec2(textureSize(sheet, 0)))); }
        """;
}
