namespace Fairground.Noxhall;

/// <summary>What the farm is made of. The ground is dark and cool, so that whoever walks on it stands out.</summary>
static class FarmColors
{
    public static readonly Color
        Grass = Color.Hex(0x6E8668), Soil = Color.Hex(0x6B5A4A), Road = Color.Hex(0xA8937C), Floor = Color.Hex(0xA47A55),
        Bank = Color.Hex(0x8A8468);

    public static readonly Color
        Wood = Color.Hex(0x9A6A48), Bark = Color.Hex(0x5B4038), Straw = Color.Hex(0xD9B25A), Iron = Color.Hex(0x77839E),
        Rust = Color.Hex(0xA8623E), Black = Color.Hex(0x2E3448), Brass = Color.Hex(0xE8B040), Red = Color.Hex(0xD8503C),
        Cream = Color.Hex(0xF4EBD6);
}
