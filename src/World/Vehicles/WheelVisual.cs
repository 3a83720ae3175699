using System.Numerics;

namespace Fairground.World;

/// <summary>A wheel to look at, which goes where the wheel of the physics is.</summary>
public sealed class WheelVisual : MultipleComponentBase<WheelVisual>
{
    const float MostAngle = 60;

    /// <summary>Steers.</summary>
    public bool Forward { get; set; }

    public bool Drive { get; set; }

    /// <summary>When none is set, the one on this object.</summary>
    public Wheel? WheelCollider { get; set; }

    /// <summary>What is moved; when none is set, this object.</summary>
    public Transform? WheelTransform { get; set; }

    public bool OnGround => WheelCollider is { IsOnGround: true };

    Drawer? drawer;

    protected override void OnWake()
    {
        WheelCollider ??= Get<Wheel>();
        WheelTransform ??= Transform;
        drawer = WheelTransform.Get<Drawer>();
    }

    public void SetEnabled(bool isOn)
    {
        Enabled = isOn;
        WheelCollider?.Enabled = isOn;
    }

    /// <summary>Turns some of the way towards that angle.</summary>
    public void SetAngle(float angle, float seconds)
    {
        const float haste = 5;
        WheelCollider?.Steering = float.Lerp(
            WheelCollider.Steering, Math.Clamp(angle, -MostAngle, MostAngle), Math.Clamp(seconds * haste, 0, 1));
    }

    public void SetBrake(float torque) => WheelCollider?.Brake = torque;

    public void SetForce(float torque) => WheelCollider?.Torque = torque;

    internal void Follow()
    {
        if (WheelCollider is null || drawer is not { WasSeen: true } || WheelCollider.Position == Vector3.Zero)
            return;
        WheelTransform!.Position = WheelCollider.Position;
        WheelTransform.Rotation = WheelCollider.Rotation;
    }
}

/// <summary>Turns the wheels that the player sees. There is one in a scene that has any.</summary>
public sealed class WheelVisualSystem : Component
{
    protected override void OnUpdate()
    {
        for (var i = 0; i < WheelVisual.Items.Count; i++)
            WheelVisual.Items[i].Follow();
    }
}
