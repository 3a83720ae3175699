using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Fairground.Runtime;

public static partial class JsonHelper
{
    const int LongestNumber = 32;

    static void Write(Utf8JsonWriter writer, object? value)
    {
        switch (value)
        {
            case null: writer.WriteNullValue(); break;
            case string text: writer.WriteStringValue(text); break;
            case bool flag: writer.WriteBooleanValue(flag); break;
            case long or int or short or byte or Enum: writer.WriteNumberValue(Convert.ToInt64(value)); break;
            case double real: WriteReal(writer, real); break;
            case float real: WriteReal(writer, real); break;
            case Dictionary<string, object?> members: WriteObject(writer, members); break;
            case IEnumerable items: WriteArray(writer, items); break;
            default: throw new JsonException($"A {value.GetType().Name} has no place in JSON.");
        }
    }

    static void WriteObject(Utf8JsonWriter writer, Dictionary<string, object?> members)
    {
        writer.WriteStartObject();
        foreach (var (name, value) in members)
        {
            writer.WritePropertyName(name);
            Write(writer, value);
        }
        writer.WriteEndObject();
    }

    static void WriteArray(Utf8JsonWriter writer, IEnumerable items)
    {
        writer.WriteStartArray();
        foreach (var item in items)
            Write(writer, item);
        writer.WriteEndArray();
    }

    static void WriteReal<T>(Utf8JsonWriter writer, T value) where T : struct, IUtf8SpanFormattable
    {
        Span<byte> text = stackalloc byte[LongestNumber];
        value.TryFormat(text, out var length, default, CultureInfo.InvariantCulture);
        if (!text[..length].ContainsAny((byte)'.', (byte)'E'))
        {
            ".0"u8.CopyTo(text[length..]);
            length += 2;
        }
        writer.WriteRawValue(text[..length], skipInputValidation: true);
    }
}
