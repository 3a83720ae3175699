using System.Numerics;

namespace Fairground.World;

/// <summary>
/// Walks and runs a <see cref="Figure"/> as fast as it really moves, so that no foot slides, and raises its arms to aim.
/// </summary>
public sealed class Gait : Component
{
    /// <summary>Both arms point forward, whatever the legs do.</summary>
    public bool IsAiming { get; set; }

    Transform hips = null!, leftArm = null!, rightArm = null!, leftLeg = null!, rightLeg = null!;
    Vector3 lastPosition, restingHips;
    float phase, stride, aim;

    protected override void OnWake()
    {
        hips = Part(Figure.Hips);
        (leftArm, rightArm) = (Part(Figure.LeftArm), Part(Figure.RightArm));
        (leftLeg, rightLeg) = (Part(Figure.LeftLeg), Part(Figure.RightLeg));
        restingHips = hips.LocalPosition;
    }

    protected override void OnEnable() => lastPosition = Transform.Position;

    protected override void OnAnimate()
    {
        if (Time.Delta <= 0)
            return;
        var speed = Speed();
        var (newStride, newAim) = (Easing.Towards(stride, Math.Clamp(speed / 6, 0, 1), 10), Easing.Towards(aim, IsAiming ? 1 : 0, 12));
        // Who stands still stays as he is, and nothing is drawn anew for him.
        if (newStride == 0 && stride == 0 && newAim == aim)
            return;
        (stride, aim) = (newStride, newAim);
        phase += Time.Delta * (4 + 1.5f * speed);
        Pose();
    }

    // In units of the figure: a small one makes quicker steps for the same way.
    float Speed()
    {
        var here = Transform.Position;
        var way = (here - lastPosition) with { Y = 0 };
        lastPosition = here;
        return way.Length() / Time.Delta / Transform.WorldScale.Y;
    }

    void Pose()
    {
        var (swing, bounce) = (MathF.Sin(phase) * 48 * stride, MathF.Abs(MathF.Cos(phase)) * 0.12f * stride);
        leftLeg.LocalRotation = Angles.FromEuler(swing, 0, 0);
        rightLeg.LocalRotation = Angles.FromEuler(-swing, 0, 0);
        leftArm.LocalRotation = Angles.FromEuler(float.Lerp(-swing * 0.8f, -70, aim), 35 * aim, 0);
        rightArm.LocalRotation = Angles.FromEuler(float.Lerp(swing * 0.8f, -88, aim), 0, 0);
        hips.LocalPosition = restingHips + new Vector3(0, bounce, 0);
        hips.LocalRotation = Angles.FromEuler(6 * stride, MathF.Sin(phase) * 7 * stride, 0);
    }

    Transform Part(string name)
    {
        if (Object.Descendant(name) is { } part)
            return part.Transform;
        Log.Error($"{Name} has no part '{name}' to walk with: make it by {nameof(Figure)}.{nameof(Figure.Of)}.", this);
        return new Transform();
    }
}
