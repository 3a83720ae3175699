/*
 * Turns a destroyed car into a hull and loose wheels, called by CarLivesSystem after the blast has
 * been set off. Make moves the car to the current map, throws off its wheels, strikes the hull,
 * and last of all shuts down what made it a working car. A car with IsCIT keeps its materials and
 * its body is made kinematic.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>What a blast leaves of a car: a black hull without wheels. It stays in the street until the map goes.</summary>
static class CarWreck
{
    const float Reach = 5, WheelBlow = 200, HullBlow = 9000;

    static readonly Material burned = new() { Color = Color.Hex(0x4A4558) };

    static readonly Surface rubber = new() { Friction = 0.9f, Bounce = 0.4f };

    public static void Make(CarComponent car)
    {
        var (hull, place) = (car.Get<Body>(), car.Transform.Position);
        if (GameComponent.CurrentMap is { } map)
            car.Object.SetParent(map.Object);
        // Wheels go before Burn, so the loose ones copy their usual material and not the burned
        // one.
        foreach (var wheel in car.Object.GetAllBelow<WheelVisual>().ToArray())
            LoseWheel(wheel, place);
        if (car.IsCIT)
            hull?.IsKinematic = true;
        else
            Burn(car.Object);
        car.FireEffect?.Active = false;
        hull?.Drag = 0.2f;
        // The blow starts one unit below the car's position, to push the hull upwards.
        hull?.Strike(place - Vector3.UnitY, HullBlow, Reach);
        car.VehicleRovanta?.Enabled = false;
        car.Get<Attacker>()?.Destroy();
        car.Enabled = false;
    }

    static void Burn(SceneObject car)
    {
        foreach (var drawer in car.GetAllBelow<MeshDrawer>())
            drawer.Material = burned;
    }

    static void LoseWheel(WheelVisual wheel, Vector3 blast)
    {
        if (wheel.Get<MeshDrawer>() is { } drawer)
        {
            // Kept in a variable because it is struck only after the new wheel has been put where
            // the old one was: the blow depends on where the wheel is.
            var body = new Body { Mass = 20, Drag = 1 };
            var loose = new SceneObject("Wheel")
            {
                new MeshDrawer { Mesh = drawer.Mesh, Material = drawer.Material },
                new ConvexCollider { Mesh = drawer.Mesh, Surface = rubber },
                body,
            };
            loose.Layer = Layers.Dead;
            loose.Transform.Position = wheel.Transform.Position;
            loose.Transform.Rotation = wheel.Transform.Rotation;
            loose.SetParent(GameComponent.CurrentMap?.Object);
            body.Strike(blast, WheelBlow, Reach);
        }
        wheel.Object.Active = false;
    }
}
