using System.Numerics;

namespace Fairground.Rookmere;

enum CarBody
{
    Sedan, Hatch, Pickup, Van, Sport, Jeep, Long, Bus,
}

/// <summary>What a car has on its roof.</summary>
enum CarTop
{
    None, Sign, Siren, Lamp, Cone, Rack, Wing, Crown, Coin,
}

/// <summary>A car is one line. All of them drive alike: only the look is for sale.</summary>
/// <param name="Price">In money. 0: not for sale.</param>
/// <param name="Length">From bumper to bumper.</param>
sealed record CarLook(string Name, CarBody Body, uint Paint, uint? Stripe = null, CarTop Top = CarTop.None, int Price = 0, float? Length = null)
{
    const float Width = 3.5f, WheelRadius = 0.78f;
    const uint Glass = 0x2C3B66, Rubber = 0x262A40, Lamp = 0xFFF1B8;

    static readonly Mesh wheel = new Toy()
        .Tube(Rubber, WheelRadius, 0.55f, default, 0.12f, new(0, 0, 90), 16)
        .Tube(0xCFD6EA, 0.4f, 0.6f, default, turn: new(0, 0, 90), sides: 8)
        .Build();

    /// <summary>Of its body as it is built, before it is scaled to its length.</summary>
    float BuiltLength => Body switch { CarBody.Hatch => 6.2f, CarBody.Long => 10, CarBody.Bus => 9.6f, CarBody.Van => 8, _ => 7.6f };

    /// <summary>Where the cabin begins and ends, counted from the middle, and how high its roof is.</summary>
    (float Back, float Front, float Roof) Cabin => Body switch
    {
        CarBody.Hatch => (-2.9f, 1.4f, 3),
        CarBody.Pickup => (-0.6f, 1.9f, 3),
        CarBody.Van => (-3.8f, 2.6f, 3.7f),
        CarBody.Sport => (-2, 1.2f, 2.5f),
        CarBody.Jeep => (-3, 1.4f, 3.3f),
        CarBody.Long => (-3.8f, 2.6f, 2.9f),
        CarBody.Bus => (-4.6f, 4.3f, 4),
        _ => (-2.5f, 1.5f, 2.85f),
    };

    float Axle => Body switch { CarBody.Long => 3.2f, CarBody.Bus => 3.1f, CarBody.Hatch => 1.9f, _ => 2.35f };

    /// <summary>
    /// Its nose looks forward. First comes what is painted, then what is solid; the wheels are there to be looked at.
    /// </summary>
    public SceneObject Model()
    {
        var size = new Vector3(Width, Cabin.Roof, BuiltLength);
        var solid = new SceneObject("Collider") { new BoxCollider { Size = size with { X = 3 }, Center = new(0, size.Y / 2 + 0.1f, 0) } };
        solid.Tag = "Collider";
        var car = new SceneObject("Model") { new SceneObject("Body") { Build() }, solid };
        foreach (var along in new[] { Axle, -Axle })
        {
            foreach (var side in new[] { -1, 1 })
                car.Add(new SceneObject("Wheel", new(side * 1.62f, WheelRadius, along)) { wheel });
        }
        return new SceneObject { car.Put(default, scale: (Length ?? BuiltLength) / BuiltLength) };
    }

    Mesh Build()
    {
        var (isLow, length) = (Body == CarBody.Sport, BuiltLength);
        var (back, front, roof) = Cabin;
        var (middle, cabin) = ((back + front) / 2, front - back);
        var (belt, boxy) = (isLow ? 1.76f : 1.9f, Body is CarBody.Van or CarBody.Bus);
        var car = new Toy()
            .Box(Paint, new(Width, isLow ? 1 : 1.25f, length), new(0, 1.3f, 0), 0.42f)
            .Box(Toy.Shade(Paint, 0.16f), new(2.9f, 0.2f, MathF.Max(0.6f, length / 2 - front - 0.5f)), new(0, belt, (length / 2 + front) / 2), 0.1f)
            .Box(Glass, new(3.06f, roof - 1.7f, cabin), new(0, (roof + 1.5f) / 2, middle), 0.36f)
            .Box(Toy.Shade(Paint, 0.1f), new(2.86f, 0.4f, cabin - (boxy ? 0.7f : 1.2f)), new(0, roof, middle), 0.18f)
            .Box(Rubber, new(Width + 0.06f, 0.3f, length + 0.1f), new(0, 0.78f, 0), 0.14f);
        Dress(car, length, roof, middle);
        if (Stripe is { } stripe && Body != CarBody.Pickup)
            car.Box(stripe, new(0.8f, 0.12f, cabin - 1.4f), new(0, roof + 0.2f, middle), 0.05f).Box(stripe, new(Width + 0.1f, 0.36f, length - 1.8f), new(0, 1.35f, 0), 0.1f);
        car.OnBothSides((lamps, side) => lamps
            .Box(Lamp, new(0.75f, 0.42f, 0.2f), new(side * 1.15f, 1.35f, length / 2), 0.1f)
            .Box(Toy.Red, new(0.75f, 0.3f, 0.2f), new(side * 1.15f, 1.4f, -length / 2), 0.1f));
        Crown(car, new(0, roof + 0.3f, middle));
        return car.Build().Grounded(1.6f, 0.7f).Outlined(0.07f);
    }

