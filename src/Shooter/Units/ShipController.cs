/*
 * Steers a ship's Body by the axis messages that it hears. Reaction keeps the last push, and
 * OnStep lets the brain think, then turns the hull and adds force. Join attaches it to the input
 * if IsMine and detaches it otherwise.
 */
using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter;

/// <summary>Turns to where it is pushed, once it has way on it, and pushes ahead up to its speed. No game uses it yet.</summary>
public sealed class ShipController : UnitControllerBase
{
    /// <summary>Slower, no rudder helps.</summary>
    const float SteeringSpeed = 2;

    Vector3 axis;

    public override bool IsMine
    {
        get;
        set
        {
            field = value;
            if (value)
                GameManager?.SetCurrent(this);
            // Before it runs, joining is left to OnStart.
            if (IsRunning)
                Join();
        }
    }

    Body? Hull => field ??= Get<Body>();

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.Axis || parameters.Get<Dictionary<int, float>>() is not null)
            return;
        if (parameters.Get<Axis>() == Axis.Vertical)
            axis.Z = parameters.Get<float>();
        else if (parameters.Get<Axis>() == Axis.Horizontal)
            axis.X = parameters.Get<float>();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Join();
        AI?.Subscribers.Add(this, AI);
    }

    protected override void OnStep()
    {
        AI?.Think();
        if (axis == Vector3.Zero || Hull is not { } hull)
            return;
        var speed = hull.Velocity.Length();
        // Each step covers a share of the remaining turn: 0.02 s at a RotationSpeed of 1 gives 2
        // percent. The clamp keeps a large product from turning past the target.
        if (speed > SteeringSpeed)
            Transform.Rotation = Quaternion.Slerp(
                Transform.Rotation, Angles.Look(axis), Math.Clamp(Time.Delta * SettingOf(SettingName.RotationSpeed), 0, 1));
        // The force points where the bow does, not where the axis does, and ends once Speed is
        // reached.
        if (speed < SettingOf(SettingName.Speed))
            hull.AddForce(Transform.Forward * SettingOf(SettingName.Accelerate));
    }

    void Join()
    {
        if (IsMine)
            this.Hear(StaticType.Input);
        else
            StaticType.Input.RemoveSubscriber(this);
    }

    /// <summary>
    /// Without settings all of them are 0, and the ship neither turns nor speeds up.
    /// </summary>
    float SettingOf(SettingName name) => SettingsContainer?.GetSetting(name).Current ?? 0;
}
