using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Tarnvey;

/// <summary>
/// The glass on the player's rifle: brings things nearer, and lets the sight wander as breath and hands do. Who has just looked
/// through it is not calm yet.
/// </summary>
[UpdateOrder(1)] // The camera has not yet looked.
public sealed class Scope : BehaviourBase, ICameraEffecter
{
    public const float BareEye = 62;

    const float SecondsToZoom = 0.2f, SecondsToSettle = 2, Unrest = 0.9f, Restless = 1.3f, Kneeling = 0.45f;

    /// <summary>Through the glass the hand is nearly as much finer as the eye.</summary>
    const float Fineness = 1.3f;

    readonly Dictionary<int, float> axes = [];
    readonly object?[] all = new object?[1];

    double zoomedAt;
    float sway;

    public FirstPersonCamera? Eyes { get; set; }

    public Seat? Seat { get; set; }

    public LastLook? Last { get; set; }

    public bool InZoom { get; private set; }

    /// <summary>Whatever has no glass doesn't change it.</summary>
    public Clamper ZoomFOV { get; } = new(BareEye, BareEye, BareEye);

    [NotAuthored]
    public string Description { get => $"[Scope] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Zoom: (InZoom, zoomedAt) = (parameters.Get<bool>(), Time.Now); break;
            // The next round begins with bare eyes.
            case Message.ToHangar when InZoom: StaticType.UI.Reaction(Message.Zoom, false); break;
            case Message.WeaponChase: Mount(parameters.Get<IWeaponBehaviour>()); break;
            case Message.Axis when parameters.Get<Dictionary<int, float>>() is null:
                axes[(int)parameters.Get<Axis>()] = parameters.Get<float>();
                break;
        }
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.Input);
        Mount(GameManager?.Current?.WeaponSwitcher?.CurrentWeapon);
    }

    protected override void OnUpdate()
    {
        Tell();
        if (Eyes?.Camera is not { } camera)
            return;
        var step = (ZoomFOV.Max - ZoomFOV.Min) * Time.Delta / SecondsToZoom;
        ZoomFOV.Plus(InZoom ? -step : step);
        camera.Angle = Last?.Lens ?? ZoomFOV.Current;
        camera.Transform.LocalEulerAngles = InZoom ? Wander() : Vector3.Zero;
    }

    void Mount(IWeaponBehaviour? weapon)
    {
        var rifle = Rifles.Find((weapon?.WeaponData as ReferenceWeaponBase)?.Id);
        (ZoomFOV.Min, sway) = (rifle?.Glass ?? BareEye, rifle?.Sway ?? 0);
        Eyes?.SencitivityZoom = Eyes.SencitivityNormal * (ZoomFOV.Min / BareEye * Fineness);
        if (rifle is null && InZoom)
            StaticType.UI.Reaction(Message.Zoom, false);
    }

    // Hints and others want all axes at once.
    void Tell()
    {
        if (axes.Count == 0)
            return;
        all[0] = axes;
        InputController?.Event(Message.Axis, all);
        axes.Clear();
    }

    Vector3 Wander()
    {
        var now = (float)Time.Now;
        var calm = Math.Clamp((float)(Time.Now - zoomedAt) / SecondsToSettle, 0, 1);
        var reach = sway * (1 + Unrest * (1 - calm)) * (1 + Restless * (Seat?.Pace ?? 0)) * (Seat is { IsLow: true } ? Kneeling : 1);
        var up = MathF.Sin(now * 1.21f + 2) + 0.6f * MathF.Sin(now * 0.47f);
        var aside = MathF.Sin(now * 0.83f) + 0.5f * MathF.Sin(now * 1.97f + 1);
        return reach * new Vector3(up, aside, 0) * 0.7f;
    }
}
