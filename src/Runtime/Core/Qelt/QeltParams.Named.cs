/*
 * Keeps values under keys, beside the ordered list of the same bag. A null list marks the empty
 * bag, for which adding and merging do nothing and GetByID gives its default without logging.
 * TryGetByID does the lookup and the type check, and GetByID builds on it.
 */
using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

// The values with names.
public partial class QeltParams
{
    public Dictionary<object, object?> NamedParam { get; } = [];

    public QeltParams AddByID(object key, object? value)
    {
        if (param is not null)
            NamedParam[key] = value;
        return this;
    }

    public QeltParams MergeNamed(QeltParams other)
    {
        // On a shared key the other bag's value wins; the other bag stays as it was.
        if (param is not null)
            QeltToolBox.MergeDict(NamedParam, other.NamedParam);
        return this;
    }

    /// <summary>
    /// True for a key stored with null, which TryGetByID reports as missing.
    /// </summary>
    public bool ContainsByID(object key) => NamedParam.ContainsKey(key);

    /// <summary>What is missing or of another type is logged and reads as the default.</summary>
    public T? GetByID<T>(object key, object? def = null, bool searchBaseTypes = true) =>
        param is not null && TryGetByID<T>(key, out var found, searchBaseTypes) ? found : OrDefault<T>(def);

    public bool TryGetByID<T>(object key, [MaybeNullWhen(false)] out T res, bool searchBaseTypes = true)
    {
        res = default;
        if (NamedParam.GetValueOrDefault(key) is not { } value)
        {
            QeltDebug.Warning(DebugType.Params, "missing parameter of type {0} with ID '{1}'", typeof(T).Name, key);
            return false;
        }
        // Nothing is converted: a stored int asked for as long is a mismatch. The test is narrower
        // than the cast below, which therefore can't fail.
        if (!IsOfClass(value.GetType(), typeof(T), searchBaseTypes))
        {
            QeltDebug.Warning(DebugType.Params, "named parameter type mismatch: {0} {1} (should be {2})",
                typeof(T).Name, key, value.GetType().Name);
            return false;
        }
        res = (T)value;
        return true;
    }

    // Interfaces don't count, and neither does the class that is the base of all others.
    static bool IsOfClass(Type type, Type wanted, bool searchBaseTypes) =>
        type == wanted || (searchBaseTypes && wanted != typeof(object) && type.IsSubclassOf(wanted));
}
