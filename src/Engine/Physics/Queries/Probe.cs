using System.Numerics;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Fairground.Engine;

/// <summary>
/// A shape to feel with, which is nowhere itself. All of them are one: a box that is wrapped in some thickness.
/// </summary>
public readonly struct Probe
{
    readonly Vector3 half;
    readonly float thickness;

    Probe(Vector3 half, float thickness, Quaternion rotation)
    {
        this.half = half;
        this.thickness = thickness;
        Rotation = rotation;
    }

    public Quaternion Rotation { get; }

    public static Probe Sphere(float radius) => new(Vector3.Zero, radius, Quaternion.Identity);

    /// <summary>From side to side, unturned unless a rotation is given.</summary>
    public static Probe Box(Vector3 size, Quaternion? rotation = null) => new(size / 2, 0, rotation ?? Quaternion.Identity);

    /// <summary>Upright, its height from end to end.</summary>
    public static Probe Capsule(float radius, float height) =>
        new(new Vector3(0, Math.Max(0, height / 2 - radius), 0), radius, Quaternion.Identity);

    internal Form ToForm() => new(half, thickness);

    internal readonly struct Form(Vector3 half, float thickness) : ISupportMappable
    {
        /// <summary>The point that lies farthest in a direction.</summary>
        public void SupportMap(in JVector direction, out JVector result)
        {
            Vector3 way = direction;
            var corner = Vector3.CopySign(half, way);
            result = thickness > 0 && way != Vector3.Zero ? corner + Vector3.Normalize(way) * thickness : corner;
        }

        public void GetCenter(out JVector point) => point = JVector.Zero;
    }
}
