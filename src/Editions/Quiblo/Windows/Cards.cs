namespace Fairground.Quiblo;

/// <summary>The windows that are cards over the game.</summary>
static class Cards
{
    const int SkinsInARow = 3;

    [Template("UI/Parts/Base/Result")]
    static SceneObject Result()
    {
        var card = Card(760, 0,
            Caption("", 72).As(out Label title),
            Text("result_done", 44),
            Row(Number("result_moves", out var moves), Number("result_time", out var time)),
            MainButton("result_next", Icons.Play).With(new Painted()).As(out Button next));
        return new()
        {
            new WindowResultQuiblo { Pages = { Page.Result }, Title1 = title, ValueMoves = moves, ValueTime = time, ButtonNext = next },
            card,
        };
    }

    [Template("UI/Parts/Base/Levels")]
    static SceneObject AllLevels()
    {
        var card = Card(880, 1300, Title("main_levels"), List().As(out ScrollView list), CloseButton());
        return new()
        {
            new WindowLevels
            {
                Pages = { Page.Levels },
                ItemsParent = list.Content,
                ReferenceType = ReferenceType.Scenes,
                ItemType = UIItemType.ItemLevel,
            },
            card,
        };
    }

    [Template("UI/Parts/Base/Settings")]
    static SceneObject Settings()
    {
        var card = Card(760, 0,
            Title("settings_title"),
            Toggle("settings_sound"),
            Toggle("settings_music"),
            Button("settings_language", Icons.Globe).As(out Button language),
            Button("settings_no_ads", Icons.Film).As(out Button noAds),
            Button("settings_restore", Icons.Restart).As(out Button restore),
            Button("settings_rate", Icons.Star).As(out Button rate),
            CloseButton());
        return new()
        {
            new WindowSettingsQuiblo
            {
                Pages = { Page.Settings },
                BtnLanguage = language,
                BtnAds = noAds,
                BtnPurchases = restore,
                BtnRateUs = rate,
            },
            card,
        };
    }

    [Template("UI/Parts/Base/Skins")]
    static SceneObject Skins()
    {
        var items = new List<ItemSkinQuiblo>();
        var places = SkinTable.Skins.Records.Select(_ => Skin(items)).ToArray();
        var window = new WindowSkinSelection { Pages = { Page.Inventory } };
        window.Items.AddRange(items);
        return new() { window, Card(880, 0, Title("main_skins"), Grid(SkinsInARow, 240, 300, places), CloseButton()) };
    }

    static SceneObject Skin(List<ItemSkinQuiblo> items)
    {
        var place = Slot(Column(Picture(null, 170).As(out Image icon), Caption("", 36).As(out Label title)));
        var item = new ItemSkinQuiblo { Icon = icon, Title = title };
        items.Add(item);
        return place.With(item);
    }

    static SceneObject Number(string key, out Label number) => Slot(Column(Text(key, 34), Caption("", 64).As(out number)));
}
