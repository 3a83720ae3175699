/*
 * Swaps single values in the JSON files of a save for extreme or misfitting ones, while the files
 * stay valid JSON. The public Change parses the files, lists the places of their plain values
 * once, overwrites randomly drawn places in the shared trees, and writes the trees out as text.
 * The same seed and files give the same changes.
 */
using System.Text.Json.Nodes;

namespace Fairground.Harness;

/// <summary>Puts values into a player's files that no game writes there. They are still what such files look like.</summary>
sealed class Forger(int seed)
{
    static readonly string[] wholes =
    [
        "9223372036854775807", "-9223372036854775808", "2147483647", "-2147483648", "4294967296", "1000000", "100", "1", "0", "-1", "-7",
    ];

    static readonly string[] reals = ["1e300", "-1e300", "1e-300", "1e15", "-1e15", "1000000.0", "1.0", "0.5", "0.0", "-1.0"];

    static readonly string[] others = ["null", "\"\"", "\"nobody\"", "\"../../notes\"", "true", "false", "[]", "{}", "[{}]", "0.5", "7"];

    readonly Random random = new(seed);

    /// <summary>
    /// Draws with repetition, so fewer than `values` places may differ. At least one plain value
    /// must exist, or the draw fails.
    /// </summary>
    public Dictionary<string, string> Change(Dictionary<string, string> files, int values)
    {
        var parts = files.Where(static file => file.Key.EndsWith(".json", StringComparison.Ordinal))
            .ToDictionary(static file => file.Key, static file => JsonNode.Parse(file.Value)!);
        var places = parts.SelectMany(static part => PlacesIn(part.Value)).ToList();
        for (var i = 0; i < values; i++)
            Change(places[random.Next(places.Count)]);
        return files.ToDictionary(static file => file.Key, file => parts.GetValueOrDefault(file.Key)?.ToJsonString() ?? file.Value);
    }

    /// <summary>Most often a number stays one of its kind.</summary>
    void Change((JsonNode Parent, object Key, string Text) place)
    {
        // Text ending in a digit is a number: 12 draws from wholes, 1.5 from reals. "a7" ends in
        // its quote, so it draws from others, as one in nine of all do.
        var kind = random.Next(9) == 0 || !char.IsDigit(place.Text[^1]) ? others : place.Text.ContainsAny('.', 'E') ? reals : wholes;
        // Parsed anew each time, because a node can have only one parent.
        var value = JsonNode.Parse(kind[random.Next(kind.Length)]);
        if (place is (JsonObject record, string name, _))
            record[name] = value;
        else if (place is (JsonArray list, int number, _))
            list[number] = value;
    }

    static IEnumerable<(JsonNode Parent, object Key, string Text)> PlacesIn(JsonNode part) => part switch
    {
        JsonObject record => record.ToList().SelectMany(member => PlacesIn(record, member.Key, member.Value)),
        JsonArray list => list.ToList().SelectMany((item, number) => PlacesIn(list, number, item)),
        _ => [],
    };

    /// <summary>
    /// Only leaves are listed, so no replacement detaches a parent that another place refers to.
    /// </summary>
    static IEnumerable<(JsonNode Parent, object Key, string Text)> PlacesIn(JsonNode parent, object key, JsonNode? value) =>
        value is JsonObject or JsonArray ? PlacesIn(value) : [(parent, key, value?.ToJsonString() ?? "null")];
}
