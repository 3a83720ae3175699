/*
 * Models the joke vehicles as chains on a new Coachwork, each closed by Build in its default
 * white. Several have no Cabin at all and hide the usual body under balls, capsules or cones.
 * Upright shapes are laid along the car by turning them 90 degrees about x, which points their
 * upper end forwards. The soaker's foam is a grid of three by three that relies on whole-number
 * division: ball 5 is column 2 and row 1, at x = 0.55 and z = -0.1.
 */
using System.Numerics;
using static Fairground.Rovanta.Coachwork;

namespace Fairground.Rovanta;

/// <summary>What no factory would build. They are unlocked by films.</summary>
static class SillyVehicles
{
    /// <summary>
    /// For the duck's beak on the soaker, and the nose and fins of the rocket. It goes into the
    /// trim, so these stay red under another paint.
    /// </summary>
    static readonly Color red = Color.Hex(0xF0503C);
    static readonly Color pink = Color.Hex(0xFF7FA8);

    /// <summary>A bathtub with foam and a duck.</summary>
    [Template("Prefabs/Vehicles/soaker")]
    static SceneObject Soaker() => new Coachwork(2, 3.9f, 0.95f, wheel: 0.4f, round: 0.45f)
        .Times(9, (tub, i) => tub.Ball(Color.Hex(0xC9F1FF), 0.36f, new(-0.55f + i % 3 * 0.55f, 1.28f, -1.1f + i / 3)))
        .Ball(Gold, 0.34f, new(0, 1.65f, 0.3f))
        .Ball(Gold, 0.22f, new(0, 2.05f, 0.45f))
        .Cone(red, 0.12f, 0.02f, 0.24f, new(0, 2.03f, 0.72f), turn: new(90, 0, 0))
        .OnBothSides((tub, side) => tub.Ball(Rubber, 0.045f, new(side * 0.1f, 2.12f, 0.63f)))
        .Tube(Gold, 0.07f, 0.8f, new(0, 1.6f, -1.6f))
        .Box(Gold, new(0.12f, 0.12f, 0.4f), new(0, 1.98f, -1.45f), 0.05f)
        .Build();

    /// <summary>A wedge of cheese.</summary>
    [Template("Prefabs/Vehicles/gouda")]
    static SceneObject Gouda() => new Coachwork(2.1f, 4.2f, 0.8f)
        .Cabin(0.9f, 0.9f, 0.5f)
        .Box(Paint, new(2.05f, 1, 2.4f), new(0, 1.5f, -0.8f), 0.12f, new(-16, 0, 0))
        .OnBothSides((cheese, side) => cheese
            .Hole(new(side * 1.03f, 1.4f, -0.6f)).Hole(new(side * 1.03f, 1.75f, -1.5f)).Hole(new(side * 1.03f, 1.25f, 0)))
        .Hole(new(-0.4f, 2.02f, -1.1f), lies: true).Hole(new(0.45f, 1.85f, -0.5f), lies: true).Hole(new(0.3f, 2.16f, -1.6f), lies: true)
        .Build();

    /// <summary>A teapot.</summary>
    [Template("Prefabs/Vehicles/kettle")]
    static SceneObject Kettle() => new Coachwork(1.9f, 3.8f, 0.7f)
        .Ball(Paint, 1.12f, new(0, 1.7f, -0.3f), new(1, 0.86f, 1.05f))
        .Cone(Paint, 0.3f, 0.17f, 1.5f, new(0, 1.95f, 1.25f), 0.05f, new(42, 0, 0))
        .Box(Cream, new(2.3f, 0.26f, 0.4f), new(0, 1.5f, -0.3f), 0.1f)
        .Tube(Chrome, 0.62f, 0.14f, new(0, 2.56f, -0.3f), 0.05f)
        .Ball(Gold, 0.22f, new(0, 2.8f, -0.3f))
        .Box(Rubber, new(0.2f, 0.2f, 0.8f), new(0, 2.35f, -1.6f), 0.08f)
        .Box(Rubber, new(0.2f, 1.1f, 0.2f), new(0, 1.85f, -1.95f), 0.08f)
        .Build();

