namespace Fairground.Engine;

/// <summary>A folder with files and further folders, real or not. Paths are relative to it; folders come with their files.</summary>
interface IFileStore
{
    /// <summary>The names of all that lies directly in it, files and folders alike.</summary>
    IReadOnlyList<string> Names { get; }

    /// <summary>The paths of all files in a folder and below it.</summary>
    IReadOnlyList<string> List(string folder);

    /// <summary>Null when there is no such file, or none that can be read.</summary>
    /// <param name="waits">Whether it may take a moment when somebody else has the file.</param>
    /// <exception cref="FileHeldException">Somebody else has it.</exception>
    byte[]? Read(string file, bool waits = true);

    /// <summary>Whole or not at all.</summary>
    void Write(string file, byte[] content);

    /// <summary>When the call returns, nothing can undo what was written up to this file any more, not even a power cut.</summary>
    void Settle(string file);

    /// <summary>A file, or a folder with all that is in it. Nothing may stand at the new place.</summary>
    void Move(string from, string to);

    /// <summary>The same; fine with what isn't there.</summary>
    void Delete(string path);
}

/// <summary>
/// A virus scanner, a backup or another user has the file just now. It is no damage, and may pass: nothing may be thought lost
/// before the player has said so.
/// </summary>
sealed class FileHeldException(Exception cause) : IOException(cause.Message, cause)
{
    /// <summary>What the systems call it: Windows, for files and for parts of them, Linux and macOS.</summary>
    static readonly int[] sharingViolations = [unchecked((int)0x80070020), unchecked((int)0x80070021), 11, 35];

    /// <summary>Whether somebody else has a file open. All other failures are the disk's.</summary>
    public static bool IsInUse(Exception failure) => failure is IOException && sharingViolations.Contains(failure.HResult);
}

sealed class FilesInMemory : IFileStore
{
    readonly Dictionary<string, byte[]> files = [];

    /// <summary>Takes nothing more, as a disk without room.</summary>
    public bool IsFull { get; set; }

    public IReadOnlyList<string> Names => [.. files.Keys.Select(path => path.Split('/')[0]).Distinct()];

    /// <summary>The same files, which go their own way from now on.</summary>
    public FilesInMemory Copy()
    {
        var copy = new FilesInMemory();
        foreach (var (path, content) in files)
            copy.files.Add(path, content);
        return copy;
    }

    public IReadOnlyList<string> List(string folder) => [.. files.Keys.Where(path => FilePath.IsWithin(folder, path))];

    public byte[]? Read(string file, bool waits = true) => files.GetValueOrDefault(file);

    public void Write(string file, byte[] content) =>
        files[file] = IsFull ? throw new IOException("There is no room left on the disk.") : content;

    public void Settle(string file) { }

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
