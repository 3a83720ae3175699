/*
 * Builds dictionaries, lists and plain values from JSON tokens by recursion: ToObject chooses by
 * the current token, and the readers of objects and arrays call it for what they contain. The
 * reader is a struct, so it goes by ref; with a copy the caller would not move on. Each method
 * leaves it on the last token of its value.
 */
using System.Text.Json;

namespace Fairground.Runtime;

public static partial class JsonHelper
{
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
            // A repeated name keeps its last value: {"a":1,"a":2} gives 2 for a, where Add would
            // throw.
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
}
