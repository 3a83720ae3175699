/*
 * Builds the card that lists all skins and the one that celebrates a new one, each together with
 * the window that fills it. Pictures and titles start empty and are set when the window is shown.
 */
namespace Fairground.Quiblo;

static class SkinCards
{
    const int SkinsInARow = 3;

    [Template("UI/Parts/Base/Skins")]
    static SceneObject AllSkins()
    {
        var window = new WindowSkinSelection { Pages = { Page.Inventory } };
        // Each call to Skin also adds an item to the window, so ToArray runs them once, here;
        // walking the lazy query again would add them twice. Places match skins by position only.
        var places = SkinTable.Skins.Records.Select(_ => Skin(window.Items)).ToArray();
        var grid = Grid(SkinsInARow, 240, 300, places);
        return new() { window, Card(880, 0, Title("main_skins"), Text("skins_about", 36), grid, CloseButton()) };
    }

    /// <summary>Only the one that is worn stands on a ground of its own: what can't be pressed is no button.</summary>
    static SceneObject Skin(List<ItemSkinQuiblo> items)
    {
        // Starts as part of every place; the item switches it on or off with IsCurrent.
        var worn = new SceneObject("Worn")
        {
            new Box { Look = UiLook.Current.Slot.Box! },
            Picture(Icons.Check, 64).At(Spot.TopRight, 14, 14),
        }.Filling();
        var picture = Column(Picture(null, 170).As(out Image icon), Text("", 34).As(out Label title)).Filling();
        var item = new ItemSkinQuiblo { Icon = icon, Title = title, Worn = worn };
        items.Add(item);
        return new("Skin") { item, worn, picture };
    }

    [Template("UI/Parts/Base/SkinUnlocked")]
    static SceneObject Unlocked()
    {
        var card = Card(640, 0,
            Title("skin_unlocked"),
            Picture(null, 260).As(out Image icon),
            MainButton("result_next").With(new PaintedButton()).As(out Button close));
        return new() { new WindowSkinUnlockedQuiblo { Pages = { Page.SkinUnlocked }, BtnClose = close, Icon = icon }, card };
    }
}
