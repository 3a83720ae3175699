namespace Fairground.Runtime;

/// <summary>
/// A runtime table: all that the player has of one kind. A change of any record marks the table, and the profile
/// writes what is marked.
/// </summary>
[Shared]
public abstract partial class DataCollection
{
    readonly List<Data> items = [];
    readonly Dictionary<string, Data> dictionary = [];
    readonly Dictionary<string, Data> dictionaryId = [];
    IReadOnlyList<Data>? itemsSorted;
    ReferenceCollection? reference;

    /// <summary>Raised when a record changes, comes or goes.</summary>
    public Signal OnChangedCollection { get; } = new();

    /// <summary>Has something that no file has yet.</summary>
    public bool Changed { get; set; }

    public abstract ReferenceType ReferenceType { get; }

    /// <summary>In the order in which they came.</summary>
    public virtual IReadOnlyList<Data> Items => items;

    /// <summary>In the order of the design table.</summary>
    public virtual IReadOnlyList<Data> ItemsSorted =>
        itemsSorted ??= [.. items.OrderBy(item => item.Reference?.Order ?? long.MaxValue)];

    /// <summary>By design id; of several records the latest.</summary>
    public IReadOnlyDictionary<string, Data> Dictionary => dictionary;

    /// <summary>By their own ids.</summary>
    public IReadOnlyDictionary<string, Data> DictionaryId => dictionaryId;

    /// <summary>The design table; null when this game has none.</summary>
    public virtual ReferenceCollection? Reference
    {
        get => reference ??= ReferenceType.GetRefs<ReferenceCollection>();
        set => reference = value;
    }

    public virtual double EarningPerSecond => 0;

    /// <summary>Whether there is a record of that design id.</summary>
    public bool Contains(string key) => dictionary.ContainsKey(key);

    /// <summary>The record of that design id; null when there is none or it is no T.</summary>
    public T? GetItem<T>(string? id) where T : class => dictionary.GetValueOrDefault(id ?? "") as T;

    /// <summary>Makes the player a record of something that he had none of.</summary>
    public void Add(string referenceId)
    {
        if (Create(referenceId) is not { } record)
            return;
        Add(record);
        Send();
    }

    public virtual void Add(Data record)
    {
        record.DataCollection = this;
        record.ReferenceCollection = Reference;
        items.Add(record);
        dictionary[record.ReferenceId] = record;
        dictionaryId[record.Id] = record;
        record.OnChangedItem.Add(Send);
        itemsSorted = null;
    }

    /// <summary>Takes the last record out.</summary>
    public void Remove()
    {
        if (items.Count > 0)
            Remove(items[^1]);
    }

    public virtual void Send()
    {
        Changed = true;
        OnChangedCollection.Raise();
    }

    /// <summary>A record for the player's first of this thing.</summary>
    public virtual Data? Create(IReference reference) => null;

    /// <summary>A record as it was stored.</summary>
    public virtual Data? Create(Dictionary<string, object?> data) => null;

    public virtual Data? Create(Dictionary<string, object?> data, IReference? reference) => Create(data);

    public virtual Data? Create(string referenceId) =>
        Reference?.GetRef<IReference>(referenceId) is { } design ? Create(design) : null;

    /// <summary>An own id for a new record: its number in the table or, where that is taken, the next free one.</summary>
    protected string NextId
    {
        get
        {
            var number = items.Count;
            while (dictionaryId.ContainsKey(number.ToString()))
                number++;
            return number.ToString();
        }
    }

    void Remove(Data record)
    {
        items.Remove(record);
        record.OnChangedItem.Remove(Send);
        itemsSorted = null;
        if (dictionaryId.GetValueOrDefault(record.Id) == record)
            dictionaryId.Remove(record.Id);
        if (dictionary.GetValueOrDefault(record.ReferenceId) != record)
            return;
        if (items.FindLast(item => item.ReferenceId == record.ReferenceId) is { } former)
            dictionary[record.ReferenceId] = former;
        else
            dictionary.Remove(record.ReferenceId);
    }
}
