/*
 * Lays out the shop's windows and their parts as templates: the shelves with their tabs, one row
 * of goods, the weapons the player has with him, one place for equipment, and the question before
 * a deal. Each method builds its widgets, takes out the labels, pictures and buttons that will
 * change, and hands them to the component that runs the window or row. Clicks go back to that
 * component, or out as messages to the UI.
 */
using static Fairground.Runtime.ItemShopType;

namespace Fairground.Tarnvey;

/// <summary>The player still stands in the middle of the camp. What he has with him is on one side of him, the shop on the other.</summary>
static class ShopCards
{
    const string Folder = "UI/Parts/Base/";

    const float RowWidth = 680, RowHeight = 116, ListHeight = 560;

    /// <summary>
    /// The tabs, the list and the sell button are made first, because the window component is given
    /// references into all of them.
    /// </summary>
    [Template(Folder + "Armory")]
    static SceneObject Armory()
    {
        var list = List().Spaced(10);
        // 28 wider than a row, so 680 fits into 708. In height it may give way from 560 down to
        // 380.
        list.Size(RowWidth + 28, ListHeight).AtLeast(RowWidth + 28, 380).Grows(0, 0);
        // The rows belong in what the scroll view moves, not in the list's own object.
        var shelves = list.Get<ScrollView>()!.Content!.Object;
        // Rifles and second weapons share the first tab; the other three hold what is worn.
        var tabs = Tabs(
            Shelf("shop_arms", false, ItemPrimary, ItemSecondary),
            Shelf("shop_hats", true, ItemHelmet),
            Shelf("shop_scarves", true, ItemNeck),
            Shelf("shop_packs", true, ItemBags));
        // Without words of its own: its label goes to the window as SellText.
        var sell = Button("").Named("Sell").Size(330, 92).AtLeast(330, 92).As(out Label price);
        // The dearest things have long prices.
        sell.Child("Face")!.Padded(new(18, 8, 18, 16));
        price.SmallestSize = 22;
        // With its margin of 8 this takes 330, as much as the sell button; together they leave 20
        // of the 680 below the list free.
        var info = Text("", 32).Named("Info").Size(322, 104).As(out Label words);
        words.Align = TextAlign.Left;
        var window = new WindowArmory
        {
            Pages = { Page.Shop, Page.CloakRoom },
            Shelves = shelves,
            Info = words,
            SellButton = sell.Get<Button>(),
            SellText = price,
        };
        // Looks among inactive objects too, so that no tab is missed because it is hidden.
        window.Departments.AddRange(tabs.GetAllBelow<Department>(alsoInactive: true));
        var panel = Panel(tabs, list, new SceneObject("Below") { info.At(Spot.Left, 8), sell.At(Spot.Right) }.Size(RowWidth, 104).OnPanel())
            .Named("Wares").Padded(new(24, 24, 24, 36)).Spaced(14);
        // The window component sits on the root, above the tabs: Department looks for it upwards
        // and does nothing if it finds none.
        return new() { window, Hud(panel.Stands(upright: (Spot.Bottom, 0, 190), wide: (Spot.Right, 0, -50))) };
    }

    static SceneObject Shelf(string key, bool isToWear, params ItemShopType[] types)
    {
        // Department must be on the same object as the tab's Toggle, since it takes the Toggle
        // from there and listens to it.
        var tab = Tab(key).Size(170, 96).With(new Department { Types = types, IsToWear = isToWear });
        tab.Child("Face")!.Padded(new(8, 8, 8, 16));
        return tab;
    }

    /// <summary>
    /// One row of the list. ItemShop gets all the parts that depend on the state of the goods; the
    /// check mark, the buy button and the use button lie over each other at the right, so they
    /// can't sensibly be seen together.
    /// </summary>
    [Template("UI/Items/ItemType/ItemShop")]
    static SceneObject Row()
    {
        var border = new SceneObject("Border")
        {
            new Box { Look = new(Color.Clear) { Radius = 26, Border = 6, BorderColor = Theme.Olive }, IsSolid = false },
        }.Filling(-2);
        var icon = Picture(null, 110).As(out Image picture).Size(150, 100).At(Spot.Left, 8);
        var name = Caption("", 36).Left().Size(230, 56).As(out Label title).At(Spot.Left, 166);
        var news = new SceneObject("New")
        {
            new Box { Look = new(Theme.Brick) { Radius = 18 }, IsSolid = false },
            Caption("shop_new", 24).Size(96, 34).As(out Label fresh).At(Spot.Middle),
        }.Size(104, 36).At(Spot.TopLeft, 6, 4);
        fresh.Tint = Color.White;
        // The buy button takes 12 + 216 = 228 from the right, so 236 leaves a gap of 8 beside it.
        var locked = Widgets.Row(Picture(Icons.Lock, 50), Caption("", 36).As(out Label level)).Named("Locked").At(Spot.Right, 236);
        var chosen = Picture(Icons.Check, 64).Named("Chosen").At(Spot.Right, 24);
        chosen.Get<Image>()!.Tint = Theme.Olive.Lighter(-0.15f);
        var buy = MainButton("").Named("Buy").Size(216, 88).AtLeast(216, 88)
            .Runs<ItemShop>(static row => row.Buy()).As(out Button button).At(Spot.Right, 12);
        var use = Button("shop_use").Named("Use").Size(216, 88).AtLeast(216, 88)
            .Runs<ItemShop>(static row => row.Select()).At(Spot.Right, 12);
        // The buy button's own label shows the price. The button itself was taken out above, so
        // ItemShop has both.
        buy.As(out Label price);
        var item = new ItemShop
        {
            Title = title,
            Icon = picture,
            IconLocked = locked,
            IconSelected = chosen,
            IconBorder = border,
            IconNewOpen = news,
            Price = price,
            ButtonBuy = button,
            IconBought = use,
            Level = level,
        };
        // Two quick clicks are a double click: none of them waits for the other.
        var press = new Button();
        // The whole row is a button as well, beside the two at its right. The handler is static
        // and is handed its ItemShop, so it holds on to nothing that was built here.
        press.Clicked.Runs<ItemShop>(static row => row.OnClick());
        // The least size equals the size, so that a long list scrolls and doesn't squeeze its
        // rows.
        return new SceneObject
        {
            item, press, new Box { Look = UiLook.Current.Slot.Box! }, new ClickSound { Sound = UiLook.Current.Press },
            icon, name, locked, chosen, buy, use, news, border,
        }.OnPanel().Size(RowWidth, RowHeight).AtLeast(RowWidth, RowHeight);
    }

