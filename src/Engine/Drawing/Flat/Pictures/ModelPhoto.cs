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

    /// <summary>What can be seen of a part, for whoever draws it later on another thread.</summary>
    readonly record struct Part(Mesh Mesh, Texture? Texture, PartLook Look);

    readonly record struct PartLook(Matrix4x4 Place, Color Color, float Glow);

    Part[]? parts;
    ulong key;

    /// <summary>
    /// Another one whenever the thing looks different. To be asked for first, on the game's own thread: there models are
    /// built.
    /// </summary>
    public ulong Key
    {
        get
        {
            if (parts is null)
            {
                var shown = make().GetAllBelow<MeshDrawer>().Where(static drawer => drawer is { Enabled: true, Mesh: not null });
                parts = [.. shown.Select(ToPart)];
                key = KeyOf(parts);
            }
            return key;
        }
    }

    public byte[] Draw(int width, int height)
    {
        var film = new PhotoFilm(width, height);
        var corners = Place(parts!);
        film.Draw(corners, isSolid: true);
        film.Draw(corners, isSolid: false);
        return film.Develop();
    }

    static Part ToPart(MeshDrawer drawer)
    {
        var (mesh, surface, place) = (drawer.Mesh!, drawer.Material, drawer.Transform.Matrix);
        return new(
            place.GetDeterminant() < 0 ? mesh.InsideOut : mesh, surface.Texture,
            new(place, surface.Color * drawer.Tint, surface.Look == Look.Unlit ? 1 : surface.Glow));
    }

    ulong KeyOf(Part[] seen)
    {
        var mixed = AppCache.Mix(MemoryMarshal.AsBytes([new Vector4(look, size.X / size.Y)]));
        // Another day has another light.
        foreach (var side in (ReadOnlySpan<Vector3>)[Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY])
            mixed = AppCache.Mix(MemoryMarshal.AsBytes([Light(Color.White, side, toSun, glow: 0)]), mixed);
        foreach (var (mesh, texture, partLook) in seen)
        {
            mixed = AppCache.Mix(MemoryMarshal.AsBytes(mesh.Vertices), mixed);
            mixed = AppCache.Mix(MemoryMarshal.AsBytes(mesh.Indices), mixed);
            mixed = AppCache.Mix(texture is null ? default : texture.Pixels, mixed);
            mixed = AppCache.Mix(MemoryMarshal.AsBytes([partLook]), mixed);
        }
        return mixed;
    }

    // Three corners for each triangle, as the picture has them, from 0 to 1 in both directions.
    PhotoCorner[] Place(Part[] seen)
    {
        var placed = new PhotoCorner[seen.Sum(static part => part.Mesh.IndexCount)];
        var count = 0;
        foreach (var part in seen)
        {
            Place(part, placed.AsSpan(count, part.Mesh.IndexCount));
            count += part.Mesh.IndexCount;
        }
        Frame(placed);
        return placed;
    }

    void Place(in Part part, Span<PhotoCorner> placed)
    {
        var (mesh, texture, (place, color, glow)) = part;
        Matrix4x4.Invert(place, out var inverse);
        var (turned, toCamera) = (Matrix4x4.Transpose(inverse), Quaternion.Conjugate(Angles.FromEuler(look)));
        for (var i = 0; i < placed.Length; i++)
        {
            ref readonly var corner = ref mesh.Vertices[mesh.Indices[i]];
            var normal = Vector3.Normalize(Vector3.TransformNormal(corner.Normal, turned));
            var own = Color.FromBytes(corner.Color) * color;
            if (texture is not null)
                own *= texture.ColorAt(corner.Uv);
            placed[i] = new PhotoCorner(
                Vector3.Transform(Vector3.Transform(corner.Position, place), toCamera),
                Light(own, normal, Vector3.Transform(normal, toCamera), glow));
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
