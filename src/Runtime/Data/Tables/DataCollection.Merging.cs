namespace Fairground.Runtime;

// An own id is only the number of a record's creation, and two copies of one player's table can disagree about it.
// What a stored record is about is said by its design id: the two together find the live record that it belongs to.
public abstract partial class DataCollection
{
    /// <summary>A stored record without ids is nobody's.</summary>
    void Merge(IEnumerable<Dictionary<string, object?>> data)
    {
        var stored = data.Select(record => new Stored(record)).Where(record => record.IsWhole).ToList();
        if (items.Count > 0)
            Pair(stored);
        foreach (var record in stored)
        {
            if (record.Live is { } live)
                Read(live, record.Data);
            else
                Add(record);
        }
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
    }

    void Add(Stored stored)
    {
        if (Create(stored.Data, Reference?.GetRef<IReference>(stored.ReferenceId)) is not { } record)
            return;
        record.Type = ReferenceType;
        if (dictionaryId.ContainsKey(record.Id))
            record.Id = NextId;
        Add(record);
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
