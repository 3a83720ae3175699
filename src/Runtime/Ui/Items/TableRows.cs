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
    public const int AtOnce = 64;

    public const int InEachFrame = 16;

    readonly List<(object Record, IUIItem? Row)> rows = [];
    readonly Dictionary<object, int> places = [];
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
        places.Clear();
        foreach (var (index, record) in records)
            places[record] = index;
        Refresh();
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

    void Refresh()
    {
        foreach (var gone in rows.Where(row => !places.ContainsKey(row.Record)))
            gone.Row?.DestroySelf();
        rows.RemoveAll(row => !places.ContainsKey(row.Record));
        foreach (var (_, row) in rows.ToArray())
            row?.Initialize([]);
    }

    void Make(IEnumerable<(int Index, object Record)> records, UIItemType itemType)
    {
        foreach (var (index, record) in records)
            rows.Add((record, itemType.Create(owner.GetItemsParent(index), record, index)));
        Sort();
    }

    /// <summary>What comes later may belong further up.</summary>
    void Sort()
    {
        rows.Sort((one, other) => places[one.Record].CompareTo(places[other.Record]));
        var objects = rows.Select(static row => (row.Row as Component).Alive()?.Object).OfType<SceneObject>();
        foreach (var siblings in objects.GroupBy(static row => row.Parent))
        {
            var inTurn = siblings.Select(static row => row.SiblingIndex).Order().ToList();
            foreach (var (row, place) in siblings.Zip(inTurn))
            {
                if (row.SiblingIndex != place)
                    row.SiblingIndex = place;
            }
        }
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
