using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Ties cars to their drivers, lets them drive, and clears the streets when the player is back in the menu.</summary>
public sealed class CarSystem : SceneSystem, ISubscriber
{
    protected override void Join()
    {
        Hear(CarComponent.OnEnter, OnCarEnter);
        Hear(CarComponent.OnLeave, OnCarLeave);
        Hear(GameComponent.OnGameWin, StandStill);
    }

    /// <summary>In newton metres: it rolls out, and stays there.</summary>
    public const float HandBrake = 2000;

    public GameConfig GameConfig { get; set; } = Numbers.Game;

    string ISubscriber.Description { get => Name; set => Object.Name = value; }

    protected override void OnStart() => this.Hear(StaticType.UI);

    public void Reaction(Message message, params object?[] parameters)
    {
        // Those around the menu's square are part of the view.
        if (message == Message.RequestPage && parameters.Get<Page>() == Page.Base && GameComponent.CurrentLevelConfig != GameConfig.MenuMap)
            Init();
    }

    /// <summary>All cars are whole again, and out of sight. Wrecks are no cars any more: they go with their map.</summary>
    public void Init()
    {
        for (var i = CarComponent.Items.Count - 1; i >= 0; i--)
        {
            var car = CarComponent.Items[i];
            car.Repair();
            car.IsAi = true;
            LetGo(car);
            car.VehicleRovanta?.PutIntoPull();
        }
    }

    // Whoever left his match at the wheel has his foot on the pedal still.
    static void LetGo(CarComponent car)
    {
        if (car.Driver is not null)
            car.VehicleRovanta?.EngineOff();
        car.Driver = null;
        car.Movement = Vector3.Zero;
        car.VehicleRovanta?.SetForce(0);
    }

    // One looks at the winner: nothing drives through his picture, or over him.
    static void StandStill()
    {
        foreach (var car in CarComponent.Items)
        {
            car.IsAi = false;
            LetGo(car);
            car.VehicleRovanta?.SetBrake(HandBrake);
            if (car.Get<Body>() is { } body)
                body.Velocity = body.AngularVelocity = Vector3.Zero;
        }
    }

    protected override void OnUpdate()
    {
        var cars = CarComponent.Items;
        for (var i = 0; i < cars.Count; i++)
        {
            cars[i].VehicleRovanta?.Accelerate();
            cars[i].VehicleRovanta?.EngineSFX();
        }
    }

    static void OnCarEnter(CarComponent car, UnitComponent unit)
    {
        car.IsAi = false;
        car.Driver = unit;
        unit.IsInCar = true;
        if (car.Get<Attacker>() is { } attacker)
            (attacker.Owner, attacker.Recruiter, attacker.PController) = (unit, unit.Recruiter, unit.PController);
        if (car.VehicleRovanta is not { } vehicle)
            return;
        // It may have belonged to the road, where nobody hurries.
        var now = vehicle.GetSpeed();
        vehicle.SetSpeed(vehicle.Settings[SettingName.Speed]);
        vehicle.SetSpeed(now);
        vehicle.CanMove = vehicle.InputOn = true;
        vehicle.EngineOn();
    }

    static void OnCarLeave(CarComponent car, UnitComponent unit)
    {
        car.Driver = null;
        unit.IsInCar = false;
        // Whom it still runs over is his work.
        if (car.Get<Attacker>() is { } attacker)
            (attacker.Recruiter, attacker.PController) = (null, null);
        car.VehicleRovanta?.EngineOff();
        car.VehicleRovanta?.SetBrake(HandBrake);
    }
}
