/*
 * Models the rarer vehicles as chains on a new Coachwork, each closed by Build in its default
 * white. Seats and Wing are steps shared by two cars each; they add to the builder they are given
 * and return it, so they fit anywhere before Build. The two open cars shrink the cabin to a
 * windscreen and leave out its roof. Repeated parts are placed by index: in the orchard, fruit 7
 * is column 7 % 3 = 1 and row 7 / 3 = 2 in whole numbers, which puts it at x = 0 and z = -0.7.
 */
using static Fairground.Rovanta.Coachwork;

namespace Fairground.Rovanta;

/// <summary>What people turn their heads for.</summary>
static class RareVehicles
{
    /// <summary>
    /// The nomad's stripe. Its box is 2.26 wide around a body of 2.2 and so stands out by 0.03 on
    /// each side; at equal widths the faces would coincide and flicker.
    /// </summary>
    static readonly Color orange = Color.Hex(0xF0703C);
    /// <summary>
    /// For the light on the ember and the box on top of the nomad. Both are sunk a little into what
    /// carries them: the nomad's body ends at 2.7 and the box begins at 2.65.
    /// </summary>
    static readonly Color skyBlue = Color.Hex(0x3AA7F0);

    /// <summary>An open roadster.</summary>
    [Template("Prefabs/Vehicles/breeze")]
    static SceneObject Breeze() => new Coachwork(2, 4.5f, 0.66f).Cabin(0.35f, 0.5f, 0.55f, hasRoof: false).Seats(-0.5f).Build();

    /// <summary>A buggy with a cage in place of a roof.</summary>
    [Template("Prefabs/Vehicles/dune")]
    static SceneObject Dune() => new Coachwork(1.7f, 3.7f, 0.5f, wheel: 0.62f)
        .Cabin(0.2f, 0.3f, 0.5f, hasRoof: false)
        .Seats(-0.3f)
        .OnBothSides((buggy, side) => buggy
            .Box(Paint, new(0.1f, 1, 0.1f), new(side * 0.7f, 1.4f, -0.9f))
            .Box(Paint, new(0.1f, 1, 0.1f), new(side * 0.7f, 1.4f, 0.5f), turn: new(-14, 0, 0))
            .Box(Paint, new(0.1f, 0.1f, 1.4f), new(side * 0.7f, 1.9f, -0.3f)))
        .Box(Paint, new(1.5f, 0.1f, 0.1f), new(0, 1.9f, -0.95f))
        .Box(Paint, new(1.5f, 0.1f, 0.1f), new(0, 1.9f, 0.35f))
        .Tube(Rubber, 0.5f, 0.3f, new(0, 1.5f, -1.5f), 0.1f, new(70, 0, 0))
        .Build();

    /// <summary>Flat and fast.</summary>
    [Template("Prefabs/Vehicles/falconet")]
    static SceneObject Falconet() =>
        new Coachwork(2.1f, 4.5f, 0.54f, wheel: 0.46f, round: 0.25f).Cabin(-0.25f, 2.1f, 0.5f).Wing(1.25f).Build();

    /// <summary>A lorry full of fruit.</summary>
    [Template("Prefabs/Vehicles/orchard")]
    static SceneObject Orchard() => new Coachwork(2.1f, 5.4f, 0.8f, wheel: 0.5f)
        .Cabin(1.5f, 1.4f, 0.9f)
        .Box(Wood, new(2.1f, 0.6f, 3), new(0, 1.45f, -1), 0.05f)
        .Times(12, (lorry, i) =>
            lorry.Ball(i % 3 == 0 ? Gold : Color.Hex(0xF0503C), 0.36f, new(-0.65f + i % 3 * 0.65f, 1.9f, -2.1f + i / 3 * 0.7f)))
        .Build();

    /// <summary>A fire engine with its ladder.</summary>
    [Template("Prefabs/Vehicles/ember")]
    static SceneObject Ember() => new Coachwork(2.15f, 5.6f, 1, wheel: 0.52f)
        .Cabin(1.8f, 1.5f, 0.8f)
        .Box(Paint, new(2.1f, 0.8f, 3.4f), new(0, 1.7f, -0.9f), 0.15f)
        .Box(Cream, new(2.2f, 0.16f, 5.5f), new(0, 1.15f, 0), 0.05f)
        .Times(8, (engine, i) => engine.Box(Chrome, new(0.8f, 0.08f, 0.1f), new(0, 2.42f, -2.4f + i * 0.55f)))
        .OnBothSides((engine, side) => engine.Box(Chrome, new(0.1f, 0.14f, 4.4f), new(side * 0.42f, 2.4f, -0.5f)))
        .Box(skyBlue, new(1, 0.24f, 0.3f), new(0, 2.2f, 1.7f), 0.1f)
        .Build();

