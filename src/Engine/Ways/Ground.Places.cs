using System.Numerics;

namespace Fairground.Engine;

// The places to stand, a grid of them: each knows its neighbours, so that floors never mix.
public sealed partial class Ground
{
    const int East = 0, North = 1, West = 2, South = 3;

    /// <summary>The first place of each column of the grid, and the number of all.</summary>
    readonly int[] firsts;
    float[] heights = [];
    int[] columnsOf = [];

    /// <summary>Four for each place; -1 where one can't go on.</summary>
    int[] links = [];

    /// <summary>How many things stand on a place.</summary>
    byte[] hindrances = [];

    void FindPlaces(Bounds area, LayerMask layers)
    {
        const float steepest = 0.7f, gap = 0.05f;
        List<Hit> hits = [];
        List<Collider> near = [];
        List<float> found = [];
        List<int> foundIn = [];
        var body = Probe.Capsule(radius, height - step);
        // Who is wider than high stands no deeper for that.
        var middle = (step + gap + MathF.Max((height - step) / 2, radius)) * Vector3.UnitY;
        var tops = new float[columns * rows];
        for (var column = 0; column < columns * rows; column++)
        {
            (firsts[column], tops[column]) = (found.Count, float.NegativeInfinity);
            var at = Middle(column) with { Y = area.Max.Y };
            Physics.Ray(at, -Vector3.UnitY, hits, area.Size.Y, layers);
            var ceiling = float.PositiveInfinity;
            foreach (var hit in hits)
            {
                if (hit.Collider.IsTrigger)
                    continue;
                tops[column] = MathF.Max(tops[column], hit.Point.Y);
                // Who stands on the lower floor would have his head in the upper one.
                var hasRoom = ceiling - hit.Point.Y >= height;
                ceiling = hit.Point.Y;
                if (!hasRoom || hit.Normal.Y < steepest)
                    continue;
                Physics.Overlaps(body, hit.Point + middle, near, layers);
                if (near.Exists(static collider => !collider.IsTrigger))
                    continue;
                found.Add(hit.Point.Y);
                foundIn.Add(column);
            }
        }
        firsts[^1] = found.Count;
        (heights, columnsOf, hindrances) = ([.. found], [.. foundIn], new byte[found.Count]);
        KeepFromEdges(tops);
    }

    /// <summary>Nobody walks where a push would send him down, into water or off a roof.</summary>
    void KeepFromEdges(float[] tops)
    {
        for (var place = 0; place < heights.Length; place++)
        {
            var (x, z) = (columnsOf[place] % columns, columnsOf[place] / columns);
            for (var side = 0; side < 4; side++)
            {
                var (nextX, nextZ) = (x + (int)Direction(side).X, z + (int)Direction(side).Z);
                if (nextX >= 0 && nextZ >= 0 && nextX < columns && nextZ < rows && tops[nextZ * columns + nextX] < heights[place] - step)
                    hindrances[place] = 1;
            }
        }
    }

    void Link()
    {
        links = new int[heights.Length * 4];
        for (var place = 0; place < heights.Length; place++)
        {
            var (column, x) = (columnsOf[place], columnsOf[place] % columns);
            links[place * 4 + East] = x + 1 < columns ? Neighbour(column + 1, heights[place]) : -1;
            links[place * 4 + North] = column + columns < columns * rows ? Neighbour(column + columns, heights[place]) : -1;
            links[place * 4 + West] = x > 0 ? Neighbour(column - 1, heights[place]) : -1;
            links[place * 4 + South] = column >= columns ? Neighbour(column - columns, heights[place]) : -1;
        }
        // Where one can go he can come back.
        for (var link = 0; link < links.Length; link++)
        {
            if (links[link] >= 0 && links[links[link] * 4 + Back(link % 4)] != link / 4)
                links[link] = -1;
        }
    }

    static int Back(int side) => side ^ 2;

    int Neighbour(int column, float y)
    {
        const float rounding = 0.001f;
        var (nearest, least) = (-1, step + rounding);
        for (var place = firsts[column]; place < firsts[column + 1]; place++)
        {
            var apart = MathF.Abs(heights[place] - y);
            if (apart < least)
                (nearest, least) = (place, apart);
        }
        return nearest;
    }

    Vector3 Middle(int column) => corner + new Vector3((column % columns + 0.5f) * cell, 0, (column / columns + 0.5f) * cell);

    Vector3 PositionOf(int place) => Middle(columnsOf[place]) with { Y = heights[place] };

    /// <summary>In rings around a point, however high that is. -1 for an island means any.</summary>
    int PlaceNear(Vector3 at, float reach, int island)
    {
        var (middleX, middleZ) = ColumnOf(at);
        var (nearest, least) = (-1, float.PositiveInfinity);
        for (var ring = 0; (ring - 1) * cell <= reach && (ring < 2 || (ring - 1) * (ring - 1) * cell * cell <= least); ring++)
        {
            for (var x = middleX - ring; x <= middleX + ring; x++)
            {
                // Between its first and last column a ring has only its two ends.
                var gap = Math.Abs(x - middleX) == ring ? 1 : 2 * ring;
                for (var z = middleZ - ring; z <= middleZ + ring; z += gap)
                {
                    if (x >= 0 && z >= 0 && x < columns && z < rows && Flat(Middle(z * columns + x) - at).LengthSquared() < reach * reach)
                        Compare(z * columns + x, at, island, ref nearest, ref least);
                }
            }
        }
        return nearest;
    }

    void Compare(int column, Vector3 at, int island, ref int nearest, ref float least)
    {
        // People mean the floor that they are on.
        const float floors = 4;
        for (var place = firsts[column]; place < firsts[column + 1]; place++)
        {
            if (roomsOf[place] < 0 || (island >= 0 && rooms[roomsOf[place]].Island != island))
                continue;
            var way = PositionOf(place) - at;
            way.Y *= floors;
            if (way.LengthSquared() < least)
                (nearest, least) = (place, way.LengthSquared());
        }
    }
}
