/*
 * Builds the level-up window, the card for a single award, the rank display and the chest
 * pictures. The builders make empty labels and images, catch them through out variables and hand
 * them to the component that fills them later: WindowLevelUpFusemark, ItemLevelUpAwardFusemark or
 * ItemExperienceFusemark. The chests are sketches stacked from one base, with gold, jewels or both
 * on top.
 */
using System.Numerics;

namespace Fairground.Fusemark;

static class LevelUpCards
{
    [Template("UI/Parts/Base/WindowLevelUp")]
    static SceneObject LevelUp()
    {
        var star = Pieces.Glory(out var picture, 360);
        picture.Picture = Icons.Star;
        star.Add(Caption("", 110).As(out Label level).At(Spot.Middle, 0, -14));
        star.Add(Picture(null, 130).Named("Ship").As(out Image ship).At(Spot.BottomRight, -70, 10));
        var chest = Column(
            Picture(null, 190).As(out Image box), Worth(Icons.Coin, out var gold), Worth(Icons.Gem, out var gems)).Spaced(0);
        var awards = Row().Named("Awards");
        // As wide as the bar above it, because the window places each mark by its share of the
        // width. With four levels the second mark sits at a third, about 233 of 700.
        var marks = new SceneObject("Marks").Size(700, 46).Grows(1, 0);
        var window = new WindowLevelUpFusemark
        {
            Pages = { Page.LevelUp },
            Type = WindowType.Menu,
            SoundShow = SoundId.LevelUp,
            TxtUserLevel = level,
            ShipImage = ship,
            CntAwardItems = awards,
            ChestCurImage = box,
            Gold = gold,
            Gems = gems,
        };
        // Four, as a RewardsInterval holds up to four levels. With fewer marks the last levels
        // would go unlabelled.
        for (var i = 0; i < 4; i++)
        {
            marks.Add(Caption("", 38).As(out Label mark).Size(70, 46).At(Spot.Middle));
            window.Marks.Add(mark);
        }
        // The gauge and the line about the next gems are only created inside this expression, so
        // the window gets them after it and not in its initializer.
        var card = Card(860, 0,
            Title("fusemark_new_rank"),
            star,
            Row(chest, awards),
            Column(Text("", 36).As(out Label next), Bar(0).As(out BarGauge progress).Size(700, 52), marks).Grows(1, 0),
            MainButton("fusemark_take").Named("Close").With(new EnterKey()));
        (window.ExperienceProgress, window.NextGems) = (progress, next);
        return new() { window, card };
    }

    /// <summary>
    /// The window hides an amount of zero by switching off the label's parent, so the label must
    /// stay a direct child of this row for the icon to vanish with it.
    /// </summary>
    static SceneObject Worth(Picture icon, out Label amount) => Row(Picture(icon, 36), Caption("", 34).As(out amount)).Spaced(4);

    [Template("UI/Items/ItemType/ItemLevelUpAward")]
    static SceneObject Award()
    {
        var row = Slot(Column(Picture(null, 120).As(out Image icon), Caption("", 48).As(out Label amount), Text("", 30).As(out Label name)))
            .Size(220, 310);
        return row.With(new ItemLevelUpAwardFusemark { Icon = icon, AmountText = amount, AwardNameText = name });
    }

    /// <summary>The star with the player's rank, and the way to the next one behind it.</summary>
    public static SceneObject Rank()
    {
        var star = Picture(Icons.Star, 120).Named("Star").At(Spot.Left, -14, 0);
        star.Add(Caption("", 46).As(out Label level).Filling());
        var bar = Bar(0).As(out BarGauge progress).At(Spot.Right);
        bar.Rect!.SizeDelta = new Vector2(170, 44);
        // The component gets no name label and no label for the numbers, so it skips both. The
        // star comes after the bar and so lies over it.
        return new SceneObject("Rank")
        {
            new Button(),
            new ItemExperienceFusemark { UserLevelText = level, Slider = progress },
            bar,
            star,
        }.Size(250, 96).AtLeast(220, 96).Opens(Page.Career);
    }

    // What a rank brings lies in a chest.

    [Resource("UI/Icons/Rewards/box_gold")]
    static Picture GoldChest() => Chest().Flat(Sketch.Ellipse(50, 42, 30, 12), 0xFFD95A).ToPicture("chest of gold");

    [Resource("UI/Icons/Rewards/box_gems")]
    static Picture GemChest() => Jewels(Chest()).ToPicture("chest of gems");

    /// <summary>
    /// Chosen when a rank brings both gold and gems. Gems alone take box_gems, and everything else,
    /// even neither of the two, takes box_gold.
    /// </summary>
    [Resource("UI/Icons/Rewards/box_gg")]
    static Picture FullChest() => Jewels(Chest().Flat(Sketch.Ellipse(50, 42, 30, 12), 0xFFD95A)).ToPicture("full chest");

    /// <summary>
    /// The lid ends at height 42 and the box starts at 44, so the treasure that the callers add
    /// around that seam seems to well out of it.
    /// </summary>
    static Sketch Chest() => new Sketch(line: 4.5f)
        .Solid("M14 36Q14 12 50 12Q86 12 86 36L82 42H18Z", 0xB5703C, 5)
        .Solid("M12 44H88V84Q88 90 82 90H18Q12 90 12 84Z", 0xC98245, 6)
        .Flat("M24 45H32V89H24ZM68 45H76V89H68Z", ShipParts.Gold)
        .Solid(Sketch.Box(42, 52, 16, 18, 4), ShipParts.Gold, 3);

    static Sketch Jewels(Sketch chest) => chest
        .Solid("M30 30H42L48 38L36 50L24 38Z", 0x3FDCC4, 2)
        .Solid("M56 28H68L74 36L62 48L50 36Z", 0x3FDCC4, 2);
}
