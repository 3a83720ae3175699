using System.Numerics;

namespace Fairground.Engine;

/// <summary>Takes triangles in, the nearest covering the others, and makes a picture of them.</summary>
sealed class PhotoFilm(int width, int height)
{
    /// <summary>So many points in each direction make one pixel, which gives smooth edges.</summary>
    const int Fineness = 3;

    readonly int columns = width * Fineness, rows = height * Fineness;
    readonly Vector4[] lights = new Vector4[width * height * Fineness * Fineness];
    readonly float[] nearness = new float[width * height * Fineness * Fineness];

    /// <summary>What one can see through has to come after all that is solid.</summary>
    public void Draw(PhotoCorner[] corners, bool isSolid)
    {
        for (var i = 0; i < corners.Length; i += 3)
        {
            if (corners[i].Light.W >= 1 == isSolid)
                Draw(corners[i], corners[i + 1], corners[i + 2], isSolid);
        }
    }

    /// <summary>Four bytes for each pixel, the first three multiplied with the opacity, the highest row first.</summary>
    public byte[] Develop()
    {
        var pixels = new byte[width * height * 4];
        for (var i = 0; i < width * height; i++)
        {
            var sum = Vector4.Zero;
            for (var point = 0; point < Fineness * Fineness; point++)
            {
                var (x, y) = (i % width * Fineness + point % Fineness, i / width * Fineness + point / Fineness);
                sum += lights[(rows - 1 - y) * columns + x];
            }
            var alpha = sum.W / (Fineness * Fineness);
            // What is half covered is as bright as what covers it.
            var light = alpha > 0 ? Vector4.SquareRoot(Vector4.Clamp(sum / sum.W, Vector4.Zero, Vector4.One)) * alpha : sum;
            for (var part = 0; part < 4; part++)
                pixels[4 * i + part] = (byte)(255 * (part == 3 ? alpha : light[part]) + 0.5f);
        }
        return pixels;
    }

    void Draw(in PhotoCorner a, in PhotoCorner b, in PhotoCorner c, bool isSolid)
    {
        var (first, second, third) = (PointOf(a), PointOf(b), PointOf(c));
        var area = Cross(second - first, third - first);
        // Those that look away lie behind others.
        if (area >= 0)
            return;
        var (min, max) = (Vector2.Min(first, Vector2.Min(second, third)), Vector2.Max(first, Vector2.Max(second, third)));
        for (var y = Math.Max(0, (int)min.Y); y <= Math.Min(rows - 1, (int)max.Y); y++)
        {
            for (var x = Math.Max(0, (int)min.X); x <= Math.Min(columns - 1, (int)max.X); x++)
            {
                var point = new Vector2(x + 0.5f, y + 0.5f);
                var (u, v) = (Cross(third - second, point - second) / area, Cross(first - third, point - third) / area);
                if (u >= 0 && v >= 0 && u + v <= 1)
                {
                    var w = 1 - u - v;
                    var light = u * a.Light + v * b.Light + w * c.Light;
                    Expose(y * columns + x, u * a.Place.Z + v * b.Place.Z + w * c.Place.Z, light, isSolid);
                }
            }
        }
    }

    void Expose(int point, float distance, Vector4 light, bool isSolid)
    {
        if (1 / distance <= nearness[point])
            return;
        if (isSolid)
            nearness[point] = 1 / distance;
        var opacity = isSolid ? 1 : light.W;
        lights[point] = lights[point] * (1 - opacity) + (light with { W = 1 }) * opacity;
    }

    Vector2 PointOf(in PhotoCorner corner) => new(corner.Place.X * columns, corner.Place.Y * rows);

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
