using System.Buffers;
using System.Text;

namespace Fairground.Engine;

/// <summary>Parts of the paths of the player's files may come from a server or a save.</summary>
static class FilePath
{
    const int MostBytes = 200;

    static readonly SearchValues<char> refused =
        SearchValues.Create([.. Enumerable.Range(0, ' ').Select(code => (char)code), .. "<>:\"\\|?*"]);

    /// <summary>Of what a game saves. There are others in its folder that somebody else has put there.</summary>
    static readonly string[] kinds = [".json", ".id", ".dat"];

    /// <summary>Whether every system can have such a file within the player's folder.</summary>
    public static bool IsPossible(string path) =>
        Encoding.UTF8.GetByteCount(path) <= MostBytes && path.Split('/') is var parts && Array.TrueForAll(parts, IsName)
        && !parts[0].Equals(SaveList.Name, StringComparison.OrdinalIgnoreCase);

    /// <summary>Whether it may be a file of a game's, where no list says so.</summary>
    public static bool IsOfGame(string path) => kinds.Contains(Path.GetExtension(path)) && IsPossible(path);

    /// <summary>
    /// Whether it only grows, by a line for each event. It is no part of a save, where it would be the largest file and the
    /// first to change: it lies beside them, and may be lost.
    /// </summary>
    public static bool IsLog(string path) => path.EndsWith(".jsonl", StringComparison.Ordinal);

    public static bool IsWithin(string folder, string path) => path.StartsWith(folder + "/", StringComparison.OrdinalIgnoreCase);

    /// <summary>Whether a file can stand beside others: none can be a folder as well.</summary>
    public static bool FitsAmong(IEnumerable<string> files, string path) =>
        !files.Any(other => IsWithin(path, other) || IsWithin(other, path));

    /// <summary>For texts by their paths. Some systems don't tell capitals from small letters.</summary>
    public static Dictionary<string, string> NewFiles() => new(StringComparer.OrdinalIgnoreCase);

    // Some systems leave out points and spaces at the end. Of "..", too, that leaves nothing.
    static bool IsName(string part) =>
        part.Length > 0 && !part.AsSpan().ContainsAny(refused) && part.AsSpan().TrimEnd(" .").Length == part.Length;
}
