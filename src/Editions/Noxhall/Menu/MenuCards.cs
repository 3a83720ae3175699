/*
 * Builds the lobby's interface in code: the two sides to play as, the upper edge with the player's
 * data and page buttons, and the item for a loot box. Sides and Top put their parts together with
 * the helpers Side, User and Mark, then hand the buttons, labels and views to a window script that
 * drives them. The helpers and the scripts depend on each other through components fetched by
 * type, so a helper must keep the components that its caller takes out.
 */
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Noxhall;

/// <summary>What stands over the last lamp of the farm: the player's things above, the two sides of the night below.</summary>
static class MenuCards
{
    /// <summary>
    /// Shared by both side buttons. The captions are 60 narrower, and the upright layout in Sides
    /// counts on the height.
    /// </summary>
    const float SideWidth = 620, SideHeight = 170;

    /// <summary>Over these pages the upper edge stays: whoever buys something wants to see what he has.</summary>
    static readonly Page[] pages = [Page.Base, Page.UnitInfo, Page.Shop];

    /// <summary>
    /// The shapes are drawn in this order: the board, its sheet, the clip, two ticks and two lines
    /// of writing.
    /// </summary>
    static readonly Picture clipboard = new Sketch()
        .Solid(Sketch.Box(16, 14, 68, 78, 9), 0xB8794A)
        .Solid(Sketch.Box(25, 24, 50, 60, 4), 0xF6E9D0, 3)
        .Solid(Sketch.Box(36, 6, 28, 18, 6), 0xFFB04A, 3)
        .Stroke("M33 42L38 47L46 36M33 64L38 69L46 58", 0x3FB468, 5)
        .Line("M54 43H67M54 65H67")
        .ToPicture("clipboard");

    [Template("UI/Parts/Base/Sides")]
    static SceneObject Sides()
    {
        // The first key is both the name of the object and the key of its caption.
        var friends = Side("noxhall_survivor", "noxhall_survivor_text", Theme.Amber);
        var hunter = Side("noxhall_hunter", "noxhall_hunter_text", Theme.Red);
        var leave = IconButton(Icons.Close).Named("Leave");
        var window = new WindowMainNoxhall
        {
            Pages = { Page.Base },
            HideOnStart = false,
            EnableEsc = false,
            ToBattleSurvivorButton = friends.Get<Button>()!,
            ToBattleKillerButton = hunter.Get<Button>()!,
            ExitButton = leave.Get<Button>()!,
            SurvivorBtnView = friends.Get<QeltView>()!,
            KillerBtnView = hunter.Get<QeltView>()!,
        };
        var title = Caption("", 110).Size(900, 140).As(out Label name);
        name.Text = "NOXHALL";
        name.Tint = Color.Hex(0xFFE9BC);
        // Upright, the sides are stacked: the lower one reaches from 20 to 190 and the upper one
        // begins at 230, which leaves 40 between them. A greater SideHeight needs a greater 230.
        // Wide, they go to opposite corners.
        return new SceneObject
        {
            window,
            Edges(
                title.Stands(upright: (Spot.Top, 0, 420), wide: (Spot.Top, 0, 96)),
                friends.Stands(upright: (Spot.Bottom, 0, 230), wide: (Spot.BottomLeft, 130, 30)),
                hunter.Stands(upright: (Spot.Bottom, 0, 20), wide: (Spot.BottomRight, 130, 30)),
                leave.Stands(upright: (Spot.TopRight, 0, 240), wide: (Spot.TopRight, 0, 130))),
        }.Filling();
    }

    /// <summary>
    /// The result has to carry a Button and a QeltView, because Sides takes both out without
    /// checking for null.
    /// </summary>
    static SceneObject Side(string key, string text, Color color)
    {
        // Box and lettering come from the same surface, so the captions keep to the colour that
        // the button was given.
        var surface = Theme.Raised(color);
        var (title, line) = (Caption(key, 68).Size(SideWidth - 60, 84), Caption(text, 38).Size(SideWidth - 60, 54));
        foreach (var words in new[] { title, line })
            words.Get<Label>()!.Look = surface.Lettering;
        return new SceneObject(key)
        {
            new Button(), new Box { Look = surface.Box! }, new ClickSound { Sound = UiLook.Current.Press },
            new QeltView { Sets = { new QeltAnimation(Open).Scale(1, 0.3f, from: 0.6f, ease: Ease.OutBack) } },
            title.At(Spot.Middle, 0, 30), line.At(Spot.Middle, 0, -38),
        }.Size(SideWidth, SideHeight);
    }

