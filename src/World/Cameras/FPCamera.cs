using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.World;

/// <summary>Looks around as the mouse moves. No game uses it yet.</summary>
public sealed class FPCamera : CameraBehaviour
{
    const float Steepest = 85;

    Vector3 localEuler;
    Vector2 axis;

    /// <summary>Degrees a second, to the side and up, for an axis that is pushed as far as it goes.</summary>
    public Vector2 Sensitive { get; set; } = new(10, 5);

    protected override void OnStart()
    {
        base.OnStart();
        if (Rig is not null)
            Input.PointerMode = PointerMode.Locked;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Input.PointerMode = PointerMode.Free;
    }

    protected override void OnUpdate()
    {
        if (Rig is null)
            return;
        localEuler.X = Math.Clamp(localEuler.X - Sensitive.Y * axis.Y * Time.Delta, -Steepest, Steepest);
        localEuler.Y += Sensitive.X * axis.X * Time.Delta;
        Rig.LocalEulerAngles = localEuler;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.Axis)
            return;
        if (parameters.Get<Axis>() == Axis.Mouse_X)
            axis.X = parameters.Get<float>();
        else if (parameters.Get<Axis>() == Axis.Mouse_Y)
            axis.Y = parameters.Get<float>();
    }
}
