namespace Fairground.Noxhall.Tests;

public sealed class SoundsTests
{
    [Fact]
    public void A_minute_of_the_night_tires_nobody()
    {
        using var night = new Night();
        var gamer = new Gamer(night);
        // The hunter takes his time to come near.
        gamer.Play(longest: 120);
        Assert.Empty(Hearing.Of("Noxhall", night.Game, () => gamer.Play(longest: 180)).Faults());
    }
}
