/*
 * Checks that Turns shares out turns by sixtieths of a second, not by frames. A minute has 3600 of
 * them at any frame rate, so with Turns(5) every number comes 3600 / 5 = 720 times, give or take
 * one, even where a frame brings none or two.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class TurnsTests
{
    [Theory]
    [InlineData(60, 1, 1)]
    [InlineData(75, 0, 1)]
    [InlineData(72, 0, 1)]
    [InlineData(50, 1, 2)]
    [InlineData(30, 2, 2)]
    public void Everybody_comes_as_often_on_every_machine(int framesPerSecond, int fewest, int most)
    {
        using var game = new TestGame();
        var (turns, came, sixtieths) = (new Turns(5), new int[8], new List<int>());
        for (var frame = 0; frame < 60 * framesPerSecond; frame++)
        {
            game.Frame(1.0 / framesPerSecond);
            sixtieths.Add(Time.Sixtieths);
            turns.Next();
            for (var number = 0; number < came.Length; number++)
                came[number] += turns.Has(number) ? 1 : 0;
        }
        Assert.Equal((fewest, most, 3600), (sixtieths.Min(), sixtieths.Max(), sixtieths.Sum()));
        Assert.All(came, times => Assert.InRange(times, 719, 721));
    }
}
