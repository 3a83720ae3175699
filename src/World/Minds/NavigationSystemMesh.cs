using System.Numerics;
using System.Runtime.CompilerServices;

namespace Fairground.World;

/// <summary>Finds ways over the ground of the map that came last.</summary>
public sealed class NavigationSystemMesh : StaticBehaviour, INavigation
{
    const float Reach = 5;

    readonly ConditionalWeakTable<object, Route> pathes = [];

    public override StaticType StaticType => StaticType.Navigation;

    public int GetWayNonAlloc(Vector3 origin, Vector3 point, object walker, Span<Vector3> way) =>
        WalkableGround.Current?.Ground?.Find(origin, point, pathes.GetOrCreateValue(walker), way) ?? 0;

    public bool GetPoint(Vector3 position, out Vector3 point)
    {
        point = default;
        return WalkableGround.Current?.Ground?.Nearest(position, Reach, out point) == true;
    }
}
