namespace Fairground.Runtime;

/// <summary>Shows the picture of one record and how much the player has of it. No game uses it yet.</summary>
public sealed class ItemReferenceUniversalDrawer : UIBase
{
    public ReferenceGetter? Getter { get; set; }

    public Image? Icon { get; set; }

    public Label? Text { get; set; }

    /// <summary>The amount is a key.</summary>
    public bool NeedTranslate { get; set; }

    protected override void OnStart()
    {
        if (Getter?.Data is not { } data)
            return;
        Listen(data.OnChangedItem, Refresh);
        Refresh();
    }

    void Refresh()
    {
        if (Getter is not { Data: { } data })
            return;
        if (Icon is not null && Getter.Reference is ReferenceIcon reference)
            Icon.Picture = reference.GetSprite();
        if (NeedTranslate)
            Text?.ShowKey(data.AmountString);
        else
            Text?.Text = data.AmountString;
    }
}
