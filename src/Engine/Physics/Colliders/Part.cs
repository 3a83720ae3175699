using System.Numerics;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Fairground.Engine;

/// <summary>A shape in the simulation that knows its collider.</summary>
interface IPart
{
    Collider Collider { get; }
}

/// <summary>A convex shape at its place on what carries it.</summary>
sealed class Part(Collider collider, in Placement place, RigidBodyShape shape, Vector3? scale = null)
    : TransformedShape(
        shape,
        place.Position + Vector3.Transform(collider.Center * place.Scale, place.Rotation),
        JMatrix.CreateFromQuaternion(place.Rotation) * JMatrix.CreateScale(scale ?? Vector3.One)), IPart
{
    readonly Quaternion rotation = place.Rotation;
    readonly Vector3 boxSize = shape is BoxShape box ? box.Size : Vector3.Zero;

    public Collider Collider => collider;

    /// <summary>Of a ball; others have none.</summary>
    public float Radius { get; } = shape is SphereShape ball ? ball.Radius : 0;

    /// <summary>Its middle is inside it, whichever way it is turned.</summary>
    public bool IsEven { get; } = shape is not PointCloudShape;

    public bool IsBox => boxSize != Vector3.Zero;

    /// <summary>Where it is in the world.</summary>
    public SolidBox ToBox()
    {
        ref var carrier = ref RigidBody.Data;
        Quaternion turn = carrier.Orientation;
        return new SolidBox(carrier.Position + Vector3.Transform(Translation, turn), turn * rotation, boxSize / 2);
    }
}

/// <summary>One triangle of a mesh, which lies at its place already.</summary>
sealed class Triangle(Collider collider, TriangleMesh mesh, int index) : TriangleShape(mesh, index), IPart
{
    public Collider Collider => collider;
}
