/*
 * Holds opened bundles by type and answers requests for their assets and scenes. OnStart creates
 * dictionary and starts Load, which adds an entry once its local sources and, if need be, its
 * download have been tried. Get, GetAll and the scene methods go through Find, which lets only
 * loaded entries pass; until an entry's turn has come they log and give null. The bundle compares
 * names exactly, so prefix, case and extension must match its manifest.
 */
using System.Security.Cryptography;
using System.Text.Json;

namespace Fairground.Runtime;

/// <summary>
/// Opens the bundles of a game, one after the other: those beside the program first, then what was downloaded before,
/// and only then asks the server. No game uses it yet.
/// </summary>
public sealed class AssetBundlesLoader : StaticBehaviour, IAssetBundlesLoader
{
    const string Assets = "assets/orvel/_assetbundles/";
    const string SceneFolder = "Assets/Orvel/_Scenes/";

    const string Folder = "assetbundles";

    /// <summary>
    /// Null until OnStart, which Find reports differently from a type that isn't listed.
    /// </summary>
    Dictionary<AssetBundleType, AssetBundleData>? dictionary;

    /// <summary>The server's address, beginning with https.</summary>
    public string Url { get; set; } = "";

    /// <summary>The version of the content, a part of the address.</summary>
    public uint BundleVersion { get; set; }

    /// <summary>
    /// Has to be complete before Load begins: that walks the list across its waits, and a list
    /// changed meanwhile makes the foreach throw.
    /// </summary>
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
        // Only the path is put into lower case, and Extension brings its own dot: 'units/', 'Tank'
        // and '.svg' make a name that ends with 'units/tank.svg'.
        var name = $"{Assets}{data.AdditionalPath}{path.ToLowerInvariant()}{data.Extension}";
        Trace($"Try to load '{type}': '{name}'");
        return data.Bundle!.Get<T>(name);
    }

    /// <summary>
    /// Null means that the bundle isn't there; a loaded one without assets of this kind gives an
    /// empty array.
    /// </summary>
    public T[]? GetAll<T>(AssetBundleType type) where T : class
    {
        Trace($"Try to loadAll '{type}'");
        return Find(type)?.Bundle!.GetAll<T>();
    }

    public string[]? GetAllScenesPath(AssetBundleType type) => Find(type)?.Bundle!.ScenePaths.ToArray();

    /// <summary>
    /// The dot is added here and the case stays: 'Arena' with the extension 'unity' ends with
    /// 'Arena.unity'.
    /// </summary>
    public SceneLoad? LoadScene(AssetBundleType type, string scene) =>
        Find(type) is { } data ? LoadSceneFullPath(type, $"{SceneFolder}{scene}.{data.Extension}") : null;

    public SceneLoad? LoadSceneFullPath(AssetBundleType type, string scene)
    {
        if (Find(type) is not { Bundle: { } bundle })
            return null;
        foreach (var (index, path) in bundle.ScenePaths.Index())
            Log.Info($"[{index}]: {path}", this);
        // The name in the manifest only finds the scene; what gets loaded is the path that the
        // manifest gives for it.
        if (bundle.SceneOf(scene) is { } known)
            return Scenes.Load(known);
        Log.Error($"Bundle '{type}' does not contain scene '{scene}'!", this);
        return null;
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
        // Callers may use Bundle without a null check because of this, and it stays true: the
        // setter of Bundle ignores null.
        return found is { Loaded: true } ? found : null;
    }

    void Trace(string text)
    {
        if (Debug)
            Log.Told(text, this);
    }

    // Where bundles come from.

    /// <summary>How a file comes from its address.</summary>
    internal Func<string, Action<float>, Task<byte[]>> Fetch { get; init; } = WebFile.Fetch;

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        dictionary = [];
        AddSubscriber(UI as ISubscriber);
        Run(Load());
    }

    static AssetBundle? OpenLocal(AssetBundleData data) => AssetBundle.OpenBeside(data.Path)
        ?? (AppCache.Find($"{Folder}/{data.Path}", data.Sha256) is { } kept ? AssetBundle.Open(kept.ToArray()) : null);

    IEnumerator<Wait> Load()
    {
        foreach (var data in Bundles)
        {
            // With no local copy this assigns null, which the setter passes over, so Loaded stays
            // false and the download follows.
            Try(data, () => data.Bundle = OpenLocal(data));
            if (!data.Loaded)
                yield return Run(Download(data));
            // Reached after a failure too, so that Find can tell a bundle that isn't loaded from
            // one that isn't listed. Of two entries with the same type, the later one replaces the
            // earlier.
            dictionary![data.Type] = data;
        }
    }

    IEnumerator<Wait> Download(AssetBundleData data)
    {
        if (DevelopmentInfo is not { } build)
        {
            Log.Error($"Put 'DevelopmentData' into 'SystemInstantiator' folder! {Name}", this);
            // The entry stays unloaded, and Load goes on to the next one.
            yield break;
        }
        yield return Wait.Frame;
        var address = $"{Url}/{BundleVersion}/{build.Platform}/{data.Path}";
        Trace($"Try to load asset from server '{data.Type}', '{address}'");
        var download = Fetch(address, progress => data.Progress = progress);
        yield return Wait.Until(download);
        // One that failed has come to its end too, or a loading bar would stop for good.
        data.Progress = 1;
        Log.Info($"{data.Type}: 100%", this);
        if (download.IsCompletedSuccessfully)
            Try(data, () => Take(data, address, download.Result));
        else
            TellFailure(data, address, download.Exception?.InnerException);
    }

    // Whatever a server sends, only what the authors have seen is opened.
    void Take(AssetBundleData data, string address, byte[] archive)
    {
        // The digits may be in either case, as ToHexString writes capitals. On a mismatch nothing
        // is opened or kept.
        if (!Convert.ToHexString(SHA256.HashData(archive)).Equals(data.Sha256, StringComparison.OrdinalIgnoreCase))
        {
            Log.Error($"Bundle is null on load '{data.Type}' from '{address}' is '!' It isn't the authored one.", this);
            return;
        }
        data.Bundle = AssetBundle.Open(archive);
        AppCache.Keep($"{Folder}/{data.Path}", archive, data.Sha256);
        Trace($"Loading done! asset from server '{data.Type}', '{address}'".FormatString("color:green"));
    }

    void TellFailure(AssetBundleData data, string address, Exception? failure)
    {
        // A status code means that the server has answered, as with 404; without one the request
        // failed on its way. A cancelled task has no exception, so it counts as 'Network' with an
        // empty message.
        var kind = failure is HttpRequestException { StatusCode: not null } ? "HTTP" : "Network";
        Log.Error($"{kind} Error on load '{data.Type}' from '{address}' is '{failure?.Message}'", this);
    }

    void Try(AssetBundleData data, Action action)
    {
        try
        {
            action();
        }
        catch (Exception e) when (e is IOException or InvalidDataException or JsonException or UnauthorizedAccessException)
        {
            Log.Error($"The bundle '{data.Path}' can't be opened: {e.Message}", this);
        }
    }
}
