/*
 * Builds the street picture in two places: on the curtain between maps and on the opening loading
 * screen. Both call Street, which lays out background, houses, chase and title, so a change there
 * shows in both. They differ in the title: the opening has the game's name, while the curtain's
 * label starts empty and is handed to LoadingCurtainComponent.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Somebody has the money, and the whole street is after him: the first that a player sees, and what falls between two places.
/// </summary>
static class MatchCurtain
{
    public static SceneObject Make()
    {
        var street = Street("", out var place);
        return new SceneObject("Curtain")
        {
            new Canvas { Order = CanvasOrder.Curtain }, new CanvasGroup(), new LoadingCurtainComponent { Place = place }, street,
        }.Filling();
    }

    /// <summary>The same street, so that nobody sees the one follow the other.</summary>
    [Template("UI/Parts/Loading/LoadingScreen")]
    static SceneObject Opening()
    {
        var page = LoadingCards.Of(new WindowLoadingScreen()).As(out Label name);
        // The street brings its own title, so the page's label is taken off; otherwise there would
        // be two.
        name.Object.SetParent(null);
        page.Descendant("Progress")!.Stands(upright: (Spot.Middle, 0, 60), wide: (Spot.Top, 0, 290));
        var back = page.Descendant("Background")!;
        back.Add(Street(Theme.Title, out _));
        back.Add(new SceneObject("Sky") { new CanvasGroup(), new Unveiling(), Background() }.Filling());
        return page;
    }

    /// <summary>
    /// Hands out the title's label, so that the caller can keep it and change its text later.
    /// </summary>
    static SceneObject Street(string name, out Label place)
    {
        var title = Caption("", 150).As(out place).Size(1040, 220).Stands(upright: (Spot.Middle, 0, 190), wide: (Spot.Top, 0, 60));
        place.Text = name;
        Theme.AsLogo(place);
        var houses = new SceneObject("Houses") { new StreetView() }.Filling();
        return new SceneObject("Street") { Background(), houses, Chase(), title }.Filling();
    }

    /// <summary>
    /// Positions are counted within the 1040 by 470 box set at the end; whoever changes its size
    /// must look at them too.
    /// </summary>
    static SceneObject Chase()
    {
        var chase = new SceneObject("Chase");
        chase.Add(Picture(Postcards.Car, 270).At(Spot.BottomLeft, 0, 30));
        // Each runner stands 150 further right than the one before: 250, 400, 550 and so on.
        foreach (var (number, runner) in Postcards.Runners.Index())
            chase.Add(Picture(runner, 190).At(Spot.BottomLeft, 250 + 150 * number, 58));
        foreach (var (x, y, size, turn) in new[] { (555, 180, 62f, 20f), (600, 340, 50, -35), (520, 290, 40, 70), (690, 40, 56, -12) })
        {
            var note = Picture(Postcards.Note, size).At(Spot.BottomLeft, x, y);
            note.Transform.LocalEulerAngles = new Vector3(0, 0, turn);
            chase.Add(note);
        }
        chase.Add(Picture(Postcards.Hero, 450).At(Spot.BottomRight, 0, 4));
        return chase.Size(1040, 470).Stands(upright: (Spot.Bottom, 0, 0), wide: (Spot.Bottom, 0, 0), wideSize: 1.4f);
    }
}
