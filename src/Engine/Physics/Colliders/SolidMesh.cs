using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Fairground.Engine;

/// <summary>What the simulation makes of a mesh: made once, for all colliders that have it.</summary>
sealed class SolidMesh
{
    /// <summary>More points than this cost time at every touch and can't be told apart anyway.</summary>
    const int MostWrappedPoints = 200;

    static readonly Placement unplaced = new(Vector3.Zero, Quaternion.Identity, Vector3.One);
    static readonly ConditionalWeakTable<Mesh, SolidMesh> known = [];

    readonly int version;
    readonly Vector3[] points;
    readonly ushort[] corners;
    VertexSupportMap? wrapping;
    TriangleMesh? triangles;

    SolidMesh(Mesh mesh)
    {
        version = mesh.Version;
        points = [.. mesh.Vertices.ToArray().Select(vertex => vertex.Position)];
        corners = mesh.Indices.ToArray();
    }

    /// <summary>The shape that a tight wrapping around the mesh would have.</summary>
    public VertexSupportMap Wrapping => wrapping ??= Wrap(MemoryMarshal.Cast<Vector3, JVector>(points));

    public static SolidMesh Of(Mesh mesh)
    {
        if (!known.TryGetValue(mesh, out var solid) || solid.version != mesh.Version)
            known.AddOrUpdate(mesh, solid = new SolidMesh(mesh));
        return solid;
    }

    /// <summary>The triangles as they lie on what carries them.</summary>
    public TriangleMesh Place(in Placement place, Vector3 center)
    {
        if (place == unplaced && center == Vector3.Zero)
            return triangles ??= Create(points, corners);
        var placed = new Vector3[points.Length];
        for (var i = 0; i < placed.Length; i++)
            placed[i] = place.Position + Vector3.Transform((points[i] + center) * place.Scale, place.Rotation);
        return Create(placed, IsMirrored(place.Scale) ? Flipped() : corners);
    }

    static VertexSupportMap Wrap(ReadOnlySpan<JVector> points) =>
        new(points.Length <= MostWrappedPoints ? points : CollectionsMarshal.AsSpan(ShapeHelper.SampleHull(points)));

    static TriangleMesh Create(Vector3[] points, ushort[] corners) =>
        TriangleMesh.Create<Vector3>(points, corners, ignoreDegenerated: true);

    static bool IsMirrored(Vector3 scale) => scale.X * scale.Y * scale.Z < 0;

    // In a mirror the front of a triangle would be behind it.
    ushort[] Flipped()
    {
        var flipped = corners.ToArray();
        for (var i = 0; i + 2 < flipped.Length; i += 3)
            (flipped[i], flipped[i + 1]) = (flipped[i + 1], flipped[i]);
        return flipped;
    }
}
