/*
 * Holds the farm as a drawing in text and translates between its squares and the world. Rows count
 * from the north down while Z grows to the north, so CellOf and MiddleOf both turn the row round
 * and must be changed together. Cells and Places search the drawing for a letter, and Dice gives a
 * square its repeatable chance. Nothing here changes after loading, so the order of calls doesn't
 * matter.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// The farm, north at the top. Each letter is a square of one and a half metres: whoever moves one moves the thing, what one
/// bumps into and where one can walk.
/// </summary>
static class FarmPlan
{
    /// <summary>
    /// Moving this scales the places but not everything that stands on them: fence rails are 1.5
    /// long and floor boards 0.5 apart in plain numbers.
    /// </summary>
    public const float Cell = 1.5f;

    /// <summary>
    /// One square holds one letter, so a letter also says what lies below the thing: the meadow
    /// lays boards under a door or the main switch and grows grass under a tree.
    /// </summary>
    public const char
        Forest = 'T', Tree = 'o', Fence = 'f', Wall = 'W', Door = 'D', Floor = '_', Hay = 'h', Corn = 'c', Water = '~', Jetty = '=',
        Road = ':', Meadow = '.', Lamp = 'L', Generator = 'G', MainSwitch = 'M', Cage = 'K', Propeller = 'P', Boat = 'B', Gate = 'X',
        Survivor = 's', Hunter = 'm';

    /// <summary>
    /// Rows must be equally long, as Columns measures just the first: a shorter one would be read
    /// past its end, and what is longer would be ignored. The lines have to end in a bare line
    /// feed, or the carriage return would count as a column.
    /// </summary>
    static readonly string[] rows = """
        TTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTT
        TTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTT
        TT............fffffffXXfffffff................................TT
        TT...................::............o.....................~....TT
        TT..................L::.......o..s.....cccccccc...G....~~~~...TT
        TT...ccccccc.ccccccc.::................cccccccc.......~~~~~~~~TT
        TT...ccccccc.ccccccc.::.o..o........o..cccccccc....~~~~~~~~~~~~T
        TT...ccccccc.ccccccc.::......h.........cccccccc...~~~~~~~~~~~~~~
        TT..Pccccccc.ccccccc.::................cccccccc...~~~~~~~~~~~~~~
        TT...ccccccc.ccccccc.::..WWWWWWWWWWWWW.cccccccc...~~~~~~~~~~~~~~
        TT...ccccc.L...ccccc.::..W_____W_____W............~~~~~~~~~~~~~~
        TT..........G........::..W_____W___M_W...h........~~~~~~~~~~~~~~
        TT...................::..D_____D_____W.......=...~~~~~~~~~~~~~~~
        TT...ccccc.....ccccc.::L.W_____W_____D.......======B~~~~~~~~~~~~
        TT...ccccccc.ccccccc.::..W_____W_____W...K..L=...~====~~~~~~~~~~
        TT...ccccccc.ccccccc.::..WWWDWWW_____W...........~~~~~~~~~~~~~~~
        TT...ccccccc.ccccccc.::..W_____W_____W...........~~~~~~~~~~~~~~~
        TT...ccccccc.ccccccc.::..W_____D_____W.....WWWWW..~~~~~~~~~~~~~~
        TT...ccccccc.ccccccc.::..W_____W_____W.....W___W...~~~~~~~~~~~~~
        TT...................::..W_____W_____W.....D_G_W...~~~~~~~~~~~~T
        TT............o....o.::..WWWDWWWWWDWWW.....W___W...~~~~~~~~~~~TT
        TT...o...............::....................WWDWW.....~~~~~~~~.TT
        TT......o............::.L........m........L...........~~.~~~..TT
        TT...............K...::.....o..........L......................TT
        TT..........o........:::::::::::::::::::::......o.............TT
        TT...................:::::::::::::::::::::.........P..........TT
        TT....K..............::...hh..........::...............o......TT
        TT................h..::...........h...::o.....................TT
        TT..........o....o...::...cccccccccc..::..WWWWWWWDWWWWWWW.....TT
        TT...................::...cccccccccc..::..W_____________W.o...TT
        TT...................::...cccccccccc..::..W_____________W.....TT
        TT.......L...h......L::...cccccccccc..::..W__hh_____hh__W.....TT
        TT........:::::::::::::...............::..W__h__________W.....TT
        TT........:::::::::::::.............o.::.LW_____________W...o.TT
        TT....................................::..D_____________WL....TT
        TT...h......................o....o....::..W_____________W.....TT
        TT......cccccccc.cccccccc.................W____hh____G__D...s.TT
        TT......cccccccc.cccccccc.................W_____________W.....TT
        TT......cccccccc.cccccccc.....o.........h.W_____________W.o...TT
        TT......cccccccc.cscccccc........L......h.WWWWWWWDWWWWWWW.....TT
        TT......cccccccc.cccccccc............K........................TT
        TT......cccccccc.cccccccc......G..............................TT
        TT......cccccccc.cccccccc...................o..............P..TT
        TT........................o.........................o.........TT
        TTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTT
        TTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTTT
        """.Split('\n');

    public static int Columns => rows[0].Length;

    public static int Rows => rows.Length;

    /// <summary>In metres, to the east and to the north of its south-western corner, where the world begins.</summary>
    public static Vector2 Size => new(Columns * Cell, Rows * Cell);

    /// <summary>All around there is forest.</summary>
    public static char At(int column, int row) =>
        column < 0 || row < 0 || column >= Columns || row >= Rows ? Forest : rows[row][column];

    public static char At(Vector3 place)
    {
        var (column, row) = CellOf(place);
        return At(column, row);
    }

    /// <summary>
    /// Floor, not a plain cast, keeps places beyond the western or northern edge outside: X = -0.3
    /// gives column -1, where a cast would give 0. With 46 rows, X = 3.75 and Z = 63.75 give column
    /// 2 and row 3. A place on a line between squares belongs to the eastern or southern one.
    /// </summary>
    public static (int Column, int Row) CellOf(Vector3 place) =>
        ((int)MathF.Floor(place.X / Cell), (int)MathF.Floor(Rows - place.Z / Cell));

    /// <summary>
    /// The way back from CellOf, on the ground: column 2 and row 3 of 46 give X = 2.5 * 1.5 = 3.75
    /// and Z = 42.5 * 1.5 = 63.75.
    /// </summary>
    public static Vector3 MiddleOf(int column, int row) => new((column + 0.5f) * Cell, 0, (Rows - row - 0.5f) * Cell);

    /// <summary>
    /// Goes from north to south and in each row from west to east, and searches again whenever it
    /// is enumerated. A letter that isn't on the plan gives an empty sequence.
    /// </summary>
    public static IEnumerable<(int Column, int Row)> Cells(char what)
    {
        for (var row = 0; row < Rows; row++)
        {
            for (var column = 0; column < Columns; column++)
            {
                if (rows[row][column] == what)
                    yield return (column, row);
            }
        }
    }

    public static IEnumerable<Vector3> Places(char what) => Cells(what).Select(cell => MiddleOf(cell.Column, cell.Row));

    /// <summary>Something that always looks the same in the same place, from 0 to 1.</summary>
    /// <param name="salt">Another one for each question.</param>
    public static float Dice(int column, int row, int salt = 0)
    {
        // The products overflow already at row 4 and are meant to wrap, so this needs unchecked
        // arithmetic. The same three numbers always end in the same bits; column, row and salt all
        // 0 give exactly 0.
        var number = (uint)(column * 374761393 + row * 668265263 + salt * 69069);
        number = (number ^ number >> 13) * 1274126177;
        // Keeps 16 bits, so both 0 and 1 can come out: whoever turns this into an index has to
        // expect the 1.
        return ((number ^ number >> 16) & 0xFFFF) / 65535f;
    }
}
