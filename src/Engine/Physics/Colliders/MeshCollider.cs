using Jitter2.Collision.Shapes;

namespace Fairground.Engine;

/// <summary>
/// Triangles that are solid from their front: for ground and buildings. Bodies that fall can't have it. No game uses it yet.
/// </summary>
public sealed class MeshCollider : Collider
{
    Mesh? mesh;

    /// <summary>Without one the collider is not there.</summary>
    public Mesh? Mesh { get => mesh; set => Set(ref mesh, value); }

    private protected override void MakeParts(in Placement place, List<RigidBodyShape> parts)
    {
        if (mesh is null)
            return;
        if (Body is { IsKinematic: false })
        {
            Log.Error($"{this} would have to fall, which only convex shapes can: give it a ConvexCollider.", this);
            return;
        }
        var placed = SolidMesh.Of(mesh).Place(place, Center);
        for (var i = 0; i < placed.Indices.Length; i++)
            parts.Add(new Triangle(this, placed, i));
    }
}
