using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Moves an upright figure through the world by its own rules, not by forces: it slides along walls, climbs steps and
/// stays on the ground. Triggers notice it, and what flies about bumps into it.
/// </summary>
public sealed class CharacterMover : Component
{
    /// <summary>Stays free between it and everything solid: a sweep sees nothing that it begins in.</summary>
    const float Skin = 0.02f;

    /// <summary>Around one corner, along the next wall, and no further in one move.</summary>
    const int MostTurns = 3;

    /// <summary>How steep the ground may be, as the upward part of its normal: some 50 degrees.</summary>
    const float Steepest = 0.64f;

    Body body = null!;
    CapsuleCollider shape = null!;
    float fall;

    public float Radius { get; set => Reshape(field = value); } = 0.5f;

    public float Height { get; set => Reshape(field = value); } = 2;

    /// <summary>Its middle in the object's own space.</summary>
    public Vector3 Center { get; set => Reshape(field = value); } = new(0, 1, 0);

    /// <summary>So high steps are no hindrance.</summary>
    public float StepHeight { get; set; } = 0.5f;

    public bool IsOnGround { get; private set; }

    protected override void OnWake()
    {
        (body, shape) = (Object.GetOrAdd<Body>(), Object.GetOrAdd<CapsuleCollider>());
        body.IsKinematic = true;
        Reshape(0);
    }

    /// <summary>It is on its way up.</summary>
    public bool IsRising => fall > 0;

    /// <summary>Leaps so high, unless something is in the way. Who has no ground under him can't.</summary>
    public void Jump(float height)
    {
        if (!IsOnGround)
            return;
        fall = MathF.Sqrt(-2 * Physics.Gravity.Y * height);
        IsOnGround = false;
    }

    /// <summary>Goes with a speed in units a second for the length of this frame or step, and falls by itself.</summary>
    public void Walk(Vector3 speed)
    {
        fall = IsOnGround ? 0 : fall + Physics.Gravity.Y * Time.Delta;
        var (height, rise) = (Transform.Position.Y, fall * Time.Delta);
        Move((speed with { Y = fall }) * Time.Delta);
        // Nobody hangs on to a ceiling.
        if (rise > 0 && Transform.Position.Y - height < rise / 2)
            fall = 0;
    }

    /// <summary>Goes that way as far as anything solid lets it.</summary>
    public void Move(Vector3 way)
    {
        var start = Transform.Position + Center;
        var flat = way with { Y = 0 };
        var place = Slide(start, flat);
        if (IsOnGround && Vector3.DistanceSquared(place, start + flat) > Skin * Skin)
            place = Climb(start, flat, place);
        place = way.Y > 0 ? place + Vector3.UnitY * Reach(place, Vector3.UnitY, way.Y, out _) : Drop(place, -way.Y);
        IsOnGround &= way.Y <= 0;
        Transform.Position = place - Center;
    }

    // Along whatever it meets, with what is left of the way.
    Vector3 Slide(Vector3 from, Vector3 way)
    {
        for (var turn = 0; turn < MostTurns && way.LengthSquared() > 1e-8f; turn++)
        {
            var length = way.Length();
            var direction = way / length;
            var reached = Reach(from, direction, length, out var met);
            from += direction * reached;
            if (met is not { } wall)
                break;
            way = direction * (length - reached);
            // A wall for those who walk, however it leans.
            var upright = wall.Normal with { Y = 0 };
            var away = upright.LengthSquared() > 1e-6f ? Vector3.Normalize(upright) : wall.Normal;
            way -= away * MathF.Min(0, Vector3.Dot(way, away));
        }
        return from;
    }

    // The same way, a step higher. It counts if it leads further and onto something to stand on.
    Vector3 Climb(Vector3 from, Vector3 way, Vector3 below)
    {
        var lift = Reach(from, Vector3.UnitY, StepHeight, out _);
        var above = Slide(from + Vector3.UnitY * lift, way);
        var drop = Reach(above, -Vector3.UnitY, lift, out var ground);
        var isFurther = Vector3.Dot(above - below, way) > 1e-4f;
        // Its round end would roll up any edge, bit by bit.
        var isStep = ground is not { } met || met.Point.Y < from.Y - Height / 2 + StepHeight && CanStandOn(met);
        return isFurther && isStep ? above - Vector3.UnitY * drop : below;
    }

    // Who walks down a stair stays on it. Who was put down right on the ground would fall through: it is looked for from a
    // little higher.
    Vector3 Drop(Vector3 from, float length)
    {
        var reach = length + Skin + (IsOnGround ? StepHeight : Skin);
        var drop = Reach(from + Skin * Vector3.UnitY, -Vector3.UnitY, reach, out var ground) - Skin;
        IsOnGround = ground is { } met && CanStandOn(met);
        if (IsOnGround)
            return from - Vector3.UnitY * drop;
        var fallen = MathF.Min(drop, length);
        from -= Vector3.UnitY * fallen;
        // Too steep: it slips down along the slope.
        return ground is { } slope ? Slide(from, (slope.Normal with { Y = 0 }) * (length - fallen)) : from;
    }

    // Its round end may have met the edge of a step, which looks like a slope: so what lies behind the edge counts too.
    bool CanStandOn(in Hit ground)
    {
        if (ground.Normal.Y > Steepest)
            return true;
        var inward = Vector3.Normalize(ground.Normal with { Y = 0 }) * -0.05f;
        var above = ground.Point + inward + Vector3.UnitY * 0.1f;
        return Physics.Simulation.Search.RayPast(body, above, -Vector3.UnitY, 0.2f, Physics.MetBy(Object.Layer), out var step)
            && step.Normal.Y > Steepest;
    }

    float Reach(Vector3 from, Vector3 direction, float length, out Hit? met)
    {
        var probe = Probe.Capsule(Radius, Height);
        var isHit = Physics.Simulation.Search.SweepPast(
            body, probe, from, direction, length + Skin, Physics.MetBy(Object.Layer), out var hit);
        met = isHit ? hit : null;
        return isHit ? MathF.Max(0, hit.Distance - Skin) : length;
    }

    void Reshape<T>(T _)
    {
        if (shape is not null)
            (shape.Radius, shape.Height, shape.Center) = (Radius, Height, Center);
    }
}
