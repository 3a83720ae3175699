namespace Fairground.Runtime;

/// <summary>
/// Opens the bundles of a game, one after the other: those beside the program first, then what was downloaded before,
/// and only then asks the server.
/// </summary>
public sealed partial class AssetBundlesLoader : StaticBehaviour, IAssetBundlesLoader
{
    const string Assets = "assets/orvel/_assetbundles/";
    const string SceneFolder = "Assets/Orvel/_Scenes/";

    Dictionary<AssetBundleType, AssetBundleData>? dictionary;

    /// <summary>The server's address, beginning with https.</summary>
    public string Url { get; set; } = "";

    /// <summary>The version of the content, a part of the address.</summary>
    public uint BundleVersion { get; set; }

    public List<AssetBundleData> Bundles { get; } = [];

    /// <summary>Logs every step.</summary>
    public bool Debug { get; set; } = true;

    public override StaticType StaticType => StaticType.AssetBundlesLoader;

    /// <summary>How far all of them together have come, from 0 to 1.</summary>
    public float SummaryProgress => Bundles.Count == 0 ? 1 : Bundles.Average(bundle => bundle.Progress);

    public T? Get<T>(AssetBundleType type, string path) where T : class
    {
        if (Find(type) is not { } data)
            return null;
        var name = $"{Assets}{data.AdditionalPath}{path.ToLowerInvariant()}{data.Extension}";
        Trace($"Try to load '{type}': '{name}'");
        return data.Bundle!.Get<T>(name);
    }

    public T[]? GetAll<T>(AssetBundleType type) where T : class
    {
        Trace($"Try to loadAll '{type}'");
        return Find(type)?.Bundle!.GetAll<T>();
    }

    public string[]? GetAllScenesPath(AssetBundleType type) => Find(type)?.Bundle!.ScenePaths.ToArray();

    public void LoadScene(AssetBundleType type, string scene)
    {
        if (Find(type) is { } data)
            LoadSceneFullPath(type, $"{SceneFolder}{scene}.{data.Extension}");
    }

    public void LoadSceneFullPath(AssetBundleType type, string scene)
    {
        if (Find(type) is not { Bundle: { } bundle })
            return;
        foreach (var (index, path) in bundle.ScenePaths.Index())
            Log.Info($"[{index}]: {path}", this);
        if (bundle.SceneOf(scene) is { } known)
            Scenes.Load(known);
        else
            Log.Error($"Bundle '{type}' does not contain scene '{scene}'!", this);
    }

    AssetBundleData? Find(AssetBundleType type)
    {
        var found = dictionary?.GetValueOrDefault(type);
        if (dictionary is null)
            Log.Error("Dicionary is null", this);
        else if (found is null)
            Log.Warning($"Bundles data '{type}' is not found!", this);
        else if (!found.Loaded)
            Log.Error($"Bundles data '{type}' is not loaded yet!", this);
        return found is { Loaded: true } ? found : null;
    }

    void Trace(string text)
    {
        if (Debug)
            Log.Error(text, this);
    }
}
