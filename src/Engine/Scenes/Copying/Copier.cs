using System.Collections;
using System.Reflection;

namespace Fairground.Engine;

/// <summary>One act of copying a tree: knows which copy stands for which original. Generated code talks to it.</summary>
public sealed class Copier
{
    /// <summary>Calls can hold other calls, and even themselves.</summary>
    const int Depth = 4;

    readonly List<SceneThing> things = [];
    readonly Dictionary<object, object> objects = new(ReferenceEqualityComparer.Instance);
    string template = "";

    /// <summary>The copy's own part where the original referred to a part of its tree, else the same thing.</summary>
    public T? Reference<T>(T? original) where T : class => original is SceneThing { Twin: T twin } ? twin : original;

    /// <summary>For what can be anything: found out by looking at it.</summary>
    public T? Any<T>(T? original) where T : class => original switch
    {
        null or string => original,
        SceneThing => Reference(original),
        Delegate call => (T)(object)Delegate(call)!,
        _ => (T)(objects.TryGetValue(original, out var copy) ? copy : CopyObject(original)),
    };

    /// <summary>For an object that the copy has made itself.</summary>
    public void TakeOver(object? original, object? copy)
    {
        if (original is null || copy is null || !objects.TryAdd(original, copy))
            return;
        if (copy is ITakesOver own)
            own.TakeOver(original, this);
        else
            TypeCopier.For(original.GetType())?.TakeOver(original, copy, this);
    }

    object CopyObject(object original)
    {
        if (TypeCopier.For(original.GetType())?.Create() is not { } copy)
            return CopyItems(original);
        TakeOver(original, copy);
        return copy;
    }

    // Collections are copied, each once. What their items need is known where the member is declared; without a rule
    // they go over as they are.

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

    // A call that is written into a template serves all its copies, so it may hold values but no part of the tree.

    [KeptBetweenRuns("Types don't change while the program runs.")]
    static readonly Dictionary<Type, FieldInfo[]> captures = [];
    static readonly PerRun<HashSet<Type>> reported = new(() => []);

    /// <summary>The same call. That of a part of the tree becomes a call of the copy's own part.</summary>
    public T? Delegate<T>(T? original) where T : Delegate
    {
        if (original?.Target is not { } target)
            return original;
        if (target is SceneThing { Twin: { } twin } && original.HasSingleTarget)
            return (T)System.Delegate.CreateDelegate(original.GetType(), twin, original.Method);
        // Calls written in one place hold their parts together, so one line speaks for all of them.
        if (Captured(target, Depth) is { } part && reported.Value.Add(target.GetType()))
            Log.Error($"A call in '{template}' holds {part}, so that all copies share it: name it by Calls(target, ...) "
                + "or find it with Runs<T>.", part);
        return original;
    }

    static SceneThing? Captured(object target, int depth)
    {
        if (target is SceneThing thing)
            return thing.Twin is null ? null : thing;
        var holder = (target as Delegate)?.Target ?? target;
        foreach (var field in CapturesOf(holder.GetType()))
        {
            if (depth > 0 && field.GetValue(holder) is { } value && Captured(value, depth - 1) is { } part)
                return part;
        }
        return null;
    }

    // Only compiler-made classes hold what a lambda refers to. Those of lambdas without captures have no fields.
    static FieldInfo[] CapturesOf(Type type)
    {
        if (!captures.TryGetValue(type, out var fields))
        {
            fields = type.Name.StartsWith('<')
                ? type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
                : [];
            captures.Add(type, fields = [.. fields.Where(field => !field.FieldType.IsValueType)]);
        }
        return fields;
    }

    // The whole tree is made first, so that every reference finds its part; then members go over, and only then may
    // anything wake. Things remember their twins themselves, for as long as that takes.

    [KeptBetweenRuns("An idle copier remembers nothing.")]
    static readonly Stack<Copier> free = [];

    internal static T Copy<T>(SceneObject tree, T wanted) where T : SceneThing
    {
        var copier = free.TryPop(out var idle) ? idle : new Copier();
        try
        {
            copier.template = tree.Name;
            tree.MakeTwins(copier.things);
            copier.CopyMembers();
            return (T)wanted.Twin!;
        }
        finally
        {
            copier.Forget();
            free.Push(copier);
        }
    }

    void CopyMembers()
    {
        for (var i = 0; i < things.Count; i++)
        {
            var original = things[i];
            TypeCopier.For(original.GetType())?.TakeOver(original, original.Twin!, this);
        }
    }

    void Forget()
    {
        foreach (var thing in things)
            thing.Twin = null;
        things.Clear();
        objects.Clear();
    }
}
