/*
 * Holds the texts of one key, by language, and converts them from and to a dictionary of language
 * code and text. Values is the list that gets written out, while Find builds a dictionary over the
 * same TranslatedValue objects for lookups. Deserealize keeps the two in step by adding a new
 * language to both.
 */
namespace Fairground.Runtime;

/// <summary>A text in one language.</summary>
public sealed class TranslatedValue
{
    public TranslatedValue() { }

    /// <summary>Still to be translated.</summary>
    public TranslatedValue(SystemLanguage language) : this(language, $"TODO: {language}") { }

    public TranslatedValue(SystemLanguage language, string value) => (Language, Value) = (language, value);

    public SystemLanguage Language { get; set; } = SystemLanguage.English;

    public string Value { get; set; } = "Item";

    public Dictionary<string, object?> Serialize() => new() { [Language.ToSmall()] = Value };
}

/// <summary>A text in all languages that it was translated to.</summary>
public sealed class LocalizedItem
{
    /// <summary>
    /// Built by Find at the first lookup and then kept, so a value put straight into Values
    /// afterwards isn't found by its language.
    /// </summary>
    Dictionary<SystemLanguage, TranslatedValue>? localizedValues;

    public LocalizedItem() { }

    public LocalizedItem(string key, Dictionary<string, object?>? data)
    {
        Key = key;
        Deserealize(data);
    }

    /// <summary>One that waits for its translators. The kind of thing that it is about makes no difference.</summary>
    public LocalizedItem(string key, ReferenceType type, IEnumerable<SystemLanguage> languages)
    {
        _ = type;
        Key = key;
        Values.AddRange(languages.Select(language => new TranslatedValue(language)));
    }

    public string Key { get; set; } = "";

    public List<TranslatedValue> Values { get; } = [];

    /// <summary>The later of two texts in one language counts.</summary>
    public IReadOnlyDictionary<SystemLanguage, TranslatedValue> LocalizedValues => Find();

    public void Deserealize(Dictionary<string, object?>? data)
    {
        var known = Find();
        foreach (var (code, text) in data ?? [])
        {
            // A text that is null or no string counts as empty, and as such it also replaces a
            // present one.
            var (language, value) = (code.ToLanguage(), text as string ?? "");
            // List and dictionary share the object, so setting its value here changes both.
            if (known.TryGetValue(language, out var present))
                present.Value = value;
            else
                Values.Add(known[language] = new TranslatedValue(language, value));
        }
    }

    /// <summary>Without what is still to be translated.</summary>
    public Dictionary<string, object?> Serialize()
    {
        var texts = new Dictionary<string, object?>();
        foreach (var value in Values)
        {
            if (value.Value.Contains("TODO") || value.Value.Contains("ToDo"))
                continue;
            var code = value.Language.ToSmall();
            // The first text of a code is kept, and a further one is only reported.
            if (!texts.TryAdd(code, value.Value))
                Log.Error($"Item {value.Value} lang {code} has double translation! check It!");
        }
        return texts;
    }

    public override string ToString() => $"{Key} value {string.Join(", ", Values.Select(value => value.Value))}";

    Dictionary<SystemLanguage, TranslatedValue> Find()
    {
        if (localizedValues is not null)
            return localizedValues;
        localizedValues = [];
        foreach (var value in Values)
            localizedValues[value.Language] = value;
        return localizedValues;
    }
}
