/*
 * Builds the meshes of a marksman once, when the class is first used, and shares them between the
 * units. Each is modelled about the joint it hangs from, so turning the joint turns the part at
 * the right spot. A Tailor that is built gets the rim, and Paint then lays finer details over the
 * result. The heads differ in the brows and the mouth that they hand to Face, and Marksman picks
 * one of them by Person.
 */
namespace Fairground.Tarnvey;

/// <summary>What a marksman is made of: a toy soldier, 1.9 m high, with a large head under a larger hat.</summary>
static class MarksmanParts
{
    const float Rim = 0.022f;

    // What is painted on has no rim of its own.

    public static readonly Mesh Torso = Tailor.Paint(
        new Tailor()
            .Box(Dye.Jacket, new(0.6f, 0.56f, 0.38f), new(0, 0.36f, 0), 0.15f)
            .Box(Dye.Trousers, new(0.52f, 0.2f, 0.34f), new(0, 0.04f, 0), 0.08f)
            .Build(Rim),
        new Tailor()
            .Box(Dye.Leather, new(0.585f, 0.085f, 0.4f), new(0, 0.125f, 0), 0.04f)
            .Box(Dye.Blanket, new(0.1f, 0.09f, 0.04f), new(0, 0.125f, 0.195f), 0.02f));

    /// <summary>Shows his back, where a hit counts twice.</summary>
    public static readonly Mesh Pack = Tailor.Paint(
        new Tailor()
            .Box(Dye.Pack, new(0.42f, 0.42f, 0.2f), new(0, 0.38f, -0.26f), 0.08f)
            .Roll(Dye.Blanket, 0.08f, 0.52f, new(0, 0.64f, -0.27f), new(0, 0, 90))
            .Build(Rim),
        new Tailor()
            .Box(Dye.Leather, new(0.1f, 0.14f, 0.03f), new(0, 0.36f, -0.36f), 0.02f)
            .Disc(Dye.Leather, 0.086f, 0.05f, new(-0.13f, 0.64f, -0.27f), 0.01f, new(0, 0, 90))
            .Disc(Dye.Leather, 0.086f, 0.05f, new(0.13f, 0.64f, -0.27f), 0.01f, new(0, 0, 90)));

    /// <summary>
    /// The loose end reaches from 0.175 to 0.225 forward. The jacket's front is at 0.19, so the end
    /// is partly sunk in it and does not float.
    /// </summary>
    public static readonly Mesh Scarf = new Tailor()
        .Box(Dye.Trim, new(0.44f, 0.13f, 0.4f), new(0, 0.66f, 0.01f), 0.055f)
        .Box(Dye.Trim, new(0.14f, 0.2f, 0.05f), new(0.06f, 0.56f, 0.2f), 0.025f, new(0, 0, 8), shade: 0.9f)
        .Build(Rim);

    /// <summary>
    /// The band stands about 0.015 outside the crown, which narrows from 0.27 to 0.2; whoever
    /// changes one must change the other, or the band sinks in. The brim's underside is at 0.375,
    /// just above the brows of Face.
    /// </summary>
    public static readonly Mesh Hat = Tailor.Paint(
        new Tailor()
            .Disc(Dye.Hat, 0.47f, 0.05f, new(0, 0.4f, 0), 0.024f)
            .Cone(Dye.Hat, 0.27f, 0.2f, 0.25f, new(0, 0.53f, 0), 0.07f)
            .Build(Rim),
        new Tailor().Cone(Dye.Band, 0.279f, 0.262f, 0.065f, new(0, 0.455f, 0), 0.008f));

    /// <summary>
    /// The shoulder is at zero and the hand ends 0.565 below it. Nothing is off the middle, so one
    /// mesh serves both sides.
    /// </summary>
    public static readonly Mesh Arm = new Tailor()
        .Box(Dye.Jacket, new(0.19f, 0.5f, 0.19f), new(0, -0.2f, 0), 0.08f, shade: 0.92f)
        .Box(Dye.Skin, new(0.17f, 0.17f, 0.18f), new(0, -0.48f, 0), 0.07f)
        .Build(Rim);

