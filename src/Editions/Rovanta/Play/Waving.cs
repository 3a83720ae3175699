namespace Fairground.Rovanta;

/// <summary>Lets a passenger thank his driver: he gets out, steps aside, turns round and waves.</summary>
public sealed class Waving : BehaviourBase
{
    /// <summary>Metres to the right of the vehicle where the door is, and where he then stands.</summary>
    const float Door = 1.3f, Aside = 3.1f;

    const float StepSeconds = 0.9f;

    Transform? arm;
    float lifted;

    public void GetOut(Transform vehicle) => Run(StepAside(vehicle));

    // After the walk has moved the arms.
    protected override void OnLateUpdate()
    {
        if (arm is null)
            return;
        lifted = Easing.Towards(lifted, 1, 8);
        arm.LocalRotation = Angles.FromEuler(0, 0, lifted * (-150 + 22 * MathF.Sin((float)Time.Now * 11)));
    }

    IEnumerator<Wait> StepAside(Transform vehicle)
    {
        Transform.Rotation = Angles.Look(vehicle.Right);
        for (var time = 0f; time < StepSeconds; time += Time.Delta)
        {
            Transform.Position = vehicle.Position + vehicle.Right * float.Lerp(Door, Aside, time / StepSeconds);
            yield return Wait.Frame;
        }
        if (MainCamera is { } camera)
            Transform.Rotation = Angles.Look((camera.Camera.Transform.Position - Transform.Position) with { Y = 0 });
        arm = Object.Descendant(Figure.LeftArm)?.Transform;
    }
}
