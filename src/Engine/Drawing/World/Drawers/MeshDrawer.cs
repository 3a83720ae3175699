using System.Numerics;

namespace Fairground.Engine;

/// <summary>Shows a mesh. Equal meshes with alike materials are drawn together, however many there are.</summary>
public sealed class MeshDrawer : Drawer
{
    Mesh? mesh;
    bool castsShadow = true;

    public Mesh? Mesh { get => mesh; set => Reshape(mesh = value); }

    public bool CastsShadow { get => castsShadow; set => Reshape(castsShadow = value); }

    internal override bool IsTransparent => base.IsTransparent || mesh is { IsTransparent: true };

    internal override bool ThrowsShadow => castsShadow && !IsTransparent;

    private protected override Bounds Measure(in Matrix4x4 place) => mesh?.Bounds.Transform(place) ?? Bounds.Empty;

    internal override void Show(Stage stage)
    {
        if (mesh is not null)
            stage.Add(mesh, Material, Transform.Matrix, Tint);
    }
}
