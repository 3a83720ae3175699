using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Where one can walk, and the shortest way there. A level is looked at once, from above: its places to stand are joined
/// into rooms, and a search goes from room to room. Floors may lie over each other.
/// </summary>
public sealed partial class Ground
{
    /// <summary>Whoever stands beside the ground, or asks for a place beside it, means one this near.</summary>
    const float Reach = 8;

    readonly Vector3 corner;
    readonly float cell;
    readonly float radius;
    readonly float height;
    readonly float step;
    readonly int columns;
    readonly int rows;

    /// <summary>Goes up with each change: routes from before are void.</summary>
    int edition;

    Ground(Bounds area, float cell, float radius, float height, float step)
    {
        (corner, this.cell, this.radius, this.height, this.step) = (area.Min, cell, radius, height, step);
        (columns, rows) = ((int)(area.Size.X / cell), (int)(area.Size.Z / cell));
        firsts = new int[columns * rows + 1];
    }

    /// <summary>
    /// Looks at a level as it stands. What is switched off, lets things through or is on other layers is no hindrance, such as
    /// doors that walkers open.
    /// </summary>
    /// <param name="cell">Metres between two places. Gaps have to be this much wider than who goes through.</param>
    /// <param name="radius">Of the widest walker, or he scrapes along corners.</param>
    /// <param name="height">Of the highest walker.</param>
    /// <param name="step">The highest that he can climb. A stair may not rise more within a cell.</param>
    public static Ground Build(Bounds area, float cell, float radius, float height, float step, LayerMask layers = default)
    {
        var ground = new Ground(area, cell, radius, height, step);
        ground.FindPlaces(area, layers);
        ground.Link();
        ground.MakeRooms();
        return ground;
    }

    /// <summary>
    /// Writes the corners of the shortest way, the start being the first, as many as there is room for. Answers how many: 0
    /// when no way leads there.
    /// </summary>
    /// <param name="route">The walker's own.</param>
    public int Find(Vector3 from, Vector3 to, Route route, Span<Vector3> corners)
    {
        var start = from;
        var (here, there) = Join(ref start, ref to);
        if (there < 0 || corners.IsEmpty || (!IsOn(route, here, there) && !Search(here, there, start, to, route)))
            return 0;
        // People are pushed a little beyond the ground all the time. Whoever is farther off has to get back to it first.
        if (Flat(start - from).LengthSquared() < 2 * cell * cell)
            return Pull(from, to, route, corners);
        corners[0] = from;
        return 1 + Pull(start, to, route, corners[1..]);
    }

    /// <summary>The nearest place to stand on.</summary>
    public bool Nearest(Vector3 at, float reach, out Vector3 place)
    {
        var nearest = PlaceNear(at, reach, -1);
        place = nearest < 0 ? at : PositionOf(nearest);
        return nearest >= 0;
    }

    /// <summary>
    /// Something stands in the way, or with false no longer does: a wreck, a fallen wall, the open leaf of a door. What was
    /// blocked twice has to be freed twice.
    /// </summary>
    public void Block(Bounds thing, bool isBlocked)
    {
        changed.Clear();
        var (fromX, fromZ) = ColumnOf(thing.Min - new Vector3(radius));
        var (toX, toZ) = ColumnOf(thing.Max + new Vector3(radius));
        for (var z = Math.Max(fromZ, 0); z <= Math.Min(toZ, rows - 1); z++)
        {
            for (var x = Math.Max(fromX, 0); x <= Math.Min(toX, columns - 1); x++)
                BlockColumn(z * columns + x, thing, isBlocked ? 1 : -1);
        }
        if (changed.Count > 0)
            RemakeRooms();
    }

    void BlockColumn(int column, Bounds thing, int by)
    {
        for (var place = firsts[column]; place < firsts[column + 1]; place++)
        {
            var at = PositionOf(place);
            if (at.Y + height < thing.Min.Y || at.Y + step > thing.Max.Y)
                continue;
            var nearest = Vector3.Clamp(at, thing.Min, thing.Max);
            if (Flat(nearest - at).LengthSquared() >= radius * radius)
                continue;
            var blocks = Math.Max(hindrances[place] + by, 0);
            if (blocks > 0 != hindrances[place] > 0)
                changed.Add(place);
            hindrances[place] = (byte)Math.Min(blocks, byte.MaxValue);
        }
    }

    static Vector2 Flat(Vector3 way) => new(way.X, way.Z);

    (int X, int Z) ColumnOf(Vector3 at)
    {
        return (NumberOf(at.X - corner.X), NumberOf(at.Z - corner.Z));

        // Farther off nobody counts the columns between, and their numbers have an end.
        int NumberOf(float way) => (int)Math.Clamp(MathF.Floor(way / cell), -1e6f, 1e6f);
    }
}
