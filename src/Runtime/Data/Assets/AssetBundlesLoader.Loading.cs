/*
 * Gets each entry of Bundles its opened bundle, in a coroutine that OnStart sets going. Load tries
 * the local sources, hands what is still unloaded to Download, and then lists the entry in
 * dictionary by its type. Download waits for Fetch and passes the bytes to Take, which compares
 * their hash before it opens and keeps them. Steps that open a bundle run inside Try, so that a
 * broken one is logged and the next entry still gets its turn.
 */
using System.Security.Cryptography;
using System.Text.Json;

namespace Fairground.Runtime;

// Where bundles come from.
public sealed partial class AssetBundlesLoader
{
    const string Folder = "assetbundles";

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

    /// <summary>
    /// A folder beside the program wins, and its files aren't compared with Sha256. The hash counts
    /// only for the copy in the cache.
    /// </summary>
    static AssetBundle? OpenLocal(AssetBundleData data) => AssetBundle.OpenBeside(data.Path)
        ?? (AppCache.Find($"{Folder}/{data.Path}", data.Sha256) is { } kept ? AssetBundle.Open(kept.ToArray()) : null);

    IEnumerator<Wait> Load()
    {
        foreach (var data in Bundles)
        {
            Try(data, () => data.Bundle = OpenLocal(data));
            if (!data.Loaded)
                yield return Run(Download(data));
            dictionary![data.Type] = data;
        }
    }

    IEnumerator<Wait> Download(AssetBundleData data)
    {
        if (DevelopmentInfo is not { } build)
        {
            Log.Error($"Put 'DevelopmentData' into 'SystemInstantiator' folder! {Name}", this);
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
        if (!Convert.ToHexString(SHA256.HashData(archive)).Equals(data.Sha256, StringComparison.OrdinalIgnoreCase))
        {
            Log.Error($"Bundle is null on load '{data.Type}' from '{address}' is '!' It isn't the authored one.", this);
            return;
        }
        // Opening comes before keeping: an archive that can't be read throws here, and so never
        // gets into the cache.
        data.Bundle = AssetBundle.Open(archive);
        AppCache.Keep($"{Folder}/{data.Path}", archive, data.Sha256);
        Trace($"Loading done! asset from server '{data.Type}', '{address}'".FormatString("color:green"));
    }

    void TellFailure(AssetBundleData data, string address, Exception? failure)
    {
        var kind = failure is HttpRequestException { StatusCode: not null } ? "HTTP" : "Network";
        Log.Error($"{kind} Error on load '{data.Type}' from '{address}' is '{failure?.Message}'", this);
    }

    /// <summary>
    /// C# allows no yield return in a try block that has a catch, so the coroutines pass their
    /// risky steps in as actions. Exceptions of other kinds than those listed go on to the caller.
    /// </summary>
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
