namespace Fairground.World;

/// <summary>
/// People, made to be known from above: big heads, broad shoulders, one clear colour. They are made of named parts, which
/// <see cref="Gait"/> moves. What somebody wears or carries beyond an outfit is a child of the part that it goes with.
/// </summary>
public static class Figure
{
    /// <summary>From the soles to the hair.</summary>
    public const float Height = 3;

    /// <summary>So much room a person takes.</summary>
    public const float Radius = 1;

    public const string Hips = "Hips_jnt", Head = "Head", LeftArm = "ArmL", RightArm = "ArmR", LeftLeg = "LegL", RightLeg = "LegR";

    /// <summary>In the right hand. What it holds points down, as the arm does: a raised arm points it forward.</summary>
    public const string Hand = "WeaponContainer";

    const float Rim = 0.045f;

    static readonly Color ink = Color.Hex(0x2A2347);

    /// <summary>
    /// Standing on its place, looking forward. Keep it in a template: copies share their meshes, and a crowd of equal ones
    /// is drawn as one.
    /// </summary>
    /// <param name="height">Games measure the world differently.</param>
    /// <param name="fineness">Above 1 for somebody who is seen from near: see <see cref="MeshBuilder.Fineness"/>.</param>
    public static SceneObject Of(Outfit outfit, float height = Height, int fineness = 1)
    {
        var arm = Limb(Color.Hex(outfit.Shirt).Lighter(-0.06f), Color.Hex(outfit.Skin), 0.3f, 0.82f, fineness);
        var leg = Limb(Color.Hex(outfit.Trousers), ink, 0.36f, 1, fineness);
        return new SceneObject("Model")
        {
            new Animator(),
            new Gait(),
            new SceneObject(Hips, new(0, 1.05f, 0))
            {
                Torso(outfit, fineness),
                new SceneObject(Head, new(0, 0.98f, 0)) { HeadOf(outfit, fineness) },
                new SceneObject(LeftArm, new(-0.62f, 0.86f, 0)) { arm },
                new SceneObject(RightArm, new(0.62f, 0.86f, 0)) { arm, new SceneObject(Hand, new(0, -0.8f, 0.1f)) },
            },
            new SceneObject(LeftLeg, new(-0.24f, 1, 0)) { leg },
            new SceneObject(RightLeg, new(0.24f, 1, 0)) { leg },
        }.Put(default, scale: height / Height);
    }

    static Mesh Torso(Outfit outfit, int fineness)
    {
        var torso = new MeshBuilder { Fineness = fineness }
            .Box(Color.Hex(outfit.Shirt), new(1, 1.02f, 0.62f), new(0, 0.52f, 0), 0.26f)
            .Box(Color.Hex(outfit.Trousers), new(0.88f, 0.3f, 0.56f), new(0, 0.06f, 0), 0.12f);
        if (outfit.Vest is { } vest)
            torso.Box(Color.Hex(vest), new(1.06f, 0.62f, 0.7f), new(0, 0.62f, 0), 0.2f);
        return torso.Build().Outlined(Rim);
    }

    static Mesh HeadOf(Outfit outfit, int fineness)
    {
        var head = new MeshBuilder { Fineness = fineness }
            .Box(Color.Hex(outfit.Skin), new(0.92f, 0.86f, 0.86f), new(0, 0.4f, 0), 0.3f)
            .Box(Color.Hex(outfit.Hair), new(1, 0.5f, 0.94f), new(0, 0.66f, -0.06f), 0.22f);
        if (outfit.Cap is { } cap)
        {
            head.Box(Color.Hex(cap), new(1.06f, 0.4f, 1), new(0, 0.8f, -0.02f), 0.18f)
                .Box(Color.Hex(cap).Lighter(-0.25f), new(0.8f, 0.1f, 0.5f), new(0, 0.66f, 0.6f), 0.05f);
        }
        // Eyes without a rim: it would scratch the face around them.
        return new MeshBuilder { Fineness = fineness }
            .Add(head.Build().Outlined(Rim), Color.White, default)
            .Sphere(ink, 0.07f, new(-0.2f, 0.4f, 0.42f))
            .Sphere(ink, 0.07f, new(0.2f, 0.4f, 0.42f))
            .Build();
    }

    // Hangs from its joint.
    static Mesh Limb(Color cloth, Color end, float width, float length, int fineness) => new MeshBuilder { Fineness = fineness }
        .Box(cloth, new(width, length * 0.72f, width), new(0, -length * 0.33f, 0), width * 0.4f)
        .Box(end, new(width * 1.02f, length * 0.3f, width * 1.25f), new(0, -length * 0.85f, width * 0.12f), width * 0.35f)
        .Build().Outlined(Rim);
}
