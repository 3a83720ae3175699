/*
 * Checks what the log passes to a handler and what it prints. Write swaps the console's streams
 * for a given writer, sends one line through Log.ToTerminal and puts the old streams back, so a
 * test can read the output or let it fail.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class LogTests
{
    sealed class ClosedTerminal : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("Input/output error");
    }

    [Fact]
    public void A_handler_sees_every_line_with_its_thing_and_its_stack()
    {
        using var game = new TestGame();
        var seen = new List<string>();
        Log.Handler = line => seen.Add($"{line.Level} {line.Context} {line.Stack.Contains(nameof(LogTests))}");
        Log.Info("one", "door");
        Log.Warning("two");
        // An exception gets its stack by being thrown, hence the detour through Fail.
        Log.Exception(Assert.Throws<IOException>(Fail), "gate");
        Assert.Equal(["Info door True", "Warning  True", "Error gate True"], seen);

        static void Fail() => throw new IOException();
    }

    [Fact]
    public void Nothing_fails_because_the_terminal_is_gone()
    {
        Write(LogLevel.Info, "The game ends.", new ClosedTerminal());
        Write(LogLevel.Error, "It could not be saved.", new ClosedTerminal());
    }

    /// <summary>
    /// Colour tags go, tabs and line breaks stay. Escape, bell, U+009B and a carriage return
    /// without a line feed each become U+FFFD, so 2J is left as plain letters.
    /// </summary>
    [Theory]
    [InlineData("<color=red>one</color>\ttwo\r\nthree", "one\ttwo\r\nthree")]
    [InlineData("\e]0;title\a\u009b2J\rfour", "\uFFFD]0;title\uFFFD\uFFFD2J\uFFFDfour")]
    public void A_terminal_shows_text_and_obeys_none(string text, string shown)
    {
        using var terminal = new StringWriter();
        Write(LogLevel.Told, text, terminal);
        Assert.Equal($"Info: {shown}{Environment.NewLine}", terminal.ToString());
    }

    static void Write(LogLevel level, string text, TextWriter terminal)
    {
        // The console belongs to the whole process, so both streams are restored even when the
        // write throws.
        var (output, error) = (Console.Out, Console.Error);
        try
        {
            Console.SetOut(terminal);
            Console.SetError(terminal);
            Log.ToTerminal(new LogLine(level, text));
        }
        finally
        {
            Console.SetOut(output);
            Console.SetError(error);
        }
    }
}
