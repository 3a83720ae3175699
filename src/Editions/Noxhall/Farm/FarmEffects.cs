/*
 * Builds particle objects for others to hang into a scene: the camera's rig carries the fireflies,
 * while smoke and sparks get their place from the caller. Fireflies and smoke loop, but sparks are
 * a single burst that waits until it is played.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Small things that fly about at night.</summary>
static class FarmEffects
{
    /// <summary>Over the meadow around whoever the camera follows.</summary>
    public static SceneObject Fireflies() => new("Fireflies", new(0, 0.8f, 0))
    {
        new Particles
        {
            // Five a second that live three to six seconds make 15 to 30 at once. Alpha dips to
            // 0.2 halfway through a life, so each one glows twice.
            Picture = ParticlePictures.Soft,
            Loops = true,
            Rate = 5,
            Life = (3, 6),
            Size = (0.12f, 0.22f),
            Speed = (0.1f, 0.5f),
            Area = new(26, 1, 18),
            Colors = [Color.Hex(0xD8F070), Color.Hex(0xFFE08A)],
            ColorsOverLife = [Color.Clear, Color.White, Color.White.WithAlpha(0.2f), Color.White, Color.Clear],
        },
    };

    /// <summary>From the pipe of a generator that runs.</summary>
    public static SceneObject Smoke(Vector3 at) => new("Smoke", at)
    {
        new Particles
        {
            // Four a second for at most 1.8 seconds keep about seven puffs in the air.
            Picture = ParticlePictures.Soft,
            Loops = true,
            Rate = 4,
            Life = (1.2f, 1.8f),
            Size = (0.3f, 0.5f),
            Speed = (0.7f, 1),
            Spread = 14,
            Colors = [Color.Hex(0x8A94B8, 0.35f)],
            SizesOverLife = [0.6f, 1.2f, 2],
        },
    };

    /// <summary>When somebody's hand has slipped.</summary>
    public static SceneObject Sparks(Vector3 at) => new("Sparks", at)
    {
        new Particles
        {
            Picture = ParticlePictures.Disc,
            PlaysAtOnce = false,
            Burst = 26,
            Life = (0.3f, 0.7f),
            Size = (0.05f, 0.12f),
            Speed = (2, 6),
            Spread = 80,
            Gravity = 9,
            Colors = [Color.Hex(0xFFD060), Color.Hex(0xFF8A3A), Color.White],
        },
    };
}
