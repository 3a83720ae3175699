/*
 * Checks that Chance repeats its numbers after the same seed, that Range(1, 4) throws 1, 2 and 3
 * but not 4, and that a range without width returns its start, for whole numbers and fractions
 * alike.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class ChanceTests
{
    [Fact]
    public void The_same_seed_gives_the_same_game_and_only_whole_numbers_exclude_their_end()
    {
        using var game = new TestGame();
        Chance.Seed(7);
        var dice = Throw();
        Assert.Equal([1, 2, 3], dice.Distinct().Order());
        Chance.Seed(7);
        Assert.Equal(dice, Throw());
        Assert.Equal((5, 2.5f), (Chance.Range(5, 5), Chance.Range(2.5f, 2.5f)));
        Assert.All(Enumerable.Range(0, 1000), _ => Assert.InRange(Chance.Range(-1f, 1f), -1, 1));
    }

    static int[] Throw() => [.. Enumerable.Range(0, 50).Select(_ => Chance.Range(1, 4))];
}
