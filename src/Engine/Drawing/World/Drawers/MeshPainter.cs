/*
 * Turns a mesh into flat, lit triangles for a canvas. Paint places and lights every corner,
 * gathers the triangles that face the viewer, sorts them and copies their corners out in that
 * order, so that near ones cover far ones. The arrays are kept between calls and only grow, so
 * count, not their length, says how much of them is valid.
 */
using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Paints a solid thing on a canvas, seen from straight ahead: its triangles from back to front, in the light of a
/// fair day.
/// </summary>
sealed class MeshPainter
{
    static readonly Vector3 toSun = Vector3.Normalize(new Vector3(-0.5f, 0.8f, -0.7f));

    ShapeCorner[] corners = [];
    Vector3[] places = [];
    ShapeCorner[] triangles = [];
    float[] depths = [];
    int[] order = [];

    public void Paint(Painting painting, Mesh mesh, in Matrix4x4 toCanvas, Color color)
    {
        MakeRoom(mesh);
        LightCorners(mesh, toCanvas, color);
        var count = FindFront(mesh.Indices);
        Array.Sort(depths, order, 0, count);
        for (var i = 0; i < count; i++)
        {
            for (var corner = 0; corner < 3; corner++)
                triangles[3 * i + corner] = corners[mesh.Indices[order[i] + corner]];
        }
        painting.Triangles(Matrix3x2.Identity, triangles.AsSpan(0, 3 * count));
    }

    void LightCorners(Mesh mesh, in Matrix4x4 toCanvas, Color color)
    {
        // Normals need the inverse transposed to stay at right angles to the surface when scales
        // are uneven.
        Matrix4x4.Invert(toCanvas, out var inverse);
        var turned = Matrix4x4.Transpose(inverse);
        for (var i = 0; i < mesh.Vertices.Length; i++)
        {
            ref readonly var vertex = ref mesh.Vertices[i];
            places[i] = Vector3.Transform(vertex.Position, toCanvas);
            var normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, turned));
            // A normal straight up gets sqrt(0.35 + 0.1 + 0.75 * 0.68) = 0.98, a level one turned
            // from the sun sqrt(0.35) = 0.59.
            var light = MathF.Sqrt(0.35f + 0.1f * normal.Y + 0.75f * MathF.Max(0, Vector3.Dot(normal, toSun)));
            var own = Color.FromBytes(vertex.Color) * color;
            corners[i] = new ShapeCorner(
                new Vector2(places[i].X, places[i].Y), new Color(own.R * light, own.G * light, own.B * light, own.A));
        }
    }

    // Those that look at us, and how near they are: the farthest come first.
    int FindFront(ReadOnlySpan<ushort> indices)
    {
        var count = 0;
        for (var i = 0; i < indices.Length; i += 3)
        {
            // The depth is the negated sum of z, so that the ascending sort puts larger z first:
            // three corners at 5 give -15 and come before three at 1 with -3.
            var (a, b, c) = (places[indices[i]], places[indices[i + 1]], places[indices[i + 2]]);
            if (Vector3.Cross(b - a, c - a).Z >= 0)
                continue;
            (order[count], depths[count]) = (i, -a.Z - b.Z - c.Z);
            count++;
        }
        return count;
    }

    void MakeRoom(Mesh mesh)
    {
        if (corners.Length < mesh.Vertices.Length)
            (corners, places) = (new ShapeCorner[mesh.Vertices.Length], new Vector3[mesh.Vertices.Length]);
        if (triangles.Length >= mesh.Indices.Length)
            return;
        triangles = new ShapeCorner[mesh.Indices.Length];
        (depths, order) = (new float[mesh.Indices.Length / 3], new int[mesh.Indices.Length / 3]);
    }
}
