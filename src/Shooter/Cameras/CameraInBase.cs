namespace Fairground.Shooter;

/// <summary>Walks slowly around what is on show. One can turn it by dragging, and come near with the wheel.</summary>
public sealed class CameraInBase : CameraBehaviour, ICamera
{
    /// <summary>In degrees for each push of the mouse's axis.</summary>
    const float DragSpeed = 8;

    float targetRotation;
    bool isDragged;

    /// <summary>It looks only on these.</summary>
    public List<Page> EnablePages { get; } = [];

    /// <summary>Whom it hears; the hub must be among them for it to know the page.</summary>
    public List<StaticType> Senders { get; } = [];

    /// <summary>In degrees a second.</summary>
    public float RotationSpeed { get; set; } = 3;

    /// <summary>In degrees of the lens for each push of the wheel's axis. Below 0, one comes near by turning it upwards.</summary>
    public float ZoomSpeed { get; set; } = 3;

    /// <summary>Of the lens, in degrees.</summary>
    public Clamper Zoom { get; set; } = new(20, 40, 60);

    /// <summary>It is the scene's own camera, and not one beside it.</summary>
    public bool Main { get; set; } = true;

    /// <summary>Somebody else moves it.</summary>
    public bool Chase { get; set; }

    float rotationSpeedSave;

    [NotAuthored]
    public override string Description { get => $"[CameraInBase] {Name}"; set => Object.Name = value; }

    public override System.Numerics.Vector3 PointFromCamera => default;

    bool ICamera.IsMain => true;

    public void Activate(bool on) => Camera.Enabled = on;

    public override void SaveInstance()
    {
        if (Main)
            base.SaveInstance();
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.SetPage)
            return;
        var page = parameters.Get<Page>();
        Object.Active = EnablePages.Contains(page);
        if (page == Page.Base)
        {
            RotationSpeed = rotationSpeedSave;
        }
        else if (page is Page.Equipment or Page.Shop)
        {
            rotationSpeedSave = RotationSpeed == 0 ? rotationSpeedSave : RotationSpeed;
            RotationSpeed = 0;
        }
    }

    /// <summary>No window lies between it and the pointer.</summary>
    static bool IsPointed => Canvas.ElementAt(Input.MousePosition) is null;

    protected override void OnWake()
    {
        Camera ??= GetBelow<Camera>(alsoInactive: true)!;
        base.OnWake();
        rotationSpeedSave = RotationSpeed;
    }

    protected override void OnStart()
    {
        Rig ??= Transform;
        base.OnStart();
        foreach (var sender in Senders)
            this.Hear(sender);
        if (Main)
            ((ICamera)this).RegisterInSwitcher();
    }

    protected override void OnDestroy()
    {
        if (Main)
            ((ICamera)this).UnRegisterInSwitcher();
    }

    protected override void OnUpdate()
    {
        if (!Chase)
        {
            FollowHand();
            Transform.Turn(new(0, RotationSpeed * Time.Delta, 0));
        }
        Camera.Angle = Zoom.Current;
    }

    // It says how far it went since the last frame, however long that was. Where it went before it took hold doesn't count, and lists
    // are dragged and scrolled as well.
    void FollowHand()
    {
        if (Input.WentDown(Key.MouseLeft))
            isDragged = Input.Touches is [var finger, ..] && Canvas.ElementAt(finger.Start) is null;
        else if (isDragged && Input.IsDown(Key.MouseLeft))
            Transform.Turn(new(0, Input.Axis("Mouse_X") * DragSpeed, 0));
        if (Input.Axis("Mouse_Scroll") is not 0 and var push && IsPointed)
            Zoom.Plus(push * ZoomSpeed);
    }

    /// <summary>Turns to a direction, in degrees, the short way.</summary>
    public IEnumerator<Wait> Move(float goal)
    {
        if (MathF.Abs(goal - targetRotation) > 180)
            goal += MathF.Sign(targetRotation - goal) * 360;
        while (goal - targetRotation is var left && MathF.Abs(left) > 0.001f)
        {
            // At least a degree a second, and never past the goal.
            var speed = left * left is < 1 ? 1 : MathF.Min(left * left, RotationSpeed);
            targetRotation += MathF.Sign(left) * MathF.Min(speed * Time.Delta, MathF.Abs(left));
            Transform.EulerAngles = new(0, targetRotation, 0);
            yield return Wait.Frame;
        }
        targetRotation = (goal % 360 + 360) % 360;
        Transform.EulerAngles = new(0, targetRotation, 0);
    }
}
