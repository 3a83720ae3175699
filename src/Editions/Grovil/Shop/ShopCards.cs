/*
 * Builds the shop page with its tabs and shelves, the card of a single offer, and the page that
 * asks before a purchase. Shop makes a shelf and a toggle for each entry of the tabs table and
 * hands both to WindowShopGrovil in the same order. Offer lays out empty labels and pictures and
 * gives them to an ItemShop, which fills them, moves the pictures and swaps the badge looks
 * defined here. Sizes and parent relations in Offer are therefore tied to the code of ItemShop.
 */
using System.Numerics;

namespace Fairground.Grovil;

static class ShopCards
{
    const float TabHeight = 164;

    /// <summary>
    /// The place in this table is the number of the tab and of its shelf, and
    /// WindowShopGrovil.LastTab counts by it. On the screen the order runs from right to left, with
    /// entry 0 at the right end.
    /// </summary>
    static readonly (string Key, Picture Icon)[] tabs =
    [
        ("shop_packs", GardenIcons.Gift),
        ("shop_gems", Icons.Gem),
        ("shop_seeds", GardenIcons.Seed),
        ("shop_gold", Icons.Coin),
        ("shop_best", Icons.Star),
    ];

    [Template("UI/Parts/Base/Shop")]
    static SceneObject Shop()
    {
        var window = new WindowShopGrovil { Pages = { Page.Shop }, SoundCat = Tones.Cat };
        // 290 by 464 is also the size that Offer gives its card; change both together.
        var shelves = tabs.Select(static tab => Grid(0, 290, 464).Grows(1, 0).Named(tab.Key)).ToArray();
        // It goes on the shelf itself, because LargeCards looks for the grid on its own object and
        // for the scroll view above it.
        shelves[WindowShopGrovil.LastTab].Add(new LargeCards());
        var card = Card(-1, 0, List(shelves));
        // The counter fills the screen, and the tabs stand on it.
        var frame = card.Child("Frame")!;
        frame.Get<FitLayout>()!.Padding = new Margins(40, 270, 40, 90);
        var panel = frame.Child("Panel")!.Grows().Padded(new(24, 24, 24, 40));
        var bar = new SceneObject("Toggles").Size(982, TabHeight).At(Spot.Top, 0, 140);
        var group = new ToggleGroup();
        for (var tab = 0; tab < tabs.Length; tab++)
            bar.Add(Tab(tab, group));
        frame.Add(bar);
        // The bar reaches from 140 down to 304 while the panel begins at 270, so the lowest 34 of
        // the tabs are hidden behind the panel and they seem to grow out of it.
        bar.MoveToBack();
        var ground = card.Child("Dim")!.Get<Plain>()!;
        ground.Top = ground.Bottom = UiLook.Current.Deep.Lighter(-0.3f);
        frame.Add(CloseButton().At(Spot.TopRight, 24, 20));
        frame.Add(Row(
            CountingPurse.Of(CommonRecords.Gold, Icons.Coin),
            CountingPurse.Of(Records.Seeds, GardenIcons.Seed),
            CountingPurse.Of(CommonRecords.Gems, Icons.Gem)).At(Spot.TopLeft, 40, 36));
        frame.Add(Cat().As(out QeltView cat));
        (window.TogglesRect, window.Cat) = (bar, cat);
        // Toggles and shelves are both listed in the order of the table, so a tab and its shelf
        // share an index.
        window.Toggles.AddRange(bar.GetAllBelow<Toggle>(alsoInactive: true));
        window.ItemsParent.AddRange(shelves);
        return new() { window, card };
    }

