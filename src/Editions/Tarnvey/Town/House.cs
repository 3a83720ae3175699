/*
 * Turns the data of one house into an object with a single mesh and one box collider. Build starts
 * with the walls, lets AddSide furnish the four sides through a HouseFront, and ends with the
 * roof. Paint, doors and shutters follow from Number by remainders and not by chance, so they are
 * the same each time. Number must not be negative, or the index into the paints would be too.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// A house of clay: thick walls with soft edges, beams that stick out below the roof, and up there what people need in such a
/// land.
/// </summary>
/// <param name="Number">Says how it is painted, and where its doors are.</param>
readonly record struct House(Vector3 Middle, Vector2 Size, bool IsHigh, int Number)
{
    public const float HighHeight = 2 * Storey;

    const float Storey = 3.2f, BeamDistance = 1.15f, BayWidth = 2.8f;

    static readonly (uint Wall, uint Trim)[] paints =
    [
        (0xF5D894, 0x3FA7A0), (0xF0A688, 0x4F7CB8), (0xF8EACF, 0xC9564B), (0xC4D8BE, 0xD9823A), (0xF2C0A8, 0x2F8C7C), (0xF7E2B8, 0x5C7FC0),
        (0xE8D0E0, 0xB5623C), (0xF6E6C0, 0x4E9D7C),
    ];

    static readonly Mesh beam = MeshShapes.Cylinder(0.11f, 0.7f, 0, 8);

    float Height => IsHigh ? HighHeight : Storey;

    Color Wall => Color.Hex(paints[Number % paints.Length].Wall);

    Color Trim => Color.Hex(paints[Number % paints.Length].Trim);

    /// <summary>
    /// The collider ends 0.2 above the wall height and leaves out beams, balconies and awnings.
    /// </summary>
    public SceneObject Make() => new("House", Middle)
    {
        Build(),
        new BoxCollider { Size = new(Size.X, Height + 0.2f, Size.Y), Center = new(0, (Height + 0.2f) / 2, 0) },
    };

    Mesh Build()
    {
        var house = new MeshBuilder().Add(Walls(), Color.White, default);
        for (var side = 0; side < 4; side++)
            AddSide(house, side);
        HouseRoof.Add(house, this, Wall, Trim, Height);
        return house.Build();
    }

    Mesh Walls()
    {
        var (width, depth) = (Size.X, Size.Y);
        // The bands are wider than the walls and so stand out from them. The roof plane at Height
        // + 0.17 lies just above the top band, which ends at Height + 0.16.
        var walls = new MeshBuilder()
            .Add(MeshShapes.Box(new(width, Height, depth), 0.25f, 1), Wall, new(0, Height / 2, 0))
            .Add(MeshShapes.Box(new(width + 0.14f, 0.75f, depth + 0.14f), 0.12f, 1), Wall.Lighter(-0.13f), new(0, 0.3f, 0))
            .Add(MeshShapes.Box(new(width + 0.16f, 0.42f, depth + 0.16f), 0.14f, 1), Wall.Lighter(0.16f), new(0, Height - 0.05f, 0))
            .Add(MeshShapes.Plane(width - 0.7f, depth - 0.7f), Wall.Lighter(-0.2f), new(0, Height + 0.17f, 0));
        if (IsHigh)
            walls.Add(MeshShapes.Box(new(width + 0.1f, 0.18f, depth + 0.1f), 0.06f, 1), Wall.Lighter(0.1f), new(0, Storey, 0));
        return walls.Build().Grounded(4, 0.66f);
    }

    void AddSide(MeshBuilder house, int side)
    {
        var (length, away) = side % 2 == 0 ? (Size.X, Size.Y / 2) : (Size.Y, Size.X / 2);
        var front = new HouseFront(house, away, side * 90, Trim);
        // A side of length 8 gets 6 beams, spread evenly about its middle from -2.5 to 2.5 times
        // the distance.
        var beams = (int)(length / BeamDistance);
        for (var i = 0; i < beams; i++)
            front.Add(beam, TownColors.DarkWood, new((i - (beams - 1) / 2f) * BeamDistance, Height - 0.62f, 0.2f), new(90, 0, 0));
        // At least one, since the count is a divisor further down. A side of length 8 gets 2 bays,
        // with their middles at -2 and 2.
        var bays = Math.Max(1, (int)(length / BayWidth));
        // One pass for a low house and two for a high one, whose height is exactly 2 * Storey.
        for (var floor = 0; floor * Storey < Height; floor++)
        {
            for (var bay = 0; bay < bays; bay++)
            {
                // The floor plays no part in the choice of the door's bay, so balcony and door
                // line up. With Number 3 and 3 bays it is bay 0 on side 0 and bay 2 on side 2.
                var place = new Vector2((bay - (bays - 1) / 2f) * length / bays, floor * Storey);
                // One door on the sides towards the street, a balcony above it.
                if (side % 2 == 1 || bay != (Number + side) % bays)
                    front.AddWindow(place, hasShutters: (Number * 5 + side * 3 + bay * 7 + floor) % 3 > 0);
                else if (floor == 0)
                    front.AddDoor(place);
                else
                    front.AddBalcony(place);
            }
        }
    }
}
