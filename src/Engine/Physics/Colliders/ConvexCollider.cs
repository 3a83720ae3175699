using Jitter2.Collision.Shapes;

namespace Fairground.Engine;

/// <summary>The shape that a tight wrapping around a mesh would have: hollows are filled.</summary>
public sealed class ConvexCollider : Collider
{
    Mesh? mesh;

    /// <summary>Without one the collider is not there.</summary>
    public Mesh? Mesh { get => mesh; set => Set(ref mesh, value); }

    private protected override void MakeParts(in Placement place, List<RigidBodyShape> parts)
    {
        if (mesh is not null)
            parts.Add(new Part(this, place, new PointCloudShape(SolidMesh.Of(mesh).Wrapping), place.Scale));
    }
}
