namespace Fairground.Grovil;

/// <summary>A warm June morning.</summary>
static class Theme
{
    static readonly Color plum = Color.Hex(0x3B2A50);

    /// <summary>For numbers and words on whatever has a colour.</summary>
    public static TextLook Letters { get; } = new() { Outline = 4, OutlineColor = plum, ShadowDrop = 2.5f, ShadowColor = plum };

    public static UiLook Look { get; } = MakeLook();

    /// <summary>Of what can be had now. The accent is for the one thing to do next.</summary>
    public static UiSurface Yes { get; } = new(Look.Raised(Look.Active), Color.White, Letters);

    /// <summary>Of what can be had, and had better not be.</summary>
    public static UiSurface Doubtful { get; } = new(Look.Raised(Color.Hex(0xB9A88C)), Color.White, Letters);

    /// <summary>Words about a loss.</summary>
    public static Color Warning { get; } = Color.Hex(0xC7362B);

    static UiLook MakeLook()
    {
        var colors = new UiLook
        {
            Accent = Color.Hex(0xFF9426),
            Active = Color.Hex(0x62C24A),
            Ink = Color.Hex(0x5B3A2B),
            Deep = Color.Hex(0x2B5C63),
            Paper = Color.Hex(0xFFF0CE),
            Top = Color.Hex(0x6CC8FF),
            Bottom = Color.Hex(0x8FD653),
        };
        return colors with
        {
            Open = new(null, Color.White, Letters),
            Panel = colors.Panel with { Box = colors.Panel.Box! with { LipColor = Color.Hex(0xD9A96A) } },
            Main = new(colors.Raised(colors.Accent), Color.White, Letters),
            Close = new(colors.Raised(Color.Hex(0xFF6B5E)), Color.White, Letters),
            Button = new(colors.Raised(Color.Hex(0xFFF6E2)), colors.Ink),
            Sunken = colors.Sunken with { Lettering = Letters },
        };
    }
}
