namespace Fairground.Tarnvey;

/// <summary>Grains, ripples and small stones for a few metres of sand, whose edges fit each other.</summary>
static class SandTexture
{
    /// <summary>So many metres it covers before it repeats.</summary>
    public const float Metres = 4;

    const int Size = 256;

    public static readonly Texture Fine = Draw();

    static Texture Draw()
    {
        var sand = new Texture(Size, Size);
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
            {
                var light = LightAt(x, y);
                // Shade on sand is warmer than the sand.
                BitConverter.TryWriteBytes(
                    sand.Pixels[((y * Size + x) * 4)..], new Color(light, light * light, light * light * light).ToBytes());
            }
        }
        return sand;
    }

    static float LightAt(int x, int y)
    {
        var (across, along) = (x * MathF.Tau / Size, y * MathF.Tau / Size);
        var ripple = MathF.Sin(7 * along + 1.2f * MathF.Sin(2 * across) + 0.7f * MathF.Sin(3 * across + along));
        var grain = 0.6f * Noise(x, y, 1) + 0.9f * Noise(x, y, 4) + 0.7f * Noise(x, y, 16);
        return 0.965f + 0.012f * ripple + 0.03f * (grain - 1.1f);
    }

    /// <summary>From 0 to 1, the same over about so many pixels, which have to divide the size.</summary>
    static float Noise(int x, int y, int pixels)
    {
        var (left, low) = (x / pixels, y / pixels);
        var (right, up) = ((float)(x % pixels) / pixels, (float)(y % pixels) / pixels);
        return float.Lerp(
            float.Lerp(At(left, low), At(left + 1, low), right), float.Lerp(At(left, low + 1), At(left + 1, low + 1), right), up);

        float At(int i, int j) => new TownSquare(i % (Size / pixels), j % (Size / pixels)).Dice(pixels);
    }
}
