/*
 * Holds the GLSL sources that FlatProgram compiles in pairs, a vertex shader with a fragment
 * shader. The vertex shaders place corners with toScreen and hand the rest on; the fragment
 * shaders work out each pixel. Results count as already multiplied by their alpha, to suit the
 * blending that FlatGpu.Begin sets. The names and types that one half gives out must match what
 * the other takes in.
 */
namespace Fairground.Engine;

/// <summary>
/// What the graphics card does with letters, pictures and boxes. Each kind has its own short program: drawing in
/// software runs through every branch of a common one for every pixel.
/// </summary>
static class FlatShaders
{
    /// <summary>Stands in for those that don't work.</summary>
    public const string PlainVertex = """
        #version 330
        layout(location = 0) in vec4 place;
        uniform mat4 toScreen;
        void main() {
            gl_Position = toScreen * vec4(place.xy, 0, 1);
        }
        """;

    /// <summary>
    /// Needs nothing from the vertex but its place at location 0, so it works with the corners of
    /// boxes as well as those of letters. The colour is multiplied by its alpha: 0.15, 0.2, 0.3 at
    /// 0.4 is a blue of 0.375, 0.5, 0.75.
    /// </summary>
    public const string Plain = """
        #version 330
        out vec4 result;
        void main() {
            result = vec4(0.15, 0.2, 0.3, 0.4);
        }
        """;

    /// <summary>
    /// Serves both Text and Picture, of which only Text reads edge. There edge.x shifts the
    /// letter's outline, 1/16 making it one sheet pixel fatter, and edge.y softens it, 0.25
    /// spreading it over 8 sheet pixels.
    /// </summary>
    public const string FlatVertex = """
        #version 330
        layout(location = 0) in vec4 place;
        layout(location = 1) in vec4 tint;
        layout(location = 2) in vec4 edges;
        uniform mat4 toScreen;
        out vec2 uv;
        out vec4 color;
        flat out vec2 edge;
        void main() {
            gl_Position = toScreen * vec4(place.xy, 0, 1);
            uv = place.zw;
            color = tint;
            edge = edges.xy;
        }
        """;

    /// <summary>
    /// The tint multiplies all four channels, so fading to half takes 0.5 in each of them; halving
    /// the alpha alone would make the picture glow.
    /// </summary>
    public const string Picture = """
        #version 330
        in vec2 uv;
        in vec4 color;
        uniform sampler2D sheet;
        out vec4 result;
        void main() {
            result = texture(sheet, uv) * color;
        }
        """;

    /// <summary>The sheet tells distances from 12 pixels outside a letter's edge to 4 inside.</summary>
    public const string Text = """
        #version 330
        in vec2 uv;
        in vec4 color;
        flat in vec2 edge;
        uniform sampler2D sheet;
        out vec4 result;
        void main() {
            float inside = (texture(sheet, uv).r + edge.x) * 16 - 12;
            float pixel = length(vec2(dFdx(uv.x), dFdy(uv.x))) * textureSize(sheet, 0).x;
            float blur = edge.y * 32;
            float cover = clamp(inside / max(pixel, blur) + 0.5, 0, 1);
            result = color * (blur > pixel ? cover * cover * (3 - 2 * cover) : cover);
        }
        """;

    /// <summary>
    /// GpuQuads numbers the attributes by the order of its parts, so these locations must keep the
    /// order of the fields in a vertex. Flat values come from a single corner of each triangle, and
    /// the two triangles of a quad end on different corners: all four must carry the same values.
    /// Only the place within the box is blended between them.
    /// </summary>
    public const string BoxVertex = """
        #version 330
        layout(location = 0) in vec4 place;
        layout(location = 1) in vec4 shapeIn;
        layout(location = 2) in vec4 radiusIn;
        layout(location = 3) in vec4 lightIn;
        layout(location = 4) in vec4 topIn;
        layout(location = 5) in vec4 bottomIn;
        layout(location = 6) in vec4 lipIn;
        layout(location = 7) in vec4 borderIn;
        layout(location = 8) in vec4 shadowIn;
        uniform mat4 toScreen;
        out vec2 at;
        flat out vec4 shape;
        flat out vec4 radius;
        flat out vec4 light;
        flat out vec4 top;
        flat out vec4 bottom;
        flat out vec4 lipColor;
        flat out vec4 borderColor;
        flat out vec4 shadowColor;
        void main() {
            gl_Position = toScreen * vec4(place.xy, 0, 1);
            at = place.zw;
            shape = shapeIn;
            radius = radiusIn;
            light = lightIn;
            top = topIn;
            bottom = bottomIn;
            lipColor = lipIn;
            borderColor = borderIn;
            shadowColor = shadowIn;
        }
        """;

    /// <summary>
    /// The function outside gives the distance to a rounded edge, negative within. For half sizes
    /// 50 and 20 and radius 10, the point (50, 0) gives 0 and the middle gives -20. Dividing by the
    /// size of a pixel smooths edges over one pixel. The face is the box without its lip: with a
    /// lip of 4 it spans -16 to 20 in height. The shadow shows only where the box doesn't cover it,
    /// and the steps at 0.001 switch off a border or shadow of no width.
    /// </summary>
    public const string Box = """
        #version 330
        in vec2 at;             // from the middle of the box, in canvas units
        flat in vec4 shape;     // half its size, the lip's height, the border's width
        flat in vec4 radius;    // from the top left corner, clockwise
        flat in vec4 light;     // the shadow's reach and drop, the sheen, the opacity
        flat in vec4 top;
        flat in vec4 bottom;
        flat in vec4 lipColor;
        flat in vec4 borderColor;
        flat in vec4 shadowColor;
        out vec4 result;

        float outside(vec2 place, vec2 reach) {
            vec2 side = place.x < 0 ? radius.xw : radius.yz;
            float round = place.y > 0 ? side.x : side.y;
            vec2 corner = abs(place) - reach + round;
            return length(max(corner, 0)) + min(max(corner.x, corner.y), 0) - round;
        }

        void main() {
            float pixel = length(vec2(dFdx(at.x), dFdy(at.x)));
            float lip = shape.z;
            vec2 faceHalf = shape.xy - vec2(0, lip / 2);
            vec2 onFace = at - vec2(0, lip / 2);
            float body = outside(at, shape.xy);
            float face = outside(onFace, faceHalf);

            float height = onFace.y / faceHalf.y * 0.5 + 0.5;
            vec4 color = mix(bottom, top, clamp(height, 0, 1));
            float gloss = clamp(height * 2 - 1, 0, 1) * smoothstep(0, 0.3 * faceHalf.y, -face);
            color.rgb += (1 - color.rgb) * light.z * gloss;
            color = mix(lipColor, color, clamp(0.5 - face / pixel, 0, 1));
            color = mix(color, borderColor, clamp((body + shape.w) / pixel + 0.5, 0, 1) * step(0.001, shape.w));

            float cover = clamp(0.5 - body / pixel, 0, 1);
            float far = outside(at + vec2(0, light.y), shape.xy) / max(light.x, 0.001);
            float shade = clamp(0.5 - far * 0.5, 0, 1);
            shade = shade * shade * (3 - 2 * shade) * shadowColor.a * (1 - cover) * step(0.001, light.x);
            result = vec4(color.rgb * color.a * cover + shadowColor.rgb * shade, color.a * cover + shade) * light.w;
        }
        """;
}
