/*
 * Builds the main menu and the card that offers to remove ads. The menu's controls are made first
 * and caught in out variables, because the window component that is created after them needs
 * references to some of them.
 */
namespace Fairground.Quiblo;

static class MenuCards
{
    [Template("UI/Parts/Base/Main")]
    static SceneObject Menu()
    {
        var hud = Hud(
            IconButton(Icons.Settings).Opens(Page.Settings).At(Spot.TopLeft),
            IconButton(Icons.Check).Named("Finish").As(out Button finish).At(Spot.TopLeft, 0, 200),
            IconButton(Icons.Film, "main_no_ads").Size(250, 152).As(out Button noAds).At(Spot.TopRight),
            Column(Caption("", 210).As(out Label name), Caption("", 64).As(out Label level))
                .Stands(upright: (Spot.Top, 0, 150), wide: (Spot.Middle, -385, 80), wideSize: 0.7f),
            Row(
                IconButton(Icons.Levels, "main_levels").Opens(Page.Levels),
                MainButton("main_play", Icons.Play).With(new PaintedButton()).With(new EnterKey()).Size(420, 168).LeadsTo(Page.GameMode),
                IconButton(Icons.Heart, "main_skins").As(out Button skins)).At(Spot.Bottom));
        // Set only now, as the caption starts out empty; the text carries a colour tag around each
        // letter.
        name.Text = Theme.Name;
        return new()
        {
            new WindowMain
            {
                // These buttons were given no page to open above, unlike Settings, Levels and
                // Play, so the window receives them.
                TextLevel = level,
                BtnSelect = skins,
                BtnNoAdds = noAds,
                ButtonCheat = finish,
                HideOnStart = false,
                EnableEsc = false,
            },
            hud,
        };
    }

    [Template("UI/Parts/Common/NoAds")]
    static SceneObject NoAds()
    {
        // The shared offer is adapted by name: its button must stay called Buy to be found.
        var offer = OfferCards.NoAds(Records.RemoveAds);
        offer.Descendant("Buy")!.With(new PaintedButton());
        return offer;
    }
}
