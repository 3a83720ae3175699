using System.Numerics;

namespace Fairground.Shooter;

/// <summary>
/// Looks at a field from above. One turns and tilts it with a finger, pans it with two, comes near by spreading them, and taps
/// on what is there. The mouse's buttons and its wheel do the same.
/// </summary>
public sealed class FixedCamera : BehaviourBase, ISubscriber
{
    const float CloseToGoal = 0.05f;
    const float Stillness = 0.1f, SmallestZoom = 15, MouseSpeed = 50;

    Routine? step;
    bool checkInput = true, inMove, zoomInProcess;
    float oldDistance = -1;
    Vector2 oldMousePosition;

    public float MovementSpeed { get; set; } = 50;

    public float ZoomSpeed { get; set; } = 50;

    /// <summary>How far ahead of the rig the camera is, in its own space: the more, the nearer to the field.</summary>
    public Clamper ZoomConstraints { get; set; } = new(20, 20, 90);

    /// <summary>How quickly it rises and sinks.</summary>
    public float UpSpeed { get; set; } = 10;

    public float RotationSpeed { get; set; } = 10;

    public float SwipeSpeed { get; set; } = 10;

    /// <summary>In degrees down.</summary>
    public Clamper SwipeConstraints { get; set; } = new(20, 40, 70);

    public Transform? SwipeTransform { get; set; }

    /// <summary>How far away one can tap at something.</summary>
    public float Cast { get; set; } = 250;

    public LayerMask Mask { get; set; } = Layers.Ground;

    public Camera? Camera { get; set; }

