using System.Numerics;

namespace Fairground.Shooter;

/// <summary>What the player aims at.</summary>
static class Sight
{
    const float FarAway = 1000;

    /// <summary>
    /// Where shots begin for somebody who looks out of his unit's eyes: he hits what he sees, and not the wall below it.
    /// Null for those who look over its shoulder.
    /// </summary>
    public static Vector3? Eye =>
        BehaviourBase.MainCamera is FirstPersonCamera { IsRunning: true } eyes ? eyes.Camera.Transform.Position : null;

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
