namespace Fairground.Quiblo;

static class SkinCards
{
    const int SkinsInARow = 3;

    [Template("UI/Parts/Base/Skins")]
    static SceneObject AllSkins()
    {
        var window = new WindowSkinSelection { Pages = { Page.Inventory } };
        var places = SkinTable.Skins.Records.Select(_ => Skin(window.Items)).ToArray();
        return new() { window, Card(880, 0, Title("main_skins"), Grid(SkinsInARow, 240, 300, places), CloseButton()) };
    }

    static SceneObject Skin(List<ItemSkinQuiblo> items)
    {
        var place = Slot(Column(Picture(null, 170).As(out Image icon), Text("", 34).As(out Label title)));
        var item = new ItemSkinQuiblo { Icon = icon, Title = title };
        items.Add(item);
        return place.With(item);
    }

    [Template("UI/Parts/Base/SkinUnlocked")]
    static SceneObject Unlocked()
    {
        var card = Card(640, 0, Title("skin_unlocked"), Picture(Icons.Palette, 220), MainButton("result_next").As(out Button close));
        return new() { new WindowSkinUnlockedQuiblo { Pages = { Page.SkinUnlocked }, BtnClose = close }, card };
    }
}
