using System.Text;

namespace Fairground.Engine;

/// <summary>
/// The player's files are saved all together or not at all. Each save is a folder of its own, and the last two are kept:
/// <code>
/// save 41/   resources.json, units.json, ... and last of all their list
/// save 42/   the same, some seconds later
/// </code>
/// A folder without a list is no save: the game was ended while it wrote. When one doesn't match its list, the game goes back to
/// the other save, all of it; when neither does, each file comes from the newest that still has it. What is damaged or can't be
/// read is set aside, never deleted. Nothing is ever written over, so nothing can stand in the way.
/// </summary>
sealed class SavedFiles(IFileStore store)
{
    const int Kept = 2;

    /// <summary>The only save that nothing came before: without a list it was broken off as well.</summary>
    const string First = $"{SaveName.Save}1";

    /// <summary>Saves beyond it are given lower numbers: those after the last that is read would be lost.</summary>
    const long HighestNumber = 100_000_000_000_000;

    /// <summary>The folders of the last saves that are whole, the newest first.</summary>
    List<string> kept = [];

    /// <summary>They are moved away as soon as there is a whole save.</summary>
    List<string> damaged = [];

    /// <summary>The numbers of saves that are there and don't count.</summary>
    readonly HashSet<long> leftOut = [.. store.Names.Select(static name => SaveName.NumberOf(name, SaveName.LeftOut)
        + SaveName.NumberOf(name, SaveName.Refused))];

    /// <summary>Whether something waits for the next save, to be set aside.</summary>
    public bool HasDamage => damaged.Count > 0;

    /// <summary>Of a save that somebody holds, nothing is thought lost: the player may wait, or leave it out.</summary>
    /// <exception cref="FileHeldException">The last save can't be read at the moment.</exception>
    public FoundFiles Read(bool leavesOut = false)
    {
        GiveRoom();
        var saves = Find(leavesOut);
        var whole = saves.Find(static save => save.IsWhole);
        saves.RemoveAll(save => !save.HasList && (whole is not null || save.Folder == First));
        damaged = [.. saves.Where(static save => !save.IsWhole).Select(static save => save.Folder)];
        foreach (var folder in damaged)
            Log.Error($"'{folder}' is damaged. The game goes on with what is whole, and keeps it as '{PlaceOf(folder)}'.");
        if (whole is not null)
        {
            var others = saves.Where(save => save != whole).Select(static save => save.Files);
            return new(whole.Files, [.. others], saves[0] == whole ? FilesDamage.None : FilesDamage.Moments);
        }
        var loose = LooseFiles.Read(store, leavesOut);
        if (saves.Count > 0)
            return FoundFiles.Rescue(saves, loose);
        var isAnew = loose[0].Count == 0 && store.Names.Any(static name => SaveName.NumberOf(name, SaveName.Damaged) > 0);
        return new(loose[0], loose, isAnew ? FilesDamage.Everything : FilesDamage.None);
    }

    public void Write(IReadOnlyDictionary<string, string> files)
    {
        // Until there is a whole save again, what is damaged must stay.
        if (kept.Count > 0 || damaged.Count == 0)
            Tidy();
        var folder = $"{SaveName.Save}{NumberAfter(long.MaxValue)}";
        try
        {
            Write(folder, files.ToDictionary(file => file.Key, file => Encoding.UTF8.GetBytes(file.Value)));
        }
        catch
        {
            Try(() => store.Delete(folder));
            throw;
        }
        kept = [folder, .. kept.Take(Kept - 1)];
        Tidy();
    }

    void Write(string folder, Dictionary<string, byte[]> contents)
    {
        foreach (var (path, content) in contents)
            store.Write($"{folder}/{path}", content);
        store.Write($"{folder}/{SaveList.Name}", SaveList.Of(contents));
        store.Settle($"{folder}/{SaveList.Name}");
    }

