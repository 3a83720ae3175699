using System.Text;

namespace Fairground.Runtime;

/// <summary>
/// Where the stand-in for the server keeps one text for each account: in a folder that all games and players of the
/// machine share or, without a path, in memory. No frame waits for the disk, only the end of the game does.
/// </summary>
sealed class ServerFolder
{
    const string Extension = ".json";

    readonly string? path;
    readonly Dictionary<string, string> written = [];
    Task writing = Task.CompletedTask;

    public ServerFolder(string? path)
    {
        this.path = path;
        Game.Ended.Add(() => writing.Wait());
    }

    /// <summary>The running game's.</summary>
    public static ServerFolder Of(string service) =>
        new(Platform.ServerFolder is { } all ? Path.Combine(all, service, Edition.NameInPlay) : null);

    /// <summary>Of all accounts. Those of other games that run now come a little late.</summary>
    public IEnumerable<string> All => Names.Select(Read).OfType<string>();

    public string? Read(string name)
    {
        if (path is null || !writing.IsCompleted)
            return written.GetValueOrDefault(name) ?? ReadFile(name);
        written.Clear();
        return ReadFile(name);
    }

    public void Write(string name, string text)
    {
        written[name] = text;
        if (path is not null)
            writing = writing.ContinueWith(former => WriteFile(name, text), TaskScheduler.Default);
    }

    IEnumerable<string> Names => path is not null && SafeFile.NamesIn(path) is { Count: > 0 } files
        ? from file in files where file.EndsWith(Extension, StringComparison.Ordinal) select file[..^Extension.Length]
        : [.. written.Keys];

    string? ReadFile(string name) =>
        path is not null && SafeFile.Exists(FileOf(name)) && SafeFile.Read(FileOf(name)) is { } text
            ? Encoding.UTF8.GetString(text).TrimStart('\uFEFF')
            : null;

    void WriteFile(string name, string text)
    {
        try
        {
            SafeFile.Write(FileOf(name), text);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The server's account {name} can't be written: {e.Message}");
        }
    }

    // Names come from devices: nothing but letters and digits reaches a path.
    string FileOf(string name) => Path.Combine(path!, string.Concat(name.Where(char.IsAsciiLetterOrDigit)) + Extension);
}
