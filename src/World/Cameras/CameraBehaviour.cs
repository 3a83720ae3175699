using System.Numerics;

namespace Fairground.World;

/// <summary>A rig that carries the main camera. There is one in each scene that shows a world.</summary>
public class CameraBehaviour : StaticBehaviour, IMainCamera
{
    /// <summary>How far ahead somebody can aim.</summary>
    const float Reach = 100;

    /// <summary>The rig's top, which is moved and turned.</summary>
    public Transform? Rig { get; set; }

    public Camera Camera { get; set; } = null!;

    public ICameraEffecter? Effecter { get; set; }

    public override StaticType StaticType => StaticType.MainCamera;

    Transform IMainCamera.Transform => Rig ?? Transform;

    /// <summary>What the middle of the screen shows; zero when that is nothing.</summary>
    public virtual Vector3 PointFromCamera =>
        Physics.Ray(RayFromCamera.Origin, RayFromCamera.Direction, out var hit, Reach) ? hit.Point : Vector3.Zero;

    public Ray RayFromCamera => GetRay();

    protected virtual Ray GetRay() => Camera.RayThrough(Vector2.Truncate(Display.Size / 2));

    public virtual void SetTarget(Transform target) { }

    [MustCallBase]
    protected override void OnStart()
    {
        if (Rig is null)
        {
            Log.Error("SET transform!!!", this);
            return;
        }
        this.Hear(StaticType.Input);
        this.Hear(StaticType.GameManager);
    }
}
