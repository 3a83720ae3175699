using System.Text;

namespace Fairground.Engine;

/// <summary>A save as the disk has it now: its files by their paths.</summary>
sealed class FoundSave
{
    /// <summary>What no game has written is seldom UTF-8.</summary>
    static readonly UTF8Encoding strict = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    readonly IFileStore store;
    readonly bool waits;
    readonly Dictionary<string, string> checksums;

    /// <param name="waits">Whether somebody who has a file is waited for.</param>
    /// <exception cref="FileHeldException">Somebody else has one of its files.</exception>
    public FoundSave(IFileStore store, string folder, bool waits)
    {
        (this.store, Folder, this.waits) = (store, folder, waits);
        var list = store.Read($"{folder}/{SaveList.Name}", waits);
        HasList = list is not null;
        checksums = SaveList.Read(list ?? [], out var isListWhole);
        foreach (var log in checksums.Keys.Where(FilePath.IsLog).ToList())
            checksums.Remove(log);
        foreach (var (path, checksum) in checksums)
        {
            if (store.Read($"{folder}/{path}", waits) is { } content && SaveList.ChecksumOf(content) == checksum)
                Files.Add(path, Encoding.UTF8.GetString(content));
        }
        IsWhole = isListWhole && Files.Count == checksums.Count;
    }

    public string Folder { get; }

    /// <summary>Without one it was broken off, unless there was never a better save.</summary>
    public bool HasList { get; }

    public bool IsWhole { get; }

    /// <summary>Those that their checksums vouch for.</summary>
    public Dictionary<string, string> Files { get; } = FilePath.NewFiles();

    /// <summary>What else is there. The game must see itself whether it makes sense.</summary>
    public Dictionary<string, string> Doubtful { get; } = FilePath.NewFiles();

    /// <summary>Whatever it has or should have.</summary>
    public IEnumerable<string> Paths => checksums.Keys.Concat(Doubtful.Keys);

    public bool Has(string path, string? text) =>
        text is not null && (Files.GetValueOrDefault(path) == text || Doubtful.GetValueOrDefault(path) == text);

    /// <summary>Looks through all that lies in the folder. A file can be whole and have a wrong name, or no list to vouch for it.</summary>
    public void Rescue()
    {
        var contents = new Dictionary<string, byte[]>();
        foreach (var path in store.List(Folder))
        {
            if (ReadAny(path) is { } content)
                contents[path[(Folder.Length + 1)..]] = content;
        }
        var byChecksum = contents.Values.ToLookup(SaveList.ChecksumOf);
        foreach (var (path, checksum) in checksums)
        {
            if (byChecksum[checksum].FirstOrDefault() is { } content)
                Files[path] = Encoding.UTF8.GetString(content);
        }
        foreach (var (path, content) in contents)
        {
            if (FilePath.IsOfGame(path) && !checksums.ContainsValue(SaveList.ChecksumOf(content)) && Read(content) is { } text)
                Doubtful[path] = text;
        }
    }

    byte[]? ReadAny(string path)
    {
        try
        {
            return store.Read(path, waits);
        }
        catch (FileHeldException) when (!waits)
        {
            return null;
        }
    }

    static string? Read(byte[] content)
    {
        try
        {
            return content.Length == 0 || content.Contains((byte)0) ? null : strict.GetString(content);
        }
        catch (DecoderFallbackException)
        {
            return null;
        }
    }
}
