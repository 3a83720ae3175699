namespace Fairground.Engine;

/// <summary>One game's files, as the game sees them: what it writes is there at once, wherever the writer is.</summary>
sealed class PlayerFolder
{
    const double SecondsBetweenTries = 10;

    readonly SavedFiles files;
    readonly FileWriter writer;
    readonly Dictionary<string, string> written = [];
    string? trouble;
    double lastTry;

    public PlayerFolder(IFileStore store, bool hasThread)
    {
        files = new SavedFiles(store);
        writer = new FileWriter(files, hasThread);
        Try("The last save can't be finished", files.Recover);
    }

    public bool Exists(string path)
    {
        Finish();
        return IsInside(path) && files.CopiesOf(path).Any();
    }

    public T? Read<T>(string path, Func<string, T> understand) where T : class
    {
        Finish();
        foreach (var copy in IsInside(path) ? files.CopiesOf(path).ToList() : [])
        {
            try
            {
                return understand(files.Read(copy));
            }
            catch (Exception e)
            {
                SetCopyAside(copy, e.Message);
            }
        }
        return null;
    }

    /// <summary>What the next reading would begin with.</summary>
    public void SetAside(string path, string reason)
    {
        Finish();
        if (IsInside(path) && files.CopiesOf(path).FirstOrDefault() is { } copy)
            SetCopyAside(copy, reason);
    }

    public void Write(string path, string text)
    {
        if (IsInside(path))
            written[path] = text;
    }

    public void Delete(string path)
    {
        Finish();
        if (IsInside(path))
            Try($"{path} can't be deleted", () => files.Delete(path));
    }

    /// <summary>Hands over what this frame has written.</summary>
    public void EndFrame()
    {
        if (written.Count > 0 || (trouble is not null && Time.UnscaledNow > lastTry + SecondsBetweenTries))
            HandOver();
        TellTrouble();
    }

    /// <summary>Waits until everything is on disk.</summary>
    public void Finish()
    {
        HandOver();
        writer.Finish();
        TellTrouble();
    }

    void HandOver()
    {
        lastTry = Time.UnscaledNow;
        writer.Write(written);
        written.Clear();
    }

    void TellTrouble()
    {
        if (writer.Trouble == trouble)
            return;
        trouble = writer.Trouble;
        if (trouble is not null)
            Log.Error($"The player's files can't be written, which is tried again: {trouble}");
    }

    void SetCopyAside(string copy, string reason) => Try($"{copy} can't be set aside", () =>
    {
        files.Move(copy, copy + ".damaged");
        Log.Error($"{copy} is damaged and now called {copy}.damaged; the game goes on with what it had before. {reason}");
    });

    // Parts of a path may come from a server or a save.
    static bool IsInside(string path)
    {
        var isInside = !Path.IsPathRooted(path) && !path.Split('/', '\\').Contains("..");
        if (!isInside)
            Log.Error($"{path} is no file of the player's: it leads out of his folder.");
        return isInside;
    }

    static void Try(string failure, Action action)
    {
        try
        {
            action();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{failure}: {e.Message}");
        }
    }
}
