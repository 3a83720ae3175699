using System.Numerics;

namespace Fairground.Shooter;

/// <summary>What the player aims at.</summary>
static class Sight
{
    const float FarAway = 1000;

    /// <summary>Null while no camera shows the world.</summary>
    public static Vector3? Point
    {
        get
        {
            if (BehaviourBase.MainCamera is not { } camera)
                return null;
            // Before the open sky there is nothing to aim at, and a shot still has to go somewhere.
            return camera.PointFromCamera is var point && point != Vector3.Zero
                ? point
                : camera.Camera.Transform.Position + FarAway * camera.Camera.Transform.Forward;
        }
    }
}
