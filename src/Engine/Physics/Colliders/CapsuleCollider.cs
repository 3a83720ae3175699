using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Fairground.Engine;

/// <summary>An upright rod with round ends: the usual shape of people.</summary>
public sealed class CapsuleCollider : Collider
{
    float radius = 0.5f;
    float height = 2;

    public float Radius { get => radius; set => Set(ref radius, value); }

    /// <summary>From end to end. One that is no higher than wide is a ball.</summary>
    public float Height { get => height; set => Set(ref height, value); }

    private protected override void MakeParts(in Placement place, List<RigidBodyShape> parts)
    {
        var scale = Vector3.Abs(place.Scale);
        var scaledRadius = Extent(radius * Math.Max(scale.X, scale.Z));
        var length = Math.Max(0, height * scale.Y - 2 * scaledRadius);
        parts.Add(length > 0
            ? new Part(this, place, new CapsuleShape(scaledRadius, length))
            : new Part(this, place, new SphereShape(scaledRadius)));
    }
}
