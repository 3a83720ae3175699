using System.Numerics;

namespace Fairground.Engine;

/// <summary>What a ray or a sweep has met.</summary>
/// <param name="Point">Where it was met, in the world.</param>
/// <param name="Normal">Points away from its surface.</param>
/// <param name="Distance">From the start. For a sweep: how far the probe gets.</param>
public readonly record struct Hit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    public SceneObject Object => Collider.Object;

    /// <summary>The body that carries the collider, if any.</summary>
    public Body? Body => Collider.Body;
}
