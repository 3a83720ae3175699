using System.Globalization;
using System.Text.Json;

namespace Fairground.Harness;

/// <summary>One value of a save.</summary>
/// <param name="Place">Where it stands, by the names and own ids of records: "units.json/items/units.king 10/bought".</param>
/// <param name="Name">The same without own ids: another player's has the same name.</param>
/// <param name="Text">As it is written.</param>
readonly record struct SavedValue(string Place, string Name, string Text)
{
    /// <summary>Entries come and go with their use, and no table knows of them.</summary>
    const string Preferences = "preferences.json";

    public static IEnumerable<SavedValue> In(Dictionary<string, string> files) =>
        files.SelectMany(static file => In(file.Key, file.Value));

    public static bool IsMore(string now, string before) => double.TryParse(now, CultureInfo.InvariantCulture, out var more)
        && double.TryParse(before, CultureInfo.InvariantCulture, out var less) && more > less;

    /// <summary>What was empty there can hold anything.</summary>
    public bool IsAmong(HashSet<string> names)
    {
        var name = Name;
        while (!names.Contains(name) && name.Contains('/'))
            name = name[..name.LastIndexOf('/')];
        return names.Contains(name) || name == Preferences;
    }

    static IEnumerable<SavedValue> In(string file, string text)
    {
        if (!file.EndsWith(".json", StringComparison.Ordinal))
            return [new(file, file, text)];
        using var document = JsonDocument.Parse(text);
        return [.. In(file, file, document.RootElement)];
    }

    static IEnumerable<SavedValue> In(string place, string name, JsonElement part) => part.ValueKind switch
    {
        JsonValueKind.Object when part.EnumerateObject().Any() =>
            part.EnumerateObject().SelectMany(member => In($"{place}/{member.Name}", $"{name}/{member.Name}", member.Value)),
        JsonValueKind.Array when part.GetArrayLength() > 0 =>
            part.EnumerateArray().SelectMany((item, number) => InItem(place, name, item, number)),
        _ => [new(place, name, part.GetRawText())],
    };

    static IEnumerable<SavedValue> InItem(string place, string name, JsonElement item, int number)
    {
        if (item.ValueKind != JsonValueKind.Object || !item.TryGetProperty("refId", out var record))
            return In($"{place}/{number}", name, item);
        return In($"{place}/{record.GetString()} {item.GetProperty("id").GetString()}", $"{name}/{record.GetString()}", item);
    }
}
