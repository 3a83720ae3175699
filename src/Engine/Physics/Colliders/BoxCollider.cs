/*
 * Stands in the simulation as a single box, its size multiplied by the object's world scale.
 */
using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Fairground.Engine;

public sealed class BoxCollider : Collider
{
    Vector3 size = Vector3.One;

    /// <summary>From side to side.</summary>
    public Vector3 Size { get => size; set => Set(ref size, value); }

    private protected override void MakeParts(in Placement place, List<RigidBodyShape> parts)
    {
        var scaled = size * place.Scale;
        // Extent keeps each side positive: at scale 1, a size of (2, 0, -3) becomes 2 by 0.001 by
        // 3.
        parts.Add(new Part(this, place, new BoxShape(Extent(scaled.X), Extent(scaled.Y), Extent(scaled.Z))));
    }
}
