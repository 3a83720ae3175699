using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>
/// Looks down on the level, so that it fits into a window of any shape, and takes over the sky of each new one.
/// </summary>
public sealed class BoardCamera : Component
{
    /// <summary>In degrees. Levels place the camera so that this much of the width, or of the height, shows them whole.</summary>
    const float WidthAngle = 17.2f;
    const float HeightAngle = 24;

    const float SkySeconds = 0.6f;

    /// <summary>From where it looks at the middle of a level.</summary>
    public static readonly Vector3 Direction = Vector3.Normalize(new Vector3(0, 2.3f, 1));

    Camera? camera;
    Background former;
    double since = double.NegativeInfinity;

    [NotAuthored]
    public Background Sky { get; private set; }

    protected override void OnWake()
    {
        camera = Get<Camera>()!;
        former = Sky = camera.Background ?? default;
        Transform.Rotation = Angles.Look(-Direction);
    }

    protected override void OnLateUpdate()
    {
        var aspect = Display.Size.X / Display.Size.Y;
        camera!.Angle = Math.Max(HeightAngle, Wide(WidthAngle, 1 / aspect));
        var part = (float)(Time.Now - since) / SkySeconds;
        if (part < 1)
            camera.Background = new Background(Color.Lerp(former.Top, Sky.Top, part), Color.Lerp(former.Bottom, Sky.Bottom, part));
        else if (camera.Background != Sky)
            camera.Background = Sky;
    }

    public void Show(Background sky)
    {
        former = camera!.Background ?? sky;
        Sky = sky;
        since = Time.Now;
    }

    static float Wide(float degrees, float factor) =>
        2 * float.RadiansToDegrees(MathF.Atan(MathF.Tan(float.DegreesToRadians(degrees) / 2) * factor));
}

/// <summary>Brings its level's sky along.</summary>
public sealed class Sky : Component
{
    public Color Top { get; set; }

    public Color Bottom { get; set; }

    protected override void OnStart() => Scenes.First<BoardCamera>()?.Show(new Background(Top, Bottom));
}
