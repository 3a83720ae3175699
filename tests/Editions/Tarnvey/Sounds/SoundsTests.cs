/*
 * Plays whole duels through the test helpers and checks what can be heard: once the peaks over a
 * minute of play, once the sound that follows a result.
 */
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
        // Several may shoot in one moment.
        Assert.Empty(heard.Faults(highestPeak: -0.5f));
    }

    [Fact]
    public void One_hears_how_a_match_has_ended()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Result);
        // The phase changes first; the sound is looked for two frames later.
        duel.Game.Frames(2);
        Assert.Contains(Duel.ScoreOf(0) > Duel.ScoreOf(1) ? "level_done" : "defeat", Hearing.Now);
    }
}
