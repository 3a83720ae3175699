/*
 * Lists what the figures of the city can look like and turns a costume's name into a finished
 * model. PathOf and FinePathOf make a path from the name; a request for such a path ends in Model
 * or FineModel, which look the name up through Named and let the Costume build itself. The name is
 * thus the link between table and model, and it has to be unique across all three tables. Those
 * for sale and in uniform are written out, while townspeople are made by rule from a number.
 */
namespace Fairground.Rookmere;

/// <summary>Everybody in the city.</summary>
static class Costumes
{
    /// <summary>
    /// Constants, because the arguments of an attribute must be. The path methods and the templates
    /// both use them, so that the path asked for and the path answered change together.
    /// </summary>
    const string Folder = "Units/People/", FineFolder = "Units/People from near/";

    /// <summary>
    /// Those for sale. Place in the list and level that unlocks it are the same number; the higher, the more sticks out.
    /// </summary>
    public static readonly Costume[] ForSale =
    [
        new("Rook", 0xFF2F87, 0x2B3263),
        new("Townie", 0xF6F2FF, 0x6B7BB8, 0x8A5A3C),
        new("Skater", 0x2FC5B5, 0x39405E, 0xE0A040, Hat: (Hat.Beanie, 0xFF8A1E), Price: 300),
        new("Courier", 0xFFC52E, 0x4A4F6E, Hat: (Hat.Cap, 0xE8475B), Extra: (Extra.Bag, 0xE8475B), Price: 400),
        new("Baker", 0xFFF8EA, 0x8FA0C8, Skin: 0xE2A878, Hat: (Hat.Chef, 0xFFFFFF), Extra: (Extra.Apron, 0xF4A988), Price: 500),
        new("Sailor", 0xFFFFFF, 0x2E4FA8, 0xD98A3A, Hat: (Hat.Sailor, 0xFFFFFF), Extra: (Extra.Collar, 0x2E4FA8), Price: 700),
        new("Builder", 0xF08A24, 0x3B5B8C, Skin: 0xC98A5E, Hat: (Hat.Hard, 0xFFD43A), Vest: 0xC9F03A, Price: 900),
        new("Punk", 0x39334E, 0x2A2540, 0x55E06A, Hat: (Hat.Mohawk, 0x55E06A), Vest: 0x5A4B7A, Price: 1200),
        new("Jogger", 0x58B7F5, 0x1E2A52, 0xF0D070, Hat: (Hat.Bun, 0xF0D070), Price: 1500),
        new("Cowhand", 0xB5542E, 0x4C6FA8, Hat: (Hat.Cowboy, 0x9A6234), Vest: 0x7A4A2A, Price: 1800),
        new("Agent", 0x23263C, 0x23263C, Skin: 0x8A5A3C, Hat: (Hat.Fedora, 0x2E3350), Extra: (Extra.Tie, 0xE8303A), Price: 2200),
        new("Diva", 0xB03AE0, 0x5A1F8C, 0xFF8AC0, Hat: (Hat.Long, 0xFF8AC0), Extra: (Extra.Shades, 0xFFFFFF), Price: 2600),
        new("Woodsman", 0xD9383A, 0x3A4A6E, 0xA8582A, Hat: (Hat.Beanie, 0x3A6B45), Extra: (Extra.Beard, 0xA8582A), Price: 3000),
        new("Hood", 0x566078, 0x30364E, Hat: (Hat.Hood, 0x434C64), Extra: (Extra.Mask, 0x22283C), Price: 3500),
        new("Pirate", 0xF5E6C8, 0x7A2E38, 0x2A1E1A, Hat: (Hat.Pirate, 0x22202E), Vest: 0xA8303C,
            Extra: (Extra.Belts, 0xE0B040), Price: 4000),
        new("Kitten", 0xFFB3D4, 0xF0F0FF, 0xF0F0FF, Hat: (Hat.Cat, 0xF0F0FF), Extra: (Extra.Scarf, 0xFF5D90), Price: 4800),
        new("Ranger", 0x7C9A4A, 0x5B6B38, Skin: 0xC98A5E, Hat: (Hat.Cowboy, 0x6B7A3E), Extra: (Extra.Bag, 0x8A6234), Price: 5600),
        new("Boxer", 0xE2A878, 0xE8303A, 0x2A1E1A, 0xE2A878, Extra: (Extra.Belts, 0xFFD43A), Price: 6500),
        new("Diver", 0x1E8AA8, 0x14506B, Hat: (Hat.Helmet, 0xF0B030), Extra: (Extra.Bag, 0xF0B030), Price: 7500),
        new("Baron", 0x4B2A5E, 0x241A38, 0xE8E8F0, Hat: (Hat.TopHat, 0x2A1E3C), Extra: (Extra.Cape, 0xB02848), Price: 9000),
        new("Viking", 0x8C9AAE, 0x6B4A34, 0xF08A34, Hat: (Hat.Horns, 0xB9C3D0), Extra: (Extra.Beard, 0xF08A34), Price: 11000),
        new("Racer", 0xFFFFFF, 0xF0F0F8, Hat: (Hat.Helmet, 0xE8303A), Vest: 0xE8303A, Price: 13000),
        new("Hero", 0x2F6BFF, 0x1E3FA8, 0x22202E, Vest: 0xFFD43A, Extra: (Extra.Cape, 0xFF3A4A), Price: 16000),
        new("Angel", 0xFFFFFF, 0xF5EBD0, 0xFFE08A, Hat: (Hat.Halo, 0xFFE08A), Extra: (Extra.Wings, 0xFFFFFF), Price: 20000),
        new("King", 0xD02A4A, 0x6A1830, 0xE8E8F0, Hat: (Hat.Crown, 0xFFC52E), Extra: (Extra.Cape, 0x8A2BD8), Price: 25000),
    ];

