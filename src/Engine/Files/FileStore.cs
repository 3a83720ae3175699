namespace Fairground.Engine;

/// <summary>A folder with text files, real or not.</summary>
interface IFileStore
{
    bool Exists(string path);

    string Read(string path);

    void Write(string path, string text);

    void Delete(string path);

    void Move(string from, string to);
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
        if (files.Remove(from, out var text))
            files[to] = text;
    }
}

sealed class FilesOnDisk(string folder) : IFileStore
{
    readonly string root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;

    public bool Exists(string path) => File.Exists(Full(path));

    public string Read(string path) => File.ReadAllText(Full(path));

    public void Write(string path, string text) => SafeFile.Write(Full(path), text);

    public void Delete(string path) => File.Delete(Full(path));

    public void Move(string from, string to) => File.Move(Full(from), Full(to), overwrite: true);

    // Parts of a path may come from a server or a save: they must not lead out of the player's folder.
    string Full(string path)
    {
        var full = Path.GetFullPath(Path.Combine(root, path));
        return full.StartsWith(root, StringComparison.Ordinal)
            ? full
            : throw new UnauthorizedAccessException($"{path} is outside of {root}");
    }
}
