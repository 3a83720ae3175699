namespace Fairground.Rookmere;

/// <summary>Who belongs to whom, at a glance: rings, names, bullets and arrows have the colour of the team.</summary>
static class TeamColors
{
    /// <summary>Teams below 0 belong to no player.</summary>
    public const int Nobody = -1, Police = -2, Gang = -3, Guard = -4;

    public static readonly Color Own = Theme.Pink;

    static readonly uint[] rivals =
    [
        0xFF8A1E, 0x2E8BFF, 0x8E4DFF, 0x1EB85A, 0xE8303A, 0x14B8C4, 0xE0B000, 0xB0622E, 0x7C8AA8,
    ];

    static readonly Color
        nobody = Color.Hex(0xB8B4C8), police = Color.Hex(0x3A6BFF), gang = Color.Hex(0x8A2BD8), guard = Color.Hex(0x3E8C5A);

    /// <summary>The player's first, as its team is 0.</summary>
    public static Color[] All => [Own, .. rivals.Select(color => Color.Hex(color))];

    public static IReadOnlyList<uint> Rivals => rivals;

    /// <summary>Null for whoever plays.</summary>
    public static Color? OfNobody(int team) => team switch
    {
        Nobody => nobody,
        Police => police,
        Gang => gang,
        Guard => guard,
        _ => null,
    };
}
