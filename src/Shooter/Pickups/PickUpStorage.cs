using System.Text.Json.Serialization;

namespace Fairground.Shooter;

/// <inheritdoc cref="IPickUpSettings"/>
public sealed class PickUpSettings : IPickUpSettings
{
    [JsonPropertyName("name")]
    public string Name { get; set; } = "";

    [JsonPropertyName("type")]
    public ImpactType Type { get; set; } = ImpactType.Permanent;

    [JsonPropertyName("interactor")]
    public BuffInteractorType InteractorType { get; set; }

    [JsonPropertyName("settings")]
    public Settings Settings { get; set; } = new();
}

/// <summary>Keeps what bonuses bring in a file for each, so that they can be changed without the program. No game uses it yet.</summary>
public sealed class PickUpStorage : StaticBehaviour, IPickUpStorage
{
    readonly Dictionary<string, PickUpSettings> dictionary = [];

    /// <summary>The authored ones.</summary>
    public List<PickUpSettings> Settings { get; } = [];

    /// <summary>Writes the authored ones anew at each start.</summary>
    public bool CreateSettings { get; set; } = true;

    public override StaticType StaticType => StaticType.PickUpStorage;

    static IJsonParcer? Parcer => StaticType.JsonParcer.Instance<IJsonParcer>();

    public IPickUpSettings? GetSettings(string name)
    {
        if (dictionary.TryGetValue(name, out var known))
            return known;
        if (Parcer?.GetData<PickUpSettings>(AssetBundleType.PickUps, name) is not { } loaded)
            return null;
        Settings.Add(loaded);
        dictionary.Add(name, loaded);
        return loaded;
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        if (!CreateSettings)
            return;
        foreach (var settings in Settings)
            Parcer?.SaveData(settings, AssetBundleType.PickUps, settings.Name);
    }
}
