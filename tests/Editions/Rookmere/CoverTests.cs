/*
 * Hands Covers.Check a way into a game past its tutorial, with battles and money on record, ten
 * seconds after ToBattle.
 */
namespace Fairground.Rookmere.Tests;

public sealed class CoverTests
{
    [Fact]
    public void Nothing_under_a_cover_answers_to_the_player() => Covers.Check(static game =>
    {
        Preferences.Set("TutorialStep", 6);
        game.Play(new Rookmere());
        game.Seconds(1);
        Records.Battles.Data!.Set(10);
        CommonRecords.Money.Data!.Set(20_000);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(10);
    });
}
