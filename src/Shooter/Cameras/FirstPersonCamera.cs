using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter;

/// <summary>
/// Sees with a unit's eyes: the body turns with the view, shots kick it up, and through a glass the hand is calmer. It tells
/// its listeners where it aims.
/// </summary>
[UpdateOrder(2)] // The unit has moved by then, and whoever carries this has followed it.
public sealed class FirstPersonCamera : CameraBehaviour, ICamera
{
    const float Steepest = 85, Reach = 500;

    /// <summary>How quickly the eyes rise and sink.</summary>
    const float Glide = 7;

    /// <summary>Metres that the hands give way for each degree of recoil.</summary>
    const float GiveWay = 1 / 60f;

    readonly Recoil recoil = new();
    readonly AutoAimer autoAimer = new();

    Vector2 axis, look;
    Vector3 handsPosition;
    Transform? currentPosition;
    bool isDown;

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

    /// <summary>What one sees of one's own hands.</summary>
    public Transform? Hands { get; set; }

    /// <summary>Draws the hands over everything else: no wall can hide them.</summary>
    public Camera? HandsCamera { get; set; }

    /// <summary>What one can aim at.</summary>
    public LayerMask Mask { get; set; } = Shots.Targets;

    /// <summary>Whoever has fallen looks at this one, whatever his hand does; without any, where he wants.</summary>
    [NotAuthored]
    public Transform? Interest { get => field.Alive(); set; }

    /// <summary>How far the last shots have thrown the view up, in degrees.</summary>
    public float Kick => recoil.Value;

    [NotAuthored]
    public override string Description { get => $"[FirstPersonCamera] {Name}"; set => Object.Name = value; }

    public override Vector3 PointFromCamera => Shots.Trace(Own, Eye.Position, Eye.Forward, out var hit, Reach, Mask)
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
            var wish = StaticType.Options.Instance<IOptions>()?.GetValue(OptionType.MouseSensitivity);
            return usual * (wish is > 0 and var percent ? percent / 100 : 1);
        }
    }

    bool ICamera.IsMain => true;

    Transform Eye => Camera.Transform;

    // One doesn't aim at oneself, whether or not the camera hangs on the unit.
    SceneObject Own => GameManager?.CurrentTransform?.Object ?? Object;

    /// <summary>Looks straight ahead in that direction, in degrees.</summary>
    public void Face(float yaw) => look = new(0, yaw);

    public void Activate(bool on)
    {
        Camera.Enabled = on;
        HandsCamera?.Enabled = on && !isDown;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Axis when IsRunning: Turn(parameters); break;
            case Message.Button when IsRunning && !isDown && parameters.Get<ButtonKey>() == ButtonKey.Fire2
                && parameters.Get<ButtonMode>() == ButtonMode.Down:
                // Some weapons have no glass.
                Zoom(Effecter is { InZoom: false, ZoomFOV: var view } && view.Min < view.Max);
                break;
            case Message.Crouch: currentPosition = parameters.Get<bool>() ? CrouchPosition : NormalPosition; break;
            case Message.Recoil: recoil.Start(this, parameters.Get<float>()); break;
            case Message.Destroy: Fall(true); break;
            case Message.Respawn: Fall(false); break;
        }
    }

    protected override void OnStart()
    {
        Rig ??= Transform;
        Effecter ??= Get<ICameraEffecter>();
        base.OnStart();
        ((ICamera)this).RegisterInSwitcher();
        currentPosition ??= NormalPosition;
        handsPosition = Hands?.LocalPosition ?? default;
        if (RotationObject is not { } body)
            return;
        autoAimer.Init(body, Rig);
        autoAimer.Cross = Eye;
        look.Y = body.LocalEulerAngles.Y;
    }

    protected override void OnDestroy() => ((ICamera)this).UnRegisterInSwitcher();

    // Bare eyes need no help, and what they have passed has nothing to do with whom one looks at through the glass.
    protected override void OnStep()
    {
        if (!isDown && Effecter is { InZoom: true })
            autoAimer.Check();
        else
            autoAimer.Target = null;
    }

    protected override void OnUpdate()
    {
        if (Rig is not { } rig || RotationObject is not { } body)
            return;
        // The hand goes first: whoever it has left is looked for anew once it rests.
        if (axis != Vector2.Zero)
            autoAimer.Target = null;
        if (isDown && Interest is { } other)
            LookAt(other, rig, body);
        else if (Effecter is { InZoom: true } && autoAimer.Active)
            FollowTarget(rig, body);
        else
            Look(rig, body);
        axis = Vector2.Zero;
        if (currentPosition is { } place)
            rig.LocalPosition = Vector3.Lerp(place.LocalPosition, rig.LocalPosition, MathF.Exp(-Glide * Time.Delta));
        Hands?.LocalPosition = handsPosition - recoil.Value * GiveWay * Vector3.UnitZ;
        HandsCamera?.Layers = Effecter is { InZoom: true } ? LayerMask.None : UnitLayers.LocalPlayer;
        if (!isDown)
            Event(Message.Aiming, PointFromCamera, new Ray(Eye.Position, Eye.Forward));
    }

    void Fall(bool down)
    {
        isDown = down;
        currentPosition = down ? DeathPosition : NormalPosition;
        HandsCamera?.Enabled = !down && Camera.Enabled;
        if (down)
            Zoom(false);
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
        rig.LocalEulerAngles = new(look.X - recoil.Value, 0, 0);
        autoAimer.Update(recoil.Value);
        look = new(MathF.IEEERemainder(rig.LocalEulerAngles.X + recoil.Value, 360), body.LocalEulerAngles.Y);
    }

    void LookAt(Transform other, Transform rig, Transform body)
    {
        AutoAimer.Rotate(other.Position, rig, Vector3.UnitX);
        AutoAimer.Rotate(other.Position, body, Vector3.UnitY);
        look = new(MathF.IEEERemainder(rig.LocalEulerAngles.X, 360), body.LocalEulerAngles.Y);
    }

    static void Zoom(bool isZoomed) => StaticType.UI.Reaction(Message.Zoom, isZoomed);
}
