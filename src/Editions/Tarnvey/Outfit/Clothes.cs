/*
 * Makes the things a marksman can wear, both as models to put on him and as pictures for the shop.
 * The names come from Wares, the looks from the shapes table, and the two meet only by name. Hat,
 * Scarf and Pack answer the templates of their kind and pass the name on to Model, which adds the
 * kind and the bone; PictureOf looks up the same table but dyes the mesh itself. Shapes are kept
 * as functions, so nothing is sewn before somebody asks for it.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Hats, scarves and packs. Those of the first of each kind belong to every marksman.</summary>
static class Clothes
{
    /// <summary>
    /// Handed to Build for the shapes sewn here, and equal to the Rim of BodyShapes, so that
    /// clothes and body match.
    /// </summary>
    const float Rim = 0.022f;

    /// <summary>
    /// The keys must equal the names in Wares to the letter, capitals included, or the thing gets
    /// neither model nor picture. Positions are measured from the bone that Model hangs the mesh
    /// on: hats from the head, scarves and packs from the hips. That is why a neckerchief's
    /// neighbours sit at a height of about 0.65, and why packs have a negative z, which is behind
    /// him. A function that uses a Tailor sews a new mesh at each call, while those that point to
    /// MarksmanParts hand out what is there.
    /// </summary>
    static readonly Dictionary<string, Func<Mesh>> shapes = new()
    {
        ["Straw hat"] = () => MarksmanParts.Hat,
        ["Bowler"] = () => new Tailor()
            .Disc(Dye.Leather, 0.36f, 0.045f, new(0, 0.41f, 0), 0.02f)
            .Cone(Dye.Leather, 0.262f, 0.235f, 0.27f, new(0, 0.55f, 0), 0.13f)
            .Disc(Dye.Band, 0.268f, 0.07f, new(0, 0.46f, 0), 0.02f).Build(Rim),
        ["Sombrero"] = () => new Tailor()
            .Cone(Dye.Blanket, 0.6f, 0.66f, 0.07f, new(0, 0.42f, 0), 0.03f)
            .Disc(Dye.Trim, 0.54f, 0.02f, new(0, 0.455f, 0), 0.008f)
            .Cone(Dye.Blanket, 0.27f, 0.1f, 0.38f, new(0, 0.6f, 0), 0.06f)
            .Disc(Dye.Band, 0.272f, 0.09f, new(0, 0.48f, 0), 0.02f).Build(Rim),
        ["Fur cap"] = () => new Tailor()
            .Box(Dye.Glove, new(0.56f, 0.2f, 0.52f), new(0, 0.44f, 0), 0.09f)
            .Box(Dye.Leather, new(0.48f, 0.16f, 0.44f), new(0, 0.55f, 0), 0.07f, shade: 1.3f)
            .Roll(Dye.Glove, 0.07f, 0.44f, new(-0.32f, 0.24f, -0.12f), new(0, 0, -12))
            .Roll(Dye.Leather, 0.073f, 0.16f, new(-0.35f, 0.09f, -0.12f), new(0, 0, -12))
            .Build(Rim),
        ["Top hat"] = () => new Tailor()
            .Disc(Dye.White, 0.4f, 0.045f, new(0, 0.41f, 0), 0.02f, shade: 0.22f)
            .Cone(Dye.White, 0.25f, 0.28f, 0.46f, new(0, 0.64f, 0), 0.03f, shade: 0.24f)
            .Disc(Dye.Band, 0.262f, 0.09f, new(0, 0.48f, 0), 0.02f).Build(Rim),
        ["Marshal"] = () => new Tailor()
            .Disc(Dye.White, 0.5f, 0.05f, new(0, 0.4f, 0), 0.024f, shade: 0.97f)
            .Cone(Dye.White, 0.28f, 0.19f, 0.3f, new(0, 0.55f, 0), 0.08f, shade: 0.97f)
            .Disc(Dye.Leather, 0.284f, 0.07f, new(0, 0.46f, 0), 0.02f)
            .Ball(Dye.Blanket, 0.06f, new(0, 0.5f, 0.275f), new(1, 1, 0.4f), shade: 1.05f).Build(Rim),
        ["Toque"] = () => new Tailor()
            .Disc(Dye.White, 0.28f, 0.2f, new(0, 0.48f, 0), 0.03f, shade: 0.96f)
            .Ball(Dye.White, 0.33f, new(0, 0.68f, 0), new(1, 0.6f, 1))
            .Ball(Dye.White, 0.2f, new(0.1f, 0.82f, 0.06f), new(1, 0.6f, 1)).Build(Rim),
        ["Helmet"] = () => new Tailor()
            .Cone(Dye.White, 0.43f, 0.3f, 0.06f, new(0, 0.4f, 0), 0.02f, shade: 0.62f)
            .Ball(Dye.White, 0.31f, new(0, 0.42f, 0), new(1, 0.9f, 1), shade: 0.7f)
            .Roll(Dye.Blanket, 0.03f, 0.14f, new(0, 0.72f, 0)).Build(Rim),
        ["Crown"] = () => new Tailor().Add(Circlet(), Dye.White, new(0, 0.48f, 0)).Ball(Dye.Trim, 0.045f, new(0, 0.49f, 0.28f)).Build(Rim),

        ["Neckerchief"] = () => MarksmanParts.Scarf,
        ["Mask"] = () => new Tailor()
            .Box(Dye.Trim, new(0.52f, 0.2f, 0.49f), new(0, 0.76f, 0.005f), 0.08f)
            .Cone(Dye.Trim, 0.02f, 0.2f, 0.2f, new(0, 0.6f, 0.15f), 0.02f, new(14, 0, 0), shade: 0.92f)
            .Roll(Dye.Trim, 0.035f, 0.16f, new(0.07f, 0.7f, -0.27f), new(0, 0, 40), shade: 0.9f).Build(Rim),
        ["Poncho"] = () => new Tailor()
            .Cone(Dye.Blanket, 0.56f, 0.24f, 0.46f, new(0, 0.46f, 0), 0.06f)
            .Disc(Dye.Band, 0.535f, 0.05f, new(0, 0.3f, 0), 0.02f).Disc(Dye.Leather, 0.475f, 0.03f, new(0, 0.39f, 0), 0.01f)
            .Box(Dye.Trim, new(0.4f, 0.1f, 0.36f), new(0, 0.68f, 0), 0.045f).Build(Rim),
        ["Bow tie"] = () => new Tailor()
            .Box(Dye.White, new(0.36f, 0.08f, 0.34f), new(0, 0.655f, 0.01f), 0.035f)
            .Cone(Dye.Leather, 0.075f, 0.02f, 0.13f, new(-0.07f, 0.62f, 0.2f), 0.012f, new(0, 0, 90))
            .Cone(Dye.Leather, 0.075f, 0.02f, 0.13f, new(0.07f, 0.62f, 0.2f), 0.012f, new(0, 0, -90))
            .Ball(Dye.Leather, 0.032f, new(0, 0.62f, 0.21f))
            .Build(Rim),
        ["Cape"] = () => new Tailor()
            .Box(Dye.Trim, new(0.48f, 0.12f, 0.44f), new(0, 0.68f, 0), 0.05f)
            .Box(Dye.Trim, new(0.66f, 0.9f, 0.05f), new(0, 0.22f, -0.3f), 0.02f, new(10, 0, 0), shade: 0.92f)
            .Ball(Dye.Blanket, 0.05f, new(0, 0.67f, 0.23f)).Build(Rim),

        ["Bedroll"] = () => MarksmanParts.Pack,
        ["Bucket"] = () => new Tailor()
            .Cone(Dye.White, 0.17f, 0.22f, 0.4f, new(0, 0.36f, -0.36f), 0.02f, shade: 0.72f)
            .Disc(Dye.White, 0.232f, 0.045f, new(0, 0.55f, -0.36f), 0.015f, shade: 0.6f)
            .Disc(Dye.Leather, 0.2f, 0.02f, new(0, 0.57f, -0.36f), shade: 0.7f)
            .Box(Dye.Leather, new(0.06f, 0.5f, 0.05f), new(0, 0.42f, -0.19f), 0.02f)
            .Build(Rim),
        ["Barrel"] = () => new Tailor()
            .Disc(Dye.Pack, 0.2f, 0.5f, new(0, 0.4f, -0.37f), 0.06f)
            .Disc(Dye.Leather, 0.21f, 0.05f, new(0, 0.26f, -0.37f), 0.015f).Disc(Dye.Leather, 0.21f, 0.05f, new(0, 0.54f, -0.37f), 0.015f)
            .Roll(Dye.Blanket, 0.03f, 0.12f, new(0, 0.2f, -0.58f), new(90, 0, 0)).Build(Rim),
        ["Guitar"] = () => new Tailor()
            .Ball(Dye.Glove, 0.21f, new(0.06f, 0.16f, -0.29f), new(1, 1, 0.4f), shade: 1.15f)
            .Ball(Dye.Glove, 0.16f, new(0, 0.38f, -0.29f), new(1, 1, 0.42f), shade: 1.15f)
            .Ball(Dye.Leather, 0.065f, new(0.03f, 0.26f, -0.365f), new(1, 1, 0.3f), shade: 0.6f)
            .Box(Dye.Leather, new(0.06f, 0.5f, 0.05f), new(-0.11f, 0.72f, -0.29f), 0.02f, new(0, 0, 15))
            .Box(Dye.Leather, new(0.1f, 0.13f, 0.05f), new(-0.185f, 1, -0.29f), 0.02f, new(0, 0, 15), shade: 0.8f)
            .Build(Rim),
        ["Cactus"] = () => new Tailor()
            .Cone(Dye.Glove, 0.13f, 0.19f, 0.26f, new(0, 0.2f, -0.36f), 0.02f, shade: 1.2f)
            .Disc(Dye.Glove, 0.205f, 0.06f, new(0, 0.34f, -0.36f), 0.02f, shade: 1.3f)
            .Roll(Dye.Band, 0.11f, 0.66f, new(0, 0.62f, -0.36f))
            .Roll(Dye.Band, 0.06f, 0.26f, new(-0.2f, 0.72f, -0.36f))
            .Roll(Dye.Band, 0.055f, 0.2f, new(-0.13f, 0.6f, -0.36f), new(0, 0, 90))
            .Roll(Dye.Band, 0.055f, 0.2f, new(0.19f, 0.84f, -0.36f))
            .Roll(Dye.Band, 0.05f, 0.18f, new(0.12f, 0.74f, -0.36f), new(0, 0, 90))
            .Ball(Dye.Trim, 0.055f, new(0, 0.97f, -0.36f))
            .Build(Rim),
        ["Drum"] = () => new Tailor()
            .Disc(Dye.Trim, 0.3f, 0.3f, new(0, 0.36f, -0.38f), 0.02f, new(90, 0, 0))
            .Disc(Dye.White, 0.27f, 0.32f, new(0, 0.36f, -0.38f), 0.01f, new(90, 0, 0))
            .Disc(Dye.Blanket, 0.312f, 0.04f, new(0, 0.36f, -0.26f), 0.01f, new(90, 0, 0))
            .Disc(Dye.Blanket, 0.312f, 0.04f, new(0, 0.36f, -0.5f), 0.01f, new(90, 0, 0)).Build(Rim),
    };

    /// <summary>
    /// The ring and its points are put together in a MeshBuilder because they bring their own gold,
    /// which is none of the dyes. The crown then adds the finished mesh as one piece under the
    /// white dye and sets a ball at its front.
    /// </summary>
    static Mesh Circlet()
    {
        // The angle between neighbours follows from this number, so another count still spreads
        // the points evenly around the ring.
        const int points = 8;
        var gold = Color.Hex(0xFFC840);
        // The ring opens from a radius of 0.27 to 0.3, so it is a little wider at one end than at
        // the other.
        var ring = new MeshBuilder().Add(MeshShapes.Cone(0.27f, 0.3f, 0.16f, 0.02f), gold, default);
        for (var i = 0; i < points; i++)
        {
            // Neighbours stand Tau / 8 apart, which is 45 degrees. For i = 0 the sine is 0 and the
            // cosine 1, which puts the first point at (0, 0.12, 0.27), right in front; i = 2 gives
            // (0.27, 0.12, 0), at the side.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / points);
            ring.Add(MeshShapes.Cone(0.07f, 0, 0.14f, 0, 6), gold, new(0.27f * sin, 0.12f, 0.27f * cos));
        }
        // Build comes after the loop, as the points have to be in the mesh before it is finished.
        return ring.Build();
    }

    /// <summary>
    /// Taken from the wares and not from the shapes: a new hat needs an entry in both, since a
    /// shape without a ware isn't listed here and a ware without a shape yields no model.
    /// </summary>
    static IEnumerable<string> Hats => Wares.Hats.Select(static ware => ware.Name);

    static IEnumerable<string> Scarves => Wares.Scarves.Select(static ware => ware.Name);

    static IEnumerable<string> Packs => Wares.Packs.Select(static ware => ware.Name);

    /// <summary>
    /// Hats follow the head, so they turn and nod with it.
    /// </summary>
    [Template("Models/Items/Helmet/*", Names = nameof(Hats))]
    static SceneObject? Hat(string name) => Model(name, CustomizeType.Helmet, Bones.Head);

    /// <summary>
    /// Although worn at the neck, scarves hang on the hips, the bone that also carries the torso in
    /// BodyShapes. So they stay with the chest when the head turns.
    /// </summary>
    [Template("Models/Items/Neck/*", Names = nameof(Scarves))]
    static SceneObject? Scarf(string name) => Model(name, CustomizeType.Neck, Bones.Hips);

    /// <summary>
    /// Packs share the torso's bone too, and so keep their distance from the back.
    /// </summary>
    [Template("Models/Items/Bags/*", Names = nameof(Packs))]
    static SceneObject? Pack(string name) => Model(name, CustomizeType.Bags, Bones.Hips);

    /// <summary>As the shop shows it; null for what isn't worn.</summary>
    public static Picture? PictureOf(string name)
    {
        // A name without a shape is an ordinary case here, not an error: whoever asks gets null
        // and has to do without a picture.
        if (!shapes.TryGetValue(name, out var shape))
            return null;
        // Packs are worn on the back.
        var look = Wares.Packs.Any(ware => ware.Name == name) ? new Vector3(12, -24, 0) : new Vector3(14, 156, 0);
        // The two views differ by half a turn, 156 - (-24) = 180 degrees, so a pack is seen from
        // the side on which it is worn. The mesh is made inside the function, thus only when the
        // picture is really drawn up.
        return new($"{name} in the shop", () => new() { Dyed(shape()) }, new(150, 100), look);
    }

    /// <summary>
    /// The child bears the bone's name, which tells where on the wearer the mesh belongs, while
    /// ModelItem on the parent tells its kind. No material is set here, unlike in Dyed. Hats alone
    /// cast no shadow. An unknown name gives null.
    /// </summary>
    static SceneObject? Model(string name, CustomizeType type, string bone) =>
        shapes.TryGetValue(name, out var shape)
            ? new()
            {
                new ModelItem { CustomizeType = type },
                new SceneObject(bone) { new MeshDrawer { Mesh = shape(), CastsShadow = type != CustomizeType.Helmet } },
            }
            : null;

    /// <summary>
    /// In the shop there is no wearer to take colours from, so the picture uses the dyes of person
    /// 0, the first fighter.
    /// </summary>
    static MeshDrawer Dyed(Mesh mesh) => new() { Mesh = mesh, Material = new() { Texture = Dyes.Of(0)[0] } };
}
