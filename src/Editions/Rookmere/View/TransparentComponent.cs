namespace Fairground.Rookmere;

/// <summary>A part of a building that can turn see-through, and then does so with all the others.</summary>
public sealed class TransparentComponent : Component
{
    public List<TransparentComponent> Neighbours { get; } = [];

    public MeshDrawer? Renderer { get; private set; }

    protected override void OnWake() => Renderer = Get<MeshDrawer>();
}
