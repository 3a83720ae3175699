/*
 * Builds the garage page. The arrows, name plate and buy button are made first and handed to one
 * CarSkinSystem, which sits on the column that holds them. A WindowGarage beside them ties it all
 * to Page.Garage.
 */
namespace Fairground.Rookmere;

/// <summary>The car fills the screen: what one can do about it stands below.</summary>
static class GarageScreen
{
    [Template("UI/Parts/Base/Garage")]
    static SceneObject Garage()
    {
        var buy = MainButton("", Icons.Coin).Named("Buy").Size(400, 140).As(out Button button);
        var row = Row(
            MenuScreen.LeftArrow().As(out Button left),
            MenuScreen.Plate("", out var name),
            IconButton(Icons.Arrow).Named("Right").As(out Button right));
        // The button's label is searched for, inactive objects included, since only the Button was
        // taken out above; MainButton must contain one.
        var system = new CarSkinSystem
        {
            LeftButton = left, RightButton = right, BuyButton = button, BuyButtonText = buy.GetBelow<Label>(alsoInactive: true)!, SkinNameText = name,
        };
        return new()
        {
            new WindowGarage { Pages = { Page.Garage }, PageOnClose = Page.Base },
            Hud(
                IconButton(Icons.Close).Named("Close").At(Spot.TopLeft),
                Purse.Counter().At(Spot.TopRight),
                Column(buy, row).Named("Cars").With(system)
                    .With(new TurningSpot { Upright = Spot.Bottom, UprightGap = new(0, 24), Wide = Spot.BottomRight, WideGap = new(60, 24) })),
        };
    }
}
