using System.Reflection;

namespace Fairground.Engine;

// A call that is written into a template serves all its copies, so it may hold values but no part of the tree.
public sealed partial class Copier
{
    /// <summary>Calls can hold other calls, and even themselves.</summary>
    const int Depth = 4;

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
}
