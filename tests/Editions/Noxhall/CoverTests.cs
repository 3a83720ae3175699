/*
 * Takes the edition from its start into a running match while Covers.Check does the judging; the
 * wait ends at the Game phase or once the clock reaches 30 seconds.
 */
namespace Fairground.Noxhall.Tests;

public sealed class CoverTests
{
    [Fact]
    public void Nothing_under_a_cover_answers_to_the_player() => Covers.Check(static game =>
    {
        game.Play(new Noxhall());
        game.Seconds(1);
        StaticType.UI.Reaction(Message.ToBattle);
        while (BehaviourBase.GameManager is not GameManagerNoxhall { Phase: GamePhase.Game } && Time.Now < 30)
            game.Frames(1);
    });
}
