/*
 * Holds the text of each log in memory and passes changes to a SaveWriter, which is given the
 * private Write to put them into the store. Read fills the cache on first use, and the public
 * Write changes only the cache until Save hands it on. Finish saves once more before it waits for
 * the writer.
 */
using System.Text;

namespace Fairground.Engine;

/// <summary>Files that only grow, each beside the saves. What can't be read or written of them is nobody's loss.</summary>
sealed class LogFiles
{
    readonly IFileStore store;
    readonly SaveWriter writer;
    /// <summary>
    /// Null stands for a log that was looked for and not found, so the store isn't asked again.
    /// </summary>
    readonly Dictionary<string, string?> texts = [];
    bool hasChanged;

    public LogFiles(IFileStore store, bool hasThread)
    {
        this.store = store;
        writer = new SaveWriter(Write, hasThread);
    }

    public string? Read(string path)
    {
        if (!texts.TryGetValue(path, out var text))
            texts.Add(path, text = Find(path));
        return text;
    }

    public void Write(string path, string text)
    {
        texts[path] = text;
        hasChanged = true;
    }

    /// <summary>At the end of each frame.</summary>
    public void Save()
    {
        if (!hasChanged)
            return;
        hasChanged = false;
        // The writer gets a dictionary of its own, which later changes to texts don't reach.
        writer.Write(texts.Where(static log => log.Value is not null).ToDictionary(log => log.Key, log => log.Value!));
    }

    public void Finish()
    {
        Save();
        writer.Finish();
    }

    string? Find(string path)
    {
        try
        {
            return FilePath.IsPossible(path) && store.Read(path, waits: false) is { } content ? Encoding.UTF8.GetString(content) : null;
        }
        catch (FileHeldException)
        {
            return null;
        }
    }

    void Write(IReadOnlyDictionary<string, string> files)
    {
        foreach (var (path, text) in files)
            store.Write(path, Encoding.UTF8.GetBytes(text));
    }
}
