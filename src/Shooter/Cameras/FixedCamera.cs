using System.Numerics;

namespace Fairground.Shooter;

/// <summary>
/// Looks at a field from above. One turns and tilts it with a finger, pans it with two, comes near by spreading them, and taps
/// on what is there. The mouse's buttons and its wheel do the same.
/// </summary>
public sealed partial class FixedCamera : BehaviourBase, ISubscriber
{
    const float CloseToGoal = 0.05f;

    Routine? step;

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
}
