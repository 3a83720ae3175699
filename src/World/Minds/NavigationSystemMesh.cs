using System.Numerics;
using System.Runtime.CompilerServices;

namespace Fairground.World;

/// <summary>Finds ways over the ground of the map that came last.</summary>
public sealed class NavigationSystemMesh : StaticBehaviour, INavigation
{
    const float Reach = 5;

    readonly ConditionalWeakTable<object, Route> pathes = [];

    /// <summary>Where each team can go. Of several for one team the last counts; ways lead over all ground as yet.</summary>
    public List<NavigationMaskSettings> Settings { get; } = [];

    public override StaticType StaticType => StaticType.Navigation;

    public NavigationMaskSettings? SettingsOf(int team) => Settings.FindLast(entry => entry.Team == team);

    public int GetWayNonAlloc(Vector3 origin, Vector3 point, object walker, Span<Vector3> way) =>
        WalkableGround.Current?.Ground?.Find(origin, point, pathes.GetOrCreateValue(walker), way) ?? 0;

    public Vector3[]? GetWay(Vector3 origin, Vector3 point, object walker)
    {
        for (var way = new Vector3[16]; ; way = new Vector3[way.Length * 2])
        {
            var count = GetWayNonAlloc(origin, point, walker, way);
            if (count < way.Length)
                return count > 0 ? way[..count] : null;
        }
    }

    public bool GetPoint(Vector3 position, out Vector3 point)
    {
        point = default;
        return WalkableGround.Current?.Ground?.Nearest(position, Reach, out point) == true;
    }
}
