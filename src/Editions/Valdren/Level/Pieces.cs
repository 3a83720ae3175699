namespace Fairground.Valdren;

/// <summary>
/// What stages are made of. Letters are those of <see cref="EnemyKinds"/>; c is a coin at the height of a hop, C one that
/// hangs where a good jump passes, M a mill. Coins teach without words.
/// </summary>
static class Pieces
{
    static readonly Piece start = new("Start", "    ", "0000");

    static readonly Piece[] all =
    [
        // The ground itself.
        new("Stroll",     "  c c  ",    "0000000"),
        new("Hole",       "  C    ",    "00.0000"),
        new("Step",       "  C    ",    "0011111"),
        new("Stairs",     " C C C ",    "0112233", 1),
        new("Down",       "  C C  ",    "2221100"),
        new("Holes",      "  C  C  ",   "00.00.00", 1),
        new("Cliff",      "   C   ",    "0002222", 2),
        new("Crumble",    "  ccc   ",   "00aaa000", 1),
        new("Ledge",      "  C    ",    "00.1111", 2),

        // The first stage has no time to lose. Nothing else stands for these.
        new("Gap",        " C  ",       "0.00", -1),
        new("Rise",       " C  ",       "0011", -1),
        new("Meet",       "   s ",      "00000", -1),

        // One thing to learn each.
        new("Grub",       "    s  ",    "0000000"),
        new("Grubs",      "   s ss ",   "00000000", 1),
        new("Thorn",      "    h  ",    "0000000", 1),
        new("Door",       "    d  ",    "0000000", 1),
        new("Zinger",     "    z  ",    "0000000", 1),
        new("Blade",      "    w   ",   "00000000", 2),
        new("Pike",       "    p   ",   "00000000", 2),
        new("Hatchet",    "     a  ",   "00000000", 2),
        new("Bomber",     "     b  ",   "00000000", 2),
        new("Lump",       "     B  ",   "00000000", 3),
        new("Fuse",       "      k ",   "00000000", 2),
        new("Pounder",    "    m   ",   "00000000", 3),
        new("Snapper",    "    j   ",   "00000000", 2),
        new("Knight",     "    K   ",   "00000000", 3),
        new("Keg",        "    sos ",   "00000000", 2),
        new("Mill",       "    M   ",   "00000000", 2),
        new("Chest",      "   $   ",    "0000000"),
        new("Smith",      "   W   ",    "0000000"),

        // Two things at once.
        new("HoleGrub",   "  C s   ",   "00.00000", 1),
        new("StepThorn",  "    h   ",   "00111111", 2),
        new("DoorThorn",  "   d  h  ",  "000000000", 2),
        new("ThornDoor",  "   h  d  ",  "000000000", 2),
        new("Bees",       "   z  z  ",  "000000000", 2),
        new("BeeHole",    "   z   ",    "000.000", 3),
        new("HatchetUp",  "     a  ",   "00011111", 3),
        new("BomberHole", "  C   b  ",  "00.000000", 3),
        new("Guard",      "   s d B  ", "0000000000", 4),
        new("Rush",       "    k k  ",  "000000000", 3),
    ];

    /// <summary>A whole stage: the named pieces between its start and its boss.</summary>
    /// <param name="swapPercent">How often another piece of the same hardness takes the place of a named one.</param>
    /// <param name="seed">Who dies finds the same stage again.</param>
    public static Course Join(string names, int boss, float swapPercent = 0, long seed = 0)
    {
        var pieces = names.Split(' ').Select((name, i) =>
        {
            var draw = Draw(seed * 100 + i);
            return draw % 100 < swapPercent ? Like(Of(name), draw / 100) : Of(name);
        });
        return new Course([start, .. pieces, Throne(boss)]);
    }

    static Piece Of(string name) =>
        Array.Find(all, piece => piece.Name == name) ?? throw new ArgumentException($"There is no piece '{name}'.");

    // Chests stay: they are the reward for the way to them.
    static Piece Like(Piece piece, int draw)
    {
        if (IsChest(piece))
            return piece;
        var alike = Array.FindAll(all, other => other.Hardness == piece.Hardness && !IsChest(other));
        return alike[draw % alike.Length];
    }

    static bool IsChest(Piece piece) => piece.Name is "Chest" or "Smith";

    static int Draw(long seed) => (int)((ulong)(seed + 1) * 0x9E3779B97F4A7C15 >> 40);

    /// <summary>A boss gives ground twice: each x is another place for him to stand.</summary>
    static Piece Throne(int boss) => new("Throne", $"        {boss}     x     x   ", new string('0', 24));
}
