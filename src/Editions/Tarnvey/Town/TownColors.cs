namespace Fairground.Tarnvey;

/// <summary>What the town is made of. Pure colours are left to those who live in it.</summary>
static class TownColors
{
    public static readonly Color
        Wood = Color.Hex(0xA9713F), DarkWood = Color.Hex(0x7A4A2C), Iron = Color.Hex(0x4A5068), Cloth = Color.Hex(0xF7EBD0),
        Sack = Color.Hex(0xE9D3A2), Brick = Color.Hex(0xD9A878), Pane = Color.Hex(0x35506E), Glint = Color.Hex(0x7FB2CF),
        Brass = Color.Hex(0xF2C14A);

    /// <summary>Of flags, awnings and cloths, by the side that holds that half of the town.</summary>
    public static Color Flag(int team) => Color.Hex(team == 0 ? 0x9DB23Au : 0xD9583Cu);
}
