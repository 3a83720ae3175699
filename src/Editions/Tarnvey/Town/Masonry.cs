/*
 * Lays bricks and stones one by one into a single mesh. Wall fills a box of any size with four
 * rows and serves as one kind of cover; Well sets three rings of stones around a disc of water.
 * Both stand on height zero, with their middle at the origin.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Rows of bricks, each a little different.</summary>
static class Masonry
{
    const float BrickWidth = 0.55f, Joint = 0.03f;

    public static Mesh Wall(Vector3 size)
    {
        const int rows = 4;
        var wall = new MeshBuilder();
        for (var row = 0; row < rows; row++)
        {
            var (left, isFirst) = (-size.X / 2, true);
            // What is left below 0.05 stays empty: less the joint, such a brick would be next to
            // nothing. The last brick is cut to fit, so at 2.7 wide a full row ends with one of
            // 0.5.
            while (left < size.X / 2 - 0.05f)
            {
                // Every other row begins with half a brick.
                var width = MathF.Min(isFirst && row % 2 == 1 ? BrickWidth / 2 : BrickWidth, size.X / 2 - left);
                var shade = new TownSquare(row, (int)(left * 10)).Dice(7) * 0.24f - 0.12f;
                var brick = MeshShapes.Box(new(width - Joint, size.Y / rows - Joint / 2, size.Z), 0.05f, 1);
                wall.Add(brick, TownColors.Brick.Lighter(shade), new(left + width / 2, (row + 0.5f) * size.Y / rows, 0));
                (left, isFirst) = (left + width, false);
            }
        }
        return wall.Build();
    }

    public static Mesh Well()
    {
        const int stones = 10;
        var well = new MeshBuilder();
        for (var i = 0; i < 3 * stones; i++)
        {
            // The middle ring is turned by half a stone, so its joints don't meet the others:
            // stone 10 stands at 18 degrees, stone 0 at 0.
            var (row, angle) = (i / stones, (i + i / stones % 2 * 0.5f) * MathF.Tau / stones);
            var (sin, cos) = MathF.SinCos(angle);
            var stone = MeshShapes.Box(new(0.58f, 0.32f, 0.36f), 0.08f, 1);
            well.Add(
                stone,
                Color.Hex(0xCDB294).Lighter((i * 7 + row * 3) % 5 * 0.04f - 0.1f),
                new(sin * 0.92f, 0.17f + row * 0.32f, cos * 0.92f),
                new(0, float.RadiansToDegrees(angle), 0));
        }
        // The water is wider than the inside of the ring, about 0.74, so its rim is hidden in the
        // stones.
        return well.Add(MeshShapes.Cylinder(0.85f, 0.1f, 0, 12), Color.Hex(0x2D4A66), new(0, 0.7f, 0)).Build().Grounded(1, 0.72f);
    }
}
