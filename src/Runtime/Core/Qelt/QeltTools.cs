namespace Fairground.Runtime;

/// <summary>
/// The small model of texts that tools work with; the games' own texts are in the localization service.
/// No game uses it yet.
/// </summary>
public static class QeltTools
{
    /// <summary>One text in one language.</summary>
    public sealed class TranslatedValue
    {
        public TranslatedValue() { }

        public TranslatedValue(SystemLanguage language) => (Language, Value) = (language, $"TODO: {language}");

        public SystemLanguage Language { get; set; } = SystemLanguage.English;

        public string Value { get; set; } = "Item";
    }

    /// <summary>A key with its texts.</summary>
    public sealed class LocalizedItem
    {
        public LocalizedItem() { }

        public LocalizedItem(string key, IEnumerable<SystemLanguage> languages)
        {
            Key = key;
            Values.AddRange(languages.Select(language => new TranslatedValue(language)));
        }

        public string Key { get; set; } = "";

        public List<TranslatedValue> Values { get; set; } = [];

        /// <summary>Null until <see cref="Init"/>.</summary>
        public Dictionary<SystemLanguage, string>? Translated { get; set; }

        /// <summary>The first text of each language counts.</summary>
        public void Init()
        {
            Translated = [];
            foreach (var text in Values)
                Translated.TryAdd(text.Language, text.Value);
        }

        public TranslatedValue? GetValue(SystemLanguage language) => Values.Find(text => text.Language == language);

        public bool Contains(string filter) => Values.Exists(text => text.Value.Contains(filter)) || Key.Contains(filter);
    }
}
