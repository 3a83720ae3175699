using System.Reflection;

namespace Fairground.Engine;

// A call that is written into a template serves all its copies, so it may hold values but no part of the tree.
public sealed partial class Copier
{
    [KeptBetweenRuns("Types don't change while the program runs.")]
    static readonly Dictionary<Type, FieldInfo[]> captures = [];
    static readonly PerRun<HashSet<MethodInfo>> reported = new(() => []);

    /// <summary>The same call. That of a part of the tree becomes a call of the copy's own part.</summary>
    public T? Delegate<T>(T? original) where T : Delegate
    {
        if (original?.Target is not { } target)
            return original;
        if (target is SceneThing { Twin: { } twin } && original.HasSingleTarget)
            return (T)System.Delegate.CreateDelegate(original.GetType(), twin, original.Method);
        if (Captured(target) is { } part && reported.Value.Add(original.Method))
            Log.Error($"A call in '{template}' holds {part}, so that all copies share it: name it by Calls(target, ...) "
                + "or find it with Runs<T>.", part);
        return original;
    }

    SceneThing? Captured(object target)
    {
        if (target is SceneThing thing)
            return thing.Twin is null ? null : thing;
        foreach (var field in CapturesOf(target.GetType()))
        {
            if (field.GetValue(target) is { } value && Captured(value) is { } part)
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
