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
/// <remarks>No game uses it yet.</remarks>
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
        return !IsThere(file) ? null : PlayerFiles.Read(file, json =>
        {
            Trace($"Try to parse json: {json}");
            return GetData<T>(json);
        });
    }

    public T GetData<T>(string json) where T : class =>
        JsonSerializer.Deserialize<T>(json, options) ?? throw new JsonException("There is nothing in it.");

    public void SaveData<T>(T obj, AssetBundleType type, string path)
    {
        var json = JsonSerializer.Serialize(obj, options);
        Trace($"JSON: {json}");
        SaveTextToFile(json, type, path);
    }

    public void SaveTextToFile(string text, AssetBundleType type, string path)
    {
        var file = FileOf(type, path);
        Trace($"Try to save to file '{path}': '{file}'");
        SaveTextToFile(text, file);
    }

    /// <summary>A file within the player's folder.</summary>
    public void SaveTextToFile(string text, string path) => PlayerFiles.Write(path, text);

    /// <summary>Empty when there is no such file; null without a path.</summary>
    public string? LoadTextFromFile(string? path) =>
        path.IsNullOrEmpty() ? null : IsThere(path) ? PlayerFiles.Read(path) : "";

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    static string FileOf(AssetBundleType type, string path) =>
        $"assetbundles/{type}/json/{type.ToString().ToLowerInvariant()}/{path}.json";

    bool IsThere(string file)
    {
        var exists = PlayerFiles.Exists(file);
        if (!exists)
            Log.Error($"Try to load from file '{file}' - DOES NOT EXIST!", this);
        return exists;
    }

    void Trace(string text)
    {
        if (Debug)
            Log.Told(text, this);
    }
}
