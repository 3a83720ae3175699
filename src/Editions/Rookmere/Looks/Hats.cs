/*
 * Builds hats and hairdos as meshes in the space of the head, where Costume.Model outlines them
 * and merges them with the head's own mesh. Of prepares a Toy and a darker shade of the colour,
 * Make picks the shapes for the kind, and Build joins them. None gives null all the way, which
 * Costume.Model takes as nothing to add.
 */
namespace Fairground.Rookmere;

enum Hat
{
    /// <summary>
    /// None stays first, since a Costume without a hat holds the default value, which is 0.
    /// </summary>
    None, Cap, Beanie, Cowboy, Fedora, TopHat, Helmet, Crown, Chef, Horns, Mohawk, Bun, Long, Pirate, Hood, Cat, Hard, Sailor, Halo,
}

/// <summary>What is worn on the head, and hair that does the same.</summary>
static class Hats
{
    const uint Ivory = 0xFFF1DC;

    /// <summary>
    /// The shade is worked out for every hat, but only Cap, Cowboy and Hard paint with it, for
    /// peak, band and ridge.
    /// </summary>
    public static Mesh? Of(Hat hat, uint color, int fineness) =>
        Make(new Toy { Fineness = fineness }, hat, color, Toy.Shade(color, -0.25f))?.Build();

    /// <summary>
    /// Positive Z is the side of the face: the brows lie at 0.437 and the peak of the cap at 0.54.
    /// Rings are set by angle in radians: the crown's 1.257 is a fifth of a turn for 5 points, the
    /// halo's 0.628 a tenth for 10 balls, so ball 5 stands at 3.14, right behind the head at Z
    /// -0.42. A new count needs a new step. Halo first puts Long on the same toy, and its "!" holds
    /// only as long as Long has an arm of its own here.
    /// </summary>
    static Toy? Make(Toy toy, Hat hat, uint color, uint dark) => hat switch
    {
        Hat.Cap => toy
            .Box(color, new(1.06f, 0.38f, 1), new(0, 0.88f, -0.06f), 0.18f)
            .Box(dark, new(0.8f, 0.1f, 0.36f), new(0, 0.8f, 0.54f), 0.05f),
        Hat.Beanie => toy
            .Ball(color, 0.56f, new(0, 0.74f, -0.04f), new(1, 0.75f, 0.95f), 16)
            .Ball(Toy.White, 0.15f, new(0, 1.2f, -0.04f), sides: 8),
        Hat.Cowboy => toy
            .Tube(color, 0.98f, 0.1f, new(0, 0.8f, 0), 0.05f, sides: 20)
            .Box(color, new(0.72f, 0.5f, 0.8f), new(0, 1.04f, 0), 0.2f)
            .Box(dark, new(0.78f, 0.12f, 0.86f), new(0, 0.89f, 0), 0.05f),
        Hat.Fedora => toy
            .Tube(color, 0.76f, 0.1f, new(0, 0.82f, 0), 0.05f, sides: 16)
            .Box(color, new(0.8f, 0.42f, 0.86f), new(0, 1.02f, 0), 0.16f)
            .Box(Toy.White, new(0.84f, 0.12f, 0.9f), new(0, 0.91f, 0), 0.05f),
        Hat.TopHat => toy
            .Tube(color, 0.78f, 0.1f, new(0, 0.84f, 0), 0.04f, sides: 16)
            .Tube(color, 0.5f, 0.8f, new(0, 1.25f, 0), 0.06f, sides: 16)
            .Tube(0xB02848, 0.52f, 0.16f, new(0, 0.98f, 0), 0.03f, sides: 16),
        Hat.Helmet => toy
            .Box(color, new(1.16f, 0.98f, 1.12f), new(0, 0.5f, -0.04f), 0.42f)
            .Box(0x2C3B66, new(0.86f, 0.32f, 0.2f), new(0, 0.46f, 0.52f), 0.1f),
        Hat.Crown => toy
            .Tube(color, 0.5f, 0.3f, new(0, 0.98f, 0), 0.04f, sides: 16)
            .Ball(0xE8303A, 0.1f, new(0, 1, 0.5f), sides: 8)
            .Times(5, (crown, i) =>
                crown.Cone(color, 0.15f, 0.03f, 0.36f, new(0.38f * MathF.Sin(i * 1.257f), 1.26f, 0.38f * MathF.Cos(i * 1.257f)), sides: 6)),
        Hat.Chef => toy
            .Tube(color, 0.48f, 0.4f, new(0, 1, 0), 0.05f, sides: 16)
            .Ball(color, 0.62f, new(0, 1.35f, 0), new(1, 0.6f, 1), 16),
        Hat.Horns => toy.Ball(color, 0.56f, new(0, 0.72f, 0), new(1, 0.8f, 1), 16)
            .OnBothSides((helmet, side) => helmet.Cone(Ivory, 0.16f, 0.03f, 0.6f, new(side * 0.66f, 1, 0), new(0, 0, side * -35), 8)),
        Hat.Mohawk => toy.Box(color, new(0.2f, 0.62f, 1.05f), new(0, 1.08f, -0.08f), 0.1f),
        Hat.Bun => toy.Ball(color, 0.34f, new(0, 1.08f, -0.24f)),
        Hat.Long => toy
            .Box(color, new(1.12f, 1.1f, 0.5f), new(0, 0.22f, -0.4f), 0.22f)
            .Box(color, new(1.1f, 0.4f, 0.98f), new(0, 0.82f, -0.06f), 0.2f),
        Hat.Pirate => toy
            .Box(color, new(1.5f, 0.46f, 0.7f), new(0, 0.94f, 0), 0.2f)
            .Box(Toy.White, new(0.3f, 0.26f, 0.1f), new(0, 0.97f, 0.36f), 0.05f),
        Hat.Hood => toy.Box(color, new(1.14f, 1.1f, 0.9f), new(0, 0.46f, -0.16f), 0.36f),
        Hat.Cat => toy
            .Box(color, new(1.06f, 0.36f, 0.98f), new(0, 0.8f, -0.04f), 0.18f)
            .OnBothSides((cat, side) => cat.Cone(color, 0.26f, 0.03f, 0.46f, new(side * 0.34f, 1.04f, 0), sides: 8)
                .Cone(0xFF8AC0, 0.15f, 0.02f, 0.3f, new(side * 0.34f, 1.02f, 0.12f), sides: 6)),
        Hat.Hard => toy
            .Ball(color, 0.58f, new(0, 0.76f, 0), new(1, 0.72f, 1), 16)
            .Tube(color, 0.72f, 0.08f, new(0, 0.78f, 0.08f), 0.04f, sides: 16)
            .Box(dark, new(0.18f, 0.2f, 0.9f), new(0, 1.12f, 0), 0.06f),
        Hat.Sailor => toy
            .Tube(color, 0.6f, 0.22f, new(0, 0.97f, 0), 0.08f, sides: 16)
            .Tube(0x2E4FA8, 0.52f, 0.16f, new(0, 0.84f, 0), 0.04f, sides: 16),
        Hat.Halo => Make(toy, Hat.Long, color, dark)!
            .Times(10, (halo, i) =>
                halo.Ball(0xFFF3A0, 0.1f, new(0.42f * MathF.Sin(i * 0.628f), 1.4f, 0.42f * MathF.Cos(i * 0.628f)), sides: 6)),
        _ => null,
    };
}
