namespace Fairground.Fusemark;

/// <summary>A harbour on a bright morning.</summary>
static class Theme
{
    public static UiLook Look => new()
    {
        Accent = Color.Hex(0xFFB02E),
        Active = Color.Hex(0x3FBF7F),
        Ink = Color.Hex(0x27425E),
        Deep = Color.Hex(0x155E8A),
        Paper = Color.Hex(0xFFF6E3),
        Top = Color.Hex(0x7FD3FF),
        Bottom = Color.Hex(0x2FA4D8),
    };
}
