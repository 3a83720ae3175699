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

        // Those around a corner between them.
        float reachedAt(vec2 between, float reach) {
            vec2 away = between - 0.5 - shaded.xy;
            vec4 x = away.x + vec4(0, 1, 1, 0);
            vec4 y = away.y + vec4(1, 1, 0, 0);
            vec4 weights = clamp(reach + 0.5 - abs(x), 0, 1) * clamp(reach + 0.5 - abs(y), 0, 1);
            return dot(step(shaded.z + lean.x * x + lean.y * y, depthsAt(between)), weights);
        }

        float reached() {
            vec2 middle = floor(shaded.xy + 0.5);
            vec2 aside = abs(shaded.xy - HALF_MAP);
            float beyond = step(HALF_MAP - 2, max(aside.x, aside.y));
        #ifdef SOFT
            return max(beyond, (reachedAt(middle + vec2(-1, -1), 1.5) + reachedAt(middle + vec2(1, -1), 1.5)
                + reachedAt(middle + vec2(-1, 1), 1.5) + reachedAt(middle + vec2(1, 1), 1.5)) / 9);
        #else
            return max(beyond, reachedAt(middle, 0.5));
        #endif
        }

        """;
}
