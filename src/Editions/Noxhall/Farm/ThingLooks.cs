/*
 * Puts together the visible and solid parts of what players use: meshes built once, box colliders,
 * lights and the voices for work. Solid is the common base for machines and the shut gate, while
 * the other methods assemble their own objects. Machines are modelled facing Z and then turned by
 * Aside as a whole, collider included. Lights that belong to a machine but are made apart from it,
 * in Light and Fault, take their place from Head, which repeats that turn.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// What one sees of the things that people use, and where they are solid. All look to where one stands to use them. Whatever is
/// mended lights up: the night itself shows who is winning.
/// </summary>
static class ThingLooks
{
    /// <summary>Machines are worked on from their side: from above, whoever stood before them would hide them.</summary>
    const float Aside = -90;

    static readonly Color wood = Color.Hex(0xA87048), darkWood = Color.Hex(0x5B3A2A);

    /// <summary>
    /// The pole and the lamp box at X = -0.62 and the exhaust at X = 0.6 are what Head and the
    /// smoke in Light are measured from; move them together.
    /// </summary>
    static readonly Mesh machine = new MeshBuilder()
        .Box(FarmColors.Black, new(1.7f, 0.2f, 1.2f), new(0, 0.12f, 0), 0.06f)
        .Box(FarmColors.Rust, new(1, 0.85f, 0.9f), new(0.25f, 0.62f, 0), 0.14f)
        .Cylinder(FarmColors.Iron, 0.4f, 0.55f, new(-0.52f, 0.62f, 0), 0.08f, new(0, 0, 90))
        .Box(FarmColors.Iron.Lighter(0.2f), new(0.5f, 0.4f, 0.1f), new(0.25f, 0.68f, 0.46f), 0.05f)
        .Cylinder(FarmColors.Black, 0.09f, 0.7f, new(0.6f, 1.2f, -0.2f), 0.03f)
        .Box(FarmColors.Brass, new(1.04f, 0.12f, 0.94f), new(0.25f, 0.95f, 0), 0.05f)
        .Cylinder(FarmColors.Black, 0.05f, 2.4f, new(-0.62f, 1.5f, -0.42f), 0.02f)
        .Box(FarmColors.Black, new(0.7f, 0.35f, 0.2f), new(-0.62f, 2.75f, -0.36f), 0.06f)
        .Build().Grounded(1.2f, 0.6f);

    static readonly Mesh fuses = new MeshBuilder()
        .Box(Color.Hex(0x4E7A6A), new(1.2f, 1.7f, 0.5f), new(0, 1, 0), 0.08f)
        .Box(Color.Hex(0xC8D8C8), new(0.9f, 1.1f, 0.1f), new(0, 1.1f, 0.25f), 0.05f)
        .Box(FarmColors.Red, new(0.16f, 0.5f, 0.24f), new(-0.25f, 1.2f, 0.36f), 0.05f, new(30, 0, 0))
        .Cylinder(FarmColors.Black, 0.06f, 1.4f, new(0.4f, 2.4f, 0)).Build();

    static readonly Mesh post = new MeshBuilder()
        .Cylinder(FarmColors.Black, 0.1f, 3.4f, new(0, 1.7f, 0), 0.03f)
        .Box(FarmColors.Black, new(0.14f, 0.12f, 1), new(0, 3.35f, 0.4f), 0.04f)
        .Cone(FarmColors.Black, 0.34f, 0.1f, 0.25f, new(0, 3.2f, 0.8f), 0.03f)
        .Box(FarmColors.Black, new(0.4f, 0.2f, 0.4f), new(0, 0.1f, 0), 0.06f).Build();

    /// <summary>
    /// Three blades around a hub at height 0.5, 120 degrees apart and each twisted by 25.
    /// </summary>
    static readonly Mesh blades = new MeshBuilder()
        .Cylinder(FarmColors.Brass, 0.14f, 0.3f, new(0, 0.5f, 0), 0.05f, new(90, 0, 0))
        .Box(FarmColors.Brass, new(0.22f, 0.62f, 0.08f), new(0, 0.85f, 0), 0.07f, new(0, 25, 0))
        .Box(FarmColors.Brass, new(0.22f, 0.62f, 0.08f), new(0.32f, 0.32f, 0), 0.07f, new(0, 25, 120))
        .Box(FarmColors.Brass, new(0.22f, 0.62f, 0.08f), new(-0.32f, 0.32f, 0), 0.07f, new(0, 25, -120)).Build();

    /// <summary>
    /// Starts at X = 0, where the hinge is, so that turning the object swings the door. DoorLeaf
    /// moves it by -0.62, half its width, which centres the shut door in its opening.
    /// </summary>
    static readonly Mesh leaf = new MeshBuilder()
        .Box(Color.Hex(0x8A5A3C), new(1.25f, 2.15f, 0.12f), new(0.62f, 1.08f, 0), 0.04f)
        .Box(Color.Hex(0x6A4028), new(1.1f, 0.14f, 0.16f), new(0.62f, 0.5f, 0), 0.03f)
        .Box(Color.Hex(0x6A4028), new(1.1f, 0.14f, 0.16f), new(0.62f, 1.6f, 0), 0.03f)
        .Sphere(FarmColors.Brass, 0.08f, new(1.1f, 1.05f, 0.1f)).Build();

    /// <summary>
    /// Has its hinge at X = 0 like the door, and is 1.5 wide: two of them fill the gate.
    /// </summary>
    static readonly Mesh wing = new MeshBuilder()
        .Box(wood, new(1.5f, 2.3f, 0.22f), new(0.75f, 1.25f, 0), 0.05f)
        .Box(wood.Lighter(0.2f), new(1.5f, 0.2f, 0.3f), new(0.75f, 0.6f, 0), 0.04f)
        .Box(wood.Lighter(0.2f), new(1.5f, 0.2f, 0.3f), new(0.75f, 1.9f, 0), 0.04f)
        .Box(wood.Lighter(0.2f), new(1.8f, 0.2f, 0.28f), new(0.75f, 1.25f, 0), 0.04f, new(0, 0, 42)).Build();

    /// <summary>
    /// The inner sides of the posts are at -1.5 and 1.5, just where Gate hangs the wings.
    /// </summary>
    static readonly Mesh gateFrame = new MeshBuilder()
        .Box(wood.Lighter(-0.15f), new(0.5f, 3.4f, 0.5f), new(-1.75f, 1.7f, 0), 0.08f)
        .Box(wood.Lighter(-0.15f), new(0.5f, 3.4f, 0.5f), new(1.75f, 1.7f, 0), 0.08f)
        .Box(wood, new(4.4f, 0.5f, 0.4f), new(0, 3.4f, 0), 0.08f).Build();

    static readonly Mesh hull = new MeshBuilder()
        .Box(wood, new(1.5f, 0.55f, 3.4f), new(0, 0.1f, 0), 0.25f)
        .Box(darkWood, new(1.05f, 0.2f, 2.9f), new(0, 0.36f, 0), 0.08f)
        .Box(wood.Lighter(0.25f), new(1.3f, 0.1f, 0.35f), new(0, 0.45f, -0.3f), 0.03f)
        .Box(wood.Lighter(0.25f), new(1.3f, 0.1f, 0.35f), new(0, 0.45f, 0.8f), 0.03f)
        .Box(FarmColors.Red, new(1.54f, 0.12f, 3.44f), new(0, 0.3f, 0), 0.06f)
        .Box(FarmColors.Iron, new(0.4f, 0.7f, 0.4f), new(0, 0.55f, -1.75f), 0.1f).Build();

    static readonly Mesh bollard = new MeshBuilder()
        .Cylinder(darkWood, 0.16f, 0.9f, new(0, 0.35f, 0), 0.05f)
        .Cylinder(FarmColors.Cream, 0.22f, 0.12f, new(0, 0.5f, 0), 0.05f)
        .Cylinder(FarmColors.Cream, 0.21f, 0.12f, new(0, 0.62f, 0), 0.05f)
        .Box(FarmColors.Cream, new(0.8f, 0.07f, 0.07f), new(0.45f, 0.42f, 0), 0.03f, new(0, 0, -20)).Build();

    static readonly Mesh bars = Bars();

    public static SceneObject Generator()
    {
        // A little wider than it looks: between it and a wall nobody squeezes in, where the hunter couldn't follow.
        var generator = Solid(new(1.6f, 2, 1.5f), machine, new() { Work = Tones.Cough, Done = Tones.Start, Hum = Tones.Hum });
        // Added before the turn below, so the sparks turn with the machine.
        generator.Add(FarmEffects.Sparks(new(0, 1, 0.3f)));
        return generator.Put(default, Aside);
    }

    public static SceneObject MainSwitch() =>
        Solid(new(1.2f, 2, 0.6f), fuses, new() { Work = Tones.Torch, Pause = 0.8f, Done = Tones.Switch }).Put(default, Aside);

    /// <summary>Hollow, also for whoever is put into it.</summary>
    public static SceneObject Cage()
    {
        // An octagon whose sides are 1.12 from the middle needs walls of 2 * 1.12 * tan(22.5°) =
        // 0.93. At 0.94 they just overlap, so the corners are closed, and the middle stays free
        // for the prisoner.
        const int sides = 8;
        var cage = new SceneObject("Look") { bars };
        for (var i = 0; i < sides; i++)
        {
            // Radians for the place, degrees for the turn, both from the same i: side 2 stands at
            // X = 1.12 and is turned by 90.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            cage.Add(new SceneObject("Side", new Vector3(sin, 0, cos) * 1.12f, i * 360f / sides)
            {
                new BoxCollider { Size = new(0.94f, 2.5f, 0.14f), Center = new(0, 1.25f, 0) },
            });
        }
        return cage;
    }

    /// <summary>Burns over a prisoner.</summary>
    public static SceneObject CageLight() => Lantern.Make(Lantern.Red, 7, new(0, 3, 0), 1.4f, 0.14f);

    /// <summary>Shut it is solid, and red; open it shows the way with a green light.</summary>
    public static SceneObject Gate(bool isOpen)
    {
        // Open, it has neither collider nor voice, so one can walk through. Shut, the box spans
        // the 3 metres between the posts; it gets no mesh because frame and wings are added below.
        var gate = isOpen ? new SceneObject("Open") : Solid(new(3, 2.5f, 0.3f), null, new() { Work = Tones.Gate, Pause = 2 });
        gate.Add(new SceneObject("Frame") { gateFrame });
        // Shut, the wings point at each other, at 0 and 180 degrees. Open, each has turned by 100,
        // so both stand on the same side and leave a little more than the full width.
        gate.Add(new SceneObject("Left wing", new(-1.5f, 0, 0), isOpen ? 100 : 0) { wing });
        gate.Add(new SceneObject("Right wing", new(1.5f, 0, 0), isOpen ? 80 : 180) { wing });
        gate.Add(isOpen
            ? Lantern.Make(Lantern.Green, 11, new(0, 3.85f, 0.4f), 1.4f)
            : Lantern.Make(Lantern.Red, 6, new(0, 3.85f, 0.4f), 0.8f));
        return gate;
    }

    /// <summary>
    /// Has no collider, so it stops nobody.
    /// </summary>
    public static SceneObject Propeller() => new("Look")
    {
        blades, Lantern.Halo(Lantern.Amber, 2.4f, new(0, 0.6f, 0)), new WorkVoice { Done = Tones.Ping },
    };

    /// <summary>It lies in the water behind its place; what it lacks at first is the propeller.</summary>
    public static SceneObject Boat(bool isWhole)
    {
        var boat = new SceneObject(isWhole ? "Ready" : "Broken", new(0, -0.2f, -2))
        {
            hull,
            Lantern.Make(Lantern.Amber, 6, new(0, 1.1f, 1.4f), isWhole ? 1.3f : 0.8f, 0.12f),
        };
        // Sits below the motor at the stern, with the same mesh as the propeller that is found on
        // the farm.
        if (isWhole)
            boat.Add(new SceneObject("Propeller", new(0, -0.35f, -2)) { blades });
        return boat;
    }

    /// <summary>Holds the boat until somebody casts off.</summary>
    public static SceneObject Mooring() => new("Mooring") { bollard, new WorkVoice { Failed = Tones.Plunge } };

    /// <summary>Turns on its hinge, which is its own place.</summary>
    public static SceneObject DoorLeaf() => new("Leaf", new(-0.62f, 0, 0)) { leaf, new DoorVoice() };

    /// <summary>
    /// The light hangs just below the shade, whose middle is at height 3.2 and 0.8 out from the
    /// post.
    /// </summary>
    public static SceneObject LampPost() => new("Lamp post") { post, Lantern.Make(Lantern.Amber, 9, new(0, 2.95f, 0.8f), 1.7f) };

    /// <summary>Burns where there is power again, and lights up that part of the farm.</summary>
    public static SceneObject Light()
    {
        // Head is already turned by Aside, as this light isn't a child of the turned machine.
        var light = Lantern.Make(Lantern.Warm, 13, Head, 1.6f, 0.17f);
        // From the lamp to the top of the exhaust, in the machine's own directions: 0.6 + 0.62 =
        // 1.22 along X and 2.72 - 1.1 = 1.62 up. As an offset from the lamp it needs the same turn
        // as Head.
        light.Add(FarmEffects.Smoke(Vector3.Transform(new(1.22f, -1.1f, 0), Angles.FromEuler(0, Aside, 0))));
        return light;
    }

    /// <summary>Burns where there is work to do.</summary>
    public static SceneObject Fault() => new("Fault") { new FaultLight(), Lantern.Make(Lantern.Red, 5.5f, Head, 0.9f, 0.13f) };

    /// <summary>Of the lamp over a machine.</summary>
    static Vector3 Head => Vector3.Transform(new(-0.62f, 2.72f, -0.2f), Angles.FromEuler(0, Aside, 0));

    static SceneObject Solid(Vector3 size, Mesh? mesh, WorkVoice voice)
    {
        // Lifted by half its height, so that the box stands on the ground instead of being sunk
        // into it.
        var look = new SceneObject("Look") { voice, new BoxCollider { Size = size, Center = new(0, size.Y / 2, 0) } };
        if (mesh is not null)
            look.Add(mesh);
        return look;
    }

    static Mesh Bars()
    {
        var cage = new MeshBuilder()
            .Cylinder(FarmColors.Rust, 1.2f, 0.22f, new(0, 0.12f, 0), 0.06f)
            .Cylinder(FarmColors.Black, 1.05f, 0.05f, new(0, 0.25f, 0))
            .Box(FarmColors.Rust, new(2.3f, 0.14f, 0.2f), new(0, 2.5f, 0), 0.05f)
            .Box(FarmColors.Rust, new(0.2f, 0.14f, 2.3f), new(0, 2.5f, 0), 0.05f)
            .Cylinder(FarmColors.Black, 0.12f, 0.35f, new(0, 2.7f, 0), 0.04f);
        for (var i = 0; i < 12; i++)
        {
            // Twelve directions, 30 degrees apart. The pieces of the upper ring are 0.66 long
            // where 0.6 would just meet, so they overlap, and the bars run from 0.2 to 2.4, with
            // their ends hidden in base and ring.
            var way = new Vector3(MathF.Sin(i * MathF.Tau / 12), 0, MathF.Cos(i * MathF.Tau / 12));
            cage.Box(
                FarmColors.Rust.Lighter(0.1f), new(0.66f, 0.16f, 0.14f), way * 1.12f + new Vector3(0, 2.42f, 0), 0.04f, new(0, i * 30, 0))
                .Add(MeshShapes.Cylinder(0.05f, 2.2f, sides: 6), FarmColors.Iron.Lighter(0.3f), way * 1.1f + new Vector3(0, 1.3f, 0));
        }
        return cage.Build();
    }
}
