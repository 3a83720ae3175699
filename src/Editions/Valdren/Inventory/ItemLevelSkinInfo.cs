/*
 * Shows the picked hero and what can be done with him. Initialize wires the buttons and passes the
 * hero to UpdateItem, which can later be called alone to show another. UpdateItem moves the
 * subscription and redraws; a change in the hero's data redraws, too.
 */
namespace Fairground.Valdren;

/// <summary>The picked hero: to be worn, or to be bought.</summary>
public sealed class ItemLevelSkinInfo : UIBase, IUIItem
{
    const int BuyVibration = 100, SelectVibration = 60;

    DataUnitValdren? skin;

    public Button? PlayButton { get; set; }

    public Button? BuyButton { get; set; }

    public Label? BuyCostText { get; set; }

    public Label? AdditionalCaptionText { get; set; }

    /// <summary>Says that he is worn.</summary>
    public SceneObject? SelectedTextPlacer { get; set; }

    public UIItemType ItemType => UIItemType.ItemLevelSkinInfo;

    public void Initialize(params object?[] parameters)
    {
        // The hero comes from a function that reads the field when called, so after UpdateItem it
        // gives the one shown now.
        BuyButton?.OnPress(() => skin, Buy);
        PlayButton?.OnPress(Wear);
        UpdateItem(parameters.Get<DataUnitValdren>());
    }

    public void DestroySelf() => Object.Destroy();

    public void UpdateItem(DataUnitValdren? shown)
    {
        // The old hero is unhooked while the field still holds him.
        skin?.OnChangedItem.Remove(UpdateData);
        skin = shown;
        skin?.OnChangedItem.Add(UpdateData);
        UpdateData();
    }

    protected override void OnDestroy() => skin?.OnChangedItem.Remove(UpdateData);

    void Buy(DataUnitValdren wanted)
    {
        wanted.DataPurchase?.Buy();
        VibrationSystem?.Vibrate(BuyVibration);
    }

    void Wear()
    {
        if (skin is null)
            return;
        VibrationSystem?.Vibrate(SelectVibration);
        Records.Heroes.Data?.Current = skin;
    }

    void UpdateData()
    {
        if (skin is null || Payer is not { } payer)
            return;
        // Bought and current shows the sign, bought and not current the play button. Available
        // without being bought shows the caption, and not available the buy button with its price.
        var (isBought, isAvailable) = (skin.Bought, skin.Available(payer));
        PlayButton?.Object.Active = isBought && !skin.Current;
        SelectedTextPlacer?.Active = isBought && skin.Current;
        BuyButton?.Object.Active = !isAvailable;
        AdditionalCaptionText?.Object.Active = !isBought && isAvailable;
        AdditionalCaptionText?.ShowKey(skin.Reference?.Name);
        if (!isAvailable)
            BuyCostText?.Text = $"{"caption_buy".Translate()}\n{skin.GetFullPrice()}";
    }
}
