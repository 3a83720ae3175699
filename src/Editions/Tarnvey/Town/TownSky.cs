namespace Fairground.Tarnvey;

/// <summary>
/// Hangs beside a camera and paints its background. The sky has its colours by height, of which a camera sees only a part:
/// a small one through a glass.
/// </summary>
public sealed class TownSky : Component
{
    static readonly (float Height, Color Color)[] steps =
    [
        (-90, Color.Hex(0xF4D6A6)), (0, Color.Hex(0xFBE6C6)), (9, Color.Hex(0xD8E6E4)), (26, Color.Hex(0x84C3E8)),
        (60, Color.Hex(0x3F97DA)), (90, Color.Hex(0x2F7FC8)),
    ];

    Camera? camera;

    protected override void OnWake() => camera = Get<Camera>();

    protected override void OnLateUpdate()
    {
        if (camera is { IsRunning: true })
            camera.Background = Seen(MathF.Asin(Math.Clamp(camera.Transform.Forward.Y, -1, 1)) * 180 / MathF.PI, camera.Angle);
    }

    /// <param name="height">Of the middle of the picture, in degrees above the horizon.</param>
    static Background Seen(float height, float angle)
    {
        var (top, bottom) = (height + angle / 2, height - angle / 2);
        if (bottom >= 0 || top <= 0)
            return new(ColorAt(top), ColorAt(bottom));
        // Only the upper part is sky. The blend from edge to edge has to be right where it ends.
        var below = -bottom / angle;
        var (high, low) = (ColorAt(top).ToVector(), ColorAt(0).ToVector());
        return new(ColorAt(top), Color.FromVector((low - high * below) / (1 - below)) with { A = 1 });
    }

    static Color ColorAt(float height)
    {
        var next = 1;
        while (next < steps.Length - 1 && height > steps[next].Height)
            next++;
        var (from, to) = (steps[next - 1], steps[next]);
        return Color.Lerp(from.Color, to.Color, Math.Clamp((height - from.Height) / (to.Height - from.Height), 0, 1));
    }
}
