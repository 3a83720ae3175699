using System.Text;

namespace Fairground.Engine;

/// <summary>What belongs to a save: its files, each with a checksum. Whoever finds another list for them knows of damage.</summary>
static class SaveList
{
    public const string Name = "list";

    // Begins with the number of files: a list that was cut off would otherwise match what is left.
    public static byte[] Of(Dictionary<string, byte[]> files) => Encoding.UTF8.GetBytes(
        $"{files.Count} files\n" + string.Concat(files.Select(file => $"{Checksum(file.Value):x16} {file.Key}\n")));

    /// <summary>A damaged list can name anything: what no file of the player's can be called is left out.</summary>
    public static IEnumerable<string> PathsIn(byte[] list) => Encoding.UTF8.GetString(list).Split('\n').Skip(1)
        .Select(line => line.Split(' ', 2)[^1]).Where(FilePath.IsPossible).Distinct();

    static ulong Checksum(byte[] content) => AppCache.Mix(content, (ulong)content.Length);
}
