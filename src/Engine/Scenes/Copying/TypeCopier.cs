using System.Reflection;

namespace Fairground.Engine;

/// <summary>Copies one member after the other, from an original to its copy.</summary>
public delegate void CopyMembers(object original, object copy, Copier copier);

/// <summary>
/// How one class is copied. The code is generated with the class, for the members that it declares; it is looked
/// up when the first one is copied.
/// </summary>
public sealed class TypeCopier(Func<object>? create, CopyMembers? members)
{
    [KeptBetweenRuns("Types don't change while the program runs.")]
    static readonly Dictionary<Assembly, Func<string, TypeCopier?>> sources = [];

    [KeptBetweenRuns("Types don't change while the program runs.")]
    static readonly Dictionary<Type, TypeCopier?> known = [];

    readonly CopyMembers[] own = members is null ? [] : [members];
    CopyMembers[] all = [];

    /// <summary>Called by generated code, once for each assembly.</summary>
    public static void Join(Assembly assembly, Func<string, TypeCopier?> find) => sources.Add(assembly, find);

    /// <summary>Null for what can't be copied and is shared instead.</summary>
    internal static TypeCopier? For(Type type)
    {
        if (!known.TryGetValue(type, out var copier))
            known.Add(type, copier = Find(type));
        return copier;
    }

    internal object? Create() => create?.Invoke();

    internal void TakeOver(object original, object copy, Copier copier)
    {
        foreach (var part in all)
            part(original, copy, copier);
    }

    static TypeCopier? Find(Type type)
    {
        if (Generated(type) is not { } copier)
            return null;
        // Those of the bases first, as their constructors run first too.
        copier.all = [.. PartsOf(type.BaseType), .. copier.own];
        return copier;
    }

    // A form of a generic class is copied by the assembly that uses it so.
    static TypeCopier? Generated(Type type)
    {
        var name = type.ToString();
        if (!type.IsGenericType)
            return sources.GetValueOrDefault(type.Assembly)?.Invoke(name);
        return sources.Values.Select(find => find(name)).FirstOrDefault(found => found is not null);
    }

    static CopyMembers[] PartsOf(Type? type) => type is null ? [] : For(type)?.all ?? PartsOf(type.BaseType);
}
