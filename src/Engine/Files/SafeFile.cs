namespace Fairground.Engine;

/// <summary>
/// Writes that leave either the old file or the whole new one, whenever the process ends. Files may come from strangers: a link
/// is never followed, and no pipe is waited for.
/// </summary>
public static class SafeFile
{
    /// <summary>Larger ones are nobody's but a vandal's.</summary>
    public const int Largest = 64 << 20;

    public static bool Exists(string path) => File.Exists(path);

    /// <summary>Of all files in a folder; none when there is no such folder.</summary>
    public static IReadOnlyList<string> NamesIn(string folder) =>
        Directory.Exists(folder) ? [.. Directory.EnumerateFiles(folder).Select(file => Path.GetFileName(file))] : [];

    /// <summary>Null when there is no such file, or only a link, or one that is too large.</summary>
    public static byte[]? Read(string path)
    {
        var file = new FileInfo(path);
        if (file.LinkTarget is not null || file is { Exists: true, Length: > Largest } || Directory.Exists(path))
            return null;
        // A pipe has no length, and whoever reads it waits for ever. A file in a folder that nobody may enter seems not to exist
        // until it is opened.
        return file is { Exists: true, Length: 0 } ? [] : File.ReadAllBytes(path);
    }

    public static void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var temporary = path + ".new";
        // Whatever stands there may be a pipe, which takes nothing, or a second name of somebody else's file.
        File.Delete(temporary);
        using (var file = new FileStream(temporary, FileMode.CreateNew, FileAccess.Write, FileShare.None))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        File.Move(temporary, path, overwrite: true);
    }

    /// <summary>
    /// A file reaches the disk before its name does. After this both are there, with the names of all that was written before.
    /// </summary>
    public static void Settle(string path)
    {
        using var file = File.OpenHandle(path, access: FileAccess.ReadWrite);
        RandomAccess.FlushToDisk(file);
    }

    /// <summary>Whoever opens a link to write changes somebody else's file, or makes one where it leads to.</summary>
    public static void RemoveLink(string path)
    {
        if (new FileInfo(path).LinkTarget is not null)
            File.Delete(path);
    }
}
