/*
 * Builds the watch tower as one visible mesh plus plain boxes to collide with, and a ramp that
 * carries both. Make joins them: Build draws legs, boards, sides and roof, while Solid and Rail
 * add invisible colliders. The two are written separately, so a change to one needs the same
 * change in the other. Everything is laid out around the tower's middle at ground level, with the
 * front towards positive Z; the team only decides the roof's colour.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// A deck on posts from which one sees most, and is seen by most. It looks to the enemy; a ramp leads up to the left half of its
/// front, a rail covers the right half.
/// </summary>
static class WatchTower
{
    /// <summary>
    /// Height of the surface one stands on. TownLevel also places the tower's post by it.
    /// </summary>
    public const float Deck = 4.2f;

    /// <summary>
    /// Half is half the deck's width, so the tower fills two by two squares of the plan; Run is the
    /// ramp's length on the ground, two squares more.
    /// </summary>
    const float Half = 3, Leg = 2.55f, RailHeight = 1.05f, Run = 2 * TownPlan.Cell;

    static readonly float slope = float.RadiansToDegrees(MathF.Atan2(Deck, Run));

    public static SceneObject Make(int team)
    {
        // The front rail is 3 metres wide and centred at 1.5, so it covers X from 0 to 3 and
        // leaves the other half open for the ramp.
        var tower = new SceneObject("Tower")
        {
            Build(team),
            Solid(new(2 * Half, 0.3f, 2 * Half), new(0, Deck - 0.15f, 0)),
            Rail(new(Half, RailHeight, 0.2f), new(Half / 2, 0, Half - 0.25f)),
            Rail(new(2 * Half, RailHeight, 0.2f), new(0, 0, 0.25f - Half)),
            Rail(new(0.2f, RailHeight, 2 * Half), new(Half - 0.25f, 0, 0)),
            Rail(new(0.2f, RailHeight, 2 * Half), new(0.25f - Half, 0, 0)),
            Ramp(),
        };
        for (var i = 0; i < 4; i++)
            tower.Add(Solid(new(0.4f, Deck, 0.4f), LegAt(i) with { Y = Deck / 2 }));
        return tower;
    }

    /// <summary>
    /// The lowest bit picks the side in X, the next one in Z: 0 is left and back, 3 is right and
    /// front.
    /// </summary>
    static Vector3 LegAt(int number) => new((number % 2 * 2 - 1) * Leg, 0, (number / 2 * 2 - 1) * Leg);

    static SceneObject Solid(Vector3 size, Vector3 at) => new("Solid", at) { new BoxCollider { Size = size } };

    /// <summary>
    /// Takes a place on the deck and lifts the box by half its height, so that it stands there.
    /// </summary>
    static SceneObject Rail(Vector3 size, Vector3 at) => Solid(size, at + new Vector3(0, Deck + size.Y / 2, 0));

    /// <summary>
    /// Built lying flat around its own middle, then tilted as a whole, so planks, beams and
    /// collider stay together. With a rise of 4.2 over 6 metres it is about 7.32 long and tilted by
    /// 35 degrees.
    /// </summary>
    static SceneObject Ramp()
    {
        var length = MathF.Sqrt(Deck * Deck + Run * Run);
        var planks = new MeshBuilder();
        for (var i = 0; i < 12; i++)
            planks.Box(
                i % 2 == 0 ? TownColors.Wood : TownColors.Wood.Lighter(0.12f),
                new(2.5f, 0.14f, length / 12 - 0.04f),
                new(0, 0, (i - 5.5f) * length / 12));
        foreach (var side in new[] { -1.15f, 1.15f })
            planks.Box(TownColors.DarkWood, new(0.16f, 0.22f, length), new(side, -0.12f, 0));
        // Halfway up and halfway out. The 0.08 is half the collider's thickness, which brings its
        // top about level with the deck.
        var ramp = new SceneObject("Ramp", new(-Half / 2, Deck / 2 - 0.08f, Half + Run / 2))
        {
            planks.Build(),
            new BoxCollider { Size = new(2.6f, 0.16f, length) },
        };
        ramp.Transform.LocalEulerAngles = new(slope, 0, 0);
        return ramp;
    }

    static Mesh Build(int team)
    {
        var tower = new MeshBuilder();
        for (var i = 0; i < 4; i++)
        {
            tower.Add(MeshShapes.Cylinder(0.2f, Deck, 0, 10), TownColors.DarkWood, LegAt(i) with { Y = Deck / 2 });
            tower.Add(MeshShapes.Cylinder(0.09f, 4.4f, 0, 8), TownColors.DarkWood, LegAt(i) * 1.04f + new Vector3(0, Deck + 2.2f, 0));
        }
        // Nine boards 0.655 apart and 0.63 wide leave narrow gaps and span 5.87 of the deck's 6
        // metres.
        for (var i = 0; i < 9; i++)
            tower.Box(
                i % 2 == 0 ? TownColors.Wood : TownColors.Wood.Lighter(0.1f),
                new(0.63f, 0.2f, 5.9f),
                new((i - 4) * 0.655f, Deck - 0.1f, 0));
        for (var side = 0; side < 4; side++)
            AddSide(tower, side);
        AddRoof(tower, TownColors.Flag(team));
        return tower.Build().Grounded(3, 0.7f);
    }

    static void AddSide(MeshBuilder tower, int side)
    {
        var turn = new Vector3(0, side * 90, 0);
        // Side 0 looks to the enemy. There the ramp arrives, beside half a rail.
        var (width, x) = side == 0 ? (Half, Half / 2) : (2 * Half - 0.3f, 0);
        // The top bar's centre is 0.9 above the deck and its half height 0.15, which ends at 1.05,
        // the colliders' RailHeight.
        for (var i = 0; i < 3; i++)
            Add(
                i == 1 ? TownColors.Wood : TownColors.Wood.Lighter(-0.1f), new(width, 0.3f, 0.12f),
                new(x, Deck + 0.2f + i * 0.35f, Half - 0.28f), default);
        // Crossed braces between the legs; at the front they would bar the way below the ramp.
        if (side != 0)
        {
            Add(TownColors.DarkWood, new(6, 0.16f, 0.12f), new(0, Deck * 0.5f, Leg), new(0, 0, 36));
            Add(TownColors.DarkWood, new(6, 0.16f, 0.12f), new(0, Deck * 0.5f, Leg), new(0, 0, -36));
        }

        // Places are given as if for the front, then turned about the tower's middle to their
        // side.
        void Add(Color color, Vector3 size, Vector3 at, Vector3 lean) =>
            tower.Add(MeshShapes.Box(size), color, Vector3.Transform(at, Angles.FromEuler(turn)), turn + lean);
    }

    /// <summary>In the colour of those who hold it, to be known from the other end of the town.</summary>
    static void AddRoof(MeshBuilder tower, Color flag)
    {
        const int stripes = 8;
        for (var i = 0; i < stripes; i++)
        {
            // Runs from -3.5 to 3.5. The height falls with its square, by 0.55 metres at the
            // outermost stripes, and a lean of 6 degrees per step roughly follows that curve.
            var (x, color) = (i - (stripes - 1) / 2f, i % 2 == 0 ? flag : TownColors.Cloth);
            var height = Deck + 4.7f - 0.045f * x * x;
            tower.Box(color, new(0.8f, 0.08f, 6.4f), new(x * 0.78f, height, 0), 0, new(0, 0, -x * 6));
            foreach (var end in new[] { -3.2f, 3.2f })
                tower.Box(color.Lighter(-0.08f), new(0.66f, 0.34f, 0.05f), new(x * 0.78f, height - 0.16f, end), 0, new(0, 0, -x * 6));
        }
    }
}
