/*
 * A bag of money hangs below ModelParent until another replaces it or it is cleared; EndWay clears
 * it with the result of the run. CheckWaypoint calls SetPassenger at a stop, which starts the
 * PickUp routine. PickUp holds the vehicle through CanMove until the passenger is in, and ResetWay
 * later destroys whoever was carried.
 */
using System.Numerics;

namespace Fairground.World;

// What it carries: a passenger, and money for whoever catches it.
public sealed partial class VehicleRovanta
{
    SceneObject? money, passenger, fieldObject;
    Routine? passengerRoutine;

    public void SetMoney(SceneObject? bag)
    {
        ClearMoney(false);
        money = bag;
        bag?.SetParent(ModelParent!.Object, keepWorldPlace: false);
        bag?.Put(Vector3.Zero);
    }

    /// <param name="result">It has come to its goal, where nobody sees the money go.</param>
    public void ClearMoney(bool result)
    {
        if (!money.IsAlive())
            return;
        // Whoever has caught it has seen it fly.
        if (!result && money.Active)
            PlayMoneyEffect(money.Transform, setParent: false);
        money.Destroy();
        money = null;
    }

    public void PlayMoneyEffect(Transform at, bool setParent)
    {
        var burst = Effects?.Play(EffectMoney, at.Position, at.Rotation);
        if (setParent)
            burst?.SetParent(at);
    }

    /// <summary>Lets in who waits at the stop.</summary>
    public void SetPassenger()
    {
        // Refuses while someone is getting in or is already carried, so no second routine moves
        // the same passenger.
        if (passengerRoutine is not { IsRunning: true } && passenger is null && LevelRovanta?.Passenger.Alive() is { } waiting)
            passengerRoutine = Run(PickUp(waiting));
    }

    IEnumerator<Wait> PickUp(SceneObject waiting)
    {
        const float near = 1;
        CanMove = false;
        waiting.Get<Animator>()?.Set(move, true);
        DrawSkidmarks();
        while (waiting.IsAlive() && Vector3.Distance(waiting.Transform.Position, Transform.Position) > near)
        {
            var way = Transform.Position - waiting.Transform.Position;
            // Covers a share of what is left: 4 m away with a Delta of 0.02 it is 0.08 m. The
            // steps shrink, so the loop ends at 1 m and not at zero.
            waiting.Transform.Position += way * Time.Delta;
            waiting.Transform.Rotation = Quaternion.Lerp(waiting.Transform.Rotation, Angles.Look(way), Time.Delta);
            yield return Wait.Frame;
        }
        // Null if the passenger was destroyed on the way; the rest must still run, or CanMove
        // would stay false.
        passenger = waiting.Alive();
        passenger?.Active = false;
        SoundContainer?.Play("passenger");
        Camera?.SetTarget(Transform);
        Camera?.SetZoom(reverse: false);
        speed.Reset();
        CanMove = true;
        VibrationSystem?.Vibrate(75);
        Effects?.Play(EffectPassenger, Transform.Position, Transform.Rotation)?.SetParent(Transform);
    }
}
