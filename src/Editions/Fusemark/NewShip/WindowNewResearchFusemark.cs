namespace Fairground.Fusemark;

/// <summary>The player has made a ship that he never had.</summary>
public sealed class WindowNewResearchFusemark : Window
{
    /// <summary>The ships after which nobody is shown an advertisement.</summary>
    static readonly long[] freeLevels = [0, 1, 2, 3, 4, 6, 8, 10];

    /// <summary>From this ship on the player may be offered a game without advertisements, once a day.</summary>
    const long LevelShowRemoveAds = 7;

    readonly Rows<IUIItem> charDescriptors = new();
    ReferenceUnit? newUnit;

    public Label? Title { get; set; }

    /// <summary>For the greatest of these moments.</summary>
    public Particles? Stars { get; set; }

    public Label? TxtNewUnitName { get; set; }

    public Image? ImgNewUnitIcon { get; set; }

    /// <summary>The outline of the ship after it.</summary>
    public Image? ImgNexUnitHiddenIcon { get; set; }

    /// <summary>The whole hint at the next ship.</summary>
    public SceneObject? Next { get; set; }

    /// <summary>Where it says what the ship earns.</summary>
    public SceneObject? CntCharacterPlacer { get; set; }

    /// <summary>Parades all ships, once the player has the last one.</summary>
    public SceneObject? Fleet { get; set; }

    /// <summary>Shown when the window has closed.</summary>
    public ReferencePriceAds PriceShopCloseAds { get; set; } = new() { PlacementId = "new_ship", Category = "ads" };

    bool NoNeedAds => newUnit is null || freeLevels.Contains(newUnit.Level);

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (parameters.Get<ReferenceUnit>() is not { } unit)
            return;
        newUnit = unit;
        TxtNewUnitName?.ShowKey(unit.Name);
        ImgNewUnitIcon.Show(unit.GetSprite("slot", "hr"));
        unit.ShowEarning(charDescriptors, UIItemType.ItemEarningView, CntCharacterPlacer);
        var next = unit.Level < ShipTable.Ships ? unit.NextUnit : null;
        ImgNexUnitHiddenIcon.Show(next?.GetSprite("hidden", "hr"));
        Next?.Active = next is not null;
        var isNewKind = ShipPictures.BeginsFamily(unit.Level);
        Title?.ShowKey(next is null ? "fusemark_all_ships" : isNewKind ? "fusemark_new_family" : "fusemark_new_ship");
        if (next is null || isNewKind)
            Stars?.Play();
        Fleet?.Active = next is null;
        if (next is null && Fleet is { Children: [] })
            Parade(Fleet);
    }

    static void Parade(SceneObject fleet)
    {
        foreach (var ship in GetRefs<ReferenceUnits>(ReferenceType.Units)?.ItemsByLevel.Where(static ship => ship.Key > 0) ?? [])
            fleet.Add(Widgets.Picture(ship.Value.GetSprite("slot", "hr")));
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        if (NoNeedAds)
            return;
        Records.ShopCloseCount.Data?.Increment(1);
        if (GameComponent.NoAds || Payer is not { } payer)
            return;
        // Who hasn't asked for a film needn't hear that there is none.
        if (PriceShopCloseAds.Check(payer))
            PriceShopCloseAds.Pay(payer, OnPayAds);
        else
            OnPayAds(false);
    }

    // Whether it was watched or not.
    void OnPayAds(bool result)
    {
        var today = Time.Utc.ToLocalTime().DayOfYear;
        if (Records.NoAdsDay.Data is not { } lastDay || lastDay.Value == today || newUnit!.Level < LevelShowRemoveAds)
            return;
        lastDay.Set(today);
        EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: true, Page.RemoveAds);
    }
}
