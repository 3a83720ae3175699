using System.Text.RegularExpressions;

namespace Fairground.Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}

/// <summary>One line of the log, with the thing it is about and, for exceptions, their stack.</summary>
public readonly record struct LogLine(LogLevel Level, string Text, object? Context, string? Stack);

/// <summary>
/// Everything the games have to say about themselves. A line names the thing and the remedy.
/// The handler sees every line; the usual one writes to the terminal.
/// </summary>
public static partial class Log
{
    static readonly PerRun<Action<LogLine>> handler = new(() => ToTerminal);
    static readonly PerRun<int> failures = new(() => 0);

    public static Action<LogLine> Handler { get => handler.Value; set => handler.Value = value; }

    public static void Info(string text, object? context = null) => Write(LogLevel.Info, text, context, null);

    public static void Warning(string text, object? context = null) => Write(LogLevel.Warning, text, context, null);

    public static void Error(string text, object? context = null) => Write(LogLevel.Error, text, context, null);

    /// <summary>For a callback that failed: the frame goes on without it.</summary>
    public static void Exception(Exception exception, object? context = null)
    {
        Failures++;
        Write(LogLevel.Error, $"{exception.GetType().Name}: {exception.Message}", context, exception.ToString());
    }

    /// <summary>How many callbacks have failed in this run.</summary>
    public static int Failures { get => failures.Value; private set => failures.Value = value; }

    public static void ToTerminal(LogLine line)
    {
        var output = line.Level == LogLevel.Info ? Console.Out : Console.Error;
        var context = line.Context is null ? "" : $" [{line.Context}]";
        try
        {
            output.WriteLine($"{line.Level}: {Tags.Replace(line.Text, "")}{context}{(line.Stack is null ? "" : "\n" + line.Stack)}");
        }
        catch (IOException)
        {
            // Somebody has closed the terminal, which ends the game too. It still has to save.
        }
    }

    /// <summary>Colours are for the console within the game.</summary>
    [GeneratedRegex("</?(color|size|b|i)(=[^<>]*)?>")]
    private static partial Regex Tags { get; }

    static void Write(LogLevel level, string text, object? context, string? stack) =>
        Handler(new LogLine(level, text, context, stack));
}
