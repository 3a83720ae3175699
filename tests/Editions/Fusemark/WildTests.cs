/*
 * Lets a WildPlayer do 3000 deeds in a game that is already some levels in and rich in gold and
 * gems, then demands only that gold, gems and earnings per second are finite and not negative.
 */
namespace Fairground.Fusemark.Tests;

public sealed class WildTests : Harbour
{
    [Fact]
    public void Whatever_is_pressed_nothing_breaks()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Reach(20);
        for (var level = 10; level < 13; level++)
            Put(level, onTrack: level < 12);
        CommonRecords.Gold.Data!.Set(1e12);
        CommonRecords.Gems.Data!.Set(1000);
        new WildPlayer(Test, static () => new Fusemark()).Play(deeds: 3000);
        Assert.All(
            [Gold, CommonRecords.Gems.Data!.Value, Slots.EarningInSecond],
            static number => Assert.True(double.IsFinite(number) && number >= 0));
    }
}
