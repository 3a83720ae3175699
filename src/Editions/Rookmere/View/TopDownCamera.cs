using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Rookmere;

/// <summary>
/// Looks down on the player's unit and a little ahead of it. On the pages of the menu another camera takes its place, which
/// flies from one view of the menu's map to the next.
/// </summary>
public sealed partial class TopDownCamera : CameraBehaviour
{
    Transform? target;
    Vector2 way, aim;
    Vector3 eulerAngles, goal;
    Page page = Page.Base;
    Routine? zoom;
    float? oldPercent;

    /// <summary>The part of the way to its aim that it makes up in a second.</summary>
    public float Speed { get; set; } = 10;

    /// <summary>How far ahead it looks.</summary>
    public float Offset { get; set; } = 2.5f;

    /// <summary>Where the camera stands behind its pivot: usually (Min), and stepped back (Max). Nothing clamps it.</summary>
    public Clamper ZoomConstraints { get; set; } = new(-42, -42, -55);

    /// <summary>The same without perspective, as the height of what it sees.</summary>
    public Clamper ZoomOrtographic { get; set; } = new(30, 30, 40);

    public CameraMode DefaultMode { get; set; } = CameraMode.Perspective;

    /// <summary>Where the player's choice is kept; without a record there is none.</summary>
    public ReferenceGetter? ModeRecord { get; set; }

    public LayerMask MainCullingMask { get; set; }

    public LayerMask ShopCullingMask { get; set; }

    /// <summary>How steeply it looks down on a battle, in degrees.</summary>
    public float XAngle { get; set; } = 52;

    /// <summary>The directions from which it may look, one of them by chance.</summary>
    public float[] RandomY { get; set; } = [0];

    public CameraMode Mode { get; private set; }

    /// <summary>The unit under the pointer, or the ground.</summary>
    protected override Ray GetRay() => Camera.RayThrough(Input.MousePosition);

    Transform Pivot => Camera.Object.Parent!.Transform;

    public override void SetTarget(Transform target)
    {
        this.target = target;
        if (Rig is { } rig && target.IsAlive())
            rig.Position = goal = target.Position;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Axis when parameters.Get<Dictionary<int, float>>() is { } axes:
                Lead(axes);
                break;
            case Message.Choose when parameters.Get<Transform>() is { } chosen:
                SetTarget(chosen);
                break;
            case Message.SetPage:
                Pose(parameters.Get<Page>());
                break;
            case Message.Zoom:
                SetZoom(parameters.Get<float>());
                break;
            case Message.ProfileLoaded:
                FollowRecord();
                break;
            case Message.SwitchCamera:
                SwitchMode();
                break;
            default:
                MoveMenuCamera(message, parameters.Get<Page>());
                break;
        }
    }

    // In a battle, who lets go of the stick still wants to see where he was going.
    void Lead(Dictionary<int, float> axes)
    {
        var pushed = new Vector2(axes.GetValueOrDefault((int)Axis.Horizontal), axes.GetValueOrDefault((int)Axis.Vertical));
        if (pushed != Vector2.Zero || page is not (Page.Battle or Page.ExitMenu))
            way = pushed == Vector2.Zero ? pushed : Vector2.Normalize(pushed);
        aim = new(axes.GetValueOrDefault((int)Axis.HorizontalAim), axes.GetValueOrDefault((int)Axis.VerticalAim));
    }

    protected override void OnLateUpdate()
    {
        TurnWithWindow();
        if (Rig is not { } rig || !target.IsAlive())
            return;
        if (isInShop)
        {
            TurnByFinger(target);
            return;
        }
        var lead = page == Page.Result ? Vector2.Zero : way + aim;
        var ahead = Vector3.Transform(new Vector3(lead.X, 0, lead.Y), Angles.FromEuler(0, eulerAngles.Y, 0)) * Offset;
        rig.Position = Easing.Behind(rig.Position, goal, goal = Followed(target) + ahead, Speed);
    }

    // Who is thrown off his motorbike is what one wants to see, and not the bike.
    static Vector3 Followed(Transform target) =>
        target.Object.Get<UnitComponent>() is { OutPos: var thrown } && thrown != Vector3.Zero
            ? thrown with { Y = target.Position.Y }
            : target.Position;

    /// <param name="percent">0 for the usual view, 1 for a wide one.</param>
    public void SetZoom(float percent)
    {
        zoom?.Stop();
        zoom = Run(Camera.IsParallel ? ZoomTo(ZoomOrtographic, percent) : ZoomTo(ZoomConstraints, percent));
        if (oldPercent is { } old && percent > 0.5f == old > 0.5f)
            return;
        oldPercent = percent;
        Event(Message.ZoomPercent, percent <= 0.5f);
    }

    IEnumerator<Wait> ZoomTo(Clamper range, float percent)
    {
        var goal = range.GetPercent(percent);
        while (MathF.Abs(range.Current - goal) > 0.01f)
        {
            Step(float.Lerp(range.Current, goal, MathF.Min(1, 2 * Time.Delta)));
            yield return Wait.Frame;
        }
        Step(goal);

        void Step(float value)
        {
            range.Current = value;
            if (range == ZoomOrtographic)
                Camera.Height = value;
            else
                Camera.Transform.LocalPosition = new(0, Camera.Transform.LocalPosition.Y, value);
        }
    }

    void FollowRecord()
    {
        if (ModeRecord?.GetData<DataLong>() is not { } record)
            return;
        Listen(record.OnChangedItem, OnChangeCameraMode);
        OnChangeCameraMode();
    }

    void OnChangeCameraMode() => ChangeMode((CameraMode)(ModeRecord?.GetData<DataLong>()?.Value ?? (long)DefaultMode));

    public void SwitchMode()
    {
        var mode = Mode == CameraMode.Perspective ? CameraMode.Ortographic : CameraMode.Perspective;
        Log.Told($"Set mode: {mode}", this);
        if (ModeRecord?.GetData<DataLong>() is { } record)
            record.Set((long)mode);
        else
            ChangeMode(mode);
    }

    public void ChangeMode(CameraMode mode)
    {
        Mode = mode;
        (Camera.IsParallel, Camera.Near) = mode == CameraMode.Ortographic ? (true, -100) : (false, 1);
        Pose(page);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (Rig is null)
            return;
        if (GameManager?.CurrentTransform is { } unit)
            SetTarget(unit);
        ChangeMode(DefaultMode);
        SetZoom(0);
        this.Hear(StaticType.UI);
        if (Profile is not null)
            FollowRecord();
    }
}
