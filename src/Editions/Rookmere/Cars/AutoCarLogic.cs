/*
 * Takes a vehicle from the pool at the start, gives it this object as its model and sets it on the
 * nearest way. From then on OnStep looks ahead at intervals and brakes or releases the vehicle as
 * the road is blocked or free. This goes on only while the car drives itself; once IsAi is false,
 * the brake is left alone.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Turns the model that it is on into a car that drives round and round, and waits for whoever stands in its way.</summary>
public sealed class AutoCarLogic : BehaviourBase
{
    /// <summary>Looks ahead on every so many steps.</summary>
    const int Glance = 5;

    const float Brake = 4000;

    static readonly Probe bumper = Probe.Box(new(3, 1, 3));

    readonly List<Collider> ahead = [];
    VehicleRovanta? vehicle;
    CarComponent? car;
    int steps;

    public Clamper Speed { get; set; } = new(8, 9, 11);

    /// <summary>From its middle to where it wants nobody to stand.</summary>
    public float StoppingDistance { get; set; } = 8;

    protected override void OnStart() => vehicle = Spawn();

    public VehicleRovanta? GetVehicle() => Pool?.Get<VehicleRovanta>(VehicleRovanta.PoolKind, VehicleRovanta.TemplatePath);

    public VehicleRovanta? Spawn()
    {
        // Without a pool or a vehicle in it there is no car, and OnStep then does nothing.
        if (GetVehicle() is not { } made)
            return null;
        // It goes with its map.
        made.Object.SetParent(Object.Parent);
        made.Transform.Position = Transform.Position;
        made.Transform.Rotation = Transform.Rotation;
        made.Init(false);
        made.SetFromPool(true);
        made.SetSpeed(Speed);
        made.SetModel(Object);
        made.InitRigidbody();
        (made.KinematicOnCrash, made.CanRotate, made.IsTrain, made.CanMove) = (false, true, false, true);
        car = made.Get<CarComponent>();
        car?.IsAi = true;
        JoinWay(made);
        return made;
    }

    void JoinWay(VehicleRovanta driven)
    {
        // A way without a near point counts as infinitely far and comes last. It can still be
        // picked when there is no better one, so the point is asked for again below.
        var way = Scenes.All<Way>().MinBy(way => way.GetNear(Transform.Position) is { } point
            ? Vector3.DistanceSquared(point.Position, Transform.Position)
            : float.PositiveInfinity);
        if (way?.GetNear(Transform.Position) is not { } nearest)
        {
            Log.Error($"There is no way near {this} that it could drive on.", this);
            return;
        }
        driven.SetWay(way, nearest);
    }

    protected override void OnStep()
    {
        // Looks on steps 5, 10, 15 and so on, since a search through the physics on each step
        // would cost more.
        if (++steps % Glance != 0 || car.Alive() is not { IsAi: true } mine || vehicle is null)
            return;
        var isFree = !IsBlocked(vehicle.Transform);
        // The brake is set only when the answer changes; FreeWay remembers the last one.
        if (isFree == mine.FreeWay)
            return;
        mine.FreeWay = isFree;
        vehicle.SetBrake(isFree ? 0 : Brake);
    }

    bool IsBlocked(Transform place)
    {
        // The box lies StoppingDistance ahead of the vehicle's middle, 8 by default, and 2 above
        // it.
        Physics.Overlaps(
            bumper, place.Position + place.Forward * StoppingDistance + 2 * Vector3.UnitY, ahead,
            Layers.Player | Layers.Neutral | Layers.Vehicle);
        foreach (var thing in ahead)
        {
            // Triggers do not stand in the way, and the car's own body must not count, or it would
            // brake for itself.
            if (!thing.IsTrigger && thing.Body != vehicle!.Body)
                return true;
        }
        return false;
    }
}