    /// <summary>Who drags up or down tilts it; else he raises it by a level.</summary>
    public bool SwipeRotate { get; set; } = true;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.Button || parameters.Get<ButtonMode>() != ButtonMode.Down)
            return;
        if (parameters.Get<ButtonKey>() == ButtonKey.LeftArrow)
            Move(-1);
        else if (parameters.Get<ButtonKey>() == ButtonKey.RightArrow)
            Move(1);
    }

    /// <summary>A level up or down, unless it is on its way already.</summary>
    public void Move(int direction)
    {
        if (step is not { IsRunning: true })
            step = Run(Step(direction));
    }

    public void SetZoom(float value)
    {
        if (Camera is { } camera)
            camera.Transform.LocalPosition = camera.Transform.LocalPosition with { Z = value };
    }

    public void SetSwipe(float angle) => SwipeTransform?.LocalEulerAngles = SwipeTransform.LocalEulerAngles with { X = angle };

    protected override void OnStart()
    {
        this.Hear(StaticType.Input);
        SetZoom(ZoomConstraints.Current);
        SetSwipe(SwipeConstraints.Current);
    }

    IEnumerator<Wait> Step(int direction)
    {
        var place = Transform.LocalPosition;
        // There is nothing below the ground.
        if (direction < 0 && place.Y < 1)
            yield break;
        var goal = place + direction * Vector3.UnitY;
        while (Vector3.Distance(place, goal) > CloseToGoal)
        {
            place = Vector3.Lerp(place, goal, Math.Clamp(UpSpeed * Time.Delta, 0, 1));
            Transform.LocalPosition = place;
            yield return Wait.Frame;
        }
        Transform.LocalPosition = goal;
        StaticType.UI.Reaction(Message.Movement, direction);
    }

    // Fingers and mouse. They say how far they went since the last frame: how long that frame was doesn't matter.

    static bool IsMobile => Platform.Kind is PlatformKind.Android or PlatformKind.IOS;

    /// <summary>The screen without its lower edge and its sides, where thumbs and buttons are.</summary>
    static Rect Area
    {
        get
        {
            var (side, bottom) = ((int)Display.Width / 6, (int)Display.Height / 8);
            return new(side, bottom, Display.Width - 2 * side, Display.Height - bottom);
        }
    }

    protected override void OnUpdate()
    {
        if (IsMobile)
            TouchAll(Input.Touches);
        else
            TurnByMouse();
        if (checkInput)
            Pick();
    }

    void TouchAll(ReadOnlySpan<Touch> touches)
    {
        if (touches is [var finger] && Area.Contains(finger.Position))
        {
            if (CheckRotateAndMovement(finger.Movement))
                (checkInput, inMove) = (false, true);
        }
        else
        {
            (checkInput, inMove) = (!inMove, false);
        }
        if (touches is not [var one, var other])
        {
            oldDistance = -1;
            return;
        }
        (checkInput, inMove) = (false, true);
        var distance = Vector2.Distance(one.Position, other.Position);
        zoomInProcess = oldDistance >= 0 && CheckZoom(distance - oldDistance);
        oldDistance = distance;
        if (!zoomInProcess)
            Pan(-(one.Movement + other.Movement) / 2);
    }

    void TurnByMouse()
    {
        var (left, right) = (Input.IsDown(Key.MouseLeft), Input.IsDown(Key.MouseRight));
        var drag = Input.MousePosition - oldMousePosition;
        if (Area.Contains(Input.MousePosition))
        {
            if (!left || right)
            {
                checkInput = !inMove;
                inMove &= !Input.WentUp(Key.MouseLeft);
            }
            else if (!Input.WentDown(Key.MouseLeft) && CheckRotateAndMovement(drag))
            {
                (inMove, checkInput) = (true, false);
            }
        }
        oldMousePosition = Input.MousePosition;
        if (CheckZoom(Input.Wheel.Y * MouseSpeed) || !left || !right)
            return;
        (checkInput, inMove) = (false, true);
        Pan(new Vector2(Input.Axis("Mouse_X"), Input.Axis("Mouse_Y")) * MouseSpeed);
    }

    /// <summary>True when something has changed.</summary>
    bool CheckRotateAndMovement(Vector2 delta)
    {
        if (delta.Length() < Stillness)
            return false;
        if (MathF.Abs(delta.X) > MathF.Abs(delta.Y))
        {
            Transform.LocalEulerAngles += new Vector3(0, delta.X * Time.Step * RotationSpeed, 0);
        }
        else if (SwipeRotate)
        {
            SwipeConstraints.Plus(delta.Y * Time.Step * SwipeSpeed);
            SetSwipe(SwipeConstraints.Current);
        }
        else if (MathF.Abs(delta.Y) > (int)Display.Height / 8)
        {
            Move(MathF.Sign(delta.Y));
        }
        else
        {
            return false;
        }
        return true;
    }

    bool CheckZoom(float delta)
    {
        if (MathF.Abs(delta) < SmallestZoom)
            return false;
        ZoomConstraints.Plus(Time.Step * delta * ZoomSpeed);
        SetZoom(ZoomConstraints.Current);
        return true;
    }

    // Who is near has less to cross.
    void Pan(Vector2 way)
    {
        if (Camera is not { } camera)
            return;
        var ahead = Vector3.Transform(new(way.X, 0, way.Y), camera.Transform.Rotation) with { Y = 0 };
        Transform.Position += ahead * Time.Step * MovementSpeed * (2 - ZoomConstraints.Percent);
    }

    void Pick()
    {
        if (!IsMobile && Input.WentUp(Key.MouseLeft))
            Pick(Input.MousePosition);
        else if (IsMobile && Input.Touches is [{ Phase: TouchPhase.Ended } finger])
            Pick(finger.Position);
    }

    void Pick(Vector2 place)
    {
        if (!Area.Contains(place) || Camera is not { } camera)
            return;
        var ray = camera.RayThrough(place);
        if (Physics.Ray(ray.Origin, ray.Direction, out var hit, Cast, Mask) && hit.Object.Tag is "Cube" or "Field")
            StaticType.UI.Reaction(Message.Hit, hit.Point, hit.Object);
    }
}
