using System.IO.Compression;
using System.Text;
using System.Text.Json;

namespace Fairground.Runtime;

/// <summary>
/// Content that can come after the game. Its manifest gives each name a path: of a scene or template that the program
/// has, or of a picture (.svg), a sound (.wav) or a JSON file that lies beside the manifest. There is never code in it.
/// </summary>
/// <param name="read">A file of the bundle by its name; null when there is none.</param>
public sealed class AssetBundle(Func<string, byte[]?> read)
{
    const string Manifest = "manifest.json";

    /// <summary>Much more than any file of a game needs: what claims to be larger is meant to fill the memory.</summary>
    const long LargestFile = 64 << 20;

    readonly Dictionary<string, string> assets = Section(read, "assets");
    readonly Dictionary<string, string> scenes = Section(read, "scenes");
    readonly Dictionary<string, object> loaded = [];

    /// <summary>One that came with the program: a folder in "assetbundles". Null when there is none.</summary>
    public static AssetBundle? OpenBeside(string name)
    {
        var folder = Path.Combine("assetbundles", name);
        return name.Length > 0 && ShippedFiles.HasFolder(folder)
            ? new AssetBundle(file => ShippedFiles.Read(Path.Combine(folder, file)))
            : null;
    }

    /// <summary>The same folder as a ZIP archive. Nothing of it is ever unpacked to the disk.</summary>
    public static AssetBundle Open(byte[] archive)
    {
        var zip = new ZipArchive(new MemoryStream(archive));
        return new AssetBundle(name => zip.GetEntry(name) is { Length: <= LargestFile } entry ? Unpack(entry) : null);
    }

    public IReadOnlyCollection<string> ScenePaths => scenes.Keys;

    /// <summary>The path by which the program knows a scene of the bundle.</summary>
    public string? SceneOf(string scenePath) => scenes.GetValueOrDefault(scenePath);

    /// <summary>Null when there is none of that name and kind.</summary>
    public T? Get<T>(string name) where T : class
    {
        if (!assets.TryGetValue(name, out var path))
            return null;
        if (loaded.GetValueOrDefault(path) is T known)
            return known;
        if (Load<T>(path) is not T found)
            return null;
        loaded[path] = found;
        return found;
    }

    /// <summary>In the order of the manifest.</summary>
    public T[] GetAll<T>() where T : class => [.. assets.Keys.Select(Get<T>).OfType<T>()];

    object? Load<T>(string path) where T : class => Path.GetExtension(path) switch
    {
        ".svg" => ReadBeside(path) is { } file ? new Picture(path, Encoding.UTF8.GetString(file)) : null,
        ".wav" => ReadBeside(path) is { } file ? new SoundRecording(path, file) : null,
        ".json" => ReadBeside(path) is { } file ? JsonHelper.FromJSON(Encoding.UTF8.GetString(file)) : null,
        _ => Resources.Load<T>(path),
    };

    // Nothing in a manifest leads to other folders.
    byte[]? ReadBeside(string path) => Path.GetFileName(path) == path ? read(path) : null;

    static byte[] Unpack(ZipArchiveEntry entry)
    {
        // Reads no more than the archive says that there is.
        var file = new byte[entry.Length];
        using var stream = entry.Open();
        stream.ReadExactly(file);
        return file;
    }

    static Dictionary<string, string> Section(Func<string, byte[]?> read, string name)
    {
        var file = read(Manifest) ?? throw new JsonException("It has no manifest.");
        var manifest = JsonHelper.FromJSON(Encoding.UTF8.GetString(file));
        return (manifest.GetValueOrDefault(name) as Dictionary<string, object?> ?? []).ToDictionary(
            entry => entry.Key, entry => entry.Value as string ?? throw new JsonException($"'{entry.Key}' has no path."));
    }
}
