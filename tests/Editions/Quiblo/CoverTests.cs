/*
 * Has Covers check the started game for anything beneath a cover that still answers to the player.
 */
namespace Fairground.Quiblo.Tests;

public sealed class CoverTests
{
    [Fact]
    public void Nothing_under_a_cover_answers_to_the_player() => Covers.Check(static game =>
    {
        game.Play(new Quiblo());
        game.Seconds(1);
    });
}
