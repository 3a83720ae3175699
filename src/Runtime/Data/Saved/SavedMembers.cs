using System.Reflection;

namespace Fairground.Runtime;

/// <summary>How the saved properties that one class declares are written and read. The code is generated with the class.</summary>
public sealed class SavedMembers(SavedMembers.Step write, SavedMembers.Step read, SavedMembers.Bounds? hold = null)
{
    public delegate void Step(object record, Dictionary<string, object?> data);

    /// <summary>Puts each value within its bounds.</summary>
    public delegate void Bounds(object record, ref Beyond? beyond);

    [KeptBetweenRuns("Types don't change while the program runs.")]
    static readonly Dictionary<Assembly, Func<string, SavedMembers?>> sources = [];

    [KeptBetweenRuns("Types don't change while the program runs.")]
    static readonly Dictionary<Type, SavedMembers[]> known = [];

    Step Writing => write;

    Step Reading => read;

    Bounds? Holding => hold;

    /// <summary>Called by generated code, once for each assembly.</summary>
    public static void Join(Assembly assembly, Func<string, SavedMembers?> find) => sources.Add(assembly, find);

    internal static void Write(object record, Dictionary<string, object?> data)
    {
        foreach (var part in Of(record.GetType()))
            part.Writing(record, data);
    }

    /// <summary>A key that is missing, as in the files of an older version, leaves its property as it is.</summary>
    /// <returns>What was out of bounds.</returns>
    internal static Beyond? Read(object record, Dictionary<string, object?> data)
    {
        var parts = Of(record.GetType());
        foreach (var part in parts)
            part.Reading(record, data);
        // One value may be the bound of another.
        Beyond? beyond = null;
        foreach (var part in parts)
            part.Holding?.Invoke(record, ref beyond);
        if (beyond is not null)
        {
            var held = new Dictionary<string, object?>();
            Write(record, held);
            beyond.Remember(data, held);
        }
        return beyond;
    }

    static SavedMembers[] Of(Type type)
    {
        if (!known.TryGetValue(type, out var parts))
            known.Add(type, parts = [.. Find(type)]);
        return parts;
    }

    // Those of the bases first.
    static IEnumerable<SavedMembers> Find(Type type)
    {
        var parts = type.BaseType is { } above ? Of(above) : [];
        return sources.GetValueOrDefault(type.Assembly)?.Invoke(type.ToString()) is { } own ? parts.Append(own) : parts;
    }
}
