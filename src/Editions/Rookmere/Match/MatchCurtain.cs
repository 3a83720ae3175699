namespace Fairground.Rookmere;

/// <summary>A street that the game plays in, between two places.</summary>
static class MatchCurtain
{
    /// <summary>Enough for the widest window.</summary>
    const float Width = 5200;

    const int Blocks = 2, Dashes = 30;

    /// <summary>Of a house, for each of its units.</summary>
    const float Scale = 33;

    public static SceneObject Make() => new SceneObject("Curtain")
    {
        new Canvas { Order = CanvasOrder.Curtain },
        new CanvasGroup(),
        Background(),
        Houses(0.38f).At(Spot.Bottom, 190, 250),
        Houses(1).At(Spot.Bottom, 0, 150),
        Strip(0xEEE4D2, 0xE8DCC6, 54).At(Spot.Bottom, 0, 118),
        Strip(0xA89C94, 0xC9BBA4, 12).At(Spot.Bottom, 0, 112),
        Strip(0x6E76A0, 0x565D86, 112).At(Spot.Bottom),
        Row([.. Enumerable.Range(0, Dashes).Select(static _ => Strip(0xFFF6DF, 0xFFF6DF, 10, 90))]).Spaced(80).At(Spot.Bottom, 0, 34),
        Chase().At(Spot.Bottom, 0, 26),
        Caption("", 150).As(out Label place).Size(1040, 220).Stands(upright: (Spot.Middle, 0, 160), wide: (Spot.Top, 0, 60)),
        new LoadingCurtainComponent { Place = Theme.AsLogo(place) },
    }.Filling();

    static SceneObject Houses(float solidity)
    {
        var row = Row().Spaced(6).Gathered(Spot.Bottom);
        for (var i = 0; i < Blocks * Postcards.Houses.Length; i++)
        {
            var house = Postcards.Houses[i % Postcards.Houses.Length];
            row.Add(Of(new Image { Picture = house, Tint = Color.White.WithAlpha(solidity) }, house.Size.X * Scale, house.Size.Y * Scale));
        }
        return row;
    }

    static SceneObject Chase()
    {
        var runners = Postcards.Runners.Select(static runner => Picture(runner, 190));
        return Row([Picture(Postcards.Car, 300), .. runners]).Spaced(30).Gathered(Spot.Bottom);
    }

    static SceneObject Strip(uint top, uint bottom, float height, float width = Width) =>
        Of(new Plain { Top = Color.Hex(top), Bottom = Color.Hex(bottom) }, width, height);

    static SceneObject Of(Element look, float width, float height) =>
        new SceneObject(look.GetType().Name) { look }.Size(width, height).AtLeast(width, height);
}