    [Template("UI/Parts/Base/Top")]
    static SceneObject Top()
    {
        // Empty here: PanelBaseNoxhall adds an item for each entry of ResourcesToDraw when it
        // starts.
        var resources = Row().Named("Resources");
        SceneObject user = User(out var name, out var level, out var rank), mark = Mark(), back = IconButton(Icons.Back).Named("Home");
        var shop = IconButton(Icons.Cart).Named("Shop");
        var tasks = IconButton(clipboard).Named("Tasks");
        var news = IconButton(Icons.Globe).Named("News");
        var settings = IconButton(Icons.Settings).Named("Settings");
        // The mark hangs on the tasks button and so moves with it. The panel gets it too, and
        // shows it while a completed quest waits.
        tasks.Add(mark);
        var chosen = new SceneObject("Chosen") { new Box { Look = new(Theme.Amber) { Radius = 5 }, IsSolid = false } }
            .Size(76, 10).At(Spot.Bottom, 0, -16);
        // Hidden until PageStateChanger hears that the shop has become the page.
        chosen.Active = false;
        shop.Add(chosen);
        var panel = new PanelBaseNoxhall
        {
            HideOnStart = false,
            EnableEsc = false,
            UsernameText = name,
            LevelText = level,
            RankPercent = rank,
            ResourceDrawerPlace = resources,
            ResourcesToDraw = [CommonRecords.HardCurrency, CommonRecords.SoftCurrency],
            StatesButton = user.Get<Button>()!,
            HomeButton = back.Get<Button>()!,
            QuestsButton = tasks.Get<Button>()!,
            ShopButton = shop.Get<Button>()!,
            SocialButton = news.Get<Button>()!,
            SettingsButton = settings.Get<Button>()!,
            QuestsWarning = mark,
            ViewQuestWarning = mark.Get<QeltView>()!,
            ViewUser = user.Get<QeltView>()!,
        };
        // Page.Base has to stay first in this list: PanelBaseNoxhall takes Pages[0] for home and
        // hides the home button there.
        panel.Pages.AddRange(pages);
        var boxes = Turning().Grows(0, 0).Named("Boxes").Spaced(12).Shows(ReferenceType.LootBoxes, UIItemType.ItemLootBox);
        // The canvas is one step above the windows, so that the edge isn't covered by the shop or
        // another window. In the upright layout the boxes and the resources move to lower rows, as
        // the width doesn't hold them beside the player and the buttons.
        return new SceneObject
        {
            panel,
            new PageStateChanger { PageState = Page.Shop, SelectionImage = chosen },
            new Canvas { Order = CanvasOrder.Windows + 1 },
            Edges(
                user.At(Spot.TopLeft),
                back.At(Spot.TopLeft, 0, 124),
                boxes.Stands(upright: (Spot.TopLeft, 0, 240), wide: (Spot.TopLeft, 124, 124)),
                Row(shop, tasks, news, settings).Named("Ways").At(Spot.TopRight),
                resources.Stands(upright: (Spot.TopRight, 0, 130), wide: (Spot.TopRight, 420, 12))),
        }.Filling();
    }

    /// <summary>
    /// The labels and the gauge are handed out because the panel writes to them later, while the
    /// object itself goes into the layout.
    /// </summary>
    static SceneObject User(out Label name, out Label level, out Gauge rank)
    {
        var bar = new BarGauge
        {
            Track = new(GameLooks.Deep) { Radius = 12, Border = 2, BorderColor = GameLooks.Blue },
            Fill = new(Theme.Amber.Lighter(0.2f), Theme.Amber) { Radius = 9 },
        };
        rank = bar;
        var (number, words) = (Caption("", 46).Size(76, 60).As(out level), Caption("", 36).Left().As(out name));
        name.IsPlain = true;
        // The numbers fit together: the rank circle ends at 94 from the left, and name and bar,
        // 300 wide and 16 from the right, begin at 114. In height the bar ends at 40 from the
        // bottom and the name begins at 50. A change to one size has to be checked against the
        // others.
        return new SceneObject("Player")
        {
            new Button(), new Box { Look = GameLooks.Plate with { Radius = 26 } },
            new QeltView { Sets = { new QeltAnimation(Open).Fade(1, 0.2f) } }, new CanvasGroup(),
            new SceneObject("Rank")
            {
                new Box
                {
                    Look = new(Theme.Amber.Lighter(0.2f), Theme.Amber) { Radius = 99, Border = 4, BorderColor = Color.White },
                    IsSolid = false,
                },
                number.At(Spot.Middle),
            }.Size(84, 84).At(Spot.Left, 10, 0),
            words.Size(300, 44).At(Spot.TopRight, 16, 10),
            new SceneObject("Bar") { bar }.Size(300, 26).At(Spot.BottomRight, 16, 14),
        }.Size(430, 104);
    }

    /// <summary>
    /// Top takes the QeltView out of this object, and the panel passes both to Beat, so the view
    /// has to stay on it. The animation grows the mark to 1.25 and brings it back to 1, over and
    /// over.
    /// </summary>
    static SceneObject Mark() => new SceneObject("News")
    {
        new Box { Look = new(Theme.Red) { Radius = 99, Border = 3, BorderColor = Color.White }, IsSolid = false },
        new QeltView { Sets = { new QeltAnimation(Hold) { Cyclic = true }.Scale(1.25f, 0.4f, loops: 2).Scale(1, 0.4f) } },
    }.Size(30, 30).At(Spot.TopRight, -8, -8);

    /// <summary>
    /// The item script gets the same button, plate, image and labels that are placed in the object
    /// below; a second instance on either side would leave the script driving something that isn't
    /// shown. The icon ends at 94 from the top and the state plate begins at 102, so there is
    /// little room for a larger picture.
    /// </summary>
    [Template("UI/Items/ItemType/ItemLootBox")]
    static SceneObject Crate()
    {
        var plate = new Box { Look = new(GameLooks.Blue) { Radius = 14 }, IsSolid = false };
        // The button is created here but has to be added to the object as well, as is done below.
        var item = new ItemLootBox { ButtonOpen = new Button(), ButtonBG = plate };
        var icon = Picture(null, 88).As(out Image image).At(Spot.Top, 0, 6);
        var count = Caption("", 34).As(out Label number).At(Spot.TopRight, -6, -12);
        var timer = Caption("", 24).As(out Label words).At(Spot.Middle);
        (item.Icon, item.Count, item.Timer) = (image, number, words);
        return new SceneObject
        {
            item, item.ButtonOpen, new QeltView(), new Box { Look = GameLooks.Plate with { Radius = 24, Shadow = 6 } }, icon, count,
            new SceneObject("State") { plate, timer.Size(136, 36) }.Size(140, 38).At(Spot.Bottom, 0, 6),
        }.Size(152, 146).AtLeast(152, 146);
    }
}
