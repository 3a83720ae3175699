/*
 * Builds the scene objects for the boxes: two windows and the small items that are filled into
 * them. Each template first makes its pictures, labels and buttons, then hands them to the
 * component that will write to them, so the window and item classes never search for their parts.
 * Possible and Given get the same face from Reward and differ in the component that drives it.
 */
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Noxhall;

static class BoxCards
{
    [Template("UI/Parts/Base/Box")]
    static SceneObject Info()
    {
        // Both answer to Enter. WindowLootBoxInfo.UpdateButtons never shows the two together: one
        // needs the waiting to be over, the other that it has not begun.
        var unlock = MainButton("box_unlock").Named("Unlock").With(new EnterKey());
        var open = MainButton("box_open").Named("Open").With(new EnterKey());
        var film = Button("label_speed_up", Icons.Film).Named("Film");
        var gems = Button("", Icons.Gem).Named("Now");
        // The caption is kept twice, as an object to hide and as the label whose text counts down.
        var (box, rewards, time) = (Row().Named("Box"), Row().Named("Rewards"), Caption("", 52).As(out Label timer));
        var filmColumn = Column(film, Caption("", 32).As(out Label saved));
        // Button and words share one column, because CompletePlace hides them together.
        var gemColumn = Column(gems, Caption("noxhall_now", 32));
        var card = Card(900, 0,
            Title("").As(out Label title),
            box,
            time,
            rewards,
            Row(unlock, open, filmColumn, gemColumn),
            CloseButton());
        return new()
        {
            new WindowLootBoxInfo
            {
                // At least one page has to stand here: Complete reads Pages[0] when gems are
                // short.
                Pages = { Page.LootBoxInfo },
                Title = title,
                BoxPlace = box,
                Timer = timer,
                TimerPlace = time,
                Rewards = rewards,
                ButtonUnlock = unlock.Get<Button>()!,
                ButtonOpen = open.Get<Button>()!,
                ButtonAds = film.Get<Button>()!,
                AdsLabel = film.GetBelow<Label>()!,
                AdsSpeedUpAmount = saved,
                ButtonComplete = gems.Get<Button>()!,
                CompleteAmount = gems.GetBelow<Label>()!,
                CompletePlace = gemColumn,
            },
            card,
        };
    }

    [Template("UI/Parts/Base/BoxOpening")]
    static SceneObject Opening()
    {
        var (rewards, get) = (Row().Named("Rewards"), MainButton("box_get").Named("Get").With(new EnterKey()));
        // Open shakes the box by 4 degrees to each side and ends at 0, so it stands straight
        // again. Select swells it to 1.3 and back to 1 when the reward is taken.
        var box = new QeltView
        {
            Superposition = Superposition.Break,
            Sets =
            {
                new QeltAnimation(Open).Turn(4, 0.08f).Turn(-4, 0.1f).Turn(0, 0.08f),
                new QeltAnimation(Select).Scale(1.3f, 0.12f).Scale(1, 0.3f, ease: Ease.OutBack),
            },
        };
        // Each step names where it starts, so a lid that has flown before begins again on the box,
        // unturned and opaque. Moving and turning take 0.7 seconds, less than the one second that
        // Leave waits before it heeds a press.
        var lid = new QeltView
        {
            Superposition = Superposition.Break,
            Sets =
            {
                new QeltAnimation(Open)
                    .Move(new(190, 420), 0.7f, from: new(0, 0), ease: Ease.OutCubic)
                    .Turn(-140, 0.7f, from: 0)
                    .Fade(0, 0.3f, from: 1, delay: 0.45f),
            },
        };
        var flying = Picture(null, 300).As(out Image top).With(lid).With(new CanvasGroup()).At(Spot.Middle);
        var place = Picture(null, 300).As(out Image icon).With(box);
        // As a child of the box's picture, the lid lies over it and grows along with it.
        place.Add(flying);
        var card = Card(900, 0, place, rewards, get);
        return new()
        {
            new WindowLootBoxProcessing
            {
                Pages = { Page.LootBoxProcessing },
                LootBoxIcon = icon,
                ViewBox = box,
                Lid = top,
                ViewLid = lid,
                ItemsPlace = rewards,
                ButtonGet = get.Get<Button>()!,
            },
            card,
        };
    }

    [Template("UI/Items/ItemType/ItemLootRewardInfo")]
    static SceneObject Worth()
    {
        // The number is left empty here; ItemLootRewardInfo writes the design's Cost into it, 12
        // for the wooden box.
        var worth = Row(Caption("box_worth", 32), Picture(Icons.Gem, 40), Caption("", 36).As(out Label score)).Spaced(8);
        return Column(Picture(null, 200).As(out Image icon), worth)
            .With(new ItemLootRewardInfo { Icon = icon, Score = score }).With(new QeltView());
    }

    [Template("UI/Items/ItemType/ItemRewardInfo")]
    static SceneObject Possible()
    {
        var item = new ItemRewardInfo();
        // Reward gives its parts back through out parameters, and the next line ties them to the
        // item's properties.
        var face = Reward(out var icon, out var name, out var amount, out var odds);
        (item.Icon, item.CaptionText, item.Amount, item.Odds) = (icon, name, amount, odds);
        return face.With(item);
    }

    [Template("UI/Items/ItemType/ItemLootBoxReward")]
    static SceneObject Given()
    {
        var item = new ItemLootBoxReward();
        // The same parts under other names: the upper text is the name, the lower one the amount.
        var face = Reward(out var icon, out var name, out var amount, out var odds);
        (item.Icon, item.TextTop, item.TextBottom, item.Odds) = (icon, name, amount, odds);
        return face.With(item);
    }

    /// <summary>
    /// Makes the plate for one reward. The name keeps a height of 72 even if it is short, so that
    /// pictures side by side stay level when another name wraps. The odds come last, below the
    /// amount, and are empty for a sure reward.
    /// </summary>
    static SceneObject Reward(out Image icon, out Label name, out Label amount, out Label odds)
    {
        var face = Column(Caption("", 30).As(out name).AtLeast(0, 72), Picture(null, 110).As(out icon), Caption("", 40).As(out amount))
            .With(new Box { Look = GameLooks.Plate with { Shadow = 0, Radius = 26 }, IsSolid = false })
            .With(new QeltView { Sets = { new QeltAnimation(Open).SetIBDDelay(0.1f).Scale(1, 0.25f, from: 0.5f, ease: Ease.OutBack) } });
        name.Wraps = true;
        face.Add(Caption("", 30).As(out odds));
        odds.SmallestSize = 26;
        odds.Tint = Theme.Amber.Lighter(0.3f);
        return face.Spaced(4).Padded(new(16, 14)).Size(220, 316).AtLeast(180, 300);
    }
}
