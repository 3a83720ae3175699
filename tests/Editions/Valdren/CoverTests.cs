/*
 * Hands Covers.Check the steps to a home at stage 5 with 5000 gold; the reload comes last so that
 * the pages are built with both.
 */
namespace Fairground.Valdren.Tests;

public sealed class CoverTests
{
    [Fact]
    public void Nothing_under_a_cover_answers_to_the_player() => Covers.Check(static game =>
    {
        game.Play(new Valdren());
        game.Seconds(1);
        Records.Stages.Data!.CurrentStage = 5;
        CommonRecords.Gold.Data!.Set(5000);
        StaticType.UI.Reaction(Message.Reload);
        game.Seconds(3);
    });
}
