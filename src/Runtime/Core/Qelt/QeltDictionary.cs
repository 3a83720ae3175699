/*
 * Wraps a library dictionary and counts its changes, so that a walk can tell when the contents
 * moved under it. Reads go straight to the wrapped entries, while the indexer's setter, Add,
 * Remove and Clear also raise the version. GetEnumerator remembers that version and compares it
 * after each pair it hands out. Whatever new method changes the entries must raise the version
 * too, or walks won't notice.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

/// <summary>
/// A dictionary for authored data, which says more about what goes wrong than the library's. A pair is removed by its
/// key alone, and nothing may change while somebody walks through it. No game uses it yet.
/// </summary>
public sealed class QeltDictionary<TKey, TValue> : IDictionary<TKey, TValue> where TKey : notnull
{
    readonly Dictionary<TKey, TValue> entries;
    int version;

    public QeltDictionary() => entries = [];

    public QeltDictionary(IEqualityComparer<TKey> comparer) => entries = new(comparer);

    public QeltDictionary(int capacity, IEqualityComparer<TKey>? comparer = null) => entries = new(capacity, comparer);

    public QeltDictionary(IDictionary<TKey, TValue> dictionary, IEqualityComparer<TKey>? comparer = null) =>
        entries = new(dictionary, comparer);

    public int Count => entries.Count;

    public bool IsReadOnly => false;

    /// <summary>
    /// A live view of the entries; walking it bypasses the version check in GetEnumerator.
    /// </summary>
    public ICollection<TKey> Keys => entries.Keys;

    public ICollection<TValue> Values => entries.Values;

    /// <summary>
    /// Copies the entries on each read, so changes to the result don't come back here. The copy
    /// compares keys by the default comparer, even if a constructor was given another.
    /// </summary>
    public Dictionary<TKey, TValue> AsDictionary => new(entries);

    public TValue this[TKey key]
    {
        get => TryGetValue(key, out var value) ? value : throw new KeyNotFoundException(key.ToString());
        set
        {
            entries[key] = value;
            // Overwriting an existing key counts as a change too, so it ends a running walk.
            version++;
        }
    }

    public TValue this[TKey key, TValue defaultValue] => TryGetValue(key, out var value) ? value : defaultValue;

    public void Add(TKey key, TValue value)
    {
        if (!entries.TryAdd(key, value))
            throw new ArgumentException($"Key already exists: {key}");
        version++;
    }

    public void Add(KeyValuePair<TKey, TValue> item) => Add(item.Key, item.Value);

    public bool ContainsKey(TKey key) => entries.ContainsKey(key);

    /// <summary>
    /// Key and value must both match, unlike in Remove, where the value is ignored.
    /// </summary>
    public bool Contains(KeyValuePair<TKey, TValue> item) => entries.Contains(item);

    public bool ContainsValue(TValue value) => entries.ContainsValue(value);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => entries.TryGetValue(key, out value);

    public bool Remove(TKey key)
    {
        var isRemoved = entries.Remove(key);
        version += isRemoved ? 1 : 0;
        return isRemoved;
    }

    public bool Remove(KeyValuePair<TKey, TValue> item) => Remove(item.Key);

    public void Clear()
    {
        // Clearing an empty dictionary adds 0 and so disturbs no walk. The count must be read
        // before the entries go.
        version += entries.Count;
        entries.Clear();
    }

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int index)
    {
        ArgumentNullException.ThrowIfNull(array);
        if (index < 0 || index > array.Length)
            throw new ArgumentOutOfRangeException(nameof(index), $"index = {index} array.Length = {array.Length}");
        // With 3 entries, an array of 5 and index 3, only 2 places are left and this throws. An
        // index equal to the length passes only when there is nothing to copy.
        if (array.Length - index < Count)
            throw new ArgumentException($"The number of elements in the dictionary ({Count}) is greater than "
                + $"the available space from index to the end of the destination array {array.Length}.");
        ((ICollection<KeyValuePair<TKey, TValue>>)entries).CopyTo(array, index);
    }

    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator()
    {
        // Runs at the first step of the walk, not when GetEnumerator is called, so changes made in
        // between are accepted.
        var begun = version;
        foreach (var entry in entries)
        {
            yield return entry;
            // Checked when the caller asks for the next pair, so a change made during the last one
            // throws as well.
            if (begun != version)
                throw new InvalidOperationException($"Enumerator version {begun} != Dictionary version {version}");
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
