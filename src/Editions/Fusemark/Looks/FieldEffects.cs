/*
 * Defines the particle effects of the field and registers them for playing by number. All pairs
 * each number with a name, and the templates under "FX/" build what belongs to that name. Coins,
 * Trail and Glow stay out of that list: callers build them directly as parts of a ship. Stars,
 * Rings and Puffs are the shared recipes, which the effects vary by count, size, speed, duration
 * or colour.
 */
namespace Fairground.Fusemark;

/// <summary>What flies about in the harbour.</summary>
static class FieldEffects
{
    /// <summary>
    /// These numbers are positions in the list of names in All, so both must keep the same order.
    /// </summary>
    public const int Merge = 0;
    public const int Launch = 1;
    public const int Opening = 2;
    public const int Landing = 3;
    public const int Removal = 4;

    /// <summary>Where the tutorial's hand has tapped.</summary>
    public const int Attention = 5;

    /// <summary>Flies from a merge to the rank.</summary>
    public const int Experience = 6;

    static readonly Color gold = Color.Hex(0xFFD95A);
    static readonly Color dust = Color.Hex(0xE9D8B8);

    /// <summary>Each can be seen on the light ground of the slots.</summary>
    static readonly Color[] confetti = [Color.Hex(0xFFB92E), Color.Hex(0xFF7A6B), Color.Hex(0x4FB8FF), Color.Hex(0xA66BFF)];

    public static Effects All
    {
        // Every read builds a new list of effects.
        get
        {
            var effects = new Effects();
            // The position becomes the id: "Landing" is the fourth name and gets 3, the value of
            // the constant Landing. A name put in between would shift all those after it.
            string[] names = ["Merge", "Launch", "Opening", "Landing", "Removal", "Attention", "Experience"];
            effects.List.AddRange(names.Select((name, id) => new FXEffect(id, name) { Rotate = false }));
            return effects;
        }
    }

    [Template("FX/Merge")]
    static SceneObject MergeFlash() => new()
    {
        // Out into the open at once: nothing lies on the new ship for long.
        new Particles
        {
            // The high speed throws the stars outward, and the strong drag soon slows them. They
            // shrink to nothing at the end, so none pops out of sight.
            Picture = ParticlePictures.Star, Burst = 16, Life = (0.45f, 0.8f), Size = (26, 54), SizesOverLife = [0.7f, 1, 0],
            Speed = (700, 1300), Drag = 5, Gravity = 300, Spin = (-300, 300), Colors = confetti, ColorsOverLife = [Color.White],
        },
        new SceneObject("Ring") { Rings(420, 0.3f, gold) },
        new SceneObject("Light")
        {
            new Particles
            {
                // A short flash that hardly fades at first, from full to 0.9, and then goes to
                // nothing, all within 0.18 seconds.
                Picture = ParticlePictures.Soft, Burst = 2, Life = 0.18f, Size = 400, Speed = 0, SizesOverLife = [0.7f, 1],
                ColorsOverLife = [Color.White, Color.White.WithAlpha(0.9f), Color.White.WithAlpha(0)],
            },
        },
    };

    [Template("FX/Launch")]
    static SceneObject LaunchCloud() => [Puffs(Color.White)];

    /// <summary>
    /// Nine stars with speeds from 100 to 300, as Stars spreads the given speed from half to one
    /// and a half times.
    /// </summary>
    [Template("FX/Opening")]
    static SceneObject OpeningStars() => [Stars(9, 200)];

    [Template("FX/Landing")]
    static SceneObject LandingDust() => [Puffs(dust)];

    [Template("FX/Removal")]
    static SceneObject RemovalCloud() => [Puffs(Color.Hex(0xFFC3B8))];

    [Template("FX/Attention")]
    static SceneObject AttentionRing() => [Rings(170, 0.5f)];

