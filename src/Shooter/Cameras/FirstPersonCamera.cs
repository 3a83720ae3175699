using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter;

/// <summary>
/// Sees with a unit's eyes: the body turns with the view, shots kick it up, and through a glass the hand is calmer. It tells
/// its listeners where it aims.
/// </summary>
[UpdateOrder(1)] // The unit has moved by then.
public sealed class FirstPersonCamera : CameraBehaviour
{
    const float Steepest = 85, Reach = 500;

    /// <summary>How quickly the eyes rise and sink.</summary>
    const float Glide = 4;

    /// <summary>Metres that the hands give way for each degree of recoil.</summary>
    const float GiveWay = 1 / 60f;

    readonly Recoil recoil = new();
    readonly AutoAimer autoAimer = new();

    Vector2 axis, look;
    Vector3 handsPosition;
    Transform? currentPosition;

    /// <summary>Degrees for each fiftieth of a second in which an axis is pushed: to the sides, and up and down.</summary>
    public Vector2 SencitivityNormal { get; set; } = new(100, 50);

    /// <summary>The same through the strongest glass.</summary>
    public Vector2 SencitivityZoom { get; set; } = new(10, 5);

    /// <summary>The body, which turns with the view.</summary>
    public Transform? RotationObject { get; set; }

    // Where the eyes are.

    public Transform? NormalPosition { get; set; }

    public Transform? CrouchPosition { get; set; }

    public Transform? DeathPosition { get; set; }

    /// <summary>What one sees of one's own hands. They are in the way while one looks through a glass.</summary>
    public Transform? Hands { get; set; }

    /// <summary>What one can aim at.</summary>
    public LayerMask Mask { get; set; } = Shots.Targets;

    [NotAuthored]
    public override string Description { get => $"[FirstPersonCamera] {Name}"; set => Object.Name = value; }

    public override Vector3 PointFromCamera => Shots.Trace(Object, Eye.Position, Eye.Forward, out var hit, Reach, Mask)
        ? hit.Point
        : Eye.Position + Reach * Eye.Forward;

    /// <summary>As the player has set it. Where nobody can set it, it stays as it is.</summary>
    public Vector2 Sencitivity
    {
        get
        {
            var usual = Effecter is { InZoom: true } glass
                ? Vector2.Lerp(SencitivityZoom, SencitivityNormal, glass.ZoomFOV.Percent)
                : SencitivityNormal;
            return usual * (StaticType.Options.Instance<IOptions>()?.GetValue(OptionType.MouseSensitivity) is > 0 and var wish ? wish / 100 : 1);
        }
    }

    Transform Eye => Camera.Transform;

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Axis: Turn(parameters); break;
            case Message.Button when parameters.Get<ButtonKey>() == ButtonKey.Fire2 && parameters.Get<ButtonMode>() == ButtonMode.Down:
                Zoom(Effecter is { InZoom: false });
                break;
            case Message.Crouch: currentPosition = parameters.Get<bool>() ? CrouchPosition : NormalPosition; break;
            case Message.Recoil: recoil.Start(this, parameters.Get<float>()); break;
            case Message.Destroy:
                currentPosition = DeathPosition;
                Zoom(false);
                Hands?.Object.Active = false;
                break;
            case Message.Respawn:
                currentPosition = NormalPosition;
                Hands?.Object.Active = true;
                break;
        }
    }

    protected override void OnStart()
    {
        Rig ??= Transform;
        Effecter ??= Get<ICameraEffecter>();
        base.OnStart();
        currentPosition = NormalPosition;
        handsPosition = Hands?.LocalPosition ?? default;
        if (RotationObject is { } body)
        {
            autoAimer.Init(body, Rig);
            look.Y = body.LocalEulerAngles.Y;
        }
    }

    protected override void OnStep() => autoAimer.Check();

    protected override void OnUpdate()
    {
        if (Rig is not { } rig || RotationObject is not { } body)
            return;
        if (Effecter is { InZoom: true } && autoAimer.Active && axis == Vector2.Zero)
            FollowTarget(rig, body);
        else
            Look(rig, body);
        axis = Vector2.Zero;
        if (currentPosition is { } place)
            rig.LocalPosition = Vector3.Lerp(rig.LocalPosition, place.LocalPosition, Math.Clamp(Glide * Time.Delta, 0, 1));
        ShowHands();
        Event(Message.Aiming, PointFromCamera, new Ray(Eye.Position, Eye.Forward));
    }

    void ShowHands()
    {
        Hands?.LocalPosition = handsPosition - recoil.Value * GiveWay * Vector3.UnitZ;
        // Switched off, they could not fire.
        Hands?.LocalScale = Effecter is { InZoom: true } ? Vector3.Zero : Vector3.One;
    }

    // The axes come one by one, or all that there are in one list: one without these two says nothing about them.
    void Turn(object?[] parameters)
    {
        if (parameters.Get<Dictionary<int, float>>() is { } all)
            axis = new(all.GetValueOrDefault((int)Axis.Mouse_X, axis.X), all.GetValueOrDefault((int)Axis.Mouse_Y, axis.Y));
        else if (parameters.Get<Axis>() == Axis.Mouse_X)
            axis.X = parameters.Get<float>();
        else if (parameters.Get<Axis>() == Axis.Mouse_Y)
            axis.Y = parameters.Get<float>();
    }

    // The mouse says how far it went since the last frame: how long that frame was doesn't matter.
    void Look(Transform rig, Transform body)
    {
        var turn = axis * Sencitivity * Time.Step;
        look = new(Math.Clamp(look.X - turn.Y, -Steepest, Steepest), look.Y + turn.X);
        rig.LocalEulerAngles = new(look.X - recoil.Value, 0, 0);
        body.LocalEulerAngles = new(0, look.Y, 0);
    }

    void FollowTarget(Transform rig, Transform body)
    {
        autoAimer.Update(recoil.Value);
        var pitch = rig.LocalEulerAngles.X;
        look = new(pitch > 180 ? pitch - 360 : pitch, body.LocalEulerAngles.Y);
    }

    static void Zoom(bool isZoomed) => StaticType.UI.Reaction(Message.Zoom, isZoomed);
}
