namespace Fairground.Tarnvey.Tests;

public sealed class SoundsTests
{
    [Fact]
    public void A_minute_of_duel_is_loud_enough_and_tires_nobody()
    {
        var heard = Hearing.Of(game =>
        {
            Chance.Seed(2);
            game.Play(new Tarnvey());
            game.Seconds(1);
            StaticType.UI.Reaction(Message.ToBattle, GameMode.Squad, true);
            game.Seconds(3);
            var end = Time.Now + 60;
            new Newcomer(game).PlayUntil(() => Time.Now > end);
        });
        // Softer than other games: between the shots there is only the wind.
        Assert.InRange(heard.Loudness, -28, -20);
        // Several may shoot in one moment.
        Assert.InRange(heard.Peak, -20, -0.5f);
        Assert.InRange(heard.Covered, 0, 0.15f);
    }
}
