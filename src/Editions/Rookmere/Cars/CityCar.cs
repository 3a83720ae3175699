namespace Fairground.Rookmere;

/// <summary>What all cars of the city have in common below their looks.</summary>
static class CityCar
{
    /// <summary>A driver who knows his way gets nine tenths out of it, which is 24 units a second, and a bot four.</summary>
    const float MostSpeed = 26.7f;

    [Template(VehicleRovanta.TemplatePath)]
    static SceneObject Vehicle() => Build(new CarComponent());

    /// <summary>Stands at the kerb for whoever needs it.</summary>
    /// <inheritdoc cref="CarModels.Everyday"/>
    public static SceneObject Parked(int number)
    {
        var car = Build(new CarComponent { IsAi = false });
        car.Name = "Car";
        car.Add(new SceneObject("Model") { CarModels.Everyday(number) });
        return car;
    }

    static SceneObject Build(CarComponent car)
    {
        var door = new BoxCollider { IsTrigger = true, Size = new(7.5f, 3, 10.5f), Center = new(0, 1.5f, 0) };
        car.EnterCollider = door;
        car.SteamEffect = CarDamage.Steam();
        car.SmokeEffect = CarDamage.Smoke();
        car.FireEffect = CarDamage.Fire();
        return new()
        {
            new Body { Mass = 1000 },
            door,
            car,
            new VehicleRovanta
            {
                Settings = new Settings
                {
                    [SettingName.Speed] = new(0, 0, MostSpeed), [SettingName.Accelerate] = new(0, 18, 18), [SettingName.Reduction] = new(0, 30, 30),
                },
                RotationSpeed = 4,
                MostTurn = 160,
            },
            car.SteamEffect,
            car.SmokeEffect,
            car.FireEffect,
        };
    }
}
