namespace Fairground.Rookmere;

/// <summary>A garage: hands out cars, those first that came back first, and builds another one when it is empty.</summary>
public sealed class CarsBundleComponent : Component
{
    readonly Queue<VehicleRovanta> waiting = [];

    /// <summary>The path of what they are made from.</summary>
    public required string CarTemplate { get; init; }

    public VehicleRovanta? GetCar()
    {
        while (waiting.TryDequeue(out var car))
        {
            if (car.IsAlive())
                return car;
        }
        var made = Resources.Load<VehicleRovanta>(CarTemplate)?.Copy();
        made?.Object.SetParent(Object);
        return made;
    }

    public void BackCar(VehicleRovanta car)
    {
        car.Get<CarComponent>()?.Repair();
        car.Object.Active = false;
        waiting.Enqueue(car);
    }
}
