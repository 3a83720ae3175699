/*
 * Checks the harness itself: errors logged during a test are gathered and thrown as one
 * FaultsException when the game is disposed, unless Expect has named them. It also checks the test
 * clock.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class TestGameTests
{
    internal sealed class Failing : Component
    {
        protected override void OnStart() => throw new InvalidOperationException("broken");
    }

    [Fact]
    public void Failed_callbacks_and_errors_fail_the_test_at_its_end()
    {
        var game = new TestGame();
        game.Add(new SceneObject("thing") { new Failing() });
        // The start callback throws in this frame, yet the frame returns normally; the fault waits
        // for Dispose.
        game.Frames(1);
        Log.Error("There is no tea.");
        var message = Assert.Throws<FaultsException>(game.Dispose).Message;
        Assert.Contains("broken", message);
        Assert.Contains("no tea", message);
    }

    [Fact]
    public void What_the_test_has_named_does_not_and_has_to_come()
    {
        var game = new TestGame();
        game.Expect("tea");
        game.Expect("milk");
        Log.Error("There is no tea.");
        // This is no error, so it does not fulfil the expectation of milk, while the logged error
        // fulfils that of tea.
        Log.Told("The milk is cold.");
        Assert.Equal("Expected, but never logged: milk", Assert.Throws<FaultsException>(game.Dispose).Message.Trim());
    }

    [Fact]
    public void The_clock_starts_at_the_same_moment_and_a_day_passes_at_once()
    {
        using var game = new TestGame();
        game.Seconds(10);
        Assert.Equal(600, Time.Frame);
        Assert.Equal(TestGame.FirstMoment.AddSeconds(10), Time.Utc, TimeSpan.FromMilliseconds(1));
        game.Skip(TimeSpan.FromDays(1));
        game.Frames(1);
        // The skipped day moves Utc but not Time.Now. The tolerance leaves room for the extra
        // frame of a sixtieth of a second.
        Assert.Equal(TestGame.FirstMoment.AddSeconds(10).AddDays(1), Time.Utc, TimeSpan.FromMilliseconds(20));
        Assert.Equal(10, Time.Now, 0.1);
    }
}
