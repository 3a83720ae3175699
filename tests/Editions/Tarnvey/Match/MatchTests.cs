namespace Fairground.Tarnvey.Tests;

public sealed class MatchTests
{
    [Fact]
    public void Three_rounds_lead_from_the_camp_and_back()
    {
        using var duel = new Duel();
        Assert.Equal([0, 0, 0, 1, 1, 1], Duel.Seats.Select(seat => seat.Team));
        var hand = new Newcomer(duel.Game);
        for (var round = 0; round < 3; round++)
        {
            hand.PlayUntil(() => Duel.Master.Phase == GamePhase.Result);
            Assert.True(Duel.ScoreOf(0) + Duel.ScoreOf(1) > 0);
            duel.PlayUntil(GamePhase.WaitingForStart);
        }
        duel.Game.Seconds(2);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
        Assert.Empty(Duel.Seats);
        Assert.NotNull(StaticType.UnitsLoader.Instance<MarksmenLoader>()!.CurrentUnit);
    }
}
