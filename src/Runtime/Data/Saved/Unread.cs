namespace Fairground.Runtime;

/// <summary>
/// What another version of the game has stored in a table and this one knows nothing of: whole records, and members of
/// those that it knows. All of it is carried along as it is, for the player may go back to that version.
/// </summary>
sealed class Unread
{
    [KeptBetweenRuns("Types don't change while the program runs.")]
    static readonly Dictionary<Type, HashSet<string>> known = [];

    readonly Dictionary<(string Id, string ReferenceId), Dictionary<string, object?>> records = [];
    readonly Dictionary<Data, Dictionary<string, object?>> members = [];
    readonly Dictionary<(string Id, string ReferenceId), Dictionary<string, object?>> surplus = [];
    Dictionary<string, object?> ofTable = [];

    /// <summary>A record of a thing that there isn't in this version. Another of the same ids takes its place.</summary>
    public void Keep(string id, string referenceId, Dictionary<string, object?> stored) => records[(id, referenceId)] = stored;

    /// <summary>A record for which this version has no room.</summary>
    public void KeepSurplus(string id, string referenceId, Dictionary<string, object?> stored) => surplus[(id, referenceId)] = stored;

    /// <summary>The members that the record's class doesn't write itself.</summary>
    public void KeepMembers(Data record, Dictionary<string, object?> stored)
    {
        if (!known.TryGetValue(record.GetType(), out var own))
            known.Add(record.GetType(), own = [.. record.Serialize().Keys]);
        members.Remove(record);
        foreach (var (key, value) in stored)
        {
            if (own.Contains(key))
                continue;
            if (!members.TryGetValue(record, out var unread))
                members.Add(record, unread = []);
            unread[key] = value;
        }
    }

    public void KeepMembers(Dictionary<string, object?> table) =>
        ofTable = table.Where(static member => member.Key != "items").ToDictionary();

    public Dictionary<string, object?> Serialize(Data record) =>
        members.TryGetValue(record, out var unread) ? Add(unread, record.Serialize()) : record.Serialize();

    /// <summary>The table's dictionary, which then writes what it knows over the rest.</summary>
    public Dictionary<string, object?> Serialize(List<object?> items, ReferenceCollection? design)
    {
        // A thing may have come since.
        foreach (var ((_, referenceId), record) in records)
        {
            if (design?.ItemsDict.ContainsKey(referenceId) == false)
                items.Add(record);
        }
        items.AddRange(surplus.Values);
        return Add(ofTable, new() { ["items"] = items });
    }

    static Dictionary<string, object?> Add(Dictionary<string, object?> unread, Dictionary<string, object?> data)
    {
        foreach (var (key, value) in unread)
            data.TryAdd(key, value);
        return data;
    }
}
