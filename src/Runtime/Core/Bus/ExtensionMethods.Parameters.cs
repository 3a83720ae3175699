using System.Text;

namespace Fairground.Runtime;

// Messages, pages and rows get their parameters as a loose array; these read it.
public static partial class ExtensionMethods
{
    /// <summary>
    /// The parameter of that type, counting only those that are a T, else the default. Nothing is converted: a
    /// whole number is no float, and an enumeration's value is found by its own enumeration alone.
    /// </summary>
    public static T? Get<T>(this object?[]? parameters, int index = 0)
    {
        if (parameters is null)
            return default;
        foreach (var parameter in parameters)
        {
            if (parameter is T match && index-- == 0)
                return match;
        }
        return default;
    }

    public static int Int(this object?[]? parameters) => parameters.Get<int>();

    public static string? Str(this object?[]? parameters) => parameters.Get<string>();

    /// <summary>Each value with its place and its type on a line of its own.</summary>
    public static string ToStringDebug<T>(this IEnumerable<T>? values)
    {
        var text = new StringBuilder("\n");
        foreach (var (index, value) in (values ?? []).Index())
        {
            if (value is not null)
                text.Append($"[{index}]{value} ({value.GetType().Name})\n");
        }
        return text.ToString();
    }
}
