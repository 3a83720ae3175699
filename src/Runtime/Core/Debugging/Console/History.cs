namespace Fairground.Runtime;

/// <summary>An entry of the console, with the time at which it was made.</summary>
public abstract class History(string message)
{
    readonly string time = $"[{Time.Utc.ToLocalTime().GetTimeString()}] ".Color("cyan");

    public string Message => message;

    /// <summary>Comes from the log, and not from whoever sits at the keyboard.</summary>
    public virtual bool IsDebug => false;

    public string HistoryString => time + message + Ending;

    /// <summary>Where it comes from, as far as it wants to show it: the lines from that one on.</summary>
    public virtual IEnumerable<string> Stack(int startIndex) => [];

    private protected abstract string Ending { get; }
}

public sealed class HistoryLog(string message, object? context, IReadOnlyList<string>? stack = null) : History(message)
{
    public override bool IsDebug => true;

    /// <summary>For whoever looks for the place that wrote the line.</summary>
    public bool ShowStack { get; set; }

    public override IEnumerable<string> Stack(int startIndex) => ShowStack ? stack?.Skip(startIndex) ?? [] : [];

    private protected override string Ending { get; } = context is null ? "" : " from " + $"{context}".Color("yellow");
}

public sealed class HistoryCheat(string message, bool isOk) : History(message)
{
    private protected override string Ending => isOk ? " - done".Color("green") : " - not found!".Color("red");
}
