using System.Collections;

namespace Fairground.Engine;

// Collections are copied, each once. What their items need is known where the member is declared; without a rule
// they go over as they are.
public sealed partial class Copier
{
    public T[]? Array<T>(T[]? original, Func<T, Copier, T>? item = null)
    {
        if (original is null)
            return null;
        if (objects.TryGetValue(original, out var known))
            return (T[])known;
        var copy = new T[original.Length];
        Refill(original, copy, item);
        return copy;
    }

    public TCollection? Collection<TCollection, T>(
        TCollection? original, Func<TCollection, TCollection> create, Func<T, Copier, T>? item = null)
        where TCollection : class, ICollection<T>
    {
        if (original is null)
            return null;
        if (objects.TryGetValue(original, out var known))
            return (TCollection)known;
        var copy = create(original);
        Refill(original, copy, item);
        return copy;
    }

    /// <summary>For a collection that the copy has made itself, perhaps with items in it.</summary>
    public void Refill<T>(ICollection<T>? original, ICollection<T>? copy, Func<T, Copier, T>? item = null)
    {
        if (original is null || copy is null || !objects.TryAdd(original, copy))
            return;
        if (copy is T[] array)
        {
            RefillArray((T[])original, array, item);
            return;
        }
        copy.Clear();
        foreach (var value in original)
            copy.Add(item is null ? value : item(value, this));
    }

    void RefillArray<T>(T[] original, T[] copy, Func<T, Copier, T>? item)
    {
        var count = Math.Min(original.Length, copy.Length);
        for (var i = 0; i < count; i++)
            copy[i] = item is null ? original[i] : item(original[i], this);
    }

    /// <summary>For lists behind an interface, whose items nobody knows beforehand. Everything else is shared.</summary>
    object CopyItems(object original)
    {
        if (original is IDictionary pairs && Activator.CreateInstance(original.GetType()) is IDictionary map)
        {
            objects.Add(original, map);
            foreach (DictionaryEntry pair in pairs)
                map.Add(Any(pair.Key)!, Any(pair.Value));
            return map;
        }
        if (original is not IList items || items is Array { Rank: > 1 })
            return original is Array grid ? grid.Clone() : original;
        var copy = EmptyLike(items);
        objects.Add(original, copy);
        for (var i = 0; i < items.Count; i++)
        {
            if (copy.IsFixedSize)
                copy[i] = Any(items[i]);
            else
                copy.Add(Any(items[i]));
        }
        return copy;
    }

    // What can't grow, as a list written into a read-only member, becomes an array: nobody can tell them apart.
    static IList EmptyLike(IList items)
    {
        if (!items.IsFixedSize)
            return (IList)Activator.CreateInstance(items.GetType())!;
        var type = items.GetType();
        return System.Array.CreateInstance(type.GetElementType() ?? type.GenericTypeArguments[0], items.Count);
    }
}
