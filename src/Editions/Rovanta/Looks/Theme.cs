namespace Fairground.Rovanta;

/// <summary>The open road at noon.</summary>
static class Theme
{
    public static UiLook Look => new()
    {
        Accent = Color.Hex(0xFFC02E),
        Active = Color.Hex(0x45B96B),
        Ink = Color.Hex(0x2B3A4A),
        Deep = Color.Hex(0x23586E),
        Paper = Color.Hex(0xFFF8EA),
        Top = Color.Hex(0x8AD4FF),
        Bottom = Color.Hex(0xE7D9A8),
    };
}
