namespace Fairground.Rookmere;

/// <summary>On a building of several parts: they fade as one. No game uses it yet.</summary>
public sealed class TransparentGroupComponent : Component
{
    protected override void OnStart()
    {
        var parts = Object.GetAllBelow<MeshDrawer>().ConvertAll(drawer => drawer.Object.GetOrAdd<TransparentComponent>());
        foreach (var part in parts)
            part.Neighbours.AddRange(parts.Where(other => other != part));
    }
}
