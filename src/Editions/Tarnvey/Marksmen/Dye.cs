namespace Fairground.Tarnvey;

/// <summary>
/// What a figure is coloured with. Its meshes name dyes by their place on a strip of colour, so that another side, or another
/// outfit, is another strip on the same shapes.
/// </summary>
enum Dye
{
    Skin, Jacket, Trim, Hat, Band, Trousers, Leather, Pack, Blanket, Glove, White,
}

/// <summary>Strips of dyes.</summary>
static class Dyes
{
    const int PixelsOfADye = 4;

    /// <summary>Olive is the player's side, brick red the other.</summary>
    static readonly Dictionary<Dye, uint>[] sides =
    [
        new()
        {
            [Dye.Jacket] = 0x8DB01E, [Dye.Trim] = 0xCFE07E, [Dye.Hat] = 0xF7E8C2, [Dye.Band] = 0x7DAA1E, [Dye.Trousers] = 0x5B4A78,
        },
        new()
        {
            [Dye.Jacket] = 0xE2452C, [Dye.Trim] = 0xF5A184, [Dye.Hat] = 0x4A3140, [Dye.Band] = 0xE8502F, [Dye.Trousers] = 0x3F5577,
        },
    ];

    static readonly Dictionary<Dye, uint> common = new()
    {
        [Dye.Leather] = 0x5A3526,
        [Dye.Pack] = 0xB98350,
        [Dye.Blanket] = 0xEAD9AC,
        [Dye.Glove] = 0x8A5A34,
        [Dye.White] = 0xFFFFFF,
    };

    static readonly uint[] skins = [0xF3C6A0, 0xC98A5E, 0x8E5B3C];

    static readonly List<Texture>[] strips =
        [.. skins.Select(skin => sides.Select(side => Strip(side, skin)).ToList())];

    /// <summary>One strip for each side, for somebody with one of three skins.</summary>
    public static List<Texture> Of(int person) => strips[person % skins.Length];

    /// <summary>With some colours that are others than those of the player's side.</summary>
    public static Texture Strip(string name, Dictionary<Dye, uint> colors)
    {
        var strip = Strip(sides[0], skins[0], name);
        foreach (var (dye, color) in colors)
            Paint(strip, dye, color);
        return strip;
    }

    /// <summary>Whoever wears it from now on keeps his own skin.</summary>
    public static void Fit(Texture strip, int person)
    {
        Paint(strip, Dye.Skin, skins[person % skins.Length]);
        strip.Renew();
    }

    static Texture Strip(Dictionary<Dye, uint> side, uint skin, string name = "")
    {
        var strip = new Texture(Enum.GetValues<Dye>().Length * PixelsOfADye, PixelsOfADye) { Name = name };
        foreach (var dye in Enum.GetValues<Dye>())
            Paint(strip, dye, dye == Dye.Skin ? skin : side.TryGetValue(dye, out var own) ? own : common[dye]);
        return strip;
    }

    static void Paint(Texture strip, Dye dye, uint color)
    {
        for (var x = (int)dye * PixelsOfADye; x < ((int)dye + 1) * PixelsOfADye; x++)
        {
            for (var y = 0; y < strip.Height; y++)
                BitConverter.TryWriteBytes(strip.Pixels[((y * strip.Width + x) * 4)..], Color.Hex(color).ToBytes());
        }
    }
}
