using System.Numerics;

namespace Fairground.Engine;

/// <summary>What makes simple shapes look like parts of one world. Each answers a new mesh.</summary>
public static class MeshFinish
{
    static readonly Color ink = Color.Hex(0x2A2347);

    /// <summary>Multiplies the colour of each corner with what is said for its place and the way it faces.</summary>
    public static Mesh Paint(this Mesh mesh, Func<Vector3, Vector3, Color> colorAt)
    {
        var corners = mesh.Vertices.ToArray();
        foreach (ref var corner in corners.AsSpan())
            corner = corner with { Color = (Color.FromBytes(corner.Color) * colorAt(corner.Position, corner.Normal)).ToBytes() };
        return new Mesh(corners, mesh.Indices.ToArray());
    }

    /// <summary>
    /// Little light reaches the foot of things, and what does is a bit blue: they stand on the ground and don't float.
    /// </summary>
    /// <param name="height">From there on they have their full colour.</param>
    /// <param name="light">How much is left at the foot, from 0 to 1.</param>
    public static Mesh Grounded(this Mesh mesh, float height, float light = 0.62f)
    {
        var foot = new Color(light, light, MathF.Min(1, light * 1.12f));
        return mesh.Paint((at, normal) => normal.Y > 0.7f && at.Y < height / 8
            ? Color.White
            : Color.Lerp(foot, Color.White, Easing.At(Ease.OutQuad, Math.Clamp(at.Y / height, 0, 1))));
    }

    /// <summary>
    /// A dark rim, for what moves: the same shape a bit larger and inside out, so that one sees only what sticks out.
    /// </summary>
    public static Mesh Outlined(this Mesh mesh, float width, Color? color = null)
    {
        var count = mesh.Vertices.Length;
        if (2 * count > ushort.MaxValue)
        {
            Log.Error($"A mesh of {count} corners has no room for a rim, which needs as many again: outline its parts.");
            return mesh;
        }
        var outward = Outward(mesh.Vertices);
        var corners = new MeshVertex[2 * count];
        mesh.Vertices.CopyTo(corners);
        for (var i = 0; i < count; i++)
        {
            corners[count + i] = corners[i] with
            {
                Position = corners[i].Position + outward[corners[i].Position] * width,
                Color = (color ?? ink).ToBytes(),
            };
        }
        return new Mesh(corners, [.. mesh.Indices, .. InsideOut(mesh.Indices, count)]);
    }

    // At a hard edge several corners share one place. They have to leave it together, or the rim would burst there.
    static Dictionary<Vector3, Vector3> Outward(ReadOnlySpan<MeshVertex> corners)
    {
        var normals = new Dictionary<Vector3, List<Vector3>>();
        foreach (var corner in corners)
        {
            if (!normals.TryGetValue(corner.Position, out var known))
                normals.Add(corner.Position, known = []);
            if (!known.Exists(normal => Vector3.Dot(normal, corner.Normal) > 0.999f))
                known.Add(corner.Normal);
        }
        return normals.ToDictionary(place => place.Key, place => Mean(place.Value));
    }

    // As far out as each of the surfaces asks for, unless the edge is very sharp.
    static Vector3 Mean(List<Vector3> normals)
    {
        var middle = Vector3.Zero;
        foreach (var normal in normals)
            middle += normal;
        if (middle.LengthSquared() < 0.0001f)
            return normals[0];
        middle = Vector3.Normalize(middle);
        return middle / MathF.Max(Vector3.Dot(middle, normals[0]), 0.5f);
    }

    static ushort[] InsideOut(ReadOnlySpan<ushort> indices, int first)
    {
        var turned = new ushort[indices.Length];
        for (var i = 0; i < turned.Length; i++)
            turned[^(i + 1)] = (ushort)(first + indices[i]);
        return turned;
    }
}
