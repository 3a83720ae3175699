using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// The stone that the canyon is built of: a box with blunt edges that stands on its foot, dark below and light above. Nobody
/// sees it from beneath, so there it is open.
/// </summary>
static class Slab
{
    const float FootLight = 0.74f, TopLight = 1.06f;

    /// <param name="blunt">How much of its edges is cut off.</param>
    public static Mesh Make(Vector3 size, float blunt)
    {
        var corners = new List<MeshVertex>();
        AddRing(corners, size, blunt, 0, 0, FootLight);
        AddRing(corners, size, blunt, size.Y - blunt, 0, 1);
        AddRing(corners, size, blunt, size.Y, blunt, TopLight);
        var indices = new List<ushort>();
        for (var i = 0; i < 16; i++)
        {
            var (here, next) = (i, i / 8 * 8 + (i + 1) % 8);
            indices.AddRange([(ushort)here, (ushort)(next + 8), (ushort)(here + 8), (ushort)here, (ushort)next, (ushort)(next + 8)]);
        }
        for (var i = 17; i < 23; i++)
            indices.AddRange([16, (ushort)i, (ushort)(i + 1)]);
        return new Mesh([.. corners], [.. indices]);
    }

    // Two corners on each side, so that the edge between them is round to the light.
    static void AddRing(List<MeshVertex> corners, Vector3 size, float blunt, float height, float inward, float light)
    {
        var color = new Color(light, light, light).ToBytes();
        for (var i = 0; i < 8; i++)
        {
            var outward = (i / 2) switch { 0 => Vector3.UnitZ, 1 => Vector3.UnitX, 2 => -Vector3.UnitZ, _ => -Vector3.UnitX };
            var along = new Vector3(outward.Z, 0, -outward.X) * (i % 2 == 0 ? -1 : 1);
            var half = size / 2 - new Vector3(inward, 0, inward);
            var at = half * (outward + along) - along * blunt;
            corners.Add(new(at with { Y = height }, inward > 0 ? Vector3.UnitY : outward, default, color));
        }
    }
}
