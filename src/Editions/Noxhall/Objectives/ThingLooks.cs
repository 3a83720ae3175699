/*
 * Builds the meshes of the generator, switch, gate, propeller, boat and lamp out of simple
 * coloured shapes. Generator, MainSwitch and the closed gate go through Block, which adds a
 * collider; the others are only to be seen. Gate and Boat have two looks, chosen by a flag, and
 * name the object after the state or, for the closed gate, "Look".
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>What one sees of the things of the farm, and where they are solid.</summary>
static class ThingLooks
{
    static readonly Color iron = Color.Hex(0x6A7488), rust = Color.Hex(0xC85038), wood = Color.Hex(0x8A6A4A), light = Color.Hex(0xFFC766);

    public static SceneObject Generator() => Block(new(1.4f, 1, 0.9f), new MeshBuilder()
        .Box(rust, new(1.4f, 0.8f, 0.9f), new(0, 0.5f, 0), 0.08f)
        .Cylinder(iron, 0.12f, 0.5f, new(0.45f, 1.1f, 0)));

    public static SceneObject MainSwitch() => Block(new(1, 1.6f, 0.4f), new MeshBuilder()
        .Box(iron, new(1, 1.6f, 0.4f), new(0, 0.8f, 0), 0.06f)
        .Box(rust, new(0.16f, 0.5f, 0.2f), new(0, 1, 0.3f), 0.04f));

    public static SceneObject Gate(bool isOpen)
    {
        var bars = new MeshBuilder();
        // Seven bars, 0.45 apart. Closed, they stand across the way from x = -1.35 to 1.35; open,
        // they stand at x = -1.5 in a line from z = 0 to 2.7.
        for (var i = 0; i < 7; i++)
            bars.Box(iron, new(0.12f, 2.2f, 0.12f), isOpen ? new(-1.5f, 1.1f, 0.45f * i) : new(-1.35f + 0.45f * i, 1.1f, 0));
        // The open gate gets no collider, so nothing solid is left in the way.
        return isOpen ? new SceneObject("Open") { bars.Build() } : Block(new(3, 2.2f, 0.2f), bars);
    }

    public static SceneObject Propeller() => new("Look")
    {
        new MeshBuilder().Box(light, new(0.9f, 0.06f, 0.2f), new(0, 0.2f, 0), 0.03f).Box(light, new(0.2f, 0.06f, 0.9f), new(0, 0.2f, 0), 0.03f).Build(),
    };

    public static SceneObject Boat(bool isWhole)
    {
        // Both states share this hull; only the whole boat gets the light piece at z = -3.8.
        var boat = new MeshBuilder().Box(wood, new(1.6f, 0.5f, 3.4f), new(0, 0.2f, -2), 0.2f);
        return new(isWhole ? "Ready" : "Broken") { (isWhole ? boat.Box(light, new(0.5f, 0.5f, 0.1f), new(0, 0.3f, -3.8f), 0.04f) : boat).Build() };
    }

    /// <summary>Burns where there is power again.</summary>
    public static SceneObject Light() => new("Lamp", new(0, 1.7f, 0)) { new MeshBuilder().Sphere(light, 0.14f, default).Build() };

    /// <summary>
    /// The centre is at half the height, so the collider stands on the ground: a height of 1.6
    /// gives a centre at 0.8.
    /// </summary>
    static SceneObject Block(Vector3 size, MeshBuilder shape) =>
        new("Look") { shape.Build(), new BoxCollider { Size = size, Center = new(0, size.Y / 2, 0) } };
}
