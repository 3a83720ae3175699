using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// The town from above, north at the top. Each letter is a square of three metres: whoever moves one moves the thing, what
/// one bumps into and where one can walk. Written down is the west half. The east half is the same, turned about the middle,
/// so that neither side has the better ground.
/// </summary>
static class TownPlan
{
    public const float Cell = 3;

    public const char
        Canyon = '#', LowHouse = 'h', HighHouse = 'H', Tower = 'T', Ramp = '/', Post = 'p', Start = 's', Wall = 'w', Crate = 'c',
        Crates = 'C', Barrels = 'b', Rock = 'r', Cactus = 'x', Well = 'o', Pickup = 'i', Sand = '.';

    static readonly string[] west = """
        ###############
        #####.r.x..r###
        #TT//..p.......
        #TT.......p....
        #sp....hhh...x.
        #x.hh..hhh..w..
        #..hh..hhh.i...
        #s....p..C.....
        #s..p..b......o
        #s..c.p....b.w.
        #..HHH...hh....
        #x.HHH...hh..p.
        #..HHH...hh....
        #sp.......p....
        #xr..p.i.....w.
        ####.r..c..x###
        ###############
        """.Split('\n');

    public static int Columns => 2 * west[0].Length;

    public static int Rows => west.Length;

    /// <summary>In metres, to the east and to the north. Its middle is the middle of the world.</summary>
    public static Vector2 Size => new(Columns * Cell, Rows * Cell);

    /// <summary>All around there is rock.</summary>
    public static char At(int column, int row)
    {
        if (column < 0 || row < 0 || column >= Columns || row >= Rows)
            return Canyon;
        return column < Columns / 2 ? west[row][column] : west[Rows - 1 - row][Columns - 1 - column];
    }

    public static char At(TownSquare square) => At(square.Column, square.Row);

    public static char At(Vector2 place) =>
        At((int)MathF.Floor(place.X / Cell + Columns / 2f), (int)MathF.Floor(Rows / 2f - place.Y / Cell));

    public static IEnumerable<TownSquare> Squares(char what)
    {
        for (var row = 0; row < Rows; row++)
        {
            for (var column = 0; column < Columns; column++)
            {
                if (At(column, row) == what)
                    yield return new(column, row);
            }
        }
    }

    /// <summary>Rectangles of neighbouring squares with the same letter: a house, or a stretch of rock.</summary>
    public static IEnumerable<TownBlock> Blocks(char what)
    {
        var taken = new HashSet<TownSquare>();
        foreach (var first in Squares(what))
        {
            if (taken.Contains(first))
                continue;
            var (right, bottom) = (first.Column, first.Row);
            while (IsFree(right + 1, first.Row))
                right++;
            while (Enumerable.Range(first.Column, right - first.Column + 1).All(column => IsFree(column, bottom + 1)))
                bottom++;
            var block = new TownBlock(first, new(right, bottom));
            taken.UnionWith(block.Squares);
            yield return block;
        }

        bool IsFree(int column, int row) => column < Columns && row < Rows && At(column, row) == what && !taken.Contains(new(column, row));
    }
}
