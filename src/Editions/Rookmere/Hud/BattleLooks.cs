/*
 * Holds the box and text styles that HudCards and ItemContextPlayer draw with. Each property
 * builds a new look whenever it is read.
 */
namespace Fairground.Rookmere;

/// <summary>What lies right on the street, so that one sees it before any colour.</summary>
static class BattleLooks
{
    public static BoxLook Track => new(Color.Hex(0x3A3356)) { Radius = 9, Border = 4, BorderColor = Color.Hex(0x221A3C) };

    public static BoxLook Armor => new(Color.Hex(0x6FC0FF), Color.Hex(0x3A8BFF)) { Radius = 5 };

    public static TextLook Inked =>
        new() { Outline = 4.5f, OutlineColor = Color.Hex(0x221A3C), ShadowDrop = 2, ShadowColor = Color.Hex(0x221A3C) };

    public static TextLook Thin => new() { Outline = 2.2f, OutlineColor = Color.Hex(0x221A3C) };

    public static BoxLook Card => Theme.Plate with { Radius = 40 };

    /// <summary>
    /// ItemContextPlayer calls this again with each change of a bar, because the colour depends on
    /// how full it is.
    /// </summary>
    public static BoxLook Fill(Color color) => new(color.Lighter(0.2f), color) { Radius = 6 };
}
