namespace Fairground.Runtime;

/// <summary>A window that shows one table as rows. Whoever derives from it says when they are drawn.</summary>
public class WindowCollection : Window
{
    readonly TableRows rows;

    public WindowCollection() => rows = new TableRows(this);

    public RectTransform? ItemsParent { get; set; }

    public ReferenceType ReferenceType { get; set; }

    public CollectionType CollectionType { get; set; } = CollectionType.Datas;

    public UIItemType ItemType { get; set; } = UIItemType.None;

    protected IReadOnlyList<IUIItem?> Items => rows.Items;

    public override SceneObject? GetItemsParent(int index) => ItemsParent?.Object;

    /// <summary>Draws the rows or, once they are there, lets each of them refresh itself.</summary>
    public virtual void UpdateAll() => rows.Update(ReferenceType, CollectionType, ItemType);

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (TableRows.FaultOf(ItemsParent, ReferenceType, CollectionType, ItemType) is { } fault)
            Log.Error(fault, this);
    }
}
