/*
 * Checks the start of a match: Night returns once the count is over, so D held for one second must
 * carry the player's unit about 4 units.
 */
namespace Fairground.Noxhall.Tests;

public sealed class MatchTests
{
    [Fact]
    public void Nobody_moves_before_the_count_has_ended_and_then_the_keys_steer_the_players_unit()
    {
        using var night = new Night();
        Assert.Equal(4, night.Manager.People.Count);
        Assert.Same(night.Me, night.Manager.Current);
        var start = night.Me.Transform.Position;
        night.Game.Hold(Key.D);
        night.Game.Seconds(1);
        var way = night.Me.Transform.Position - start;
        Assert.Equal(4.05f, way.Length(), 0.15f);
    }
}
