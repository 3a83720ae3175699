/*
 * Holds the models of what is carried beside a rifle, and tells by name which mesh to show and
 * where the hands go. The meshes are built once, when the class is first used, and shared by all
 * who ask. Of and GripOf are separate lists over the same names, so a new model needs an entry in
 * Of, and one in GripOf unless the default grip suits it.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>What one can carry beside a rifle. All of it points along its forward, and is held at the middle.</summary>
static class ArmModels
{
    const float Rim = 0.0035f;

    /// <summary>
    /// These colours and the turn below must stay above the meshes: static fields are set in the
    /// order they are written, and a mesh built earlier would get empty values.
    /// </summary>
    static readonly Color
        steel = Color.Hex(0x76809A), wood = Color.Hex(0x8A4B2A), brass = Color.Hex(0xE3B04B), red = Color.Hex(0xD9583C),
        cloth = Color.Hex(0xE9D3A2);

    /// <summary>Cylinders stand upright until they are laid down.</summary>
    static readonly Vector3 along = new(90, 0, 0);

    /// <summary>
    /// The handle is centred at -0.02, just where GripOf's default puts the right hand. Guard,
    /// blade and tip follow forwards, each overlapping or nearly touching the last.
    /// </summary>
    public static readonly Mesh Thorn = new MeshBuilder()
        .Box(wood, new(0.03f, 0.045f, 0.15f), new(0, 0, -0.02f), 0.014f)
        .Box(brass, new(0.045f, 0.07f, 0.02f), new(0, 0, 0.065f), 0.008f)
        .Box(steel.Lighter(0.3f), new(0.01f, 0.065f, 0.36f), new(0, 0.008f, 0.25f), 0.004f)
        .Box(steel.Lighter(0.3f), new(0.01f, 0.09f, 0.14f), new(0, 0.016f, 0.44f), 0.004f, new(-10, 0, 0))
        .Build()
        .Outlined(Rim);

    /// <summary>
    /// The second box is the handle, and GripOf repeats its place for the right hand. The left hand
    /// goes to 0.2, between the two brass bands, so moving these parts means changing the grip too.
    /// </summary>
    public static readonly Mesh Lobber = new MeshBuilder()
        .Box(wood, new(0.055f, 0.12f, 0.26f), new(0, -0.04f, -0.24f), 0.026f, new(-7, 0, 0))
        .Box(wood, new(0.05f, 0.15f, 0.06f), new(0, -0.09f, -0.06f), 0.02f, new(24, 0, 0))
        .Cylinder(steel, 0.055f, 0.5f, new(0, 0.02f, 0.16f), 0.01f, along)
        .Cone(steel.Lighter(-0.2f), 0.055f, 0.095f, 0.14f, new(0, 0.02f, 0.45f), 0.01f, along)
        .Cylinder(brass, 0.06f, 0.03f, new(0, 0.02f, 0.02f), 0.006f, along)
        .Cylinder(brass, 0.06f, 0.03f, new(0, 0.02f, 0.26f), 0.006f, along)
        .Build()
        .Outlined(Rim);

    /// <summary>
    /// The cone at the back is turned by -90, against the other parts, so that it widens to the
    /// rear. Both wooden grips stand at the depths that GripOf gives, 0.02 and 0.24.
    /// </summary>
    public static readonly Mesh Whistler = new MeshBuilder()
        .Cylinder(steel, 0.062f, 0.86f, new(0, 0.06f, 0.22f), 0.01f, along)
        .Cone(steel.Lighter(-0.2f), 0.062f, 0.1f, 0.14f, new(0, 0.06f, -0.26f), 0.01f, new(-90, 0, 0))
        .Cone(red, 0.05f, 0.008f, 0.16f, new(0, 0.06f, 0.72f), 0.008f, along)
        .Box(wood, new(0.04f, 0.14f, 0.05f), new(0, -0.05f, 0.02f), 0.018f, new(12, 0, 0))
        .Box(wood, new(0.04f, 0.12f, 0.05f), new(0, -0.04f, 0.24f), 0.018f)
        .Box(brass, new(0.02f, 0.07f, 0.05f), new(0.06f, 0.14f, 0.2f), 0.008f)
        .Build()
        .Outlined(Rim);

    /// <summary>Rolled up, with its gun across.</summary>
    public static readonly Mesh Scarecrow = new MeshBuilder()
        .Cylinder(wood, 0.025f, 0.62f, new(0, 0, 0.08f), 0.008f, along)
        .Capsule(cloth, 0.085f, 0.34f, new(0, 0, 0.02f), along)
        .Cylinder(red, 0.088f, 0.035f, new(0, 0, -0.06f), 0.01f, along)
        .Cylinder(red, 0.088f, 0.035f, new(0, 0, 0.1f), 0.01f, along)
        .Cylinder(brass.Lighter(0.2f), 0.16f, 0.02f, new(0, 0, 0.3f), 0.008f, along)
        .Cone(brass.Lighter(0.2f), 0.085f, 0.06f, 0.09f, new(0, 0, 0.345f), 0.02f, along)
        .Cylinder(steel, 0.018f, 0.5f, new(0.1f, 0.03f, 0.06f), 0.004f, along)
        .Build()
        .Outlined(Rim);

    /// <summary>Where they are held: a blade with one hand.</summary>
    public static (Vector3 Right, Vector3? Left) GripOf(string name) => name switch
    {
        "Lobber" => (new(0, -0.09f, -0.06f), new(-0.01f, -0.04f, 0.2f)),
        "Whistler" => (new(0, -0.06f, 0.02f), new(0, -0.06f, 0.24f)),
        "Scarecrow" => (new(0.05f, -0.04f, -0.1f), new(-0.05f, -0.04f, 0.16f)),
        _ => (new(0, 0, -0.02f), null),
    };

    /// <summary>
    /// Null for a name it does not know, whereas GripOf answers any name, with the one-handed grip
    /// that Pepper and Thorn get as well.
    /// </summary>
    public static Mesh? Of(string name) => name switch
    {
        "Pepper" => Pepper.Shape,
        "Thorn" => Thorn,
        "Lobber" => Lobber,
        "Whistler" => Whistler,
        "Scarecrow" => Scarecrow,
        _ => null,
    };
}
