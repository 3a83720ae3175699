using System.Numerics;

namespace Fairground.Engine;

/// <summary>Turns an outline about the upright axis.</summary>
static class Lathe
{
    public static Mesh Turn(Profile profile, int sides)
    {
        var points = profile.Points;
        var vertices = new MeshVertex[points.Count * (sides + 1)];
        for (var side = 0; side <= sides; side++)
        {
            // The last column lies on the first one, exactly: a rounding error would be a hairline gap.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (side % sides) / sides);
            for (var i = 0; i < points.Count; i++)
            {
                var (place, normal) = points[i];
                vertices[side * points.Count + i] = new MeshVertex(
                    new Vector3(place.X * cos, place.Y, place.X * sin),
                    new Vector3(normal.X * cos, normal.Y, normal.X * sin),
                    new Vector2((float)side / sides, (float)i / (points.Count - 1)),
                    uint.MaxValue);
            }
        }
        var indices = new List<ushort>();
        Grid.Connect(vertices, 0, sides + 1, points.Count, indices);
        return new Mesh(vertices, [.. indices]);
    }
}
