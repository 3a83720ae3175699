/*
 * Holds the meshes of the arms and finds them by id, along with the distance from hand to muzzle.
 * The meshes are built once, when the class is first used, and Of hands out the same instance each
 * time, so a change to one would show wherever that arm is seen. The hand is at the origin: the
 * barrel runs towards negative y, the stock towards positive y. LengthOf keeps its numbers apart
 * from the meshes, so a barrel that changes its length needs a new number there too.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// How arms look: one colour each, the same in the hand and in the street. They point down, as the arm does that holds them.
/// </summary>
static class ArmModels
{
    /// <summary>
    /// Width of the outline around each arm. Parts that should look joined may lie apart by less
    /// than this.
    /// </summary>
    const float Rim = 0.045f;

    /// <summary>
    /// Static fields are set in the order they are written, so the colours must stay above the
    /// meshes; a mesh moved above them would be built with colours not yet set.
    /// </summary>
    static readonly Color steel = Color.Hex(0x4A5272), dark = Color.Hex(0x2A2F48), wood = Color.Hex(0xB0703E), light = Color.Hex(0xDDE3F2);
    static readonly Color red = Color.Hex(0xE8475B), orange = Color.Hex(0xF08A24), green = Color.Hex(0x3E8C6A), blue = Color.Hex(0x3A78D0);
    static readonly Color glass = Color.Hex(0x4FB0A0), flame = Color.Hex(0xFF8A1E), olive = Color.Hex(0x5FA84A);

    /// <summary>Null for what nobody sees.</summary>
    public static Mesh? Of(string id) => id switch
    {
        "knife" => Knife,
        "pistol" => Pistol,
        "shotgun" => Shotgun,
        "ak" => AK,
        "m4" => M4,
        "sniper" => Sniper,
        "rifle" => Rifle,
        "grenade" => Grenade,
        "molotov" => Molotov,
        _ => null,
    };

    /// <summary>How far its muzzle is from the hand.</summary>
    public static float LengthOf(string id) => id switch
    {
        "pistol" => 0.8f,
        "shotgun" => 1.45f,
        "sniper" => 2.2f,
        _ => 1.6f,
    };

    /// <summary>
    /// The blade ends at y -0.125 and the handle begins at -0.15, so they overlap and no gap shows.
    /// </summary>
    static readonly Mesh Knife = new MeshBuilder()
        .Box(light, new(0.08f, 0.85f, 0.22f), new(0, -0.55f, 0.04f), 0.03f)
        .Box(wood, new(0.16f, 0.34f, 0.2f), new(0, 0.02f, 0.04f), 0.06f)
        .Build().Outlined(Rim);

    /// <summary>
    /// The barrel reaches down to -0.34 - 0.4 = -0.74, and with its rim to about -0.79, which is
    /// why LengthOf says 0.8.
    /// </summary>
    static readonly Mesh Pistol = new MeshBuilder()
        .Box(steel, new(0.2f, 0.8f, 0.26f), new(0, -0.34f, 0.12f), 0.05f)
        .Box(wood, new(0.18f, 0.22f, 0.42f), new(0, -0.02f, -0.08f), 0.06f)
        .Build().Outlined(Rim);

    static readonly Mesh Shotgun = new MeshBuilder()
        .Cylinder(dark, 0.13f, 1.5f, new(0, -0.65f, 0.16f), 0.03f)
        .Box(red, new(0.28f, 0.5f, 0.3f), new(0, -0.72f, 0.02f), 0.08f)
        .Box(wood, new(0.22f, 0.7f, 0.32f), new(0, 0.34f, 0.04f), 0.1f)
        .Build().Outlined(Rim);

    /// <summary>
    /// The magazine is tilted by 24 degrees and hangs on the negative z side, which is the
    /// underside of the arm.
    /// </summary>
    static readonly Mesh AK = new MeshBuilder()
        .Box(dark, new(0.2f, 1.3f, 0.26f), new(0, -0.4f, 0.14f), 0.05f)
        .Box(orange, new(0.22f, 0.5f, 0.3f), new(0, -0.74f, 0.1f), 0.06f)
        .Box(orange, new(0.2f, 0.62f, 0.32f), new(0, 0.42f, 0.06f), 0.08f)
        .Box(dark, new(0.16f, 0.26f, 0.66f), new(0, -0.28f, -0.2f), 0.06f, new(24, 0, 0))
        .Cylinder(steel, 0.06f, 0.5f, new(0, -1.25f, 0.16f))
        .Build().Outlined(Rim);

    static readonly Mesh M4 = new MeshBuilder()
        .Box(green, new(0.22f, 1.2f, 0.28f), new(0, -0.4f, 0.14f), 0.05f)
        .Box(dark, new(0.14f, 0.5f, 0.18f), new(0, -0.3f, 0.4f), 0.05f)
        .Box(dark, new(0.16f, 0.2f, 0.5f), new(0, -0.34f, -0.16f), 0.04f)
        .Box(green, new(0.18f, 0.5f, 0.3f), new(0, 0.42f, 0.06f), 0.06f)
        .Cylinder(dark, 0.07f, 0.5f, new(0, -1.2f, 0.16f))
        .Build().Outlined(Rim);

    /// <summary>
    /// The barrel ends at -1.4 - 0.75 = -2.15, just short of the 2.2 in LengthOf. The scope starts
    /// at z 0.28 over a body that ends at 0.24, a gap narrower than the rim.
    /// </summary>
    static readonly Mesh Sniper = new MeshBuilder()
        .Box(blue, new(0.2f, 1.1f, 0.28f), new(0, -0.2f, 0.1f), 0.06f)
        .Cylinder(dark, 0.07f, 1.5f, new(0, -1.4f, 0.14f))
        .Cylinder(light, 0.12f, 0.6f, new(0, -0.3f, 0.4f), 0.03f)
        .Box(blue, new(0.18f, 0.6f, 0.34f), new(0, 0.56f, 0.02f), 0.08f)
        .Build().Outlined(Rim);

    static readonly Mesh Rifle = new MeshBuilder()
        .Box(dark, new(0.2f, 1.3f, 0.28f), new(0, -0.45f, 0.12f), 0.05f)
        .Box(steel, new(0.2f, 0.6f, 0.32f), new(0, 0.36f, 0.06f), 0.08f)
        .Box(steel, new(0.14f, 0.2f, 0.5f), new(0, -0.35f, -0.15f), 0.04f)
        .Cylinder(dark, 0.06f, 0.6f, new(0, -1.35f, 0.16f), 0.02f)
        .Build().Outlined(Rim);

    /// <summary>
    /// Stretched by 1.15, the ball ends at y 0.145, and the lever begins at 0.06, so it is sunk
    /// into the ball.
    /// </summary>
    static readonly Mesh Grenade = new MeshBuilder()
        .Sphere(olive, 0.3f, new(0, -0.2f, 0.05f), new(1, 1.15f, 1))
        .Box(light, new(0.12f, 0.2f, 0.34f), new(0, 0.16f, 0.1f), 0.04f)
        .Build().Outlined(Rim);

    /// <summary>
    /// Body, neck and flame overlap in turn: the neck starts inside the body at -0.31, and the
    /// flame starts inside the neck at -0.52.
    /// </summary>
    static readonly Mesh Molotov = new MeshBuilder()
        .Cylinder(glass, 0.2f, 0.5f, new(0, -0.12f, 0.05f), 0.08f)
        .Cylinder(glass, 0.09f, 0.3f, new(0, -0.46f, 0.05f), 0.03f)
        .Sphere(flame, 0.18f, new(0, -0.7f, 0.05f))
        .Build().Outlined(Rim);
}
