using System.Text;
using System.Text.Json;

namespace Fairground.Runtime;

/// <summary>
/// JSON as the game's dictionaries have it: objects are dictionaries in the order of the text, arrays are lists,
/// whole numbers are long and all others double, and both stay what they are on the way there and back.
/// </summary>
public static partial class JsonHelper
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
}
