/*
 * Offers two things to pick up, a dressing for hit points and cartridges for ammunition, as
 * templates that are asked for by name. Make turns a name into an object through Of, which joins a
 * shared mesh with the bonus and its settings. A new one needs its name in the list and a case in
 * Make, for an unknown name gives null.
 */
namespace Fairground.Tarnvey;

/// <summary>What lies about in the town, and helps whoever walks over it.</summary>
static class Supplies
{
    const float Half = 0.5f;

    static readonly string[] names = ["Dressing", "Cartridges"];

    static readonly Mesh dressing = Box(), cartridges = Rounds();

    /// <summary>
    /// The beginning must match the pattern on the template below.
    /// </summary>
    public static IEnumerable<string> Paths => names.Select(name => $"Bonuses/{name}");

    static IEnumerable<string> Names => names;

    [Template("Bonuses/*", Names = nameof(Names))]
    static SceneObject? Make(string name) => name switch
    {
        "Dressing" => Of(dressing, BuffInteractorType.Unit, SettingName.HP),
        "Cartridges" => Of(cartridges, BuffInteractorType.Weapon, SettingName.Ammunition),
        _ => null,
    };

    /// <summary>
    /// Supply stands before the bonus on purpose: it has to be asked while the bonus is still
    /// there.
    /// </summary>
    static SceneObject Of(Mesh mesh, BuffInteractorType whom, SettingName what) => new()
    {
        mesh,
        new Supply(),
        new PickUpBonus { Type = ImpactType.Permanent, InteractorType = whom },
        new SettingsContainer { Settings = new() { [what] = new(Half, Half, Half) } },
    };

    // The cross is painted on, and has no rim.
    static Mesh Box()
    {
        var (box, red) = (new MeshBuilder(), Color.Hex(0xD8412B));
        box.Box(TownColors.Cloth, new(0.62f, 0.44f, 0.3f), new(0, 0.9f, 0), 0.08f)
            .Box(TownColors.DarkWood, new(0.24f, 0.06f, 0.1f), new(0, 1.16f, 0), 0.03f);
        // The outline is made before the cross is added. The bars are 0.32 deep and the box 0.3,
        // so they show on front and back.
        return new MeshBuilder().Add(box.Build().Outlined(0.022f), Color.White, default)
            .Box(red, new(0.26f, 0.09f, 0.32f), new(0, 0.9f, 0))
            .Box(red, new(0.09f, 0.26f, 0.32f), new(0, 0.9f, 0))
            .Build();
    }

    static Mesh Rounds()
    {
        var box = new MeshBuilder().Box(Color.Hex(0x6E7F3A), new(0.6f, 0.3f, 0.36f), new(0, 0.82f, 0), 0.05f);
        for (var i = 0; i < 5; i++)
        {
            var x = (i - 2) * 0.11f;
            box.Cylinder(TownColors.Brass, 0.045f, 0.26f, new(x, 1.02f, 0), 0.01f)
                .Cone(Color.Hex(0xC9764C), 0.042f, 0.01f, 0.12f, new(x, 1.2f, 0));
        }
        return box.Build().Outlined(0.022f);
    }
}
