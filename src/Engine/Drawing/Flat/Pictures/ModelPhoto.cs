using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// A solid thing as a picture shows it, in the light of a fair day. It is worked out without the graphics card, on any
/// thread, so that a shop of a hundred things is no burden for a frame.
/// </summary>
sealed class ModelPhoto(Func<SceneObject> make, Vector2 size, Vector3 look)
{
    /// <summary>How much stays free at each side.</summary>
    const float Margin = 0.04f;

    /// <summary>In sizes of the thing: from nearer by, a car would look like a toy before one's nose.</summary>
    const float Distance = 3;

    static readonly Vector3 toSun = Vector3.Normalize(new Vector3(-0.5f, 0.8f, -0.7f));

    /// <summary>From the front, a bit from above and from its left.</summary>
    public static readonly Vector3 UsualLook = new(16, 145, 0);

    PhotoCorner[]? corners;

    /// <summary>Another one whenever the thing looks different.</summary>
    public ulong Key => AppCache.Mix(MemoryMarshal.AsBytes(Corners.AsSpan()));

    // Three for each triangle, placed as the picture has them, from 0 to 1 in both directions.
    PhotoCorner[] Corners => corners ??= Place();

    public byte[] Draw(int width, int height)
    {
        var film = new PhotoFilm(width, height);
        film.Draw(Corners, isSolid: true);
        film.Draw(Corners, isSolid: false);
        return film.Develop();
    }

    PhotoCorner[] Place()
    {
        var found = new List<PhotoCorner>();
        foreach (var drawer in make().GetAllBelow<MeshDrawer>())
        {
            if (drawer is { Enabled: true, Mesh: { } mesh })
                Add(found, drawer, drawer.Transform.Matrix.GetDeterminant() < 0 ? mesh.InsideOut : mesh);
        }
        var placed = found.ToArray();
        Frame(placed);
        return placed;
    }

    void Add(List<PhotoCorner> found, Drawer drawer, Mesh mesh)
    {
        var place = drawer.Transform.Matrix;
        Matrix4x4.Invert(place, out var inverse);
        var (turned, toCamera) = (Matrix4x4.Transpose(inverse), Quaternion.Conjugate(Angles.FromEuler(look)));
        var surface = drawer.Material;
        foreach (var index in mesh.Indices)
        {
            ref readonly var corner = ref mesh.Vertices[index];
            var normal = Vector3.Normalize(Vector3.TransformNormal(corner.Normal, turned));
            var color = Color.FromBytes(corner.Color) * surface.Color * drawer.Tint;
            if (surface.Texture is { } texture)
                color *= texture.ColorAt(corner.Uv);
            found.Add(new PhotoCorner(
                Vector3.Transform(Vector3.Transform(corner.Position, place), toCamera),
                Light(color, normal, Vector3.Transform(normal, toCamera), surface.Look == Look.Unlit ? 1 : surface.Glow)));
        }
    }

    // As the world's own light does it, with the sun where it stands for whoever looks.
    static Vector4 Light(Color color, Vector3 normal, Vector3 seenNormal, float glow)
    {
        var day = Daylight.Fair;
        var ambient = Vector4.Lerp(day.Equator.ToVector(), (normal.Y > 0 ? day.Sky : day.Ground).ToVector(), MathF.Abs(normal.Y));
        var sun = day.Sun.ToVector() * day.SunStrength * MathF.Max(0, Vector3.Dot(seenNormal, toSun));
        var light = Vector4.Lerp(ambient + sun, Vector4.One, glow);
        return new Vector4(color.R * color.R, color.G * color.G, color.B * color.B, 1) * (light with { W = color.A });
    }

    // As large as the picture has room for it.
    void Frame(PhotoCorner[] placed)
    {
        var around = Bounds.Empty;
        foreach (ref readonly var corner in placed.AsSpan())
            around = around.Include(corner.Place);
        var (center, distance) = (around.Center, around.Size.Length() * Distance);
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (ref var corner in placed.AsSpan())
        {
            var seen = corner.Place - center + new Vector3(0, 0, distance);
            corner = corner with { Place = new Vector3(seen.X / seen.Z, seen.Y / seen.Z, seen.Z) };
            var flat = new Vector2(corner.Place.X, corner.Place.Y);
            (min, max) = (Vector2.Min(min, flat), Vector2.Max(max, flat));
        }
        var room = size / size.Y * (1 - 2 * Margin) / Vector2.Max(max - min, new Vector2(1e-6f));
        var scale = MathF.Min(room.X, room.Y) * new Vector2(size.Y / size.X, 1);
        foreach (ref var corner in placed.AsSpan())
        {
            var flat = (new Vector2(corner.Place.X, corner.Place.Y) - (min + max) / 2) * scale + new Vector2(0.5f);
            corner = corner with { Place = new Vector3(flat, corner.Place.Z) };
        }
    }
}

/// <param name="Place">Where it is on the picture, and how far away.</param>
/// <param name="Light">Linear, and how solid it is.</param>
readonly record struct PhotoCorner(Vector3 Place, Vector4 Light);
