/*
 * Lays out the garage page and ties its controls to a CarSkinSystem, which does the leafing and
 * buying. The template makes the buttons and labels first, gives them to the system, and then
 * gives the system to the window. The window itself adds one thing: once hidden, it calls the
 * system's ShowChosen.
 */
namespace Fairground.Rookmere;

/// <summary>The cars, of which the real one stands before the camera.</summary>
public sealed class WindowGarage : Window
{
    public CarSkinSystem System { get; set; } = null!;

    protected override void AfterHide(object?[] parameters)
    {
        // The system stands beside the window and not in it, so it has to be told when the page
        // goes.
        base.AfterHide(parameters);
        System.ShowChosen();
    }

    [Template("UI/Parts/Base/Garage")]
    static SceneObject Garage()
    {
        var buy = MainButton("", Icons.Coin).Named("Buy").Size(420, 132).As(out Button purchase).As(out Label price);
        // Has the size of the buy button and the same spot in "Offer", so that either can stand
        // there without moving the layout.
        var owned = Row(Picture(Icons.Check, 64), Caption("garage_owned", 48)).Named("Owned").Size(420, 132);
        var row = Row(
            MenuCards.LeftArrow().As(out Button left),
            MenuCards.Plate("", out var name).Size(420, 96),
            IconButton(Icons.Arrow).Named("Right").As(out Button right));
        var system = new CarSkinSystem
        {
            LeftButton = left,
            RightButton = right,
            BuyButton = purchase,
            BuyButtonText = price,
            SkinNameText = name,
            Owned = owned,
        };
        var window = new SceneObject("Window")
        {
            new WindowGarage { Pages = { Page.Garage }, System = system },
            Hud(
                IconButton(Icons.Back).Named("Close").At(Spot.TopLeft),
                Purse.Of(CommonRecords.Money, digits: 8).At(Spot.TopRight),
                new SceneObject("Offer") { buy.At(Spot.Middle), owned.At(Spot.Middle) }.Size(420, 140)
                    .Stands(upright: (Spot.Bottom, 0, 170), wide: (Spot.BottomRight, 0, 0)),
                row.At(Spot.Bottom, 0, 20)),
        }.Filling();
        // The car stands beside the player's group on all pages of the menu.
        return new SceneObject { system, window }.Filling();
    }
}
