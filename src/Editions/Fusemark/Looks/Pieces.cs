using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>What several windows of this game are made of.</summary>
static class Pieces
{
    const int NoVideoSeconds = 2;

    /// <summary>What is paid for in gems.</summary>
    public static readonly Color Teal = Color.Hex(0x35BCC8);

    /// <summary>What an advertisement pays for.</summary>
    public static readonly Color Orange = Color.Hex(0xFF9246);

    /// <summary>Of words that explain something.</summary>
    public static BoxLook Bubble => new(UiLook.Current.Deep.Lighter(0.12f), UiLook.Current.Deep)
    {
        Radius = 34,
        Border = 4,
        BorderColor = Color.Hex(0x7B6AE8),
        Shadow = 18,
    };

    /// <summary>A button that says what it costs: the row of its price goes into the place.</summary>
    public static SceneObject PayButton(string name, Color color, out SceneObject place)
    {
        var button = MainButton("").Named(name).Colored(color);
        place = button.Child("Face")!;
        place.ChildAt(0).SetParent(null);
        return button;
    }

    /// <summary>A raised button in another colour.</summary>
    public static SceneObject Colored(this SceneObject button, Color color)
    {
        var look = UiLook.Current.Raised(color);
        button.Get<PressMotion>()!.Awake = look;
        // One that rests stays grey until it wakes up.
        if (button.Get<Button>()!.Interactable)
            button.Get<Box>()!.Look = look;
        return button;
    }

    /// <summary>Something to be proud of, before rays that turn.</summary>
    public static SceneObject Glory(out Image picture, float size = 420)
    {
        var rays = Picture(Things.Rays, size * 1.02f).Named("Rays").With(new Animator { States = Turning }).At(Spot.Middle);
        var thing = Picture(null, size * 0.66f).As(out picture).With(new Animator { States = Swelling }).At(Spot.Middle);
        return new SceneObject("Glory") { rays, thing }.Size(size, size).AtLeast(size * 0.6f, size * 0.6f);
    }

    public static void WarnOfNoVideo() => StaticType.UI.Reaction(Message.ShowWarning, "c_ads_no_video".Translate(), NoVideoSeconds);

    static AnimatorStates Turning =>
        new() { new AnimatorState("Turn").AtStart().Turn(new(0, 0, -360), 30, from: Vector3.Zero, Ease.Linear).Repeats() };

    static AnimatorStates Swelling => new() { new AnimatorState("Swell").AtStart().Scale(1, 0.5f, from: 0.3f, Ease.OutBack) };
}
