/*
 * Keeps files under relative paths, either in a dictionary or in a real folder, behind one
 * interface. The disk version sends each path through Locate before it touches the disk, so one
 * check covers reading, writing, moving and deleting. The dictionary takes paths as plain keys and
 * refuses none.
 */
using System.Text;

namespace Fairground.Engine;

/// <summary>A folder, real or not.</summary>
interface IFileStore
{
    bool Exists(string path);

    string Read(string path);

    void Write(string path, ReadOnlySpan<byte> content);

    void Delete(string path);

    void Move(string from, string to);

    /// <summary>The path as the player's system has it.</summary>
    string Locate(string path);
}

sealed class FilesInMemory : IFileStore
{
    readonly Dictionary<string, byte[]> files = [];

    public bool Exists(string path) => files.ContainsKey(path);

    public string Read(string path) => Encoding.UTF8.GetString(files[path]);

    public void Write(string path, ReadOnlySpan<byte> content) => files[path] = content.ToArray();

    public void Delete(string path) => files.Remove(path);

    public void Move(string from, string to)
    {
        // A missing source changes nothing here, whereas File.Move throws. An existing target is
        // replaced in both.
        if (files.Remove(from, out var content))
            files[to] = content;
    }

    public string Locate(string path) => path;
}

sealed class FilesOnDisk(string folder) : IFileStore
{
    /// <summary>
    /// The separator at the end keeps neighbours out: for /data/game, the path /data/game2/a fails
    /// the prefix test in Locate.
    /// </summary>
    readonly string root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;

    public bool Exists(string path) => File.Exists(Locate(path));

    public string Read(string path) => File.ReadAllText(Locate(path));

    public void Write(string path, ReadOnlySpan<byte> content) => SafeFile.Write(Locate(path), content);

    public void Delete(string path) => File.Delete(Locate(path));

    public void Move(string from, string to) => File.Move(Locate(from), Locate(to), overwrite: true);

    // Parts of a path may come from a server or a save: they must not lead out of the player's folder.
    public string Locate(string path)
    {
        // Combine drops root when path is absolute, and GetFullPath resolves "..", so the test has
        // to follow both: under /data/game/, "a/../../b" becomes /data/b and throws.
        var full = Path.GetFullPath(Path.Combine(root, path));
        return full.StartsWith(root, StringComparison.Ordinal)
            ? full
            : throw new UnauthorizedAccessException($"{path} is outside of {root}");
    }
}
