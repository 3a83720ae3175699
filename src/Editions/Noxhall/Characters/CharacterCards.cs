/*
 * Builds the pages and rows that show a character: the main page with its cards, the page of a
 * running upgrade, the one for a reached level and two for skills. Each template makes its labels,
 * pictures and buttons first and then hands them to a window or item component, which fills them
 * later, so nearly all texts start empty. The page templates share the helpers further down. The
 * rows for cards and numbers are templates of their own, made by path and put into the empty
 * places that the windows get here.
 */
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Noxhall;

/// <summary>The pages that are about one of the farm's people.</summary>
static class CharacterCards
{
    /// <summary>
    /// The least width only: the panel grows when its rows need more.
    /// </summary>
    const float PanelWidth = 860;

    // No number of the purse shines through its words.
    static BoxLook Bubble => GameLooks.Plate with { Radius = 26, Top = Color.Hex(0x2C3968), Bottom = Color.Hex(0x1A2344) };

    [Template("UI/Parts/Base/Character")]
    static SceneObject Character()
    {
        // The upper edge would lie over what it says of the first numbers.
        var bubble = DescriptionBubble.Of(Bubble).With(new Canvas { Order = CanvasOrder.Windows + 2 });
        var (numbers, abilities) = (Column().Named("Numbers").Spaced(0), Row().Named("Abilities"));
        var cards = Row().Named("People").Spaced(8);
        // This makes the window as well as the column, so it has to run before the window gets its
        // other parts below.
        var upgrade = Upgrade(out var window);
        var colors = new ComponentTextColorizer { SurvivorColorID = "SurvivorLight", ManiakColorID = "ManiakLight" };
        // The caption is kept smaller than the badge, so that a long text stays off the round
        // ends: (250 - 196) / 2 leaves 27 at each side, and (64 - 56) / 2 leaves 4 above and
        // below.
        var rank = new SceneObject("Level")
        {
            new Box { Look = new(Theme.Amber.Lighter(0.2f), Theme.Amber) { Radius = 99 }, IsSolid = false },
            new ComponentColorizer(),
            Caption("", 36).Size(196, 56).As(out Label level).At(Spot.Middle),
        }.Size(250, 64);
        var head = Row(Caption("", 60).Left().As(out Label name).With(colors), rank);
        var panel = Column(head, numbers, Row(abilities, Spacer(), upgrade)).Named("Panel").Padded(new(44, 26)).Spaced(8);
        // The panel and the play button each have a view and a canvas group of their own, so the
        // window can fade them in and out separately through ViewRightPanel and ViewPlayBtn.
        panel.With(new Box { Look = GameLooks.Plate }).With(Sliding()).With(new CanvasGroup()).AtLeast(PanelWidth, 0);
        var play = MainButton("noxhall_play").Named("Play").Size(640, 172).With(Sliding())
            .With(new CanvasGroup()).With(new EnterKey()).With(new ComponentColorizer());
        var locked = Picture(Icons.Lock, 150).Named("Locked");
        // Upgrade has filled in only what belongs to its button. The page and the other places are
        // added here, before the window goes into the object.
        window.Pages.Add(Page.UnitInfo);
        (window.UnitsPlacer, window.CharactersPlacer, window.AbilitiesPlacer, window.LockIcon) = (cards, numbers, abilities, locked);
        (window.CharactersHeader, window.CharacterLevel) = (name, level);
        window.ToBattleButton = play.Get<Button>()!;
        window.ViewRightPanel = panel.Get<QeltView>()!;
        window.ViewPlayBtn = play.Get<QeltView>()!;
        window.Bubble = bubble.Get<DescriptionBubble>()!;
        // Upright, the parts are stacked from the lower edge: play reaches from 10 to 182, the
        // cards, 196 high, from 210 to 406, and the panel begins at 440. Whoever changes one
        // height must move what stands above it.
        return new SceneObject
        {
            window,
            Edges(
                panel.Stands(upright: (Spot.Bottom, 0, 440), wide: (Spot.TopRight, 0, 136)),
                cards.Stands(upright: (Spot.Bottom, 0, 210), wide: (Spot.BottomLeft, 0, 0)),
                play.Stands(upright: (Spot.Bottom, 0, 10), wide: (Spot.BottomRight, 0, 0)),
                locked.Stands(upright: (Spot.Top, 0, 620), wide: (Spot.Middle, -450, -150))),
            bubble,
        }.Filling();
    }

