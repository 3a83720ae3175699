namespace Fairground.Runtime;

/// <summary>
/// A runtime table: all that the player has of one kind. A change of any record marks the table, and the profile
/// writes what is marked.
/// </summary>
[Shared]
public abstract class DataCollection
{
    readonly List<Data> items = [];
    readonly Dictionary<string, Data> dictionary = [];
    readonly Dictionary<string, Data> dictionaryId = [];
    readonly Unread unread = new();
    IReadOnlyList<Data>? itemsSorted;
    ReferenceCollection? reference;
    Beyond? beyond;

    /// <summary>Raised when a record changes, comes or goes.</summary>
    public Signal OnChangedCollection { get; } = new();

    /// <summary>Has something that no file has yet.</summary>
    public virtual bool Changed { get; set; }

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

    /// <summary>How many records playing can bring. Of a file that has more the first count; the others stay in it.</summary>
    protected virtual int MostRecords => int.MaxValue;

    /// <summary>
    /// Whether the player can have more than one of a thing, as he has places of a kind. Else a second record is a remnant.
    /// </summary>
    protected virtual bool HasSeveral => Reference is not { FullInitialize: true };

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
        if (dictionary.ContainsKey(record.ReferenceId) && !HasSeveral)
            Log.Error($"A second {record.ReferenceId} is lost with the next start, unless the table says that it {nameof(HasSeveral)}.");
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

    protected void Remove(Data record)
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

    // How a table is read, completed and written.

    /// <summary>From the table's file or, when there is none, from the design table alone.</summary>
    public virtual void Load() => Load(BehaviourBase.Files?.GetFromFile(ReferenceType));

    /// <summary>From its part of a whole profile.</summary>
    public virtual void Load(string key, Dictionary<string, object?>? data) =>
        Load(data.Extract<Dictionary<string, object?>>(key));

    public virtual void Load(Dictionary<string, object?>? data)
    {
        Extract(data);
        Init();
        Changed = true;
    }

    /// <summary>Takes over what is stored: into the records that are there already, and into new ones.</summary>
    public virtual void Extract(Dictionary<string, object?>? data)
    {
        if (data.Extract<List<object?>>("items") is { } stored)
        {
            var former = HasSeveral ? items.ToList() : [];
            var kept = Merge([.. stored.OfType<Dictionary<string, object?>>()]);
            // What the copy doesn't have is what the player has given up for it.
            foreach (var record in former.Where(record => !kept.Contains(record)))
                Remove(record);
        }
        if (data is null)
            return;
        unread.KeepMembers(data);
        beyond = SavedMembers.Read(this, data);
    }

    public virtual void Add(Dictionary<string, object?> data) => Merge([data]);

    /// <summary>Gives the player a record of everything that is new in the game, and takes those of what is gone.</summary>
    public virtual void Init()
    {
        if (Reference is not { FullInitialize: true } design)
            return;
        foreach (var thing in design.Items)
        {
            if (!Contains(thing.Id) && Create(thing) is { } record)
                Add(record);
        }
        foreach (var record in items.Where(record => record.Reference is null).ToList())
        {
            Log.Warning($"Delete obsolete data: {record.ReferenceId}");
            Remove(record);
        }
    }

    /// <summary>
    /// Writes the table when it has changed. Without its design table nobody could tell what is worth keeping: the
    /// file stays as it is.
    /// </summary>
    public void Save()
    {
        if (!Changed || Reference is null || BehaviourBase.Files is not { } files)
            return;
        files.PutIntoFile(ReferenceType, Serialize());
        Changed = false;
    }

    public virtual Dictionary<string, object?> Serialize()
    {
        var stored = new List<object?>(items.Count);
        foreach (var record in items)
        {
            if (record.Reference is not null)
                stored.Add(unread.Serialize(record));
        }
        var data = unread.Serialize(stored, Reference);
        SavedMembers.Write(this, data);
        beyond?.Restore(data);
        return data;
    }

    // An own id is only the number of a record's creation, and two copies of one player's table can disagree about it.
    // What a stored record is about is said by its design id: the two together find the live record that it belongs to.

    /// <summary>A stored record without ids is nobody's.</summary>
    HashSet<Data> Merge(IEnumerable<Dictionary<string, object?>> data)
    {
        var stored = data.Select(record => new Stored(record)).Where(record => record.IsWhole).ToList();
        if (!HasSeveral)
            stored = OneOfEach(stored);
        if (Reference is { } design && stored.RemoveAll(record => IsOfAnotherVersion(record, design)) is > 0 and var others)
            Log.Info($"{ReferenceType}: {others} stored records belong to another version of the game and are kept for it.");
        if (items.Count > 0)
            Pair(stored);
        foreach (var record in stored)
        {
            if (record.Live is { } live)
                Read(live, record.Data);
            else if (items.Count < MostRecords)
                Add(record);
            else
                unread.KeepSurplus(record.Id, record.ReferenceId, record.Data);
        }
        return [.. stored.Select(static record => record.Live).OfType<Data>()];
    }

    /// <summary>Former versions could store two of a thing that the player has once: the later is the one that they showed.</summary>
    static List<Stored> OneOfEach(List<Stored> stored)
    {
        var latest = new Dictionary<string, Stored>(stored.Count);
        foreach (var record in stored)
            latest[record.ReferenceId] = record;
        return latest.Count == stored.Count ? stored : [.. latest.Values];
    }

    // A table that isn't completed from its design table has it in memory all the same.
    bool IsOfAnotherVersion(Stored record, ReferenceCollection design)
    {
        if (design.ItemsDict.ContainsKey(record.ReferenceId))
            return false;
        unread.Keep(HasSeveral ? record.Id : "", record.ReferenceId, record.Data);
        return design.FullInitialize;
    }

    /// <summary>Finds the live record of each stored one: that of the same own id, else the next of its design id.</summary>
    void Pair(List<Stored> stored)
    {
        var free = new HashSet<Data>(items);
        foreach (var record in stored)
        {
            if (dictionaryId.TryGetValue(record.Id, out var same) && same.ReferenceId == record.ReferenceId
                && free.Remove(same))
                record.Live = same;
        }
        var next = items.Where(free.Contains).GroupBy(record => record.ReferenceId)
            .ToDictionary(same => same.Key, same => new Queue<Data>(same));
        foreach (var record in stored)
        {
            if (record.Live is null && next.TryGetValue(record.ReferenceId, out var same) && same.TryDequeue(out var live))
                record.Live = live;
        }
    }

    void Read(Data live, Dictionary<string, object?> data)
    {
        var id = live.Id;
        live.Deserealize(data);
        live.Id = id;
        live.Type = ReferenceType;
        unread.KeepMembers(live, data);
    }

    void Add(Stored stored)
    {
        if (Create(stored.Data, Reference?.GetRef<IReference>(stored.ReferenceId)) is not { } record)
            return;
        record.Type = ReferenceType;
        if (dictionaryId.ContainsKey(record.Id))
            record.Id = NextId;
        Add(record);
        unread.KeepMembers(record, stored.Data);
    }

    sealed class Stored(Dictionary<string, object?> data)
    {
        public readonly Dictionary<string, object?> Data = data;
        public readonly string Id = data.Extract<string>("id") ?? "";
        public readonly string ReferenceId = Runtime.Data.StoredReferenceId(data);
        public Data? Live;

        public bool IsWhole => Id.Length > 0 && ReferenceId.Length > 0;
    }
}
