using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// Loose arguments in one object: values in their order, read by type, and values with names. An empty marker
/// holds nothing and takes nothing in until something is added.
/// </summary>
public class QeltParams(bool empty = false)
{
    List<object>? param = empty ? null : [];
    object? id;

    public static QeltParams Empty => new QeltParamsEmpty();

    public static QeltParams New(params object?[] values) => new QeltParams().Add(values);

    public int Count => param?.Count ?? 0;

    /// <summary>Another bag gives what it holds instead of itself.</summary>
    public QeltParams Add(params object?[] values)
    {
        param ??= [];
        foreach (var value in values)
        {
            if (value is QeltParams other)
                MergeNamed(other).param!.AddRange(other.GetParam());
            else if (value is not null)
                param.Add(value);
        }
        return this;
    }

    public QeltParams AddIf(bool condition, params object?[] values) => condition ? Add(values) : this;

    /// <summary>In place of all values of exactly that type.</summary>
    public QeltParams Set<T>(T value)
    {
        if (param is null)
            return this;
        param.RemoveAll(held => held.GetType() == typeof(T));
        return Add(value);
    }

    public QeltParams ID(object? value)
    {
        id = value;
        return this;
    }

    public QeltParams MergeID(QeltParams other) => param is null ? this : ID(other.id);

    public QeltParams Merge(QeltParams other)
    {
        if (param is not null)
            MergeID(other).MergeNamed(other).param!.AddRange(other.GetParam());
        return this;
    }

    public QeltParams Clone() => New().Merge(this);

    public object[] GetParam() => param?.ToArray() ?? [];

    /// <summary>The value of that type, counting no others. Nothing is converted.</summary>
    public T? Get<T>(int index = 0, object? def = null)
    {
        if (param is null)
            return default;
        foreach (var value in param)
        {
            if (value is T match && index-- == 0)
                return match;
        }
        return OrDefault<T>(def);
    }

    /// <summary>Null beyond the end.</summary>
    public object? GetAt(int index = 0) => param?.ElementAtOrDefault(index);

    public T? GetLast<T>() => GetList<T>().LastOrDefault();

    public bool _bool => Get<bool>();

    public string? _string => Get<string>();

    public int _int => Get<int>();

    public float _float => Get<float>();

    public Vector2 _vector2 => Get<Vector2>();

    public Vector3 _vector3 => Get<Vector3>();

    public Vector4 _vector4 => Get<Vector4>();

    /// <summary>Each once, in the order in which they come first.</summary>
    public List<Type> GetTypes() => [.. GetParam().Select(static value => value.GetType()).Distinct()];

    /// <inheritdoc cref="GetAt"/>
    public Type? GetTypeAt(int index = 0) => GetTypes().ElementAtOrDefault(index);

    public List<T> GetList<T>() => GetParam().OfType<T>().ToList();

    public bool Contains<T>() => GetList<T>().Count > 0;

    public bool Contains<T>(T value) => GetList<T>().Contains(value);

    public bool HasID() => id is not null;

    public T? GetID<T>()
    {
        if (id is null)
            return default;
        if (id.GetType() == typeof(T))
            return (T)id;
        QeltDebug.Error(DebugType.Params, "ID type mismatch: {0} (should be {1})", typeof(T).Name, id.GetType().Name);
        return default;
    }

    public override string ToString()
    {
        if (param is null)
            return "Param: NULL";
        var name = id is null ? "" : $"{{id='{id}'; ";
        return $"Param: {name}{QeltToolBox.ToStringF(param)}}}";
    }

    static T? OrDefault<T>(object? def) => def?.GetType() == typeof(T) ? (T)def : default;

    // The values with names.

    public Dictionary<object, object?> NamedParam { get; } = [];

    public QeltParams AddByID(object key, object? value)
    {
        if (param is not null)
            NamedParam[key] = value;
        return this;
    }

    public QeltParams MergeNamed(QeltParams other)
    {
        if (param is not null)
            QeltToolBox.MergeDict(NamedParam, other.NamedParam);
        return this;
    }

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

public sealed class QeltParamsEmpty() : QeltParams(empty: true);
