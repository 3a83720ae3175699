/*
 * Builds the inventory page: a WindowInventory, a bar with the way back, and six slots in two
 * columns. Inventory makes the window first, because Place adds a menu to its SlotMenus for each
 * slot while the panels are built.
 */
namespace Fairground.Rookmere;

static class InventoryCards
{
    /// <summary>
    /// The order decides the column: the first three stand on the left, the rest on the right. The
    /// Id also names the panel and picks the caption's key, as in "inventory_ring".
    /// </summary>
    static readonly (string Id, InventorySlotType Type)[] slots =
    [
        ("weapon", InventorySlotType.Weapon), ("helmet", InventorySlotType.Helmet), ("chest", InventorySlotType.Chest),
        ("ring", InventorySlotType.Ring), ("pants", InventorySlotType.Pants), ("boots", InventorySlotType.Boots),
    ];

    /// <summary>Around the leader.</summary>
    [Template("UI/Parts/Base/Inventory")]
    static SceneObject Inventory()
    {
        var window = new WindowInventory { Pages = { Page.Inventory }, PageOnClose = Page.CloakRoom };
        var places = Array.ConvertAll(slots, slot => Place(window, slot.Id, slot.Type));
        return new()
        {
            window,
            Hud(
                Row(IconButton(Icons.Back).Named("Close"), MenuCards.Plate("inventory_title", out _)).At(Spot.TopLeft),
                Column(places[..3]).Stands(upright: (Spot.Left, 0, 0), wide: (Spot.Middle, -430, 0)),
                Column(places[3..]).Stands(upright: (Spot.Right, 0, 0), wide: (Spot.Middle, 430, 0))),
        };
    }

    static SceneObject Place(WindowInventory window, string id, InventorySlotType type)
    {
        // Picture and level stand in a view of their own, apart from the caption, and the menu
        // gets all three references. The gun is just what the picture starts with.
        var view = new SceneObject("Thing")
        {
            Picture(Signs.Gun, 130).As(out Image image).At(Spot.Middle, 0, 14),
            Caption("", 40).Named("Level").As(out Label level).At(Spot.TopRight, 14, 8),
        }.Filling();
        var menu = new InventorySlotMenu { SlotId = id, SlotType = type, SlotItemImage = image, SlotItemLevelText = level, View = view };
        window.SlotMenus.Add(menu);
        return Panel().Named(id).With(menu).With(view)
            .With(Caption($"inventory_{id}", 32).Size(190, 44).At(Spot.Bottom, 0, 24)).Size(220, 232).AtLeast(220, 232);
    }

    static SceneObject With(this SceneObject panel, SceneObject part)
    {
        panel.Add(part);
        return panel.OnPanel();
    }
}
