namespace Fairground.Runtime;

/// <summary>Which kind of table is shown.</summary>
public enum CollectionType
{
    None = 0,

    /// <summary>What the player has.</summary>
    Datas = 1,

    /// <summary>What there is.</summary>
    Refs = 2,
}

/// <summary>
/// The rows of one table. The first update makes them, each further one lets them refresh themselves, adds what is new
/// and takes away what is gone.
/// </summary>
sealed class TableRows(UIBase owner)
{
    /// <summary>More than any screen shows at once. The others follow while the player looks at these.</summary>
    const int AtOnce = 64;

    const int InEachFrame = 16;

    readonly List<(object Record, IUIItem? Row)> rows = [];
    Routine? making;

    /// <summary>Where a row couldn't be made, there is a null.</summary>
    public IReadOnlyList<IUIItem?> Items => rows.ConvertAll(row => row.Row);

    /// <summary>The first setting that is missing.</summary>
    public static string? FaultOf(RectTransform? parent, ReferenceType table, CollectionType kind, UIItemType itemType) =>
        parent is null ? "Items Parent is NULL"
        : table == ReferenceType.None ? "referenceType == ReferenceType.None"
        : kind == CollectionType.None ? "collectionType == CollectionType.None"
        : itemType == UIItemType.None ? "itemType == UIItemType.None"
        : null;

    public void Update(ReferenceType table, CollectionType kind, UIItemType itemType)
    {
        making?.Stop();
        var records = RecordsOf(table, kind);
        Refresh([.. records.Select(record => record.Record)]);
        var known = rows.Select(row => row.Record).ToHashSet();
        var missing = records.FindAll(record => !known.Contains(record.Record));
        Make(missing.Take(AtOnce), itemType);
        if (missing.Count > AtOnce)
            making = owner.Run(MakeOthers(missing, itemType));
    }

    /// <summary>With their numbers in the table, hidden ones counted.</summary>
    static List<(int Index, object Record)> RecordsOf(ReferenceType table, CollectionType kind)
    {
        IEnumerable<(object Record, bool IsShown)>? all = kind == CollectionType.Refs
            ? table.GetRefs<ReferenceCollection>()?.ItemsSorted.Select(item => ((object)item, item.Draw))
            : table.GetDatas<DataCollection>()?.ItemsSorted.Select(item => ((object)item, item.Reference is { Draw: true }));
        return [.. (all ?? []).Index().Where(item => item.Item.IsShown).Select(item => (item.Index, item.Item.Record))];
    }

    void Refresh(HashSet<object> present)
    {
        foreach (var gone in rows.Where(row => !present.Contains(row.Record)))
            gone.Row?.DestroySelf();
        rows.RemoveAll(row => !present.Contains(row.Record));
        foreach (var (_, row) in rows.ToArray())
            row?.Initialize([]);
    }

    void Make(IEnumerable<(int Index, object Record)> records, UIItemType itemType)
    {
        foreach (var (index, record) in records)
            rows.Add((record, itemType.Create(owner.GetItemsParent(index), record, index)));
    }

    IEnumerator<Wait> MakeOthers(List<(int Index, object Record)> records, UIItemType itemType)
    {
        for (var made = AtOnce; made < records.Count; made += InEachFrame)
        {
            yield return Wait.Frame;
            Make(records.Skip(made).Take(InEachFrame), itemType);
        }
    }
}