    /// <summary>Weapons beside the rifle, which everybody takes.</summary>
    [Template(Folder + "Guns")]
    static SceneObject Guns()
    {
        // Left empty here and given to WindowGuns as its GunsScroller; it stands under the heading
        // for the back.
        var places = Column().Named("Places");
        var second = Place();
        // This place is made by a direct call and so is set up by hand, for the second weapon at
        // the belt.
        second.Get<ItemSelector>()!.Init(0, ItemSecondary, WeaponSlot.Secondary, false, false, false);
        var card = Panel(Text("shop_on_back", 32), places, Text("shop_at_belt", 32), second.OnPanel()).Named("With you").Tight();
        return new()
        {
            new WindowGuns { Pages = { Page.Shop }, EnableEsc = false, GunsScroller = places },
            Hud(card.With(CampParts.BelowAccount)),
        };
    }

    /// <summary>A place of the player's equipment, with what is in it.</summary>
    [Template("UI/Items/ItemType/ItemWindowSelectItem")]
    public static SceneObject Place()
    {
        // Handed to ItemSelector as its SelectionBorder; it reaches 2 beyond the place on each
        // side.
        var border = new SceneObject("Border")
        {
            new Box { Look = new(Color.Clear) { Radius = 26, Border = 6, BorderColor = Theme.Gold }, IsSolid = false },
        }.Filling(-2);
        var icon = Picture(null, 96).As(out Image picture).Size(130, 92).At(Spot.Left, 12);
        var name = Caption("", 32).Left().Size(236, 50).As(out Label title).At(Spot.Left, 152);
        var locked = Picture(Icons.Lock, 64).Named("Locked").At(Spot.Right, 16);
        // Hidden at first; ItemSelector has the reference to it.
        locked.Active = false;
        return new SceneObject("Place")
        {
            new ItemSelector { ItemIcon = picture, ItemTitle = title, LockElement = locked, SelectionBorder = border },
            new Button(), new Box { Look = UiLook.Current.Slot.Box! }, new ClickSound { Sound = UiLook.Current.Press },
            icon, name, locked, border,
        }.OnPanel().Size(400, 112).AtLeast(400, 112);
    }

    /// <summary>
    /// Asks before a deal is done. No sends the cancel message; yes can come from the button, by
    /// way of Agree, or from the key, which sends the same message directly.
    /// </summary>
    [Template("UI/Parts/Common/Deal")]
    static SceneObject Question()
    {
        var card = Card(860, 0,
            Title("").As(out Label title),
            Text("", 44).As(out Label text),
            Widgets.Row(
                Button("shop_no").Tells(Message.ItemShopOperationCancel),
                MainButton("shop_yes").Runs<WindowApplyOperation>(static _ => Agree())));
        // Beside the button: a key is never the second click on a price.
        var key = new SceneObject("Key") { new Button(), new EnterKey() }.Tells(Message.ItemShopOperationAply);
        // The canvas order for questions and OverAnyPage let it come up over whatever page is
        // open.
        return new()
        {
            new WindowApplyOperation { OverAnyPage = true, CaptionTitle = title, CaptionText = text, PageOnClose = Page.None },
            new Canvas { Order = CanvasOrder.Questions }, card, key,
        };
    }

    // In upright windows the question comes up over what can be bought.
    static void Agree()
    {
        // The second click of a double click on a price could land on the yes button that has just
        // appeared there. It is passed over, and the question stays until a click of its own.
        if (!DoubleClick.IsSecond())
            StaticType.UI.Reaction(Message.ItemShopOperationAply);
    }
}
