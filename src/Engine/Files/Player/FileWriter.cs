namespace Fairground.Engine;

/// <summary>
/// Writes files on another thread, one round after the other, so that no frame waits for the disk. What comes while it
/// is busy goes with the next round, and so does what could not be written.
/// </summary>
sealed class FileWriter(SavedFiles files, bool hasThread)
{
    readonly object gate = new();
    Dictionary<string, string> waiting = [];
    bool isWriting;
    bool hasFailed;
    volatile string? trouble;

    /// <summary>Why the last round failed; null again after one that didn't.</summary>
    public string? Trouble => trouble;

    /// <summary>Adds files to the next round, all of them to the same one, and tries again what has failed.</summary>
    public void Write(IReadOnlyDictionary<string, string> texts)
    {
        lock (gate)
        {
            foreach (var (path, text) in texts)
                waiting[path] = text;
            if (isWriting || waiting.Count == 0)
                return;
            isWriting = true;
            hasFailed = false;
        }
        if (hasThread)
            ThreadPool.QueueUserWorkItem(static writer => writer.Work(), this, preferLocal: false);
        else
            Work();
    }

    /// <summary>Waits until everything is written, or has failed.</summary>
    public void Finish()
    {
        lock (gate)
        {
            while (isWriting)
                Monitor.Wait(gate);
        }
    }

    void Work()
    {
        while (NextRound() is { } round)
            Write(round);
    }

    Dictionary<string, string>? NextRound()
    {
        lock (gate)
        {
            if (waiting.Count > 0 && !hasFailed)
            {
                var round = waiting;
                waiting = [];
                return round;
            }
            isWriting = false;
            Monitor.PulseAll(gate);
            return null;
        }
    }

    void Write(Dictionary<string, string> round)
    {
        try
        {
            files.Write(round);
            trouble = null;
        }
        catch (Exception e)
        {
            trouble = e.Message;
            PutBack(round);
        }
    }

    // Of a file that has changed again meanwhile, the newer text counts.
    void PutBack(Dictionary<string, string> round)
    {
        lock (gate)
        {
            hasFailed = true;
            foreach (var (path, text) in round)
                waiting.TryAdd(path, text);
        }
    }
}
