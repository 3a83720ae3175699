/*
 * Turns a fixed list of names into numbered effects and builds the scene for each one. The
 * position of a name is its number, which Service and NumberOf both take from the same array, and
 * the template attribute reads that array too. Effect picks the recipe for a name. Thrown fills in
 * particles that fly out and fall, Around changes them into a steady shower, and Of wraps the
 * result with a timer that puts it back into the pool.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The effects that the player can buy. They are the first of the city's, so that their numbers stay what they are.</summary>
static class ShopEffects
{
    /// <summary>
    /// A name's index is its number: "sparks" is 0 and "fountain" is 10. A name put in between
    /// would shift those after it, and a name without an arm in Effect gets null for its template.
    /// </summary>
    static readonly string[] names =
    [
        "sparks", "stars", "paint", "leaves", "coins", "puff", "balloon", "rocket", "confetti", "fireworks", "fountain",
    ];

    static readonly Color[] gay = [Color.Hex(0xFF2F87), Color.Hex(0x2E8BFF), Color.Hex(0xFFB62E), Color.Hex(0x62C46B), Color.Hex(0x9A6BF0)];

    static readonly Mesh ball = MeshShapes.Sphere(0.5f, 8), slip = MeshShapes.Box(new Vector3(0.7f, 0.1f, 0.4f), 0, 1);

    /// <summary>
    /// The yellow lies in the mesh itself, so "coins" gives its particles plain white.
    /// </summary>
    static readonly Mesh coin = new MeshBuilder().Cylinder(Color.Hex(0xFFC531), 0.5f, 0.14f, Vector3.Zero, 0.05f, new(90, 0, 0)).Build();

    /// <summary>
    /// The sphere's centre is 0.6 up, which is 0.5 × 1.2, and the string's is 0.5 down, half its
    /// length, so the two meet at the origin.
    /// </summary>
    static readonly Mesh balloon = new MeshBuilder()
        .Sphere(Color.White, 0.5f, new(0, 0.6f, 0), new(1, 1.2f, 1))
        .Box(Color.White, new(0.04f, 1, 0.04f), new(0, -0.5f, 0), 0)
        .Build();

    public static Effects Service
    {
        get
        {
            var effects = new Effects();
            effects.List.AddRange(names.Select((name, number) => new FXEffect(number, $"Shop/{name}") { Rotate = false }));
            return effects;
        }
    }

    public static int Count => names.Length;

    /// <summary>-1 for an effect of which there is nothing to see.</summary>
    public static int NumberOf(string name) => Array.IndexOf(names, name);

    [Template("FX/Shop/*", Names = nameof(Names))]
    static SceneObject? Effect(string name) => name switch
    {
        "sparks" => Of(Thrown(ball, 10, 7, 0.22f, 0.35f, Color.Hex(0xFFE27A), Color.White)),
        "stars" => Of(new Particles
        {
            Picture = Icons.Star,
            Burst = 7,
            Speed = (3, 7),
            Size = (0.5f, 0.9f),
            Life = (0.4f, 0.7f),
            Gravity = 8,
            Spin = (-200, 200),
        }),
        "paint" => Of(Thrown(ball, 14, 6, 0.4f, 0.6f, gay)),
        "leaves" => Around(Thrown(slip, 0, 1.2f, 0.3f, 1.6f, Color.Hex(0x6CC46A), Color.Hex(0xFFB62E), Color.Hex(0xE8703A))),
        "coins" => Around(Thrown(coin, 0, 3, 0.35f, 0.8f, Color.White)),
        "puff" => Of(new Particles
        {
            Mesh = ball,
            Burst = 12,
            Speed = (1, 4),
            Size = (0.6f, 1.3f),
            Life = (0.4f, 0.8f),
            Gravity = -2,
            Drag = 2,
            SizesOverLife = [0.5f, 1, 0],
            Colors = [Color.Hex(0xF4F0FF)],
        }),
        "balloon" => Of(
            new Particles
            {
                Mesh = balloon,
                Burst = 1,
                Speed = 0.2f,
                Size = 1.6f,
                Life = 2.4f,
                Gravity = -3,
                SizesOverLife = [0.2f, 1, 1, 1],
                Colors = [Color.Hex(0xFF4F6E)],
            },
            seconds: 2.6f),
        "rocket" => Of(Thrown(ball, 36, 12, 0.3f, 0.9f, gay), height: 5),
        "confetti" => Of(Thrown(slip, 60, 11, 0.6f, 2.2f, gay), seconds: 2.6f),
        "fireworks" => Of(Thrown(ball, 70, 14, 0.4f, 1.2f, gay), height: 8, seconds: 2),
        "fountain" => Of(Thrown(ball, 50, 12, 0.35f, 1.6f, Color.Hex(0x5CC8FF), Color.White), seconds: 2),
        _ => null,
    };

    static IEnumerable<string> Names => names;

    /// <summary>
    /// The seconds have to outlast the particles: the balloon lives 2.4 and confetti up to 2.2, so
    /// both ask for 2.6.
    /// </summary>
    static SceneObject Of(Particles particles, float height = 1.5f, float seconds = 1.5f)
    {
        var whole = new SceneObject
        {
            new PutIntoPullByTimer { Timer = seconds },
            new SceneObject("Particles", new(0, height, 0)) { particles },
        };
        // The pool knows an effect by what lies on top of it.
        whole.Add(new Particles { Burst = 0, Life = 0.1f });
        return whole;
    }

    /// <summary>Goes on for as long as the leader wears it.</summary>
    static SceneObject Around(Particles particles)
    {
        (particles.Loops, particles.Rate, particles.Area) = (true, 6, new Vector3(1.6f, 0.2f, 1.6f));
        // The callers pass a burst of 0, so what is seen comes from the rate of 6, strewn over a
        // flat area above the head.
        return Of(particles, 2.6f);
    }

    /// <summary>
    /// Speed, size and life are the upper ends, and the lower ones are 0.4, 0.6 and 0.6 of them: a
    /// speed of 7 gives 2.8 to 7. The last size is 0, so that the particles shrink away instead of
    /// vanishing at full size.
    /// </summary>
    static Particles Thrown(Mesh mesh, int count, float speed, float size, float life, params Color[] colors) => new()
    {
        Mesh = mesh,
        Burst = count,
        Speed = (speed * 0.4f, speed),
        Spread = 55,
        Size = (size * 0.6f, size),
        Life = (life * 0.6f, life),
        Gravity = 9,
        Spin = (-300, 300),
        SizesOverLife = [1, 1, 0],
        Colors = colors,
    };
}
