using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Carries its share of a body on a spring, and drives, steers and brakes it there. It rolls on whatever is solid below
/// it, but is nothing solid itself: kerbs don't catch it. Where it is when it starts, it is under a body at rest.
/// </summary>
public sealed class Wheel : Component
{
    /// <summary>How much of its sideways slip it takes away in one step: with all of it, cars would jerk.</summary>
    const float Bite = 0.35f;

    /// <summary>How much it resists bouncing. With 1 it wouldn't at all.</summary>
    const float Damping = 0.5f;

    /// <summary>Pushes so far up towards the middle of the body, that it leans but doesn't fall over.</summary>
    const float Leverage = 0.7f;

    Body? body;
    Vector3 rest;
    float lift;
    float speed;
    float turned;

    public float Radius { get; set; } = 0.5f;

    /// <summary>How far its spring lets it move up, and as far down.</summary>
    public float Travel { get; set; } = 0.3f;

    /// <summary>How much of its load it can push with before it slides.</summary>
    public float Grip { get; set; } = 1.4f;

    /// <summary>
    /// The part of that grip with which it holds the car on its way before it slips aside: all of it unless somebody says less.
    /// </summary>
    public float SideHold { get; set; } = float.PositiveInfinity;

    /// <summary>The part that is left while it slips.</summary>
    public float SideSlip { get; set; } = 1;

    /// <summary>In degrees to the right.</summary>
    public float Steering { get; set; }

    /// <summary>With which the motor turns it, in newton metres.</summary>
    public float Torque { get; set; }

    /// <summary>With which it is held back, in newton metres.</summary>
    public float Brake { get; set; }

    public bool IsOnGround { get; private set; }

    /// <summary>Where its middle is now, for a model to follow.</summary>
    public Vector3 Position => body is null ? Transform.Position : body.Transform.ToWorld(rest) + body.Transform.Up * lift;

    /// <summary>How it is turned by steering and rolling.</summary>
    public Quaternion Rotation =>
        (body?.Transform ?? Transform).Rotation * Angles.FromEuler(float.RadiansToDegrees(turned), Steering, 0);

    protected override void OnEnable()
    {
        body = GetAbove<Body>();
        if (body is not null)
            body.WheelCount++;
        else
            Log.Error($"{this} has nothing to carry: put it below an object with a Body.", this);
    }

    protected override void OnStart() => rest = body?.Transform.ToLocal(Transform.Position) ?? default;

    protected override void OnDisable()
    {
        if (body is not null)
            body.WheelCount--;
        IsOnGround = false;
    }

    protected internal override void OnStep()
    {
        if (body is null || body.IsAsleep && Torque == 0)
            return;
        var up = body.Transform.Up;
        var top = body.Transform.ToWorld(rest) + up * Travel;
        IsOnGround = Physics.Simulation.Search.RayPast(body, top, -up, 2 * Travel + Radius, Physics.MetBy(Object.Layer), out var ground)
            && Vector3.Dot(ground.Normal, up) > 0.3f;
        lift = IsOnGround ? Travel + Radius - ground.Distance : -Travel;
        if (IsOnGround)
            Push(body, up, ground);
        else if (Brake > 0)
            speed = 0;
        turned = (turned + speed / Radius * Time.Step) % MathF.Tau;
    }

    void Push(Body car, Vector3 up, in Hit ground)
    {
        var share = car.Mass / car.WheelCount;
        var slip = car.VelocityAt(ground.Point) - (ground.Body?.VelocityAt(ground.Point) ?? Vector3.Zero);
        var stiffness = share * Physics.Gravity.Length() / Travel;
        var load = MathF.Max(0, stiffness * (lift + Travel) - 2 * Damping * MathF.Sqrt(stiffness * share) * Vector3.Dot(slip, up));
        var ahead = Vector3.Transform(Vector3.UnitZ, car.Transform.Rotation * Angles.FromEuler(0, Steering, 0));
        ahead = Vector3.Normalize(ahead - ground.Normal * Vector3.Dot(ahead, ground.Normal));
        var aside = Vector3.Cross(ground.Normal, ahead);
        speed = Vector3.Dot(slip, ahead);
        // What would stop it within this step is the most that a brake can do.
        var stop = share / Time.Step;
        var brake = Math.Clamp(speed * stop, -Brake / Radius, Brake / Radius);
        var most = Grip * load;
        var hold = Vector3.Dot(slip, aside) * stop * Bite;
        if (MathF.Abs(hold) > SideHold * most)
            hold = MathF.CopySign(SideSlip * most, hold);
        var push = ahead * (Torque / Radius - brake) - aside * hold;
        if (push.Length() > most)
            push *= most / push.Length();
        var height = Vector3.Dot(car.WorldCenter - ground.Point, up);
        car.Hold(up * load, ground.Point);
        // Only a motor wakes what has come to rest.
        if (Torque != 0)
            car.AddForce(push, ground.Point + up * height * Leverage);
        else
            car.Hold(push, ground.Point + up * height * Leverage);
    }
}
