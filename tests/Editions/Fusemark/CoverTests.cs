/*
 * Hands Covers.Check a way to start a game in which the policy is agreed, the tutorial completed
 * and money plentiful.
 */
namespace Fairground.Fusemark.Tests;

public sealed class CoverTests
{
    [Fact]
    public void Nothing_under_a_cover_answers_to_the_player() => Covers.Check(static game =>
    {
        game.Play(new Fusemark());
        game.Seconds(3);
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Records.Tutorial.Data!.IsCompleted = true;
        CommonRecords.Gold.Data!.Set(1e12);
        CommonRecords.Gems.Data!.Set(1000);
    });
}
