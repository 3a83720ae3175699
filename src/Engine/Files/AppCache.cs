using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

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
        if (Find(name, stamp) is { } kept)
            return kept;
        var made = make();
        Keep(name, made, stamp);
        return made;
    }

    /// <summary>Null when nothing whole of that stamp is kept.</summary>
    public static ReadOnlyMemory<byte>? Find(string name, string stamp)
    {
        var place = new FileInfo(Path.Combine(Folder, name));
        try
        {
            if (!place.Exists)
                return null;
            var file = File.ReadAllBytes(place.FullName).AsMemory();
            if (file.Length < sizeof(ulong))
                return null;
            var content = file[..^sizeof(ulong)];
            if (!Seal(content.Span, stamp).AsSpan().SequenceEqual(file.Span[content.Length..]))
                return null;
            Renew(place);
            return content;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>For what <see cref="Find"/> shall find, whoever made it.</summary>
    public static void Keep(string name, byte[] content, string stamp)
    {
        var path = Path.Combine(Folder, name);
        try
        {
            SafeFile.Write(path, [.. content, .. Seal(content, stamp)]);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Unless another thread or game has kept the same at this moment.
            if (Find(name, stamp) is null)
                Log.Warning($"{path} can't be kept and will be made again next time: {e.Message}");
        }
    }

    /// <summary>Forgets what nobody has asked for longest, as soon as a folder takes more room than that.</summary>
    /// <param name="isOwn">Tells by a file's name whether it was kept here: the player may have chosen a folder that has others.</param>
    public static void Tidy(string folder, Func<string, bool> isOwn, long room)
    {
        try
        {
            var files = new DirectoryInfo(Path.Combine(Folder, folder)).EnumerateFiles().Where(file => isOwn(file.Name));
            foreach (var file in files.OrderByDescending(static file => file.LastWriteTimeUtc))
            {
                room -= file.Length;
                if (room < 0)
                    file.Delete();
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Nothing is kept yet, or somebody else tidies up as well.
        }
    }

    // A file's date tells when it was last of use. To know the day is enough.
    static void Renew(FileInfo file)
    {
        var now = TimeProvider.System.GetUtcNow().UtcDateTime;
        if ((now - file.LastWriteTimeUtc).Duration() < TimeSpan.FromDays(1))
            return;
        try
        {
            file.LastWriteTimeUtc = now;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Somebody else's, which is as good to read.
        }
    }

    // At the end of the file: players and viewers of pictures and sounds don't mind it there. It finds damage, not
    // malice, and much is read before the first picture: a cryptographic one would take longer than the reading.
    static byte[] Seal(ReadOnlySpan<byte> content, string stamp) =>
        BitConverter.GetBytes(Mix(content, Mix(MemoryMarshal.AsBytes(stamp.AsSpan()), (ulong)content.Length)));

    /// <summary>A number that stands for the content, the same on every machine.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static ulong Mix(ReadOnlySpan<byte> content, ulong hash = 0)
    {
        const ulong spread = 0x9E3779B97F4A7C15;
        var words = MemoryMarshal.Cast<byte, ulong>(content);
        foreach (var word in words)
            hash = (BitOperations.RotateLeft(hash, 23) ^ word) * spread;
        foreach (var last in content[(words.Length * sizeof(ulong))..])
            hash = (BitOperations.RotateLeft(hash, 23) ^ last) * spread;
        return hash;
    }

    static string UsualFolder
    {
        get
        {
            var home = Platform.FolderOf(Environment.SpecialFolder.UserProfile);
            if (OperatingSystem.IsWindows())
                return Path.Combine(Platform.FolderOf(Environment.SpecialFolder.LocalApplicationData), "Fairground", "Cache");
            if (OperatingSystem.IsMacOS())
                return Path.Combine(home, "Library", "Caches", "Fairground");
            var caches = Environment.GetEnvironmentVariable("XDG_CACHE_HOME");
            return Path.Combine(string.IsNullOrEmpty(caches) ? Path.Combine(home, ".cache") : caches, "fairground");
        }
    }
}
