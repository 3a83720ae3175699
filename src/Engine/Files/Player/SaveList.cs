using System.Text;

namespace Fairground.Engine;

/// <summary>What belongs to a save: its files, each with a checksum. Whoever finds another list for them knows of damage.</summary>
static class SaveList
{
    public const string Name = "list";

    public static byte[] Of(IReadOnlyDictionary<string, byte[]> files) =>
        Write(files.Select(file => KeyValuePair.Create(file.Key, ChecksumOf(file.Value))));

    /// <summary>
    /// The checksums by their paths. A damaged list can name anything: what no file of the player's can be called is left out.
    /// </summary>
    /// <param name="isWhole">Whether it is as it was written.</param>
    public static Dictionary<string, string> Read(byte[] list, out bool isWhole)
    {
        var files = FilePath.NewFiles();
        foreach (var line in Encoding.UTF8.GetString(list).Split('\n').Skip(1))
        {
            if (line.Split(' ', 2) is [var checksum, var path] && FilePath.IsPossible(path))
                files.TryAdd(path, checksum);
        }
        isWhole = Write(files).AsSpan().SequenceEqual(list);
        return files;
    }

    public static string ChecksumOf(byte[] content) => $"{AppCache.Mix(content, (ulong)content.Length):x16}";

    // Begins with the number of files: a list that was cut off would otherwise match what is left.
    static byte[] Write(IEnumerable<KeyValuePair<string, string>> files)
    {
        var lines = files.Select(file => $"{file.Value} {file.Key}\n").ToList();
        return Encoding.UTF8.GetBytes($"{lines.Count} files\n{string.Concat(lines)}");
    }
}
