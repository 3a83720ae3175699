namespace Fairground.Runtime;

/// <summary>Stands before the usual log and tells its subscribers every line, with its level, text, context and stack.</summary>
public sealed class RealtimeDebug : ISender, IDisposable
{
    readonly Action<LogLine> defaultLogHandler = Log.Handler;
    bool isTelling;

    public RealtimeDebug() => Log.Handler = Hear;

    public string Description { get; set; } = "[RealtimeDebug] Realtime Debug";

    public Subscribers Subscribers { get; } = new();

    public void Dispose()
    {
        if (Log.Handler == Hear)
            Log.Handler = defaultLogHandler;
    }

    void Hear(LogLine line)
    {
        defaultLogHandler(line);
        // What goes wrong while a line is told is logged too, but not told again.
        if (isTelling)
            return;
        isTelling = true;
        Subscribers.Tell(Message.Debug, [line.Level, line.Text, line.Context, line.Stack.Split('\n')]);
        isTelling = false;
    }
}
