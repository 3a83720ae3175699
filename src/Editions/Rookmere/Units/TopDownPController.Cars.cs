/*
 * Puts the unit into a car and out again, and keeps the list of cars within reach. Triggers fill
 * and empty that list, while events heard between OnEnable and OnDisable keep it and the player's
 * button up to date. EnterCar decides between getting out and getting in; EnterCarImmediate and
 * Leave change the car, its Driver and InCar together, along with the collider, the footsteps and
 * the picture. While the unit drives, Upd calls Ride.
 */
using System.Numerics;

namespace Fairground.Rookmere;

// In and out of cars.
public sealed partial class TopDownPController : ITriggerEnter, ITriggerExit
{
    readonly List<CarComponent> availableCars = [];
    CarComponent? car;

    /// <summary>Those near enough to get in.</summary>
    public IReadOnlyList<CarComponent> AvailableCars => availableCars;

    /// <summary>
    /// The first that came near, not the nearest. Cars with a driver stay in the list, so each
    /// asking checks them anew.
    /// </summary>
    CarComponent? FreeCar => availableCars.Find(static each => each.IsAlive() && each.Lives > 0 && !each.Driver.IsAlive());

    /// <summary>The one that it drives.</summary>
    public CarComponent? Car => car.Alive();

    /// <summary>
    /// A stunned unit can get out, but not in.
    /// </summary>
    public override void EnterCar()
    {
        if (InCar)
            Leave();
        else if (Stunned <= 0 && FreeCar is { } free)
            EnterCarImmediate(free);
    }

    /// <summary>Sits in that car at once; whoever drives it gets out.</summary>
    public void EnterCarImmediate(CarComponent newCar)
    {
        if (InCar)
            Leave();
        // The old driver is InCar, so his EnterCar makes him leave. That has to come before the
        // next line, for his Leave sets Driver to null.
        newCar.Driver.Alive()?.PController?.EnterCar();
        (car, newCar.Driver, InCar) = (newCar, unit, true);
        if (IsMine)
            newCar.Get<Body>()?.IsSmooth = true;
        Get<StepController>()?.Enabled = false;
        Ride();
        interpolatorPosition = Position;
        SetSolid(false);
        Interpolator.Active = false;
        CarComponent.OnEnter.Raise(newCar, unit!);
    }

    /// <summary>Stands there at once, without having walked.</summary>
    public void PutAt(Vector3 place) =>
        interpolatorPosition = Transform.Position = Interpolator.Transform.Position = Position = place;

    void Leave()
    {
        // Tests the field and not Car, so a car that is no longer alive is left as well.
        if (car is not { } left)
            return;
        if (IsMine)
            left.Get<Body>()?.IsSmooth = false;
        Get<StepController>()?.Enabled = true;
        InCar = false;
        PutAt(PlaceBeside(left));
        (Interpolator.Active, Object.Active) = (true, true);
        SetSolid(true);
        availableCars.Clear();
        TellCars();
        // Empty before OnLeave is raised: other units nearby answer it by asking FreeCar, which
        // looks at Driver.
        left.Driver = null;
        CarComponent.OnLeave.Raise(left, unit!);
        car = null;
    }

    /// <summary>
    /// Steer has run just before in Upd; Walk and Show don't run in a car, so push and aim are
    /// handed over here.
    /// </summary>
    void Ride()
    {
        if (car is not { } ridden)
            return;
        // Nobody sees him, but his name goes along.
        Transform.Position = Interpolator.Transform.Position = Position = ridden.Transform.Position;
        (ridden.Movement, ridden.Aim) = (Movement, aim);
    }

    // A body that nothing meets, and that falls nowhere.
    void SetSolid(bool isSolid)
    {
        if (Get<CapsuleCollider>() is { } shape)
            shape.Enabled = isSolid;
        if (PhysicsControllerType == PhysicsControllerType.Rigidbody)
            Rigidbody.IsKinematic = !isSolid;
    }

