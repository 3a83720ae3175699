using System.Numerics;

namespace Fairground.Engine;

/// <summary>Rotations as people say them: degrees of pitch (x), yaw (y) and roll (z).</summary>
public static class Angles
{
    const float ToRadians = MathF.PI / 180;

    public static Quaternion FromEuler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);

    public static Quaternion FromEuler(float pitch, float yaw, float roll) => FromEuler(new Vector3(pitch, yaw, roll));

    /// <summary>Each angle from 0 to 360.</summary>
    public static Vector3 ToEuler(this Quaternion q)
    {
        var sinPitch = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        // Straight up or down, yaw and roll turn about the same axis: all of it is given to yaw.
        if (MathF.Abs(sinPitch) > 0.99999f)
            return Positive(MathF.Asin(sinPitch), 2 * MathF.Atan2(q.Y, q.W), 0);
        return Positive(
            MathF.Asin(sinPitch),
            MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)),
            MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)));
    }

    /// <summary>The rotation whose forward points that way, as upright as it can be.</summary>
    public static Quaternion Look(Vector3 forward)
    {
        if (forward.LengthSquared() < 1e-12f)
            return Quaternion.Identity;
        var z = Vector3.Normalize(forward);
        var x = Vector3.Cross(Vector3.UnitY, z);
        x = x.LengthSquared() < 1e-8f ? Vector3.UnitX : Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    static Vector3 Positive(float pitch, float yaw, float roll) => new(Positive(pitch), Positive(yaw), Positive(roll));

    static float Positive(float radians)
    {
        var degrees = radians / ToRadians % 360;
        // A hair below zero rounds up to a full turn.
        return degrees >= 0 ? degrees : (degrees + 360) % 360;
    }
}
