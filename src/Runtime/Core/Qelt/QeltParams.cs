using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// Loose arguments in one object: values in their order, read by type, and values with names. An empty marker
/// holds nothing and takes nothing in until something is added.
/// </summary>
public partial class QeltParams(bool empty = false)
{
    List<object>? param = empty ? null : [];
    object? id;

    public static QeltParams Empty => new QeltParamsEmpty();

    public static QeltParams New(params object?[] values) => new QeltParams().Add(values);

    public int Count => param?.Count ?? 0;

    public bool _bool => Get<bool>();
    public string? _string => Get<string>();
    public int _int => Get<int>();
    public float _float => Get<float>();
    public Vector2 _vector2 => Get<Vector2>();
    public Vector3 _vector3 => Get<Vector3>();
    public Vector4 _vector4 => Get<Vector4>();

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

    public object? GetAt(int index = 0) => index >= 0 && index < Count ? param![index] : null;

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

    public List<T> GetList<T>() => GetParam().OfType<T>().ToList();

    public T? GetLast<T>() => GetList<T>().LastOrDefault();

    public bool Contains<T>() => GetList<T>().Count > 0;

    public bool Contains<T>(T value) => GetList<T>().Contains(value);

    public List<Type> GetTypes() => GetParam().Select(value => value.GetType()).Distinct().ToList();

    public Type? GetTypeAt(int index = 0) => GetTypes().ElementAtOrDefault(index);

    public bool HasID() => id is not null;

    public T? GetID<T>()
    {
        if (id is null || id.GetType() == typeof(T))
            return (T?)id;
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
}

public sealed class QeltParamsEmpty() : QeltParams(empty: true);
