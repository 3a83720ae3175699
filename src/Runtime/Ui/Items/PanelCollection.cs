namespace Fairground.Runtime;

/// <summary>Shows one table as rows, from its start on.</summary>
public class PanelCollection : UIBase, ITableView
{
    List<IUIItem?>? items;

    public RectTransform? ItemsParent { get; set; }

    public ReferenceType ReferenceType { get; set; }

    public CollectionType CollectionType { get; set; } = CollectionType.Datas;

    public UIItemType ItemType { get; set; } = UIItemType.None;

    /// <summary>Null before the first drawing.</summary>
    protected IReadOnlyList<IUIItem?>? Items => items;

    public override SceneObject? GetItemsParent(int index) => ItemsParent?.Object;

    public virtual void Draw(params object?[] parameters)
    {
        if (((ITableView)this).Fault is { } fault)
            Log.Error(fault, this);
        else
            UpdateAll();
    }

    /// <inheritdoc cref="WindowCollection.UpdateAll"/>
    public virtual void UpdateAll()
    {
        if (items is not null)
        {
            foreach (var item in items)
                item?.Initialize([]);
        }
        else if (CollectionType == CollectionType.Refs && GetRefs<ReferenceCollection>(ReferenceType) is { } references)
        {
            items = DrawItems<IUIItem>(ItemsParent?.Object, references, ItemType);
        }
        else if (CollectionType == CollectionType.Datas && GetDatas<DataCollection>(ReferenceType) is { } datas)
        {
            DebugTools.Log(DebugSubject.SubjectA, "Draw: {0}", datas.Items.Count);
            items = DrawItems<IUIItem>(datas, ItemType);
        }
    }

    protected override void OnStart() => Draw();
}
