/*
 * Fills four beds, puts the rating card away, and has Hearing listen to 110 clicks half a second
 * apart, 55 seconds in turn over the beds; it must find no faults.
 */
namespace Fairground.Grovil.Tests;

public sealed class SoundsTests : Garden
{
    [Fact]
    public void A_minute_of_picking_tires_nobody()
    {
        while (!Root.TutorialCompleted)
            Root.Tutorial.IncrementStep();
        for (var bed = 0; bed < 4; bed++)
            Fill(bed, 10);
        Test.Seconds(2);
        Test.Click("RateUs/offer_later");
        Test.Seconds(1);
        var heard = Hearing.Of("Grovil", Test, () =>
        {
            for (var click = 0; click < 110; click++)
            {
                Test.Click($"Slot_{click % 4}");
                Test.Seconds(0.5);
            }
        });
        Assert.Empty(heard.Faults());
    }
}
