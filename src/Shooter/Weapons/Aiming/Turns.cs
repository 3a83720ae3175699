using System.Numerics;

namespace Fairground.Shooter;

static class Turns
{
    /// <summary>Undoes all that isn't a turn about this axis of its own.</summary>
    public static void KeepTurn(this Transform transform, Vector3 axis) =>
        transform.LocalEulerAngles = axis * Vector3.Dot(transform.LocalEulerAngles, axis);

    /// <summary>In degrees. Who is in the same place is straight ahead.</summary>
    public static float Between(Vector3 one, Vector3 other) => one == Vector3.Zero || other == Vector3.Zero
        ? 0
        : float.RadiansToDegrees(MathF.Atan2(Vector3.Cross(one, other).Length(), Vector3.Dot(one, other)));
}
