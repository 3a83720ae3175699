/*
 * Builds the page that lies over a played level and hands its parts to WindowGameModeQuiblo, which
 * shows, hides and moves them.
 */
namespace Fairground.Quiblo;

static class HudCards
{
    [Template("UI/Parts/Base/GameMode")]
    static SceneObject Play()
    {
        // Has to come before the window, as it fills the out variables used there. Both places and
        // the skip button share one parent because the window copies local positions between them:
        // from -320 to 40 the button rises by 360.
        var hud = Hud(
            IconButton(Icons.Back).As(out Button back).At(Spot.TopLeft),
            new SceneObject("Hint")
            {
                Caption("play_hint", 52).Size(900, 80).At(Spot.Top),
                Picture(Icons.Arrow, 90).As(out RectTransform arrow).At(Spot.Bottom),
            }.Size(900, 170).As(out RectTransform hint).At(Spot.Bottom, 0, 175),
            // In a wide window a high level reaches down to the edge.
            new SceneObject("Offer")
            {
                Place(-320).As(out RectTransform start),
                Place(40).As(out RectTransform target),
                Button("play_skip", Icons.Film).Size(460, 128).As(out Button skip).At(Spot.Bottom, 0, -320),
            }.Size(460, 0).Stands(upright: Spot.Bottom, wide: Spot.BottomRight));
        return new()
        {
            new WindowGameModeQuiblo
            {
                Pages = { Page.GameMode },
                CloseWindowButton = back,
                ButtonSkip = skip,
                Hint = hint.Object,
                HintArrow = arrow,
                StartPosition = start,
                TargetPosition = target,
            },
            hud,
        };
    }

    /// <summary>
    /// Shows nothing; only its position is read.
    /// </summary>
    static SceneObject Place(float height) => new SceneObject("Place").At(Spot.Bottom, 0, height);
}
