/*
 * Turns the zoom message into a camera angle and a wandering view. Reaction notes the new state,
 * its time and the current rifle's values; OnUpdate then moves the angle towards its goal and
 * turns the camera.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// The glass on the player's rifle: brings things nearer, and lets the sight wander as breath and hands do. Who has just looked
/// through it is not calm yet.
/// </summary>
public sealed class Scope : BehaviourBase, ICameraEffecter
{
    const float BareEye = 62, SecondsToZoom = 0.2f, SecondsToSettle = 2, Unrest = 0.9f;

    double zoomedAt;
    float sway;

    public Camera? Camera { get; set; }

    public bool InZoom { get; private set; }

    /// <summary>
    /// The range is empty until a rifle's Glass becomes its lower end.
    /// </summary>
    public Clamper ZoomFOV { get; } = new(BareEye, BareEye, BareEye);

    [NotAuthored]
    public string Description { get => $"[Scope] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.Zoom)
            return;
        (InZoom, zoomedAt) = (parameters.Get<bool>(), Time.Now);
        // Without a rifle in hand the values of the last one stay.
        if (Rifles.Find(GameManager?.Current?.WeaponSwitcher?.CurrentWeapon?.WeaponData?.Name) is { } rifle)
            (ZoomFOV.Min, sway) = (rifle.Glass, rifle.Sway);
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    protected override void OnUpdate()
    {
        if (Camera is not { } camera)
            return;
        // The whole range takes 0.2 seconds, whatever the glass: from 62 to 22 that is 200 degrees
        // a second.
        var step = (ZoomFOV.Max - ZoomFOV.Min) * Time.Delta / SecondsToZoom;
        ZoomFOV.Plus(InZoom ? -step : step);
        camera.Angle = ZoomFOV.Current;
        camera.Transform.LocalEulerAngles = InZoom ? Wander() : Vector3.Zero;
    }

    Vector3 Wander()
    {
        var now = (float)Time.Now;
        var calm = Math.Clamp((float)(Time.Now - zoomedAt) / SecondsToSettle, 0, 1);
        // Reach is 1.9 times the sway at first, 1.45 times after one second, and the plain sway
        // from two seconds on.
        var reach = sway * (1 + Unrest * (1 - calm));
        return reach * new Vector3(MathF.Sin(now * 1.7f) + 0.3f * MathF.Sin(now * 4.1f), MathF.Sin(now * 1.1f + 1) + 0.3f * MathF.Sin(now * 3.3f), 0);
    }
}
