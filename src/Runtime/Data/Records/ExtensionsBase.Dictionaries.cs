namespace Fairground.Runtime;

// Records become dictionaries on their way to files and servers, each class adding its keys to those of its base.
public static partial class ExtensionsBase
{
    /// <summary>Sets a key and answers the same dictionary.</summary>
    public static Dictionary<string, object?> With(this Dictionary<string, object?> data, string key, object? value)
    {
        data[key] = value;
        return data;
    }

    /// <summary>Reads the record from its dictionary and answers it.</summary>
    public static T From<T>(this T record, Dictionary<string, object?>? data) where T : IReference
    {
        record.Deserealize(data);
        return record;
    }
}
