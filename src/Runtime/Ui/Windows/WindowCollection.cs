namespace Fairground.Runtime;

/// <summary>A window that shows one table as rows. Whoever derives from it says when they are drawn.</summary>
public class WindowCollection : Window, ITableView
{
    List<IUIItem?>? items;

    public RectTransform? ItemsParent { get; set; }

    public ReferenceType ReferenceType { get; set; }

    public CollectionType CollectionType { get; set; } = CollectionType.Datas;

    public UIItemType ItemType { get; set; } = UIItemType.None;

    /// <summary>Null before the first drawing.</summary>
    protected IReadOnlyList<IUIItem?>? Items => items;

    public override SceneObject? GetItemsParent(int index) => ItemsParent?.Object;

    /// <summary>Draws the rows or, once they are there, lets each of them refresh itself.</summary>
    public virtual void UpdateAll()
    {
        if (items is not null)
        {
            foreach (var item in items)
                item?.Initialize([]);
        }
        else if (CollectionType == CollectionType.Refs && GetRefs<ReferenceCollection>(ReferenceType) is { } references)
        {
            Log.Info("DRAW REFS", this);
            items = DrawItems<IUIItem>(ItemsParent?.Object, references, ItemType);
        }
        else if (CollectionType == CollectionType.Datas && GetDatas<DataCollection>(ReferenceType) is { } datas)
        {
            Log.Info("DRAW DATAS", this);
            items = DrawItems<IUIItem>(ItemsParent?.Object, datas, ItemType);
        }
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (((ITableView)this).Fault is { } fault)
            Log.Error(fault, this);
    }
}
