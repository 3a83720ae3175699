namespace Fairground.Engine;

/// <summary>
/// One game's files, as the game sees them: all in memory, read once at the start and saved at the end of each frame that
/// has changed one.
/// </summary>
sealed class PlayerFolder
{
    const double SecondsBetweenTries = 10;

    readonly bool hasThread;
    readonly SavedFiles saves;
    readonly SaveWriter writer;
    readonly LogFiles logs;
    readonly Dictionary<string, string> files;

    /// <summary>Where else a file may be found that makes no sense.</summary>
    readonly IReadOnlyList<Dictionary<string, string>> others;

    readonly HashSet<string> lost;
    readonly FoundSave? leftOut;
    bool hasChanged;
    string? trouble;
    double sinceLastTry;

    /// <param name="leavesOut">Whether to go on without a save that can't be read now.</param>
    /// <exception cref="FileHeldException">The last save can't be read now: it must not be mistaken for none.</exception>
    public PlayerFolder(IFileStore store, bool hasThread, bool leavesOut = false)
    {
        (Store, this.hasThread) = (store, hasThread);
        saves = new SavedFiles(store);
        writer = new SaveWriter(saves.Write, hasThread);
        logs = new LogFiles(store, hasThread);
        var found = saves.Read(leavesOut);
        (files, others, Damage, lost) = (found.Files, found.Others, found.Damage, [.. found.Lost]);
        hasChanged = saves.HasDamage;
        leftOut = saves.FindLeftOut();
    }

    public IFileStore Store { get; }

    /// <summary>What damage has cost the player since he was last told.</summary>
    public FilesDamage Damage { get; private set; }

    /// <summary>The files that damage has cost him.</summary>
    public IReadOnlyCollection<string> Lost => lost;

    /// <summary>Whether there is a save that the player once went on without, and can have again.</summary>
    public bool HasLeftOut => leftOut is not null;

    /// <summary>Everything that was written is on disk.</summary>
    public bool IsSafe => !hasChanged && !writer.IsBusy && writer.Trouble is null;

    /// <summary>Why nothing can be saved at the moment; null when all is well.</summary>
    public string? Trouble => trouble;

    public bool Exists(string path) => FilePath.IsLog(path) ? logs.Read(path) is not null : files.ContainsKey(path);

    public T? Read<T>(string path, Func<string, T> understand) where T : class
    {
        if (FilePath.IsLog(path))
            return logs.Read(path) is { } log ? understand(log) : null;
        while (files.TryGetValue(path, out var text))
        {
            try
            {
                return understand(text);
            }
            catch (Exception e)
            {
                SetAside(path, e.Message);
            }
        }
        return null;
    }

    /// <summary>
    /// The file is what the game has written, so all others are right as well: only this one is replaced by that of another
    /// save.
    /// </summary>
    public void SetAside(string path, string reason)
    {
        if (!files.Remove(path, out var text))
            return;
        foreach (var other in others)
        {
            if (other.Remove(path, out var before) && before != text)
            {
                files[path] = before;
                break;
            }
        }
        (hasChanged, Damage) = (true, Damage == FilesDamage.Everything ? Damage : FilesDamage.Parts);
        lost.Add(path);
        var place = saves.SetAside(path, text);
        Log.Error($"{path} is damaged and now called '{place}'; the game goes on with what it had before. {reason}");
    }

    public void ForgetDamage()
    {
        Damage = FilesDamage.None;
        lost.Clear();
    }

    public void Write(string path, string text)
    {
        if (files.TryGetValue(path, out var present) ? present == text : !CanHold(path))
            return;
        if (FilePath.IsLog(path))
        {
            logs.Write(path, text);
            return;
        }
        files[path] = text;
        hasChanged = true;
    }

    public void Delete(string path) => hasChanged |= files.Remove(path);

    /// <summary>At the end of each frame: saves what it has changed, or what could not be saved some time ago.</summary>
    public void Save(double elapsedSeconds)
    {
        sinceLastTry += elapsedSeconds;
        if (hasChanged || (trouble is not null && sinceLastTry > SecondsBetweenTries))
            HandOver();
        logs.Save();
        TellTrouble();
    }

    /// <summary>Waits until everything is on disk, or can't get there.</summary>
    public void Finish()
    {
        if (hasChanged || writer.Trouble is not null)
            HandOver();
        writer.Finish();
        logs.Finish();
        TellTrouble();
    }

    /// <summary>As the next start of the game would find it.</summary>
    public PlayerFolder Reopen()
    {
        Finish();
        return new PlayerFolder(Store, hasThread);
    }

    /// <summary>Does with that save as the player wants. The next start, or whoever opens the folder anew, finds it so.</summary>
    public void Answer(bool takesUp)
    {
        Finish();
        if (takesUp)
            saves.TakeUp(leftOut!);
        else
            saves.Refuse(leftOut!.Folder);
    }

    void HandOver()
    {
        (sinceLastTry, hasChanged) = (0, false);
        writer.Write(new Dictionary<string, string>(files));
    }

    void TellTrouble()
    {
        if (writer.Trouble == trouble)
            return;
        trouble = writer.Trouble;
        if (trouble is not null)
            Log.Error($"The player's files can't be written, which is tried again: {trouble}");
    }

    bool CanHold(string path)
    {
        var isPossible = FilePath.IsPossible(path) && FilePath.FitsAmong(files.Keys, path);
        if (!isPossible)
            Log.Error($"'{path}' can't be a file of the player's: name it with letters, digits and points, within his folder.");
        return isPossible;
    }
}
