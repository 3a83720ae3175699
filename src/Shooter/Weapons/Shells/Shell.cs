using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Where something is to fly.</summary>
/// <param name="Settings">Of the weapon that has fired it.</param>
public sealed record ShellFlight(Settings Settings)
{
    public Transform? Target { get; init; }

    /// <summary>Where it flies when it has no target, or none any more.</summary>
    public Vector3 Point { get; init; }

    /// <summary>From the muzzle to the end.</summary>
    public Vector3[]? Trajectory { get; init; }
}

/// <summary>Steers what was fired, in each physics step.</summary>
public abstract class Shell
{
    protected Shell(Body body, ShellFlight flight)
    {
        (Body, Flight) = (body, flight);
        Log.Info($"{body.Name} Init: [{flight.Target.GetName()}]".Color("red"), body);
    }

    protected Body Body { get; }

    protected ShellFlight Flight { get; }

    protected float Speed => Flight.Settings.ValueOf(SettingName.Speed);

    public virtual void PhysicsStep() { }

    /// <summary>Turns it a little that way, and pushes it on.</summary>
    protected void Fly(Vector3 direction)
    {
        var turn = Math.Clamp(Time.Step * Flight.Settings.ValueOf(SettingName.RotationSpeed), 0, 1);
        Body.Transform.Rotation = Quaternion.Slerp(Body.Transform.Rotation, Angles.Look(direction), turn);
        Body.AddForce(Body.Transform.Forward * Speed);
    }
}

/// <inheritdoc cref="ShellType.Missile"/>
public sealed class Missile(Body body, ShellFlight flight) : Shell(body, flight)
{
    public override void PhysicsStep() => Fly((Flight.Target.Alive()?.Position ?? Flight.Point) - Body.Transform.Position);
}

/// <inheritdoc cref="ShellType.Grenade"/>
public sealed class Grenade(Body body, ShellFlight flight) : Shell(body, flight)
{
    /// <summary>So near to a point of the arc, it makes for the next.</summary>
    const float Reached = 2;

    // The first point is the muzzle.
    int currentPoint = 1;

    public override void PhysicsStep()
    {
        var way = Flight.Trajectory ?? [];
        if (currentPoint >= way.Length)
        {
            Fly(Body.Transform.Forward);
            return;
        }
        var direction = way[currentPoint] - Body.Transform.Position;
        if (direction.Length() < Reached)
            currentPoint++;
        Fly(direction);
    }
}

/// <inheritdoc cref="ShellType.PhysicsGrenade"/>
public sealed class PhysicsGrenade : Shell
{
    public PhysicsGrenade(Body body, ShellFlight flight) : base(body, flight)
    {
        body.AddImpulse(body.Transform.Forward * (Speed * body.Mass));
        body.AddSpin(Chance.InsideSphere());
    }
}
