/*
 * Adds windows, doors and balconies to the mesh of a house, all of them through Add, which turns a
 * place on the front into one in the house. There x runs along the wall from its middle, y up from
 * the ground and z out of the wall. Parts that lie on each other get slightly different depths,
 * because faces in one plane would flicker. Nothing here adds a collider.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>One side of a house, on which things are placed by how far right, up and out of the wall they are.</summary>
readonly struct HouseFront(MeshBuilder house, float away, float yaw, Color trim)
{
    static readonly Mesh pane = MeshShapes.Upright(0.92f, 0.92f), glint = MeshShapes.Upright(0.3f, 0.86f);

    /// <summary>
    /// At yaw 0 the front faces -Z: with the wall 3 away, a part at z 0.09 lands at -3.09. The yaw
    /// then swings place and part alike about the middle of the house.
    /// </summary>
    public void Add(Mesh mesh, Color color, Vector3 at, Vector3 turn = default) =>
        house.Add(
            mesh, color, Vector3.Transform(new(at.X, at.Y, -away - at.Z), Angles.FromEuler(0, yaw, 0)), turn + new Vector3(0, yaw, 0));

    public void AddWindow(Vector2 at, bool hasShutters)
    {
        // The place is given at the floor of the storey, and the middle of the window is 1.75
        // above it.
        var (x, y) = (at.X, at.Y + 1.75f);
        Box(TownColors.DarkWood, new(1.2f, 1.2f, 0.16f), new(x, y, 0));
        // The frame reaches 0.08 out, so the pane at 0.09, the glint at 0.1 and the bar up to
        // 0.125 follow in front of it.
        Add(pane, TownColors.Pane, new(x, y, 0.09f));
        Add(glint, TownColors.Glint, new(x - 0.2f, y, 0.1f));
        Box(TownColors.DarkWood, new(0.07f, 0.92f, 0.05f), new(x, y, 0.1f));
        Box(TownColors.DarkWood.Lighter(0.12f), new(1.4f, 0.14f, 0.34f), new(x, y - 0.65f, 0.12f));
        if (!hasShutters)
            return;
        for (var side = -1; side <= 1; side += 2)
        {
            Box(trim, new(0.46f, 1.08f, 0.08f), new(x + side * 0.86f, y, 0.06f));
            for (var i = -1; i <= 1; i++)
                Box(trim.Lighter(-0.2f), new(0.34f, 0.06f, 0.04f), new(x + side * 0.86f, y + i * 0.3f, 0.11f));
        }
    }

    public void AddDoor(Vector2 at)
    {
        // Only X is used. The heights count from the ground, so this fits the ground floor alone,
        // where House calls it.
        var x = at.X;
        Box(TownColors.DarkWood, new(1.4f, 2.4f, 0.14f), new(x, 1.2f, 0.03f));
        Box(trim, new(1.06f, 2.1f, 0.14f), new(x, 1.05f, 0.08f));
        for (var i = -1; i <= 1; i++)
            Box(trim.Lighter(-0.22f), new(0.05f, 2, 0.04f), new(x + i * 0.3f, 1.05f, 0.155f));
        Box(TownColors.Brass, new(0.09f, 0.09f, 0.08f), new(x + 0.4f, 1.05f, 0.19f));
        AddLantern(x + 0.98f, 1.95f);
        AddAwning(x, 2.66f);
    }

    /// <summary>High enough that nobody runs into it.</summary>
    public void AddBalcony(Vector2 at)
    {
        var (x, y) = (at.X, at.Y);
        AddDoorAbove(x, y);
        Box(TownColors.Wood, new(2.5f, 0.12f, 0.95f), new(x, y + 0.06f, 0.45f));
        Box(TownColors.DarkWood, new(2.5f, 0.09f, 0.09f), new(x, y + 0.95f, 0.88f));
        // Seven posts 0.4 apart span 2.4, so the outer ones stand at 1.2, where the side rails
        // meet the front.
        for (var i = 0; i < 7; i++)
            Box(TownColors.DarkWood, new(0.07f, 0.86f, 0.07f), new(x + (i - 3) * 0.4f, y + 0.5f, 0.88f));
        for (var side = -1; side <= 1; side += 2)
        {
            Box(TownColors.DarkWood, new(0.09f, 0.09f, 0.9f), new(x + side * 1.2f, y + 0.95f, 0.45f));
            Box(TownColors.DarkWood, new(0.12f, 0.12f, 0.9f), new(x + side * 0.9f, y - 0.22f, 0.34f), new(-40, 0, 0));
        }
    }

    void AddDoorAbove(float x, float y)
    {
        Box(TownColors.DarkWood, new(1.2f, 2.2f, 0.12f), new(x, y + 1.1f, 0.02f));
        Box(trim, new(0.9f, 1.95f, 0.12f), new(x, y + 1, 0.07f));
    }

    void AddLantern(float x, float y)
    {
        Box(TownColors.Iron, new(0.06f, 0.06f, 0.24f), new(x, y + 0.22f, 0.1f));
        Box(TownColors.Iron, new(0.2f, 0.05f, 0.2f), new(x, y + 0.14f, 0.2f));
        Box(Color.Hex(0xFFE3A0), new(0.14f, 0.22f, 0.14f), new(x, y, 0.2f));
        Box(TownColors.Iron, new(0.18f, 0.04f, 0.18f), new(x, y - 0.12f, 0.2f));
    }

    void AddAwning(float x, float y)
    {
        // With an odd count both outer stripes get the trim colour. Together they are 5 * 0.46 =
        // 2.3 wide.
        const int stripes = 5;
        const float width = 0.46f;
        for (var i = 0; i < stripes; i++)
        {
            var color = i % 2 == 0 ? trim : TownColors.Cloth;
            Box(color, new(width, 0.07f, 1.2f), new(x + (i - (stripes - 1) / 2f) * width, y, 0.58f), new(-18, 0, 0));
            // This flap hangs at the front edge of the slope. Half its depth, 0.6, tilted by 18
            // degrees reaches 0.57 out and drops 0.19, so 1.14 and 0.27 depend on that depth and
            // tilt.
            Box(color.Lighter(-0.08f), new(width - 0.06f, 0.2f, 0.04f), new(x + (i - (stripes - 1) / 2f) * width, y - 0.27f, 1.14f));
        }
    }

    void Box(Color color, Vector3 size, Vector3 at, Vector3 turn = default) => Add(MeshShapes.Box(size), color, at, turn);
}
