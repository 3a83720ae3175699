namespace Fairground.Runtime;

/// <summary>
/// Shows one table as rows, up to date whenever it appears. A list gets one with <see cref="ExtensionMethods.Shows"/>.
/// </summary>
public class PanelCollection : UIBase
{
    readonly TableRows rows;
    bool hasStarted;

    public PanelCollection() => rows = new TableRows(this);

    public RectTransform? ItemsParent { get; set; }

    public ReferenceType ReferenceType { get; set; }

    public CollectionType CollectionType { get; set; } = CollectionType.Datas;

    public UIItemType ItemType { get; set; } = UIItemType.None;

    protected IReadOnlyList<IUIItem?> Items => rows.Items;

    public override SceneObject? GetItemsParent(int index) => ItemsParent?.Object;

    public virtual void Draw(params object?[] parameters)
    {
        if (TableRows.FaultOf(ItemsParent, ReferenceType, CollectionType, ItemType) is { } fault)
            Log.Error(fault, this);
        else
            UpdateAll();
    }

    /// <inheritdoc cref="WindowCollection.UpdateAll"/>
    public virtual void UpdateAll() => rows.Update(ReferenceType, CollectionType, ItemType);

    protected override void OnEnable()
    {
        if (hasStarted)
            UpdateAll();
    }

    protected override void OnStart()
    {
        hasStarted = true;
        // A window that looks for one of the rows has them made as it opens.
        if (Items.Count == 0)
            Draw();
    }
}
