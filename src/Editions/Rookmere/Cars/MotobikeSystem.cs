using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Shows who rides a motorbike, leans it into its bends, and lets him fly when it runs into something.</summary>
public sealed class MotobikeSystem : SceneSystem
{
    /// <summary>Of the steering.</summary>
    const float Lean = -0.5f;

    const float LeanHaste = 8;

    const float StunTime = 2, FlightTime = 1.8f;

    /// <summary>Over a parked car and a little further.</summary>
    const float FlightSpeed = 9, FlightRise = 7;

    public GameConfig GameConfig { get; set; } = Numbers.Game;

    /// <summary>Who loses so much of the square of his speed in one step has met something.</summary>
    public float Threshold { get; set; } = 70;

    /// <summary>And it has stopped him: the square of what may be left.</summary>
    public float MinSpeed { get; set; } = 10;

    protected override void Join()
    {
        Hear(CarComponent.OnEnter, OnCarEnter);
        Hear(CarComponent.OnLeave, OnCarLeave);
    }

    protected override void OnStep()
    {
        for (var i = MotobikeComponent.Items.Count - 1; i >= 0; i--)
        {
            var bike = MotobikeComponent.Items[i];
            if (bike is { Frame: { } frame, ForwardWheel: { } wheel })
                frame.LocalEulerAngles = new(
                    0, 0, float.Lerp(MathF.IEEERemainder(frame.LocalEulerAngles.Z, 360), Lean * wheel.Steering, Time.Step * LeanHaste));
            if (bike.Get<Body>() is not { } body)
                continue;
            var (before, now) = (bike.LastSpeed, body.Velocity.LengthSquared());
            bike.LastSpeed = now;
            if (before - now > Threshold && now < MinSpeed && bike.CarComponent?.Driver.Alive() is { } driver)
                Crash(bike, driver);
        }
    }

    static void OnCarEnter(CarComponent car, UnitComponent unit)
    {
        if (car.Get<MotobikeComponent>() is not { Seat: { } seat } bike || unit.PController?.Model.Copy() is not { } rider)
            return;
        rider.Get<AnimatorSystemBase>()?.Destroy();
        rider.Get<Gait>()?.Destroy();
        rider.SetParent(seat.Object, keepWorldPlace: false);
        rider.Put(Vector3.Zero).Active = true;
        Bend(rider, Figure.LeftLeg, new(-70, -14, 0));
        Bend(rider, Figure.RightLeg, new(-70, 14, 0));
        Bend(rider, Figure.LeftArm, new(-62, 0, 0));
        Bend(rider, Figure.RightArm, new(-62, 0, 0));
        bike.Rider = rider;
    }

    static void Bend(SceneObject rider, string part, Vector3 angles) => rider.Descendant(part)?.Transform.LocalEulerAngles = angles;

    static void OnCarLeave(CarComponent car, UnitComponent unit)
    {
        if (car.Get<MotobikeComponent>() is not { } bike)
            return;
        bike.Rider.Alive()?.Destroy();
        bike.Rider = null;
    }

    void Crash(MotobikeComponent bike, UnitComponent driver)
    {
        if (driver.PController is not { InCar: true } controller)
            return;
        var (seat, ahead) = (bike.Transform.Position + Vector3.UnitY, bike.Transform.Forward);
        controller.EnterCar();
        // It doesn't hurt, but it looks and sounds so.
        UnitComponent.OnDamage.Raise(driver, driver, 0, GameConfig.CarHitDamageConfig);
        controller.Stun(StunTime);
        Run(controller.Fly(seat, ahead, FlightSpeed * ahead + FlightRise * Vector3.UnitY, FlightTime));
    }
}
