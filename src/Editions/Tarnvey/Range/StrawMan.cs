/*
 * Makes a target that reports its own hits to the UI. OnUpdate compares hit points with those of
 * the frame before, and Cry turns a loss into a sound and a Hit message, which RangeNumbers
 * counts. The Destroy message tells beforehand whether the head was struck. Make joins the figure,
 * its colliders, life and animator, whose "Dead" flag chooses between standing and lying.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Somebody to practise on. He falls over, and stands up elsewhere.</summary>
public sealed class StrawMan : BehaviourBase, IHitHandler
{
    const float SecondsToFall = 0.35f;

    /// <summary>
    /// Hit points as last seen. It is renewed each frame, so a rise, as when he is restored, passes
    /// without a cry.
    /// </summary>
    float hitPoints;
    bool wasHead;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    /// <summary>
    /// Looked up at the first use and kept; the HitPointsSystem must sit on the same object.
    /// </summary>
    HitPointsSystem Life => field ??= Get<HitPointsSystem>()!;

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Destroy)
            wasHead = parameters.Get<bool>();
        else if (message == Message.Respawn)
            GetBelow<Animator>()?.Set("Dead", false);
    }

    protected override void OnStart() => hitPoints = Life.HitPoints.Current;

    protected override void OnUpdate()
    {
        var present = Life.HitPoints.Current;
        // Hits that land between two updates count as one: from 100 to 70 gives a single cry of
        // 30, whether from one bullet or two.
        if (present < hitPoints)
            Cry(hitPoints - present);
        hitPoints = present;
    }

    // Nobody survives a hit in the head.
    void Cry(float damage)
    {
        // wasHead stays set after a death, so it counts only while hit points are at their
        // minimum. Otherwise the first harmless hit after he stands up again would ring as a head
        // shot.
        var isHead = wasHead && Life.HitPoints.Minimum;
        Sounds?.Play(isHead ? Tones.HeadBell : Tones.Knock, Transform.Position);
        // RangeNumbers picks these by type: the float is the damage, and ColliderType decides
        // whether the head count rises.
        StaticType.UI.Reaction(Message.Hit, damage, Transform.Position, Transform, isHead ? ColliderType.Head : ColliderType.Body);
    }

    // What he is made of.

    static readonly Color straw = Color.Hex(0xF0CC72), sack = Color.Hex(0xD9B382), wood = Color.Hex(0x8A5A34), ink = Color.Hex(0x33231F);

    // What is painted on comes after the rim, or each ring would have one of its own.
    static readonly Mesh body = new MeshBuilder().Add(new MeshBuilder()
        .Cylinder(wood, 0.05f, 1.1f, new(0, 0.5f, 0), 0.01f)
        .Cylinder(wood.Lighter(0.1f), 0.045f, 1.5f, new(0, 1.34f, 0), 0.01f, new(0, 0, 90))
        .Box(sack, new(0.56f, 0.74f, 0.36f), new(0, 1.16f, 0), 0.15f)
        .Box(straw, new(0.46f, 0.14f, 0.3f), new(0, 0.76f, 0), 0.06f)
        .Sphere(straw, 0.09f, new(-0.76f, 1.34f, 0))
        .Sphere(straw, 0.09f, new(0.76f, 1.34f, 0))
        .Build().Outlined(0.02f), Color.White, default)
        .Cylinder(Color.Hex(0xF7EBD0), 0.2f, 0.02f, new(0, 1.2f, 0.185f), 0, new(90, 0, 0))
        .Cylinder(Color.Hex(0xE2452C), 0.14f, 0.03f, new(0, 1.2f, 0.185f), 0, new(90, 0, 0))
        .Cylinder(Color.Hex(0xF7EBD0), 0.07f, 0.04f, new(0, 1.2f, 0.185f), 0, new(90, 0, 0))
        .Build();

    /// <summary>
    /// The eyes are added after the outline and so get no rim. They lie about 0.235 from the head's
    /// centre, just inside its radius of 0.24, so that roughly half of each shows.
    /// </summary>
    static readonly Mesh head = new MeshBuilder().Add(new MeshBuilder()
        .Sphere(sack.Lighter(0.1f), 0.24f, new(0, 1.76f, 0))
        .Cylinder(wood.Lighter(-0.1f), 0.42f, 0.05f, new(0, 1.9f, 0), 0.02f)
        .Cone(wood.Lighter(-0.1f), 0.25f, 0.18f, 0.24f, new(0, 2.02f, 0), 0.06f)
        .Build().Outlined(0.02f), Color.White, default)
        .Sphere(ink, 0.035f, new(-0.09f, 1.79f, 0.215f))
        .Sphere(ink, 0.035f, new(0.09f, 1.79f, 0.215f))
        .Build();

    /// <summary>He turns about his foot.</summary>
    static AnimatorStates Falls =>
    [
        new AnimatorState("Stand").When("Dead", false).Turn(default, SecondsToFall),
        new AnimatorState("Fall").When("Dead", true).Turn(new(-84, 0, 0), SecondsToFall, ease: Ease.OutBounce),
    ];

    public static SceneObject Make(Vector3 at)
    {
        // Made ahead of the tree because AnimatorSystemSimple on the man needs both, though the
        // animator sits on the figure below.
        var (animator, life) = (new Animator { States = Falls }, new HitPointsSystem());
        var figure = new SceneObject("Figure")
        {
            animator,
            new SceneObject("Front")
            {
                new BoxCollider { Size = new(0.56f, 0.84f, 0.36f), Center = new(0, 1.14f, 0), Surface = RangeEffects.StrawSurface },
                body,
            },
            new SceneObject("Head")
            {
                new SphereCollider { Radius = 0.27f, Center = new(0, 1.78f, 0), Surface = RangeEffects.StrawSurface },
                head,
            },
        };
        // Only the figure tilts when he falls. The aiming target on the chest is its sibling and
        // keeps its place.
        var man = new SceneObject("StrawMan", at, yaw: 180)
        {
            new SimpleNetPlayer { TeamID = 1 },
            new SettingsContainer { Settings = new() { [SettingName.HP] = new(100) } },
            life,
            new AnimatorSystemSimple { Animator = animator, HitPointsSystem = life },
            new StrawMan(),
            // A steady hand and a scarecrow find him as they find enemies.
            new SceneObject("Chest", new(0, 1.14f, 0)) { new AimingTarget() },
            figure,
        };
        man.SetLayer(UnitLayers.RemotePlayer);
        return man;
    }
}
