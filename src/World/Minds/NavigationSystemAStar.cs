using System.Numerics;

namespace Fairground.World;

/// <summary>Stands by where there is no map to walk on: everybody goes straight to where he wants. No game uses it yet.</summary>
public sealed class NavigationSystemAStar : StaticBehaviour, INavigation
{
    public override StaticType StaticType => StaticType.Navigation;

    public int GetWayNonAlloc(Vector3 origin, Vector3 point, object walker, Span<Vector3> way) => -1;

    public Vector3[]? GetWay(Vector3 origin, Vector3 point, object walker) => null;

    public bool GetPoint(Vector3 position, out Vector3 point)
    {
        point = position;
        return true;
    }
}
