namespace Fairground.Rovanta;

/// <summary>
/// The colours that a country gives to the road and all beside it. Meshes name them by their place on a strip of colour,
/// so that another country is another texture on the one material that they share.
/// </summary>
enum Hue
{
    Ground, GroundDark, Verge, Road, Line, Kerb, Rock, RockDark, Leaf, LeafLight, Trunk, Wall, WallDark, Roof, Accent, Cream, Water, Foam,
    Hill, HillFar, Glass, Ink, Cloud, Steel,
}

/// <summary>Where a road leads through.</summary>
/// <param name="Haze">What the land fades into, far away. The sky rises out of it.</param>
/// <param name="Strip">All hues, side by side.</param>
sealed record Country(string Name, Color Haze, Texture Strip);

/// <summary>Every few levels the road comes into the next one.</summary>
static class Countries
{
    public const int Coast = 0;
    public const int Desert = 1;
    public const int Alps = 2;

    const int PixelsOfAHue = 4;

    /// <summary>Above every haze.</summary>
    public static readonly Color Sky = Color.Hex(0x48A0EC);

    static readonly string[] names = ["coast", "desert", "alps", "orchard", "winter"];

    static readonly uint[] hazes = [0xDDF4FF, 0xFFE7C6, 0xE6F3FF, 0xFFF0D2, 0xF3F8FF];

    // Ground is calm, walls are pale, roofs a strong step darker. Pure colours are for what moves.
    static readonly Dictionary<Hue, uint[]> hues = new()
    {
        [Hue.Ground] = [0xA4DD7E, 0xF4BE7C, 0x8AD267, 0xE9C25E, 0xF1F6FF],
        [Hue.GroundDark] = [0x86CB6B, 0xE8A563, 0x6FBF56, 0xDBAA48, 0xDCE8FA],
        [Hue.Verge] = [0xF8E3B0, 0xFAD9A2, 0xC8E58B, 0xF6DE94, 0xD3E2F6],
        [Hue.Road] = [0x6E7698, 0x7A6D8A, 0x6A7294, 0x746E8E, 0x66709A],
        [Hue.Line] = [0xFFFDF0, 0xFFF8E4, 0xFFFDF0, 0xFFFDF0, 0xFFFFFF],
        [Hue.Kerb] = [0xFFF6DF, 0xFFE9C4, 0xF3EEDC, 0xFFF3DC, 0xE6EEFB],
        [Hue.Rock] = [0xF0DCB8, 0xE0733F, 0xC2C9DA, 0xC9B5A0, 0xB4C2DE],
        [Hue.RockDark] = [0xCDAF8C, 0xB94F35, 0x97A0BA, 0xA58E80, 0x8E9EC4],
        [Hue.Leaf] = [0x36A866, 0x3F9C6B, 0x2B8F5E, 0xD4542F, 0x2E8C86],
        [Hue.LeafLight] = [0x7FD46A, 0x7CC46B, 0x4FB56B, 0xF2913A, 0xE3F4FA],
        [Hue.Trunk] = [0xB07A50, 0x9A5B3C, 0x8A5A3C, 0x8A5A3C, 0x7E5A50],
        [Hue.Wall] = [0xFFF4E2, 0xFBE6C8, 0xFFF1DA, 0xFFF1DA, 0xFFE9CE],
        [Hue.WallDark] = [0x8FD3E8, 0xE7A46C, 0xA56A44, 0x9C5B45, 0xA65B4B],
        [Hue.Roof] = [0xF4705E, 0x2FA79C, 0xC4473F, 0x3E7FA8, 0xE9F2FF],
        [Hue.Accent] = [0xFF8A5C, 0xF25C54, 0xFFC93C, 0xC63F4E, 0xF0504E],
        [Hue.Cream] = [0xFFFFFF, 0xFFFFFF, 0xFFFFFF, 0xFFFFFF, 0xFFFFFF],
        [Hue.Water] = [0x2FBFE0, 0x3FC1C9, 0x55B9EA, 0x55B9EA, 0x8CCBEF],
        [Hue.Foam] = [0xE6FBFF, 0xFFE9C4, 0xF2FBFF, 0xF2FBFF, 0xFFFFFF],
        [Hue.Hill] = [0x7CCB86, 0xE8854E, 0x5FB765, 0xDDA24A, 0xDDE9FA],
        [Hue.HillFar] = [0x8CC4C8, 0xD9805C, 0x8FA9D6, 0xB99AB8, 0x9FB8E4],
        [Hue.Glass] = [0x4E93C8, 0x4A86B8, 0x4E93C8, 0x4E93C8, 0xFFD37A],
        [Hue.Ink] = [0x2A2347, 0x2A2347, 0x2A2347, 0x2A2347, 0x2A2347],
        [Hue.Cloud] = [0xFFFFFF, 0xFFF7EA, 0xFFFFFF, 0xFFF8EC, 0xFFFFFF],
        [Hue.Steel] = [0xC9D2E6, 0xD8CFD6, 0xC9D2E6, 0xD4CFDC, 0xC3CEE8],
    };

    /// <summary>In the order of the journey.</summary>
    public static IReadOnlyList<Country> All { get; } =
        [.. names.Select((name, number) => new Country(name, Color.Hex(hazes[number]), StripOf(number)))];

    static Texture StripOf(int country)
    {
        var strip = new Texture(hues.Count * PixelsOfAHue, PixelsOfAHue);
        for (var x = 0; x < strip.Width; x++)
        {
            var color = BitConverter.GetBytes(Color.Hex(hues[(Hue)(x / PixelsOfAHue)][country]).ToBytes());
            for (var y = 0; y < strip.Height; y++)
                color.CopyTo(strip.Pixels[((y * strip.Width + x) * 4)..]);
        }
        return strip;
    }
}
