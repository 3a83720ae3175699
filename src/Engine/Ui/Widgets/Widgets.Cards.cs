namespace Fairground.Engine;

partial class Widgets
{
    /// <summary>
    /// A window's panel, at least that large, with its parts in a column. It covers the game, opens and closes in a
    /// moment, and becomes smaller on a screen that has no room for it. A width of -1 leaves that to the parts.
    /// </summary>
    public static SceneObject Card(float width, float height, params SceneObject?[] parts)
    {
        var panel = Panel(parts).AtLeast(width, height).Grows(0, 0).Spread();
        panel.Get<LayoutElement>()!.Preferred = new(width, -1);
        // What comes first stands beside the close button.
        if (width > 0 && panel.Child("Close") is not null)
            panel.ChildAt(0).AtMost(width - 2 * CloseButtonReach, -1);
        return new SceneObject("Card")
        {
            new CanvasGroup(),
            new Animator { States = CardMotion.States, IsUnscaled = true },
            new CardSounds { Opening = Look.Opening, Closing = Look.Closing },
            Dim(),
            new SceneObject("Frame") { new SafeArea(), new FitLayout { Padding = Look.Margin }, new CanvasGroup(), panel },
        }.Filling();
    }

    /// <summary>A light ground for things that belong together, in a column.</summary>
    public static SceneObject Panel(params SceneObject?[] parts) =>
        On(Look.Panel, Column(parts).Named("Panel").With(new Box { Look = Look.Panel.Box! }))
            .Padded(new(48, 44, 48, 48 + Look.Panel.Box!.Lip));

    /// <summary>A place within a panel: a row of a list, or one thing among others.</summary>
    public static SceneObject Slot(params SceneObject?[] parts) =>
        On(Look.Slot, Row(parts).Named("Slot").With(new Box { Look = Look.Slot.Box! })).Padded(new(24, 16)).Grows(1, 0);

    /// <summary>For rows that come to a panel later: they are written as it wants.</summary>
    public static SceneObject OnPanel(this SceneObject row) => On(Look.Panel, row);

    /// <summary>Darkens what lies behind, and keeps the pointer from it.</summary>
    public static SceneObject Dim() => new SceneObject("Dim")
    {
        new Plain { Top = Look.Shade, Bottom = Look.Shade.WithAlpha(1.25f * Look.Shade.A), IsSolid = true },
    }.Filling();

    /// <summary>The game's sky, with something in it. What lies behind is out of sight, and out of reach.</summary>
    public static SceneObject Background() => new SceneObject("Background")
    {
        new Plain { Top = Look.Top, Bottom = Look.Bottom, IsSolid = true },
        new Specks(),
    }.Filling();
}
