using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Joins coloured shapes into one mesh, each with its place, its turn in degrees and its scale. What has to move
/// by itself is a mesh of its own, on a child object.
/// </summary>
public sealed class MeshBuilder
{
    readonly List<MeshVertex> vertices = [];
    readonly List<ushort> indices = [];

    /// <summary>How many times as finely as usual boxes are rounded: 2 for what is seen from near.</summary>
    public int Fineness { get; init; } = 1;

    public MeshBuilder Box(Color color, Vector3 size, Vector3 at, float round = 0, Vector3 turn = default) =>
        Add(MeshShapes.Box(size, round, Fineness * MeshShapes.StepsOf(round)), color, at, turn);

    public MeshBuilder Sphere(Color color, float radius, Vector3 at, Vector3? scale = null) =>
        Add(MeshShapes.Sphere(radius), color, at, scale: scale);

    public MeshBuilder Cylinder(Color color, float radius, float height, Vector3 at, float round = 0, Vector3 turn = default) =>
        Add(MeshShapes.Cylinder(radius, height, round), color, at, turn);

    public MeshBuilder Cone(
        Color color, float radius, float topRadius, float height, Vector3 at, float round = 0, Vector3 turn = default) =>
        Add(MeshShapes.Cone(radius, topRadius, height, round), color, at, turn);

    public MeshBuilder Capsule(Color color, float radius, float height, Vector3 at, Vector3 turn = default) =>
        Add(MeshShapes.Capsule(radius, height), color, at, turn);

    /// <summary>Any mesh, its own colours multiplied by the given one.</summary>
    public MeshBuilder Add(Mesh mesh, Color color, Vector3 at, Vector3 turn = default, Vector3? scale = null)
    {
        var placed = Matrix4x4.CreateScale(scale ?? Vector3.One) * Matrix4x4.CreateFromQuaternion(Angles.FromEuler(turn));
        placed.Translation = at;
        return Add(mesh, color, placed);
    }

    public Mesh Build() => new([.. vertices], [.. indices]);

    MeshBuilder Add(Mesh mesh, Color color, in Matrix4x4 place)
    {
        var first = vertices.Count;
        if (first + mesh.Vertices.Length > ushort.MaxValue)
        {
            Log.Error("A mesh has at most 65535 corners: build the rest as a second one.");
            return this;
        }
        Matrix4x4.Invert(place, out var inverse);
        var turned = Matrix4x4.Transpose(inverse);
        foreach (ref readonly var vertex in mesh.Vertices)
        {
            vertices.Add(vertex with
            {
                Position = Vector3.Transform(vertex.Position, place),
                Normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, turned)),
                Color = (Color.FromBytes(vertex.Color) * color).ToBytes(),
            });
        }
        Connect(mesh.Indices, first, place.GetDeterminant() < 0);
        return this;
    }

    // A mirrored part is turned inside out, so its triangles go round the other way.
    void Connect(ReadOnlySpan<ushort> triangles, int first, bool isMirrored)
    {
        var (second, third) = isMirrored ? (2, 1) : (1, 2);
        for (var i = 0; i < triangles.Length; i += 3)
        {
            indices.Add((ushort)(first + triangles[i]));
            indices.Add((ushort)(first + triangles[i + second]));
            indices.Add((ushort)(first + triangles[i + third]));
        }
    }
}
