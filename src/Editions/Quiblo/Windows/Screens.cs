/*
 * Builds the menu and the play page, both laid along the edges of the screen so that the level
 * stays visible between them. Buttons that merely change the page do it themselves through Opens,
 * while the others are caught and given to the window component. Each method puts the window, the
 * arrival animation and the laid-out parts into one object.
 */
namespace Fairground.Quiblo;

/// <summary>The windows that lie right over the level: the menu and the play.</summary>
static class Screens
{
    [Template("UI/Parts/Base/Main")]
    static SceneObject Main()
    {
        // Kept in a local because the window's Animator and the child added below must be the same
        // object.
        var arrival = Theme.Arrival;
        var screen = Edges(
            IconButton(Icons.Settings).Opens(Page.Settings).At(Spot.TopLeft),
            IconButton(Icons.Film, "main_no_ads").Size(250, 152).As(out Button noAds).At(Spot.TopRight),
            Column(Caption("", 210).As(out Label name), Caption("", 64).As(out Label level))
                .With(new TurningSpot { Upright = Spot.Top, UprightGap = 150, Wide = Spot.Left, WideSize = 0.7f }),
            Row(
                IconButton(Icons.Levels, "main_levels").Opens(Page.Levels),
                MainButton("main_play", Icons.Play).With(new Painted()).With(new EnterKey()).Size(420, 168).Opens(Page.GameMode),
                IconButton(Icons.Palette, "main_skins").As(out Button skins)).At(Spot.Bottom));
        name.Text = Theme.Name;
        return new SceneObject
        {
            new WindowMain
            {
                TextLevel = level,
                BtnSelect = skins,
                BtnNoAdds = noAds,
                Animator = arrival,
                HideOnStart = false,
                AlignToScreenSize = true,
                EnableEsc = false,
            },
            arrival,
            screen,
        }.Filling();
    }

    [Template("UI/Parts/Base/GameMode")]
    static SceneObject Play()
    {
        var arrival = Theme.Arrival;
        // The skip button and the start place share the height -320, and the target lies 360 above
        // them at 40. Whoever moves the button has to move the start place with it, or the two no
        // longer agree.
        var parts = Edges(
            IconButton(Icons.Back).As(out Button back).At(Spot.TopLeft),
            Caption("play_hint", 52).Size(900, 80).As(out Label hint).At(Spot.Bottom, 0, 260),
            Place(-320).As(out RectTransform start),
            Place(40).As(out RectTransform target),
            Button("play_skip", Icons.Film).Size(460, 128).As(out Button skip).At(Spot.Bottom, 0, -320));
        return new()
        {
            new WindowGameModeQuiblo
            {
                Pages = { Page.GameMode },
                CloseWindowButton = back,
                ButtonSkip = skip,
                Hint = hint.Object,
                StartPosition = start,
                TargetPosition = target,
                Animator = arrival,
                AlignToScreenSize = true,
            },
            arrival,
            parts,
        };
    }

    /// <summary>
    /// An empty object that draws nothing; its rect merely marks a height above the bottom for the
    /// window.
    /// </summary>
    static SceneObject Place(float height) => new SceneObject("Place").At(Spot.Bottom, 0, height);

    /// <summary>
    /// Returns the button, so that placing and sizing can go on in the same chain.
    /// </summary>
    static SceneObject Opens(this SceneObject button, Page page) => button.With(new UIButtonSetPage { Page = page });
}
