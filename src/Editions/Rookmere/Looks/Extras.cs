/*
 * Builds what people wear besides hats, one mesh for each kind. Of starts a Toy with the wanted
 * fineness, Make adds the shapes, and Costume.Model outlines the result and merges it into the
 * head or the hips, as IsOnHead tells. The offsets in Make are therefore measured from that part.
 */
namespace Fairground.Rookmere;

enum Extra
{
    /// <summary>
    /// None stays first: a Costume without an extra holds the default value, which is 0.
    /// </summary>
    None, Bag, Cape, Tie, Scarf, Beard, Shades, Mask, Apron, Belts, Wings, Collar,
}

/// <summary>What else people wear.</summary>
static class Extras
{
    /// <summary>
    /// Must agree with the offsets in Make: a new thing for the face that is missing here would
    /// hang at the hips.
    /// </summary>
    public static bool IsOnHead(Extra extra) => extra is Extra.Beard or Extra.Shades or Extra.Mask;

    public static Mesh? Of(Extra extra, uint color, int fineness) => Make(new Toy { Fineness = fineness }, extra, color)?.Build();

    /// <summary>
    /// Shades ignore the colour and are always ink. None falls through to null, and Of passes that
    /// on.
    /// </summary>
    static Toy? Make(Toy toy, Extra extra, uint color) => extra switch
    {
        Extra.Bag => toy.Box(color, new(0.84f, 0.9f, 0.44f), new(0, 0.55f, -0.5f), 0.18f),
        Extra.Cape => toy.Box(color, new(1.16f, 1.5f, 0.12f), new(0, 0.16f, -0.46f), 0.05f, new(12, 0, 0)),
        Extra.Tie => toy
            .Box(Toy.White, new(0.4f, 0.5f, 0.1f), new(0, 0.76f, 0.29f), 0.04f)
            .Box(color, new(0.16f, 0.6f, 0.1f), new(0, 0.62f, 0.34f), 0.04f),
        Extra.Scarf => toy
            .Tube(color, 0.46f, 0.26f, new(0, 1, 0), 0.12f, sides: 16)
            .Box(color, new(0.24f, 0.7f, 0.12f), new(0.2f, 0.62f, 0.36f), 0.05f),
        Extra.Beard => toy.Box(color, new(0.82f, 0.46f, 0.3f), new(0, 0.06f, 0.34f), 0.14f),
        Extra.Shades => toy.Box(Toy.Ink, new(0.84f, 0.2f, 0.12f), new(0, 0.42f, 0.43f), 0.06f),
        Extra.Mask => toy.Box(color, new(0.86f, 0.34f, 0.2f), new(0, 0.16f, 0.38f), 0.1f),
        Extra.Apron => toy.Box(color, new(0.74f, 0.9f, 0.1f), new(0, 0.36f, 0.32f), 0.04f),
        Extra.Belts => toy
            .Box(color, new(1.04f, 0.16f, 0.68f), new(0, 0.16f, 0), 0.06f)
            .Box(color, new(0.16f, 1.1f, 0.7f), new(0, 0.56f, 0), 0.05f, new(0, 0, 38)),
        Extra.Wings => toy.OnBothSides((wings, side) => wings
            .Box(color, new(0.9f, 0.9f, 0.12f), new(side * 0.72f, 0.9f, -0.46f), 0.05f, new(0, side * 20, side * 30))
            .Box(color, new(0.6f, 0.6f, 0.1f), new(side * 0.62f, 0.4f, -0.44f), 0.05f, new(0, side * 20, side * 30))),
        Extra.Collar => toy.Box(color, new(0.9f, 0.3f, 0.72f), new(0, 0.9f, -0.02f), 0.1f),
        _ => null,
    };
}
