namespace Fairground.Runtime;

/// <summary>
/// Writes the log into a file, each line at once, with the place that it comes from: <c>Log.Handler += file.LogFormat</c>.
/// What a callback has thrown stays with the usual log. No game uses it yet.
/// </summary>
public sealed class FileDebug(string path) : IDisposable
{
    readonly StreamWriter file = new(path) { AutoFlush = true };

    public string Name => "File Debug";

    public void LogFormat(LogLine line)
    {
        if (line.Failure is not null)
            return;
        var context = line.Context is null ? "" : $" from {line.Context}";
        try
        {
            file.WriteLine($"{line.Text}{context}\n{line.Stack}\n");
        }
        catch (IOException)
        {
            // A full disk ends the log, not the game.
        }
    }

    public void Dispose() => file.Dispose();
}
