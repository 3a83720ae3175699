namespace Fairground.Runtime;

/// <summary>A dictionary that can answer something else for a key that it doesn't hold.</summary>
public class QeltDictionary<TKey, TValue> : Dictionary<TKey, TValue> where TKey : notnull
{
    public TValue this[TKey key, TValue defaultValue] => TryGetValue(key, out var value) ? value : defaultValue;
}
