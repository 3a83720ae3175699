using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Works out how something has to be thrown. All angles are radians.</summary>
public static class BallisticAiming
{
    const float G = 9.8f;

    /// <summary>The arc from the cannon to the target, written into <paramref name="points"/>.</summary>
    /// <param name="turret">Who aims at something nearer than this to the cannon throws straight on.</param>
    /// <param name="maxDistance">How far it can be thrown; the speed follows from it.</param>
    public static Vector3[] GetBallisticTarget(
        Vector3 turret, Vector3 cannonForward, Vector3 cannon, Vector3 target,
        float maxDistance, float maxAngle, float minAngle, int countPoint, Vector3[] points)
    {
        var way = (target - cannon) with { Y = 0 };
        var far = way.Length();
        var direction = far < Vector3.Distance(cannon, turret) || far == 0 ? cannonForward with { Y = 0 } : way / far;
        var speed = MathF.Sqrt(G * maxDistance);
        var length = MathF.Max(far, MathF.Abs(speed * MathF.Sin(2 * minAngle) / G));
        var angle = GetAngle(length, target.Y - cannon.Y, speed, minAngle, maxAngle);
        if (length > maxDistance)
            (length, angle) = (maxDistance, MathF.PI / 4);
        points[0] = cannon;
        for (var i = 1; i < countPoint; i++)
        {
            var along = length * i / (countPoint - 1);
            points[i] = cannon + along * direction + Height(along, angle, speed) * Vector3.UnitY;
        }
        return points;
    }

    /// <summary>The steeper of the two ways to hit a place, unless that is too steep.</summary>
    public static float GetAngle(float length, float height, float speed, float minAngle, float maxAngle)
    {
        var (square, fall) = (speed * speed, G * length * length);
        if (fall == 0)
            return minAngle;
        // What is just out of reach is thrown at as well as can be.
        var root = MathF.Sqrt(MathF.Max(0, 4 * square * square * length * length - 4 * fall * (2 * square * height + fall)));
        var angle = MathF.Atan((2 * square * length + root) / (2 * fall));
        if (angle > maxAngle)
            angle = MathF.Atan((2 * square * length - root) / (2 * fall));
        return MathF.Max(angle, minAngle);
    }

    static float Height(float along, float angle, float speed)
    {
        var forward = speed * MathF.Cos(angle);
        return along * MathF.Tan(angle) - G * along * along / (2 * forward * forward);
    }
}
