/*
 * Puts together the main menu and the page that offers to remove ads. Menu first makes the parts
 * that the window must know, then the window itself, then the hud that places them on the screen.
 * What newcomers don't see yet sits in inactive holders, which the window's disablers switch on as
 * the player's level rises.
 */
namespace Fairground.Rovanta;

static class MenuCards
{
    /// <summary>Newcomers drive first. Levels are counted from 0.</summary>
    const int GarageComesAfter = 1;

    [Template("UI/Parts/Base/Main")]
    static SceneObject Menu()
    {
        var road = new SceneObject("Road")
        {
            new DriveArea(),
            new Plain { Top = Color.Clear, Bottom = Color.Clear, IsSolid = true },
        }.Filling();
        // At level 0 the holder keeps its inactive start, at level 1 its LevelDisabler sets it
        // inactive, and from level 2 on it is shown.
        var garage = Later(IconButton(Icons.Cart, "menu_garage").As(out Button toGarage), Spot.BottomLeft);
        var noAds = IconButton(Icons.Film, "menu_no_ads").Opens(Page.NoAds).As(out Button offer);
        var noAdsLater = Later(noAds, Spot.BottomRight);
        var name = Caption("", 150).In(Theme.Gold).As(out Label title);
        title.Text = "ROVANTA";
        // Has no size because only its place counts: the coins of the fare start from here.
        var bill = new SceneObject("Bill").Size(0, 0).Stands(upright: (Spot.Bottom, 0, 380), wide: (Spot.Right, 300, 0));
        var fare = new FlyingFare { From = bill.Rect! };
        var worth = Row(Picture(Icons.Coin, 68), Caption("", 56).In(Theme.Gold).As(out Label reward)).Spaced(10);
        var hint = Column(Caption("menu_hold", 68), Caption("menu_let_go", 44).Named("Brake")).Named("Hint").Spaced(0)
            .With(new Box { Look = Theme.RoadSign, IsSolid = false }).Padded(new(44, 14, 44, 20));
        var window = new WindowMainMenuRovanta
        {
            Fare = fare,
            HintForNewcomers = hint.Child("Brake"),
            EventTrigger = road.Get<DriveArea>()!,
            ToGarageButton = toGarage,
            Reward = reward,
            ButtonAds = noAds,
            Disablers =
            {
                new LevelDisabler { Level = GarageComesAfter, Objects = [garage] },
                new LevelDisabler { Level = Breaks.LevelsWithoutAds, Objects = [noAdsLater] },
            },
            HideOnStart = false,
            EnableEsc = false,
        };
        // Building the hud also fills toSettings and stage through their out parameters, so the
        // window can get these two only afterwards and not in its initializer.
        var hud = Hud(
            Purse.Of(CommonRecords.Money).With(fare).At(Spot.TopLeft),
            bill,
            IconButton(Icons.Settings).As(out Button toSettings).At(Spot.TopRight),
            Column(name, Row(Caption("", 56).As(out Label stage), worth).Spaced(40)).Spaced(0)
                .Stands(upright: (Spot.Top, 0, 150), wide: (Spot.Top, 0, 0)),
            hint.Stands(upright: (Spot.Bottom, 0, 240), wide: (Spot.Bottom, 0, 0), wideSize: 0.8f),
            garage,
            noAdsLater);
        (window.ToSettingsButton, window.Stage) = (toSettings, stage);
        window.ButtonControls.AddRange([toGarage, toSettings, offer]);
        return new() { window, road, hud };
    }

    [Template("UI/Parts/Common/NoAds")]
    static SceneObject NoAds() => OfferCards.NoAds(Records.RemoveAds);

    /// <summary>
    /// The level switches the holder, while a purchase switches the button inside it. With two
    /// objects neither overrules the other: the offer for ads is seen only while both are active.
    /// </summary>
    static SceneObject Later(SceneObject button, Spot spot)
    {
        var place = new SceneObject("Later") { button.At(Spot.Middle) }.Size(220, 152).At(spot);
        place.Active = false;
        return place;
    }
}
