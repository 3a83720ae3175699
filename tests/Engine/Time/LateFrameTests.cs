/*
 * Checks how much game time a frame may bring, by a Runner that moves one unit a second and writes
 * a word for each fixed step.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class LateFrameTests
{
    internal sealed class Runner : Component
    {
        protected internal override void OnUpdate() => Transform.Position += Time.Delta * Vector3.UnitX;

        protected internal override void OnStep() => Diary.Write("step");
    }

    /// <summary>
    /// A frame counts for 0 to 0.1 seconds. The steps fit a length of 0.02 seconds: 0.05 holds two
    /// whole ones, 0.1 holds five.
    /// </summary>
    [Theory]
    [InlineData("usual", 0.05, 0.05, 2)]
    [InlineData("late", 0.4, 0.1, 5)]
    [InlineData("asleep for an hour", 3600, 0.1, 5)]
    [InlineData("a clock that was set back", -5, 0, 0)]
    public void The_game_never_jumps(string frame, double seconds, float moved, int steps)
    {
        using var game = new TestGame();
        var runner = game.Add(new SceneObject("runner") { new Runner() });
        game.Frame(0);
        game.Frame(seconds);
        Assert.Equal(
            (frame, moved, steps),
            (frame, runner.Transform.Position.X, Diary.Read().Split(' ', StringSplitOptions.RemoveEmptyEntries).Length));
    }
}
