/*
 * Turns property values into what a record's dictionary holds, and back. The overload follows from
 * the property's type: Write widens numbers to long or double, Read narrows them again and falls
 * back on the former value when the key is missing. Hold comes after all reading, because one
 * value may be the bound of another; it returns the corrected value and notes the key in a Beyond,
 * which is created only when something was out of bounds.
 */
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The form of each kind of value in a record's dictionary. Generated code picks by the property's type.</summary>
public static class SavedValues
{
    public static object? Write(string? value) => value;

    public static object? Write(bool value) => value;

    public static object? Write(long value) => value;

    public static object? Write(double value) => value;

    public static object? Write(Vector2 value) => value;

    public static object? Write(List<string> value) => value.ConvertAll(object? (item) => item);

    public static object? Write(Dictionary<string, long> value) => value.ToDictionary(item => item.Key, object? (item) => item.Value);

    /// <summary>
    /// Stored as its number, so a member can be renamed freely, but a new number changes what
    /// existing files mean.
    /// </summary>
    public static object? Write<T>(T value) where T : struct, Enum => Convert.ToInt64(value);

    public static object? Write(IReference value) => value.Serialize();

    public static object? Write(ReferenceCollection value) => value.Serialize();

    public static string Read(string? former, Dictionary<string, object?> data, string key) => Get(former, data, key) ?? "";

    public static bool Read(bool former, Dictionary<string, object?> data, string key) => Get(former, data, key);

    /// <summary>
    /// Saturates instead of wrapping around: a stored 3000000000 becomes 2147483647.
    /// </summary>
    public static int Read(int former, Dictionary<string, object?> data, string key) => int.CreateSaturating(Get<long>(former, data, key));

    public static long Read(long former, Dictionary<string, object?> data, string key) => Get(former, data, key);

    /// <summary>
    /// Clamped before the cast, which would otherwise turn a double such as 1e300 into infinity.
    /// </summary>
    public static float Read(float former, Dictionary<string, object?> data, string key) =>
        (float)Math.Clamp(Get<double>(former, data, key), float.MinValue, float.MaxValue);

    public static double Read(double former, Dictionary<string, object?> data, string key) => Get(former, data, key);

    public static Vector2 Read(Vector2 former, Dictionary<string, object?> data, string key) => Get(former, data, key);

    public static T Read<T>(T former, Dictionary<string, object?> data, string key) where T : struct, Enum => Get(former, data, key);

    /// <summary>
    /// Builds a new list and leaves out entries that aren't strings; the former list stays only
    /// when no stored one is found.
    /// </summary>
    public static List<string> Read(List<string> former, Dictionary<string, object?> data, string key) =>
        Get<List<object?>>(null, data, key) is { } stored ? [.. stored.OfType<string>()] : former;

    /// <summary>
    /// An entry whose value isn't a long keeps its key and gets 0.
    /// </summary>
    public static Dictionary<string, long> Read(Dictionary<string, long> former, Dictionary<string, object?> data, string key) =>
        Get<Dictionary<string, object?>>(null, data, key) is { } stored
            ? stored.ToDictionary(item => item.Key, item => item.Value as long? ?? 0)
            : former;

    public static void ReadInto(IReference value, Dictionary<string, object?> data, string key) =>
        value.Deserealize(Get<Dictionary<string, object?>>(null, data, key));

    public static void ReadInto(ReferenceCollection value, Dictionary<string, object?> data, string key)
    {
        // A table's Deserealize goes on to items and type without a check for null, so a missing
        // dictionary ends here and the table stays as it is.
        if (Get<Dictionary<string, object?>>(null, data, key) is { } stored)
            value.Deserealize(stored);
    }

    /// <summary>The nearest value within the bounds. The lowest is 0 unless another is given.</summary>
    public static T Hold<T>(ref Beyond? beyond, string key, T value, double least = 0, double? most = null)
        where T : INumber<T>
    {
        // With bounds 0 and 5, 7 becomes 5 and -2 becomes 0. The lower bound is applied last and
        // wins if the two cross. Bounds saturate to T, so one too large for an int acts as its
        // maximum.
        var held = T.Max(T.CreateSaturating(least), most is { } highest ? T.Min(value, T.CreateSaturating(highest)) : value);
        if (held != value)
            (beyond ??= new()).Add(key);
        return held;
    }

    /// <summary>The nearest member that there is.</summary>
    public static T Hold<T>(ref Beyond? beyond, string key, T value) where T : struct, Enum
    {
        if (Enum.IsDefined(value))
            return value;
        (beyond ??= new()).Add(key);
        // With members 0, 1 and 2, a stored 7 becomes 2. At equal distance the first in the order
        // of GetValues is taken.
        return Enum.GetValues<T>().MinBy(member => Math.Abs(Convert.ToDouble(member) - Convert.ToDouble(value)));
    }

    /// <summary>Each of them.</summary>
    public static Dictionary<string, long> Hold(
        ref Beyond? beyond, string key, Dictionary<string, long> values, double least = 0, double? most = null)
    {
        // Goes over a copy, as the values are replaced in the same dictionary. One value out of
        // bounds is enough to note the key of the whole dictionary.
        foreach (var (name, value) in values.ToList())
            values[name] = Hold(ref beyond, key, value, least, most);
        return values;
    }

    /// <summary>
    /// Only a missing key gives the former value; one that is present goes to Extract, even if it
    /// holds null.
    /// </summary>
    static T? Get<T>(T? former, Dictionary<string, object?> data, string key) =>
        data.ContainsKey(key) ? data.Extract<T>(key) : former;
}
