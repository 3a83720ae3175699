namespace Fairground.Fusemark;

/// <summary>The shop and the rows of all shops.</summary>
static class ShopCards
{
    const string Items = "UI/Items/ItemType";

    [Template("UI/Parts/Base/WindowShop")]
    static SceneObject Shop()
    {
        var units = List().Named("Ships").Shows(ReferenceType.Units, UIItemType.ItemShopUnit).As(out ScrollView ships);
        var others = List().Named("Bonuses").As(out ScrollView bonuses);
        var tabs = Tabs(
            Tab("shop_ships", units).As(out Toggle tabUnits),
            Tab("shop_bonuses", others).Named("others").As(out Toggle tabOthers)
                .Switches<WindowShopFusemark>(static (window, isOn) => window.OnOthersActivate(isOn)));
        return new()
        {
            new WindowShopFusemark
            {
                Pages = { Page.Shop },
                Type = WindowType.Menu,
                TabUnits = tabUnits,
                TabOthers = tabOthers,
                UnitsScroller = ships,
                BonusesScroller = bonuses,
            },
            Card(1000, 1250, Title("shop_title"), tabs, units, others, CloseButton()),
        };
    }

    [Template($"{Items}/ItemShopUnit")]
    static SceneObject Ship()
    {
        var item = new ItemShopUnitFusemark();
        var locked = Row(Picture(Icons.Lock, 56), Caption("", 40).As(out Label needed)).Size(300, 128);
        var icon = Picture(null, 150);
        icon.Add(SlotCards.Level(out var level));
        var row = Line(item, icon, locked);
        (item.Locked, item.Needed, item.LevelText) = (locked, needed, level);
        return row;
    }

    [Template($"{Items}/ItemShopOthers")]
    static SceneObject Bonus()
    {
        var item = new ItemShopOthersFusemark();
        (item.ImageLock, item.ImageOwned) = (Picture(Icons.Lock, 80), Picture(Icons.Check, 80));
        return Line(item, Picture(null, 120), item.ImageLock, item.ImageOwned);
    }

    [Template($"{Items}/ItemShopTycoon")]
    static SceneObject Upgrade()
    {
        var item = new ItemShopTycoonFusemark { Done = Caption("shop_best", 40).Size(300, 100) };
        return Line(item, Picture(null, 120), item.Done);
    }

    [Template($"{Items}/ItemShopBoost")]
    static SceneObject TimeWarp() => Line(new ItemShopBoostFusemark(), Picture(null, 120));

    /// <summary>A picture, what it is, and a button with its price. Other things can stand in the button's place.</summary>
    static SceneObject Line(ItemShopRow item, SceneObject icon, params SceneObject[] others)
    {
        var words = Column(Caption("", 44).Left().As(out Label name), Text("", 34).Left().As(out Label description)).Grows(1, 0);
        var button = Pieces.PayButton("buy", UiLook.Current.Accent, out var place).Size(300, 128).AtLeast(300, 128).Grows(0, 0)
            .Runs<ItemShopRow>(static row => row.OnBuyClick());
        (item.Icon, item.NameText, item.Description, item.PricePlace) = (icon.Get<Image>(), name, description, place);
        item.ButtonBuy = button.Get<Button>();
        return Slot([icon, words, button, .. others]).With(item);
    }
}
