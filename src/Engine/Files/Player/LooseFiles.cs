using System.Text;

namespace Fairground.Engine;

/// <summary>
/// What older versions have left: each file by itself in the player's folder, its former version in "good" and, when the
/// game was ended while it wrote, newer ones in "next". They are read until there is a save, and stay where they are.
/// </summary>
static class LooseFiles
{
    static readonly string[] kinds = [".json", ".jsonl", ".id", ".dat"];

    /// <summary>First the files as they were last, then the good copies.</summary>
    public static IEnumerable<Dictionary<string, string>> Read(IFileStore store)
    {
        var good = In("good", store);
        var files = new Dictionary<string, string>(good);
        foreach (var name in store.Names.Where(name => name is not ("good" or "next") && !SavedFiles.IsOwn(name)))
            Add(files, store.Exists(name) ? [name] : store.List(name), start: 0, store);
        // They were complete when this file was written, and only then.
        if (store.Exists("next.complete"))
            Add(files, store.List("next"), "next/".Length, store);
        return [files, good];
    }

    static Dictionary<string, string> In(string folder, IFileStore store)
    {
        var files = new Dictionary<string, string>();
        Add(files, store.List(folder), folder.Length + 1, store);
        return files;
    }

    static void Add(Dictionary<string, string> files, IEnumerable<string> paths, int start, IFileStore store)
    {
        foreach (var path in paths.Where(path => kinds.Contains(Path.GetExtension(path)) && FilePath.IsPossible(path[start..])))
            files[path[start..]] = Encoding.UTF8.GetString(store.Read(path)).TrimStart('\uFEFF');
    }
}
