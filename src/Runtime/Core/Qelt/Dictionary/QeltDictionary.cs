/*
 * A hash table with chained buckets, kept in parallel arrays that share a slot number as index.
 * Lookups go through Find, and both Add and the indexer's setter through Insert, which differ only
 * in what an existing key does: Add throws, the setter overwrites. Removed slots form a free list
 * and are used again before the arrays grow, so enumeration follows slot order, which is the order
 * of insertion only while nothing has been removed. Insert, Remove and Clear raise version when
 * they change something, and a running enumeration then throws at its next step.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

/// <summary>
/// A dictionary for authored data: all its state lies in a few plain arrays. Entries keep their places, and a new one
/// takes the place that was left last.
/// </summary>
public sealed class QeltDictionary<TKey, TValue> : IDictionary<TKey, TValue> where TKey : notnull
{
    const int None = -1;

    readonly IEqualityComparer<TKey> comparer;
    /// <summary>
    /// Empty only until the constructor calls Make. Find divides by this length, so it must not be
    /// zero; even a capacity of 0 gives 3 buckets.
    /// </summary>
    int[] buckets = [];
    int[] hashCodes = [];
    int[] next = [];
    TKey[] keys = [];
    TValue[] values = [];
    /// <summary>
    /// Slots handed out so far, freed ones included; slots from here on have never been used since
    /// the last Make.
    /// </summary>
    int count;
    int version;
    /// <summary>
    /// The slot freed last; next leads on to those freed earlier. After removing slot 0 and then
    /// slot 2 it is 2, next[2] is 0 and next[0] is None, so new keys get 2, then 0.
    /// </summary>
    int freeList;
    int freeCount;

    public QeltDictionary() : this(0) { }

    public QeltDictionary(IEqualityComparer<TKey> comparer) : this(0, comparer) { }

    public QeltDictionary(int capacity, IEqualityComparer<TKey>? comparer = null)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(capacity);
        this.comparer = comparer ?? EqualityComparer<TKey>.Default;
        Make(Primes.AtLeast(capacity));
    }

    public QeltDictionary(IDictionary<TKey, TValue> dictionary, IEqualityComparer<TKey>? comparer = null)
        : this(dictionary?.Count ?? throw new ArgumentNullException(nameof(dictionary)), comparer)
    {
        // Room for all pairs was made beforehand. Keys that differ in the source but are equal to
        // the given comparer make Add throw.
        foreach (var pair in dictionary)
            Add(pair);
    }

    public int Count => count - freeCount;

    public bool IsReadOnly => false;

    /// <summary>
    /// A new list at each call, which does not follow later changes.
    /// </summary>
    public ICollection<TKey> Keys => this.Select(pair => pair.Key).ToList();

    public ICollection<TValue> Values => this.Select(pair => pair.Value).ToList();

    /// <summary>
    /// The copy compares keys with the default comparer, whatever this one uses.
    /// </summary>
    public Dictionary<TKey, TValue> AsDictionary => new(this);

    public TValue this[TKey key]
    {
        get => TryGetValue(key, out var value) ? value : throw new KeyNotFoundException(key.ToString());
        set => Insert(key, value, add: false);
    }

    public TValue this[TKey key, TValue defaultValue] => TryGetValue(key, out var value) ? value : defaultValue;

    public void Add(TKey key, TValue value) => Insert(key, value, add: true);

    public void Add(KeyValuePair<TKey, TValue> item) => Add(item.Key, item.Value);

    public bool ContainsKey(TKey key) => Find(key) >= 0;

    public bool Contains(KeyValuePair<TKey, TValue> item) =>
        TryGetValue(item.Key, out var value) && EqualityComparer<TValue>.Default.Equals(value, item.Value);

    public bool ContainsValue(TValue value) => Values.Contains(value);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value)
    {
        var slot = Find(key);
        value = slot < 0 ? default : values[slot];
        return slot >= 0;
    }

    /// <summary>By the key alone.</summary>
    public bool Remove(KeyValuePair<TKey, TValue> item) => Remove(item.Key);

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int index)
    {
        ArgumentNullException.ThrowIfNull(array);
        if (index < 0 || index > array.Length)
            throw new ArgumentOutOfRangeException(nameof(index), $"index = {index} array.Length = {array.Length}");
        // An index equal to the array's length passes the check above, and is accepted here only
        // when there is nothing to copy.
        if (array.Length - index < Count)
            throw new ArgumentException($"The number of elements in the dictionary ({Count}) is greater than the available space from index to the end of the destination array {array.Length}.");
        foreach (var pair in this)
            array[index++] = pair;
    }

    // Each entry has a slot. Those whose hashes fall into one bucket are chained, the newest first.

    /// <summary>How many entries fit before it grows.</summary>
    internal int Capacity => buckets.Length;

    public bool Remove(TKey key)
    {
        var slot = Find(key);
        if (slot < 0)
            return false;
        ref var link = ref buckets[hashCodes[slot] % Capacity];
        while (link != slot)
            link = ref next[link];
        link = next[slot];
        (hashCodes[slot], keys[slot], values[slot]) = (None, default!, default!);
        (next[slot], freeList) = (freeList, slot);
        freeCount++;
        version++;
        return true;
    }

    public void Clear()
    {
        if (count == 0)
            return;
        // New arrays of the same size let go of the old keys and values and keep the room.
        Make(Capacity);
        (count, freeCount) = (0, 0);
        version++;
    }

    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator()
    {
        // Read at the first step, not when the enumerator is requested, so changes made in between
        // go unnoticed. Overwriting a value during the loop counts as a change too.
        var begun = version;
        for (var slot = 0; slot < count; slot++)
        {
            if (hashCodes[slot] == None)
                continue;
            yield return new(keys[slot], values[slot]);
            if (begun != version)
                throw new InvalidOperationException($"Enumerator version {begun} != Dictionary version {version}");
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    int Hash(TKey key)
    {
        ArgumentNullException.ThrowIfNull(key);
        // Drops the sign bit: the remainder is then a valid bucket index, and no live entry can
        // have the hash None that marks a freed slot.
        return comparer.GetHashCode(key) & int.MaxValue;
    }

    int Find(TKey key)
    {
        var hash = Hash(key);
        var slot = buckets[hash % Capacity];
        while (slot >= 0 && !(hashCodes[slot] == hash && comparer.Equals(keys[slot], key)))
            slot = next[slot];
        return slot;
    }

    void Insert(TKey key, TValue value, bool add)
    {
        var slot = Find(key);
        if (slot >= 0 && add)
            throw new ArgumentException($"Key already exists: {key}");
        if (slot < 0)
        {
            // May replace all arrays, so the hash is stored and the bucket worked out only
            // afterwards.
            slot = TakeSlot();
            (hashCodes[slot], keys[slot]) = (Hash(key), key);
            Link(slot);
        }
        values[slot] = value;
        version++;
    }

    int TakeSlot()
    {
        if (freeCount > 0)
        {
            var free = freeList;
            freeList = next[free];
            freeCount--;
            return free;
        }
        if (count == Capacity)
            Grow();
        return count++;
    }

    void Link(int slot)
    {
        ref var bucket = ref buckets[hashCodes[slot] % Capacity];
        (next[slot], bucket) = (bucket, slot);
    }

    void Grow()
    {
        var (oldHashes, oldKeys, oldValues) = (hashCodes, keys, values);
        // A full table of 3 asks for 6 and gets 7; the next one asks for 14 and gets 17.
        Make(Primes.AtLeast(2 * count));
        oldHashes.CopyTo(hashCodes, 0);
        oldKeys.CopyTo(keys, 0);
        oldValues.CopyTo(values, 0);
        // Buckets depend on the capacity, so all chains are built anew. Growth happens only
        // without freed slots; the hash None of one would give a negative index in Link.
        for (var slot = 0; slot < count; slot++)
            Link(slot);
    }

    void Make(int capacity)
    {
        (buckets, hashCodes, next) = (new int[capacity], new int[capacity], new int[capacity]);
        (keys, values) = (new TKey[capacity], new TValue[capacity]);
        buckets.AsSpan().Fill(None);
        freeList = None;
    }
}
