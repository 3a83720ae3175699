using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Each weapon as it lies in the hand, seen from the side.</summary>
static class WeaponPictures
{
    static readonly PerRun<Dictionary<Mesh, Picture>> taken = new(() => []);

    static readonly Vector2 size = new(300, 100);

    static readonly Vector3 side = new(4, -90, 0);

    /// <summary>Null for what has no shape.</summary>
    public static Picture? Of(IWeaponBehaviour weapon)
    {
        if ((weapon as Component)?.Get<MeshDrawer>()?.Mesh is not { } mesh)
            return null;
        if (!taken.Value.TryGetValue(mesh, out var picture))
            taken.Value.Add(mesh, picture = new Picture(weapon.WeaponData?.Name ?? "", () => [mesh], size, side));
        return picture;
    }
}
