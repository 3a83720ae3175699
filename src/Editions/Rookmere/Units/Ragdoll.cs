using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Lets a <see cref="Figure"/> fall down as what it is: a body with a head and limbs on joints. As long as somebody stands it
/// costs nothing.
/// </summary>
public sealed class Ragdoll : Component
{
    /// <summary>In kilograms, and for limbs how far they swing and twist in degrees.</summary>
    static readonly (string Part, float Mass, Vector3 Size, Vector3 Middle, Vector3 Axis, float Swing, float Twist)[] parts =
    [
        (Figure.Hips, 34, new(0.95f, 1, 0.6f), new(0, 0.5f, 0), default, 0, 0),
        (Figure.Head, 8, new(0.85f, 0.85f, 0.85f), new(0, 0.45f, 0), Vector3.UnitY, 30, 20),
        (Figure.LeftArm, 5, new(0.3f, 0.85f, 0.3f), new(0, -0.42f, 0), -Vector3.UnitY, 110, 40),
        (Figure.RightArm, 5, new(0.3f, 0.85f, 0.3f), new(0, -0.42f, 0), -Vector3.UnitY, 110, 40),
        (Figure.LeftLeg, 9, new(0.36f, 1, 0.36f), new(0, -0.5f, 0), -Vector3.UnitY, 70, 20),
        (Figure.RightLeg, 9, new(0.36f, 1, 0.36f), new(0, -0.5f, 0), -Vector3.UnitY, 70, 20),
    ];

    readonly (Vector3 Position, Quaternion Rotation)[] standing = new (Vector3, Quaternion)[parts.Length];
    readonly Body?[] bodies = new Body?[parts.Length];

    public bool IsDown { get; private set; }

    /// <summary>It falls, as fast as it was going, and lies there until it gets up.</summary>
    public void Fall(Vector3 speed)
    {
        if (IsDown)
            return;
        IsDown = true;
        Get<Gait>()?.Enabled = false;
        for (var i = 0; i < parts.Length; i++)
        {
            if (Object.Descendant(parts[i].Part) is not { } part)
                continue;
            standing[i] = (part.Transform.LocalPosition, part.Transform.LocalRotation);
            var body = bodies[i] ??= MakeBody(part, i);
            (body.Enabled, part.Get<BoxCollider>()!.Enabled) = (true, true);
            // The head is ahead of the feet: nobody falls over like a board.
            body.Velocity = speed * (i == 1 ? 1.3f : 1);
            if (i > 0 && bodies[0] is { } hips)
                Hang(part, hips, i);
        }
    }

    /// <summary>Stays as it lies, and costs nothing any more.</summary>
    public void Rest()
    {
        foreach (var body in bodies)
        {
            if (body is null)
                continue;
            body.Get<Joint>()?.Enabled = false;
            (body.Enabled, body.Get<BoxCollider>()!.Enabled) = (false, false);
        }
    }

    /// <summary>Stands as before.</summary>
    public void Rise()
    {
        if (!IsDown)
            return;
        Rest();
        IsDown = false;
        for (var i = 0; i < parts.Length; i++)
        {
            if (bodies[i] is { } body)
                (body.Transform.LocalPosition, body.Transform.LocalRotation) = standing[i];
        }
        Get<Gait>()?.Enabled = true;
    }

    static Body MakeBody(SceneObject part, int number)
    {
        var (_, mass, size, middle, _, _, _) = parts[number];
        part.Layer = Layers.Dead;
        var body = new Body { Mass = mass, Drag = 0.3f, AngularDrag = 1.5f };
        part.Add(body);
        part.Add(new BoxCollider { Size = size, Center = middle });
        return body;
    }

    static void Hang(SceneObject part, Body hips, int number)
    {
        if (part.Get<Joint>() is { } known)
        {
            known.Enabled = true;
            return;
        }
        var (_, _, _, _, axis, swing, twist) = parts[number];
        part.Add(new Joint { HangsOn = hips, Axis = axis, Swing = swing, Twist = twist });
    }
}
