namespace Fairground.Grovil;

/// <summary>A warm June morning.</summary>
static class Theme
{
    /// <summary>Counters lie in the sky and on the grass, and are read on both.</summary>
    public static readonly BoxLook Counter = new(Color.Hex(0x2B5C63, 0.92f), Color.Hex(0x1F4A4F, 0.92f))
    {
        Radius = 999,
        Border = 4,
        BorderColor = Color.Hex(0xFFFFFF, 0.85f),
        Shadow = 10,
    };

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
