/*
 * Builds the scene objects of the shop: the window with its three tabs, the tile for one offer,
 * and the card that tells of a shortage. Each template makes its controls first, catches those the
 * logic needs with As or Get, and hands them to WindowShopNoxhall, ItemShopNoxhall or
 * WindowWarningResorceNoxhall. The grids start empty; WindowShopNoxhall draws the offers into them
 * when it is shown.
 */
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Noxhall;

static class ShopCards
{
    [Template("UI/Parts/Common/Shop")]
    static SceneObject Shop()
    {
        var tabs = new TabNavigator();
        // One grid for each tab. They are made before the card because the tab buttons and the
        // window both need them.
        SceneObject hard = Goods("Gems"), soft = Goods("Coins"), boxes = Grid(3, 340, 380).Named("Boxes");
        // Tab registers each button with the navigator while the row is built, so the order in the
        // row is also the order in TabNavigator.Tabs.
        var card = Card(1180, 0, Title("shop_title"),
            Row(
                Tab(tabs, WindowShopNoxhall.LootBoxTabId, "shop_boxes", boxes),
                Tab(tabs, WindowShopNoxhall.SoftTabId, "shop_coins", soft),
                Tab(tabs, WindowShopNoxhall.HardTabId, "shop_gems", hard)),
            hard, soft, boxes, CloseButton());
        // The player's boxes stand above it.
        card.Child("Frame")!.Get<FitLayout>()!.Padding = new(40, 310, 40, 40);
        return new()
        {
            new WindowShopNoxhall
            {
                Pages = { Page.Shop },
                TabNavigator = tabs,
                HardItemsPlace = hard,
                SoftItemsPlace = soft,
                LootBoxesItemsPlace = boxes,
            },
            card,
        };
    }

    static SceneObject Goods(string name) => Grid(4, 264, 330).Named(name);

    /// <summary>
    /// The id must be one of WindowShopNoxhall's tab ids, since the window finds the tab's items by
    /// it.
    /// </summary>
    static SceneObject Tab(TabNavigator tabs, string id, string key, SceneObject page)
    {
        var button = Button(key).Named(id);
        var mark = new SceneObject("Chosen") { new Box { Look = new(Theme.Amber) { Radius = 5 }, IsSolid = false } }
            .Size(180, 10).At(Spot.Bottom, 0, -14);
        button.Add(mark);
        tabs.Tabs.Add(new() { Id = id, PagePlace = page, ButtonSelector = button.Get<Button>()!, SelectorView = mark });
        return button;
    }

    [Template("UI/Items/ItemType/ItemShop")]
    static SceneObject Offer()
    {
        var sign = Picture(null, 44).As(out Image currency);
        // The places from the top follow from the heights: 12 + 112 = 124 for the amount, 124 + 54
        // = 178 for the contents. Whoever changes one height has to move what is below it.
        var icon = Picture(null, 112).As(out Image image).At(Spot.Top, 0, 12);
        var amount = Caption("", 38).As(out Label words).Size(300, 54).At(Spot.Top, 0, 124);
        // Only boxes write into this; gems and coins leave it alone.
        var inside = Text("", 29).As(out Label contents).Size(300, 112).At(Spot.Top, 0, 178);
        var price = Row(sign, Caption("", 40).As(out Label cost)).Named("Price").At(Spot.Bottom, 0, 20);
        cost.Look = Theme.Raised(Theme.Amber).Lettering;
        // The button is set on the item and also added to the same object below, so it belongs to
        // the tile itself and not to a child.
        var item = new ItemShopNoxhall
        {
            Button = new Button(),
            Icon = image,
            PriceValutaIcon = currency,
            PriceValutaIconPlace = sign,
            PriceAmountText = cost,
            ResourceAmount = words,
            Contents = contents,
        };
        return new SceneObject
        {
            item, item.Button, new ClickSound { Sound = UiLook.Current.Press }, new CanvasGroup(),
            new QeltView
            {
                Superposition = Superposition.Break,
                Sets =
                {
                    new QeltAnimation(Open).SetIBDDelay(0.05f).Fade(1, 0.1f, from: 0).Scale(1, 0.25f, from: 0.8f, ease: Ease.OutBack),
                },
            },
            new Box { Look = GameLooks.Plate with { Shadow = 8 } },
            new SceneObject("Below") { new Box { Look = Theme.Raised(Theme.Amber).Box! with { Shadow = 0, Radius = 26 }, IsSolid = false } }
                .Size(222, 76).At(Spot.Bottom, 0, 10),
            icon, amount, inside, price,
        };
    }

    [Template("UI/Parts/Common/Shortage")]
    static SceneObject Short()
    {
        var pay = MainButton("noxhall_get_more").Named("Get");
        var card = Card(760, 0,
            Title("").As(out Label header),
            Picture(null, 160).As(out Image icon),
            Caption("", 60).As(out Label price),
            Text("", 42).As(out Label text),
            pay,
            CloseButton());
        // AceptButtonText gets the label with the price, not the words on the button.
        var window = new WindowWarningResorceNoxhall
        {
            Header = header,
            Icon = icon,
            WarningText = text,
            AceptButtonText = price,
            PayButton = pay.Get<Button>()!,
            Pages = { Page.WarningResource },
        };
        return new() { window, new Canvas { Order = CanvasOrder.Questions }, card };
    }
}
