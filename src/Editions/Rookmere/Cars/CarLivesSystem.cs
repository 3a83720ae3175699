using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The only one who changes the lives of cars. Those that are hit steam, then smoke, then burn, and blow up.</summary>
public sealed class CarLivesSystem : SceneSystem
{
    const float Steams = 80, Smokes = 50, Burns = 15;

    const float RoofHeight = 3;

    public GameConfig GameConfig { get; set; } = Numbers.Game;

    protected override void Join()
    {
        Hear(CarComponent.OnDamage, OnCarDamage);
        Hear(CarComponent.OnDestroyed, OnCarDestroy);
        Hear(GameComponent.OnGameStart, OnGameStart);
    }

    // A burning car loses one life a second. The last one takes it out of the list.
    protected override void OnUpdate()
    {
        for (var i = CarComponent.Items.Count - 1; i >= 0; i--)
        {
            var car = CarComponent.Items[i];
            if (car.Lives is > 0 and < Burns)
                CarComponent.OnDamage.Raise(car, car.LastDamager.Alive(), Time.Delta);
        }
    }

    static void OnGameStart()
    {
        foreach (var car in CarComponent.Items)
            car.Lives = car.MaxLives;
    }

    static void OnCarDamage(CarComponent car, UnitComponent? sender, float value)
    {
        if (car.Lives <= 0)
            return;
        car.Lives -= value;
        if (car.Lives < Steams)
            car.SteamEffect?.Active = true;
        if (car.Lives < Smokes)
            car.SmokeEffect?.Active = true;
        if (car.Lives < Burns)
            car.FireEffect?.Active = true;
        if (car.Lives <= 0)
            CarComponent.OnDestroyed.Raise(car, sender);
        car.LastDamager = sender;
        car.LastDamageTime = (float)Time.Now;
    }

    void OnCarDestroy(CarComponent car, UnitComponent? destroyer)
    {
        destroyer.Alive()?.Recruiter?.Player?.IncrementStat("car", 1);
        // Out of the car its driver would be in the midst of the blast: he has paid for that already.
        var driver = car.Driver.Alive();
        driver?.PController?.EnterCar();
        if (driver is not null && !car.IsCIT)
            UnitComponent.OnDamage.Raise(driver, destroyer, GameConfig.CarExplosionDamage, GameConfig.InCarExplosionDamageConfig);
        // Inside of the hull nobody would see it.
        var blast = Effects?.Play(StreetEffects.Blast, car.Transform.Position + RoofHeight * Vector3.UnitY, car.Transform.Rotation);
        blast.Explode(destroyer, GameConfig.CarExplosionDamage, GameConfig.NearCarExplosionDamageConfig, selfDamage: true);
        if (driver?.Get<Body>() is { } spared)
            blast?.GetBelow<ExplosionComponent>()?.Hited.Add(spared);
        CarWreck.Make(car);
    }
}
