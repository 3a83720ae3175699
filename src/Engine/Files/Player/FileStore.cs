using System.Diagnostics;

namespace Fairground.Engine;

/// <summary>A folder with files and further folders, real or not. Paths are relative to it; folders come with their files.</summary>
interface IFileStore
{
    /// <summary>The names of all that lies directly in it, files and folders alike.</summary>
    IReadOnlyList<string> Names { get; }

    /// <summary>The paths of all files in a folder and below it.</summary>
    IReadOnlyList<string> List(string folder);

    bool Exists(string file);

    byte[] Read(string file);

    /// <summary>Whole or not at all. When the call returns, the content has reached the disk.</summary>
    void Write(string file, byte[] content);

    /// <summary>A file, or a folder with all that is in it. Nothing may stand at the new place.</summary>
    void Move(string from, string to);

    /// <summary>The same; fine with what isn't there.</summary>
    void Delete(string path);
}

sealed class FilesInMemory : IFileStore
{
    readonly Dictionary<string, byte[]> files = [];

    /// <summary>Takes nothing more, as a disk without room.</summary>
    public bool IsFull { get; set; }

    public IReadOnlyList<string> Names => [.. files.Keys.Select(path => path.Split('/')[0]).Distinct()];

    public IReadOnlyList<string> List(string folder) => [.. files.Keys.Where(path => FilePath.IsWithin(folder, path))];

    public bool Exists(string file) => files.ContainsKey(file);

    public byte[] Read(string file) => files[file];

    public void Write(string file, byte[] content) =>
        files[file] = IsFull ? throw new IOException("There is no room left on the disk.") : content;

    public void Move(string from, string to)
    {
        foreach (var path in List(from).Append(from).ToList())
        {
            if (files.Remove(path, out var content))
                files[to + path[from.Length..]] = content;
        }
    }

    public void Delete(string path)
    {
        foreach (var file in List(path).Append(path).ToList())
            files.Remove(file);
    }
}

sealed class FilesOnDisk(string folder) : IFileStore
{
    static readonly TimeSpan betweenTries = TimeSpan.FromSeconds(0.05);

    readonly string root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;

    /// <summary>How long a file may be kept from being read, as a virus scanner or a backup does for a moment.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(5);

    public IReadOnlyList<string> Names => Directory.Exists(root)
        ? [.. new DirectoryInfo(root).EnumerateFileSystemInfos().Select(entry => entry.Name)]
        : [];

    public IReadOnlyList<string> List(string folder) => Directory.Exists(Full(folder))
        ? [.. Directory.EnumerateFiles(Full(folder), "*", SearchOption.AllDirectories)
            .Select(path => path[root.Length..].Replace(Path.DirectorySeparatorChar, '/'))]
        : [];

    public bool Exists(string file) => File.Exists(Full(file));

    public byte[] Read(string file)
    {
        for (var began = Stopwatch.GetTimestamp(); ; Thread.Sleep(betweenTries))
        {
            try
            {
                // A pipe has no length either, and whoever reads it waits for ever.
                return new FileInfo(Full(file)).Length == 0 ? [] : File.ReadAllBytes(Full(file));
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException && Stopwatch.GetElapsedTime(began) < Patience)
            {
            }
        }
    }

    public void Write(string file, byte[] content) => SafeFile.Write(Full(file), content);

    public void Move(string from, string to) => Directory.Move(Full(from), Full(to));

    public void Delete(string path)
    {
        if (Directory.Exists(Full(path)))
            Directory.Delete(Full(path), recursive: true);
        else
            File.Delete(Full(path));
    }

    string Full(string path) => Path.Combine(root, path);
}