    /// <summary>The first one stands to the right of where all others end, and has no room to grow to the side.</summary>
    static SceneObject Tab(int number, ToggleGroup group)
    {
        var (key, icon) = tabs[number];
        // The toggle, the size and the colour of the first choice are all set from this, since no
        // Select animation has run yet to make them agree.
        var isChosen = number == WindowShopGrovil.LastTab;
        var resting = new Vector2(WindowShopGrovil.TabWidth - 12, TabHeight - 26);
        var chosen = new Vector2((number == 0 ? WindowShopGrovil.TabWidth : WindowShopGrovil.ChosenTabWidth) - 12, TabHeight);
        var tan = Color.Hex(0xE9CFA0);
        var face = Column(Picture(icon, 58), Caption(key, 28)).OnPanel().At(Spot.Top, 0, 10).Spaced(2);
        // The animations of the tab find it by this name. Only the body changes its size, and the
        // tab around it keeps its place.
        var body = new SceneObject("Body")
        {
            new Box { Look = new(Color.White) { Radius = new(36, 36, 0, 0), Shadow = 10 }, Tint = isChosen ? Color.White : tan },
            face,
        };
        // The edge that stays put: tab 0 holds its left one, the others their right one, so a
        // chosen body widens to the left.
        var side = number == 0 ? 0 : 1;
        Stand(body, side, isChosen ? chosen : resting);
        var tab = new SceneObject(key)
        {
            new Toggle { Group = group, IsOn = isChosen },
            new ClickSound { Sound = UiLook.Current.Switch },
            new QeltView
            {
                Superposition = Superposition.Merge,
                Sets =
                {
                    new QeltAnimation(UIAnimationEvent.Select)
                        .Resize(chosen, 0.18f, "Body", ease: Ease.OutBack)
                        .Tint(Color.White, 0.12f, "Body"),
                    new QeltAnimation(UIAnimationEvent.Deselect).Resize(resting, 0.18f, "Body").Tint(tan, 0.12f, "Body"),
                    new QeltAnimation(UIAnimationEvent.Custom1).Move(Vector2.Zero, 0.18f, ease: Ease.OutQuad),
                },
            },
            body,
        };
        // This has to come before the anchors are set below, for Stand sets them too. Its pivot
        // and size remain.
        Stand(tab, side, new(WindowShopGrovil.TabWidth, TabHeight));
        // 982 is the width of the bar, so the anchor lies one tab's width from its right end.
        tab.Rect!.AnchorMin = tab.Rect.AnchorMax = new Vector2(1 - WindowShopGrovil.TabWidth / 982, 0);
        // Tab 1 ends at the anchor, tab 2 one width further left, and so on. Tab 0 begins 12 to
        // the right of it, and as its body is 12 narrower than a tab, it ends flush with the bar.
        tab.Rect.AnchoredPosition = new(number == 0 ? 12 : (1 - number) * WindowShopGrovil.TabWidth, 0);
        return tab;
    }

    /// <summary>
    /// Pins a thing by a bottom corner, the left one for side 0 and the right one for side 1.
    /// Anchors and pivot are the same point, so a new size makes it grow upwards and away from that
    /// corner.
    /// </summary>
    static void Stand(SceneObject thing, float side, Vector2 size)
    {
        var rect = thing.GetOrAdd<LayoutElement>().Rect;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(side, 0);
        rect.SizeDelta = size;
    }

    static SceneObject Cat()
    {
        // Counted from the right edge, so a negative x lies inside the frame. On opening the cat
        // starts at 400, beyond the edge, and stops here.
        var home = new Vector2(-90, 0);
        return Picture(GardenIcons.Cat, 130).At(Spot.BottomRight, 90, 0).With(new QeltView
        {
            Sets =
            {
                new QeltAnimation(UIAnimationEvent.Open).Move(home, 0.9f, from: new(400, 0), ease: Ease.OutCubic),
                new QeltAnimation(UIAnimationEvent.Close).Move(home, 0.8f, ease: Ease.InQuad),
            },
        });
    }

