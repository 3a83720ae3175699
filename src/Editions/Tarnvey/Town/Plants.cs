/*
 * Makes the meshes of the desert plants and a pebble once, when the class is first used, for
 * others to place as often as they like. The cactus is put together from ready shapes, while
 * Blades writes the corners of the tuft and the agave itself.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>What grows where it hardly rains.</summary>
static class Plants
{
    /// <summary>
    /// These have to stay above the meshes: static fields are filled from top to bottom, and a mesh
    /// built earlier would get empty colours.
    /// </summary>
    static readonly Color green = Color.Hex(0x5E9E58), lightGreen = Color.Hex(0x6BAF62), straw = Color.Hex(0xB9A24E);

    public static readonly Mesh Cactus = new MeshBuilder()
        .Add(MeshShapes.Capsule(0.28f, 2.6f, 10), green, new(0, 1.2f, 0))
        .Add(MeshShapes.Capsule(0.18f, 1.1f, 8), lightGreen, new(0.62f, 1.55f, 0))
        .Add(MeshShapes.Capsule(0.17f, 0.8f, 8), green, new(0.36f, 1.15f, 0), new(0, 0, 90))
        .Add(MeshShapes.Capsule(0.17f, 0.9f, 8), lightGreen, new(-0.58f, 1.2f, 0))
        .Add(MeshShapes.Capsule(0.15f, 0.7f, 8), green, new(-0.34f, 0.85f, 0), new(0, 0, 90))
        .Add(MeshShapes.Sphere(0.14f, 8), Color.Hex(0xF2668B), new(0, 2.52f, 0))
        .Build().Grounded(1.6f, 0.62f);

    public static readonly Mesh Tuft = Blades(7, 0.5f, 0.05f, straw), Agave = Blades(9, 0.75f, 0.1f, Color.Hex(0x7FA678));

    public static readonly Mesh Pebble = Slab.Make(new(0.34f, 0.16f, 0.28f), 0.07f);

    // Lit as the ground is, or they would be dark spots on it.
    static Mesh Blades(int count, float height, float width, Color color)
    {
        var corners = new List<MeshVertex>();
        var indices = new List<ushort>();
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count + 0.4f);
            var first = (ushort)corners.Count;
            foreach (var (along, up) in new (float, float)[] { (-width, 0), (width, 0), (0, height * (0.7f + 0.3f * (i % 2))) })
            {
                // The higher a corner, the farther out it lies, so blades lean away from the
                // middle: a tip at 0.5 is 0.325 out, its foot 0.05.
                var outward = 0.05f + up * 0.55f;
                corners.Add(new(
                    new(sin * outward + cos * along, up, cos * outward - sin * along), Vector3.UnitY, default,
                    color.Lighter(up > 0 ? 0.15f : -0.3f).ToBytes()));
            }
            // The same triangle twice, the second time in the opposite order, so that the blade is
            // seen from both sides.
            indices.AddRange([first, (ushort)(first + 1), (ushort)(first + 2), first, (ushort)(first + 2), (ushort)(first + 1)]);
        }
        return new Mesh([.. corners], [.. indices]);
    }
}
