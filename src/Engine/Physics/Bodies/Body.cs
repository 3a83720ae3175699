using System.Numerics;
using System.Runtime.CompilerServices;

namespace Fairground.Engine;

/// <summary>
/// Lets an object fall, be pushed and turn, with all colliders on it and below it. Its transform follows it, and it
/// follows its transform: to write that is to put the body elsewhere.
/// </summary>
public sealed partial class Body : Component
{
    float mass = 1;
    bool isKinematic;
    bool usesGravity = true;
    float drag;
    float angularDrag = 0.05f;
    BodyAxes locked;
    bool isContinuous;
    bool canSleep = true;
    Vector3 velocity;
    Vector3 angularVelocity;

    /// <summary>In kilograms, spread evenly over its solid colliders.</summary>
    public float Mass { get => mass; set => Set(ref mass, value); }

    /// <summary>Goes where it is told and pushes others, but nothing pushes it.</summary>
    public bool IsKinematic { get => isKinematic; set => Set(ref isKinematic, value); }

    public bool UsesGravity { get => usesGravity; set => Set(ref usesGravity, value); }

    /// <summary>The part of its speed that it loses in a second, for small values.</summary>
    public float Drag { get => drag; set => Set(ref drag, value); }

    /// <inheritdoc cref="Drag"/>
    public float AngularDrag { get => angularDrag; set => Set(ref angularDrag, value); }

    public BodyAxes Locked { get => locked; set => Set(ref locked, value); }

    /// <summary>Never passes through a thin wall, however fast it is. Costs more.</summary>
    public bool IsContinuous { get => isContinuous; set => Set(ref isContinuous, value); }

    /// <summary>One that has come to rest costs nothing until something touches it.</summary>
    public bool CanSleep { get => canSleep; set => Set(ref canSleep, value); }

    /// <summary>Draws it between its last two steps, for what the player's eye follows: steps and frames differ.</summary>
    public bool IsSmooth { get; set; }

    /// <summary>In metres per second. Forces that wait for the next step come on top of what is written here.</summary>
    public Vector3 Velocity
    {
        get => rigid is null ? velocity : rigid.Velocity;
        set
        {
            if (!Finite.Accepts(value, this))
                return;
            velocity = value;
            if (rigid is not null)
                rigid.Velocity = value;
        }
    }

    /// <summary>In radians per second about an axis of the world.</summary>
    public Vector3 AngularVelocity
    {
        get => rigid is null ? angularVelocity : rigid.AngularVelocity;
        set
        {
            if (!Finite.Accepts(value, this))
                return;
            angularVelocity = value;
            if (rigid is not null)
                rigid.AngularVelocity = value;
        }
    }

    /// <summary>The point that it turns about, in its own space; null for the middle of all that it carries.</summary>
    public Vector3? CenterOfMass
    {
        get;
        set
        {
            if (value is { } center && !Finite.Accepts(center, this))
                return;
            field = value;
            Unsettle();
        }
    }

    /// <summary>How fast a point of the world moves that is fixed to it.</summary>
    public Vector3 VelocityAt(Vector3 point) => Velocity + Vector3.Cross(AngularVelocity, point - WorldCenter);

    /// <summary>It has come to rest, and costs nothing until something happens to it.</summary>
    internal bool IsAsleep => rigid is { IsActive: false };

    [NotAuthored]
    internal int WheelCount { get; set; }

    void Set<T>(ref T field, T value, [CallerMemberName] string setting = "")
    {
        if (!Finite.Accepts(value, this, setting))
            return;
        field = value;
        if (rigid is not null)
            Apply(rigid);
    }
}
