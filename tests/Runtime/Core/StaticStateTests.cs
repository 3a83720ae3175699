/*
 * Searches the assembly of StaticContainer for leaking static state and lists every finding in the
 * failure message.
 */
namespace Fairground.Runtime.Tests;

public sealed class StaticStateTests
{
    [Fact]
    public void Nothing_leaks_from_one_run_into_the_next()
    {
        var leaks = StaticState.LeaksOf(typeof(StaticContainer).Assembly).ToList();
        Assert.True(leaks.Count == 0, string.Join(", ", leaks));
    }
}
