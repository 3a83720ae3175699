/*
 * Builds the two templates of the daily bonus: the window's card and the item for one day. The
 * card holds an upright and a wide layout, each with its own empty places and collect button, and
 * WindowsDailyBonus shows one of them at a time. It fills the places of both with day items, whose
 * texts, icon and chest ItemDailyBonus sets from the reward.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

static class DailyBonusCards
{
    /// <summary>
    /// ItemDailyBonus counts seven days by itself to find the grand one, so the two numbers must
    /// agree.
    /// </summary>
    const int Days = 7;

    [Template("UI/Parts/Common/DailyBonus")]
    static SceneObject Daily()
    {
        var (upright, wide) = (new SceneObject?[Days], new SceneObject?[Days]);
        for (var i = 0; i < Days; i++)
            (upright[i], wide[i]) = (Place(), Place());
        // The last day is the best one, and has a row of its own.
        var portrait = Column(
            Grid(3, 260, 300, upright[..^1]),
            upright[^1]!.Size(540, 300),
            Collect(out var collectV));
        var landscape = Column(Grid(Days, 220, 320, wide), Collect(out var collectH));
        var window = new WindowsDailyBonus
        {
            Pages = { Page.DailyBonus, Page.Daily },
            CollectButtonV = collectV,
            CollectButtonH = collectH,
            PortraitViewPort = portrait,
            LandscapeViewPort = landscape,
        };
        // The index in these lists is the day, counted from 0, and a day without a place isn't
        // drawn.
        window.VerticalItemsPlacer.AddRange(upright!);
        window.HorizontalItemPlacer.AddRange(wide!);
        var card = Card(-1, 0, Title("daily_title").AtMost(620, -1), portrait, landscape, CloseButton());
        return new() { window, card };
    }

    [Template("UI/Items/ItemType/ItemDailyBonus")]
    static SceneObject Day()
    {
        var (closed, opened) = (Picture(DailyPictures.Closed, 150), Picture(DailyPictures.Opened, 150));
        // Waits for OnItemClick to play it; by then the coin may have given way to the reward's
        // own icon.
        var coins = new Particles
        {
            Picture = Icons.Coin,
            PlaysAtOnce = false,
            Burst = 24,
            Life = (0.5f, 0.9f),
            Size = (28, 52),
            Speed = (500, 1100),
            Spread = 50,
            Gravity = 2600,
            Spin = (-300, 300),
        };
        var cost = Row(Picture(Icons.Coin, 52).As(out Image icon), Caption("", 40).As(out Label amount));
        var taken = Picture(Icons.Check, 52);
        var glow = new SceneObject("Today") { new Box { Look = DailyPictures.Glow, IsSolid = false } }.Filling(-6);
        // Closed chest and cost are seen together, or opened chest and check mark: ShowChest never
        // leaves both pairs active.
        var face = Column(Text("", 34).As(out Label caption), closed, opened, cost, taken).Spaced(8);
        var day = new ItemDailyBonus
        {
            ClosedChestIconPlace = closed,
            OpendChestIconPlace = opened,
            GrandChest = DailyPictures.Grand,
            GrandLook = DailyPictures.Golden,
            BlinckPlace = glow,
            CoinsGetEffect = coins,
            SelectedIconPlace = taken,
            CostPlace = cost,
            Icon = icon,
            DayCaption = caption,
            BonusAmountText = amount,
        };
        // The item fills whatever place it gets, 220 by 320 or 540 by 300. ItemDailyBonus belongs
        // on the slot's own object, where it looks for the box to make golden.
        return Slot(glow, face, new SceneObject("Coins") { coins }.At(Spot.Middle)).Filling().With(day);
    }

    static SceneObject Place() => new SceneObject("Day").Size(220, 320);

    static SceneObject Collect(out Button button) => MainButton("daily_collect").With(new EnterKey()).As(out button);
}
