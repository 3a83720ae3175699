using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>
/// Looks down on the level, so that it fits into a window of any shape, comes nearer while it is played, and takes over
/// the sky of each new one.
/// </summary>
public sealed class BoardCamera : BehaviourBase, ISubscriber
{
    /// <summary>In degrees. Levels place the camera so that this much of the width, or of the height, shows them whole.</summary>
    const float WidthAngle = 17.2f;
    const float WideHeightAngle = 27;
    const float PlayedHeightAngle = 22;

    /// <summary>Leaves room for the name of the game above the tallest levels.</summary>
    const float UprightHeightAngle = 34;

    /// <summary>
    /// In degrees: an upright window has its name above the level, which moves down a little; a wide one has only the
    /// buttons below it.
    /// </summary>
    const float UprightTilt = 2.5f;
    const float WideTilt = -2;

    const float SkySeconds = 0.6f;
    const float Haste = 6;

    /// <summary>How much more a new level shows of its surroundings, before it comes near.</summary>
    const float FarView = 0.3f;

    /// <summary>From where it looks at the middle of a level.</summary>
    public static readonly Vector3 Direction = Vector3.Normalize(new Vector3(0, 2.3f, 1));

    Camera camera = null!;
    bool isPlayed;
    float angle = float.NaN;
    float tilt = float.NaN;
    float far = 1;
    Background former;
    Background sky;
    double since = double.NegativeInfinity;

    /// <summary>The colours of the level that it shows.</summary>
    public Mood Mood { get; private set; } = Mood.Of(0);

    public string Description { get; set; } = "";

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage)
            isPlayed = parameters.Get<Page>() == Page.GameMode;
    }

    protected override void OnWake()
    {
        camera = Get<Camera>()!;
        former = sky = Mood.Sky;
        camera.Background = sky;
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    protected override void OnLateUpdate()
    {
        Aim(Display.Size.X / Display.Size.Y);
        var part = (float)(Time.Now - since) / SkySeconds;
        if (part < 1)
            camera.Background = new Background(Color.Lerp(former.Top, sky.Top, part), Color.Lerp(former.Bottom, sky.Bottom, part));
        else if (camera.Background != sky)
            camera.Background = sky;
    }

    public void Show(Mood mood)
    {
        Mood = mood;
        former = camera.Background ?? mood.Sky;
        sky = mood.Sky;
        since = Time.Now;
        far = 1;
        // Its first picture comes before the next late update.
        Aim(Display.Size.X / Display.Size.Y);
    }

    void Aim(float aspect)
    {
        var isWide = aspect > 1;
        tilt = Glide(tilt, isPlayed ? 0 : isWide ? WideTilt : UprightTilt);
        angle = Glide(angle, isPlayed ? PlayedHeightAngle : isWide ? WideHeightAngle : UprightHeightAngle);
        far = Glide(far, 0);
        camera.Angle = Math.Max(angle, Wide(WidthAngle, 1 / aspect)) * (1 + far * FarView);
        Transform.Rotation = Angles.Look(-Direction) * Angles.FromEuler(-tilt, 0, 0);
    }

    // The last hair's breadth would be drawn anew for seconds.
    static float Glide(float from, float to) => float.IsNaN(from) ? to : Easing.Towards(from, to, Haste, near: 0.01f);

    static float Wide(float degrees, float factor) =>
        2 * float.RadiansToDegrees(MathF.Atan(MathF.Tan(float.DegreesToRadians(degrees) / 2) * factor));
}