    [Template("UI/Items/ItemType/ItemShop")]
    static SceneObject Offer()
    {
        var figure = new SceneObject("Figure")
        {
            Picture(GardenIcons.Shade, 280).Named("Shadow").At(Spot.Middle).As(out Image shadow),
            Picture(null, 320).Named("Icon").At(Spot.Middle).As(out Image icon),
            Picture(GardenIcons.Cat, 130).Named("Cat").At(Spot.Middle, 110, 130),
            Picture(null, 170).Named("Sign").At(Spot.Middle, 130, -70).As(out Image sign),
            Badge("Best", out var best).At(Spot.Middle, -130, 90),
            Badge("Boxes", out var boxes).At(Spot.Middle, 130, 90),
        }.Size(266, 176);
        // ItemShop gives places and sizes in the units before this scaling: an icon of 320 is seen
        // 160 wide.
        figure.Rect!.LocalScale = new(0.5f, 0.5f, 1);
        // Its pictures stand high, and the words below them need the room.
        figure.Rect.Pivot = new(0.5f, 0.34f);
        // ItemShop hides and recolours the best badge through the parent of its number, so that
        // label must lie directly in the object that has the Box.
        var item = new ItemShop
        {
            TextCenter = best,
            TextBoxesCount = boxes,
            IconBoxesCount = boxes.Object.Parent,
            Cat = figure.Child("Cat"),
        };
        // The buy button and the later text are both 92 high: ItemShop shows one or the other, and
        // nothing above them moves. The description takes the height that is left.
        var parts = Column(
            Caption("", 34).Size(250, 52).As(out Label title),
            figure,
            Caption("", 40).As(out Label value),
            Text("", 27).Grows().As(out Label text),
            Caption("", 25).As(out Label lasting),
            MainButton("", Icons.Coin).Named("Buy").Size(244, 92).AtLeast(200, 92).As(out Button buy),
            Text("shop_later", 26).AtLeast(-1, 92).As(out Label later)).OnPanel().Filling(8).Spaced(4).Padded(new(4, 4, 4, 12));
        var (ground, strip) = (new Box(), new Box { IsSolid = false });
        var header = new SceneObject("Header") { strip }.Filling(5);
        // Turns the filling header into a strip at the top: it starts 5 below the edge, inside the
        // border that ItemShop.Paint draws, and ends at 66, so it is 61 high.
        header.Rect!.AnchorMin = new(0, 1);
        header.Rect.OffsetMin = new(5, -66);
        // The header is added before the parts, so that the title is drawn over the strip.
        var card = new SceneObject { item, ground, header, parts };
        item.Background = ground;
        item.Header = strip;
        item.Title = title;
        item.Icon = icon;
        item.ShadowIcon = shadow;
        item.AutomationIcon = sign;
        (item.Text, item.Lasting, item.Value, item.TextBloxker, item.Button) = (text, lasting, value, later, buy);
        (item.IconPrice, item.Price) = (buy.Object.GetBelow<Image>(alsoInactive: true), buy.Object.GetBelow<Label>(alsoInactive: true));
        return card.Size(290, 464);
    }

    /// <summary>
    /// ItemShop asks for this page when an offer in the shop would be a loss. The card has to stand
    /// before the window here, for making it sets the variables that the window takes.
    /// </summary>
    [Template("UI/Parts/Base/PurchaseConfirm")]
    static SceneObject Confirm() => new()
    {
        Card(760, 0,
            Title("shop_confirm"),
            Picture(null, 260).As(out Image icon),
            Caption("", 52).As(out Label title),
            Text("", 38).As(out Label text),
            Caption("", 34).As(out Label lasting),
            MainButton("", Icons.Gem).Named("Buy").Runs<WindowPurchaseConfirm>(static window => window.Action())
                .As(out Button buy).As(out Image currency).As(out Label price),
            CloseButton()),
        new WindowPurchaseConfirm
        {
            Pages = { Page.PurchaseConfirm },
            Icon = icon,
            Title = title,
            Text = text,
            Lasting = lasting,
            Price = price,
            IconPrice = currency,
            BtnAction = buy,
        },
    };

    /// <summary>
    /// The huge radius keeps the ends round however wide the number makes the badge. ItemShop sets
    /// this look or the light one anew for each offer, as a kept card may have shown the other
    /// before.
    /// </summary>
    public static BoxLook RedBadge =>
        new(Color.Hex(0xFF7A6B), Color.Hex(0xEE3B3B)) { Radius = float.MaxValue, Border = 8, BorderColor = Color.White, Shadow = 8 };

    /// <summary>For red numbers.</summary>
    public static BoxLook LightBadge =>
        new(Color.White, Color.Hex(0xFFE9E4)) { Radius = float.MaxValue, Border = 8, BorderColor = Color.Hex(0xEE3B3B), Shadow = 8 };

    /// <summary>A number in a round sign. A long one makes it wider.</summary>
    static SceneObject Badge(string name, out Label number) =>
        Row(Caption("", 64).AtLeast(84, 120).As(out number)).Padded(new(18, 0)).Named(name)
            .With(new Box { Look = RedBadge, IsSolid = false });
}
