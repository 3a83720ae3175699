using System.Text;

namespace Fairground.Engine;

/// <summary>
/// What older versions have left: each file by itself in the player's folder, its former version in "good" and, when the
/// game was ended while it wrote, newer ones in "next". They are read until there is a save, and stay where they are.
/// </summary>
static class LooseFiles
{
    /// <summary>First the files as they were last, then the good copies.</summary>
    /// <param name="leavesOut">Whether to do without them when somebody else has one.</param>
    /// <exception cref="FileHeldException">Somebody else has one of them.</exception>
    public static IReadOnlyList<Dictionary<string, string>> Read(IFileStore store, bool leavesOut)
    {
        try
        {
            return Read(store);
        }
        catch (FileHeldException) when (leavesOut)
        {
            return [FilePath.NewFiles()];
        }
    }

    static IReadOnlyList<Dictionary<string, string>> Read(IFileStore store)
    {
        var (files, good) = (FilePath.NewFiles(), FilePath.NewFiles());
        Add(good, store.List("good"), "good/".Length, store);
        Add(files, store.List("good"), "good/".Length, store);
        foreach (var name in store.Names.Where(name => name is not ("good" or "next") && !SaveName.IsOwn(name)))
            Add(files, store.List(name).Append(name), start: 0, store);
        // They were complete when this file was written, and only then.
        if (store.Read("next.complete") is not null)
            Add(files, store.List("next"), "next/".Length, store);
        return [files, good];
    }

    static void Add(Dictionary<string, string> files, IEnumerable<string> paths, int start, IFileStore store)
    {
        foreach (var path in paths.Where(path => FilePath.IsOfGame(path[start..])))
        {
            if (store.Read(path) is { } content)
                files[path[start..]] = Encoding.UTF8.GetString(content).TrimStart('\uFEFF');
        }
    }
}
