using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// A town is a plan of blocks, north at the top, with streets between and around them. Crossings are named like the fields
/// of a chess board: c2 is the one at the north-west corner of the block in column c, row 2.
/// </summary>
/// <param name="Plan">A letter of <see cref="BlockKind"/> for each block.</param>
sealed record Town(string Name, string Plan)
{
    public const float BlockSize = 44, StreetWidth = 16, Pitch = BlockSize + StreetWidth;

    const string Scenes = "Scenes/Towns/";

    string[]? rows;

    /// <summary>The blocks before whose south side the player's own group begins.</summary>
    public string Starts { get; init; } = "";

    /// <summary>Between which two crossings the round of the money van lies: the north-west and the south-east one.</summary>
    public string Van { get; init; } = "";

    /// <summary>The same for each car of the road, two by two. The van waits for nobody: none of them uses its streets.</summary>
    public string Traffic { get; init; } = "";

    /// <summary>The crossings where the ring may close.</summary>
    public string Rings { get; init; } = "";

    /// <summary>The crossings through which fences lead from north to south: the doors of the lesson.</summary>
    public string Doors { get; init; } = "";

    /// <summary>What lies around it.</summary>
    public uint Land { get; init; } = 0x8FCF6E;

    /// <summary>What one sees there from the wall. Without it there are only trees.</summary>
    public Countryside? Countryside { get; init; }

    /// <summary>The sea begins behind its northern street.</summary>
    public bool IsHarbour { get; init; }

    /// <summary>The low wall around it.</summary>
    public uint Wall { get; init; } = 0xE8DCC6;

    public Color Sky { get; init; } = Color.Hex(0xBFE3F5);

    /// <summary>The template of its scene.</summary>
    public string Scene => Scenes + Name;

    public int Columns => Rows[0].Length;

    public Vector2 Size => new(Columns * Pitch + StreetWidth, Rows.Length * Pitch + StreetWidth);

    public IEnumerable<Block> Blocks
    {
        get
        {
            for (var row = 0; row < Rows.Length; row++)
            {
                for (var column = 0; column < Columns; column++)
                    yield return new Block((BlockKind)Rows[row][column], MiddleOf(column, row), row * Columns + column);
            }
        }
    }

    string[] Rows => rows ??=
    [
        .. Plan.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(row => row.Replace(" ", "")),
    ];

    /// <summary>The middles of some blocks, or the crossings at their north-west corners.</summary>
    public IEnumerable<Vector3> BlocksAt(string names) => Split(names).Select(name => MiddleOf(name[0] - 'a', name[1] - '1'));

    public IEnumerable<Vector3> Crossings(string names) => Split(names).Select(name => CrossingAt(name[0] - 'a', name[1] - '1'));

    public Vector3 CrossingAt(int column, int row) => MiddleOf(column, row) + new Vector3(-Pitch, 0, Pitch) / 2;

    /// <summary>Outside there is none.</summary>
    public BlockKind? KindAt(int column, int row) =>
        column >= 0 && row >= 0 && column < Columns && row < Rows.Length ? (BlockKind)Rows[row][column] : null;

    public int RowCount => Rows.Length;

    static string[] Split(string names) => names.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    Vector3 MiddleOf(int column, int row) => new((column - (Columns - 1) / 2f) * Pitch, 0, ((Rows.Length - 1) / 2f - row) * Pitch);
}

/// <param name="Seed">Equal kinds look different in different places, and the same in each match.</param>
readonly record struct Block(BlockKind Kind, Vector3 Middle, int Seed);

/// <summary>What stands on a block, and so what lies there: by this one learns where to run.</summary>
enum BlockKind
{
    Houses = 'H',
    Shops = 'S',
    Tower = 'T',
    Market = 'M',
    Square = 'Q',
    Park = 'P',

    /// <summary>With two cash machines.</summary>
    Bank = 'B',

    Police = 'C',
    GangYard = 'G',
    CarPark = 'K',
    Landmark = 'L',

    /// <summary>Deadly.</summary>
    Water = '~',
}