    /// <summary>For a file that the game can't make sense of: nobody looks at it again, but it isn't lost.</summary>
    public string SetAside(string path, string text)
    {
        var place = $"{SaveName.Damaged}{NumberAfter(long.MaxValue)}/{path}";
        Try(() => store.Write(place, Encoding.UTF8.GetBytes(text)));
        return place;
    }

    // A save that can't be read stays where it is, whoever holds it. A file beside it says so: first that it was left out and, when
    // the player has been asked whether he wants it back, that he has refused it.

    /// <summary>The last save that was left out, when it can be read again.</summary>
    public FoundSave? FindLeftOut() => store.Names.Select(static name => SaveName.NumberOf(name, SaveName.LeftOut)).OrderDescending()
        .Select(number => TryFind($"{SaveName.Save}{number}")).FirstOrDefault(static save => save is { IsWhole: true });

    /// <summary>Makes it the newest again. What was played without it is refused in its place.</summary>
    public void TakeUp(FoundSave save)
    {
        var former = kept;
        Write(save.Files);
        if (former is [var last, ..])
            Refuse(last);
        store.Delete($"{SaveName.LeftOut}{NumberOf(save.Folder)}");
    }

    public void Refuse(string folder)
    {
        Mark(folder, SaveName.Refused);
        Try(() => store.Delete($"{SaveName.LeftOut}{NumberOf(folder)}"));
    }

    void Mark(string folder, string how)
    {
        leftOut.Add(NumberOf(folder));
        Try(() => store.Write($"{how}{NumberOf(folder)}", []));
    }

    FoundSave? TryFind(string folder)
    {
        try
        {
            return new FoundSave(store, folder, waits: false);
        }
        catch (FileHeldException)
        {
            return null;
        }
    }

    /// <summary>The newest first, until enough of them are whole.</summary>
    List<FoundSave> Find(bool leavesOut)
    {
        var found = new List<FoundSave>();
        foreach (var folder in Saves.ToList())
        {
            if (kept.Count == Kept)
                break;
            // With one whole save the game has what it needs.
            var save = kept.Count > 0 || leavesOut ? TryFind(folder) : new FoundSave(store, folder, waits: true);
            if (save is { IsWhole: true })
                kept.Add(folder);
            if (save is not null)
                found.Add(save);
            else if (kept.Count == 0)
                Mark(folder, SaveName.LeftOut);
        }
        return found;
    }

    IEnumerable<string> Saves => store.Names.Where(name => NumberOf(name) is > 0 and var number && !leftOut.Contains(number))
        .OrderByDescending(NumberOf);

    /// <summary>Deletes what is older than the saves that are kept and what was broken off, and moves away what is damaged.</summary>
    void Tidy()
    {
        foreach (var folder in Saves.Except(kept).ToList())
        {
            if (damaged.Contains(folder))
            {
                Try(() => store.Move(folder, PlaceOf(folder)));
                continue;
            }
            // The list first: what is left of a save must not look like a damaged one.
            Try(() => store.Delete($"{folder}/{SaveList.Name}"));
            Try(() => store.Delete(folder));
        }
    }

    void GiveRoom()
    {
        foreach (var name in store.Names.Where(static name => SaveName.NumberOf(name) > HighestNumber).OrderBy(SaveName.NumberOf).ToList())
            Try(() => store.Move(name, $"{name[..name.LastIndexOf(' ')]} {NumberAfter(HighestNumber)}"));
    }

    /// <summary>The next one after all that are no higher than that.</summary>
    long NumberAfter(long highest) => store.Names.Select(SaveName.NumberOf).Where(number => number <= highest).Append(0).Max() + 1;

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

    string PlaceOf(string folder)
    {
        var place = $"{SaveName.Damaged}{NumberOf(folder)}";
        while (store.Names.Contains(place))
            place += "+";
        return place;
    }

    static long NumberOf(string folder) => SaveName.NumberOf(folder, SaveName.Save);
}
