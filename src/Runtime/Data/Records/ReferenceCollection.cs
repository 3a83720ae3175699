namespace Fairground.Runtime;

/// <summary>A design table: all things of one kind that a game knows.</summary>
[Shared]
public abstract class ReferenceCollection(ReferenceType type = ReferenceType.None)
{
    IReadOnlyList<IReference>? itemsSorted;
    Dictionary<string, IReference>? itemsDict;

    /// <summary>Whether the player has a record of everything in the table, or only of what he came by.</summary>
    public bool FullInitialize { get; set; } = true;

    /// <summary>In the order of authoring.</summary>
    public abstract List<IReference> Items { get; }

    /// <summary>By their order; those of the same order as authored.</summary>
    public virtual IReadOnlyList<IReference> ItemsSorted => itemsSorted ??= [.. Items.OrderBy(item => item.Order)];

    public IReadOnlyDictionary<string, IReference> ItemsDict => itemsDict ??= ById();

    /// <summary>That of its records; while there are none, its own.</summary>
    public virtual ReferenceType Type { get => Items is [var first, ..] ? first.Type : type; set => type = value; }

    /// <summary>Null when there is none of that id and kind.</summary>
    public T? GetRef<T>(string? id) where T : class
    {
        if (ItemsDict.TryGetValue(id ?? "", out var found))
            return found as T;
        Log.Error($"Can't find resource: '{id}'");
        return null;
    }

    /// <summary>Null when the table knows no such kind of record.</summary>
    public abstract IReference? CreateItem(Dictionary<string, object?>? data);

    /// <summary>Takes over a list that was changed outside.</summary>
    public virtual void Save(List<IReference> list) => Forget();

    public virtual Dictionary<string, object?> Serialize() => new()
    {
        ["items"] = ItemsSorted.Select(object? (item) => item.Serialize()).ToList(),
        ["type"] = (long)Type,
    };

    public virtual void Deserealize(Dictionary<string, object?>? data)
    {
        if (data.Extract<List<object?>>("items") is { } items)
        {
            foreach (var item in items)
                Update(item as Dictionary<string, object?>);
        }
        else
        {
            Log.Error("itemsData == null");
        }
        type = (ReferenceType)data.Extract<long>("type");
    }

    /// <summary>Changes the record of that id, or adds one.</summary>
    public void Update(Dictionary<string, object?>? data)
    {
        if (data is null)
            return;
        if (ItemsDict.TryGetValue(IdIn(data), out var known))
            known.Deserealize(data);
        else if (CreateItem(data) is { } created)
            Save([.. Items, created]);
        Forget();
    }

    public void Remove(string id)
    {
        var items = Items;
        var index = items.FindLastIndex(item => item.Id == id);
        if (index >= 0)
            items.RemoveAt(index);
        Save(items);
        Forget();
    }

    /// <summary>For authoring tools: one more like the last.</summary>
    public virtual Dictionary<string, object?> NewItem() => CreateItem(Items[^1].Serialize())?.Serialize() ?? [];

    /// <summary>The id of a stored record.</summary>
    protected virtual string IdIn(Dictionary<string, object?> data) => data.Extract<string>("id") ?? "";

    /// <summary>After each change, so that no lookup answers from a former state.</summary>
    protected virtual void Forget()
    {
        itemsSorted = null;
        itemsDict = null;
    }

    Dictionary<string, IReference> ById()
    {
        var found = new Dictionary<string, IReference>();
        foreach (var item in Items)
            found[item.Id] = item;
        return found;
    }
}
