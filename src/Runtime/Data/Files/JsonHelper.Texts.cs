namespace Fairground.Runtime;

public static partial class JsonHelper
{
    /// <summary>Follows keys through nested dictionaries, as far as they lead.</summary>
    public static Dictionary<string, object?> GetByKeys(Dictionary<string, object?> dictionary, params object[] keys)
    {
        var trail = "";
        foreach (var key in keys)
        {
            trail += $"{key} -> ";
            if (dictionary.GetValueOrDefault($"{key}") is not Dictionary<string, object?> next)
            {
                Log.Error($"Key not found: '{trail}'");
                break;
            }
            dictionary = next;
        }
        return dictionary;
    }

    /// <summary>All of it on one line, for the log.</summary>
    public static string GetString(Dictionary<string, object?> dictionary) =>
        string.Concat(dictionary.Select(entry => $"{entry.Key}: {GetString(entry.Value)}; "));

    static object? GetString(object? value) => value is Dictionary<string, object?> nested ? GetString(nested) : value;
}
