/*
 * Builds the windows of the collection: choosing a plant for a bed, the crops with their boxes,
 * and the chances, as well as the small card for a level. Each template makes its controls first,
 * catches those that change later in out variables, and hands them to its window or item
 * component. Lists handed over this way go by position, in the order of BoxTable.Rarities.
 */
namespace Fairground.Grovil;

static class CollectionCards
{
    [Template("UI/Parts/Base/PickPlant")]
    static SceneObject PickPlant() => new()
    {
        Card(1000, 0, Title("").As(out Label title), Grid(3, 280, 290).As(out GridLayout grid), Text("pickPlant_text", 36), CloseButton()),
        new WindowPickPlant { Pages = { Page.PickPlant }, Title = title, ItemsParent = grid },
    };

    [Template("UI/Parts/Base/Crops")]
    static SceneObject Crops()
    {
        var window = new WindowCrops { Pages = { Page.Crops }, SoundOpenBox = Tones.Creak };
        // Made into an array because the captions are used twice, on the shelf and in
        // window.Types. A lazy query would build a second set for Types, and those labels would be
        // on no shelf.
        var names = BoxTable.Rarities.Select(static rarity => Caption($"plantRarity_{rarity}", 38).Left().Size(300, 50).At(Spot.TopLeft))
            .ToArray();
        var shelf = new SceneObject("Plants") { names };
        var list = SideList(shelf).Size(930, 730).AtLeast(600, 730);
        var levels = Row().Named("Levels").Spaced(12);
        var boxes = Row().Named("Boxes").Spaced(16);
        var later = Slot(Column(Picture(Icons.Lock, 120).As(out Image sign), Text("crops_later", 44).As(out Label why)))
            .Named("Later").Filling(-6);
        // The shadows of the boxes are covered too.
        later.Rect!.OffsetMin = new(-6, -20);
        // The cover is a child of the row it hides, and that row is also BoxesPanel: code that
        // empties the panel must spare it.
        boxes.Add(later);
        (window.ShopItemsBlocker, window.SignBlocker, window.TextBlocker) = (later, sign, why);
        var card = Card(-1, 0,
            Plates.Board("crops_title"),
            Turning(Column(levels, list), boxes),
            CloseButton());
        var panel = card.Descendant("Panel")!.Padded(new(32, 36, 32, 52));
        panel.Add(IconButton(Icons.Question).Opens(Page.LootBoxesInfo).At(Spot.TopLeft, 20, -20));
        if (DevelopmentInfo.IsForDevelopers)
            panel.Add(IconButton(Icons.Plus).Runs<WindowCrops>(static crops => crops.Grant()).At(Spot.TopLeft, 150, -20));
        // Added to the card itself and after its panel, so that it isn't held in by the panel's
        // padding.
        var opened = Opened(window);
        card.Add(opened);
        window.Types.AddRange(names.Select(static name => name.Get<Label>()!));
        (window.ItemsParent, window.CropsLevelsParent, window.BoxesPanel, window.UnlockGO) = (shelf.Rect, levels, boxes, opened);
        return new() { window, card };
    }

    [Template("UI/Parts/Base/LootBoxesInfo")]
    static SceneObject Chances()
    {
        var window = new WindowLootBoxesInfo { Pages = { Page.LootBoxesInfo }, PageOnClose = Page.Crops };
        // Each cell puts its label into the list of its column while it is built, so the same
        // index in all three lists means the same rarity. The array makes this happen just once;
        // going through a lazy query again would add the labels again.
        var rows = BoxTable.Rarities.Select(_ => Slot(Cell(window.Names), Cell(window.CommonValues), Cell(window.GoldenValues))).ToArray();
        var heads = Row(Spacer(280), Head(GardenIcons.Box, "boxes_common"), Head(GardenIcons.GoldenBox, "boxes_golden"));
        return new() { window, Card(940, 0, Title("boxes_title"), heads, Column(rows), CloseButton()) };
    }

    static SceneObject Head(Picture box, string key) => Column(Picture(box, 130), Text(key, 36)).AtLeast(240, -1);

    static SceneObject Cell(List<Label> column)
    {
        var cell = Caption(" ", 44).Size(250, 70).As(out Label label);
        column.Add(label);
        return cell;
    }

    /// <summary>What was in a box, over everything else. A tap anywhere closes it, and so does Enter.</summary>
    static SceneObject Opened(WindowCrops window)
    {
        var place = new SceneObject("Plant").Size(280, 290);
        // Drawn at 560 by 580, though its size stays 280 by 290. The spacers of 160 and 190 make
        // room for the extra height.
        place.Rect!.LocalScale = new(2, 2, 1);
        var worth = Row(Picture(Icons.Gem, 80), Caption("", 70).As(out Label gems)).Named("Worth");
        // The parts lie over the cover, so they let the pointer through; otherwise a tap on the
        // plant or the text wouldn't reach the cover's button.
        var parts = Column(Spacer(160), place, Spacer(190), Title("").As(out Label text), worth).Filling()
            .With(new CanvasGroup { LetsPointerThrough = true });
        (window.UnlockButton, window.TextUnlock, window.TextUnlockVal) = (place, text, gems);
        var cover = Dim().With(new Button()).With(new EnterKey()).Runs<WindowCrops>(static crops => crops.OnUnlockClick());
        // What lies behind is full of words too.
        cover.Get<Plain>()!.Top = cover.Get<Plain>()!.Bottom = UiLook.Current.Deep.Lighter(-0.4f).WithAlpha(0.92f);
        var opened = new SceneObject("Opened") { cover, parts }.Filling();
        // Hidden from the start; the window gets it as UnlockGO.
        opened.Active = false;
        return opened;
    }

    [Template("UI/Items/ItemType/ItemCropsLevel")]
    static SceneObject Level()
    {
        var ground = new Box();
        var parts = Column(Text("crops_level_0", 28).As(out Label text), Caption("", 38).As(out Label value))
            .OnPanel().Filling(6).Spaced(0).Padded(new(14, 0, 0, 0));
        // Over the card's corner: there is no room beside the numbers.
        var sign = Picture(null, 62).As(out Image icon).At(Spot.TopLeft, -24, -36);
        // The sign is added last so that it lies over the ground and the numbers.
        return new SceneObject
        {
            new ItemCropsLevel { Ground = ground, Icon = icon, Text = text, Value = value },
            ground, parts, sign,
        }.Size(174, 108);
    }
}
