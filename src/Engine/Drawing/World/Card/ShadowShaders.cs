namespace Fairground.Engine;

/// <summary>How much of the sun reaches a place, as the map of its depths tells.</summary>
static class ShadowShaders
{
    /// <summary>
    /// Blends 25 answers of the map, five by five, so that edges are soft and even. The card gives four neighbours at
    /// once. The corners are asked first: where they agree, which is nearly everywhere, so do all others. That has to
    /// be a loop of unknown length, for cards that are only software run through everything else in any case.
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

        // Four neighbours around a corner between them. They count as far as they lie within the reach.
        float reachedAt(vec2 between, float reach) {
            vec2 away = between - 0.5 - shaded.xy;
            vec4 x = away.x + vec4(0, 1, 1, 0);
            vec4 y = away.y + vec4(1, 1, 0, 0);
            vec4 weights = clamp(reach + 0.5 - abs(x), 0, 1) * clamp(reach + 0.5 - abs(y), 0, 1);
            return dot(step(shaded.z + lean.x * x + lean.y * y, depthsAt(between)), weights);
        }

        float reached() {
            vec2 middle = floor(shaded.xy + 0.5);
        #ifdef SHADOWS
            float sum = 0;
            float all = 25;
            for (int i = 0; i < BLOCKS; i++) {
                vec2 corner = vec2(i & 1, i >> 1 & 1) * 4 - 2;
                vec2 side = vec2(i & 1, 1 - (i & 1)) * (i < 6 ? -2 : 2);
                sum += reachedAt(middle + (i < 4 ? corner : i < 8 ? side : vec2(0)), 2.5);
                if (i == 3 && (sum < 0.01 || sum > 8.99)) {
                    all = 9;
                    break;
                }
            }
            return sum / all;
        #else
            return reachedAt(middle, 0.5);
        #endif
        }

        """;
}
