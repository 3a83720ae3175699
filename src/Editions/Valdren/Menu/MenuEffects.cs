/*
 * Describes the glitter of the menu and gives each effect the number by which the menu window
 * plays it. The number in the list, the one in the effect's timer component and the window's own
 * setting have to agree. Skin and NewStar are bursts that end by themselves, while Start loops
 * until the window puts it back.
 */
namespace Fairground.Valdren;

/// <summary>Glitter over the menu, in the units of its canvas.</summary>
static class MenuEffects
{
    static readonly Color[] gold = [Color.Hex(0xFFE24A), Color.Hex(0xFFC531), Color.White];

    public static Effects All => new() { List = { new(0, "Skin"), new(1, "NewStar"), new(2, "Start") } };

    [Template("FX/Skin")]
    static SceneObject Skin() => Burst(0, 14, 120);

    [Template("FX/NewStar")]
    static SceneObject NewStar() => Burst(1, 26, 260);

    /// <summary>Around the button that is all that matters, until it is pressed.</summary>
    [Template("FX/Start")]
    static SceneObject Start() => new()
    {
        new Particles
        {
            Picture = ParticlePictures.Spark,
            Rate = 14,
            Loops = true,
            Area = new(520, 170, 0),
            Life = (0.5f, 0.9f),
            Size = (30, 70),
            SizesOverLife = [0, 1, 0],
            Speed = 0,
            Colors = gold,
        },
        new PutIntoPullByTimer { Id = 2, Enabled = false },
    };

    /// <summary>
    /// Speed sets the whole scale: 120 gives sparks of 120 to 360 under a pull of 240. The timer of
    /// 1 outlasts the longest life of 0.8, so nothing vanishes in flight.
    /// </summary>
    static SceneObject Burst(int id, int count, float speed) => new()
    {
        new Particles
        {
            Picture = ParticlePictures.Star,
            Burst = count,
            Life = (0.4f, 0.8f),
            Size = (24, 52),
            SizesOverLife = [1, 1, 0],
            Speed = (speed, 3 * speed),
            Gravity = 2 * speed,
            Spin = (-400, 400),
            Colors = gold,
        },
        new PutIntoPullByTimer { Id = id, Timer = 1 },
    };
}
