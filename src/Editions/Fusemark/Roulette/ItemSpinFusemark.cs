namespace Fairground.Fusemark;

/// <summary>What can be won at one place of the wheel.</summary>
public sealed class ItemSpinFusemark : UIBase, IUIItem
{
    IPrice? price;

    public Label? PriceText { get; set; }

    public Image? ValutaIcon { get; set; }

    public UIItemType ItemType => UIItemType.ItemSpin;

    public void Initialize(params object?[] parameters)
    {
        price = parameters.Get<IPrice>();
        Object.Name = $"ItemSpin[{price?.Id}]";
        ValutaIcon.Show(price?.GetSprite());
        ShowAmount();
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>The player may have chosen another language since the wheel was last seen.</summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        ShowAmount();
    }

    void ShowAmount()
    {
        if (price is not null && Payer is { } payer)
            PriceText?.ShowKey(price.GetAmountString(payer));
    }
}
