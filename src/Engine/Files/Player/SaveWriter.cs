namespace Fairground.Engine;

/// <summary>
/// Writes on another thread, so that no frame waits for the disk. Each time all is written: of what comes while it is busy
/// only the newest counts.
/// </summary>
sealed class SaveWriter(Action<IReadOnlyDictionary<string, string>> write, bool hasThread)
{
    readonly object gate = new();
    IReadOnlyDictionary<string, string>? waiting;
    bool isWriting;
    volatile string? trouble;

    /// <summary>Why the last save failed; null again after one that didn't. It is forgotten: whoever gave it tries again.</summary>
    public string? Trouble => trouble;

    public bool IsBusy
    {
        get
        {
            lock (gate)
                return isWriting;
        }
    }

    public void Write(IReadOnlyDictionary<string, string> files)
    {
        lock (gate)
        {
            waiting = files;
            if (isWriting)
                return;
            isWriting = true;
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
        while (Next() is { } files)
        {
            try
            {
                write(files);
                trouble = null;
            }
            catch (Exception e)
            {
                trouble = e.Message;
            }
        }
    }

    IReadOnlyDictionary<string, string>? Next()
    {
        lock (gate)
        {
            var next = waiting;
            waiting = null;
            if (next is not null)
                return next;
            isWriting = false;
            Monitor.PulseAll(gate);
            return null;
        }
    }
}
