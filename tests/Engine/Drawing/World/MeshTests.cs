/*
 * Tests the geometry of meshes without a game: ready-made shapes, joined ones, coarse versions for
 * a distance, rims and painted corners. Triangles turns the index list into corners, and Facing
 * tells where a triangle looks by the order of them. Count adds up edges in a dictionary that the
 * caller owns; a surface is closed if all sums are zero once its triangles have been walked.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class MeshTests
{
    static readonly Vector3 unit = Vector3.One;

    /// <summary>Each shape with the size that it should have.</summary>
    public static TheoryData<string, Mesh, Vector3> Shapes => new()
    {
        { "sharp box", MeshShapes.Box(new(1, 2, 3)), new(1, 2, 3) },
        { "rounded box", MeshShapes.Box(new(1, 2, 3), 0.2f), new(1, 2, 3) },
        { "box rounder than it can be", MeshShapes.Box(unit, 9), unit },
        { "sphere", MeshShapes.Sphere(1), new(2) },
        { "cylinder", MeshShapes.Cylinder(1, 3), new(2, 3, 2) },
        { "rounded cylinder", MeshShapes.Cylinder(1, 3, 0.2f), new(2, 3, 2) },
        { "pointed cone", MeshShapes.Cone(1, 0, 3), new(2, 3, 2) },
        { "blunt cone", MeshShapes.Cone(1, 0.5f, 3, 0.1f), new(2, 3, 2) },
        { "cone on its head", MeshShapes.Cone(0.5f, 1, 3), new(2, 3, 2) },
        { "capsule", MeshShapes.Capsule(0.5f, 3), new(1, 3, 1) },
        { "mirrored part", new MeshBuilder().Add(MeshShapes.Sphere(1), Color.White, default, scale: new(-1, 2, 1)).Build(), new(2, 4, 2) },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void Solid_shapes_are_closed_face_outward_and_have_their_size(string name, Mesh mesh, Vector3 size)
    {
        var volume = 0f;
        var edges = new Dictionary<(Vector3, Vector3), int>();
        foreach (var (a, b, c) in Triangles(mesh))
        {
            var normal = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
            Assert.True(normal.Length() > 1e-7f, $"{name}: a triangle is a line");
            Assert.True(Vector3.Dot(normal, a.Normal + b.Normal + c.Normal) > 0, $"{name}: a normal points inward");
            // Adds the signed volume of the tetrahedron between the triangle and the origin. Faces
            // that look away from the origin count positive and the others negative, so a closed
            // shape wound outward sums to its volume, 1 for a unit cube.
            volume += Vector3.Dot(a.Position, Vector3.Cross(b.Position, c.Position)) / 6;
            Count(edges, a, b);
            Count(edges, b, c);
            Count(edges, c, a);
        }
        Assert.True(volume > 0, $"{name}: inside out");
        Assert.DoesNotContain(edges, edge => edge.Value != 0);
        // Round shapes are made of flat faces and may fall a little short. For the sphere the
        // tolerance is 0.05 * 3.46 = 0.17.
        Assert.True((mesh.Bounds.Size - size).Length() < 0.05f * size.Length(), $"{name}: {mesh.Bounds.Size}");
        Assert.All(mesh.Vertices.ToArray(), vertex => Assert.Equal(1, vertex.Normal.Length(), 3));
    }

    [Fact]
    public void Flat_shapes_are_seen_from_above_and_from_the_front()
    {
        Assert.All(Triangles(MeshShapes.Plane(2, 3)), face => Assert.Equal(Vector3.UnitY, Facing(face)));
        Assert.All(Triangles(MeshShapes.Upright(2, 3)), face => Assert.Equal(-Vector3.UnitZ, Facing(face)));
    }

    [Fact]
    public void Joined_shapes_keep_their_places_turns_and_colours()
    {
        var mesh = new MeshBuilder()
            .Box(Color.Hex(0xFF0000), new(1, 4, 1), at: new(10, 0, 0), turn: new(0, 0, 90))
            .Sphere(Color.Hex(0x0000FF), 1, at: new(0, 5, 0))
            .Build();
        // The turn lays the box along X, from 8 to 12. The sphere reaches 5 + 1 = 6 in Y and 1 in
        // Z.
        Assert.Equal(new Vector3(12, 6, 1), mesh.Bounds.Max, (a, b) => (a - b).Length() < 0.01f);
        // Vertex colours hold red in the lowest byte, so 0xFF0000 becomes 0xFF0000FF. X > 5 tells
        // the box from the sphere.
        Assert.All(mesh.Vertices.ToArray(), vertex =>
            Assert.Equal(vertex.Position.X > 5 ? 0xFF0000FFu : 0xFFFF0000u, vertex.Color));
    }

    static Vector3 Facing((MeshVertex A, MeshVertex B, MeshVertex C) face) => Vector3.Normalize(
        Vector3.Cross(face.B.Position - face.A.Position, face.C.Position - face.A.Position));

    // Each edge is walked once in each direction, or there is a hole.
    static void Count(Dictionary<(Vector3, Vector3), int> edges, MeshVertex from, MeshVertex to)
    {
        var (a, b) = (Rounded(from.Position), Rounded(to.Position));
        // Orders the ends by X, then Y, then Z, so both directions share one key, with +1 for one
        // and -1 for the other. Ends that round to the same point count -1 both ways and leave -2,
        // so so short an edge fails the test.
        var isForward = a.X != b.X ? a.X < b.X : a.Y != b.Y ? a.Y < b.Y : a.Z < b.Z;
        var edge = isForward ? (a, b) : (b, a);
        edges[edge] = edges.GetValueOrDefault(edge) + (isForward ? 1 : -1);
    }

    /// <summary>
    /// Works in thousandths, so 0.2004 and 0.2 both give 200 and corners with tiny errors still
    /// meet. Adding zero turns -0 into 0.
    /// </summary>
    static Vector3 Rounded(Vector3 v) => Vector3.Round(v * 1000) + Vector3.Zero;

    [Fact]
    public void Seen_from_afar_a_mesh_keeps_its_size_and_colours_with_few_corners()
    {
        var tree = new MeshBuilder()
            .Cylinder(Color.Black, 0.2f, 2, new(0, 1, 0)).Sphere(Color.White, 1, new(0, 2.5f, 0)).Build();
        Assert.Same(tree, tree.SeenAt(500));
        var small = tree.SeenAt(15);
        Assert.InRange(small.Vertices.Length, 20, tree.Vertices.Length / 3);
        Assert.True(Vector3.Distance(tree.Bounds.Size, small.Bounds.Size) < 0.2f);
        Assert.Equal(2, small.Vertices.ToArray().Select(vertex => vertex.Color).Distinct().Count());
        // The mean is rounded to one decimal, so a few faces may be turned: each lowers it by 2 /
        // count.
        Assert.Equal(1, Triangles(small).Average(face => MathF.Sign(Vector3.Dot(Facing(face), face.Item1.Normal))), 1);
    }

    [Theory, InlineData(15), InlineData(30), InlineData(60)]
    public void Seen_from_afar_a_flat_side_stays_flat_and_where_it_is(float pixels)
    {
        var tile = MeshShapes.Box(Vector3.One, 0.09f);
        var small = tile.SeenAt(pixels);
        Assert.Equal(tile.Bounds.Size, small.Bounds.Size);
        // Exactly two triangles may lie wholly in the top: its flat square is neither split up nor
        // drawn into the rounding.
        Assert.Equal(2, Triangles(small).Count(face => Flat(face.Item1) && Flat(face.Item2) && Flat(face.Item3)));

        static bool Flat(MeshVertex corner) => corner.Normal == Vector3.UnitY && corner.Position.Y == 0.5f;
    }

    [Theory, InlineData(0), InlineData(0.3f)]
    public void A_rim_is_a_larger_closed_shape_inside_out(float round)
    {
        var box = MeshShapes.Box(new Vector3(2), round);
        var whole = box.Outlined(0.1f, Color.Black);
        Assert.True(Vector3.Distance(new Vector3(2.2f), whole.Bounds.Size) < 1e-4f);
        // The rim comes after the box's own vertices and indices. To stand alone, its indices have
        // to go down by the number of the box's vertices.
        var rim = new Mesh(whole.Vertices[box.Vertices.Length..].ToArray(),
            [.. whole.Indices[box.Indices.Length..].ToArray().Select(index => (ushort)(index - box.Vertices.Length))]);
        var edges = new Dictionary<(Vector3, Vector3), int>();
        foreach (var (a, b, c) in Triangles(rim))
        {
            // Inside out means that the winding goes against the stored normal.
            Assert.True(Vector3.Dot(Facing((a, b, c)), a.Normal) < 0);
            Count(edges, a, b);
            Count(edges, b, c);
            Count(edges, c, a);
        }
        Assert.DoesNotContain(edges, edge => edge.Value != 0);
    }

    [Fact]
    public void The_foot_of_things_is_dark_and_their_top_keeps_its_colour()
    {
        var tower = MeshShapes.Box(new Vector3(1, 10, 1)).Paint((at, _) => at.X > 0 ? Color.White : Color.Hex(0xFF0000)).Grounded(5);
        foreach (var corner in tower.Vertices)
        {
            var color = Color.FromBytes(corner.Color);
            // Red is full in both paints, so it shows the darkening alone, while green tells the
            // sides apart. This box has corners only at Y = -5 and 5.
            Assert.Equal(corner.Position.Y > 0 ? 1 : 0.62f, color.R, 0.01f);
            Assert.Equal(corner.Position.X > 0, color.G > 0);
        }
    }

    static IEnumerable<(MeshVertex, MeshVertex, MeshVertex)> Triangles(Mesh mesh)
    {
        for (var i = 0; i < mesh.Indices.Length; i += 3)
            yield return (mesh.Vertices[mesh.Indices[i]], mesh.Vertices[mesh.Indices[i + 1]], mesh.Vertices[mesh.Indices[i + 2]]);
    }
}
