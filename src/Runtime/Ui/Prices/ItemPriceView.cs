namespace Fairground.Runtime;

public enum PriceViewOption
{
    None = 0,
    HideRight = 1,
    HideLeft = 2,
}

/// <summary>
/// What a buy button says of its price: an amount, a word, and the picture of what is paid with. Whether the player can
/// afford it is the button's matter; the letters follow it.
/// </summary>
public class ItemPriceView : UIBase, IUIItem, ISubscriber
{
    List<PriceViewOption> option = [];
    IPrice? price;
    Button? relatedButton;
    UiSurface surface = UiLook.Current.Open;

    /// <summary>The amount.</summary>
    public Label? TextRight { get; set; }

    /// <summary>The word.</summary>
    public Label? TextLeft { get; set; }

    /// <summary>The amount stands at the left, and the word at the right.</summary>
    public bool ReverseTextPositions { get; set; }

    public Image? ValutaIcon { get; set; }

    /// <summary>Rows of several types look different and are all of this class.</summary>
    public UIItemType ItemType { get; set; } = UIItemType.ItemPriceView;

    public SceneObject? TextRightBack { get; set; }

    public SceneObject? TextLeftBack { get; set; }

    /// <summary>Shown for prices without a picture.</summary>
    public string IconByDefault { get; set; } = "";

    public Image? ImageIconBG { get; set; }

    /// <summary>
    /// Of both texts while the button doesn't answer. All three are set; without them the texts look as on any other button.
    /// </summary>
    public TextLook? DisabledFontAsset { get; set; }

    /// <inheritdoc cref="DisabledFontAsset"/>
    public TextLook? MainLeftFontAsset { get; set; }

    /// <inheritdoc cref="DisabledFontAsset"/>
    public TextLook? MainRightFontAsset { get; set; }

    public int ID { get; set; }

    string ISubscriber.Description { get => Name; set => Object.Name = value; }

    protected override void OnStart()
    {
        this.Hear(StaticType.Localization);
        // The language may have changed while nobody had seen it yet.
        if (price is not null)
            UpdateTexts(price);
    }

    // Some amounts are words.
    void ISubscriber.Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.TranslateAll && price is not null)
            UpdateTexts(price);
    }

    public void Initialize(params object?[] parameters)
    {
        ReverseTextPositions = parameters.Get<bool>();
        option = parameters.Get<List<PriceViewOption>>() ?? [];
        relatedButton = parameters.Get<Button>();
        surface = UiLook.Current.Below(Object);
        UpdateFonts();
        UpdateItem(parameters.Get<IPrice>());
    }

    /// <summary>Shows another price, or the same one anew.</summary>
    public void UpdateItem(IPrice? newPrice)
    {
        if (newPrice is null)
        {
            Log.Error($"Error of update ItemPriceView by null IPrice for item {Name}", this);
            return;
        }
        price = newPrice;
        Object.Name = $"{ItemType}[{newPrice.Id}]";
        UpdateTexts(newPrice);
        UpdateIcon(newPrice);
    }

    public void UpdateFonts() => EnableFont(relatedButton is null or { Interactable: true });

    public void EnableFont(bool enable)
    {
        var isOwn = DisabledFontAsset is not null && MainLeftFontAsset is not null && MainRightFontAsset is not null;
        TextLeft?.Look = !isOwn ? surface.Lettering : enable ? MainLeftFontAsset : DisabledFontAsset;
        TextRight?.Look = !isOwn ? surface.Lettering : enable ? MainRightFontAsset : DisabledFontAsset;
    }

    public void SetValue(string value)
    {
        TextRight?.Text = value;
        TextLeft?.Text = value;
    }

    public void DestroySelf() => Object.Destroy();

    void UpdateTexts(IPrice price)
    {
        var amount = Payer is { } payer ? price.GetAmountString(payer) : "";
        if (price.TextRight.Length > 0)
            amount = string.Format(price.TextRight.Translate(), amount);
        Write(ReverseTextPositions ? TextLeft : TextRight, amount, price.Color);
        Write(ReverseTextPositions ? TextRight : TextLeft, price.TextLeft.Translate(), price.Color);
        TextRightBack?.Active = !option.Contains(PriceViewOption.HideRight);
        TextLeftBack?.Active = !option.Contains(PriceViewOption.HideLeft);
    }

    void UpdateIcon(IPrice price)
    {
        if (ValutaIcon is null)
            return;
        ValutaIcon.Show(price.Icon.Length > 0 ? price.Icon : IconByDefault);
        ImageIconBG.Show(price.GetSprite("back"));
    }

    void Write(Label? label, string text, Color color)
    {
        if (label is null)
            return;
        label.Object.Active = text.Length > 0;
        label.Text = text;
        label.Tint = color == Color.White ? surface.Text : color;
    }
}
