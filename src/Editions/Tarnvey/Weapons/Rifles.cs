/*
 * Lists the rifles with their numbers and makes the object that is taken in hand from any of them.
 * Make looks the name up with Find, then joins the rifle's Config with its model, sounds, flash
 * and tracer. WeaponTable makes its rows from the same list, with template paths that end in the
 * names used here.
 */
namespace Fairground.Tarnvey;

/// <summary>
/// All rifles. They are tastes, not steps: in one and the same hand each does about as well as the others. None may kill with
/// one hit in the chest.
/// </summary>
static class Rifles
{
    /// <summary>
    /// The order counts. WeaponTable numbers the rifles from 1 in this order and makes the first
    /// the default, and the scarecrow borrows looks and sound from the third. Put a new one at the
    /// end, or these change.
    /// </summary>
    public static readonly Rifle[] All =
    [
        new("Drover", Glass: 9, Sway: 0.2f, Color.Hex(0xB8743C), Color.Hex(0x76809A), Length: 0.95f)
        {
            Damage = (38, 44), RoundsPerMinute = 50, Magazine = 5, Reserve = 40, ReloadSeconds = 2.6f, Range = 120, FiresByItself = true,
        },
        new("Heron", Glass: 6, Sway: 0.26f, Color.Hex(0x8A4B2A), Color.Hex(0x6A7590), Length: 1.15f)
        {
            Damage = (52, 60), RoundsPerMinute = 38, Magazine = 5, Reserve = 30, ReloadSeconds = 3, Range = 150,
        },
        new("Sparrow", Glass: 12, Sway: 0.24f, Color.Hex(0xC99B5A), Color.Hex(0x8A94A8), Length: 0.85f)
        {
            Damage = (26, 31), RoundsPerMinute = 110, Magazine = 8, Reserve = 48, ReloadSeconds = 2.4f, Range = 100,
        },
        new("Needle", Glass: 6, Sway: 0.14f, Color.Hex(0x5F7A3A), Color.Hex(0x66777C), Length: 1.1f)
        {
            Damage = (44, 50), RoundsPerMinute = 46, Magazine = 6, Reserve = 36, ReloadSeconds = 2.3f, Range = 150,
        },
        new("Anvil", Glass: 4.5f, Sway: 0.4f, Color.Hex(0x6B3A2A), Color.Hex(0x585E76), Length: 1.3f)
        {
            Damage = (84, 96), RoundsPerMinute = 30, Magazine = 1, Reserve = 18, ReloadSeconds = 3, Range = 180,
        },
    ];

    static IEnumerable<string> Names => All.Select(rifle => rifle.Name);

    /// <summary>
    /// The name must match exactly, capitals included; null or an unknown name finds nothing.
    /// </summary>
    public static Rifle? Find(string? name) => Array.Find(All, rifle => rifle.Name == name);

    /// <summary>Ready to be taken.</summary>
    [Template("Rifles/*", Names = nameof(Names))]
    static SceneObject? Make(string name)
    {
        if (Find(name) is not { } rifle)
            return null;
        var muzzle = new SceneObject("Muzzle", RifleModels.MuzzleOf(rifle));
        // Rifle keeps its Config after the first use, so all objects of one rifle share it, and
        // the table's row shares its Settings. Tracer needs the WeaponBehavior on this same
        // object, where it looks for it.
        return new SceneObject(rifle.Name)
        {
            new WeaponInitializer { Config = rifle.Config, AimingPoint = muzzle.Transform },
            new WeaponBehavior { AutoShotEnabled = rifle.FiresByItself },
            new PickUpWeapon(),
            new EffectSettings { Settings = { new() { Target = EffectTarget.Shot, Id = RangeEffects.Flash } } },
            RifleSounds.Of(rifle),
            new Tracer(),
            new MeshDrawer { Mesh = RifleModels.Of(rifle) },
            muzzle,
        }.HeldAt(RifleModels.Grip, RifleModels.Forend);
    }
}
