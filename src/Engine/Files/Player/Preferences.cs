/*
 * Keeps small values in one dictionary, filled from the text that PlayerFiles has for
 * preferences.json. A Set that changes something, or a deletion, has Save spell out the whole
 * dictionary again and hand it to PlayerFiles, which saves it with the player's other files. No
 * kind is written beside a value: a number's spelling alone tells int from float, so Value and
 * Real must agree on it.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Fairground.Engine;

/// <summary>
/// Small values by name, kept from run to run. A value is read as the kind that it was written as; everything else
/// answers the given default.
/// </summary>
public static class Preferences
{
    const string FilePath = "preferences.json";

    static readonly PerRun<Dictionary<string, object>> values = new(Load);

    public static int Get(string key, int otherwise) => Get<int>(key, otherwise);

    public static float Get(string key, float otherwise) => Get<float>(key, otherwise);

    public static string Get(string key, string otherwise) => Get<string>(key, otherwise);

    public static void Set(string key, int value) => Put(key, value);

    public static void Set(string key, float value)
    {
        // JSON has no such numbers: Real would make "NaN.0" of one, and each later Save would fail
        // on it.
        if (float.IsFinite(value))
            Put(key, value);
        else
            Log.Error($"'{key}' keeps its former value: {value} is no number to keep.");
    }

    public static void Set(string key, string value) => Put(key, value);

    public static bool Has(string key) => values.Value.ContainsKey(key);

    public static void Delete(string key)
    {
        if (values.Value.Remove(key))
            Save();
    }

    /// <summary>Those whose names begin so.</summary>
    public static void DeleteAll(string beginning = "")
    {
        // The keys are listed first, as the loop removes from the same dictionary. An empty
        // beginning fits them all.
        foreach (var key in values.Value.Keys.Where(key => key.StartsWith(beginning, StringComparison.Ordinal)).ToList())
            values.Value.Remove(key);
        Save();
    }

    /// <summary>
    /// The kind must match exactly: a kept 3 asked for as a float gives the default, not 3.0.
    /// </summary>
    static T Get<T>(string key, T otherwise) => values.Value.TryGetValue(key, out var value) && value is T kept ? kept : otherwise;

    static void Put(string key, object value)
    {
        // Equals on boxed values compares the kind too, so 1 in place of 1.0 counts as a change.
        if (values.Value.TryGetValue(key, out var former) && former.Equals(value))
            return;
        values.Value[key] = value;
        Save();
    }

    /// <summary>
    /// When Understand throws, PlayerFiles sets that text aside and tries the one of an earlier
    /// save; only when none is left does it begin empty.
    /// </summary>
    static Dictionary<string, object> Load() => PlayerFiles.Read(FilePath, Understand) ?? [];

    static Dictionary<string, object> Understand(string text)
    {
        using var document = JsonDocument.Parse(text);
        var known = new Dictionary<string, object>();
        foreach (var entry in document.RootElement.EnumerateObject())
            known[entry.Name] = Value(entry.Value);
        return known;
    }

    // What makes no sense here may do so to a newer version: it is nobody's value, and stays in the file.
    static object Value(JsonElement element)
    {
        if (element.ValueKind == JsonValueKind.String)
            return element.GetString()!;
        // Cloned because the document it belongs to is disposed when Understand returns.
        if (element.ValueKind != JsonValueKind.Number)
            return element.Clone();
        // A real number always carries a point or an exponent; that tells it from a whole one.
        if (!element.GetRawText().AsSpan().ContainsAny('.', 'e', 'E'))
            return element.TryGetInt32(out var whole) ? whole : element.Clone();
        // 1e99 is too large for a float, so it stays an element and is written back as it was.
        return element.TryGetSingle(out var real) && float.IsFinite(real) ? real : element.Clone();
    }

    static void Save()
    {
        using var stream = new MemoryStream();
        using (var writer = new Utf8JsonWriter(stream, new JsonWriterOptions { Indented = true }))
        {
            writer.WriteStartObject();
            foreach (var (key, value) in values.Value)
                Write(writer, key, value);
            writer.WriteEndObject();
        }
        // The buffer can be longer than what was written, hence the length.
        PlayerFiles.Write(FilePath, Encoding.UTF8.GetString(stream.GetBuffer(), 0, (int)stream.Length));
    }

    static void Write(Utf8JsonWriter writer, string key, object value)
    {
        writer.WritePropertyName(key);
        if (value is string text)
            writer.WriteStringValue(text);
        else if (value is int whole)
            writer.WriteNumberValue(whole);
        else if (value is JsonElement element)
            element.WriteTo(writer);
        else
            writer.WriteRawValue(Real((float)value));
    }

    /// <summary>
    /// 2 becomes "2.0", or it would be read back as an int; 1E+20 stays as it is.
    /// </summary>
    static string Real(float value)
    {
        var text = value.ToString(CultureInfo.InvariantCulture);
        return text.AsSpan().ContainsAny('.', 'E') ? text : text + ".0";
    }
}
