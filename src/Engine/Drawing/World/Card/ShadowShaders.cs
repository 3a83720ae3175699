namespace Fairground.Engine;

/// <summary>How much of the sun reaches a place, as the map of its depths tells.</summary>
static class ShadowShaders
{
    /// <summary>
    /// Blends 25 answers of the map, five by five, so that edges are soft and even. The card gives four neighbours at
    /// once. The corners are asked first: where they agree, which is nearly everywhere, so do all others.
    /// </summary>
    public const string Reaching = """
        vec4 depthsAt(vec2 between) {
            vec2 texel = 1 / vec2(textureSize(shadowMap, 0));
        #ifdef GL_ARB_texture_gather
            return textureGather(shadowMap, between * texel);
        #else
            vec4 sides = (between.xyxy + vec4(-0.5, -0.5, 0.5, 0.5)) * texel.xyxy;
            return vec4(texture(shadowMap, sides.xw).r, texture(shadowMap, sides.zw).r,
                texture(shadowMap, sides.zy).r, texture(shadowMap, sides.xy).r);
        #endif
        }

        // Four neighbours around a corner between them, with the weights of their columns and rows.
        float reachedAt(vec2 between, vec2 columns, vec2 rows) {
            vec2 away = between - 0.5 - shaded.xy;
            vec4 surface = shaded.z + lean.x * (away.x + vec4(0, 1, 1, 0)) + lean.y * (away.y + vec4(1, 1, 0, 0));
            return dot(step(surface, depthsAt(between)), columns.xyyx * rows.yyxx);
        }

        #ifdef SHADOWS
        float reached() {
            vec2 middle = floor(shaded.xy + 0.5);
            vec2 part = shaded.xy + 0.5 - middle;
            vec2 even = vec2(1);
            vec2 left = vec2(1 - part.x, 1), right = vec2(1, part.x);
            vec2 low = vec2(1 - part.y, 1), high = vec2(1, part.y);
            float corners = reachedAt(middle + vec2(-2, -2), left, low) + reachedAt(middle + vec2(2, -2), right, low)
                + reachedAt(middle + vec2(-2, 2), left, high) + reachedAt(middle + vec2(2, 2), right, high);
            if (corners < 0.01 || corners > 8.99)
                return corners / 9;
            float sides = reachedAt(middle + vec2(-2, 0), left, even) + reachedAt(middle + vec2(2, 0), right, even)
                + reachedAt(middle + vec2(0, -2), even, low) + reachedAt(middle + vec2(0, 2), even, high);
            return (corners + sides + reachedAt(middle, even, even)) / 25;
        }
        #else
        float reached() {
            vec2 middle = floor(shaded.xy + 0.5);
            vec2 part = shaded.xy + 0.5 - middle;
            return reachedAt(middle, vec2(1 - part.x, part.x), vec2(1 - part.y, part.y));
        }
        #endif

        """;
}
