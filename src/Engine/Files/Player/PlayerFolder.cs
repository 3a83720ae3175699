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
    readonly Dictionary<string, string> files;

    /// <summary>Of the save before, for files that make no sense.</summary>
    readonly Dictionary<string, string> former;

    bool hasChanged;
    string? trouble;
    double sinceLastTry;

    /// <summary>Throws where a save is there and can't be read: it must not be mistaken for none.</summary>
    public PlayerFolder(IFileStore store, bool hasThread)
    {
        (Store, this.hasThread) = (store, hasThread);
        saves = new SavedFiles(store);
        writer = new SaveWriter(saves, hasThread);
        var last = saves.Read().Take(2).ToList();
        (files, former) = (last[0], last[^1]);
    }

    public IFileStore Store { get; }

    /// <summary>Everything that was written is on disk.</summary>
    public bool IsSafe => !hasChanged && !writer.IsBusy && writer.Trouble is null;

    /// <summary>Why nothing can be saved at the moment; null when all is well.</summary>
    public string? Trouble => trouble;

    public bool Exists(string path) => files.ContainsKey(path);

    public T? Read<T>(string path, Func<string, T> understand) where T : class
    {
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
    /// The file is what the game has written, so all others are right as well: only this one is replaced by that of the
    /// save before.
    /// </summary>
    public void SetAside(string path, string reason)
    {
        if (!files.Remove(path, out var text))
            return;
        if (former.Remove(path, out var before) && before != text)
            files[path] = before;
        hasChanged = true;
        var place = saves.SetAside(path, text);
        Log.Error($"{path} is damaged and now called '{place}'; the game goes on with what it had before. {reason}");
    }

    public void Write(string path, string text)
    {
        if (files.TryGetValue(path, out var present) ? present == text : !CanHold(path))
            return;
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
        TellTrouble();
    }

    /// <summary>Waits until everything is on disk, or can't get there.</summary>
    public void Finish()
    {
        if (hasChanged || writer.Trouble is not null)
            HandOver();
        writer.Finish();
        TellTrouble();
    }

    /// <summary>As the next start of the game would find it.</summary>
    public PlayerFolder Reopen()
    {
        Finish();
        return new PlayerFolder(Store, hasThread);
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

    // A file can't be a folder as well.
    bool CanHold(string path)
    {
        var isPossible = FilePath.IsPossible(path)
            && !files.Keys.Any(other => FilePath.IsWithin(path, other) || FilePath.IsWithin(other, path));
        if (!isPossible)
            Log.Error($"'{path}' can't be a file of the player's: name it with letters, digits and points, within his folder.");
        return isPossible;
    }
}
