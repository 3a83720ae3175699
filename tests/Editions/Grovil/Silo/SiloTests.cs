/*
 * Checks what the silo gathers while the player is away, and how gems enlarge it. It gathers only
 * once the SiloReceived message has come, and needs beds that earn by themselves. Each Leave is
 * followed by some seconds of play before IdleProfit is read.
 */
namespace Fairground.Grovil.Tests;

public sealed class SiloTests : Garden
{
    const double Hour = 3600;

    [Fact]
    public void The_silo_fills_while_the_player_is_away()
    {
        // Ten plants pay ten gold a second.
        Fill(0, 10);
        Buy("pBonus.automation.0");
        Leave(5 * Hour);
        Test.Seconds(2);
        Assert.Equal(0, Root.Silos.IdleProfit);
        StaticType.UI.Reaction(Message.SiloReceived);
        Leave(50);
        Test.Seconds(2);
        Assert.Equal(0, Root.Silos.IdleProfit);

        // Five hours away bring only one hour's worth, 3600 * 10 = 36,000, because the silo is
        // full by then. Fifty seconds brought nothing.
        Leave(5 * Hour);
        Test.Seconds(12);
        Assert.Equal(Hour * 10, Root.Silos.IdleProfit);
        // Nor does a clock that is wrong take anything out of it.
        foreach (var hours in new[] { 1, -50, 50 })
        {
            Leave(hours * Hour, kill: true);
            Test.Seconds(12);
            Assert.Equal(Hour * 10, Root.Silos.IdleProfit);
        }
        // Collecting with 2 pays 72,000, which also counts as earned this season, and empties the
        // silo.
        Root.Silos.Collect(2);
        Assert.Equal((Hour * 20, Hour * 20, 0), (Root.Gold.Value, Value(Records.GoldSeason), Root.Silos.IdleProfit));
        Test.Seconds(2);
        Assert.Equal(0, Root.Silos.IdleProfit);

        // The market takes what is in it.
        Leave(5 * Hour);
        Test.Seconds(2);
        Assert.Equal(Hour * 10, Root.Silos.IdleProfit);
        Root.NextSeason();
        Assert.Equal(0, Root.Silos.IdleProfit);
    }

    [Fact]
    public void Its_levels_hold_more_and_some_make_it_larger()
    {
        // Three tries give one level: of 10 + 10 gems one level takes 10, and the 10 left don't
        // pay for the next.
        Root.Silos.Buy(Payer);
        Root.Gems.Increment(10);
        Root.Silos.Buy(Payer);
        Root.Silos.Buy(Payer);
        Assert.Equal((1, 1, 10, 90), (Root.Silos.CurrentLevel, Root.Silos.CurrentGrade, Root.Gems.Value, Root.Silos.CurrentSilo.Period));
        Root.Gems.Increment(1e6);
        for (var i = 0; i < 20; i++)
            Root.Silos.Buy(Payer);
        Leave(0);
        Assert.Equal(
            (9, 5, 720, true), (Root.Silos.CurrentLevel, Root.Silos.CurrentGrade, Root.Silos.CurrentSilo.Period, Root.Silos.MaxLevel));
    }
}
