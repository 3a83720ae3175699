namespace Fairground.Valdren;

/// <summary>One hero closer, with what he carries.</summary>
public sealed class ItemUnitInfo : UIBase, IUIItem
{
    const int VibrationMilliseconds = 100;

    readonly Rows<ItemWeaponValdren> weapons = new();
    DataUnitValdren? unit;

    public Image? SkinIcon { get; set; }

    public Picture? DefaultUnitSprite { get; set; }

    public SceneObject? LockImage { get; set; }

    public Label? UnitName { get; set; }

    /// <summary>From the store, for whoever doesn't want to wait for chance.</summary>
    public Button? BuyButton { get; set; }

    public Label? BuyCostText { get; set; }

    /// <summary>One for each weapon.</summary>
    public List<RectTransform> WeaponsPlacers { get; init; } = [];

    public string DataId => unit?.ReferenceId ?? "";

    public UIItemType ItemType => UIItemType.ItemUnitInfo;

    public void Initialize(params object?[] parameters) => UpdateItem(parameters.Get<DataUnitValdren>());

    public void DestroySelf() => Object.Destroy();

    public void UpdateItem(DataUnitValdren? shown)
    {
        unit?.OnChangedItem.Remove(UpdateData);
        unit = shown;
        unit?.OnChangedItem.Add(UpdateData);
        UpdateData();
    }

    void OnBuyClick(DataUnitValdren wanted)
    {
        wanted.DataPurchase?.Buy();
        VibrationSystem?.Vibrate(VibrationMilliseconds);
    }

    protected override void OnStart() => BuyButton?.OnPress(() => unit, OnBuyClick);

    protected override void OnDestroy() => unit?.OnChangedItem.Remove(UpdateData);

    void UpdateData()
    {
        if (unit is null || Payer is not { } payer)
            return;
        var isAvailable = unit.Available(payer);
        SkinIcon?.Picture = unit.Reference?.GetSprite("") ?? DefaultUnitSprite;
        LockImage?.Active = !isAvailable;
        UnitName?.ShowKey(unit.Reference?.Name);
        BuyButton?.Object.Active = !isAvailable && unit.DataPurchase is not null;
        // A new language asks once more, when another hero may be shown who has no price.
        if (!isAvailable && unit is { } wanted)
            BuyCostText?.Says(() => string.Format("offer_buy".Translate(), wanted.GetFullPrice()));
        // A loaded hero's table holds all weapons that there are, until he sets out.
        var own = unit.Reference?.Weapons.ConvertAll(static weapon => weapon.ReferenceId) ?? [];
        var carried = unit.Weapons.ItemsSorted.Where(weapon => own.Contains(weapon.ReferenceId)).Take(WeaponsPlacers.Count);
        weapons.Fill(UIItemType.ItemWeaponValdren, place => WeaponsPlacers[place].Object, carried, static (weapon, _) => [weapon, true]);
    }
}
