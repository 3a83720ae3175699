/*
 * Builds the windows with a strip of cards, the window that offers heroes for rent, and the cards
 * and informers that go into them. Each method with a Template attribute puts together one tree of
 * scene objects under the path given there. The parts that a component has to reach are caught
 * with As or Get while the tree grows and then handed to its properties. Towers and Skins share
 * Strip, which differs for them only in window, title and height.
 */
namespace Fairground.Valdren;

/// <summary>The windows with a strip of cards.</summary>
static class StripCards
{
    const string Folder = "UI/Parts/Base/", Items = "UI/Items/ItemType/";

    const float CardWidth = 230, CardHeight = 250;

    [Template(Folder + "Towers")]
    static SceneObject Towers() => Strip(new WindowTowers { Pages = { Page.Tower } }, "towers_title", CardHeight);

    [Template(Folder + "CloakRoom")]
    static SceneObject Skins() => Strip(new WindowLevelSkins { Pages = { Page.CloakRoom } }, "heroes_title", 200);

    /// <summary>
    /// The height is that of the cards. The strip is 24 higher: 274 for towers, 224 for heroes.
    /// </summary>
    static SceneObject Strip<T>(StripWindow<T> window, string title, float height) where T : class, IUIItem
    {
        var cards = Row().Named("Cards");
        // Relies on Row bringing a LineLayout; without one this would throw.
        cards.Get<LineLayout>()!.SizesWidth = false;
        var strip = SideList(cards).Named("Strip").With(new ToggleGroup()).Size(900, height + 24);
        // Added only now because it takes the ScrollView from the finished strip. The window gets
        // it a little later with Get, so it must be on the strip by then.
        strip.Add(new DragSnapper { ScrollRect = strip.Get<ScrollView>() });
        // An empty place. The informers below have the same 560 by 170, so that they fit when a
        // window creates them in it.
        var informer = new SceneObject("Informer").Size(560, 170);
        (window.Placer, window.InformerPlacer) = (cards.Rect, informer.Rect);
        (window.Dragger, window.ToggleGroup) = (strip.Get<DragSnapper>(), strip.Get<ToggleGroup>());
        var previous = InventoryCards.Backwards(IconButton(Icons.Arrow)).Named("Previous");
        // The handlers name the base StripWindow<T>, so the same arrows work for either window.
        // They are static and get the window when pressed, instead of holding on to it.
        var closer = Row(
            previous.Runs<StripWindow<T>>(static window => window.OnScrollLeft()),
            informer,
            IconButton(Icons.Arrow).Named("Next").Runs<StripWindow<T>>(static window => window.OnScrollRight()));
        return new() { window, Card(-1, 0, Title(title), strip, closer, CloseButton()) };
    }

    /// <summary>
    /// The path takes its end from the enum member, so renaming the member moves the template as
    /// well.
    /// </summary>
    [Template(Items + nameof(UIItemType.ItemTower))]
    static SceneObject Floor()
    {
        // The with makes a copy, so the look that all slots share keeps its own radius.
        var off = UiLook.Current.Slot.Box! with { Radius = 40 };
        // Taken from the unlit look, so that the two differ in nothing but the border.
        var on = off with { Border = 10, BorderColor = Theme.Roof };
        var built = Picture(Icons.Check, 60).At(Spot.BottomRight, 6, 50);
        built.Get<Image>()!.Tint = Color.Hex(0x3DBB5C);
        var padlock = Picture(Icons.Lock, 56).At(Spot.TopRight, 6, 6);
        var card = new SceneObject
        {
            new Toggle(), new Lamp { Off = off, Lit = on }, new Box { Look = off }, new ClickSound { Sound = UiLook.Current.Press },
            Picture(null, 130).As(out Image icon).At(Spot.Top, 0, 24),
            Text("", 34).As(out Label name).Size(CardWidth - 24, 60).At(Spot.Bottom, 0, 10),
            built, padlock,
        }.Size(CardWidth, CardHeight).OnPanel();
        // In a second step, because the Toggle can be fetched only once the card exists.
        return card.With(new ItemTower
        {
            TowerIcon = icon,
            LvlCaption = name,
            LockedBG = padlock,
            UsedSkinCheckIcon = built,
            TowerToggle = card.Get<Toggle>(),
        });
    }

    [Template(Items + nameof(UIItemType.ItemTowerInformer))]
    static SceneObject FloorInformer()
    {
        // The caption begins empty: the label goes to the informer as the text of the cost.
        var build = MainButton("").Named("Build").Size(420, 128).As(out Label cost).As(out Button upgrade).At(Spot.Middle);
        // The star has to go into the child named Face; should MainButton ever name it otherwise,
        // this throws.
        build.Child("Face")!.Add(Picture(Icons.Star, 72));
        // The button, these words and the later price share the middle of the informer, so they
        // cover each other unless just one is active. The informer is given all three for that
        // reason.
        var stands = Words(Title("towers_stands"));
        var later = Row(Picture(Icons.Star, 72), Caption("", 56).As(out Label price)).OnPanel().At(Spot.Middle);
        var informer = new ItemTowerInformer
        {
            UpgradeButton = upgrade,
            UpdateButtonCostText = cost,
            UnawailableCostCaptionText = price,
            UpgradedTextPlacer = stands,
            PriceArea = later,
        };
        return new SceneObject { informer, build, stands, later }.Size(560, 170);
    }

    [Template(Items + nameof(UIItemType.ItemSkinInformer))]
    static SceneObject SkinInformer()
    {
        var wear = MainButton("heroes_wear").Size(420, 128).As(out Button play).At(Spot.Middle);
        // Unlike the button above, whose words are fixed by a key, this one has its label caught,
        // since the price is written into it.
        var buy = Button("").Named("Buy").Size(420, 150).As(out Label cost).As(out Button store).At(Spot.Middle);
        var name = Words(Title("").As(out Label caption));
        var worn = Words(Title("heroes_worn"));
        var informer = new ItemLevelSkinInfo
        {
            PlayButton = play,
            BuyButton = store,
            BuyCostText = cost,
            AdditionalCaptionText = caption,
            SelectedTextPlacer = worn,
        };
        return new SceneObject { informer, wear, buy, name, worn }.Size(560, 170);
    }

    /// <summary>
    /// The title fills a panel of 520 by 90, which leaves a margin of 20 at each side of the
    /// informer.
    /// </summary>
    static SceneObject Words(SceneObject title) => new SceneObject("Words") { title.Filling() }.Size(520, 90).OnPanel().At(Spot.Middle);

    /// <summary>No button leads here: nobody rents heroes yet.</summary>
    [Template(Folder + "Rent")]
    static SceneObject Rent()
    {
        // The window creates its offers in this row, so it gets the row's transform and no
        // finished cards.
        var offers = Row().Named("Offers").As(out RectTransform place);
        return new()
        {
            new WindowRentSkins { Pages = { Page.SkinOffer }, SkinsOfferPlacer = place },
            Card(760, 0, Title("rent_title"), offers, CloseButton()),
        };
    }

    [Template(Items + nameof(UIItemType.ItemSkinOffer))]
    static SceneObject Offer()
    {
        var card = new SceneObject
        {
            new Button(), new Box { Look = UiLook.Current.Button.Box! }, new ClickSound { Sound = UiLook.Current.Press },
            Picture(null, 170).As(out Image icon).At(Spot.Middle),
        }.Size(210, 240);
        // The button has to be on the card before it can be fetched for the offer, hence the
        // second step.
        return card.With(new ItemSkinOffer { SkinIcon = icon, ApplySkinButton = card.Get<Button>() });
    }
}
