using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>
/// Builds vehicles out of simple shapes, in metres, with their noses towards +z. What has no colour of its own is
/// painted: that part is a mesh by itself, the first of the model, so that another paint is another material.
/// </summary>
sealed class Coachwork
{
    /// <summary>In place of a colour.</summary>
    public static Color? Paint => null;

    public static readonly Color Glass = Color.Hex(0x2F4272);
    public static readonly Color Rubber = Color.Hex(0x2A2C44);
    public static readonly Color Chrome = Color.Hex(0xDCE3F4);
    public static readonly Color Wood = Color.Hex(0xB9774A);
    public static readonly Color Gold = Color.Hex(0xFFC531);
    public static readonly Color Cream = Color.Hex(0xFFF1DC);
    static readonly Color lamp = Color.Hex(0xFFF3BE);
    static readonly Color brakeLamp = Color.Hex(0xF0323C);

    /// <summary>From there on the paint has its full colour.</summary>
    const float FootHeight = 1;
    const float FootLight = 0.74f;
    const float Rim = 0.035f;

    readonly MeshBuilder paint = new();
    readonly MeshBuilder trim = new();

    /// <summary>Lies flat on the paint: a rim of its own would flicker through it.</summary>
    readonly MeshBuilder marks = new();

    readonly float width;
    readonly float length;
    readonly float wheel;
    readonly float floor;

    /// <summary>A body on four wheels, with lamps and bumpers.</summary>
    public Coachwork(float width, float length, float height, float wheel = 0.44f, float round = 0.28f)
    {
        (this.width, this.length, this.wheel) = (width, length, wheel);
        floor = wheel * 0.72f;
        Top = floor + height;
        Box(Paint, new(width, height, length), new(0, floor + height / 2, 0), round);
        Box(Rubber, new(width * 1.02f, 0.2f, length * 1.015f), new(0, floor + 0.14f, 0), 0.09f);
        marks.Box(Rubber, new(width * 0.94f, 0.1f, length * 0.95f), new(0, floor - 0.01f, 0))
            .Box(Chrome, new(0.6f, 0.2f, 0.08f), new(0, floor + height * 0.4f, -length / 2 - 0.02f), 0.02f);
        OnBothSides((_, side) =>
        {
            marks.Box(lamp, new(0.44f, 0.26f, 0.14f), new(side * width * 0.31f, floor + height * 0.62f, length / 2 - 0.01f), 0.06f)
                .Box(brakeLamp, new(0.46f, 0.22f, 0.14f), new(side * width * 0.31f, floor + height * 0.66f, -length / 2 + 0.01f), 0.05f);
            Wheel(new(side * (width / 2 - 0.12f), wheel, Axle), wheel, 0.34f, Chrome);
            Wheel(new(side * (width / 2 - 0.12f), wheel, -Axle), wheel, 0.34f, Chrome);
        });
    }

    /// <summary>The upper side of the body.</summary>
    public float Top { get; }

    float Axle => length * 0.31f;

    /// <summary>Windows all around, under a painted roof.</summary>
    /// <param name="at">How far before the middle.</param>
    public Coachwork Cabin(float at, float length, float height, bool hasRoof = true)
    {
        Box(Glass, new(width * 0.86f, height, length), new(0, Top + height / 2 - 0.08f, at), 0.22f);
        if (length > 1)
            OnBothSides((_, side) =>
                Box(Rubber, new(0.1f, 0.16f, 0.22f), new(side * (width * 0.5f + 0.07f), Top + 0.08f, at + length * 0.42f), 0.04f)
                    .Box(Rubber, new(0.3f, 0.06f, 0.08f), new(side * (width * 0.5f - 0.05f), Top + 0.06f, at + length * 0.42f)));
        return hasRoof
            ? Box(Paint, new(width * 0.82f, 0.22f, length * 0.78f), new(0, Top + height - 0.06f, at), 0.1f)
                .Box(Paint, new(width * 0.885f, height * 0.8f, 0.16f), new(0, Top + height * 0.42f, at - length * 0.06f), 0.05f)
            : this;
    }

