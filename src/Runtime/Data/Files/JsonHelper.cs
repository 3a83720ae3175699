using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Fairground.Runtime;

/// <summary>
/// JSON as the game's dictionaries have it: objects are dictionaries in the order of the text, arrays are lists,
/// whole numbers are long and all others double, and both stay what they are on the way there and back.
/// </summary>
public static partial class JsonHelper
{
    static readonly JsonWriterOptions layout = new()
    {
        Indented = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NewLine = "\n",
    };

    public static string ToJSON(Dictionary<string, object?> dictionary) => ToJSON(dictionary, layout);

    /// <summary>Without a line break, for files that have one object on each line.</summary>
    public static string ToLine(Dictionary<string, object?> dictionary) => ToJSON(dictionary, layout with { Indented = false });

    static string ToJSON(Dictionary<string, object?> dictionary, JsonWriterOptions options)
    {
        using var stream = new MemoryStream();
        using (var writer = new Utf8JsonWriter(stream, options))
            Write(writer, dictionary);
        return Encoding.UTF8.GetString(stream.GetBuffer(), 0, (int)stream.Length);
    }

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
}
