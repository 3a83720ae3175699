using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

/// <summary>
/// A dictionary for authored data: all its state lies in a few plain arrays. Entries keep their places, and a new one
/// takes the place that was left last.
/// </summary>
public sealed partial class QeltDictionary<TKey, TValue> : IDictionary<TKey, TValue> where TKey : notnull
{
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
        foreach (var pair in dictionary)
            Add(pair);
    }

    public int Count => count - freeCount;

    public bool IsReadOnly => false;

    public ICollection<TKey> Keys => this.Select(pair => pair.Key).ToList();

    public ICollection<TValue> Values => this.Select(pair => pair.Value).ToList();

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
        if (array.Length - index < Count)
            throw new ArgumentException($"The number of elements in the dictionary ({Count}) is greater than the available space from index to the end of the destination array {array.Length}.");
        foreach (var pair in this)
            array[index++] = pair;
    }
}
