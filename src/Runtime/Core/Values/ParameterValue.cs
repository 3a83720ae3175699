/*
 * Pairs a text with a double and carries both through a dictionary, whose two entry names must
 * stay the same in Serialize and Deserealize.
 */
namespace Fairground.Runtime;

/// <summary>A number with a name.</summary>
public sealed class ParameterValue
{
    public ParameterValue() { }

    public ParameterValue(string key, double value) => (Key, Value) = (key, value);

    public ParameterValue(IReadOnlyDictionary<string, object?>? data) => Deserealize(data);

    public string Key { get; set; } = "";

    public double Value { get; set; }

    public Dictionary<string, object?> Serialize() => new() { ["key"] = Key, ["value"] = Value };

    public void Deserealize(IReadOnlyDictionary<string, object?>? data)
    {
        // Extract gives null for a null dictionary or a missing entry.
        Key = data.Extract<string>("key") ?? "";
        Value = data.Extract<double>("value");
    }
}
