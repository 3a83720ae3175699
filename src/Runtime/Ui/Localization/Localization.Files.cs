using System.Reflection;
using System.Text.Json;

namespace Fairground.Runtime;

// The texts come from the files Texts.json, one for the runtime and one for each game, which translators edit. Their
// shape is { key: { language code: text } }, and the table can be written and read in the same shape.
public sealed partial class Localization
{
    const string TextsFile = "Texts.json";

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
        using var stream = assembly.GetManifestResourceStream(TextsFile);
        if (stream is null)
            return;
        try
        {
            Deserealize(JsonHelper.FromJSON(new StreamReader(stream).ReadToEnd()));
        }
        catch (JsonException e)
        {
            Log.Error($"{TextsFile} of {assembly.GetName().Name} can't be read, so that its keys are shown as they are: {e.Message}", this);
        }
    }

    IEnumerable<SystemLanguage> CompleteLanguages =>
        Enum.GetValues<SystemLanguage>().Where(language => Items.TrueForAll(item => item.LocalizedValues.ContainsKey(language)));
}
