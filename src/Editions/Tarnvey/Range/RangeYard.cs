/*
 * Builds the whole range below one object, around its own origin, so that the caller can put it
 * anywhere. Make lays the ground and the stand, then adds cliffs, obstacles, spawn places and
 * straw men. Positions are fixed or come from Dice, which gives the same value for the same
 * number, so the yard looks the same each time. North is positive z.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>A shooting range between the rocks, late in the afternoon. One shoots to the north.</summary>
static class RangeYard
{
    const float HalfWidth = 17, Length = 92;

    static readonly Color wood = Color.Hex(0xA9713F), darkWood = Color.Hex(0x7A4A2C), sandbag = Color.Hex(0xE9D3A2);

    /// <summary>Rock in layers, as water and wind have left it.</summary>
    static readonly Material rock = new()
    {
        Look = new("strata", """
            float y = world.y + 0.5 * sin(world.x * 0.31 + world.z * 0.17) + 0.18 * sin(world.x * 1.3) * sin(world.z * 1.1);
            float layers = sin(y * 1.35) * 0.5 + sin(y * 2.9 + 1.0) * 0.3 + sin(y * 6.1) * 0.2;
            vec3 band = mix(vec3(0.80, 0.68, 0.66), vec3(1.12, 1.1, 1.02), smoothstep(-0.5, 0.6, layers));
            color.rgb *= band * mix(0.7, 1.0, smoothstep(0.0, 3.0, world.y));
            """),
    };

    static readonly Material sand = new()
    {
        Color = Color.Hex(0xEFC98F),
        Look = new("sand", """
            vec2 at = world.xz;
            float grain = fract(sin(dot(floor(at * 31.0), vec2(12.99, 78.23))) * 43758.5);
            float dune = sin(at.x * 0.35 + sin(at.y * 0.22) * 2.2) * sin(at.y * 0.31 + 1.0);
            float ripple = sin(at.x * 2.2 + 1.6 * sin(at.y * 0.9) + dune * 2.0);
            color.rgb *= 0.965 + 0.035 * grain + 0.06 * dune + 0.022 * ripple;
            """),
    };

    /// <summary>Where straw men stand: there are more places than men.</summary>
    static readonly Vector3[] places =
    [
        new(-5, 0, 15), new(4, 0, 20), new(-9, 0, 27), new(9, 0, 31), new(0, 0, 37), new(-6, 0, 45), new(7, 0, 50), new(-11, 0, 58),
        new(2, 0, 63), new(11, 0, 70), new(-4, 0, 76),
    ];

    /// <summary>
    /// Each of the eleven places gets a spawn, but only the first six a man, which leaves five free
    /// at the beginning.
    /// </summary>
    const int Men = 6;

    /// <summary>Barrels have numbers of their own, here too.</summary>
    const int FirstBarrel = 900;

    /// <summary>
    /// The bands are 1.38 wide around a box of 1.3, so they stand out by 0.04 on each side.
    /// </summary>
    static readonly Mesh crate = new MeshBuilder()
        .Box(wood, new(1.3f, 1.3f, 1.3f), new(0, 0.66f, 0), 0.05f)
        .Box(darkWood, new(1.38f, 0.2f, 1.38f), new(0, 0.12f, 0), 0.03f)
        .Box(darkWood, new(1.38f, 0.2f, 1.38f), new(0, 1.22f, 0), 0.03f)
        .Build().Grounded(1.4f, 0.72f);

    public static SceneObject Make()
    {
        // The ground's collider is 2 thick and centred at -1, which puts its upper face at height
        // zero, level with the plane.
        var yard = new SceneObject("Range")
        {
            new CrashableContainerSingle(),
            new SceneObject("Ground")
            {
                new MeshDrawer { Mesh = MeshShapes.Plane(400, 400), Material = sand },
                new BoxCollider { Size = new(400, 2, 400), Center = new(0, -1, 0) },
            },
            Stand(),
        };
        AddRocks(yard);
        AddThings(yard);
        // Team 1 is also the team of the straw men. A yaw of 180 turns the places south, towards
        // the shooter.
        yard.Add(places.Select(place => new SceneObject("Place", place, yaw: 180) { new Spawn { Team = 1 } }));
        yard.Add(places.Take(Men).Select(StrawMan.Make));
        return yard;
    }

    /// <summary>Where one shoots from: sandbags to lean on, and rails that keep everybody behind them.</summary>
    static SceneObject Stand()
    {
        var bags = new MeshBuilder();
        // Rows have 12 and 11 bags by turns, each centred on x = 0. Even rows begin at -5.5 * 0.68
        // = -3.74 and odd ones at -3.4, half a step further in, so bags lie over the joints below.
        // Rows rise by 0.245, less than a bag's thickness of 0.34, and so sink into one another.
        for (var row = 0; row < 4; row++)
        {
            for (var i = 0; i < 12 - row % 2; i++)
                bags.Capsule(
                    sandbag.Lighter((i + row) % 3 * -0.07f), 0.17f, 0.74f, new((i - (11 - row % 2) / 2f) * 0.68f, 0.14f + row * 0.245f, 0),
                    new(0, 0, 90));
        }
        // The rails are colliders without a mesh. Left, right and back close a pen behind the
        // bags; the front one is 60 wide and runs on into the cliffs on both sides.
        return new("Stand", new(0, 0, 1.6f))
        {
            bags.Build().Grounded(1.2f, 0.72f),
            new BoxCollider { Size = new(60, 1, 0.4f), Center = new(0, 0.5f, 0) },
            new SceneObject("Left", new(-5, 0, -4)) { new BoxCollider { Size = new(0.4f, 2, 12) } },
            new SceneObject("Right", new(5, 0, -4)) { new BoxCollider { Size = new(0.4f, 2, 12) } },
            new SceneObject("Back", new(0, 0, -7)) { new BoxCollider { Size = new(12, 2, 0.4f) } },
        };
    }

    static void AddRocks(SceneObject yard)
    {
        for (var i = 0; i < 15; i++)
        {
            // Cliffs stand 7.2 apart and are at least 7.5 wide, so that neighbours overlap before
            // they are turned. The side rows run from z = -12 to 88.8.
            var z = -12 + i * 7.2f;
            yard.Add(Cliff(new(-HalfWidth - 3 - Dice(i) * 2, 0, z), i));
            yard.Add(Cliff(new(HalfWidth + 3 + Dice(i + 40) * 2, 0, z), i + 40));
        }
        // Subtracting 2.5 centres the six: x goes from -17.5 to 17.5. Their numbers begin at 80,
        // apart from those of the side rows.
        for (var i = 0; i < 6; i++)
            yard.Add(Cliff(new((i - 2.5f) * 7, 0, Length + Dice(i + 80) * 3), i + 80));
    }

    static SceneObject Cliff(Vector3 at, int number)
    {
        // Width lies between 7.5 and 9.5, height between 5 and 11. The offsets added to the number
        // give each property a value of its own.
        var (width, height) = (7.5f + Dice(number) * 2, 5 + 6 * Dice(number + 7));
        var stone = Color.Hex(0xD98A5C).Lighter(Dice(number + 3) * 0.14f - 0.07f);
        // The main block is sunk by 0.3, so no gap shows at its foot. The second, a tenth wider,
        // makes a ledge up to 0.425 of the height; the collider follows the main block only.
        var shape = new MeshBuilder()
            .Box(stone, new(width, height, width), new(0, height / 2 - 0.3f, 0), 0.8f)
            .Box(stone.Lighter(0.04f), new(width * 1.1f, height * 0.45f, width * 1.05f), new(0, height * 0.2f, 0), 0.7f);
        return new("Cliff", at, yaw: Dice(number + 5) * 24 - 12)
        {
            new MeshDrawer { Mesh = shape.Build(), Material = rock },
            new BoxCollider { Size = new(width, height, width), Center = new(0, height / 2, 0) },
        };
    }

    static void AddThings(SceneObject yard)
    {
        Vector3[] crates = [new(-6.4f, 0, 24), new(6, 0, 28), new(-2, 0, 41), new(9.5f, 0, 47), new(-8, 0, 54), new(4, 0, 60)];
        Vector3[] barrels = [new(3, 0, 12), new(4, 0, 12.5f), new(-9, 0, 20), new(11, 0, 38), new(-1, 0, 55)];
        Vector3[] plants = [new(-12, 0, 14), new(12, 0, 22), new(-13, 0, 40), new(13, 0, 57), new(-10, 0, 70)];
        foreach (var (i, at) in crates.Index())
            yard.Add(new SceneObject("Crate", at, yaw: i * 37)
            {
                crate,
                new BoxCollider { Size = new(1.3f, 1.3f, 1.3f), Center = new(0, 0.65f, 0) },
            });
        // Barrels are numbered from 900 to 904 in the order of the array, so each has a number
        // that no other barrel here has.
        foreach (var (i, at) in barrels.Index())
            yard.Add(PowderBarrel.Make(FirstBarrel + i).Put(at));
        foreach (var (i, at) in plants.Index())
            yard.Add(new SceneObject("Cactus", at, yaw: i * 71)
            {
                Plants.Cactus,
                new BoxCollider { Size = new(0.6f, 2.4f, 0.6f), Center = new(0, 1.2f, 0) },
            });
    }

    // The same rocks in every game.
    static float Dice(int number)
    {
        // Keeps what lies above the next lower whole number, so results run from 0 to 1 even for a
        // negative wave: -3.25 - (-4) = 0.75.
        var wave = MathF.Sin(number * 12.99f + 4.1f) * 437.58f;
        return wave - MathF.Floor(wave);
    }
}
