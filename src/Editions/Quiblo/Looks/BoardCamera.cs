using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>
/// Looks down on the level, so that it fits into a window of any shape, comes nearer while it is played, and takes over
/// the sky of each new one.
/// </summary>
public sealed class BoardCamera : BehaviourBase, ISubscriber
{
    /// <summary>
    /// How much of the height it sees, in degrees, and how far from the middle it has the level, so that there is room for
    /// what stands beside it: so many degrees below, and such a part of the window's width to the left, or below 0 to the right.
    /// </summary>
    readonly record struct View(float Height, float Below = 0, float Left = 0);

    /// <summary>In degrees. Levels place the camera so that this much of the width shows them whole.</summary>
    const float WidthAngle = 17.2f;

    static readonly View played = new(22);

    // The menu has the game's name above an upright level, or to its left, and buttons below it.
    static readonly View menu = new(34, Below: 2.5f);
    static readonly View wideMenu = new(27, Below: -2, Left: -0.16f);

    // Below any other card it steps back, so that no part of the level looks out at its edges.
    static readonly View card = new(60);

    // The card of the result leaves the finished picture free.
    static readonly View result = new(34, Below: -6);
    static readonly View wideResult = new(27, Left: 0.22f);

    const float SkySeconds = 0.6f;
    const float Haste = 6;

    /// <summary>How much more a new level shows of its surroundings, before it comes near.</summary>
    const float FarView = 0.3f;

    /// <summary>From where it looks at the middle of a level.</summary>
    public static readonly Vector3 Direction = Vector3.Normalize(new Vector3(0, 2.3f, 1));

    Camera camera = null!;
    Page page;
    View view = new(float.NaN, float.NaN, float.NaN);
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
            page = parameters.Get<Page>();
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
        var wanted = page switch
        {
            Page.GameMode => played,
            Page.Result => isWide ? wideResult : result,
            Page.None or Page.LoadingScreen or Page.PrivacyPolicy or Page.Base => isWide ? wideMenu : menu,
            _ => card,
        };
        view = new(Glide(view.Height, wanted.Height), Glide(view.Below, wanted.Below), Glide(view.Left, wanted.Left));
        far = Glide(far, 0);
        var room = aspect * (1 - 2 * MathF.Abs(view.Left));
        camera.Angle = Math.Max(view.Height, Camera.Widen(WidthAngle, 1 / room)) * (1 + far * FarView);
        Transform.Rotation = Angles.Look(-Direction) * Angles.FromEuler(-view.Below, 0, 0);
        // It steps aside and doesn't turn, or the level would look askew.
        var place = Transform.Position with { X = 0 };
        var width = 2 * aspect * MathF.Tan(float.DegreesToRadians(camera.Angle) / 2) * place.Length();
        Transform.Position = place with { X = -view.Left * width };
    }

    // The last hair's breadth would be drawn anew for seconds.
    static float Glide(float from, float to) => float.IsNaN(from) ? to : Easing.Towards(from, to, Haste, near: 0.01f);
}
