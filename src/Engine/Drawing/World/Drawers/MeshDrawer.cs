/*
 * Puts a mesh on the stage for cameras, or paints it through a MeshPainter as the guest of a
 * canvas. Both ways go through Facing. The setters and the mesh's version tell Drawer when its box
 * and shape are out of date.
 */
using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Shows a mesh. Equal meshes with alike materials are drawn together, however many there are. Under a canvas it is
/// painted there, in the canvas's units.
/// </summary>
public sealed class MeshDrawer : Drawer, ICanvasGuest
{
    Mesh? mesh;
    bool castsShadow = true;
    MeshPainter? painter;
    Shown painted;

    public Mesh? Mesh { get => mesh; set => Reshape(mesh = value); }

    public bool CastsShadow { get => castsShadow; set => Reshape(castsShadow = value); }

    bool ICanvasGuest.IsChanged => painted.Take(this);

    internal override bool IsTransparent => base.IsTransparent || mesh is { IsTransparent: true };

    internal override bool HasShadow => castsShadow && !IsTransparent;

    private protected override int ContentVersion => mesh?.Version ?? 0;

    private protected override Bounds Measure(in Matrix4x4 place) => mesh?.Bounds.Transform(place) ?? Bounds.Empty;

    internal override void Show(Stage stage)
    {
        if (mesh is null)
            return;
        // The size on screen picks the mesh: 50 pixels per unit and a box diagonal of 2 ask for
        // 100 pixels.
        var pixelsPerUnit = stage.PixelsPerUnitAt(Bounds);
        stage.Add(Facing(mesh.SeenAt(pixelsPerUnit * Bounds.Size.Length())), Material, Transform.Matrix, Tint, pixelsPerUnit);
    }

    void ICanvasGuest.Paint(Painting painting, in Matrix3x2 place, float alpha)
    {
        if (mesh is null || GetAbove<Canvas>() is not { } canvas)
            return;
        var color = Material.Color * Tint;
        (painter ??= new MeshPainter()).Paint(
            painting, Facing(mesh), Transform.Matrix * canvas.FromWorld, color.WithAlpha(color.A * alpha));
    }

    /// <summary>
    /// A negative determinant means mirrored, as with scale (-1, 1, 1): that reverses the winding,
    /// and culling would remove the wrong sides.
    /// </summary>
    Mesh Facing(Mesh shown) => Transform.Matrix.GetDeterminant() < 0 ? shown.InsideOut : shown;
}