    /// <summary>An old lady with big lamps.</summary>
    [Template("Prefabs/Vehicles/lantern")]
    static SceneObject Lantern() => new Coachwork(1.5f, 4.4f, 0.62f, wheel: 0.5f)
        .Cabin(-0.9f, 1.5f, 0.85f)
        .OnBothSides((car, side) => car
            .Ball(Paint, 0.5f, new(side * 0.85f, 0.8f, 1.35f), new(0.6f, 0.8f, 1.5f))
            .Ball(Paint, 0.5f, new(side * 0.85f, 0.8f, -1.35f), new(0.6f, 0.8f, 1.5f))
            .Ball(Color.Hex(0xFFF3BE), 0.24f, new(side * 0.5f, 1.15f, 2.1f)))
        .Box(Chrome, new(0.6f, 0.4f, 0.7f), new(0, 1.15f, 0.9f), 0.08f)
        .Build();

    /// <summary>A camper.</summary>
    [Template("Prefabs/Vehicles/nomad")]
    static SceneObject Nomad() => new Coachwork(2.2f, 5.6f, 1.1f, wheel: 0.5f)
        .Cabin(1.75f, 1.4f, 0.7f)
        .Box(Paint, new(2.2f, 1.4f, 4), new(0, 2, -0.75f), 0.3f)
        .Box(orange, new(2.26f, 0.26f, 4.05f), new(0, 1.65f, -0.75f), 0.06f)
        .Box(Glass, new(2.24f, 0.55f, 1.1f), new(0, 2.2f, -1.2f), 0.08f)
        .Box(skyBlue, new(0.8f, 0.4f, 1.7f), new(0, 2.85f, -0.9f), 0.15f)
        .Build();

    /// <summary>Born on a race track.</summary>
    [Template("Prefabs/Vehicles/comet")]
    static SceneObject Comet() => new Coachwork(1.5f, 4.7f, 0.46f, wheel: 0.52f, round: 0.22f)
        .Cabin(-0.3f, 0.9f, 0.45f)
        .Wing(1.15f)
        .Box(Paint, new(2.3f, 0.12f, 0.6f), new(0, 0.42f, 2.2f), 0.05f)
        .Box(Cream, new(0.4f, 0.05f, 4.5f), new(0, 0.82f, 0))
        .Build();

    /// <summary>A limousine.</summary>
    [Template("Prefabs/Vehicles/regent")]
    static SceneObject Regent() => new Coachwork(2.05f, 6.4f, 0.68f)
        .Cabin(-0.2f, 4.2f, 0.62f)
        .Box(Gold, new(0.1f, 0.3f, 0.3f), new(0, 1.15f, 3), 0.03f)
        .Box(Gold, new(2.08f, 0.07f, 6.3f), new(0, 0.75f, 0))
        .Build();

    /// <summary>
    /// Moves the dark floor and both seats along the car with "at", but their heights are fixed.
    /// The floor's upper side is at 1.05, which just covers bodies that end near 1, such as the
    /// breeze at 0.98 and the dune at 0.95; a taller body would swallow it.
    /// </summary>
    static Coachwork Seats(this Coachwork car, float at) => car
        .Box(Rubber, new(1.5f, 0.1f, 1.5f), new(0, 1, at - 0.1f))
        .OnBothSides((open, side) => open.Box(Cream, new(0.6f, 0.6f, 0.24f), new(side * 0.4f, 1.25f, at - 0.4f), 0.1f, new(-12, 0, 0)));

    /// <summary>
    /// The height is that of the blade's centre above the ground, and the struts reach 0.4 down
    /// from it. It must therefore be less than 0.4 above the body's top, or the wing floats: the
    /// falconet's struts end at 0.85 and its body at 0.87. The place along the car is fixed near z
    /// = -2, so the car has to be long enough to lie beneath it.
    /// </summary>
    static Coachwork Wing(this Coachwork car, float height) => car
        .Box(Paint, new(2, 0.1f, 0.5f), new(0, height, -2), 0.04f)
        .OnBothSides((racer, side) => racer.Box(Rubber, new(0.1f, 0.4f, 0.3f), new(side * 0.6f, height - 0.2f, -1.95f)));
}
