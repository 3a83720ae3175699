using System.Numerics;

namespace Fairground.World;

/// <summary>
/// One leaf of a door on its way to open or to shut. It turns about its own upright axis, the faster the farther it still has
/// to go.
/// </summary>
sealed class DoorLeaf(SceneObject leaf)
{
    const float RightAngle = 90, Haste = 3;

    Routine? motion;

    /// <summary>Where it is when it is shut, in degrees.</summary>
    public float Rest { get; init; }

    public bool IsOpening { get; private set; }

    public bool IsMoving => motion is { IsRunning: true };

    public static float YawOf(SceneObject leaf) =>
        leaf.Transform.LocalEulerAngles.Y is > 180 and var yaw ? yaw - 360 : leaf.Transform.LocalEulerAngles.Y;

    /// <summary>
    /// Swings away from whoever comes. One that stands open already stays on its side, or it would hit those who go through.
    /// </summary>
    public float AwayFrom(Vector3 opener)
    {
        var turned = MathF.IEEERemainder(YawOf(leaf) - Rest, 360);
        if (MathF.Abs(turned) > RightAngle / 2)
            return Rest + MathF.CopySign(RightAngle, turned);
        var way = Vector3.Transform(opener - leaf.Transform.Position, Quaternion.Inverse(leaf.Transform.Rotation));
        return Rest + (way.X > 0 ? -RightAngle : RightAngle);
    }

    /// <summary>Begins a motion in place of the present one.</summary>
    /// <param name="tolerance">So many degrees before the goal it is there.</param>
    public void Turn(Component owner, float goal, bool opens, float tolerance, Action? whenThere = null)
    {
        motion?.Stop();
        IsOpening = opens;
        motion = owner.Run(Swing(goal, tolerance, whenThere));
    }

    IEnumerator<Wait> Swing(float goal, float tolerance, Action? whenThere)
    {
        while (MathF.IEEERemainder(goal - YawOf(leaf), 360) is var left && MathF.Abs(left) > tolerance)
        {
            leaf.Transform.LocalEulerAngles = new(0, YawOf(leaf) + left * MathF.Min(Time.Delta * Haste, 1), 0);
            yield return Wait.Frame;
        }
        whenThere?.Invoke();
    }
}
