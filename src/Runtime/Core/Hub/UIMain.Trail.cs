/*
 * Keeps one effect under the first touch: MakeTrail plays it once, hangs it below Root and hides
 * it, and OnUpdate shows it only while a finger is down.
 */
using System.Numerics;

namespace Fairground.Runtime;

// An effect can follow the finger.
public sealed partial class UIMain
{
    Transform? trail;

    /// <summary>The effect's number; -1 for none.</summary>
    public int TrailEffect { get; set; } = -1;

    protected override void OnUpdate()
    {
        // Also covers an effect that was never made or has been destroyed.
        if (!trail.IsAlive())
            return;
        var touches = Input.Touches;
        trail.Object.Active = touches.Length > 0;
        if (touches.Length > 0)
            trail.Position = new Vector3(touches[0].Position / K, 0);
    }

    void MakeTrail()
    {
        if (TrailEffect == -1 || Root is null)
            return;
        trail = Effects?.Play(TrailEffect, Root.Position, Quaternion.Identity);
        trail?.SetParent(Root);
        trail?.Object.Active = false;
    }
}
