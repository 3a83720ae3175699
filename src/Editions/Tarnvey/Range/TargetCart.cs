/*
 * Builds a moving target out of meshes and components, and reports what becomes of it in play.
 * Make puts a steerable unit together from a fixed bed and nine loose pieces, gives the corners to
 * its Lap and the loose colliders to its Detonator, and returns it beside a Spawn of the same
 * team. At run time CartFate compares the hit points from one update to the next to tell of hits,
 * and answers the messages for destruction and respawn.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>A cart that drives round and round with targets on it. Enough hits, and it flies to pieces; later it is whole again.</summary>
static class TargetCart
{
    /// <summary>Its own, so that it comes back where its way begins.</summary>
    const int Team = 5;

    static readonly Color wood = Color.Hex(0xA9713F), darkWood = Color.Hex(0x7A4A2C), iron = Color.Hex(0x4A5068);

    static readonly Mesh bed = new MeshBuilder()
        .Box(wood, new(1.5f, 0.12f, 2.5f), new(0, 0.62f, 0), 0.03f)
        .Box(darkWood, new(0.1f, 0.12f, 3.3f), new(0, 0.5f, 0.4f), 0.03f)
        .Build().Outlined(0.015f);

    /// <summary>
    /// Built around its own origin, because Loose sets it at two different places.
    /// </summary>
    static readonly Mesh side = new MeshBuilder()
        .Box(wood.Lighter(0.08f), new(0.07f, 0.42f, 2.5f), default, 0.03f)
        .Build()
        .Outlined(0.015f);

    /// <summary>
    /// The cylinders are laid over by 90 degrees, so that the axle runs across the cart; the two
    /// thin boxes are crossed spokes.
    /// </summary>
    static readonly Mesh wheel = new MeshBuilder()
        .Cylinder(darkWood, 0.42f, 0.1f, default, 0.03f, new(0, 0, 90))
        .Cylinder(iron, 0.12f, 0.16f, default, 0.02f, new(0, 0, 90))
        .Box(wood, new(0.12f, 0.08f, 0.72f), default, 0.02f)
        .Box(wood, new(0.12f, 0.72f, 0.08f), default, 0.02f)
        .Build().Outlined(0.015f);

    /// <summary>
    /// Each smaller disc is 0.01 thicker than the one around it, so its faces stand out and don't
    /// coincide with the larger ones.
    /// </summary>
    static readonly Mesh target = new MeshBuilder()
        .Cylinder(wood, 0.04f, 1.2f, new(0, 0.6f, 0), 0.01f)
        .Cylinder(Color.Hex(0xF7EBD0), 0.36f, 0.06f, new(0, 1.3f, 0), 0.02f, new(0, 0, 90))
        .Cylinder(Color.Hex(0xE2452C), 0.25f, 0.07f, new(0, 1.3f, 0), 0.02f, new(0, 0, 90))
        .Cylinder(Color.Hex(0xF7EBD0), 0.12f, 0.08f, new(0, 1.3f, 0), 0.02f, new(0, 0, 90))
        .Build().Outlined(0.012f);

    /// <summary>
    /// Needs at least one corner: the first is where both the cart and its Spawn stand.
    /// </summary>
    public static IEnumerable<SceneObject> Make(Vector3[] corners)
    {
        var cart = new SceneObject("Cart", corners[0], yaw: 90)
        {
            new SimpleNetPlayer { TeamID = Team },
            new SettingsContainer
            {
                Settings = new() { [SettingName.HP] = new(150), [SettingName.Speed] = new(4), [SettingName.RotationSpeed] = new(70) },
            },
            new Body { Mass = 300, Locked = BodyAxes.Turn },
            new TopDownCar { ControlType = ControlType.Relative },
            new CarDriver { IsTank = true },
            new HitPointsSystem { LayerOnDestroy = null },
            new UnitRespawner(),
            new CartFate(),
            new SceneObject("Bed") { bed, new BoxCollider { Size = new(1.5f, 0.7f, 2.5f), Center = new(0, 0.4f, 0) } },
        };
        var (lap, detonator) = (new Lap(), new Detonator());
        lap.Corners.AddRange(corners);
        foreach (var x in (float[])[-1, 1])
        {
            Loose("Side", side, new(0.74f * x, 0.86f, 0), new(0.1f, 0.4f, 2.4f));
            // The height of 0.42 is the wheel's radius, so it just touches the ground.
            foreach (var z in (float[])[-1, 1])
                Loose("Wheel", wheel, new(0.85f * x, 0.42f, 0.85f * z), new(0.16f, 0.7f, 0.7f));
        }
        foreach (var z in (float[])[-0.8f, 0, 0.8f])
        {
            Loose("Target", target, new(0, 0.66f, z), new(0.12f, 1.5f, 0.5f));
            // The disc's centre is at 0.66 + 1.3 = 1.96. This collider is enabled from the start
            // and isn't among the Detonator's parts, unlike the target's own.
            cart.Add(new SceneObject("Front", new(0, 1.96f, z))
            {
                new BoxCollider { Size = new(0.12f, 0.72f, 0.72f), Surface = RangeEffects.StrawSurface },
            });
        }
        cart.Add(lap);
        cart.Add(detonator);
        cart.SetLayer(UnitLayers.RemotePlayer);
        return [cart, new SceneObject("Place", corners[0], yaw: 90) { new Spawn { Team = Team } }];

        // Uses cart and detonator from the method around it, so both must exist before the first
        // call. The same collider goes to the Detonator's list and onto the piece, switched off at
        // first; its centre comes from the mesh, as the target isn't built around its origin.
        void Loose(string name, Mesh mesh, Vector3 at, Vector3 size)
        {
            var collider = new BoxCollider { Size = size, Center = mesh.Bounds.Center, Enabled = false };
            detonator.Parts.Add(collider);
            cart.Add(new SceneObject(name, at) { mesh, collider });
        }
    }
}

/// <summary>Tells of each hit, and lets the cart begin anew when it is whole again.</summary>
public sealed class CartFate : BehaviourBase, IHitHandler
{
    /// <summary>
    /// As they were at the last update.
    /// </summary>
    float hitPoints;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    HitPointsSystem Life => field ??= Get<HitPointsSystem>()!;

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Destroy)
            Effects?.Play(RangeEffects.Straw, Transform.Position + Vector3.UnitY, Quaternion.Identity);
        else if (message == Message.Respawn)
            Get<UnitRespawner>()?.Respawn();
    }

    /// <summary>
    /// Without this the first update would compare with zero.
    /// </summary>
    protected override void OnStart() => hitPoints = Life.HitPoints.Current;

    protected override void OnUpdate()
    {
        var present = Life.HitPoints.Current;
        // Only a loss is a hit: from 150 to 120 tells of 30, and back up to 150 tells of nothing.
        // Several hits between two updates are told as one sum.
        if (present < hitPoints)
        {
            Sounds?.Play(Tones.Knock, Transform.Position);
            StaticType.UI.Reaction(
                Message.Hit, hitPoints - present, Transform.Position + 2.6f * Vector3.UnitY, Transform, ColliderType.Body);
        }
        // Also taken over after a rise, so that the next loss is measured from the refilled value.
        hitPoints = present;
    }
}
