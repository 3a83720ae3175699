using System.Collections;
using System.Text;
using System.Text.Json;

namespace Fairground.Runtime;

/// <summary>
/// JSON as the game's dictionaries have it: objects are dictionaries in the order of the text, arrays are lists,
/// whole numbers are long and all others double, and both stay what they are on the way there and back.
/// </summary>
public static class JsonHelper
{
    public static string ToJSON(Dictionary<string, object?> dictionary) => Write(dictionary, new JsonText(isOneLine: false));

    /// <summary>Without a line break, for files that have one object on each line.</summary>
    public static string ToLine(Dictionary<string, object?> dictionary) => Write(dictionary, new JsonText(isOneLine: true));

    /// <summary>The text of one object. Throws a <see cref="JsonException"/> at everything else.</summary>
    public static Dictionary<string, object?> FromJSON(string json) =>
        Deserealize(json) as Dictionary<string, object?> ?? throw new JsonException("It is no JSON object.");

    /// <summary>The value of any JSON text.</summary>
    public static object? Deserealize(string json)
    {
        var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes(json));
        try
        {
            reader.Read();
            var value = ToObject(ref reader);
            // Whatever follows must be nothing.
            reader.Read();
            return value;
        }
        catch (InvalidOperationException e)
        {
            throw new JsonException(e.Message, e);
        }
    }

    /// <summary>The value that begins where the reader stands.</summary>
    public static object? ToObject(ref Utf8JsonReader reader) => reader.TokenType switch
    {
        JsonTokenType.StartObject => ReadObject(ref reader),
        JsonTokenType.StartArray => ReadArray(ref reader),
        JsonTokenType.String => reader.GetString(),
        JsonTokenType.Number => ReadNumber(ref reader),
        JsonTokenType.True => true,
        JsonTokenType.False => false,
        _ => null,
    };

    static Dictionary<string, object?> ReadObject(ref Utf8JsonReader reader)
    {
        var members = new Dictionary<string, object?>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            var name = reader.GetString()!;
            reader.Read();
            members[name] = ToObject(ref reader);
        }
        return members;
    }

    static List<object?> ReadArray(ref Utf8JsonReader reader)
    {
        var items = new List<object?>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            items.Add(ToObject(ref reader));
        return items;
    }

    // A point or an exponent makes a number real, also where its value is whole.
    static object ReadNumber(ref Utf8JsonReader reader) =>
        !reader.ValueSpan.ContainsAny((byte)'.', (byte)'e', (byte)'E') && reader.TryGetInt64(out var whole)
            ? (object)whole
            : reader.GetDouble().Finite();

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

    static string Write(Dictionary<string, object?> dictionary, JsonText text)
    {
        Write(text, dictionary, depth: 0);
        return text.Finish();
    }

    static void Write(JsonText text, object? value, int depth)
    {
        switch (value)
        {
            case null: text.Add("null"); break;
            case string words: text.AddQuoted(words); break;
            case double real: text.AddReal(real); break;
            case long whole: text.Add(whole); break;
            case bool flag: text.Add(flag ? "true" : "false"); break;
            case float real: text.AddReal(real); break;
            case int or short or byte or Enum: text.Add(Convert.ToInt64(value)); break;
            case Dictionary<string, object?> members: WriteObject(text, members, depth + 1); break;
            case IEnumerable items: WriteArray(text, items, depth + 1); break;
            default: throw new JsonException($"A {value.GetType().Name} has no place in JSON.");
        }
    }

    static void WriteObject(JsonText text, Dictionary<string, object?> members, int depth)
    {
        text.Add("{");
        var isFirst = true;
        foreach (var (name, value) in members)
        {
            if (!isFirst)
                text.Add(",");
            isFirst = false;
            text.AddLine(depth);
            text.AddName(name);
            Write(text, value, depth);
        }
        if (!isFirst)
            text.AddLine(depth - 1);
        text.Add("}");
    }

    static void WriteArray(JsonText text, IEnumerable items, int depth)
    {
        text.Add("[");
        var isFirst = true;
        foreach (var item in items)
        {
            if (!isFirst)
                text.Add(",");
            isFirst = false;
            text.AddLine(depth);
            Write(text, item, depth);
        }
        if (!isFirst)
            text.AddLine(depth - 1);
        text.Add("]");
    }
}
