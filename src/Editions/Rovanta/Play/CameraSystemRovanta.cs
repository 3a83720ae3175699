using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>Follows a point ahead of the player's vehicle, and comes near when a run begins.</summary>
public sealed class CameraSystemRovanta : StaticBehaviour, IMainCamera, IVehicleCamera
{
    Routine? zoom;
    Vector3 aim;

    /// <summary>The part of the way to its aim that it makes up in a second.</summary>
    public float Speed { get; set; } = 10;

    public Transform? Target { get; set; }

    /// <summary>How far ahead of the target it aims.</summary>
    public float Offset { get; set; } = 3;

    public Camera Camera { get; set; } = null!;

    /// <summary>How far back the camera stands when it isn't near.</summary>
    public float ZoomZ { get; set; } = -10;

    public float ZoomTime { get; set; } = 3;

    public override StaticType StaticType => StaticType.MainCamera;

    protected override void OnUpdate()
    {
        if (Target.IsAlive())
            Transform.Position = Easing.Behind(Transform.Position, aim, aim = Aim(Target), Speed);
    }

    public void SetTarget(Transform target) => Target = target;

    public void SetTargetPosition()
    {
        if (Target.IsAlive())
            Transform.Position = aim = Aim(Target);
    }

    public void StartZoom() => Camera.Transform.LocalPosition = new(0, 0, ZoomZ);

    public void SetZoom(bool reverse)
    {
        zoom?.Stop();
        zoom = Run(Zoom(reverse));
    }

    Vector3 Aim(Transform target) => target.Position + target.Forward * Offset;

    IEnumerator<Wait> Zoom(bool reverse)
    {
        for (var left = ZoomTime; left > 0;)
        {
            left -= Time.Delta;
            Camera.Transform.LocalPosition = new(0, 0, ZoomZ * (reverse ? 1 - left / ZoomTime : left / ZoomTime));
            yield return Wait.Frame;
        }
    }
}
