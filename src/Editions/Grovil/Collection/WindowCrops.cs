using System.Numerics;

namespace Fairground.Grovil;

/// <summary>All plants by rarity, and the boxes that their pieces come out of.</summary>
public sealed class WindowCrops : WindowGrovil
{
    const int Rarities = 4;
    const int Rows = 3;
    const float TopRow = 250;

    /// <summary>Where rows are counted from: so that all three stand in the middle, below their names.</summary>
    const float Origin = 0.445f;

    /// <summary>Whoever opens a box sees it for that long.</summary>
    const double ShortestLook = 1;

    static readonly Vector2 itemSpacing = new(20, 30);
    const int ItemSize = 200;

    readonly Rows<ItemShop> shopItems = new();
    readonly Rows<IUIItem> levelItems = new();
    SceneObject? unlockedPlant;
    double openBoxStartTime;

    public RectTransform? ItemsParent { get; set; }

    public SceneObject? CropsLevelsParent { get; set; }

    public SceneObject? BoxesPanel { get; set; }

    /// <summary>Over the boxes that are sold, until all beds were planted, and when nothing is left to find.</summary>
    public SceneObject? ShopItemsBlocker { get; set; }

    public Image? SignBlocker { get; set; }

    /// <summary>On it: why there are none.</summary>
    public Label? TextBlocker { get; set; }

    /// <summary>The names of the rarities, over their first plants.</summary>
    public List<Label> Types { get; } = [];

    /// <summary>Lies over everything while a box is open.</summary>
    public SceneObject? UnlockGO { get; set; }

    /// <summary>Where its plant appears.</summary>
    public SceneObject? UnlockButton { get; set; }

    public Label? TextUnlock { get; set; }

    /// <summary>What a piece that the player had already was worth.</summary>
    public Label? TextUnlockVal { get; set; }

