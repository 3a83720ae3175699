namespace Fairground.Quiblo;

/// <summary>The windows that lie right over the level: the menu and the play.</summary>
static class Screens
{
    [Template("UI/Parts/Base/Main")]
    static SceneObject Main()
    {
        var arrival = Theme.Arrival;
        var screen = Screen(
            Row(
                IconButton(Icons.Settings).Opens(Page.Settings),
                Spacer().Grows(1, 0),
                IconButton(Icons.Film, "main_no_ads").As(out Button noAds)),
            Caption(Theme.Name, 210),
            Caption("", 64).As(out Label level),
            Spacer(),
            Row(
                IconButton(Icons.Levels, "main_levels").Opens(Page.Levels),
                MainButton("main_play", Icons.Play).With(new Painted()).Size(420, 168).Opens(Page.GameMode),
                IconButton(Icons.Palette, "main_skins").As(out Button skins)));
        return new()
        {
            new WindowMain { TextLevel = level, BtnSelect = skins, BtnNoAdds = noAds, Animator = arrival, AlignToScreenSize = true, EnableEsc = false },
            arrival,
            screen,
        };
    }

    [Template("UI/Parts/Base/GameMode")]
    static SceneObject Play()
    {
        var arrival = Theme.Arrival;
        var parts = Edges(
            IconButton(Icons.Back).As(out Button back).At(Spot.TopLeft),
            Place(-320).As(out RectTransform start),
            Place(40).As(out RectTransform target),
            Button("play_skip", Icons.Film).As(out Button skip).At(Spot.Bottom, 0, -320));
        return new()
        {
            new WindowGameModeQuiblo
            {
                Pages = { Page.GameMode },
                CloseWindowButton = back,
                ButtonSkip = skip,
                StartPosition = start,
                TargetPosition = target,
                Animator = arrival,
                AlignToScreenSize = true,
            },
            arrival,
            parts,
        };
    }

    static SceneObject Place(float height) => new SceneObject("Place").At(Spot.Bottom, 0, height);

    static SceneObject Opens(this SceneObject button, Page page) => button.With(new UIButtonSetPage { Page = page });
}