    [Template("FX/Experience")]
    static SceneObject FlyingSpark() => new()
    {
        new Particles
        {
            // At 40 a second and half a second of life, about 20 stars are alive at once.
            // ItemExperienceFusemark moves the whole object, which draws them out along its way.
            Picture = ParticlePictures.Star,
            Rate = 40,
            Life = 0.5f,
            Size = (14, 34),
            SizesOverLife = [1, 0],
            Speed = (10, 60),
            Spin = (-200, 200),
            Colors = [gold, Color.White],
        },
    };

    // Parts of ships, which come and go with them.

    /// <summary>Gold that a ship unloads.</summary>
    public static SceneObject Coins() => new("Coins")
    {
        new Particles
        {
            // Doesn't start by itself when the ship appears; whoever holds it has to play it for
            // each unloading.
            Picture = Icons.Coin, PlaysAtOnce = false, Burst = 4, Life = (0.5f, 0.8f), Size = (26, 36), SizesOverLife = [0.6f, 1, 0.8f],
            Speed = (160, 320), Spread = 40, Gravity = 700,
        },
    };

    /// <summary>What a ship leaves behind on the track.</summary>
    public static SceneObject Trail() => new("Trail")
    {
        new Particles
        {
            // The slips have no speed of their own, so the trail comes from the ship moving on.
            // About five or six are alive at a time, 7 a second for 0.8 seconds.
            Picture = ParticlePictures.Slip, Rate = 7, Loops = true, Life = 0.8f, Size = 22, Speed = 0, SizesOverLife = [1, 0.7f],
            Colors = [Color.Hex(0xCBB8FF)], ColorsOverLife = [Color.White.WithAlpha(0.7f), Color.White.WithAlpha(0)],
        },
    };

    public static SceneObject Glow() => new("Glow")
    {
        new Particles
        {
            // The single burst lights the glow at once instead of waiting for the first of three a
            // second. Each lives 0.9 seconds, so they overlap and the light swells without going
            // out. It moves with the ship because its particles don't stay in the world.
            Picture = ParticlePictures.Soft,
            Rate = 3,
            Burst = 1,
            Loops = true,
            Life = 0.9f,
            Size = 210,
            Speed = 0,
            StaysInWorld = false,
            Colors = [Color.Hex(0x7CF06B)],
            ColorsOverLife = [Color.White.WithAlpha(0.3f), Color.White.WithAlpha(0.8f), Color.White.WithAlpha(0)],
        },
    };

    // What effects are made of.

    public static Particles Stars(int count, float speed) => new()
    {
        Picture = ParticlePictures.Star,
        Burst = count,
        Life = (0.4f, 0.8f),
        Size = (16, 38),
        SizesOverLife = [1, 1, 0],
        Speed = (speed * 0.5f, speed * 1.5f),
        Drag = 2,
        Gravity = 240,
        Spin = (-300, 300),
        Colors = [gold, Color.White, Color.Hex(0x9CF2FF)],
    };

    /// <summary>
    /// One ring that stands still and widens while it fades: at size 420 it goes from 126 over 357
    /// to 420. Without a colour it is white.
    /// </summary>
    static Particles Rings(float size, float seconds, Color? color = null) => new()
    {
        Picture = ParticlePictures.Ring,
        Burst = 1,
        Life = seconds,
        Size = size,
        Speed = 0,
        SizesOverLife = [0.3f, 0.85f, 1],
        Colors = [color ?? Color.White],
        ColorsOverLife = [Color.White, Color.White.WithAlpha(0)],
    };

    /// <summary>
    /// The tint comes from Colors alone; ColorsOverLife stays white and only lowers the alpha, so
    /// one recipe serves every colour.
    /// </summary>
    static Particles Puffs(Color color) => new()
    {
        Picture = ParticlePictures.Soft,
        Burst = 10,
        Life = (0.3f, 0.6f),
        Size = (40, 80),
        SizesOverLife = [0.6f, 1],
        Speed = (60, 190),
        Drag = 3,
        Colors = [color],
        ColorsOverLife = [Color.White.WithAlpha(0.8f), Color.White.WithAlpha(0)],
    };
}
