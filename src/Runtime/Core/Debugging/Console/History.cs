namespace Fairground.Runtime;

/// <summary>An entry of the console, with the time at which it was made.</summary>
public abstract class History(string message)
{
    readonly string time = $"[{Time.Utc.ToLocalTime().GetTimeString()}] ".Color("cyan");

    public string Message => message;

    public string HistoryString => time + message + Ending;

    private protected abstract string Ending { get; }
}

public sealed class HistoryLog(string message, object? context) : History(message)
{
    private protected override string Ending { get; } = context is null ? "" : " from " + $"{context}".Color("yellow");
}

public sealed class HistoryCheat(string message, bool isOk) : History(message)
{
    private protected override string Ending => isOk ? " - done".Color("green") : " - not found!".Color("red");
}
