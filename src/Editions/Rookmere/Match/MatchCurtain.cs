namespace Fairground.Rookmere;

/// <summary>Rooftops at dusk, between two places.</summary>
static class MatchCurtain
{
    /// <summary>Enough of them for the widest window.</summary>
    const int Streets = 15;

    static readonly Picture roofs = new Sketch(line: 3)
        .Solid("M0 100V58L14 44L28 58V100Z", 0xC9564B)
        .Solid("M24 100V40H44V100Z", 0x4C78B8)
        .Solid("M40 100V62L55 50L70 62V100Z", 0xE0893F)
        .Solid("M66 100V34H80V100Z", 0x8463C2)
        .Solid("M78 100V56L89 46L100 56V100Z", 0x4E9D7C)
        .ToPicture("roofs");

    public static SceneObject Make()
    {
        var skyline = Row([.. Enumerable.Range(0, Streets).Select(static _ => Picture(roofs, 640))]).Spaced(0);
        return new SceneObject("Curtain")
        {
            new Canvas { Order = CanvasOrder.Curtain },
            new CanvasGroup(),
            Background(),
            skyline.At(Spot.Bottom),
            Caption("", 120).Size(1000, 200).At(Spot.Middle).As(out Label place),
            new LoadingCurtainComponent { Place = place },
        }.Filling();
    }
}
