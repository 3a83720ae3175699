using System.Numerics;

namespace Fairground.World;

/// <summary>A rig that carries the main camera. There is one in each scene that shows a world.</summary>
public class CameraBehaviour : StaticBehaviour, IMainCamera
{
    /// <summary>How far ahead somebody can aim.</summary>
    const float Reach = 100;

    static readonly PerRun<SceneObject?> root = new(() => null);

    /// <summary>A place that was turned as the camera when it was first asked for, but lies level. No game uses it yet.</summary>
    public static Transform Root
    {
        get
        {
            if (root.Value.Alive() is not { } place)
            {
                root.Value = place = new SceneObject("Camera Root");
                Scenes.Main.Add(place);
                place.Transform.LocalEulerAngles = (MainCamera?.Transform.EulerAngles ?? default) with { X = 0 };
            }
            return place.Transform;
        }
    }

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

    /// <summary>Takes its own object for the rig, with the camera below it: for whoever puts one together.</summary>
    public void InitComponents() => (Rig, Camera) = (Transform, GetBelow<Camera>(alsoInactive: true)!);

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
