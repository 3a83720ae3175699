using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// What lies behind the wall of a town: a lane around it, others that lead away, and plots between them. One only looks at it:
/// nothing there is solid, and nothing is so high that it would hide somebody at the wall.
/// </summary>
/// <param name="Lane">The colour of the lanes.</param>
/// <param name="Tree">What stands beside them.</param>
sealed record Countryside(uint Lane, Mesh Tree, params Plot[] Plots)
{
    /// <summary>From the wall: whoever stands there sees no more than 14 units to the south of it.</summary>
    const float LaneAway = 3.6f, LaneWidth = 3.4f, FieldAway = 6.4f;

    /// <summary>It is worn as streets are, and snow lies on it as thinly: one still sees what it covers.</summary>
    static readonly Material soil = new() { Look = Streets.AsphaltLook };

    public static readonly Countryside
        Farmland = new(0xE8D3A4, StreetThings.Tree, Plot.Wheat, Plot.Farm, Plot.Cabbages, Plot.Pasture),
        Beach = new(0xD9B98A, Plot.Palm, Plot.Parasols, Plot.Dunes, Plot.Huts, Plot.Shore),
        Mountains = new(0xC9BBA2, Plot.Fir, Plot.Wood, Plot.Rocks, Plot.Chalets, Plot.Tarn);

    public SceneObject Around(Town town)
    {
        var around = new SceneObject("Countryside") { Flat("Lanes", Lanes(town), new(0, 0.04f, 0)) };
        for (var column = -1; column <= town.Columns; column++)
        {
            for (var row = -1; row <= town.RowCount; row++)
            {
                var (right, up) = (Side(column, town.Columns), -Side(row, town.RowCount));
                if (right == 0 && up == 0)
                    continue;
                var at = new Vector3(Along(column, town.Columns, town.Size.X), 0, -Along(row, town.RowCount, town.Size.Y));
                var way = up == 0 ? right * Vector3.UnitX : up * Vector3.UnitZ;
                var isSea = up > 0 && town.IsHarbour;
                var plot = isSea ? Plot.Sea : Plots[(column + 2 * row + 3) % Plots.Length];
                if (plot.Ground is { } ground)
                    around.Add(Flat("Ground", ground, at + new Vector3(0, 0.02f, 0), up == 0 ? 90 : 0));
                around.Add(new SceneObject("Things", at with { Y = Pavements.Street }) { plot.Things(way, isSea ? null : Tree) });
            }
        }
        return around;
    }

    static SceneObject Flat(string name, Mesh mesh, Vector3 at, float yaw = 0) => new(name, at + new Vector3(0, Pavements.Street, 0), yaw)
    {
        new MeshDrawer { Mesh = mesh, Material = soil, CastsShadow = false },
    };

    static int Side(int number, int count) => number < 0 ? -1 : number == count ? 1 : 0;

    static float Along(int number, int count, float size) => Side(number, count) is var side && side != 0
        ? side * (size / 2 + FieldAway + Plot.Size / 2)
        : (number - (count - 1) / 2f) * Town.Pitch;

    Mesh Lanes(Town town)
    {
        const float length = FieldAway + Plot.Size - LaneAway;
        var (lanes, way) = (new Toy(), town.Size / 2 + new Vector2(LaneAway));
        // Where the sea begins, the lane around the town ends with the last one that leads away.
        var (south, north) = (LaneWidth / 2 - way.Y, LaneWidth / 2 + (town.IsHarbour ? town.CrossingAt(0, 0).Z : way.Y - LaneWidth));
        lanes.OnBothSides((around, side) =>
        {
            around.Flat(Lane, LaneWidth, north - south, new(side * way.X, 0, (north + south) / 2));
            for (var row = 0; row <= town.RowCount; row++)
                around.Flat(Lane, length, LaneWidth, new(side * (way.X + length / 2), 0.01f, town.CrossingAt(0, row).Z));
            if (side > 0 && town.IsHarbour)
                return;
            around.Flat(Lane, 2 * way.X + LaneWidth, LaneWidth, new(0, 0, side * way.Y));
            for (var column = 0; column <= town.Columns; column++)
                around.Flat(Lane, LaneWidth, length, new(town.CrossingAt(column, 0).X, 0.01f, side * (way.Y + length / 2)));
        });
        return lanes.Build();
    }
}
