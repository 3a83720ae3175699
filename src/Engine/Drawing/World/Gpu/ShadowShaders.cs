namespace Fairground.Engine;

/// <summary>How much of the sun reaches a place, as the map of its depths tells.</summary>
static class ShadowShaders
{
    /// <summary>
    /// The card gives four neighbours at once, and each counts as far as it lies within the reach: so edges are soft
    /// and even. There are no branches and no loops, as cards that are only software run through all of them.
    /// </summary>
    public const string Reaching = """
        const float texel = 1.0 / {SIZE};

        vec4 depthsAt(vec2 between) {
        #ifdef GL_ARB_texture_gather
            return textureGather(shadowMap, between * texel);
        #else
            vec4 sides = (between.xyxy + vec4(-0.5, -0.5, 0.5, 0.5)) * texel;
            return vec4(texture(shadowMap, sides.xw).r, texture(shadowMap, sides.zw).r,
                texture(shadowMap, sides.zy).r, texture(shadowMap, sides.xy).r);
        #endif
        }

        // Those around a corner between them: how deep the surface lies in their columns and rows, and how much these count.
        float reachedAt(vec2 between, vec2 columns, vec2 rows, vec2 wide, vec2 high) {
            return dot(step(columns.xyyx + rows.yyxx, depthsAt(between)), wide.xyyx * high.yyxx);
        }

        float reached() {
            vec2 middle = floor(shaded.xy + 0.5);
            vec2 aside = abs(shaded.xy - HALF_MAP);
            float beyond = step(HALF_MAP - 2, max(aside.x, aside.y));
            vec2 part = shaded.xy + 0.5 - middle;
            vec4 columns = shaded.z + lean.x * (vec4(-1, 0, 1, 2) - part.x);
            vec4 rows = lean.y * (vec4(-1, 0, 1, 2) - part.y);
        #ifdef SOFT
            vec2 left = vec2(1 - part.x, 1), right = vec2(1, part.x), low = vec2(1 - part.y, 1), high = vec2(1, part.y);
            return max(beyond, (reachedAt(middle + vec2(-1, -1), columns.xy, rows.xy, left, low)
                + reachedAt(middle + vec2(1, -1), columns.zw, rows.xy, right, low)
                + reachedAt(middle + vec2(-1, 1), columns.xy, rows.zw, left, high)
                + reachedAt(middle + vec2(1, 1), columns.zw, rows.zw, right, high)) / 9);
        #else
            return max(beyond, reachedAt(middle, columns.yz, rows.yz, vec2(1 - part.x, part.x), vec2(1 - part.y, part.y)));
        #endif
        }

        """;
}
