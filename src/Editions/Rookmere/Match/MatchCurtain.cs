namespace Fairground.Rookmere;

/// <summary>A chase down the street, between two places.</summary>
static class MatchCurtain
{
    public static SceneObject Make() => new SceneObject("Curtain")
    {
        new Canvas { Order = CanvasOrder.Curtain },
        new CanvasGroup(),
        Background(),
        new SceneObject("Street") { new StreetView() }.Filling(),
        Chase().At(Spot.Bottom, 0, 26),
        Caption("", 150).As(out Label place).Size(1040, 220).Stands(upright: (Spot.Middle, 0, 160), wide: (Spot.Top, 0, 60)),
        new LoadingCurtainComponent { Place = Theme.AsLogo(place) },
    }.Filling();

    static SceneObject Chase()
    {
        var runners = Postcards.Runners.Select(static runner => Picture(runner, 190));
        return Row([Picture(Postcards.Car, 300), .. runners]).Spaced(30).Gathered(Spot.Bottom);
    }
}
