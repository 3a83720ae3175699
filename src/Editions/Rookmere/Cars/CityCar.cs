namespace Fairground.Rookmere;

/// <summary>What all cars of the city have in common below their looks.</summary>
static class CityCar
{
    /// <summary>A driver who knows his way gets nine tenths out of it, which is 24 units a second, and a bot four.</summary>
    const float MostSpeed = 26.7f, VanSpeed = 22.5f, BikeSpeed = 28.9f;

    /// <summary>From end to end of where one gets in. Wider ones let so many rivals drive that a newcomer is run over.</summary>
    const float UsualReach = 10.5f;

    const string Folder = "Prefabs/Vehicles/City/";

    static IEnumerable<string> Names => CarModels.Names;

    /// <summary>Of a whole car, by the name of its model.</summary>
    public static string PathOf(string model) => Folder + model;

    /// <summary>Whatever it carries is its look.</summary>
    [Template(VehicleRovanta.TemplatePath)]
    static SceneObject Vehicle() => Build(new CarComponent());

    [Template(Folder + "*", Names = nameof(Names))]
    static SceneObject? Whole(string model) => model switch
    {
        Motorbike.Name => Bike(),
        CarModels.MoneyVan => Build(new CarComponent { IsAi = false, IsCIT = true }, VanSpeed).With(CarModels.Build(model)),
        _ => CarModels.Names.Contains(model) ? Build(new CarComponent { IsAi = false }).With(CarModels.Build(model)) : null,
    };

    public static SceneObject Bike()
    {
        var bike = Build(new CarComponent { IsAi = false, MaxLives = 150 }, BikeSpeed).With(Motorbike.Model());
        // On two wheels it would fall over.
        bike.Get<Body>()!.Locked = BodyAxes.TurnX | BodyAxes.TurnZ;
        bike.Add(new MotobikeComponent());
        return bike;
    }

    /// <summary>Stands at the kerb for whoever needs it.</summary>
    /// <inheritdoc cref="CarModels.Everyday"/>
    public static SceneObject Parked(int number) => Build(new CarComponent { IsAi = false }).With(CarModels.Everyday(number));

    static SceneObject With(this SceneObject car, SceneObject model)
    {
        car.Name = "Car";
        // Long ones can be entered from their ends as well.
        if (model.Child("Collider")?.Get<BoxCollider>() is { Size.Z: var length } && car.Get<CarComponent>()?.EnterCollider is { } door)
            door.Size = door.Size with { Z = MathF.Max(UsualReach, length + 2.9f) };
        car.Add(new SceneObject("Model") { model });
        return car;
    }

    static SceneObject Build(CarComponent car, float speed = MostSpeed)
    {
        var door = new BoxCollider { IsTrigger = true, Size = new(7.5f, 3, UsualReach), Center = new(0, 1.5f, 0) };
        car.EnterCollider = door;
        car.SteamEffect = CarDamage.Steam();
        car.SmokeEffect = CarDamage.Smoke();
        car.FireEffect = CarDamage.Fire();
        var sounds = new SoundEventsContainerBehaviour
        {
            ContainerTemplate = Resources.Load<SoundNodesContainer>($"Sounds/Containers/{CarSounds.Path}"),
        };
        return new()
        {
            new Body { Mass = 1000 },
            sounds,
            door,
            car,
            new Attacker { SuperForce = true },
            new VehicleRovanta
            {
                Settings = new Settings
                {
                    [SettingName.Speed] = new(0, 0, speed),
                    [SettingName.Accelerate] = new(0, 18, 18),
                    [SettingName.Reduction] = new(0, 30, 30),
                },
                RotationSpeed = 4,
                MostTurn = 160,
                SoundContainer = sounds,
                EnginePlayer = new SoundGetter(CarSounds.Path, "engine"),
            },
            car.SteamEffect,
            car.SmokeEffect,
            car.FireEffect,
        };
    }
}
