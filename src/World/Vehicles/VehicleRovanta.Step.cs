/*
 * OnStep first leaves out vehicles that may not drive, then finds a target: a point ahead of the
 * driver's wish, or the next waypoint. It feels the ground, turns, counts the distance and only
 * then moves the body. FeelGround keeps onGround, gravity and lastVel, from which Push carries a
 * driven car through the air.
 */
using System.Numerics;

namespace Fairground.World;

// How it steers and moves, in each physics step.
public sealed partial class VehicleRovanta
{
    /// <summary>A vehicle on its own wheels is held by them, and lands with a thud after so many seconds in the air.</summary>
    const float Flight = 0.2f;

    const float Fall = 10;

    bool onGround = true;
    /// <summary>
    /// The gravity field is a vertical speed, not an acceleration: 0 on the ground, and -5 m/s
    /// after half a second of falling.
    /// </summary>
    float timeAir, gravity;
    Vector3 lastVel;

    protected override void OnStep()
    {
        if (car is null)
            return;
        var isDriven = car.Driver is not null;
        if (car.IsAi ? !car.FreeWay : !isDriven)
            return;
        OnSpeed.Raise(MathF.Round(Body.Velocity.Length() * 3.6f));
        if (IsMe && !InputOn)
            return;
        var (forward, position) = (Transform.Forward, Transform.Position);
        var target = isDriven ? DriverTarget(car, forward, position) : nextWaypoint?.Position ?? position;
        var way = (target - position) with { Y = 0 };
        var angle = way == Vector3.Zero ? 0 : ExtensionMethods.AngleSigned(forward, way, Transform.Up);
        if (isDriven)
        {
            foreach (var wheel in wheelsForward)
                wheel.SetAngle(angle, Time.Step);
        }
        FeelGround();
        if (onGround && CanRotate)
            Turn(isDriven, angle, way);
        Count(position, isDriven);
        if (!isDriven)
            CheckWaypoint(position);
        // Ground, turning and distance are dealt with even while the vehicle may not move; only
        // its drive is left out.
        if (!CanMove)
            return;
        if (isDriven)
            Push(car, forward);
        else
            Body.Velocity = new Vector3(forward.X * speed.Current, gravity, forward.Z * speed.Current);
    }

    /// <summary>
    /// With the usual radius of 3 the target lies 6 m ahead. Without a wish it lies straight ahead,
    /// as a zero vector cannot be normalized.
    /// </summary>
    Vector3 DriverTarget(ICarRecord car, Vector3 forward, Vector3 position)
    {
        const float usualRadius = 3;
        var ahead = car.Movement == Vector3.Zero ? forward : Vector3.Normalize(car.Movement);
        return position + ahead * 2 * (nextWaypoint?.Radius ?? usualRadius);
    }

    void FeelGround()
    {
        var isOnGround = CheckOnGround();
        // Reads timeAir before it is cleared below.
        if (isOnGround && timeAir > Flight)
            SoundContainer?.Play("landing");
        // Kept only in the step that leaves the ground; Push adds the growing fall to it.
        if (onGround && !isOnGround)
            lastVel = Body.Velocity;
        onGround = isOnGround;
        (gravity, timeAir) = isOnGround ? (0, 0) : (gravity - Fall * Time.Step, timeAir + Time.Step);
    }

    /// <summary>
    /// Wheels are asked first, and the ray serves models without forward wheels too. Upright, it
    /// reaches 1.25 m below the vehicle's position.
    /// </summary>
    bool CheckOnGround()
    {
        const float lift = 0.1f, reach = 1.35f;
        return HasWheelOnGround
            || Physics.Ray(Transform.Position + lift * Vector3.UnitY, -Transform.Up, out _, reach, Layers.Ground);
    }

    bool HasWheelOnGround => Array.Exists(wheelsForward, static wheel => wheel.OnGround);

    void Turn(bool isDriven, float angle, Vector3 way)
    {
        // An angle of 45 degrees at a RotationSpeed of 8 asks for 360 degrees a second, before
        // MostTurn limits it.
        if (isDriven)
            Spin(Math.Clamp(angle * RotationSpeed, -MostTurn, MostTurn));
        else if (way != Vector3.Zero)
            Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Angles.Look(way), Time.Step * RotationSpeed);
    }

    // A driver can steer against a wall: what turns it has to give way there.
    void Spin(float degrees)
    {
        var (up, spin) = (Transform.Up, Body.AngularVelocity);
        // Replaces only the part of the spin around up: with 1 there and 3 wanted, it adds 2.
        // Pitch and roll stay with the physics.
        Body.AngularVelocity = spin + up * (float.DegreesToRadians(degrees) - Vector3.Dot(spin, up));
    }
}