    /// <summary>
    /// Hands out the window together with the column, because the window needs the labels and the
    /// button made in here. The caller still has to give it its page, the places for cards and
    /// numbers, and the views.
    /// </summary>
    static SceneObject Upgrade(out WindowUnitInfoNoxhall window)
    {
        var price = Row(Picture(Icons.Coin, 44), Caption("", 40).As(out Label amount)).Named("Price");
        var time = Caption("", 36).As(out Label left);
        // Price and time left both lie on the button. Neither is hidden here; the window gets the
        // row of the price and the label of the time, and can switch them.
        var face = Column(Caption("", 40).As(out Label label), price, time).Spaced(0);
        var mark = Mark();
        var button = new SceneObject("Upgrade")
        {
            new Button(),
            new Box { Look = Theme.Raised(Color.Hex(0x4AA0F0)).Box! },
            new RestingFade(), new ClickSound { Sound = UiLook.Current.Press },
            face.At(Spot.Middle, 0, -5), mark,
        }.Size(290, 124).AtLeast(250, 124);
        var column = Column(Caption("", 32).As(out Label cards), Caption("", 30).As(out Label wait), button).Spaced(4);
        (cards.Tint, wait.Tint) = (Color.Hex(0xFFE0A0), Color.Hex(0xC8D8FF));
        // The mark is passed twice: as the object to show or hide, and as the view that makes it
        // pulse.
        window = new()
        {
            UpgradeButton = button.Get<Button>()!,
            ButtonLabel = label,
            ButtonPricePlace = price,
            AmountPriceText = amount,
            TimeLeftAmountText = left,
            NextLevelTimeLeft = wait,
            CardsText = cards,
            UpgradeWarningPlace = mark,
            ViewWarningUpgrade = mark.Get<QeltView>()!,
        };
        return column;
    }

    /// <summary>
    /// One card in the row of people. ItemUnitInfoNoxhall fills it and decides between its open and
    /// its locked look.
    /// </summary>
    [Template("UI/Items/ItemType/ItemUnitInfo")]
    static SceneObject Person()
    {
        var mark = Mark();
        var face = Picture(null, 112).As(out Image image).At(Spot.Top, 0, 8);
        var title = Caption("", 30).As(out Label name).Size(150, 40).At(Spot.Bottom, 0, 10);
        // This has the same spot as the title. They don't collide, because UpdateState shows the
        // title only for an open character and this row only for a locked one.
        var locked = Row(Picture(Icons.Lock, 30), Caption("", 26).As(out Label rank)).Named("Locked").At(Spot.Bottom, 0, 10).Spaced(6);
        var item = new ItemUnitInfoNoxhall
        {
            Button = new Button(),
            Icon = image,
            Title = name,
            LockedRect = locked,
            LockedText = rank,
            WarningPlace = mark,
            ViewWarning = mark.Get<QeltView>()!,
        };
        // The edge comes before the plate and is larger than it, so the plate covers its middle
        // and just a rim is seen. It starts with alpha 0, and the Select and Deselect animations
        // find it by its name: renaming it here means renaming it there.
        var edge = new SceneObject("Edge")
        {
            new Box { Look = new(Theme.Amber) { Radius = 30 }, IsSolid = false },
            new CanvasGroup { Alpha = 0 },
        }.Filling(-6);
        return new SceneObject
        {
            item, item.Button,
            new QeltView
            {
                Sets =
                {
                    new QeltAnimation(Select).Fade(1, 0.12f, part: "Edge"),
                    new QeltAnimation(Deselect).Fade(0, 0.12f, part: "Edge"),
                },
            },
            edge,
            new SceneObject("Plate") { new Box { Look = GameLooks.Plate with { Radius = 26, Shadow = 0 }, IsSolid = false } }.Filling(),
            face, title, locked, mark,
        }.Size(160, 196).AtLeast(120, 196);
    }

    /// <summary>Somebody can be made better.</summary>
    static SceneObject Mark() => new SceneObject("News")
    {
        new Box { Look = new(Color.Hex(0x58D07A)) { Radius = 99, Border = 3, BorderColor = Color.White }, IsSolid = false },
        new QeltView { Sets = { new QeltAnimation(Hold) { Cyclic = true }.Scale(1.25f, 0.4f).Scale(1, 0.4f) } },
    }.Size(32, 32).At(Spot.TopRight, -6, -6);

    /// <summary>
    /// One row for a number: two bars of the same size, one on the other, with the caption that
    /// ItemParameterView.Row adds.
    /// </summary>
    [Template("UI/Items/ItemType/ItemParameterView")]
    static SceneObject Number()
    {
        // The lower bar shows the value of the next level, not the difference. If the present
        // value fills half and the next one six tenths, one tenth stays green beside the amber.
        // Without a next level it gets 0 and only amber is seen.
        var next = new BarGauge
        {
            Track = new(GameLooks.Deep) { Radius = 14, Border = 2, BorderColor = Color.Hex(0x4C63A8) },
            Fill = new(Color.Hex(0x7CE08A)) { Radius = 11 },
        };
        // No track here: it would cover the bar below, and the growth with it.
        var now = new BarGauge { Fill = new(Theme.Amber.Lighter(0.2f), Theme.Amber) { Radius = 11 } };
        var bars = new SceneObject("Bars") { new SceneObject("Next") { next }.Filling(), new SceneObject("Now") { now }.Filling() }
            .Size(380, 34).AtLeast(200, 34).Grows(1, 0);
        var item = new ItemParameterViewNoxhall { CurrentValueImg = now, NextValueImg = next };
        // The caption is not set in the item above, so its tint can only follow after this call.
        var row = ItemParameterView.Row(item, bars);
        item.TextCaption.Tint = Color.Hex(0xC8D8FF);
        return row;
    }