    /// <summary>Left, right, behind or before it; where all doors are wedged, a few steps further on.</summary>
    static Vector3 PlaceBeside(CarComponent car)
    {
        const float aside = 3, step = 2, turn = 45;
        // A collider 4 long gives 2.5; the rings further down then lie at 2.5, 4.5 and 6.5, with
        // eight directions each. If none has room, the left door is taken all the same.
        var end = (car.EnterCollider?.Size.Z ?? 0) / 2 + 0.5f;
        Vector3[] doors = [new(-aside, 0, 1), new(aside, 0, 1), new(0, 0, -end), new(0, 0, end)];
        var heading = car.Transform.EulerAngles.Y;
        foreach (var door in doors)
        {
            if (HasRoom(At(door, heading)) is { } place)
                return place;
        }
        for (var way = end; way <= end + 2 * step; way += step)
        {
            for (var yaw = 0f; yaw < 360; yaw += turn)
            {
                if (HasRoom(At(new(0, 0, way), heading + yaw)) is { } place)
                    return place;
            }
        }
        return At(doors[0], heading);

        Vector3 At(Vector3 offset, float yaw) => car.Transform.Position + Vector3.Transform(offset, Angles.FromEuler(0, yaw, 0));
    }

    /// <summary>For a person, on the ground there; null inside of walls and other cars.</summary>
    static Vector3? HasRoom(Vector3 wanted)
    {
        var place = Navigation?.GetPoint(wanted, out var ground) == true ? ground : wanted;
        var inTheWay = new List<Collider>();
        // The capsule hovers 0.6 above the ground, so that the floor and low kerbs don't count as
        // in the way.
        Physics.Overlaps(
            Probe.Capsule(Figure.Radius, Figure.Height), place + new Vector3(0, Figure.Height / 2 + 0.6f, 0), inTheWay,
            Layers.Ground | Layers.Vehicle);
        return inTheWay.TrueForAll(static thing => thing.IsTrigger) ? place : null;
    }

    void ITriggerEnter.OnTriggerEnter(Collider other)
    {
        // Contains keeps a car from being listed twice when several of its colliders enter.
        if (Team == -1 || unit is null || other.GetAbove<CarComponent>() is not { Lives: > 0 } near || availableCars.Contains(near))
            return;
        availableCars.Add(near);
        UnitComponent.OnCarAvailableAdd.Raise(unit, near);
        TellCars();
    }

    void ITriggerExit.OnTriggerExit(Collider other)
    {
        if (other.GetAbove<CarComponent>() is { } near)
            Forget(near);
    }

    // Nobody gets into a wreck, whoever made it one.
    void OnCarDestroyed(CarComponent wreck, UnitComponent? by) => Forget(wreck);

    /// <summary>
    /// The unit's own car leaves the list; one taken by somebody else stays, as it may become free
    /// again.
    /// </summary>
    void OnCarTaken(CarComponent taken, UnitComponent by)
    {
        if (by == unit)
            Forget(taken);
        else
            OnDriverChanged(taken, by);
    }

    void OnDriverChanged(CarComponent near, UnitComponent driver)
    {
        if (availableCars.Contains(near))
            TellCars();
    }

    void Forget(CarComponent gone)
    {
        if (availableCars.Remove(gone))
            TellCars();
    }

    // The button for it comes and goes.
    void TellCars()
    {
        // Also true while driving, because EnterCar is the way out too.
        if (IsMine)
            StaticType.UI.Reaction(Message.AvailableCar, InCar || FreeCar is not null);
    }

    void OnSlotsChange(UnitComponent changed, UnitSlotComponent slot)
    {
        // The event tells of all units and slots. An emptied weapon slot changes nothing: the last
        // weapon's animation stays.
        if (changed != unit || slot.SlotConfig?.SlotType != InventorySlotType.Weapon || slot.Item?.ItemConfig is not { } held)
            return;
        AnimatorSystem.SetWeapon(held.AnimationWeapon);
        AnimatorSystem.SetHorizontal(held.AnimationHorizontOffset);
    }

    protected override void OnEnable()
    {
        CarComponent.OnDestroyed.Add(OnCarDestroyed);
        CarComponent.OnEnter.Add(OnCarTaken);
        CarComponent.OnLeave.Add(OnDriverChanged);
        UnitComponent.OnSlotsChange.Add(OnSlotsChange);
    }

    protected override void OnDisable()
    {
        CarComponent.OnDestroyed.Remove(OnCarDestroyed);
        CarComponent.OnEnter.Remove(OnCarTaken);
        CarComponent.OnLeave.Remove(OnDriverChanged);
        UnitComponent.OnSlotsChange.Remove(OnSlotsChange);
    }
}
