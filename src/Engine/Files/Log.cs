using System.Text.RegularExpressions;

namespace Fairground.Engine;

public enum LogLevel
{
    Info,
    /// <summary>See <see cref="Log.Told"/>.</summary>
    Told,
    Warning,
    Error,
}

/// <summary>One line of the log, with the thing it is about and, where a callback failed, what it threw.</summary>
public readonly record struct LogLine(LogLevel Level, string Text, object? Context = null, Exception? Failure = null)
{
    /// <summary>Where the line comes from. Found out when a handler asks for it, and only right while it handles the line.</summary>
    public string Stack => Failure?.ToString() ?? Environment.StackTrace;
}

/// <summary>
/// Everything the games have to say about themselves. A line names the thing and the remedy.
/// The handler sees every line; the usual one writes to the terminal.
/// </summary>
public static partial class Log
{
    static readonly PerRun<Action<LogLine>> handler = new(() => ToTerminal);

    public static Action<LogLine> Handler { get => handler.Value; set => handler.Value = value; }

    public static void Info(string text, object? context = null) => Write(LogLevel.Info, text, context);

    /// <summary>
    /// What the games have always told about ordinary events, word for word and in its colours. Whatever is missing,
    /// refused or failed is an error.
    /// </summary>
    public static void Told(string text, object? context = null) => Write(LogLevel.Told, text, context);

    public static void Warning(string text, object? context = null) => Write(LogLevel.Warning, text, context);

    public static void Error(string text, object? context = null) => Write(LogLevel.Error, text, context);

    /// <summary>For a callback that failed: the frame goes on without it.</summary>
    public static void Exception(Exception exception, object? context = null) =>
        Write(LogLevel.Error, $"{exception.GetType().Name}: {exception.Message}", context, exception);

    public static void ToTerminal(LogLine line)
    {
        var isTrouble = line.Level >= LogLevel.Warning;
        var output = isTrouble ? Console.Error : Console.Out;
        var context = line.Context is null ? "" : $" [{line.Context}]";
        var failure = line.Failure is null ? "" : $"\n{line.Failure}";
        var text = $"{(isTrouble ? line.Level : LogLevel.Info)}: {Tags.Replace(line.Text, "")}{context}{failure}";
        try
        {
            output.WriteLine(Commands.Replace(text, "\uFFFD"));
        }
        catch (IOException)
        {
            // Somebody has closed the terminal, which ends the game too. It still has to save.
        }
    }

    /// <summary>Colours are for the console within the game.</summary>
    [GeneratedRegex("</?(color|size|b|i)(=[^<>]*)?>")]
    private static partial Regex Tags { get; }

    /// <summary>What a terminal would obey instead of showing it. Names from files can hold anything.</summary>
    [GeneratedRegex(@"[\p{Cc}-[\t\r\n]]|\r(?!\n)")]
    private static partial Regex Commands { get; }

    static void Write(LogLevel level, string text, object? context, Exception? failure = null) =>
        Handler(new LogLine(level, text, context, failure));
}
