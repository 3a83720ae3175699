using System.Globalization;
using System.Text;

namespace Fairground.Engine;

/// <summary>
/// The player's files are saved all together or not at all. Each save is a folder of its own, and the last two are kept:
/// <code>
/// save 41/   resources.json, units.json, ... and last of all their list
/// save 42/   the same, some seconds later
/// </code>
/// A folder without a list is no save: the game was ended while it wrote. One that doesn't match its list is damaged, and
/// the game goes back to the other save, all of it. Nothing is ever written over, so nothing can stand in the way.
/// </summary>
sealed class SavedFiles(IFileStore store)
{
    const string Save = "save ";
    const string Damaged = "damaged ";

    /// <summary>The folders of the last two saves, the newest first.</summary>
    IReadOnlyList<string> kept = [];

    /// <summary>
    /// All files by their paths, from each save that is whole: the newest first. Throws when that can't be read at the
    /// moment.
    /// </summary>
    public IEnumerable<Dictionary<string, string>> Read()
    {
        foreach (var folder in Saves.Where(folder => store.Exists($"{folder}/{SaveList.Name}")).ToList())
        {
            if (Read(folder) is not { } files)
                continue;
            kept = [.. kept, folder];
            yield return files;
        }
        foreach (var files in LooseFiles.Read(store))
            yield return files;
    }

    public void Write(IReadOnlyDictionary<string, string> files)
    {
        Tidy();
        var folder = Save + NextNumber;
        var contents = files.ToDictionary(file => file.Key, file => Encoding.UTF8.GetBytes(file.Value));
        foreach (var (path, content) in contents)
            store.Write($"{folder}/{path}", content);
        store.Write($"{folder}/{SaveList.Name}", SaveList.Of(contents));
        kept = [folder, .. kept.Take(1)];
        Tidy();
    }

    /// <summary>For a file that the game can't make sense of: nobody looks at it again, but it isn't lost.</summary>
    public string SetAside(string path, string text)
    {
        var place = $"{Damaged}{NextNumber}/{path}";
        Try(() => store.Write(place, Encoding.UTF8.GetBytes(text)));
        return place;
    }

    /// <summary>Whether a thing in the player's folder is or was a save.</summary>
    public static bool IsOwn(string name) => NumberOf(name, Save) + NumberOf(name, Damaged) > 0;

    IEnumerable<string> Saves =>
        store.Names.Where(name => NumberOf(name, Save) > 0).OrderByDescending(name => NumberOf(name, Save));

    long NextNumber => store.Names.Select(name => NumberOf(name, Save) + NumberOf(name, Damaged)).Append(0).Max() + 1;

    /// <summary>Null when they don't match their list.</summary>
    Dictionary<string, string>? Read(string folder)
    {
        try
        {
            var list = store.Read($"{folder}/{SaveList.Name}");
            var contents = SaveList.PathsIn(list).Where(path => store.Exists($"{folder}/{path}"))
                .ToDictionary(path => path, path => store.Read($"{folder}/{path}"));
            if (SaveList.Of(contents).AsSpan().SequenceEqual(list))
                return contents.ToDictionary(file => file.Key, file => Encoding.UTF8.GetString(file.Value));
            SetAside(folder);
        }
        catch (Exception e) when (kept.Count > 0 && e is IOException or UnauthorizedAccessException)
        {
            // The game has what it needs and does without the older one.
        }
        return null;
    }

    void SetAside(string folder)
    {
        var place = Damaged + NextNumber;
        Try(() => store.Move(folder, place));
        Log.Error($"'{folder}' is damaged and now called '{place}': the game goes back to the save before.");
    }

    /// <summary>Deletes what is older than the last two, and what was broken off.</summary>
    void Tidy()
    {
        foreach (var folder in Saves.Except(kept).ToList())
        {
            // The list first: what is left of a save must not look like a damaged one.
            Try(() => store.Delete($"{folder}/{SaveList.Name}"));
            Try(() => store.Delete(folder));
        }
    }

    // Whatever can't be moved away now is tried again with the next save. It costs nothing but room.
    static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
        }
    }

    static long NumberOf(string name, string kind) =>
        name.StartsWith(kind, StringComparison.Ordinal)
        && long.TryParse(name.AsSpan(kind.Length), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
