namespace Fairground.Engine.Tests;

public sealed class LogTests
{
    sealed class ClosedTerminal : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("Input/output error");
    }

    [Fact]
    public void Nothing_fails_because_the_terminal_is_gone()
    {
        var (output, error) = (Console.Out, Console.Error);
        try
        {
            Console.SetOut(new ClosedTerminal());
            Console.SetError(new ClosedTerminal());
            Log.ToTerminal(new LogLine(LogLevel.Info, "The game ends.", null, null));
            Log.ToTerminal(new LogLine(LogLevel.Error, "It could not be saved.", null, null));
        }
        finally
        {
            Console.SetOut(output);
            Console.SetError(error);
        }
    }
}