    public Coachwork Wheel(Vector3 at, float radius, float width, Color hub) => this
        .Tube(Rubber, radius, width, at, 0.08f, new(0, 0, 90))
        .Tube(hub, radius * 0.5f, width + 0.04f, at, 0.04f, new(0, 0, 90));

    // The shapes. Two steps of rounding look like three on a car, and halve its corners.

    public Coachwork Box(Color? color, Vector3 size, Vector3 at, float round = 0, Vector3 turn = default) =>
        Add(MeshShapes.Box(size, round, round < 0.06f ? 1 : 2), color, at, turn);

    public Coachwork Ball(Color? color, float radius, Vector3 at, Vector3? scale = null, Vector3 turn = default) =>
        Add(MeshShapes.Sphere(radius, radius < 0.5f ? 12 : 20), color, at, turn, scale);

    public Coachwork Tube(Color? color, float radius, float height, Vector3 at, float round = 0, Vector3 turn = default) =>
        Add(MeshShapes.Cylinder(radius, height, round, radius < 0.2f ? 10 : 18), color, at, turn);

    public Coachwork Cone(Color? color, float radius, float topRadius, float height, Vector3 at, float round = 0, Vector3 turn = default) =>
        Add(MeshShapes.Cone(radius, topRadius, height, round, 16), color, at, turn);

    public Coachwork Capsule(Color? color, float radius, float height, Vector3 at, Vector3 turn = default) =>
        Add(MeshShapes.Capsule(radius, height), color, at, turn);

    /// <summary>Once with -1 and once with 1, to be multiplied with a distance to the right.</summary>
    public Coachwork OnBothSides(Action<Coachwork, float> add)
    {
        add(this, -1);
        add(this, 1);
        return this;
    }

    public Coachwork Times(int count, Action<Coachwork, int> add)
    {
        for (var i = 0; i < count; i++)
            add(this, i);
        return this;
    }

    /// <summary>The finished model, as vehicles of the road carry it. What is for sale gets its paint from the garage.</summary>
    public SceneObject Build(uint paintColor = 0xFFFFFF)
    {
        var body = paint.Build();
        var decor = new MeshBuilder().Add(trim.Build().Outlined(Rim), Color.White, default).Add(marks.Build(), Color.White, default);
        return new()
        {
            new SceneObject("Body")
            {
                new MeshDrawer
                {
                    Mesh = body.Grounded(FootHeight, FootLight).Outlined(Rim),
                    Material = Paints.Material(Color.Hex(paintColor)),
                },
            },
            new SceneObject("Trim") { decor.Build() },
            Solid(body.Bounds),
            Skidmarks(),
        };
    }

    // It stands on the ground with it: its wheels are for show.
    static SceneObject Solid(Bounds body)
    {
        var around = body.Include(Vector3.Zero);
        var solid = new SceneObject("Collider") { new BoxCollider { Size = around.Size, Center = around.Center } };
        solid.Tag = "Collider";
        return solid;
    }

    /// <summary>What the rear wheels leave behind: vehicles show copies of it.</summary>
    SceneObject Skidmarks()
    {
        var tracks = new MeshBuilder();
        OnBothSides((_, side) =>
            tracks.Add(MeshShapes.Plane(0.26f, 2.4f), Rubber.WithAlpha(0.45f), new(side * (width / 2 - 0.12f), 0.03f, -Axle)));
        var skidmarks = new SceneObject("skidmarks")
        {
            new MeshDrawer { Mesh = tracks.Build(), Material = new Material { IsTransparent = true } },
        };
        skidmarks.Active = false;
        return skidmarks;
    }

    Coachwork Add(Mesh shape, Color? color, Vector3 at, Vector3 turn = default, Vector3? scale = null)
    {
        (color is null ? paint : trim).Add(shape, color ?? Color.White, at, turn, scale);
        return this;
    }
}
