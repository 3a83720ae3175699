namespace Fairground.Engine;

/// <summary>Shows a mesh. Equal meshes with alike materials are drawn together, however many there are.</summary>
public sealed class MeshDrawer : Drawer
{
    Mesh? mesh;

    public Mesh? Mesh
    {
        get => mesh;
        set
        {
            mesh = value;
            Remeasure();
        }
    }

    /// <summary>Multiplied with the material's colour, for this one alone.</summary>
    public Color Tint { get; set; } = Color.White;

    public bool CastsShadow { get; set; } = true;

    private protected override Bounds LocalBounds => mesh?.Bounds ?? Bounds.Empty;
}
