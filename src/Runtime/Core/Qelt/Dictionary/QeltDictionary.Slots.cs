/*
 * Holds the entries in parallel arrays that share a slot as index: buckets names the newest slot
 * of each chain, next the older one behind it, and None ends the chain. Insert and Remove both ask
 * Find first; only a new key takes a slot and is linked. Remove unhooks the slot and puts it on
 * the free list, which TakeSlot uses up before it takes fresh slots or grows.
 */
using System.Collections;

namespace Fairground.Runtime;

// Each entry has a slot. Those whose hashes fall into one bucket are chained, the newest first.
public sealed partial class QeltDictionary<TKey, TValue>
{
    const int None = -1;

    readonly IEqualityComparer<TKey> comparer;
    int[] buckets = [];
    int[] hashCodes = [];
    int[] next = [];
    TKey[] keys = [];
    TValue[] values = [];
    int count;
    int version;
    int freeList;
    int freeCount;

    /// <summary>How many entries fit before it grows.</summary>
    internal int Capacity => buckets.Length;

    public bool Remove(TKey key)
    {
        var slot = Find(key);
        if (slot < 0)
            return false;
        // Walks by reference, so that the write below changes whichever link led here, the bucket
        // or an older neighbour's next. Find has proved that the slot is in this chain, so the
        // loop needs no check for its end.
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
        Make(Capacity);
        (count, freeCount) = (0, 0);
        version++;
    }

    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator()
    {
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
        return comparer.GetHashCode(key) & int.MaxValue;
    }

    int Find(TKey key)
    {
        var hash = Hash(key);
        // With 7 buckets, hashes 3 and 10 share bucket 3. If they came in that order into slots 0
        // and 1, the bucket holds 1, next[1] is 0 and next[0] is None.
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
        // Counts up only after growing, so Grow copies and links just the slots already filled.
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
        Make(Primes.AtLeast(2 * count));
        oldHashes.CopyTo(hashCodes, 0);
        oldKeys.CopyTo(keys, 0);
        oldValues.CopyTo(values, 0);
        for (var slot = 0; slot < count; slot++)
            Link(slot);
    }

    void Make(int capacity)
    {
        (buckets, hashCodes, next) = (new int[capacity], new int[capacity], new int[capacity]);
        (keys, values) = (new TKey[capacity], new TValue[capacity]);
        buckets.AsSpan().Fill(None);
        // Forgets the freed slots; callers must set freeCount to match.
        freeList = None;
    }
}