    public int SoundOpenBox { get; set; } = -1;

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Grovil.LootBoxes.OnChangedCollection, UpdatePurchases);
        LayOut();
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.OpenBox && Object.IsActive)
            OpenBox(parameters.Get<FoundPart>()!);
        else if (message == Message.SlotOpened)
            UpdatePurchases();
        else if (message == Message.PartFound)
            Tell(parameters.Get<DataPlant>()!, isDuplicate: parameters.Get<bool>());
        // The piece may have made a plant.
        if (message == Message.PartFound && Object.IsActive)
            CreateLevels();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdatePurchases();
        CreateLevels();
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        levelItems.Clear();
        CloseBox();
    }

    // The plants: three in a column, one rarity after the other.

    void LayOut()
    {
        var plants = Grovil.Plants.Items.Cast<DataPlant>().ToList();
        var firstColumn = 0;
        for (var rarity = 0; rarity < Rarities; rarity++)
        {
            var ofIt = plants.FindAll(plant => plant.Reference!.Rarity == rarity);
            foreach (var (number, plant) in ofIt.Index())
                Place(plant, rarity, firstColumn + number / Rows, number % Rows);
            var label = Types[rarity];
            label.Rect.AnchoredPosition = label.Rect.AnchoredPosition with { X = PlaceOf(rarity, firstColumn) - ItemSize / 2f };
            label.Tint = Grovil.Plants.Design.PlantRaritiesColors[rarity];
            firstColumn += (ofIt.Count + Rows - 1) / Rows;
        }
        ItemsParent!.SizeDelta = new(PlaceOf(Rarities, firstColumn) - ItemSize / 2f, 0);
    }

    static float PlaceOf(int rarity, int column) => 2 * itemSpacing.X * rarity + ItemSize / 2f + (itemSpacing.X + ItemSize) * column;

    void Place(DataPlant plant, int rarity, int column, int row)
    {
        if (UIItemType.ItemPickPlantC.Create<ItemPickPlant>(ItemsParent!.Object, plant, Page.Crops) is not { } card)
            return;
        card.Object.Name = plant.ReferenceId;
        (card.Rect.AnchorMin, card.Rect.AnchorMax) = (new(0, Origin), new(0, Origin));
        card.Rect.AnchoredPosition = new(PlaceOf(rarity, column), TopRow - (itemSpacing.Y + ItemSize) * row);
    }

    /// <summary>How many plants have come to each level, or further.</summary>
    void CreateLevels()
    {
        var plants = Grovil.Plants.Items.Cast<DataPlant>().ToList();
        levelItems.Fill(
            UIItemType.ItemCropsLevel, CropsLevelsParent, Enumerable.Range(0, Grovil.Plants.Design.PlantLevelsColors.Count),
            (level, _) => [level, $"{plants.Count(plant => plant.Level >= level)}/{plants.Count}"]);
    }

    // The boxes.

    void UpdatePurchases()
    {
        if (!Object.IsActive)
            return;
        Record<DataAction>[] offers = [Grovil.LootBoxes.Owned < 1 ? BoxTable.Single : BoxTable.Free, BoxTable.Ten, BoxTable.Golden];
        shopItems.Fill(UIItemType.ItemShop, BoxesPanel, offers, static (offer, _) => [Page.Crops, new ShopItemData(offer.Data!)]);
        foreach (var (place, card) in shopItems.Index())
            card.MarkAsFirst(place == 0);
        CoverOffers();
    }

    // Those that the player owns are always open to him.
    void CoverOffers()
    {
        if (ShopItemsBlocker is not { Rect: { } cover } blocker)
            return;
        blocker.Active = !Grovil.LootBoxes.AreSold;
        blocker.MoveToFront();
        var open = Grovil.LootBoxes.Owned > 0 ? 1 : 0;
        cover.AnchorMin = new((float)open / shopItems.Count, 0);
        // While the window fades, they would shine through their cover.
        foreach (var (place, card) in shopItems.Index())
            card.Object.GetOrAdd<CanvasGroup>().Alpha = blocker.Active && place >= open ? 0 : 1;
        SignBlocker?.Picture = Grovil.Plants.AreComplete ? Icons.Trophy : Icons.Lock;
        TextBlocker?.Key = Grovil.Plants.AreComplete ? "crops_complete" : "crops_later";
    }

    void OpenBox(FoundPart found)
    {
        CloseBox();
        openBoxStartTime = Engine.Time.Now;
        UnlockGO?.Active = true;
        TextUnlock?.Text = "";
        TextUnlockVal?.Object.Parent!.Active = false;
        Sounds?.Play(SoundOpenBox, Vector3.Zero);
        unlockedPlant = UIItemType.ItemPickPlant.Create<ItemPickPlant>(UnlockButton, found.Plant, Page.Crops, found)?.Object;
    }

    void Tell(DataPlant plant, bool isDuplicate)
    {
        Sounds?.Play(isDuplicate ? Tones.PieceKnown : plant.Completed ? Tones.LevelUp : Tones.PieceFound, Vector3.Zero);
        TextUnlockVal?.Object.Parent!.Active = isDuplicate;
        TextUnlockVal?.Text = $"+{Grovil.Design.GemsForDuplicate}";
        TextUnlock?.Text = string.Format(
            (isDuplicate ? "crops_pieceDuplicate"
                : !plant.Completed ? "crops_pieceFound"
                : plant.Level > 0 ? "crops_plantLevelUp" : "crops_plantUnlocked").Translate(),
            plant.Reference!.Name.Translate());
    }

    /// <summary>A hasty second tap must not close what the first one has opened, nor pay for the box that lies below.</summary>
    public void OnUnlockClick()
    {
        if (Engine.Time.Now - openBoxStartTime < ShortestLook)
            return;
        CloseBox();
        DoubleClick.Begin();
    }

    /// <summary>For developers: plenty of everything, and pieces of ten plants.</summary>
    public void Grant()
    {
        Grovil.Gems.Increment(1e7);
        Grovil.Gold.Increment(1e10);
        for (var i = 0; i < 10; i++)
            (Grovil.Plants.Items.RandomElement() as DataPlant)?.UpgradeNTimes(4);
    }

    void CloseBox()
    {
        unlockedPlant?.Destroy();
        unlockedPlant = null;
        UnlockGO?.Active = false;
    }
}

/// <summary>How many plants have come to a level.</summary>
public sealed class ItemCropsLevel : UIBase, IUIItem
{
    public Box? Ground { get; set; }

    public Image? Icon { get; set; }

    public Label? Text { get; set; }

    public Label? Value { get; set; }

    public UIItemType ItemType => UIItemType.ItemCropsLevel;

    /// <summary>Takes the level and the count.</summary>
    public void Initialize(params object?[] parameters)
    {
        var (level, design) = (parameters.Get<int>(), Records.Grovil.Plants.Design);
        Text?.Key = $"crops_level_{level}";
        Value?.Text = parameters.Get<string>() ?? "";
        Icon.Show(design.PlantLevelsIcons[level]);
        var color = design.PlantLevelsColors[level];
        Ground?.Look = new(color.Lighter(0.2f), color) { Radius = 30, Border = 5, BorderColor = design.PlantLevelsColorsBorder[level] };
    }

    public void DestroySelf() => Object.Destroy();
}
