/*
 * Hands Covers.Check a game whose tutorial is stepped to its end and that has gold and gems to
 * spend, so purchases are not ruled out by want of money.
 */
namespace Fairground.Grovil.Tests;

public sealed class CoverTests
{
    [Fact]
    public void Nothing_under_a_cover_answers_to_the_player() => Covers.Check(static game =>
    {
        game.Play(new Grovil());
        game.Seconds(3);
        while (!Records.Grovil.TutorialCompleted)
            Records.Grovil.Tutorial.IncrementStep();
        Records.Grovil.AddGold(1e12);
        Records.Grovil.Gems.Set(1000d);
    });
}
