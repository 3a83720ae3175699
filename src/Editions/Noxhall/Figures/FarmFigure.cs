/*
 * Builds the scene object of a costume out of box and sphere meshes. Model looks the costume up by
 * name, and Living adds lights and a voice to what Make returns; Make alone gives the bare figure.
 * Head and arms hang on the hips and the tool on the right arm's hand, while the legs hang on the
 * model itself. The parts bear the names from Figure, by which FarmGait finds them when it wakes,
 * and which it then turns.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// The people of the farm: a dozen rounded boxes, known by their hats, their shoulders and one clear colour. Their rims shine a
/// little, or nobody would see who comes.
/// </summary>
static class FarmFigure
{
    /// <summary>They are drawn three units high, and two metres tall.</summary>
    const float Scale = 0.66f;

    const float Rim = 0.05f;

    const uint Ink = 0x1A2140;

    static readonly Color blood = Color.Hex(0x9A2A2A);

    /// <summary>
    /// Figures share these two, so changing one in place recolours every rim that uses it.
    /// </summary>
    static readonly Material moonRim = RimOf(0x8FB4E8), bloodRim = RimOf(0xC8323C);

    [Template("Figures/*", Names = nameof(Names))]
    static SceneObject? Model(string name) => Costume.Of(name) is { } costume ? Living(costume) : null;

    static SceneObject Living(Costume costume)
    {
        var figure = Make(costume).With(FigureLights.Of(costume));
        figure.Add(new FigureVoice { Pain = Cries.PainOf(costume), Fear = Cries.FearOf(costume) });
        return figure;
    }

    static IEnumerable<string> Names => Costume.Names;

    /// <summary>Without lights, as for a stage.</summary>
    public static SceneObject Make(Costume costume)
    {
        // Limbs thicken with the root of the girth, while the shoulders widen with the girth
        // itself: at 1.62 a leg is 0.36 * 1.27 = 0.46 wide.
        var (wide, leg, arm) = (costume.Girth, Limb(costume.Trousers, Ink, 0.36f * MathF.Sqrt(costume.Girth), 1), ArmOf(costume));
        SceneObject Part(string name, Vector3 at, Mesh mesh) => new(name, at) { mesh, RimAround(mesh, costume.IsHunter) };
        // FarmGait sets the hips to 1.05 plus its bounce in each pose, so that height has to be
        // changed in both places. The legs are kept out of the hips, or they would bounce and lean
        // with the body.
        return new SceneObject("Model")
        {
            new Animator(),
            new FarmGait { IsHunter = costume.IsHunter },
            Part(Figure.Hips, new(0, 1.05f, 0), Torso(costume))
                .With(Part(Figure.Head, costume.IsHunter ? new(0, 0.92f, 0.16f) : new(0, 0.98f, 0), HeadOf(costume)))
                .With(Part(Figure.LeftArm, new(-0.62f * wide, 0.86f, 0), arm))
                .With(Part(Figure.RightArm, new(0.62f * wide, 0.86f, 0), arm)
                    .With(new SceneObject(Figure.Hand, new(0, -0.92f, 0.1f)) { Tools.Make(costume.Tool) })),
            Part(Figure.LeftLeg, new(-0.24f * wide, 1, 0), leg),
            Part(Figure.RightLeg, new(0.24f * wide, 1, 0), leg),
        }.Put(default, scale: Scale * costume.Size);
    }

    /// <summary>
    /// Gives back the parent and not the part, so that calls in a row add siblings.
    /// </summary>
    static SceneObject With(this SceneObject thing, SceneObject part)
    {
        thing.Add(part);
        return thing;
    }

    static Material RimOf(uint color) => new() { Color = Color.Hex(color), Look = Look.Unlit };

    static SceneObject RimAround(Mesh mesh, bool isHunter)
    {
        // This relies on Outlined putting its shell behind the mesh's own corners and indices.
        // Both are cut at the old lengths, and the shell's indices are lowered by the number of
        // corners: with 24 corners, index 24 becomes 0. As a mesh of its own the rim can have an
        // unlit material and cast no shadow.
        var (corners, indices, both) = (mesh.Vertices.Length, mesh.Indices.Length, mesh.Outlined(Rim, Color.White));
        var rim = new Mesh(
            [.. both.Vertices[corners..]], [.. both.Indices[indices..].ToArray().Select(corner => (ushort)(corner - corners))]);
        return new("Rim") { new MeshDrawer { Mesh = rim, Material = isHunter ? bloodRim : moonRim, CastsShadow = false } };
    }

    static Mesh Torso(Costume costume)
    {
        var shirt = Color.Hex(costume.Shirt);
        var trousers = Color.Hex(costume.Trousers);
        var wide = costume.Girth;
        var deep = MathF.Sqrt(costume.Girth);
        var torso = new MeshBuilder()
            .Box(shirt, new(wide, 1.02f, 0.62f * deep), new(0, 0.52f, 0), 0.26f)
            .Box(trousers, new(0.88f * wide, 0.34f, 0.58f * deep), new(0, 0.08f, 0), 0.12f);
        // Hunters get a hump at the back, survivors two braces. These are 0.68 deep, just more
        // than the shirt of the broadest survivor (0.62 * √1.14 = 0.66); from a girth of about 1.2
        // the shirt would swallow them.
        if (costume.IsHunter)
            torso.Sphere(shirt.Lighter(-0.08f), 0.52f * wide, new(0, 0.86f, -0.12f), new(1, 0.62f, 0.7f));
        else
            torso.Box(trousers, new(0.15f, 0.95f, 0.68f), new(-0.27f * wide, 0.55f, 0), 0.05f)
                .Box(trousers, new(0.15f, 0.95f, 0.68f), new(0.27f * wide, 0.55f, 0), 0.05f);
        if (costume.Apron is { } apron)
        {
            // The stains are thicker than the apron and lie a little further out, or they would
            // vanish in it.
            torso.Box(Color.Hex(apron), new(wide * 0.78f, 1.05f, 0.1f), new(0, 0.26f, 0.34f * deep), 0.05f)
                .Box(blood, new(0.34f, 0.28f, 0.11f), new(-0.16f, 0.12f, 0.345f * deep), 0.1f)
                .Box(blood, new(0.16f, 0.4f, 0.11f), new(0.24f, 0.42f, 0.345f * deep), 0.06f);
        }
        // Bands at 0.2, 0.5 and 0.8, slightly wider and deeper than the shirt so that they show.
        for (var i = 0; i < 3 && costume.Stripes is not null; i++)
            torso.Box(Color.Hex(costume.Stripes.Value), new(wide * 1.02f, 0.13f, 0.64f * deep), new(0, 0.2f + i * 0.3f, 0), 0.06f);
        return torso.Build();
    }

    static Mesh HeadOf(Costume costume)
    {
        var (head, hat, size) = (new MeshBuilder(), Color.Hex(costume.HatColor), costume.IsHunter ? 0.1f : 0.075f);
        // A sack covers the whole head, so the box takes the hat's colour. A pumpkin has no box:
        // the loop below makes the head.
        if (costume.Hat != Hat.Pumpkin)
            head.Box(costume.Hat == Hat.Sack ? hat : Color.Hex(costume.Skin), new(0.92f, 0.86f, 0.86f), new(0, 0.4f, 0), 0.3f);
        // Six ribs stand 60 degrees apart and 0.2 from the middle, every second one darker.
        for (var i = 0; i < 6 && costume.Hat == Hat.Pumpkin; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
            head.Sphere(hat.Lighter(i % 2 * -0.1f), 0.42f, new(sin * 0.2f, 0.46f, cos * 0.2f), new(1, 1.1f, 1));
        }
        // The pumpkin reaches 0.2 + 0.42 = 0.62 forward and the box only 0.43, so its eyes sit
        // further out or they would be buried.
        var eyes = costume.Hat == Hat.Pumpkin ? 0.58f : 0.41f;
        head.Sphere(Color.Hex(costume.Eyes), size, new(-0.2f, 0.42f, eyes)).Sphere(Color.Hex(costume.Eyes), size, new(0.2f, 0.42f, eyes));
        if (costume.Hat == Hat.Pumpkin)
            head.Box(Color.Hex(costume.Eyes), new(0.5f, 0.09f, 0.1f), new(0, 0.2f, 0.58f), 0.02f)
                .Box(Color.Hex(costume.Eyes), new(0.1f, 0.16f, 0.1f), new(0, 0.25f, 0.58f), 0.02f);
        if (costume.HasPlait)
            head.Capsule(Color.Hex(costume.Hair), 0.13f, 0.75f, new(0.2f, 0.1f, -0.5f), new(-20, 0, 12))
                .Sphere(FarmColors.Red, 0.1f, new(0.27f, -0.24f, -0.62f));
        return head.Wear(costume.Hat, hat, Color.Hex(costume.Hair)).Build();
    }

    /// <summary>
    /// A limb is symmetrical in X, so Make can use this one mesh for left and right.
    /// </summary>
    static Mesh ArmOf(Costume costume) => Limb(costume.Shirt, costume.Skin, 0.3f * MathF.Sqrt(costume.Girth), 0.86f);

    // Hangs from its joint.
    static Mesh Limb(uint cloth, uint end, float width, float length) => new MeshBuilder()
        .Box(Color.Hex(cloth).Lighter(-0.06f), new(width, length * 0.72f, width), new(0, -length * 0.33f, 0), width * 0.4f)
        .Box(Color.Hex(end), new(width * 1.02f, length * 0.3f, width * 1.25f), new(0, -length * 0.85f, width * 0.12f), width * 0.35f)
        .Build();
}
