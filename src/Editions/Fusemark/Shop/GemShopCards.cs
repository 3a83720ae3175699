/*
 * Builds the scene trees of the gem shop, of a single gem pack, of the workshop and of the time
 * warp shop, each under the path in its Template attribute. Parts whose content changes are made
 * first, caught in out variables and then handed to a window or item component, which has to fill
 * the texts left empty here. Buttons name just a component type and a method to run on it, so a
 * tree and its component must be changed together.
 */
namespace Fairground.Fusemark;

static class GemShopCards
{
    const int Columns = 3;

    [Template("UI/Parts/Base/WindowShopGem")]
    static SceneObject Gems()
    {
        var usualPrice = Text("", 34).As(out Label usual);
        // Strikes out the old price: the anchors give the box the full width of the label and the
        // band from 0.45 to 0.55 of its height, which is a tenth of it.
        var stroke = new SceneObject("Struck") { new Box { Look = new(Pieces.Orange) { Radius = 3 }, IsSolid = false } }.Filling();
        (stroke.Rect!.AnchorMin, stroke.Rect.AnchorMax) = (new(0, 0.45f), new(1, 0.55f));
        usualPrice.Add(stroke);
        var offer = Slot(
            Picture(GemPiles.Of(2), 150),
            Column(
                Caption("", 64).As(out Label amount),
                Bar(1).As(out BarGauge rest).Size(260, 34),
                Text("", 34).As(out Label left)).Spaced(6),
            Column(usualPrice, MainButton("").Named("offer").Size(280, 120).Grows(0, 0).As(out Label price)
                .Runs<WindowShopGemFusemark>(static window => window.OnGetOffer()))).Named("Sale");
        var noAds = Slot(
            Picture(Icons.Film, 110),
            Text("shop_no_ads").Grows(1, 0),
            MainButton("").Named("noAds").Size(280, 120).Grows(0, 0).As(out Label cost)
                .Runs<WindowShopGemFusemark>(static window => window.OnRemoveADS())).Named("NoAds");
        // Starts empty and goes to the window as its ElementsPlacer. Three cells of 276 take 828
        // of the card's 960; a fourth would need 1104 and no longer fit.
        var packs = Grid(Columns, 276, 330);
        return new()
        {
            new WindowShopGemFusemark
            {
                Pages = { Page.GemShop },
                Type = WindowType.Menu,
                ElementsPlacer = packs,
                Banner = offer,
                NewSaleText = price,
                OldSaleText = usual,
                SaleAmount = amount,
                OfferTimeout = left,
                SliderOfferEnd = rest,
                RemoveADSPlace = noAds,
                RemoveADSPrice = cost,
            },
            SidePurse.Beside(Card(960, 0, Title("shop_gems"), offer, noAds, packs, CloseButton()), CommonRecords.Gems),
        };
    }

    [Template("UI/Items/ItemType/ItemShopGem")]
    static SceneObject Pack()
    {
        var hot = Row(Caption("shop_hot", 30)).Named("Hot").Padded(new(20, 4, 20, 16))
            .With(new Box { Look = UiLook.Current.Raised(Pieces.Orange) }).At(Spot.Top, 0, -26);
        var saved = Row(Caption("", 28).As(out Label percent)).Named("Saved").Padded(new(14, 2, 14, 10))
            .With(new Box { Look = UiLook.Current.Raised(Pieces.Teal) }).At(Spot.BottomRight, -66, -4);
        // Has no picture yet, since one template serves packs of different sizes. The badge with
        // the saving becomes a child of the picture and is placed relative to it, while the hot
        // badge belongs to the whole slot.
        var picture = Picture(null, 120).As(out Image icon);
        picture.Add(saved);
        var parts = Column(
            picture,
            Caption("", 48).As(out Label amount),
            MainButton("").Named("buy").Size(236, 104).Grows(0, 0).As(out Label cost)
                .Runs<ItemShopGemFusemark>(static item => item.OnBuyClick()));
        return Slot(parts.Spaced(6), hot)
            .With(new ItemShopGemFusemark
            {
                GemsIcon = icon,
                AmountGemText = amount,
                PackCostText = cost,
                HotIcon = hot,
                SalePercentIcon = saved,
                SalePercentText = percent,
            });
    }

    /// <summary>What makes everything better for good.</summary>
    [Template("UI/Parts/Base/WindowShopTycoon")]
    static SceneObject Workshop()
    {
        // Stays empty here: the window gets it as the place for its rows, unlike the list of time
        // warps, which is told its table and its kind of row directly.
        var rows = Column().Named("Rows").Grows(1, 0).Spread();
        return new()
        {
            new WindowShopTycoonFusemark { Pages = { Page.TycoonBooster }, Type = WindowType.Menu, ElementsPlacer = rows },
            SidePurse.Beside(
                Card(1000, 0, Title("shop_workshop"), Text("shop_workshop_text"), rows, CloseButton()), CommonRecords.Premium),
        };
    }

    [Template("UI/Parts/Base/WindowShopBoost")]
    static SceneObject TimeWarps()
    {
        // Made ahead of the tree because two places need the same object: the card holds the
        // button, and the FeatureChecker gets it as what features.tycoon activates.
        var workshop = Button("shop_workshop").Opens(Page.TycoonBooster);
        return new()
        {
            new WindowShopBoostFusemark { Pages = { Page.BoostShop }, Type = WindowType.Menu },
            new FeatureChecker { DataId = "features.tycoon", GameObjectActivate = workshop },
            SidePurse.Beside(
                Card(1000, 1000,
                    Title("shop_time"),
                    Text("shop_time_text"),
                    List().Shows(ReferenceType.TimeWarps, UIItemType.ItemShopBoost),
                    workshop,
                    CloseButton()),
                CommonRecords.Gold, CommonRecords.Gems),
        };
    }
}
