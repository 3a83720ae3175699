namespace Fairground.Fusemark;

/// <summary>A row of slots. Lower ones are drawn over higher ones.</summary>
public sealed class ItemSlotsRowFusemark : UIBase, IUIItem
{
    public Canvas? Canvas { get; set; }

    public UIItemType ItemType => UIItemType.ItemSlotsRow;

    /// <summary>Takes its number.</summary>
    public void Initialize(params object?[] parameters)
    {
        Object.Name = $"Row[{parameters.Int()}]";
        Canvas?.Order = FieldOrder.Rows + parameters.Int();
    }

    public void DestroySelf() => Object.Destroy();
}
