using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class TestGameTests
{
    internal sealed class Failing : Component
    {
        protected override void OnStart() => throw new InvalidOperationException("broken");
    }

    [Fact]
    public void A_failed_callback_fails_the_test_at_its_end()
    {
        var game = new TestGame();
        game.Add(new SceneObject("thing") { new Failing() });
        game.Frames(1);
        Assert.Contains("broken", Assert.Throws<FaultsException>(game.Dispose).Message);
    }

    [Fact]
    public void An_expected_failure_and_error_lines_do_not()
    {
        using var game = new TestGame();
        game.Add(new SceneObject("thing") { new Failing() });
        game.Frames(1);
        Log.Error("ordinary");
        Assert.Single(game.TakeFailures());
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
        Assert.Equal(TestGame.FirstMoment.AddSeconds(10).AddDays(1), Time.Utc, TimeSpan.FromMilliseconds(20));
        Assert.Equal(10, Time.Now, 0.1);
    }
}