    void Dress(Toy car, float length, float roof, float middle) => _ = Body switch
    {
        CarBody.Van => car.Box(Paint, new(3.3f, roof - 1.2f, 4.2f), new(0, (roof + 1.2f) / 2, middle - 1), 0.3f),
        CarBody.Bus => car.Box(Paint, new(3.3f, 0.7f, length - 0.6f), new(0, 1.9f, 0), 0.2f)
            .Times(4, (bus, i) => bus.Box(Paint, new(3.2f, 1.9f, 0.24f), new(0, 2.9f, i * 1.9f - 3), 0.05f)),
        CarBody.Pickup => car.Box(Toy.Shade(Paint, -0.3f), new(2.8f, 0.5f, 2.8f), new(0, 1.75f, -2.2f), 0.1f).Box(Toy.Wood, new(1.4f, 1, 1.2f), new(0.4f, 2.1f, -2.4f), 0.1f),
        CarBody.Jeep => car.Tube(Rubber, 0.8f, 0.5f, new(0, 1.9f, -length / 2 - 0.2f), 0.12f, new(90, 0, 0), 16),
        _ => car,
    };

    void Crown(Toy car, Vector3 at) => _ = Top switch
    {
        CarTop.Sign => car.Box(Toy.White, new(1.4f, 0.5f, 0.7f), at + new Vector3(0, 0.1f, 0), 0.12f),
        CarTop.Siren => car.Box(Toy.Red, new(0.9f, 0.4f, 0.6f), at + new Vector3(-0.6f, 0.1f, 0), 0.1f).Box(Toy.Blue, new(0.9f, 0.4f, 0.6f), at + new Vector3(0.6f, 0.1f, 0), 0.1f),
        CarTop.Lamp => car.Box(Toy.Blue, new(1.6f, 0.4f, 0.5f), at + new Vector3(0, 0.1f, 1.4f), 0.1f)
            .Box(Toy.Red, new(0.5f, 0.14f, 1.6f), at + new Vector3(0, 0.02f, -0.6f), 0.04f).Box(Toy.Red, new(1.6f, 0.14f, 0.5f), at + new Vector3(0, 0.02f, -0.6f), 0.04f),
        CarTop.Cone => car.Cone(0xE8A860, 0.1f, 0.6f, 1.2f, at + new Vector3(0, 0.6f, -0.6f)).Ball(Toy.White, 0.72f, at + new Vector3(0, 1.5f, -0.6f))
            .Ball(Toy.Red, 0.22f, at + new Vector3(0, 2.2f, -0.6f), sides: 8),
        CarTop.Rack => car.Box(0x8A5A3C, new(2.2f, 0.5f, 1.6f), at + new Vector3(0, 0.3f, 0), 0.14f),
        CarTop.Wing => car.Box(Toy.Ink, new(3.2f, 0.16f, 0.8f), new(0, 2.5f, -3.4f), 0.06f)
            .OnBothSides((wing, side) => wing.Box(Toy.Ink, new(0.2f, 0.8f, 0.3f), new(side * 1.2f, 2.1f, -3.4f))),
        CarTop.Crown => car.Tube(Toy.Gold, 0.8f, 0.5f, at + new Vector3(0, 0.2f, 0), 0.06f).Ball(Toy.Red, 0.24f, at + new Vector3(0, 0.6f, 0), sides: 8),
        CarTop.Coin => car.Tube(Toy.Gold, 1, 0.3f, at + new Vector3(0, 0.1f, -0.6f), 0.08f, sides: 16).Box(0x3E8C5A, new(0.24f, 0.1f, 1.1f), at + new Vector3(0, 0.28f, -0.6f)),
        _ => car,
    };
}
