using System.Text.Json;

namespace Fairground.Runtime;

/// <summary>Plain objects as JSON files, by the kind of bundle that they belong to.</summary>
public interface IJsonParcer
{
    void SaveData<T>(T obj, AssetBundleType type, string path);

    /// <summary>Null when there is no such file, or none that makes sense.</summary>
    T? GetData<T>(AssetBundleType type, string path) where T : class;
}

/// <inheritdoc cref="IJsonParcer"/>
public sealed class JsonParcer : StaticBehaviour, IJsonParcer
{
    static readonly JsonSerializerOptions options = new()
    {
        WriteIndented = true,
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        Converters = { new SettingsConverter() },
    };

    /// <summary>Logs each file that is read or written, with its text.</summary>
    public bool Debug { get; set; } = true;

    public override StaticType StaticType => StaticType.JsonParcer;

    public T? GetData<T>(AssetBundleType type, string path) where T : class
    {
        var file = FileOf(type, path);
        Trace($"Try to load from file '{path}': '{file}'");
        if (!PlayerFiles.Exists(file))
            Log.Error($"Try to load from file '{file}' - DOES NOT EXIST!", this);
        return PlayerFiles.Read(file, json =>
        {
            Trace($"Try to parse json: {json}");
            return GetData<T>(json);
        });
    }

    public T GetData<T>(string json) where T : class =>
        JsonSerializer.Deserialize<T>(json, options) ?? throw new JsonException("There is nothing in it.");

    public void SaveData<T>(T obj, AssetBundleType type, string path)
    {
        var (file, json) = (FileOf(type, path), JsonSerializer.Serialize(obj, options));
        Trace($"JSON: {json}");
        Trace($"Try to save to file '{path}': '{file}'");
        PlayerFiles.Write(file, json);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    static string FileOf(AssetBundleType type, string path) =>
        $"assetbundles/{type}/json/{type.ToString().ToLowerInvariant()}/{path}.json";

    void Trace(string text)
    {
        if (Debug)
            Log.Error(text, this);
    }
}
