/*
 * Builds what stands on a roof straight into the mesh builder it is handed, so it becomes part of
 * the house's own mesh. Add picks a set by the house's number and gives each helper a point on the
 * roof, from which the helper measures upwards. Nothing is kept between calls, and no colliders
 * are added here.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>What stands on a flat roof. It tells houses apart from afar and breaks their line against the sky.</summary>
static class HouseRoof
{
    public static void Add(MeshBuilder house, in House of, Color wall, Color trim, float height)
    {
        var (width, depth, roof) = (of.Size.X, of.Size.Y, height + 0.2f);
        // The remainder picks the set, so four numbers in a row give four different roofs: 4 has a
        // lone tank, 5 a chimney and washing, 6 a chimney and a shade, 7 a tank and a chimney.
        // Places are fractions of width and depth, so they move with the size of the house.
        switch (of.Number % 4)
        {
            case 0:
                AddTank(house, new(width / 4, roof, depth / 5));
                break;
            case 1:
                AddChimney(house, wall, new(-width / 3.4f, roof, depth / 4));
                AddLaundry(house, trim, new(width / 6, roof, -depth / 6), width / 2.4f);
                break;
            case 2:
                AddChimney(house, wall, new(width / 3.2f, roof, -depth / 4));
                AddShade(house, trim, new(-width / 6, roof, depth / 8));
                break;
            default:
                AddTank(house, new(-width / 4, roof, -depth / 5));
                AddChimney(house, wall, new(width / 3.4f, roof, depth / 4));
                break;
        }
        house.Box(trim.Lighter(0.2f), new(1.5f, 0.14f, 1.1f), new(-width / 6, roof + 0.06f, -depth / 3.4f));
    }

    static void AddTank(MeshBuilder house, Vector3 at)
    {
        // The remainder and the quotient of i by 2 give the four corners, half a metre from the
        // middle each way.
        for (var i = 0; i < 4; i++)
            house.Box(TownColors.DarkWood, new(0.14f, 0.8f, 0.14f), at + new Vector3(i % 2 - 0.5f, 0.4f, i / 2 - 0.5f));
        house.Add(MeshShapes.Cylinder(0.85f, 1.4f, 0, 12), TownColors.Wood, at + new Vector3(0, 1.45f, 0))
            .Add(MeshShapes.Cylinder(0.88f, 0.1f, 0, 12), TownColors.Iron, at + new Vector3(0, 1.1f, 0))
            .Add(MeshShapes.Cylinder(0.88f, 0.1f, 0, 12), TownColors.Iron, at + new Vector3(0, 1.8f, 0))
            .Add(MeshShapes.Cone(1, 0.05f, 0.6f, 0, 12), TownColors.DarkWood, at + new Vector3(0, 2.42f, 0));
    }

    /// <summary>
    /// The shaft is 1.2 high around 0.5, so it begins 0.1 below the roof and leaves no gap; its cap
    /// overlaps the top at 1.1.
    /// </summary>
    static void AddChimney(MeshBuilder house, Color wall, Vector3 at) => house
        .Add(MeshShapes.Box(new(0.8f, 1.2f, 0.8f), 0.1f, 1), wall.Lighter(-0.08f), at + new Vector3(0, 0.5f, 0))
        .Box(TownColors.DarkWood, new(1, 0.14f, 1), at + new Vector3(0, 1.12f, 0));

    static void AddLaundry(MeshBuilder house, Color trim, Vector3 at, float length)
    {
        Color[] colors = [TownColors.Cloth, trim.Lighter(0.25f), TownColors.Cloth, TownColors.Flag(1).Lighter(0.35f), TownColors.Cloth];
        for (var side = -1; side <= 1; side += 2)
            house.Box(TownColors.DarkWood, new(0.09f, 1.5f, 0.09f), at + new Vector3(side * length / 2, 0.75f, 0));
        house.Box(TownColors.DarkWood, new(length, 0.03f, 0.03f), at + new Vector3(0, 1.42f, 0));
        // Five cloths around the middle: the outermost ends at about 0.43 of the length, short of
        // the poles at 0.5.
        for (var i = 0; i < colors.Length; i++)
        {
            // Tall and short ones take turns, and half their height is taken off below, so all
            // hang from 1.4. Their tilt takes turns too, 4 degrees one way and then the other.
            var tall = i % 2 == 0 ? 0.75f : 0.95f;
            house.Box(
                colors[i], new(length / 7, tall, 0.04f), at + new Vector3((i - 2) * length / 5.6f, 1.4f - tall / 2, 0), 0,
                new(i % 2 * 8 - 4, 0, 0));
        }
    }

    /// <summary>Four posts and a cloth: up here the evening is cool.</summary>
    static void AddShade(MeshBuilder house, Color trim, Vector3 at)
    {
        for (var i = 0; i < 4; i++)
            house.Box(TownColors.DarkWood, new(0.1f, 1.7f, 0.1f), at + new Vector3((i % 2 - 0.5f) * 2.2f, 0.85f, (i / 2 - 0.5f) * 1.6f));
        // Five strips of 0.5 lie edge to edge and reach 1.25 from the middle, just past the posts
        // at 1.1.
        for (var i = 0; i < 5; i++)
            house.Box(
                i % 2 == 0 ? trim.Lighter(0.15f) : TownColors.Cloth, new(0.5f, 0.06f, 1.9f), at + new Vector3((i - 2) * 0.5f, 1.74f, 0));
    }
}