    /// <summary>
    /// The sole is 0.63 below the joint. The template hangs the leg at Bones.Leg, so another length
    /// here would lift the sole off the ground or sink it.
    /// </summary>
    public static readonly Mesh Leg = new Tailor()
        .Box(Dye.Trousers, new(0.23f, 0.46f, 0.24f), new(0, -0.2f, 0), 0.08f)
        .Box(Dye.Leather, new(0.25f, 0.24f, 0.36f), new(0, -0.51f, 0.05f), 0.08f)
        .Build(Rim);

    /// <summary>Friendly with a smile, stern with a moustache, and two more.</summary>
    public static readonly Mesh[] Heads = [Smiling(), Moustached(), Bearded(), Squinting()];

    static Mesh Smiling() => Face(brows: 9, new Tailor()
        .Box(Dye.Leather, new(0.1f, 0.02f, 0.02f), new(0, 0.128f, 0.232f), 0.008f)
        .Box(Dye.Leather, new(0.045f, 0.02f, 0.02f), new(0.062f, 0.138f, 0.23f), 0.008f, new(0, 0, 40)));

    static Mesh Moustached() => Face(brows: -12, new Tailor()
        .Roll(Dye.Leather, 0.03f, 0.17f, new(-0.062f, 0.135f, 0.235f), new(0, 0, 76), shade: 0.7f)
        .Roll(Dye.Leather, 0.03f, 0.17f, new(0.062f, 0.135f, 0.235f), new(0, 0, -76), shade: 0.7f));

    /// <summary>
    /// The beard comes forward to 0.26, past the skin at 0.23. The mouth therefore lies at 0.262,
    /// and not at 0.232 as in a smooth face, or the beard would hide it.
    /// </summary>
    static Mesh Bearded() => Face(brows: 0, new Tailor()
        .Box(Dye.Pack, new(0.42f, 0.2f, 0.3f), new(0, 0.07f, 0.11f), 0.09f)
        .Box(Dye.Leather, new(0.09f, 0.02f, 0.02f), new(0, 0.12f, 0.262f), 0.008f));

    static Mesh Squinting() => Face(brows: -4, new Tailor()
        .Box(Dye.Leather, new(0.12f, 0.02f, 0.02f), new(0, 0.128f, 0.232f), 0.008f, new(0, 0, -6))
        .Box(Dye.Blanket, new(0.012f, 0.012f, 0.13f), new(0.07f, 0.126f, 0.28f), 0.004f, new(-10, 24, 0)));

    // Rounded, with ears: from behind one still knows that it is a head.
    static Mesh Face(float brows, Tailor mouth)
    {
        // The middle of each ear is 0.012 outside the side of the head, so about half of it shows.
        var head = new Tailor()
            .Box(Dye.Skin, new(0.5f, 0.46f, 0.46f), new(0, 0.24f, 0), 0.17f)
            .Ball(Dye.Skin, 0.06f, new(-0.262f, 0.22f, -0.01f), shade: 0.94f)
            .Ball(Dye.Skin, 0.06f, new(0.262f, 0.22f, -0.01f), shade: 0.94f)
            .Build(Rim);
        var eyes = new Tailor();
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Side mirrors the eyes and brows, but the small bright ball is moved by 0.01 the same
            // way in both eyes, as if one light fell on them. Brows of 9 are turned by 9 on one
            // side and by -9 on the other; 0 leaves them level.
            eyes.Ball(Dye.White, 0.036f, new(side * 0.105f, 0.27f, 0.218f), new(1, 1.25f, 0.6f), shade: 0.15f)
                .Ball(Dye.White, 0.012f, new(side * 0.105f + 0.01f, 0.285f, 0.238f))
                .Box(
                    Dye.Leather, new(0.1f, 0.022f, 0.03f), new(side * 0.105f, 0.335f, 0.222f), 0.01f, new(0, 0, -side * brows),
                    shade: 0.8f);
        }
        eyes.Box(Dye.Skin, new(0.085f, 0.08f, 0.08f), new(0, 0.2f, 0.235f), 0.035f, shade: 0.88f);
        return Tailor.Paint(Tailor.Paint(head, eyes), mouth);
    }
}
