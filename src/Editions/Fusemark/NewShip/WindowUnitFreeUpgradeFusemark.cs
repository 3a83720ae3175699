/*
 * Two windows carry a ship from the offer to its better version. The first takes a slot, shows its
 * ship beside the one that a level-up would give, and puts up both prices; either button calls
 * LevelUp on the ship in that slot. Success comes at once for gems and through a callback for the
 * film. Both then go through ShowResult, which requests the next page with the ship's reference,
 * and the second window shows a ship's name, picture and earning.
 */
namespace Fairground.Fusemark;

/// <summary>Offers to make a better ship of one that was just bought.</summary>
public sealed class WindowUnitFreeUpgradeFusemark : Window
{
    readonly Rows<IUIItem> prices = new();
    DataSlot? dataSlot;

    public Image? OldUnitIcon { get; set; }

    public Label? OldUnitName { get; set; }

    public Image? NewUnitIcon { get; set; }

    public Label? NewUnitName { get; set; }

    public SceneObject? PriceAdsPlacement { get; set; }

    public SceneObject? PricePlacement { get; set; }

    public void OnAdsButtonClick()
    {
        // Only an outright false brings the warning: without a slot or a ship the chain gives
        // null, and nothing happens. Success is left to LevelUpAdsCallBack.
        if (dataSlot?.DataUnit?.LevelUp(Payer!, dataSlot, ads: true, LevelUpAdsCallBack) == false)
            Pieces.WarnOfNoVideo();
    }

    public void OnPriceButtonClick()
    {
        // The double click is asked about first, so a second click never reaches LevelUp and can't
        // pay again.
        if (!DoubleClick.IsSecond() && dataSlot?.DataUnit?.LevelUp(Payer!, dataSlot, ads: false) == true)
            ShowResult();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // A showing without a slot among its parameters keeps the slot of the one before.
        dataSlot = parameters.Get<DataSlot>() ?? dataSlot;
        if (dataSlot?.DataUnit?.Reference is not { } unit)
            return;
        // The rows outlive a showing: without this, each new one would add two more prices to the
        // old.
        prices.Clear();
        prices.Add(UIItemType.ItemPriceView, PriceAdsPlacement, unit.PriceLevelUpAds);
        prices.Add(UIItemType.ItemPriceView, PricePlacement, unit.PriceLevelUpInGems);
        // This is decided once for each showing, so gems that arrive while the window is open
        // don't wake the button.
        PricePlacement?.GetAbove<Button>()?.Interactable = unit.PriceLevelUpInGems.Check(Payer!);
        Show(unit, OldUnitIcon, OldUnitName);
        Show(unit.LevelUpUnit, NewUnitIcon, NewUnitName);
    }

    // Whether the offer was taken or not, the next one has to wait.
    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        if (Payer is { } payer)
            dataSlot?.DataUnit?.Reference?.PriceLevelUpAds.Requirement.Update(payer);
    }

    void LevelUpAdsCallBack(bool result)
    {
        if (result)
            ShowResult();
    }

    /// <summary>
    /// The ship is read from the slot at this moment, not remembered from AfterShow.
    /// </summary>
    void ShowResult() => StaticType.UI.Reaction(Message.RequestPage, Page.UnitFreeUpgradeWow, dataSlot!.DataUnit!.Reference);

    static void Show(ReferenceUnit? unit, Image? icon, Label? name)
    {
        icon.Show(unit?.GetSprite("slot", "hr"));
        name?.ShowKey(unit?.Name);
    }
}

/// <summary>The better ship that came of it.</summary>
public sealed class WindowUnitFreeUpgradeWowFusemark : Window
{
    readonly Rows<IUIItem> charDescriptors = new();

    public Label? TxtNewUnitName { get; set; }

    public Image? ImgNewUnitIcon { get; set; }

    public SceneObject? CntCharacterPlacer { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (parameters.Get<ReferenceUnit>() is not { } unit)
            return;
        TxtNewUnitName?.ShowKey(unit.Name);
        ImgNewUnitIcon.Show(unit.GetSprite("slot", "hr"));
        unit.ShowEarning(charDescriptors, UIItemType.ItemEarningViewC, CntCharacterPlacer);
    }
}
