/*
 * Builds the result, level, skin, settings and no-ads pages, from methods that a Template
 * attribute ties to a path. A method lays out its card first and catches the controls it needs
 * through `As(out ...)`; then it hands them to a window component that sits beside the card in the
 * returned object. The two kinds of grid cell are made differently: a level cell has a template of
 * its own, while the skin cells are built together with their window and share a list with it.
 */
namespace Fairground.Quiblo;

/// <summary>The windows that are cards over the game.</summary>
static class Cards
{
    /// <summary>
    /// Five cells of 124 take 620 of the 880 that the levels card is wide, before gaps; three skins
    /// of 240 take 720 of the same width.
    /// </summary>
    const int LevelsInARow = 5;
    const int SkinsInARow = 3;

    [Template("UI/Parts/Base/Result")]
    static SceneObject Result()
    {
        var card = Card(760, 0,
            Caption("", 72).As(out Label title),
            Text("result_done", 44),
            Row(Number("result_moves", out var moves), Number("result_time", out var time)),
            MainButton("result_next", Icons.Play).With(new Painted()).With(new EnterKey()).As(out Button next));
        return new()
        {
            new WindowResultQuiblo { Pages = { Page.Result }, Title1 = title, ValueMoves = moves, ValueTime = time, ButtonNext = next },
            card,
        };
    }

    [Template("UI/Parts/Base/Levels")]
    static SceneObject AllLevels()
    {
        // The grid is left empty here. Its rect goes to the window as the parent for items, with
        // the item type whose name ends the path of Level below.
        var levels = Grid(LevelsInARow, 124, 124);
        var card = Card(880, 1300, Title("main_levels"), List(levels), CloseButton());
        return new()
        {
            new WindowLevels
            {
                Pages = { Page.Levels },
                ItemsParent = levels.Rect,
                ReferenceType = ReferenceType.Scenes,
                ItemType = UIItemType.ItemLevel,
            },
            card,
        };
    }

    [Template("UI/Items/ItemType/ItemLevel")]
    static SceneObject Level()
    {
        var done = Picture(Icons.Check, 52).At(Spot.BottomRight, 4, 10);
        // The button is made without text, since its label goes to the item as the place for the
        // number.
        var button = Button("").As(out Button press).As(out Label number);
        var here = new SceneObject("Here") { new Box { Look = NextRing } }.Filling();
        button.Add(here);
        button.Add(done);
        return button.With(new ItemLevelQuiblo { Button = press, Text = number, Toggle = done, Here = here });
    }

    /// <summary>
    /// Made anew on each read, so the ring follows whatever look is current at that moment; a
    /// static field would keep the first one.
    /// </summary>
    static BoxLook NextRing => new(Color.Clear) { Radius = UiLook.Current.Radius, Border = 8, BorderColor = UiLook.Current.Accent };

    [Template("UI/Parts/Base/SkinUnlocked")]
    static SceneObject SkinUnlocked()
    {
        var card = Card(640, 0, Title("skin_unlocked"), Picture(Icons.Palette, 220), MainButton("result_next").As(out Button close));
        return new() { new WindowSkinUnlockedQuiblo { Pages = { Page.SkinUnlocked }, BtnClose = close }, card };
    }

    [Template("UI/Parts/Base/Settings")]
    static SceneObject Settings()
    {
        // In each toggle row `As` has to come before `With`, because the component made inside
        // `With` already reads the caught toggle.
        var card = Card(760, 0,
            Title("settings_title"),
            Toggle("settings_sound").As(out Toggle sounds).With(new UIToggle { Toggle = sounds, DataBoolId = Records.Sounds }),
            Toggle("settings_music").As(out Toggle music).With(new VolumeSwitch { Toggle = music, Volume = Records.MusicVolume }),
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

    [Template("UI/Parts/Common/NoAds")]
    static SceneObject NoAds() => OfferCards.NoAds(Records.RemoveAds);

    [Template("UI/Parts/Base/Skins")]
    static SceneObject Skins()
    {
        var items = new List<ItemSkinQuiblo>();
        // Select is lazy, so ToArray is what runs Skin for each record and fills `items`. Without
        // it the list would still be empty when the window copies it below. Seven skins give seven
        // cells, in rows of 3, 3 and 1.
        var places = SkinTable.Skins.Records.Select(_ => Skin(items)).ToArray();
        var window = new WindowSkinSelection { Pages = { Page.Inventory } };
        window.Items.AddRange(items);
        return new() { window, Card(880, 0, Title("main_skins"), Grid(SkinsInARow, 240, 300, places), CloseButton()) };
    }

    /// <summary>
    /// Returns the cell for the grid and adds its item to the caller's list, so cells and items
    /// keep the same order.
    /// </summary>
    static SceneObject Skin(List<ItemSkinQuiblo> items)
    {
        var place = Slot(Column(Picture(null, 170).As(out Image icon), Text("", 34).As(out Label title)));
        var item = new ItemSkinQuiblo { Icon = icon, Title = title };
        items.Add(item);
        return place.With(item);
    }

    static SceneObject Number(string key, out Label number) => Slot(Column(Text(key, 34), Caption("", 64).As(out number)));
}
