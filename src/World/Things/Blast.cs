using System.Numerics;

namespace Fairground.World;

/// <summary>Pushes bodies away from a point, less the farther away they are.</summary>
public static class Blast
{
    /// <summary>One blow: light things fly off, heavy ones hardly move.</summary>
    public static void Strike(this Body body, Vector3 from, float force, float radius) =>
        body.AddImpulse(Push(body, from, force, radius));

    /// <summary>Speeds all up alike, through one step.</summary>
    public static void Sweep(this Body body, Vector3 from, float force, float radius) =>
        body.AddForce(Push(body, from, force, radius) * body.Mass);

    static Vector3 Push(Body body, Vector3 from, float force, float radius)
    {
        var way = body.WorldCenter - from;
        var distance = way.Length();
        if (distance >= radius)
            return Vector3.Zero;
        var direction = distance > 0.001f ? way / distance : Vector3.UnitY;
        return direction * (force * (1 - distance / radius));
    }
}
