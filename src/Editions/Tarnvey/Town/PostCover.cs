/*
 * Makes the low covers that stand before the posts. Four builders each draw one kind, their meshes
 * are made once and shared, and Make chooses among them by the remainder of its number, which must
 * not be negative. The collider is the same for all kinds, so whatever is drawn has to keep close
 * to its size.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// What a marksman kneels behind. It is a metre high, whatever it is made of: a finger more, and it would stop all shots at the
/// chest of those who stand.
/// </summary>
static class PostCover
{
    const float Height = 1, Width = 2.7f, Depth = 0.4f;

    static readonly Func<Mesh>[] kinds = [Sacks, Bricks, Planks, Hay];

    /// <summary>
    /// Has to stay below the list of kinds, which it reads while the static fields are being
    /// filled.
    /// </summary>
    static readonly Mesh[] meshes = [.. kinds.Select(make => make().Grounded(1.2f, 0.72f))];

    /// <summary>Looks along its own forward, to the enemy.</summary>
    public static SceneObject Make(int kind) => new("Cover")
    {
        meshes[kind % meshes.Length],
        new BoxCollider { Size = new(Width, Height, Depth), Center = new(0, Height / 2, 0) },
    };

    static Mesh Sacks()
    {
        var sack = MeshShapes.Capsule(0.17f, 0.74f, 10);
        var sacks = new MeshBuilder();
        for (var row = 0; row < 4; row++)
        {
            // Rows of four and three take turns, around the same middle. The lowest has sacks at
            // -1.02, -0.34, 0.34 and 1.02, the next at -0.68, 0 and 0.68, above the gaps.
            for (var i = 0; i < 4 - row % 2; i++)
                sacks.Add(
                    sack, TownColors.Sack.Lighter((i + row) % 3 * -0.07f), new((i - (3 - row % 2) / 2f) * 0.68f, 0.14f + row * 0.245f, 0),
                    new(0, 0, 90));
        }
        return sacks.Build();
    }

    static Mesh Bricks() => Masonry.Wall(new(Width, Height, Depth + 0.06f));

    static Mesh Planks()
    {
        var fence = new MeshBuilder();
        for (var i = 0; i < 3; i++)
            fence.Box(
                i == 1 ? TownColors.Wood : TownColors.Wood.Lighter(-0.1f), new(Width, 0.32f, 0.14f), new(0, 0.17f + i * 0.33f, 0), 0.04f);
        // The posts reach 0.03 into the boards from one side, so that no gap shows between them.
        foreach (var x in new[] { -1.2f, 0, 1.2f })
            fence.Box(TownColors.DarkWood, new(0.2f, Height + 0.02f, 0.18f), new(x, Height / 2, -0.13f), 0.04f);
        return fence.Build();
    }

    static Mesh Hay()
    {
        var (bales, straw) = (new MeshBuilder(), Color.Hex(0xE6C368));
        for (var i = 0; i < 4; i++)
        {
            var at = new Vector3((i % 2 - 0.5f) * 1.36f, 0.25f + i / 2 * 0.5f, 0);
            bales.Box(straw.Lighter(i % 3 * 0.06f - 0.06f), new(1.32f, 0.49f, 0.46f), at, 0.08f);
            // The bands are a hair taller and deeper than the bale, or they would vanish inside
            // it.
            foreach (var x in new[] { -0.36f, 0.36f })
                bales.Box(TownColors.DarkWood.Lighter(0.2f), new(0.05f, 0.5f, 0.48f), at + new Vector3(x, 0, 0));
        }
        return bales.Build();
    }
}
