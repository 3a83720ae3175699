/*
 * Offers the bodies and legs a marksman can have, and his heads, as scene objects that hang meshes
 * on named bones. The meshes here are built once, when the class is first used, and shared by
 * whatever All yields; All itself makes new scene objects whenever it is read. Body and Legs pair
 * meshes with bones and hand them to Choice, which leaves only the usual one of a kind active.
 */
namespace Fairground.Tarnvey;

/// <summary>What a marksman can look like below his hat. The first of each kind is what he is made with.</summary>
static class BodyShapes
{
    const float Rim = 0.022f;

    /// <summary>
    /// The narrow strip in the blanket's dye reaches forward to 0.18 + 0.05 / 2 = 0.205, just past
    /// the jacket's front at -0.01 + 0.4 / 2 = 0.19. Moved back by more than 0.015 it would vanish
    /// inside the jacket.
    /// </summary>
    static readonly Mesh waistcoat = new Tailor()
        .Box(Dye.Blanket, new(0.58f, 0.58f, 0.36f), new(0, 0.34f, 0), 0.15f)
        .Box(Dye.Jacket, new(0.62f, 0.44f, 0.4f), new(0, 0.36f, -0.01f), 0.12f)
        .Box(Dye.Blanket, new(0.12f, 0.4f, 0.05f), new(0, 0.38f, 0.18f), 0.02f)
        .Box(Dye.Trousers, new(0.52f, 0.2f, 0.34f), new(0, 0.04f, 0), 0.08f)
        .Box(Dye.Leather, new(0.56f, 0.08f, 0.38f), new(0, 0.12f, 0), 0.03f)
        .Build(Rim);

    static readonly Mesh braces = new Tailor()
        .Box(Dye.Jacket, new(0.6f, 0.6f, 0.38f), new(0, 0.34f, 0), 0.15f)
        .Box(Dye.Leather, new(0.07f, 0.5f, 0.41f), new(-0.15f, 0.36f, 0), 0.03f)
        .Box(Dye.Leather, new(0.07f, 0.5f, 0.41f), new(0.15f, 0.36f, 0), 0.03f)
        .Box(Dye.Trousers, new(0.54f, 0.26f, 0.36f), new(0, 0.06f, 0), 0.08f)
        .Build(Rim);

    static readonly Mesh shirtArm = new Tailor()
        .Box(Dye.Blanket, new(0.2f, 0.3f, 0.2f), new(0, -0.11f, 0), 0.08f)
        .Box(Dye.Skin, new(0.16f, 0.36f, 0.17f), new(0, -0.39f, 0), 0.07f)
        .Build(Rim);

    /// <summary>
    /// The trim runs from -0.24 down to -0.3 and is 0.01 wider than the sleeve, so it hides both
    /// the sleeve's end at -0.28 and the skin's beginning at -0.25.
    /// </summary>
    static readonly Mesh rolledArm = new Tailor()
        .Box(Dye.Jacket, new(0.2f, 0.32f, 0.2f), new(0, -0.12f, 0), 0.08f, shade: 0.92f)
        .Box(Dye.Trim, new(0.21f, 0.06f, 0.21f), new(0, -0.27f, 0), 0.025f)
        .Box(Dye.Skin, new(0.16f, 0.32f, 0.17f), new(0, -0.41f, 0), 0.07f)
        .Build(Rim);

    static readonly Mesh chaps = new Tailor()
        .Box(Dye.Trousers, new(0.23f, 0.46f, 0.24f), new(0, -0.2f, 0), 0.08f)
        .Box(Dye.Glove, new(0.25f, 0.42f, 0.14f), new(0, -0.22f, 0.08f), 0.05f)
        .Box(Dye.Leather, new(0.25f, 0.24f, 0.36f), new(0, -0.51f, 0.05f), 0.08f)
        .Build(Rim);

    static readonly Mesh shorts = new Tailor()
        .Box(Dye.Trousers, new(0.25f, 0.28f, 0.26f), new(0, -0.11f, 0), 0.08f)
        .Box(Dye.Skin, new(0.18f, 0.3f, 0.19f), new(0, -0.3f, 0), 0.07f)
        .Box(Dye.Leather, new(0.24f, 0.18f, 0.36f), new(0, -0.54f, 0.05f), 0.07f)
        .Build(Rim);

    /// <summary>All choices, to be put right below the unit.</summary>
    public static IEnumerable<SceneObject> All =>
    [
        .. MarksmanParts.Heads.Select(static (head, number) => Choice($"head_{number + 1}", number == 0, new BonePiece(Bones.Head, head))),
        Body("body_jacket", MarksmanParts.Torso, MarksmanParts.Arm, isUsual: true),
        Body("body_waistcoat", waistcoat, shirtArm),
        Body("body_braces", braces, rolledArm),
        Legs("legs_trousers", MarksmanParts.Leg, isUsual: true),
        Legs("legs_chaps", chaps),
        Legs("legs_shorts", shorts),
    ];

    /// <summary>
    /// One arm mesh hangs on both sides, so its shape has to suit the left and the right alike.
    /// </summary>
    static SceneObject Body(string name, Mesh torso, Mesh arm, bool isUsual = false) =>
        Choice(name, isUsual, new(Bones.Hips, torso), new(Bones.ArmL, arm), new(Bones.ArmR, arm));

    static SceneObject Legs(string name, Mesh leg, bool isUsual = false) =>
        Choice(name, isUsual, new(Bones.LegL, leg), new BonePiece(Bones.LegR, leg));

    /// <summary>
    /// Exactly one choice of each kind should be usual: with two, both would be active and overlap,
    /// with none that part of him would start out bare.
    /// </summary>
    static SceneObject Choice(string name, bool isUsual, params BonePiece[] pieces)
    {
        var part = new BodyPart();
        part.Pieces.AddRange(pieces);
        var choice = new SceneObject(name) { part };
        choice.Active = isUsual;
        return choice;
    }
}
