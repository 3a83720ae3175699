/*
 * Builds the windows for daily gifts and quests, and the items shown in them. Each template method
 * puts together a tree of objects, catches the parts that change through As, and hands them to the
 * component that drives the tree. Windows and items are separate templates: Daily starts with an
 * empty grid and Quests with a list, while Day, Quest and Grade are found by paths made from
 * UIItemType names. Renaming one of those members therefore changes the path too.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>What brings the player back: gifts and quests.</summary>
static class DailyCards
{
    const string Items = "UI/Items/ItemType/";

    /// <summary>
    /// DayWidth sizes the cells of the grid in Daily and also goes into WidthOfLast in Day, so both
    /// follow when it changes.
    /// </summary>
    const float DayWidth = 206, DayHeight = 250, GradeWidth = 150, GradeHeight = 128;

    [Template("UI/Parts/Common/DailyBonus")]
    static SceneObject Daily()
    {
        // The seven gifts of DailyTable fill four places and then three, which leaves one free.
        // The WidthOfLast that Day passes on, one width and one gap, is just the room of that free
        // place.
        var days = Grid(4, DayWidth, DayHeight);
        var bar = Bar(0).As(out Gauge slider).Size(600, 56);
        bar.Add(Caption("", 38).Named("Text").As(out Label text).Filling());
        // The card has to be built before the window component, because As fills the button only
        // while this expression runs.
        var card = Card(-1, 0,
            Title("daily_title"),
            bar,
            days,
            MainButton("daily_take", Icons.Check).Named("Take").With(new EnterKey()).As(out Button get));
        return new()
        {
            new WindowDailyBonusCommon
            {
                Pages = { Page.DailyBonus },
                EnableEsc = false,
                Root = days,
                Slider = slider,
                Text = text,
                ButtonGet = get,
            },
            card,
        };
    }

    [Template(Items + nameof(UIItemType.ItemDailyBonus))]
    static SceneObject Day()
    {
        // A border on a clear ground, so the day can still be seen through the frame.
        var today = new SceneObject("Today")
        {
            new Box { Look = new(Color.Clear) { Radius = 30, Border = 8, BorderColor = Theme.Pink }, IsSolid = false },
        }.Filling(-6);
        // The check and the lock stand beside Face and not in it, so the CanvasGroup that dims the
        // face leaves them bright.
        var taken = Check(80).At(Spot.BottomRight, -8, -8);
        var locked = Picture(Icons.Lock, 56).At(Spot.BottomRight, 6, 6);
        // Doesn't play by itself; the item gets it as Effect and has to set it off.
        var coins = new Particles
        {
            Picture = Icons.Coin,
            PlaysAtOnce = false,
            Burst = 20,
            Life = (0.5f, 0.9f),
            Size = (28, 52),
            Speed = (500, 1000),
            Spread = 50,
            Gravity = 2600,
            Spin = (-300, 300),
        };
        var dark = new CanvasGroup();
        // An empty place, handed over as RewardPlace for the item to fill.
        var reward = new SceneObject("Reward").Size(180, 170).At(Spot.Bottom, 0, 14);
        var face = new SceneObject("Face")
        {
            dark,
            Caption("", 34).As(out Label day).Size(190, 48).At(Spot.Top, 0, 10),
            Picture(null, 176).As(out Image image).At(Spot.Bottom, 0, 10),
            reward,
        }.Filling().OnPanel();
        var back = new Box { Look = ColorSet.All[0].Look };
        // The order is the layering: the back comes first, or it would cover the face, and the
        // marks come last.
        var body = new SceneObject("Body") { back, face, today, taken, locked }.Filling();
        // The coins hang beside Body, so moving or scaling Body doesn't carry them along.
        return new SceneObject
        {
            new ItemDailyBonusPellix
            {
                Body = body.Rect!,
                WidthOfLast = DayWidth + UiLook.Current.Gap,
                Image = image,
                Day = day,
                RewardPlace = reward,
                Back = back,
                ImageLock = locked,
                ImageApply = taken,
                ImageDark = dark,
                Today = today,
                Effect = coins,
            },
            body, new SceneObject("Coins") { coins }.At(Spot.Middle),
        };
    }

    /// <summary>
    /// The list names its item by UIItemType.ItemQuest, the same member from which the path of
    /// Quest is made.
    /// </summary>
    [Template("UI/Parts/Base/Quests")]
    static SceneObject Quests() => new()
    {
        new WindowQuestsCommon { Pages = { Page.Quests } },
        Card(980, 0,
            Row(Title("quests_title"), Purse.Of(CommonRecords.Money, digits: 8)).Spaced(60),
            List().Shows(ReferenceType.Quests, UIItemType.ItemQuest).Size(880, 790).AtLeast(880, 790),
            CloseButton()),
    };

    [Template(Items + nameof(UIItemType.ItemQuest))]
    static SceneObject Quest()
    {
        // Starts empty and is handed over as RewardsRoot.
        var grades = Row().Named("Grades").Spaced(12);
        var bar = Bar(0).As(out Gauge slider).Size(340, 48);
        bar.Add(Caption("", 32).Named("Condition").As(out Label condition).Filling());
        var take = MainButton("daily_take").Named("Collect").Size(300, 88).AtMost(300, 88).As(out Button collect);
        // Takes the spare width of the row, so the grades keep their size at its end.
        var words = Column(Caption("", 38).Left().As(out Label text), bar, take).Spaced(6).Grows(1, 0);
        var row = Slot(words, grades).Padded(new(24, 12)).AtLeast(-1, 170);
        return row.With(
            new ItemQuestPellix { Text = text, Condition = condition, ProgressSlider = slider, RewardsRoot = grades, Collect = collect });
    }

    [Template(Items + nameof(UIItemType.ItemRewardQuest))]
    static SceneObject Grade()
    {
        var (dark, taken) = (new CanvasGroup(), Check(60).At(Spot.BottomRight, -8, -8));
        var reward = new SceneObject("Reward").Size(200, 170).At(Spot.Middle);
        // Shrinks the reward to fit the small card: 200 by 170 becomes 144 by 122.4, inside 150 by
        // 128.
        reward.Transform.LocalScale = new Vector3(0.72f);
        var face = new SceneObject("Face") { dark, Picture(null, 110).As(out Image image).At(Spot.Middle), reward }.Filling();
        var back = new Box { Look = ColorSet.All[0].Look };
        return new SceneObject
        {
            new ItemQuestGradePellix { Image = image, RewardPlace = reward, Back = back, ImageApply = taken, ImageDark = dark },
            back, face, taken,
        }.OnPanel().Size(GradeWidth, GradeHeight).AtLeast(GradeWidth, GradeHeight);
    }

    /// <summary>
    /// Shared by Day and Grade, so a taken gift bears the same mark in both windows.
    /// </summary>
    static SceneObject Check(float size)
    {
        var check = Picture(Icons.Check, size);
        check.Get<Image>()!.Tint = Color.Hex(0x2FB85A);
        return check;
    }
}
