using System.Text;

namespace Fairground.Engine;

/// <summary>A folder with text files, real or not. Paths are relative to it; folders come and go with their files.</summary>
interface IFileStore
{
    bool Exists(string path);

    string Read(string path);

    /// <summary>When the call returns, the text has reached the disk.</summary>
    void Write(string path, string text);

    void Delete(string path);

    /// <summary>In one step, replacing what is there.</summary>
    void Move(string from, string to);

    /// <summary>The paths of all files in a folder and below it.</summary>
    IReadOnlyList<string> List(string folder);
}

sealed class FilesInMemory : IFileStore
{
    readonly Dictionary<string, string> files = [];

    public bool Exists(string path) => files.ContainsKey(path);

    public string Read(string path) => files[path];

    public void Write(string path, string text) => files[path] = text;

    public void Delete(string path) => files.Remove(path);

    public void Move(string from, string to)
    {
        files.Remove(from, out var text);
        files[to] = text!;
    }

    public IReadOnlyList<string> List(string folder) =>
        [.. files.Keys.Where(path => path.StartsWith(folder + "/", StringComparison.Ordinal))];
}

sealed class FilesOnDisk(string folder) : IFileStore
{
    readonly string root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;

    public bool Exists(string path) => File.Exists(Full(path));

    public string Read(string path) => File.ReadAllText(Full(path));

    public void Write(string path, string text)
    {
        using var file = new FileStream(Prepare(path), FileMode.Create, FileAccess.Write, FileShare.None);
        file.Write(Encoding.UTF8.GetBytes(text));
        file.Flush(flushToDisk: true);
    }

    public void Delete(string path) => File.Delete(Full(path));

    public void Move(string from, string to) => File.Move(Full(from), Prepare(to), overwrite: true);

    public IReadOnlyList<string> List(string folder) => Directory.Exists(Full(folder))
        ? [.. Directory.EnumerateFiles(Full(folder), "*", SearchOption.AllDirectories)
            .Select(path => path[root.Length..].Replace(Path.DirectorySeparatorChar, '/'))]
        : [];

    string Prepare(string path)
    {
        var full = Full(path);
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        return full;
    }

    string Full(string path) => Path.Combine(root, path);
}
