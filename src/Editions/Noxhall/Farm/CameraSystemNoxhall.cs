/*
 * Keeps its own transform on the target, while the camera hangs below it and changes only its
 * distance. SetTarget jumps there at once, and OnLateUpdate follows from then on. Once the target
 * is gone, the rig stays where it last was.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Looks down on the player's unit. A hunter with a good ear also sees farther.</summary>
public sealed class CameraSystemNoxhall : StaticBehaviour, IMainCamera
{
    const float Nearest = 6, Farthest = 12, FartherByPerception = 0.075f;

    IUnitController? current;

    public Camera Camera { get; set; } = null!;

    /// <summary>Whom it follows.</summary>
    public Transform? Target { get; private set; }

    public Vector3 PointFromCamera { get; set; }

    public override StaticType StaticType => StaticType.MainCamera;

    public void SetTarget(Transform target)
    {
        Target = target;
        Follow();
    }

    protected override void OnLateUpdate()
    {
        if (!Target.IsAlive())
            return;
        Follow();
        if (GameManager?.Current is not { Team: 1 } hunter || hunter == current)
            return;
        // Remembering him means that perception is read once for each new hunter, not each frame.
        current = hunter;
        var perception = hunter.GetSettingValue(SettingName.Perception);
        // Perception 40 gives 6 + 0.075 * 40 = 9, and from 80 on it stays at 12.
        Camera.Transform.LocalPosition = new(0, 0, -Math.Clamp(Nearest + FartherByPerception * perception, Nearest, Farthest));
    }

    void Follow() => Transform.Position = Target.Alive()?.Position ?? Transform.Position;
}
