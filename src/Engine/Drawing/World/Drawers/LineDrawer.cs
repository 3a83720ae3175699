/*
 * Draws a band through Points with two vertices for each point, one on either side, joined by
 * quads. Show builds them afresh in world space each time, because the sides can depend on where
 * the eye is, and puts the mesh on the stage. Changes inside the Points list go unnoticed until
 * Renew, while the setters report themselves through Reshape.
 */
using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// A band through some points: a beam, a string, a way. It always shows its broad side, or lies flat as a skid mark does.
/// </summary>
public sealed class LineDrawer : Drawer
{
    readonly Mesh mesh = new();
    MeshVertex[] vertices = [];
    ushort[] indices = [];

    public LineDrawer() => Material = new Material { Look = Look.Unlit };

    /// <summary>Call <see cref="Renew"/> after changing them.</summary>
    public List<Vector3> Points { get; } = [];

    /// <summary>Its points are places in the world and don't move with its object.</summary>
    public bool IsInWorld { get; set => Reshape(field = value); }

    /// <summary>Seen from above. Keep its points a finger above the ground.</summary>
    public bool LiesFlat { get; set => Reshape(field = value); }

    public float StartWidth { get; set => Reshape(field = value); } = 0.1f;

    public float EndWidth { get; set => Reshape(field = value); } = 0.1f;

    public Color StartColor { get; set => Reshape(field = value); } = Color.White;

    public Color EndColor { get; set => Reshape(field = value); } = Color.White;

    public void Renew() => Reshape(Points);

    internal override bool IsTransparent => base.IsTransparent || StartColor.A < 1 || EndColor.A < 1;

    private protected override Bounds Measure(in Matrix4x4 place)
    {
        var bounds = Bounds.Empty;
        for (var i = 0; i < Points.Count; i++)
            bounds = bounds.Include(PointAt(i));
        return bounds.Grow(MathF.Max(StartWidth, EndWidth) / 2);
    }

    internal override void Show(Stage stage)
    {
        // A single point has no direction, and Points.Count - 1 would be a zero divisor.
        if (Points.Count < 2)
            return;
        MakeRoom();
        for (var i = 0; i < Points.Count; i++)
        {
            var part = i / (Points.Count - 1f);
            var color = Color.Lerp(StartColor, EndColor, part).ToBytes();
            var point = PointAt(i);
            // From the point before to the point after, so that the band turns evenly; an end has
            // one neighbour and uses itself for the other.
            var along = PointAt(Math.Min(i + 1, Points.Count - 1)) - PointAt(Math.Max(i - 1, 0));
            var side = Vector3.Cross(along, LiesFlat ? Vector3.UnitY : stage.View.TowardsEye(point));
            // Makes side half the width long. The lower limit avoids dividing by zero where the
            // band runs straight at the eye.
            side *= float.Lerp(StartWidth, EndWidth, part) / 2 / MathF.Max(side.Length(), 1e-6f);
            vertices[2 * i] = new MeshVertex(point - side, Vector3.UnitY, new Vector2(part, 0), color);
            vertices[2 * i + 1] = new MeshVertex(point + side, Vector3.UnitY, new Vector2(part, 1), color);
        }
        mesh.Change(vertices.AsSpan(0, 2 * Points.Count), indices.AsSpan(0, 6 * (Points.Count - 1)));
        stage.Add(mesh, Material, Matrix4x4.Identity, Tint);
    }

    Vector3 PointAt(int index) => IsInWorld ? Points[index] : Transform.ToWorld(Points[index]);

    void MakeRoom()
    {
        if (vertices.Length >= 2 * Points.Count)
            return;
        // Twice the room needed, so that a growing line doesn't allocate at each new point. The
        // indices don't depend on where points are, so they are filled only here: 0, 1, 3 and 0,
        // 3, 2 for the first quad.
        vertices = new MeshVertex[4 * Points.Count];
        indices = new ushort[12 * Points.Count];
        for (var i = 0; i < indices.Length / 6; i++)
        {
            var first = (ushort)(2 * i);
            ReadOnlySpan<ushort> quad = [first, (ushort)(first + 1), (ushort)(first + 3), first, (ushort)(first + 3), (ushort)(first + 2)];
            quad.CopyTo(indices.AsSpan(6 * i));
        }
    }
}
