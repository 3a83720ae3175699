using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Of all that is offered, keeps what is nearest to a place; of equally near ones the first.</summary>
struct Nearest<T>(Vector3 place) where T : Component
{
    float least = float.PositiveInfinity;

    public T? Found { get; private set; }

    public void Offer(T thing)
    {
        var distance = Vector3.DistanceSquared(thing.Transform.Position, place);
        if (distance < least)
            (Found, least) = (thing, distance);
    }
}
