namespace Fairground.Engine;

/// <summary>
/// Files that are written together become valid together, whenever the process ends: all new ones are laid beside
/// the old, then an empty file says that they are complete, and only then each takes its place. The next process
/// finishes what it finds complete and forgets the rest. The former version of each file stays as its good copy.
/// </summary>
sealed class SavedFiles(IFileStore store)
{
    const string Next = "next";
    const string Complete = "next.complete";
    const string Good = "good/";

    /// <summary>The file and its good copy, as far as they are there.</summary>
    public IEnumerable<string> CopiesOf(string path) => new[] { path, Good + path }.Where(store.Exists);

    public string Read(string copy) => store.Read(copy);

    public void Write(IReadOnlyDictionary<string, string> files)
    {
        Recover();
        foreach (var (path, text) in files)
            store.Write($"{Next}/{path}", text);
        store.Write(Complete, "");
        TakePlaces();
    }

    /// <summary>To be called once before anything is read.</summary>
    public void Recover()
    {
        if (store.Exists(Complete))
            TakePlaces();
        foreach (var unfinished in store.List(Next))
            store.Delete(unfinished);
    }

    /// <summary>With its good copy, which goes first: it would take the file's place.</summary>
    public void Delete(string path)
    {
        foreach (var copy in CopiesOf(path).Reverse())
            store.Delete(copy);
    }

    public void Move(string from, string to) => store.Move(from, to);

    // Can be broken off after any step and begun again.
    void TakePlaces()
    {
        foreach (var next in store.List(Next))
        {
            var path = next[(Next.Length + 1)..];
            if (store.Exists(path))
                store.Move(path, Good + path);
            store.Move(next, path);
        }
        store.Delete(Complete);
    }
}
