using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

// Records are read from dictionaries, as JSON gives them or as a record wrote them.
public static partial class ExtensionsBase
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? text) => string.IsNullOrEmpty(text);

    /// <summary>
    /// The value of a key, when it is exactly of that type; a member's name or number for an enumeration. Whatever
    /// is missing or wrong is logged and reads as the default.
    /// </summary>
    public static T? Extract<T>(this IReadOnlyDictionary<string, object?>? dictionary, string key)
    {
        if (dictionary is null)
            return default;
        if (!dictionary.TryGetValue(key, out var value))
        {
            Log.Warning($"Key was not found '{key}'");
            return default;
        }
        if (typeof(T).IsEnum && value is string name && Enum.TryParse(typeof(T), name, ignoreCase: true, out var member))
            return (T)member;
        if (typeof(T).IsEnum && value is long number)
            return (T)Enum.ToObject(typeof(T), number);
        if (value is T match && !typeof(T).IsEnum)
            return match;
        if (value is not null)
            Log.Error($"Can't convert '{key}' to format '{typeof(T).Name}', it '{value.GetType().Name}'");
        return default;
    }
}
