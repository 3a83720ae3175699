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
        Log.Exception(Assert.Throws<IOException>(Fail), "gate");
        Assert.Equal(["Info door True", "Warning  True", "Error gate True"], seen);

        static void Fail() => throw new IOException();
    }

    [Fact]
    public void Nothing_fails_because_the_terminal_is_gone()
    {
        var (output, error) = (Console.Out, Console.Error);
        try
        {
            Console.SetOut(new ClosedTerminal());
            Console.SetError(new ClosedTerminal());
            Log.ToTerminal(new LogLine(LogLevel.Info, "The game ends."));
            Log.ToTerminal(new LogLine(LogLevel.Error, "It could not be saved."));
        }
        finally
        {
            Console.SetOut(output);
            Console.SetError(error);
        }
    }
}
