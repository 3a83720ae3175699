/*
 * Turns a few named colour sets into skin textures, and refits them when the player becomes
 * somebody else. Skin makes a texture for whoever is saved at that time; Fit later goes through
 * all of them for a new person.
 */
namespace Fairground.Tarnvey;

/// <summary>Other colours for all that isn't the colour of a side.</summary>
static class Skins
{
    const string Folder = "Skins/";

    static readonly Dictionary<string, (uint Trousers, uint Hat, uint Leather)> all = new()
    {
        ["skin_plum"] = (0x5B4A78, 0xF7E8C2, 0x5A3526),
        ["skin_rust"] = (0xA5562E, 0xE8C98A, 0x43302A),
        ["skin_river"] = (0x3E6E8E, 0xDDE8E4, 0x7A5A34),
        ["skin_night"] = (0x33364F, 0x4A4458, 0x2A2026),
    };

    public static IEnumerable<string> Paths => Names.Select(static name => Folder + name);

    static IEnumerable<string> Names => all.Keys;

    /// <summary>They are the player's: whoever he is keeps his own skin.</summary>
    public static void Fit(int person)
    {
        // The paths come from the same keys that Skin looks up, so none of them should come back
        // null.
        foreach (var path in Paths)
            Dyes.Fit(Resources.Load<Texture>(path)!, person);
    }

    [Resource(Folder + "*", Names = nameof(Names))]
    static Texture? Skin(string name)
    {
        if (!all.TryGetValue(name, out var colors))
            return null;
        var skin = Dyes.Strip(name, new() { [Dye.Trousers] = colors.Trousers, [Dye.Hat] = colors.Hat, [Dye.Leather] = colors.Leather });
        // Needed here as well, since a skin may be made without any change of person to call Fit.
        Dyes.Fit(skin, Profile.SavedUnit);
        return skin;
    }
}