    /// <summary>Known at a glance by their caps and vests. In the table of units they follow those for sale.</summary>
    public static readonly Costume[] Uniforms =
    [
        new("Officer", 0x2F56C8, 0x1D2C66, Hat: (Hat.Cap, 0x1D2C66), Vest: 0x203A8F),
        new("Sheriff", 0xC8A268, 0x6B5334, Hat: (Hat.Cowboy, 0x8A6B3E), Vest: 0x8A6B3E, Extra: (Extra.Belts, 0xFFD43A)),
        new("SWAT", 0x2B3348, 0x20263A, Hat: (Hat.Helmet, 0x3A4560), Vest: 0x151A2A, Extra: (Extra.Bag, 0x151A2A)),
        new("Guard", 0x3E8C5A, 0x2A4A3A, Hat: (Hat.Cap, 0x2A4A3A), Vest: 0xE0B040),
        new("Gangster", 0x3A3350, 0x2A2540, Hat: (Hat.Beanie, 0x8A2BD8), Vest: 0x8A2BD8, Extra: (Extra.Mask, 0x8A2BD8)),
    ];

    /// <summary>People without a part in the match wear pale things.</summary>
    public static readonly Costume[] Townspeople = [.. Enumerable.Range(1, 12).Select(Townsperson)];

    /// <summary>In the order of the table of units.</summary>
    public static IEnumerable<Costume> All => [.. ForSale, .. Uniforms];

    /// <summary>The same with more corners, for pages that show him from near.</summary>
    public static string FinePathOf(Costume costume) => FineFolder + costume.Name;

    /// <summary>
    /// For both templates. Townspeople are added here because All follows the table of units, which
    /// has no place for them. It must list the same people as Named searches, or a listed name
    /// would yield null.
    /// </summary>
    static IEnumerable<string> Names => All.Concat(Townspeople).Select(costume => costume.Name);

    /// <summary>The template of somebody's model.</summary>
    public static string PathOf(Costume costume) => Folder + costume.Name;

    /// <summary>
    /// Expects the bare name, without the folder: "Units/People/Baker" is answered for "Baker". An
    /// unknown name gives null.
    /// </summary>
    [Template(Folder + "*", Names = nameof(Names))]
    static SceneObject? Model(string name) => Named(name)?.Model();

    [Template(FineFolder + "*", Names = nameof(Names))]
    static SceneObject? FineModel(string name) => Named(name)?.Model(fineness: 2);

    /// <summary>
    /// Compares exactly, case included, and takes the first match: of two costumes with one name
    /// the later could never be reached.
    /// </summary>
    static Costume? Named(string name) => All.Concat(Townspeople).FirstOrDefault(costume => costume.Name == name);

    /// <summary>
    /// Number 5 gets shirt 5 % 6 = 5, hair 5 % 5 = 0, long hair since 5 % 4 = 1, the trousers of
    /// odd numbers and the paler skin. Shirt, trousers and skin all repeat after 6, so 1 and 7
    /// differ only by hair: index 1 and long against index 2 and plain.
    /// </summary>
    static Costume Townsperson(int number)
    {
        // Local on purpose of order: Townspeople calls this while static fields are still being
        // set, and a static array declared below it would be null then.
        uint[] shirts = [0xD8C9A8, 0xA8C4B0, 0xC0B4D0, 0xE0C0A8, 0xB0C4D8, 0xD8D0C0];
        uint[] hairs = [0x4A2A20, 0xD98A3A, 0x2A2230, 0xA0562E, 0xC8B090];
        // Long and Bun are hair, so the hat gets the hair's colour below. For None the colour goes
        // unused.
        var (hair, hat) = (hairs[number % hairs.Length], (number % 4) switch { 1 => Hat.Long, 2 => Hat.Bun, _ => Hat.None });
        // The u suffix keeps both values uint, as Costume takes them; a choice between two ints
        // would not convert by itself.
        var (trousers, skin) = (number % 2 == 0 ? 0x7C86A8u : 0x8A7A70u, number % 3 == 0 ? 0xC98A5Eu : 0xF3C6A0u);
        return new Costume($"Townsperson {number}", shirts[number % shirts.Length], trousers, hair, skin, (hat, hair));
    }
}
