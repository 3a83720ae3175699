/*
 * Enters a squad match and plays twenty seconds, while Covers.Check watches that nothing covered
 * answers to the player.
 */
namespace Fairground.Tarnvey.Tests;

public sealed class CoverTests
{
    [Fact]
    public void Nothing_under_a_cover_answers_to_the_player() => Covers.Check(static game =>
    {
        game.Play(new Tarnvey());
        game.Seconds(2);
        CommonRecords.Login.Data!.Set("Bartholomew");
        StaticType.UI.Reaction(Message.ToBattle, GameMode.Squad, true);
        game.Seconds(20);
    });
}
