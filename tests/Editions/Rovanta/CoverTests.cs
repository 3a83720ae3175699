/*
 * Hands the shared cover check a game brought to level 10 by ending one level after another.
 */
namespace Fairground.Rovanta.Tests;

public sealed class CoverTests
{
    [Fact]
    public void Nothing_under_a_cover_answers_to_the_player() => Covers.Check(static game =>
    {
        game.Play(new Rovanta());
        game.Seconds(1);
        while (Records.Levels.Data!.Current < 10)
            Records.Levels.Data.EndLevel(skip: false, moves: 0);
    });
}
