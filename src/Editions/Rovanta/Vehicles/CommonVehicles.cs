/*
 * Models the everyday vehicles, each as one chain of calls on a new Coachwork that ends in Build.
 * The constructor lays down body, wheels, lamps and bumpers, Cabin sets windows upon the body, and
 * the remaining calls add what tells one vehicle from another. Those added shapes are placed by
 * their centres in metres from the ground and the middle of the car, so they do not follow when
 * the body's height or wheel size changes. Parts given Paint join the paintable mesh, while
 * coloured ones keep their colour. Build gets no colour here and falls back to white.
 */
using static Fairground.Rovanta.Coachwork;

namespace Fairground.Rovanta;

/// <summary>What one meets on every road. The traffic drives them too.</summary>
static class CommonVehicles
{
    /// <summary>
    /// For the two bales of the rancher, which are tubes turned by 90 degrees to lie across the
    /// bed. With a radius of 0.42 and a centre at 1.45 they reach down to 1.03, below the bed's top
    /// at 1.19, so they look settled in it and leave no gap.
    /// </summary>
    static readonly Color hay = Color.Hex(0xF2C75C);
    /// <summary>
    /// Colours luggage on the pebble and the minnow, and every other stripe of the whisk's awning:
    /// i = 0 and 2 are cream, 1 and 3 are this. The stripes are 0.4 long and 0.4 apart, so they
    /// meet without a gap.
    /// </summary>
    static readonly Color raspberry = Color.Hex(0xE8475B);
    static readonly Color turquoise = Color.Hex(0x38C2C9);

    /// <summary>A hatchback with suitcases.</summary>
    [Template("Prefabs/Vehicles/pebble")]
    static SceneObject Pebble() => new Coachwork(1.95f, 3.9f, 0.68f, round: 0.32f)
        .Cabin(-0.3f, 2.4f, 0.7f)
        .Box(Wood, new(0.9f, 0.34f, 0.6f), new(0, 1.88f, -0.4f), 0.08f)
        .Box(raspberry, new(0.6f, 0.28f, 0.5f), new(0, 2.14f, -0.35f), 0.08f)
        .Build();

    /// <summary>
    /// The plain case, with nothing but body and cabin. The floor lies at 0.44 * 0.72 = 0.32 and
    /// the body's top at 0.98; the cabin's roof is centred 0.56 above that and is 0.22 thick, so
    /// the car ends at about 1.65. The cabin is longer than 1, which also gives it mirrors.
    /// </summary>
    [Template("Prefabs/Vehicles/commuter")]
    static SceneObject Commuter() => new Coachwork(2, 4.5f, 0.66f).Cabin(-0.15f, 2.3f, 0.62f).Build();

    /// <summary>Short, with its spare wheel at the back.</summary>
    [Template("Prefabs/Vehicles/sprout")]
    static SceneObject Sprout() => new Coachwork(1.9f, 3.5f, 0.8f, round: 0.4f)
        .Cabin(-0.1f, 2.2f, 0.75f)
        .Tube(Rubber, 0.5f, 0.24f, new(0, 0.95f, -1.85f), 0.08f, new(90, 0, 0))
        .Tube(Chrome, 0.22f, 0.28f, new(0, 0.95f, -1.85f), 0.04f, new(90, 0, 0))
        .Build();

    /// <summary>A box van.</summary>
    [Template("Prefabs/Vehicles/parcel")]
    static SceneObject Parcel() => new Coachwork(2, 4.5f, 0.9f)
        .Cabin(1.15f, 1.5f, 0.72f)
        .Box(Paint, new(1.98f, 1.3f, 2.8f), new(0, 1.75f, -0.75f), 0.25f)
        .OnBothSides((van, side) => van.Box(Wood, new(0.06f, 0.7f, 0.7f), new(side * 0.99f, 1.75f, -0.75f), 0.03f)
            .Box(Cream, new(0.08f, 0.7f, 0.14f), new(side * 0.99f, 1.75f, -0.75f), 0.03f))
        .Build();

