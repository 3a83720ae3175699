using System.Buffers;
using System.Text;

namespace Fairground.Engine;

/// <summary>Parts of the paths of the player's files may come from a server or a save.</summary>
static class FilePath
{
    const int MostBytes = 200;

    static readonly SearchValues<char> refused =
        SearchValues.Create([.. Enumerable.Range(0, ' ').Select(code => (char)code), .. "<>:\"\\|?*"]);

    /// <summary>Whether every system can have such a file within the player's folder.</summary>
    public static bool IsPossible(string path) =>
        Encoding.UTF8.GetByteCount(path) <= MostBytes && path != SaveList.Name && Array.TrueForAll(path.Split('/'), IsName);

    public static bool IsWithin(string folder, string path) => path.StartsWith(folder + "/", StringComparison.Ordinal);

    // Some systems leave out points and spaces at the end. Of "..", too, that leaves nothing.
    static bool IsName(string part) =>
        part.Length > 0 && !part.AsSpan().ContainsAny(refused) && part.AsSpan().TrimEnd(" .").Length == part.Length;
}
