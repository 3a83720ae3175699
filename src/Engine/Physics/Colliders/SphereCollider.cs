using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Fairground.Engine;

/// <summary>A ball. Scaled unevenly, it stays one that reaches as far as the longest axis.</summary>
public sealed class SphereCollider : Collider
{
    float radius = 0.5f;

    public float Radius { get => radius; set => Set(ref radius, value); }

    private protected override void MakeParts(in Placement place, List<RigidBodyShape> parts)
    {
        var scale = Vector3.Abs(place.Scale);
        var widest = Math.Max(scale.X, Math.Max(scale.Y, scale.Z));
        parts.Add(new Part(this, place, new SphereShape(Extent(radius * widest))));
    }
}
