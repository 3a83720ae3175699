namespace Fairground.Fusemark;

/// <summary>What can be won at one place of the wheel.</summary>
public sealed class ItemSpinFusemark : UIBase, IUIItem
{
    public Label? PriceText { get; set; }

    public Image? ValutaIcon { get; set; }

    public UIItemType ItemType => UIItemType.ItemSpin;

    public void Initialize(params object?[] parameters)
    {
        if (parameters.Get<IPrice>() is not { } price || Payer is not { } payer)
            return;
        Object.Name = $"ItemSpin[{price.Id}]";
        PriceText?.ShowKey(price.GetAmountString(payer));
        ValutaIcon.Show(price.GetSprite());
    }

    public void DestroySelf() => Object.Destroy();
}
