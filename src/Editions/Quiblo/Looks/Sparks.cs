/*
 * Builds the particle effects of the game as templates, and the list that pairs each effect's
 * number with a name. The number ties the parts together: an entry in the list and the timer at
 * the end of its template carry the same constant, and the entry's name is the last part of the
 * template's path. Drops take their colours from the level on show through InPaint, while slips of
 * confetti carry the paints of all moods.
 */
using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>What flies about: drops of paint from each tile, and a burst at the end of a level.</summary>
static class Sparks
{
    public const int Splash = 0;
    public const int Victory = 1;
    public const int Finale = 2;

    public static Effects All => new()
    {
        List =
        {
            new(Splash, "Splash") { Rotate = false }, new(Victory, "Victory") { Rotate = false }, new(Finale, "Finale") { Rotate = false },
        },
    };

    static readonly Mesh drop = MeshShapes.Sphere(0.5f, 12);
    static readonly Mesh slip = MeshShapes.Box(new Vector3(1, 0.12f, 0.6f), 0.05f, 1);

    /// <summary>
    /// The timer must outlast the longest life, or drops would vanish in flight: 0.55 against 0.7
    /// here.
    /// </summary>
    [Template("FX/Splash")]
    static SceneObject PaintDrops() => new()
    {
        new InPaint(),
        new Particles
        {
            Mesh = drop,
            Material = new Material { Gloss = 1 },
            Burst = 7,
            Life = (0.35f, 0.55f),
            Size = (0.07f, 0.17f),
            SizesOverLife = [1, 0.9f, 0],
            Speed = (2, 4.2f),
            Spread = 55,
            Gravity = 16,
            Area = new Vector3(0.6f, 0, 0.6f),
        },
        new PutIntoPullByTimer { Id = Splash, Timer = 0.7f },
    };

    /// <summary>
    /// InPaint colours the drops beside it. The slips sit in an object of their own, so they keep
    /// their own colours. With a Share of 0.5 the drops' tones are the paint, 0.5 lighter and 0.25
    /// darker.
    /// </summary>
    [Template("FX/Victory")]
    static SceneObject Confetti() => new()
    {
        new InPaint { Share = 0.5f },
        new Particles
        {
            Mesh = drop,
            Material = new Material { Gloss = 1 },
            Burst = 40,
            Life = (0.6f, 1.1f),
            Size = (0.1f, 0.3f),
            SizesOverLife = [1, 1, 0],
            Speed = (5, 11),
            Spread = 42,
            Gravity = 20,
        },
        new SceneObject("Slips")
        {
            new Particles
            {
                Mesh = slip,
                Burst = 120,
                Life = (1.1f, 2.1f),
                Size = (0.2f, 0.38f),
                SizesOverLife = [1, 1, 1, 0],
                Colors = [.. Mood.All.Select(mood => mood.Paint)],
                Speed = (6, 21),
                Spread = 62,
                Gravity = 13,
                Drag = 1.4f,
                Spin = (200, 900),
            },
        },
        new PutIntoPullByTimer { Id = Victory, Timer = 2.4f },
    };

    /// <summary>It rains slips of all colours over the last picture.</summary>
    [Template("FX/Finale")]
    static SceneObject Rain() => new()
    {
        new Particles
        {
            // Slips go on appearing until Duration ends, so the last may live until 5 + 3.4 = 8.4,
            // still within the timer's 9.
            Mesh = slip,
            Burst = 60,
            Rate = 110,
            Duration = 5,
            Life = (2.2f, 3.4f),
            Size = (0.25f, 0.5f),
            SizesOverLife = [1, 1, 1, 0],
            Colors = [.. Mood.All.Select(mood => mood.Paint)],
            Speed = (9, 15),
            Spread = 24,
            Area = new Vector3(14, 0, 14),
            Gravity = 9,
            Drag = 0.8f,
            Spin = (200, 700),
        },
        new PutIntoPullByTimer { Id = Finale, Timer = 9 },
    };
}
