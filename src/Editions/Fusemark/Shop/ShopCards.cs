/*
 * Builds the object trees of the shop window and of the rows that shops show, each under the path
 * in its Template attribute. A row's method makes the ItemShopRow and hands it to Line, which adds
 * the name and the pay button and ties them to the row's properties. Rows with a description go
 * through Described first. The rows get their content later, from their own UpdateItem.
 */
namespace Fairground.Fusemark;

/// <summary>The shop and the rows of all shops.</summary>
static class ShopCards
{
    const string Items = "UI/Items/ItemType";

    [Template("UI/Parts/Base/WindowShop")]
    static SceneObject Shop()
    {
        // The ship list is bound to its data here; the bonus list stays empty until
        // WindowShopFusemark creates its rows.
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
            SidePurse.Beside(
                Card(1000, 1250, Title("shop_title"), tabs, units, others, CloseButton()),
                CommonRecords.Gold, CommonRecords.Gems, CommonRecords.Premium),
        };
    }

    [Template($"{Items}/ItemShopUnit")]
    static SceneObject Ship()
    {
        // The locked place has the button's size, 300 by 128, and neither grows, so the row keeps
        // its shape when UpdateItem swaps them.
        var (locked, earning) = (Row().Size(300, 128).Grows(0, 0), Row().Gathered(Spot.Left).Grows(1, 0));
        var icon = Picture(null, 150);
        icon.Add(SlotCards.Level(out var level));
        var item = new ItemShopUnitFusemark { Locked = locked, CharactersPlacer = earning, LevelText = level };
        return Line(item, icon, earning, locked);
    }

    [Template($"{Items}/ItemRequirement")]
    static SceneObject Needed()
    {
        var ship = Picture(null, 116).As(out Image outline);
        var plate = SlotCards.Level(out var level);
        ship.Add(plate);
        return ship.With(new ItemRequirementViewFusemark { UnitIcon = outline, LevelText = level, LevelHolder = plate });
    }

    [Template($"{Items}/ItemShopOthers")]
    static SceneObject Bonus()
    {
        var item = new ItemShopOthersFusemark();
        (item.ImageLock, item.ImageOwned) = (Picture(Icons.Lock, 80), Picture(Icons.Check, 80));
        // UpdateItem shows just one of the lock, the check and the button at a time, so all three
        // can share the end of the row.
        return Described(item, item.ImageLock, item.ImageOwned);
    }

    [Template($"{Items}/ItemShopTycoon")]
    static SceneObject Upgrade()
    {
        var item = new ItemShopTycoonFusemark { Done = Caption("shop_best", 40).Size(300, 100) };
        return Described(item, item.Done);
    }

    [Template($"{Items}/ItemShopBoost")]
    static SceneObject TimeWarp() => Described(new ItemShopBoostFusemark());

    [Template($"{Items}/ItemBoostShop")]
    static SceneObject NextGrade() => Described(new ItemBoostShopFusemark());

    /// <summary>
    /// For rows with a line of text in the middle. It sets Description, which Line leaves alone; a
    /// ship's row calls Line directly, and its Description stays null.
    /// </summary>
    static SceneObject Described(ItemShopRow item, params SceneObject[] others)
    {
        var words = Text("", 34).Left().As(out Label description);
        item.Description = description;
        return Line(item, Picture(null, 120), words, others);
    }

    /// <summary>A picture, what it is, and a button with its price. Other things can stand in the button's place.</summary>
    static SceneObject Line(ItemShopRow item, SceneObject icon, SceneObject about, params SceneObject[] others)
    {
        var words = Column(Caption("", 44).Left().As(out Label name), about).Grows(1, 0);
        // The press goes to OnPress and not straight to OnBuyClick: OnPress drops the second press
        // of a double click unless the price is gold.
        var button = Pieces.PayButton("buy", UiLook.Current.Accent, out var place).Size(300, 128).AtLeast(300, 128).Grows(0, 0)
            .Runs<ItemShopRow>(static row => row.OnPress());
        (item.Icon, item.NameText, item.PricePlace) = (icon.Get<Image>(), name, place);
        item.ButtonBuy = button.Get<Button>();
        return Slot([icon, words, button, .. others]).With(item);
    }
}
