namespace Fairground.Valdren;

/// <summary>Islands at dawn.</summary>
static class Theme
{
    public static UiLook Look => new()
    {
        Accent = Color.Hex(0xFF9A4D),
        Active = Color.Hex(0x5BC07A),
        Ink = Color.Hex(0x3A3358),
        Deep = Color.Hex(0x5A4B8A),
        Paper = Color.Hex(0xFFF3E6),
        Top = Color.Hex(0xF9B9A0),
        Bottom = Color.Hex(0x8C7FD0),
    };
}
