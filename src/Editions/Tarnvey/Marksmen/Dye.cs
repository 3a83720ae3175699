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
        [Dye.Leather] = 0x5A3526, [Dye.Pack] = 0xB98350, [Dye.Blanket] = 0xEAD9AC, [Dye.Glove] = 0x8A5A34, [Dye.White] = 0xFFFFFF,
    };

    static readonly uint[] skins = [0xF3C6A0, 0xC98A5E, 0x8E5B3C];

    static readonly List<Texture>[] strips =
        [.. skins.Select(skin => sides.Select(side => Strip(side, skin)).ToList())];

    /// <summary>One strip for each side, for somebody with one of three skins.</summary>
    public static List<Texture> Of(int person) => strips[person % skins.Length];

    static Texture Strip(Dictionary<Dye, uint> side, uint skin)
    {
        var strip = new Texture(Enum.GetValues<Dye>().Length * PixelsOfADye, PixelsOfADye);
        for (var x = 0; x < strip.Width; x++)
        {
            var dye = (Dye)(x / PixelsOfADye);
            var color = dye == Dye.Skin ? skin : side.TryGetValue(dye, out var own) ? own : common[dye];
            for (var y = 0; y < strip.Height; y++)
                BitConverter.TryWriteBytes(strip.Pixels[((y * strip.Width + x) * 4)..], Color.Hex(color).ToBytes());
        }
        return strip;
    }
}
