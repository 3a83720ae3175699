using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using System.Text.Json;

namespace Fairground.Runtime;

/// <summary>
/// All texts of the game by their keys, in the player's language. A language is offered once every text has been
/// translated to it.
/// </summary>
public sealed class Localization : StaticBehaviour, ILocalization
{
    const string TextsFile = "Texts.json";

    readonly Dictionary<string, string> localizedKeys = [];
    Dictionary<string, LocalizedItem>? localizedItems;
    SystemLanguage language = SystemLanguage.Russian;

    [Template("SystemInstantiator/Localization")]
    static SceneObject Service() => [new Localization()];

    public List<LocalizedItem> Items { get; } = [];

    public List<SystemLanguage> DisplayLanguages { get; } = [];

    public List<SystemLanguage> AvailableLanguages { get; } = [];

    /// <summary>Keeps the player's choice.</summary>
    public ReferenceGetter DataLanguage { get; set; } = CommonRecords.Language;

    /// <summary>Of two items with one key the later.</summary>
    public IReadOnlyDictionary<string, LocalizedItem> LocalizedItems => ItemsByKey;

    public SystemLanguage CurrentLanguage => language;

    public override StaticType StaticType => StaticType.Localization;

    [NotAuthored]
    public override string Description
    {
        get => $"[Localization] {Name}";
        set => Object.Name = value;
    }

    protected override void OnWake()
    {
        if (Items.Count == 0)
            ReadTexts();
        base.OnWake();
    }

    protected override void OnStart()
    {
        Speak(ExtensionsBase.DeviceLanguage);
        this.Hear(StaticType.UI);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            Speak(DataLanguage.GetData<DataLong>() is { Value: > 0 } chosen ? (SystemLanguage)chosen.Value : ExtensionsBase.DeviceLanguage);
    }

    public List<SystemLanguage> GetAvailableLanguages() => AvailableLanguages;

    public void SetSystemLanguage(SystemLanguage language)
    {
        Speak(language);
        Event(Message.TranslateAll);
        StaticType.UI.Reaction(Message.TranslateAll);
        DataLanguage.GetData<DataLong>()?.Set((long)language);
    }

    public bool TryLocalize(string? key, [NotNullWhen(true)] out string? text)
    {
        if (!string.IsNullOrEmpty(key))
            return localizedKeys.TryGetValue(key, out text);
        text = "none";
        return false;
    }

    /// <summary>Looks up all texts anew. What isn't offered in that language is English.</summary>
    public void Init(SystemLanguage language)
    {
        localizedKeys.Clear();
        foreach (var item in Items)
        {
            var isOffered = AvailableLanguages.Contains(language) && item.LocalizedValues.ContainsKey(language);
            if (item.LocalizedValues.TryGetValue(isOffered ? language : SystemLanguage.English, out var value))
                localizedKeys[item.Key] = value.Value;
        }
        Log.Info($"{Name} inited: {language.ToString().FormatString("color:magenta")}", this);
    }

    /// <summary>The language of that name, else English.</summary>
    public static SystemLanguage GetSystemLanguage(string name) =>
        Enum.TryParse<SystemLanguage>(name, out var language) && Enum.IsDefined(language) ? language : SystemLanguage.English;

    Dictionary<string, LocalizedItem> ItemsByKey
    {
        get
        {
            if (localizedItems is not null)
                return localizedItems;
            localizedItems = [];
            foreach (var item in Items)
                localizedItems[item.Key] = item;
            return localizedItems;
        }
    }

    void Speak(SystemLanguage chosen)
    {
        language = chosen;
        Init(chosen);
        // Labels that know their key follow by themselves.
        UiTexts.Use(static key => key.Translate(), static number => number.ToFormatNumberSimple());
    }

    // The texts come from the files Texts.json, which translators edit: one for the runtime, one for each game, and as many
    // more as there are features that have their own. Their shape is { key: { language code: text } }, and the table can be
    // written and read in the same shape.

    public void Save() => Files?.PutIntoFile(FileType.Localization, Serialize());

    public void Load()
    {
        if (Files?.GetFromFile(FileType.Localization) is { } data)
            Deserealize(data);
    }

    public Dictionary<string, object?> Serialize()
    {
        foreach (var same in Items.GroupBy(item => item.Key).Where(same => same.Count() > 1))
            Log.Error($"Localization/Serialize It Is contains equal keys in dictionary: {same.Key}", this);
        var data = new Dictionary<string, object?>();
        foreach (var item in Items)
        {
            if (data.ContainsKey(item.Key))
                Log.Error($"Localization/Serialize double key! {item}", this);
            data[item.Key] = item.Serialize();
        }
        return data;
    }

    /// <summary>Replaces the texts that it names, and adds those that are new.</summary>
    public void Deserealize(Dictionary<string, object?> data)
    {
        foreach (var (key, texts) in data)
        {
            if (ItemsByKey.TryGetValue(key, out var known))
                known.Deserealize(texts as Dictionary<string, object?>);
            else
                Items.Add(ItemsByKey[key] = new LocalizedItem(key, texts as Dictionary<string, object?>));
        }
    }

    // The game's own texts replace shared ones of the same key.
    void ReadTexts()
    {
        foreach (var assembly in Edition.AssembliesInPlay)
            ReadTexts(assembly);
        if (AvailableLanguages.Count == 0)
            AvailableLanguages.AddRange(CompleteLanguages);
        if (DisplayLanguages.Count == 0)
            DisplayLanguages.AddRange(AvailableLanguages);
    }

    void ReadTexts(Assembly assembly)
    {
        var known = new HashSet<string>();
        foreach (var file in assembly.GetManifestResourceNames().Where(static name => name.EndsWith(TextsFile, StringComparison.Ordinal)))
        {
            try
            {
                using var reader = new StreamReader(assembly.GetManifestResourceStream(file)!);
                var texts = JsonHelper.FromJSON(reader.ReadToEnd());
                foreach (var key in texts.Keys.Where(key => !known.Add(key)))
                    Log.Error(
                        $"{file} of {assembly.GetName().Name} has '{key}', which stands in another of its files too: keep one.", this);
                Deserealize(texts);
            }
            catch (JsonException e)
            {
                Log.Error($"{file} of {assembly.GetName().Name} can't be read, so that its keys are shown as they are: {e.Message}", this);
            }
        }
    }

    IEnumerable<SystemLanguage> CompleteLanguages =>
        Enum.GetValues<SystemLanguage>().Where(language => Items.TrueForAll(item => item.LocalizedValues.ContainsKey(language)));
}
