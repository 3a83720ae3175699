using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Lets people walk around cars that stand in their way. One car is looked at in each sixtieth of a second.
/// </summary>
public sealed class ParkedCarsSystem : SceneSystem
{
    const float Length = 7.5f, Width = 3, Height = 3;

    /// <summary>Whoever has rolled less than this since the last look stands.</summary>
    const float Standing = 0.1f;

    readonly Dictionary<CarComponent, (WalkableGround Ground, Bounds Place)> parked = [];
    readonly Dictionary<CarComponent, Vector3> seen = [];
    int next;

    protected override void Join() { }

    // The ground of a map that is gone needs no care.
    protected override void OnUpdate()
    {
        var cars = CarComponent.InstancedItems;
        if (WalkableGround.Current is not { Ground: not null } ground || cars.Count == 0 || Time.Sixtieths == 0)
            return;
        next = (next + 1) % cars.Count;
        var car = cars[next];
        var at = car.Transform.Position;
        var stands = car.Object.IsActive && Vector3.DistanceSquared(seen.GetValueOrDefault(car), at) < Standing * Standing;
        if (!seen.ContainsKey(car))
            car.WhenDestroyed(() => Forget(car));
        seen[car] = at;
        if (stands == parked.ContainsKey(car))
            return;
        if (!stands)
        {
            Free(car);
            return;
        }
        parked.Add(car, (ground, PlaceOf(car.Transform)));
        ground.Block(parked[car].Place, true);
    }

    void Free(CarComponent car)
    {
        if (parked.Remove(car, out var place))
            place.Ground.Block(place.Place, false);
    }

    void Forget(CarComponent car)
    {
        Free(car);
        seen.Remove(car);
    }

    static Bounds PlaceOf(Transform car)
    {
        var ahead = car.Forward;
        var (x, z) = (MathF.Abs(ahead.X), MathF.Abs(ahead.Z));
        return Bounds.Around(car.Position + new Vector3(0, Height / 2, 0), new(x * Length + z * Width, Height, z * Length + x * Width));
    }
}
