using System.Text.Json;
using System.Text.Json.Serialization;

namespace Fairground.Runtime;

/// <summary>Lets a table of settings stand inside a plain object in the form that it has everywhere else.</summary>
sealed class SettingsConverter : JsonConverter<Settings>
{
    public override Settings Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        new(JsonHelper.ToObject(ref reader) as Dictionary<string, object?>);

    public override void Write(Utf8JsonWriter writer, Settings value, JsonSerializerOptions options) =>
        writer.WriteRawValue(JsonHelper.ToJSON(value.Serialize()));
}