    /// <summary>A pickup that brings in the hay.</summary>
    [Template("Prefabs/Vehicles/rancher")]
    static SceneObject Rancher() => new Coachwork(2.05f, 4.9f, 0.74f, wheel: 0.52f)
        .Cabin(0.45f, 1.6f, 0.7f)
        .Box(Rubber, new(1.7f, 0.1f, 1.9f), new(0, 1.14f, -1.4f))
        .Tube(hay, 0.42f, 0.7f, new(-0.35f, 1.45f, -1.1f), 0.1f, new(0, 0, 90))
        .Tube(hay, 0.42f, 0.7f, new(0.4f, 1.45f, -1.8f), 0.1f, new(0, 0, 90))
        .Build();

    /// <summary>An estate on its way to the waves.</summary>
    [Template("Prefabs/Vehicles/shoal")]
    static SceneObject Shoal() => new Coachwork(1.98f, 4.6f, 0.68f)
        .Cabin(-0.5f, 3.1f, 0.64f)
        .Ball(Cream, 1, new(-0.35f, 1.85f, -0.3f), new(0.3f, 0.07f, 1.7f), new(0, 0, 10))
        .Ball(Color.Hex(Paints.Coral), 1, new(0.4f, 1.85f, -0.3f), new(0.3f, 0.07f, 1.7f), new(0, 0, 10))
        .Build();

    /// <summary>Sells ice cream.</summary>
    [Template("Prefabs/Vehicles/whisk")]
    static SceneObject Whisk() => new Coachwork(2.05f, 4.6f, 0.9f)
        .Cabin(1.2f, 1.5f, 0.75f)
        .Box(Paint, new(2, 1.35f, 2.9f), new(0, 1.8f, -0.7f), 0.25f)
        .OnBothSides((van, side) => van.Box(Glass, new(0.06f, 0.5f, 1.3f), new(side * 0.99f, 1.8f, -0.7f), 0.03f)
            .Times(4, (row, i) => row.Box(
                i % 2 == 0 ? Cream : raspberry, new(0.4f, 0.08f, 0.4f), new(side * 1.12f, 2.16f, -1.3f + i * 0.4f), 0.03f,
                new(0, 0, side * -20))))
        .Cone(Wood, 0.06f, 0.36f, 0.9f, new(0, 2.85f, -0.7f))
        .Ball(Cream, 0.42f, new(0, 3.45f, -0.7f))
        .Ball(Color.Hex(0xFF7FA8), 0.3f, new(0, 3.8f, -0.7f))
        .Build();

    /// <summary>A minibus for the whole family and all that it needs.</summary>
    [Template("Prefabs/Vehicles/minnow")]
    static SceneObject Minnow() => new Coachwork(2.1f, 5.2f, 0.95f, wheel: 0.46f)
        .Cabin(0.1f, 4.6f, 0.75f)
        .Times(3, (bus, i) => bus.Box(Paint, new(1.88f, 0.7f, 0.16f), new(0, 1.6f, -1.4f + i * 1.3f), 0.04f))
        .Box(Wood, new(1, 0.4f, 0.8f), new(-0.2f, 2.25f, -0.9f), 0.08f)
        .Box(turquoise, new(0.8f, 0.34f, 0.7f), new(0.2f, 2.25f, 0.1f), 0.08f)
        .Box(raspberry, new(0.6f, 0.3f, 0.6f), new(-0.2f, 2.55f, -0.8f), 0.08f)
        .Build();

    /// <summary>A tractor.</summary>
    [Template("Prefabs/Vehicles/tiller")]
    static SceneObject Tiller() => new Coachwork(1.3f, 3.4f, 0.8f, wheel: 0.5f)
        .Cabin(-0.75f, 1.4f, 1.15f)
        .OnBothSides((tractor, side) => tractor.Wheel(new(side * 0.9f, 0.85f, -0.95f), 0.85f, 0.45f, Gold))
        .Tube(Chrome, 0.09f, 1, new(0.35f, 1.7f, 0.9f))
        .Build();
}