    [Template("UI/Parts/Base/Upgrading")]
    static SceneObject Upgrading()
    {
        var bubble = DescriptionBubble.Of(Bubble);
        var numbers = Column().Named("Numbers");
        // The gem button gets no text, because its label is the one that the window receives as
        // BuyNowAmount. The film button's label is handed over too, as AdsSpeedUpLabel.
        SceneObject film = Button("label_speed_up", Icons.Film).Named("Film"), gems = MainButton("", Icons.Gem).Named("Now");
        var card = Card(900, 0,
            Title("").As(out Label header),
            Row(Picture(null, 260).As(out Image photo), Dark(numbers)),
            Caption("", 56).As(out Label time),
            Row(Column(film, Caption("", 34).As(out Label saved)), Column(gems, Caption("noxhall_now", 34))),
            CloseButton());
        return new()
        {
            new WindowUnitUpgradingNoxhall
            {
                // Closing leads back to the main page of the characters, as it does from the other
                // cards here.
                Pages = { Page.UnitUpgrade },
                PageOnClose = Page.UnitInfo,
                CharactersHeader = header,
                Photo = photo,
                CharactersPlace = numbers,
                TimeLeftText = time,
                AdsShow = film.Get<Button>()!,
                AdsSpeedUpLabel = film.GetBelow<Label>()!,
                AdsSpeedUpAmount = saved,
                BuyNow = gems.Get<Button>()!,
                BuyNowAmount = gems.GetBelow<Label>()!,
                Bubble = bubble.Get<DescriptionBubble>()!,
            },
            card, bubble,
        };
    }

    [Template("UI/Parts/Base/LevelUp")]
    static SceneObject Reached()
    {
        var bubble = DescriptionBubble.Of(Bubble);
        var numbers = Column().Named("Numbers");
        // A second way to close besides the usual button, also reached with the enter key.
        var done = MainButton("noxhall_fine").Named("Fine").With(new EnterKey());
        var card = Card(900, 0,
            Title("").As(out Label level),
            Row(Picture(null, 300).As(out Image photo), Dark(numbers)),
            done,
            CloseButton());
        return new()
        {
            new WindowUnitLevelUpNoxhall
            {
                Pages = { Page.UnitLevelUp },
                SoundShow = SoundId.LevelUp,
                PageOnClose = Page.UnitInfo,
                LevelText = level,
                Photo = photo,
                CharactersPlace = numbers,
                AdditionalCloseButton = done.Get<Button>()!,
                Bubble = bubble.Get<DescriptionBubble>()!,
            },
            card, bubble,
        };
    }

    [Template("UI/Parts/Base/Skill")]
    static SceneObject Skill() => Learned(new WindowSkillInfoNoxhall { Pages = { Page.SkillInfo } }, "noxhall_first_skill");

    [Template("UI/Parts/Base/NextSkill")]
    static SceneObject NextSkill() => Learned(new WindowSkillUpgradedNoxhall { Pages = { Page.SkillUpgrade } }, "noxhall_next_skill");

    /// <summary>
    /// Does for both skill pages what they have in common. The caller brings the window with its
    /// page already set; the upgraded kind passes as a WindowSkillInfoNoxhall, so everything it
    /// gets here belongs to that type.
    /// </summary>
    static SceneObject Learned(WindowSkillInfoNoxhall window, string title)
    {
        var play = MainButton("noxhall_play").Named("Play").With(new EnterKey());
        var card = Card(780, 0,
            Title(title),
            Picture(null, 200).As(out Image icon),
            Caption("", 52).As(out Label name),
            Text("", 38).As(out Label text),
            play,
            CloseButton());
        window.ToBattleButton = play.Get<Button>()!;
        window.SoundShow = SoundId.Reward;
        window.Icon = icon;
        window.NameText = name;
        window.DescriptorText = text;
        window.PageOnClose = Page.UnitInfo;
        return new() { window, card };
    }

    /// <summary>The numbers are written for the night.</summary>
    static SceneObject Dark(SceneObject rows)
    {
        // The plate goes onto the object that holds the rows, so what the window fills through
        // CharactersPlace lies on it without another layer.
        return rows.Padded(new(26, 18)).With(new Box { Look = GameLooks.Plate with { Shadow = 0 } }).Grows(1, 0);
    }

    /// <summary>
    /// Makes a new view at each call, since one view can't belong to two objects. Opening starts
    /// from 0, so the part comes in from invisible whatever its alpha was.
    /// </summary>
    static QeltView Sliding() => new()
    {
        Superposition = Superposition.Break,
        Sets = { new QeltAnimation(Open).Fade(1, 0.15f, from: 0), new QeltAnimation(Close).Fade(0, 0.1f) },
    };
}
