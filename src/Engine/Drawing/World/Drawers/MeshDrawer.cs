using System.Numerics;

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

    public bool CastsShadow { get; set; } = true;

    internal override bool ThrowsShadow => CastsShadow && !IsTransparent;

    private protected override Bounds Measure(in Matrix4x4 place) => mesh?.Bounds.Transform(place) ?? Bounds.Empty;

    internal override void Show(Stage stage)
    {
        if (mesh is not null)
            stage.Add(mesh, Material, Transform.Matrix, Tint);
    }
}
