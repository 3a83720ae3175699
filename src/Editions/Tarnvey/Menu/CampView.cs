using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// Finds the place from which the player's marksman stands free between the cards of the present page, and goes there gently.
/// </summary>
public sealed class CampView : BehaviourBase, ISubscriber
{
    const float Haste = 6;

    /// <param name="Away">How far from him, in metres.</param>
    /// <param name="Right">How far to the right of him, so that he stands on the left.</param>
    /// <param name="Down">In degrees.</param>
    /// <param name="Lens">From top to bottom, in degrees.</param>
    readonly record struct View(float Away, float Right, float Up, float Down, float Lens);

    static readonly View
        wide = new(4.7f, 0.64f, 1.75f, 6.4f, 38), nearer = new(4.2f, 0.2f, 1.7f, 7, 38), upright = new(5.4f, 0, 1.9f, 21, 62),
        uprightBesideCard = new(5.4f, -0.9f, 1.9f, 22.9f, 73);

    const float Front = 90, Back = 240;

    /// <summary>Whoever comes near wants to see his face: how far up one looks for each degree by which the lens is narrower.</summary>
    const float Lift = 0.35f;

    View present;
    float? way;
    Vector2 seen;
    Page page = Page.Base;

    [NotAuthored]
    public string Description { get => $"[CampView] {Name}"; set => Object.Name = value; }

    View Wanted => (Canvas.IsWide, page) switch
    {
        (true, Page.Equipment) => nearer,
        (true, _) => wide,
        (false, Page.Login) => upright,
        _ => uprightBesideCard,
    };

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage && parameters.Get<Page>() is var next && (next == Page.Login || CampParts.Pages.Contains(next)))
            page = next;
    }

    /// <summary>Lets one see what he has on his back, or his face again.</summary>
    public void Turn(bool toBack) => way = toBack ? Back : Front;

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        page = UI?.CurrentPage ?? Page.Base;
        Take(Wanted);
    }

    protected override void OnUpdate()
    {
        Turn();
        Tilt();
        if (present == Wanted)
            return;
        // Nobody watches a window while it changes its shape.
        if (seen != Display.Size)
            Take(Wanted);
        else
            Take(Between(present, Wanted));
    }

    // Until he is there, or a hand takes over.
    void Turn()
    {
        if (way is not { } goal || GetAbove<CameraInBase>() is not { } rig)
            return;
        var left = MathF.IEEERemainder(goal - rig.Transform.LocalEulerAngles.Y, 360);
        rig.Transform.Turn(new(0, left - Easing.Towards(left, 0, Haste, near: 0.1f), 0));
        if (MathF.Abs(left) < 0.1f || Input.IsDown(Key.MouseLeft))
            way = null;
    }

    static View Between(View from, View to) => new(
        Easing.Towards(from.Away, to.Away, Haste), Easing.Towards(from.Right, to.Right, Haste), Easing.Towards(from.Up, to.Up, Haste),
        Easing.Towards(from.Down, to.Down, Haste, near: 0.01f), Easing.Towards(from.Lens, to.Lens, Haste, near: 0.01f));

    void Take(View view)
    {
        (present, seen) = (view, Display.Size);
        Transform.LocalPosition = new(view.Right, view.Up, -view.Away);
        if (GetAbove<CameraInBase>() is { } rig)
            rig.Zoom = new(view.Lens * 0.7f, view.Lens, view.Lens * 1.1f);
        Tilt();
    }

    void Tilt()
    {
        var nearer = present.Lens - (GetAbove<CameraInBase>()?.Zoom.Current ?? present.Lens);
        Transform.LocalEulerAngles = new(present.Down - Lift * nearer, 0, 0);
    }
}