    /// <summary>
    /// The bumps alternate between x = 0.5 and -0.45 and advance by 0.5 from z = -1.9 to 1.6. The
    /// capsule's surface is at a height of about 1.97 and 2.01 there, so balls centred at 1.95 are
    /// roughly half buried. They are painted like the capsule and change colour with it.
    /// </summary>
    [Template("Prefabs/Vehicles/pickle")]
    static SceneObject Pickle() => new Coachwork(1.5f, 4.6f, 0.5f)
        .Capsule(Paint, 0.8f, 5, new(0, 1.35f, 0), new(90, 0, 0))
        .Times(8, (pickle, i) => pickle.Ball(Paint, 0.14f, new(i % 2 == 0 ? 0.5f : -0.45f, 1.95f, -1.9f + i * 0.5f)))
        .Box(Glass, new(1.1f, 0.45f, 0.9f), new(0, 2, 0.8f), 0.2f)
        .Build();

    /// <summary>A good dog.</summary>
    [Template("Prefabs/Vehicles/wagtail")]
    static SceneObject Wagtail() => new Coachwork(1.8f, 4.3f, 0.8f, round: 0.38f)
        .Cabin(0.1f, 1.8f, 0.7f)
        .OnBothSides((dog, side) => dog
            .Box(Paint, new(0.26f, 0.9f, 0.5f), new(side * 0.95f, 1.6f, 0.8f), 0.12f, new(0, 0, side * 16))
            .Ball(Color.White, 0.2f, new(side * 0.4f, 1.35f, 2))
            .Ball(Rubber, 0.11f, new(side * 0.4f, 1.36f, 2.16f)))
        .Ball(Rubber, 0.22f, new(0, 1.05f, 2.2f))
        .Box(pink, new(0.4f, 0.5f, 0.1f), new(0, 0.65f, 2.24f), 0.05f, new(20, 0, 0))
        .Tube(Paint, 0.11f, 1, new(0, 1.5f, -2.1f), 0.05f, new(-30, 0, 0))
        .Build();

    /// <summary>
    /// The cone in front narrows towards +z. The chrome one has the same turn, so its wide end of
    /// 0.65 faces backwards as a nozzle. The side fins multiply their lean by the side to mirror
    /// each other, and the third stands upright in the middle.
    /// </summary>
    [Template("Prefabs/Vehicles/rocket")]
    static SceneObject Rocket() => new Coachwork(1.5f, 4.4f, 0.5f)
        .Capsule(Paint, 0.85f, 4.8f, new(0, 1.45f, 0.2f), new(90, 0, 0))
        .Cone(red, 0.8f, 0.1f, 1.2f, new(0, 1.45f, 2.7f), 0.1f, new(90, 0, 0))
        .Cone(Chrome, 0.65f, 0.4f, 0.6f, new(0, 1.45f, -2.35f), turn: new(90, 0, 0))
        .Tube(Gold, 0.42f, 0.2f, new(0, 2.2f, 0.7f), 0.05f)
        .Ball(Glass, 0.36f, new(0, 2.26f, 0.7f))
        .OnBothSides((rocket, side) => rocket.Box(red, new(0.14f, 1, 1.1f), new(side * 0.95f, 1.3f, -1.8f), 0.05f, new(20, 0, side * -70)))
        .Box(red, new(0.14f, 1, 1.1f), new(0, 2.4f, -1.8f), 0.05f, new(20, 0, 0))
        .Build();

    /// <summary>
    /// Cuts nothing: a hole is a thin dark disc laid on the surface. By default it faces sideways;
    /// when it lies, it takes the -16 degrees of the wedge in Gouda, so both angles have to change
    /// together. The side discs sit at 1.03 and are 0.04 thick, which lets them stand out 0.025
    /// from the wedge's side at 1.025.
    /// </summary>
    static Coachwork Hole(this Coachwork cheese, Vector3 at, bool lies = false) =>
        cheese.Tube(Color.Hex(0xD98A1A), 0.2f, 0.04f, at, turn: lies ? new(-16, 0, 0) : new(0, 0, 90));
}
