/*
 * Builds car models from a table that pairs each name with a shape, colours and a roof piece. A
 * load by path comes in through Load, which checks the name; Build then hands the motorbike over
 * to Motorbike and puts the rest together from a body, a collider, skidmarks and four wheels.
 * Wheel parts leave here disabled and skidmarks inactive. One wheel mesh serves all cars in the
 * table, and cars of one look share their body mesh.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>All cars of the city, to be loaded by name. They are what a vehicle takes as its model.</summary>
static class CarModels
{
    public const string Folder = "Prefabs/Cars/";

    // Those that nobody can buy.
    public const string Patrol = "patrol", Sheriff = "sheriff", Swat = "swat", MoneyVan = "money_van";

    const float WheelRadius = 0.78f;

    /// <summary>Higher than a real car's: it turns into a side street at full speed.</summary>
    const float Grip = 4;

    /// <summary>
    /// The cylinder is turned by 90 degrees about Z so that it rolls along the car. The two boxes
    /// cross to make the hub, and at 0.6 they are a little wider than the tyre's 0.55, so they show
    /// on both sides.
    /// </summary>
    static readonly Mesh wheel = new MeshBuilder()
        .Add(MeshShapes.Cylinder(WheelRadius, 0.55f, 0.14f, 14), Color.Hex(0x262A40), default, new(0, 0, 90))
        .Add(MeshShapes.Box(new(0.6f, 0.9f, 0.22f), 0.05f, 1), Color.Hex(0xCFD6EA), default)
        .Add(MeshShapes.Box(new(0.6f, 0.22f, 0.9f), 0.05f, 1), Color.Hex(0xCFD6EA), default)
        .Build();

    /// <summary>
    /// The keys are what paths end in after Folder. Each name in everyday has to be a key here, or
    /// Everyday and Toy throw on the lookup.
    /// </summary>
    static readonly Dictionary<string, CarLook> looks = new()
    {
        ["pebble"] = new(CarShape.Hatch, 0x7FC8E8),
        ["cherry"] = new(CarShape.Sedan, 0xE8475B),
        ["cabbie"] = new(CarShape.Sedan, 0xFFC52E, 0x2A2F48, CarTop.TaxiSign),
        ["hauler"] = new(CarShape.Pickup, 0x4E9D7C),
        ["gelato"] = new(CarShape.Van, 0xFFB3D4, 0xFFFFFF, CarTop.IceCream),
        ["dune"] = new(CarShape.Jeep, 0xD8A858, 0x6B5334, CarTop.Rack),
        ["comet"] = new(CarShape.Sport, 0xFF8A1E, 0xFFFFFF, CarTop.Wing),
        ["medic"] = new(CarShape.Van, 0xFFFFFF, 0xE8303A, CarTop.AmbulanceCross),
        ["mint"] = new(CarShape.Long, 0x9FE3C8, 0xFFFFFF),
        ["tour"] = new(CarShape.Bus, 0x8E4DFF, 0xFFC52E),
        ["midnight"] = new(CarShape.Sport, 0x2A2A55, 0x18C5C9, CarTop.Wing),
        ["royal"] = new(CarShape.Long, 0xFFC52E, 0x8A2BD8, CarTop.Crown),
        [Patrol] = new(CarShape.Sedan, 0xF4F6FF, 0x2A3A80, CarTop.Siren),
        [Sheriff] = new(CarShape.Jeep, 0xC8A268, 0x6B5334, CarTop.Siren),
        [Swat] = new(CarShape.Van, 0x2B3348, 0x151A2A, CarTop.Siren),
        [MoneyVan] = new(CarShape.Van, 0x3E8C5A, 0xE0B040, CarTop.Coin),
    };

    /// <summary>What townspeople drive.</summary>
    static readonly string[] everyday = ["pebble", "cherry", "cabbie", "hauler", "dune", "mint"];

    /// <summary>
    /// The motorbike has no look in the table, so its name is added by hand; without it Load would
    /// turn the motorbike down.
    /// </summary>
    public static IEnumerable<string> Names => [.. looks.Keys, Motorbike.Name];

    /// <summary>
    /// The name is checked first because Build indexes the table directly and would throw on an
    /// unknown one. This way the caller gets null.
    /// </summary>
    [Template(Folder + "*", Names = nameof(Names))]
    static SceneObject? Load(string name) => Names.Contains(name) ? Build(name) : null;

    public static SceneObject Build(string name) => name == Motorbike.Name ? Motorbike.Model() : Build(looks[name]);

    /// <param name="number">Neighbours look different.</param>
    public static SceneObject Everyday(int number) => Build(everyday[number % everyday.Length]);

    /// <summary>One that nobody can run into: it is only to be looked at.</summary>
    public static SceneObject Toy(int number) => Build(looks[everyday[number % everyday.Length]], isToy: true);

    static SceneObject Build(CarLook look, bool isToy = false)
    {
        var shape = look.Shape;
        var model = new SceneObject
        {
            new SceneObject("Body") { new MeshDrawer { Mesh = look.Body } },
            isToy ? null : Solid(shape),
            isToy ? null : Skidmarks(shape.Axle),
        };
        // A positive end is the front. On a Sedan, with an Axle of 2.35, the wheels stand at x
        // ±1.62 and z ±2.35, and lifting them by their radius lets them touch the ground at height
        // 0.
        foreach (var (side, end) in new[] { (-1, 1), (1, 1), (-1, -1), (1, -1) })
            model.Add(WheelAt(new(side * 1.62f, WheelRadius, end * shape.Axle), wheel, WheelRadius, isForward: end > 0));
        return model;
    }

    /// <summary>The vehicle that takes the model switches them on: in a showroom there is nothing to carry.</summary>
    public static SceneObject WheelAt(Vector3 place, Mesh look, float radius, bool isForward) => new("Wheel", place)
    {
        new MeshDrawer { Mesh = look },
        new Wheel { Radius = radius, Grip = Grip, Enabled = false },
        new WheelVisual { Forward = isForward, Drive = true, Enabled = false },
    };

    static SceneObject Solid(CarShape shape)
    {
        // The box reaches from 0.7 above the ground up to the roof. A Sedan with a Roof of 2.85
        // gets a height of 2.15 and a centre at 0.7 + 1.075 = 1.775. CityCar finds this child by
        // its name to fit the door to its length.
        var solid = new SceneObject("Collider") { new BoxCollider { Size = shape.Size, Center = new(0, 0.7f + shape.Size.Y / 2, 0) } };
        solid.Tag = VehicleRovanta.ColliderTag;
        return solid;
    }

    /// <summary>What the rear wheels leave behind: vehicles show copies of it.</summary>
    static SceneObject Skidmarks(float axle)
    {
        var tracks = new MeshBuilder();
        for (var side = -1; side <= 1; side += 2)
            tracks.Add(MeshShapes.Plane(0.5f, 3), Color.Hex(0x262A40).WithAlpha(0.4f), new(side * 1.62f, 0.04f, -axle));
        var skidmarks = new SceneObject("skidmarks")
        {
            new MeshDrawer { Mesh = tracks.Build(), Material = new Material { IsTransparent = true } },
        };
        skidmarks.Active = false;
        return skidmarks;
    }
}
