/*
 * Packs place, colours and numbers of one thing into 72 bytes, which Crowd copies unchanged into
 * its vertex buffer.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>What tells one thing from all others that are drawn together with it.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct Instance
{
    /// <summary>
    /// Crowd.Make finds the fields by offset (0, 16, 32, 48, 52, 56): change order or sizes only
    /// together with it.
    /// </summary>
    readonly Vector4 toX, toY, toZ;
    readonly uint color;
    readonly uint surface;
    readonly Vector4 numbers;

    public Instance(in Matrix4x4 place, Material material, Color tint)
    {
        // A column of the matrix: its dot product with (x, y, z, 1) gives the world's x.
        toX = new Vector4(place.M11, place.M21, place.M31, place.M41);
        toY = new Vector4(place.M12, place.M22, place.M32, place.M42);
        toZ = new Vector4(place.M13, place.M23, place.M33, place.M43);
        color = (material.Color * tint).ToBytes();
        surface = new Color(material.Gloss, material.Glow, material.Adds ? 1 : 0, 0).ToBytes();
        // Otherwise they stay zero.
        if (material.Look.Numbers.Length > 0)
            numbers = material.Numbers;
    }
}
