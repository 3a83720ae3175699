/*
 * Builds the motorbike from two meshes that are made once and shared by its models. Body and seat
 * hang under "Frame", while collider and wheels stay beside it, so MotobikeSystem can lean the
 * frame without tilting them. MotobikeComponent finds "Frame" and "Seat" by these names.
 */
namespace Fairground.Rookmere;

/// <summary>Faster than all cars, and the only one that throws its driver off.</summary>
static class Motorbike
{
    public const string Name = "motorbike";

    /// <summary>
    /// Hubs stand WheelRadius high, so the tyres touch the ground at 0, and 2 * 1.45 = 2.9 apart.
    /// </summary>
    const float WheelRadius = 0.7f, Axle = 1.45f;

    const uint Paint = 0xFF5A36;

    static readonly Mesh frame = new Toy()
        .Box(Paint, new(0.7f, 0.7f, 1.7f), new(0, 1.35f, 0.35f), 0.25f)
        .Box(0x262A40, new(0.62f, 0.26f, 1.5f), new(0, 1.62f, -0.85f), 0.12f)
        .Box(Toy.Steel, new(0.8f, 0.6f, 0.9f), new(0, 0.8f, 0), 0.16f)
        .Box(Toy.Ink, new(1.9f, 0.16f, 0.16f), new(0, 2, 0.95f), 0.06f)
        .Box(Toy.Ink, new(0.2f, 1.5f, 0.2f), new(0, 1.35f, 1.2f), 0.06f, new(-22, 0, 0))
        .Box(0xFFF1B8, new(0.46f, 0.4f, 0.2f), new(0, 1.75f, 1.3f), 0.08f)
        .Box(Paint, new(0.5f, 0.14f, 0.9f), new(0, 1.45f, -1.75f), 0.06f)
        .Build().Outlined(Toy.Rim);

    static readonly Mesh wheel = new Toy()
        .Tube(0x262A40, WheelRadius, 0.3f, default, 0.1f, new(0, 0, 90), 14)
        .Tube(0xCFD6EA, WheelRadius * 0.55f, 0.34f, default, turn: new(0, 0, 90), sides: 8)
        .Build();

    public static SceneObject Model()
    {
        // With its middle at 1.3 and a height of 1.5, the box reaches from 0.55 to 2.05 and stays
        // off the ground.
        var solid = new SceneObject("Collider") { new BoxCollider { Size = new(1, 1.5f, 4), Center = new(0, 1.3f, 0) } };
        solid.Tag = VehicleRovanta.ColliderTag;
        return new()
        {
            new SceneObject("Frame")
            {
                new SceneObject("Body") { new MeshDrawer { Mesh = frame } },
                new SceneObject("Seat", new(0, 0.75f, -0.75f)),
            },
            solid,
            CarModels.WheelAt(new(0, WheelRadius, Axle), wheel, WheelRadius, isForward: true),
            CarModels.WheelAt(new(0, WheelRadius, -Axle), wheel, WheelRadius, isForward: false),
        };
    }
}
