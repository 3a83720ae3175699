/*
 * Builds the roulette window and the view of a single prize, and draws the wheel and its pointer.
 * Roulette puts eight empty places on the wheel and hands them to WindowRoulette together with the
 * buttons, the labels and the part that turns; the window later creates a Reward in each place
 * that has a prize. Places and sectors are both numbered clockwise from the top, which keeps every
 * prize over its own colour.
 */
using System.Numerics;

namespace Fairground.Fusemark;

static class RouletteCards
{
    /// <summary>
    /// Goes with the eight colours in DrawWheel and the eight rewards in RouletteTable; change all
    /// three together.
    /// </summary>
    const int Places = 8;
    const float WheelSize = 760;

    [Template("UI/Parts/Base/WindowRoulette")]
    static SceneObject Roulette()
    {
        var window = new WindowRoulette { Pages = { Page.Roulette }, Type = WindowType.Menu };
        var wheel = Picture(Wheel, WheelSize).Named("Wheel").At(Spot.Middle);
        // The minus sign makes the order clockwise: place 2 stands at -90 degrees, on the right.
        for (var i = 0; i < Places; i++)
            window.RewardPlaces.Add(AddPlace(wheel, -i * 360f / Places));
        var whole = new SceneObject("Whole")
        {
            wheel,
            Picture(Pointer, 110).Named("Pointer").At(Spot.Top, 0, -26),
        }.Size(WheelSize, WheelSize + 20).AtLeast(WheelSize * 0.6f, WheelSize * 0.6f);
        var ads = Pieces.PayButton("ads", Pieces.Orange, out var adsPlace).As(out Button adsButton)
            .Runs<WindowRoulette>(static roulette => roulette.OnAdsClick());
        var gems = Pieces.PayButton("gems", Pieces.Teal, out var gemPlace).Runs<WindowRoulette>(static roulette => roulette.OnPriceClick());
        var card = Card(940, 0,
            Title("fusemark_roulette"),
            whole,
            Row(
                Picture(Icons.Film, 64),
                Caption("", 48).As(out Label count).Size(130, 60),
                Caption("", 44).As(out Label timer).Size(220, 60)),
            Row(ads, gems),
            CloseButton());
        (window.AdsButton, window.PriceAdsPlacement, window.PricePlacement) = (adsButton, adsPlace, gemPlace);
        (window.RewardsRoot, window.TextTimer, window.TextCount) = (wheel.Rect, timer, count);
        return new() { window, SidePurse.Beside(card, CommonRecords.Gems) };
    }

    [Template("UI/Items/ItemType/ItemSpin")]
    static SceneObject Reward() =>
        Column(Picture(null, 96).As(out Image icon), Caption("", 38).As(out Label text)).Filling().Spaced(2)
            .With(new ItemSpinFusemark { ValutaIcon = icon, PriceText = text });

    /// <summary>
    /// Zero degrees is the top. At -90 the sine is -1, so the place lies 760 * 0.315 = 239.4 to the
    /// right of the middle.
    /// </summary>
    static RectTransform AddPlace(SceneObject wheel, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        var place = new SceneObject("Place").At(Spot.Middle);
        place.Rect!.SizeDelta = new Vector2(200, 170);
        place.Rect.AnchoredPosition = new Vector2(-sin, cos) * WheelSize * 0.315f;
        // Turns the prize's head outwards. WindowRoulette reads this angle back to work out where
        // the wheel must stop.
        place.Rect.LocalEulerAngles = new Vector3(0, 0, degrees);
        wheel.Add(place);
        return place.Rect;
    }

    static Picture Pointer { get; } = new Sketch().Solid("M22 10H78L50 86Z", 0xF25C54).Light("M34 20L44 46").ToPicture("pointer");

    static Picture Wheel { get; } = DrawWheel();

    static Picture DrawWheel()
    {
        uint[] colors = [0xF26D5C, 0xFFC93C, 0x5CC46E, 0x4FB4F2, 0x8E6BF0, 0xFF8AC0, 0xFF9A4C, 0x3CC8BE];
        var wheel = new Sketch(400, 400, 6).Solid(Sketch.Circle(200, 200, 192), 0xFFF1DC, 0);
        // Half a step to either side sets the sector's middle, not its edge, on the place's
        // direction.
        foreach (var (i, color) in colors.Index())
            wheel.Flat($"M200 200L{OnRim(i - 0.5f)}A178 178 0 0 1 {OnRim(i + 0.5f)}Z", color);
        // A second loop, because a sector painted later would cover half of the line beside it.
        for (var i = 0; i < Places; i++)
            wheel.Stroke($"M200 200L{OnRim(i + 0.5f)}", 0xFFF1DC, 5);
        // The hub comes last and hides the point where sectors and lines meet.
        return wheel.Line(Sketch.Circle(200, 200, 178)).Line(Sketch.Circle(200, 200, 192))
            .Solid(Sketch.Circle(200, 200, 34), ShipParts.Gold)
            .Flat(Sketch.Star(200, 200, 18, 8), 0xFFFFFF)
            .ToPicture("wheel of fortune");
    }

    /// <summary>
    /// Gives a point of the path, with y growing downwards: 0 gives "200 22" and 2 gives "378 200".
    /// The invariant format keeps a decimal comma out of the path.
    /// </summary>
    static string OnRim(float place)
    {
        var (sin, cos) = MathF.SinCos(place * MathF.Tau / Places);
        return FormattableString.Invariant($"{200 + 178 * sin:0.#} {200 - 178 * cos:0.#}");
    }
}
