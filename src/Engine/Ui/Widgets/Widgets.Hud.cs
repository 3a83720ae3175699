namespace Fairground.Engine;

partial class Widgets
{
    /// <summary>
    /// A window's parts <see cref="At"/> the edges of the screen, right over the game and without a card. They fade in
    /// and out, and drop into place.
    /// </summary>
    public static SceneObject Hud(params SceneObject?[] parts) => new SceneObject("Hud")
    {
        new CanvasGroup(),
        new Animator { States = HudMotion, IsUnscaled = true },
        Edges(parts),
    }.Filling();

    /// <summary>A stick for a thumb. It pushes two named axes.</summary>
    public static SceneObject Stick(string horizontalAxis, string verticalAxis)
    {
        const float size = 280, knobSize = 130;
        var knob = new SceneObject("Knob") { new Box { Look = new(Look.Active) { Radius = knobSize / 2 } } }
            .At(Spot.Middle).Size(knobSize, knobSize);
        return new SceneObject("Stick")
        {
            new Stick { HorizontalAxis = horizontalAxis, VerticalAxis = verticalAxis, Radius = (size - knobSize) / 2, Knob = knob.Rect },
            new Box { Look = new(Look.Deep.WithAlpha(0.35f)) { Radius = size / 2 }, IsSolid = true },
            knob,
        }.Size(size, size).AtLeast(size, size);
    }

    // What is woken in the middle of a frame moves only from the next one on: it begins out of sight by itself.
    static AnimatorStates HudMotion => new()
    {
        new AnimatorState("Open").AtStart()
            .Fade(1, 0.2f, from: 0)
            .Scale(1, 0.24f, from: 0.94f, Ease.OutBack)
            .Calls(static hud => hud.Get<CanvasGroup>()!.IsFadingOut = false, 0)
            .Calls(static hud => hud.GetAbove<ICardOwner>()?.AnimationOpen()),
        new AnimatorState("Close")
            .Fade(0, 0.12f)
            .Calls(static hud => hud.Get<CanvasGroup>()!.IsFadingOut = true, 0)
            .Calls(static hud => hud.GetAbove<ICardOwner>()?.AnimationClose()),
    };
}
