/*
 * Makes the whole roof of a building as one mesh that already lies at its place in the world. The
 * helpers work around the origin, with the ridge along X and the top of the walls at height 0;
 * only at the end does Of move the result onto the building. It calls AddSlope and AddGable once
 * per side, then adds the ridge and what stands on it.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Two slopes of shingles: each is a bit over the next, so that lamps and the moon have corners to fall on.</summary>
static class FarmRoof
{
    const float ShingleLength = 0.75f, ShingleWidth = 1.5f, Thickness = 0.16f;

    public static Mesh Of(FarmBuilding building)
    {
        var slope = building.RoofTop == RoofTop.Tower ? 30 : 27;
        // The roof juts out half a metre beyond the area on each of the four sides.
        var size = building.Area.Size + new Vector3(1, 0, 1);
        var rise = size.Z / 2 * MathF.Tan(float.DegreesToRadians(slope));
        var roof = new MeshBuilder();
        foreach (var side in new[] { -1, 1 })
        {
            AddSlope(roof, Color.Hex(building.RoofPaint), size, rise, slope, side);
            AddGable(roof, Color.Hex(building.Paint).Lighter(-0.05f), size, rise, side);
        }
        roof.Box(Color.Hex(building.RoofPaint).Lighter(0.2f), new(size.X + 0.2f, 0.28f, 0.5f), new(0, rise + 0.15f, 0), 0.1f);
        AddTop(roof, building, size.X, rise);
        var middle = building.Area.Center with { Y = building.Height };
        return new MeshBuilder().Add(roof.Build(), Color.White, middle).Build();
    }

    static void AddSlope(MeshBuilder roof, Color paint, Vector3 size, float rise, float slope, int side)
    {
        var length = size.Z / 2 / MathF.Cos(float.DegreesToRadians(slope));
        // Rounded down, then stretched to fill the slope: 5.61 metres make 7 rows of 0.8 instead
        // of 0.75. A slope shorter than one shingle gets none.
        var (rows, columns) = ((int)(length / ShingleLength), (int)(size.X / ShingleWidth));
        var shingle = new Vector3(size.X / columns - 0.05f, Thickness, length / rows + Thickness);
        for (var i = 0; i < rows; i++)
        {
            var up = (i + 0.5f) / rows;
            for (var k = 0; k < columns; k++)
            {
                // Centres the row, then shifts even rows back and odd ones forward by a fifth of a
                // shingle, so that the joints don't line up.
                var along = (k - (columns - 1) / 2f + (i % 2 - 0.5f) * 0.4f) * size.X / columns;
                roof.Box(
                    paint.Lighter((i * 7 + k * 5 + i * k) % 4 * 0.045f - 0.06f), shingle,
                    new(along, rise * up + 0.1f, side * size.Z / 2 * (1 - up)), 0, new(side * (slope + 7), 0, 0));
            }
        }
    }

    // In five steps, hidden below the shingles.
    static void AddGable(MeshBuilder roof, Color paint, Vector3 size, float rise, int side)
    {
        for (var i = 0; i < 5; i++)
        {
            // Each step is as high as the roof near its outer edge: 0.8, 0.6, 0.4, 0.2 and 0 of
            // the rise. Dividing by 10.5 rather than 10 keeps the corners under the slope.
            var (height, depth) = (rise * (1 - (i + 1) / 5f), size.Z / 10.5f);
            foreach (var half in new[] { -1, 1 })
                roof.Box(paint, new(0.3f, height + 0.1f, depth), new(side * (size.X / 2 - 0.9f), height / 2, half * (i + 0.5f) * depth));
        }
    }

    static void AddTop(MeshBuilder roof, FarmBuilding building, float width, float rise)
    {
        switch (building.RoofTop)
        {
            case RoofTop.Chimney:
                // Reaches down to 1.1 below the ridge, because at its outer edge, 2.15 from the
                // ridge, a slope of 27 degrees has dropped that far.
                roof.Box(Color.Hex(0x9A6A60), new(1.1f, 2.6f, 1.1f), new(width / 4, rise + 0.2f, 1.6f), 0.08f)
                    .Box(Color.Hex(0x5B4048), new(1.3f, 0.25f, 1.3f), new(width / 4, rise + 1.5f, 1.6f), 0.06f);
                break;
            case RoofTop.Tower:
                roof.Box(FarmColors.Cream, new(1.6f, 1.3f, 1.6f), new(0, rise + 0.6f, 0), 0.05f)
                    .Cone(Color.Hex(building.RoofPaint).Lighter(-0.1f), 1.4f, 0.05f, 1.1f, new(0, rise + 1.7f, 0), 0.02f)
                    .Cylinder(FarmColors.Brass, 0.05f, 1.2f, new(0, rise + 2.6f, 0));
                break;
        }
    }
}
