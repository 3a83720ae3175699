using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>What one stands on and what one bumps into. Things that can be used bring their own.</summary>
static class FarmSolids
{
    const float Height = 2.5f, WallWidth = 0.4f;

    public static SceneObject Make()
    {
        var solids = new SceneObject("Solids") { Ground() };
        AddRows(
            solids, static (column, row) => FarmPlan.At(column, row) is FarmPlan.Forest or FarmPlan.Water or FarmPlan.Boat, FarmPlan.Cell);
        AddRows(solids, static (column, row) => FarmPlan.At(column, row) == FarmPlan.Fence, WallWidth);
        // Only the way a wall runs: across it, each of its squares would stick out, and people get caught in between.
        AddRows(
            solids,
            static (column, row) =>
                FarmPlan.At(column, row) == FarmPlan.Wall && (FarmBuilding.IsWall(column - 1, row) || FarmBuilding.IsWall(column + 1, row)),
            WallWidth);
        AddColumns(
            solids,
            static (column, row) =>
                FarmPlan.At(column, row) == FarmPlan.Wall && (FarmBuilding.IsWall(column, row - 1) || FarmBuilding.IsWall(column, row + 1)),
            WallWidth);
        foreach (var place in FarmPlan.Places(FarmPlan.Tree))
            solids.Add(Solid(place, new(0.7f, Height, 0.7f)));
        foreach (var place in FarmPlan.Places(FarmPlan.Hay))
            solids.Add(Solid(place, new(1.3f, Height, 1.1f)));
        foreach (var place in FarmPlan.Places(FarmPlan.Lamp))
            solids.Add(Solid(place, new(0.4f, Height, 0.4f)));
        return solids;
    }

    static SceneObject Ground()
    {
        var size = new Vector3(FarmPlan.Size.X, 1, FarmPlan.Size.Y);
        return new("Ground", new(size.X / 2, -0.5f, size.Z / 2)) { new BoxCollider { Size = size } };
    }

    // Squares in a row are one box: people get stuck at joints.
    static void AddRows(SceneObject solids, Func<int, int, bool> isSolid, float depth)
    {
        for (var row = 0; row < FarmPlan.Rows; row++)
        {
            foreach (var (from, to) in Runs(FarmPlan.Columns, column => isSolid(column, row)))
                solids.Add(Between(End(from, row, -1, 0), End(to, row, 1, 0), 0, depth));
        }
    }

    static void AddColumns(SceneObject solids, Func<int, int, bool> isSolid, float width)
    {
        for (var column = 0; column < FarmPlan.Columns; column++)
        {
            foreach (var (from, to) in Runs(FarmPlan.Rows, row => isSolid(column, row)))
                solids.Add(Between(End(column, to, 0, 1), End(column, from, 0, -1), width, 0));
        }
    }

    // A wall ends with the one that it meets: what sticks out there catches people who run along it.
    static Vector3 End(int column, int row, int east, int south)
    {
        var isCorner = FarmPlan.At(column, row) == FarmPlan.Wall && !FarmBuilding.IsWall(column + east, row + south);
        return FarmPlan.MiddleOf(column, row) + new Vector3(east, 0, -south) * (isCorner ? WallWidth : FarmPlan.Cell) / 2;
    }

    static IEnumerable<(int From, int To)> Runs(int count, Func<int, bool> isSolid)
    {
        for (var i = 0; i < count; i++)
        {
            if (!isSolid(i))
                continue;
            var from = i;
            while (i + 1 < count && isSolid(i + 1))
                i++;
            yield return (from, i);
        }
    }

    static SceneObject Between(Vector3 from, Vector3 to, float width, float depth) =>
        Solid((from + to) / 2, to - from + new Vector3(width, Height, depth));

    static SceneObject Solid(Vector3 at, Vector3 size) =>
        new("Solid", at) { new BoxCollider { Size = size, Center = new(0, size.Y / 2, 0) } };
}
