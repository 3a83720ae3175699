namespace Fairground.Quiblo;

/// <summary>The hand of all games in this game's colours: clean, light and a little wet.</summary>
static class Theme
{
    static readonly Color ink = Color.Hex(0x3C4A7A);

    /// <summary>For words that stand on the sky alone.</summary>
    static readonly TextLook onSky = new()
    {
        Outline = 7,
        OutlineColor = Color.White,
        ShadowDrop = 5,
        ShadowBlur = 5,
        ShadowColor = ink.WithAlpha(0.35f),
    };

    public static UiLook Interface => new()
    {
        Accent = Mood.Of(0).Paint,
        Active = Color.Hex(0x4B9BFF),
        Ink = ink,
        Deep = Color.Hex(0x35437A),
        Paper = Color.Hex(0xF3F8FF),
        Top = Mood.Of(0).SkyTop,
        Bottom = Mood.Of(0).SkyBottom,
        // A veil of light: each mood keeps its own colour.
        Shade = Color.White.WithAlpha(0.2f),
        Open = new UiSurface(null, ink, onSky),
    };

    /// <summary>The name of the game, each letter from another pot.</summary>
    public static string Name => string.Concat("Quiblo".Select((letter, i) => $"<color={Pots[i]}>{letter}</color>"));

    static string[] Pots => ["#FF6A4D", "#FFA91F", "#2FB457", "#18B8C6", "#3E8BFF", "#9A5CF5"];
}
