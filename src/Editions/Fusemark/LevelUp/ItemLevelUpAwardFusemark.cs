namespace Fairground.Fusemark;

/// <summary>One thing that a new rank brings.</summary>
public sealed class ItemLevelUpAwardFusemark : UIBase, IUIItem
{
    public Image? Icon { get; set; }

    public Label? AmountText { get; set; }

    public Label? AwardNameText { get; set; }

    public UIItemType ItemType => UIItemType.ItemLevelUpAward;

    /// <summary>Takes the reward.</summary>
    public void Initialize(params object?[] parameters)
    {
        if (parameters.Get<ReferencePrice>() is not { } price)
            return;
        // Places on the track are slots with a negative amount.
        var isPlace = price.Amount < 0 || price.ResourceType == ReferenceType.Spawns;
        Icon?.Picture = isPlace ? Things.Moon : Things.Crate;
        AmountText?.Text = $"+{Math.Abs(price.Amount).ToFormatNumber()}";
        AwardNameText?.ShowKey(isPlace ? "fusemark_more_places" : "fusemark_more_slots");
    }

    public void DestroySelf() => Object.Destroy();
}
