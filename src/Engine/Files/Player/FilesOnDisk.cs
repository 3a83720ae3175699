using System.Diagnostics;
using System.IO.Enumeration;

namespace Fairground.Engine;

/// <summary>
/// A real folder. It may come from a stranger: what links in it lead to is none of its files, and nothing so large is read
/// that it can't be a game's. The folder itself may be a link.
/// </summary>
sealed class FilesOnDisk(string folder) : IFileStore
{
    /// <summary>A virus scanner or a backup has a file for a moment. Nobody should wait long for a window.</summary>
    public static readonly TimeSpan UsualPatience = TimeSpan.FromSeconds(2);

    static readonly TimeSpan betweenTries = TimeSpan.FromSeconds(0.05);

    static readonly EnumerationOptions all = new() { RecurseSubdirectories = true, AttributesToSkip = 0 };

    /// <summary>All saves together are far smaller.</summary>
    long left = 2L * SafeFile.Largest;

    readonly string root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;

    /// <summary>How long a file may be kept from being read.</summary>
    public TimeSpan Patience { get; init; } = UsualPatience;

    public IReadOnlyList<string> Names => Directory.Exists(root)
        ? [.. new DirectoryInfo(root).EnumerateFileSystemInfos().Select(entry => entry.Name)]
        : [];

    public IReadOnlyList<string> List(string folder) => Directory.Exists(Full(folder)) && !IsBehindLink(folder)
        ? [.. new FileSystemEnumerable<string>(Full(folder), PathOf, all)
            {
                ShouldIncludePredicate = static (ref entry) => !entry.IsDirectory && !IsLink(ref entry),
                ShouldRecursePredicate = static (ref entry) => !IsLink(ref entry),
            }]
        : [];

    public byte[]? Read(string file, bool waits = true)
    {
        for (var began = Stopwatch.GetTimestamp(); ; Thread.Sleep(betweenTries))
        {
            try
            {
                var content = left <= 0 || IsBehindLink(file) ? null : SafeFile.Read(Full(file));
                left -= content?.Length ?? 0;
                return content;
            }
            catch (Exception e) when (e is UnauthorizedAccessException || FileHeldException.IsInUse(e))
            {
                if (!waits || Stopwatch.GetElapsedTime(began) >= Patience)
                    throw new FileHeldException(e);
            }
            catch (IOException)
            {
                return null;
            }
        }
    }

    public void Write(string file, byte[] content) => Patiently(() => SafeFile.Write(Full(file), content));

    public void Settle(string file) => Patiently(() => SafeFile.Settle(Full(file)));

    public void Move(string from, string to) => Directory.Move(Full(from), Full(to));

    /// <summary>Of a link only the link itself.</summary>
    public void Delete(string path)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } above && IsBehindLink(above))
            return;
        if (Directory.Exists(Full(path)))
            Directory.Delete(Full(path), recursive: true);
        else
            File.Delete(Full(path));
    }

    // On Windows a file that a scanner looks into can't be renamed. At the end of the game there is no other try.
    void Patiently(Action write)
    {
        for (var began = Stopwatch.GetTimestamp(); ; Thread.Sleep(betweenTries))
        {
            try
            {
                write();
                return;
            }
            catch (IOException e) when (FileHeldException.IsInUse(e) && Stopwatch.GetElapsedTime(began) < UsualPatience)
            {
            }
        }
    }

    string Full(string path) => Path.Combine(root, path);

    string PathOf(ref FileSystemEntry entry) => entry.ToFullPath()[root.Length..].Replace(Path.DirectorySeparatorChar, '/');

    bool IsBehindLink(string path)
    {
        for (var part = path; !string.IsNullOrEmpty(part); part = Path.GetDirectoryName(part))
        {
            if (new FileInfo(Full(part)).LinkTarget is not null)
                return true;
        }
        return false;
    }

    // Files that a cloud service keeps are reparse points as well.
    static bool IsLink(ref FileSystemEntry entry) =>
        entry.Attributes.HasFlag(FileAttributes.ReparsePoint) && entry.ToFileSystemInfo().LinkTarget is not null;
}
