using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter;

/// <summary>Looks over a unit's shoulder, turns about it as the player wants, and tells its listeners where it aims.</summary>
[UpdateOrder(2)] // The unit has moved by then.
public sealed class ThirdPersonCamera : CameraBehaviour, ICamera
{
    const string CameraPoint = "CameraPoint";

    const float Reach = 500, Steepest = 80;

    /// <summary>So much further than the unit is, in parts of the way there, it begins to look for something to aim at.</summary>
    const float Beyond = 1.25f;

    Vector2 axis;
    float pitch;
    Transform? target;

    /// <summary>Turns up and down.</summary>
    public Transform? XJoint { get; set; }

    /// <summary>Turns to the sides.</summary>
    public Transform? YJoint { get; set; }

    /// <summary>What one can aim at.</summary>
    public LayerMask Mask { get; set; } = Shots.Targets;

    [NotAuthored]
    public override string Description { get => $"[ThirdPersonCamera] {Name}"; set => Object.Name = value; }

    string ICamera.Name => Description;

    bool ICamera.IsMain => true;

    public override Vector3 PointFromCamera
    {
        get
        {
            var from = Origin;
            return Shots.Trace(target?.Object ?? Object, from, Eye.Forward, out var hit, Reach, Mask)
                ? hit.Point
                : from + Reach * Eye.Forward;
        }
    }

    Transform Eye => Camera.Transform;

    Vector3 Origin => Eye.Position - Eye.Forward * Eye.LocalPosition.Z * Beyond;

    public void Activate(bool on) => Object.Active = on;

    public override void SetTarget(Transform newTarget) => target = newTarget;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.FighterChase && parameters.Get<Transform>() is { } unit)
            SetTarget(unit.Object.Descendant(CameraPoint)?.Transform ?? unit);
        else if (message == Message.Axis && parameters.Get<Dictionary<int, float>>() is null)
            Push(parameters.Get<Axis>(), parameters.Get<float>());
    }

    protected override void OnStart()
    {
        Rig ??= Transform;
        base.OnStart();
        ((ICamera)this).RegisterInSwitcher();
        this.Hear(StaticType.UnitsContainer);
    }

    protected override void OnDestroy() => ((ICamera)this).UnRegisterInSwitcher();

    protected override void OnUpdate()
    {
        if (target.Alive() is { } unit)
            Rig?.Position = unit.Position;
        // Nobody stands on his head.
        var former = pitch;
        pitch = Math.Clamp(pitch + axis.X, -Steepest, Steepest);
        XJoint?.Turn(new(pitch - former, 0, 0));
        YJoint?.Turn(new(0, axis.Y, 0));
        Event(Message.Aiming, PointFromCamera, new Ray(Origin, Eye.Forward));
    }

    void Push(Axis direction, float value)
    {
        if (direction == Axis.Mouse_Y)
            axis.X = -value;
        else if (direction == Axis.Mouse_X)
            axis.Y = value;
    }
}
