namespace Fairground.Grovil;

/// <summary>A warm June morning.</summary>
static class Theme
{
    public static UiLook Look => new()
    {
        Accent = Color.Hex(0xFF9426),
        Active = Color.Hex(0x62C24A),
        Ink = Color.Hex(0x5B3A2B),
        Deep = Color.Hex(0x2F6B4F),
        Paper = Color.Hex(0xFFF1D2),
        Top = Color.Hex(0x6CC8FF),
        Bottom = Color.Hex(0x8FD653),
    };
}
