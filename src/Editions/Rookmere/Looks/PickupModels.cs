/*
 * Makes the models of pickups, without any rule of the game. The meshes and materials are built
 * once and shared by all models, while each call of Of or Shoes makes new scene objects around
 * them. Floating sets a Thing above a Disc, and Thing adds the Hover that moves it; a single note
 * has no disc.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// What can be taken floats over a white disc and shines a little. The colour within says what it is good for: yellow
/// shoots, red heals, blue protects, green pays.
/// </summary>
static class PickupModels
{
    const uint Red = 0xFF4A5E, Green = 0x4BCB5C, Turquoise = 0x18C5C9;

    /// <summary>
    /// The bars of the cross are 0.86 deep and the box 0.8, so they stand out by 0.03 on either
    /// side; at equal depth the faces would coincide.
    /// </summary>
    static readonly Mesh medicine = new Toy()
        .Box(0xFFFFFF, new(1.5f, 1.1f, 0.8f), default, 0.2f)
        .Box(Red, new(0.28f, 0.8f, 0.86f), default, 0.05f)
        .Box(Red, new(0.8f, 0.28f, 0.86f), default, 0.05f)
        .Box(Red, new(0.6f, 0.2f, 0.3f), new(0, 0.66f, 0), 0.08f)
        .Build().Outlined(0.07f);

    static readonly Mesh armor = new Toy()
        .Box(Toy.Blue, new(1.3f, 1.3f, 0.5f), default, 0.24f)
        .Box(0xBFE0FF, new(0.8f, 0.8f, 0.58f), new(0, 0.05f, 0), 0.2f)
        .Build().Outlined(0.07f);

    static readonly Mesh note = new Toy()
        .Box(Green, new(1.3f, 0.34f, 0.8f), default, 0.08f)
        .Box(0xFFFFFF, new(0.3f, 0.38f, 0.84f), default, 0.04f)
        .Build().Outlined(0.06f);

    /// <summary>
    /// Each slab is 0.4 high and lies 0.4 above the one below, so they touch; the turns of 25 and
    /// -15 degrees make the stack untidy.
    /// </summary>
    static readonly Mesh pile = new Toy()
        .Box(Green, new(1.5f, 0.4f, 1), new(0, -0.2f, 0), 0.08f)
        .Box(0x5BDB6C, new(1.3f, 0.4f, 0.9f), new(0.1f, 0.2f, 0), 0.08f, new(0, 25, 0))
        .Box(Green, new(1.2f, 0.4f, 0.8f), new(0, 0.6f, 0), 0.08f, new(0, -15, 0))
        .Tube(Toy.Gold, 0.4f, 0.2f, new(0, 0.95f, 0), 0.04f)
        .Build().Outlined(0.07f);

    /// <summary>
    /// The place of a point is reckoned in radians and its turn in degrees, and both must mean 72
    /// degrees. For i = 1 the cone sits at about (-0.63, 0.2) and leans by 72, so it points
    /// outward.
    /// </summary>
    static readonly Mesh star = new Toy()
        .Tube(Toy.Gold, 0.56f, 0.34f, default, 0.06f, new(90, 0, 0), 10)
        .Times(5, (star, i) => star.Cone(
            Toy.Gold, 0.34f, 0.05f, 0.6f, 0.66f * new Vector3(-MathF.Sin(i * 1.2566f), MathF.Cos(i * 1.2566f), 0), new(0, 0, i * 72), 8))
        .Build()
        .Outlined(0.07f);

    static readonly Mesh shoe = new Toy()
        .Box(Turquoise, new(1.3f, 0.5f, 0.62f), new(0, -0.3f, 0), 0.2f)
        .Box(Turquoise, new(0.6f, 0.8f, 0.6f), new(-0.34f, 0, 0), 0.2f)
        .Box(0xFFFFFF, new(1.4f, 0.16f, 0.68f), new(0, -0.56f, 0), 0.06f)
        .Build().Outlined(0.07f);

    /// <summary>
    /// Shared, so a change to one of them shows on every pickup that uses it.
    /// </summary>
    static readonly Material shining = new() { Glow = 0.25f }, bright = new() { Glow = 0.5f };

    /// <summary>Without anything that would make it a pickup.</summary>
    public static SceneObject Of(BonusType type) => type switch
    {
        BonusType.Heal => Floating(medicine, Red),
        BonusType.Armor => Floating(armor, Toy.Blue),
        BonusType.Money => new SceneObject("Model") { Thing(note, 0.7f, 0.8f) },
        BonusType.MoneyPile => Floating(pile, Toy.Gold),
        BonusType.CopStar => Floating(star, 0x2F56C8),
        _ when WeaponKind.In(type) is { } weapon => Weapon(weapon.Look),
        _ => throw new ArgumentException($"Nobody knows how {type} looks: say it here."),
    };

    /// <summary>Makes fast.</summary>
    public static SceneObject Shoes() => Floating(shoe, Turquoise);

    /// <summary>It turns about its middle, and not about its handle.</summary>
    static SceneObject Weapon(Mesh mesh) => Floating(new Toy().Add(mesh, -mesh.Bounds.Center).Build(), Toy.Gold, 1.5f, isWeapon: true);

    static SceneObject Floating(Mesh mesh, uint color, float size = 1.1f, bool isWeapon = false) => new("Model")
    {
        Thing(mesh, 1.5f, size, isWeapon),
        new SceneObject("Disc", new(0, 0.08f, 0)) { new MeshDrawer { Mesh = Disc(color), Material = bright, CastsShadow = false } },
    };

    /// <summary>
    /// Hover overwrites the local place and turn of this object and keeps X and Z at 0, hence the
    /// "Model" around it, which can be placed freely. The size scales the thing but not its height.
    /// </summary>
    static SceneObject Thing(Mesh mesh, float height, float size, bool isWeapon = false) => new SceneObject("Thing")
    {
        new MeshDrawer { Mesh = mesh, Material = shining },
        new Hover { IsWeapon = isWeapon },
    }.Put(new(0, height, 0), scale: size);

    /// <summary>
    /// The coloured disc is 0.2 narrower all round, which leaves the white rim, and lies 0.03
    /// higher, or the white would share its surface.
    /// </summary>
    static Mesh Disc(uint color) => new Toy()
        .Tube(0xFFFFFF, 1.25f, 0.12f, default, sides: 20)
        .Tube(color, 1.05f, 0.12f, new(0, 0.03f, 0), sides: 20)
        .Build();
}
