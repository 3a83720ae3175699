using System.Security.Cryptography;
using System.Text;

namespace Fairground.Engine;

/// <summary>
/// Keeps what takes long to make and can always be made again: in the user's cache folder, or where the
/// environment variable FAIRGROUND_CACHE says.
/// </summary>
public static class AppCache
{
    public static string Folder =>
        Environment.GetEnvironmentVariable("FAIRGROUND_CACHE") is { Length: > 0 } chosen ? chosen : UsualFolder;

    /// <summary>
    /// What is kept under that name, else what <paramref name="make"/> makes now. The stamp says what it was made
    /// from: after a change of that, or damage, it is made anew in the same place. Callable from any thread.
    /// </summary>
    public static ReadOnlyMemory<byte> Get(string name, string stamp, Func<byte[]> make)
    {
        var path = Path.Combine(Folder, name);
        if (Read(path, stamp) is { } kept)
            return kept;
        var made = make();
        Keep(path, made, stamp);
        return made;
    }

    static ReadOnlyMemory<byte>? Read(string path, string stamp)
    {
        try
        {
            if (!File.Exists(path))
                return null;
            var file = File.ReadAllBytes(path).AsMemory();
            if (file.Length < SHA256.HashSizeInBytes)
                return null;
            var content = file[..^SHA256.HashSizeInBytes];
            if (!Seal(content.Span, stamp).AsSpan().SequenceEqual(file.Span[content.Length..]))
                return null;
            return content;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    static void Keep(string path, byte[] content, string stamp)
    {
        try
        {
            SafeFile.Write(path, [.. content, .. Seal(content, stamp)]);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{path} can't be kept and will be made again next time: {e.Message}");
        }
    }

    // At the end of the file: players and viewers of pictures and sounds don't mind it there.
    static byte[] Seal(ReadOnlySpan<byte> content, string stamp)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(stamp));
        hash.AppendData(content);
        return hash.GetHashAndReset();
    }

    static string UsualFolder
    {
        get
        {
            var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
            if (OperatingSystem.IsWindows())
                return Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Fairground", "Cache");
            if (OperatingSystem.IsMacOS())
                return Path.Combine(home, "Library", "Caches", "Fairground");
            var caches = Environment.GetEnvironmentVariable("XDG_CACHE_HOME");
            return Path.Combine(string.IsNullOrEmpty(caches) ? Path.Combine(home, ".cache") : caches, "fairground");
        }
    }
}
