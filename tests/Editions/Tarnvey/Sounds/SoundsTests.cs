namespace Fairground.Tarnvey.Tests;

public sealed class SoundsTests
{
    [Fact]
    public void A_minute_of_duel_is_loud_enough_and_tires_nobody()
    {
        using var duel = new Duel(seed: 2);
        var heard = Hearing.Of("Tarnvey", duel.Game, () =>
        {
            var end = Time.Now + 60;
            new Newcomer(duel.Game).PlayUntil(() => Time.Now > end);
        });
        Assert.InRange(heard.Loudness, -28, -20);
        // Several may shoot in one moment.
        Assert.InRange(heard.Peak, -20, -0.5f);
        Assert.InRange(heard.Covered, 0, 0.15f);
    }
}
