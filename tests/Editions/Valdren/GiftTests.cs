/*
 * Checks the row of daily gifts over many visits, each made by Come, which restarts the game, lets
 * hours go by and plays again. Take collects the gift as well and answers how much gold it
 * brought.
 */
namespace Fairground.Valdren.Tests;

public sealed class GiftTests : IDisposable
{
    readonly TestGame game = new();

    public GiftTests() => Come(0);

    static double Gold => CommonRecords.Gold.Data!.Value;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whoever_comes_every_day_finds_a_better_gift_each_time()
    {
        Records.Stages.Data!.CurrentStage = 3;
        Records.Stages.Data.Send();
        // Not at the same hour, and once in the night.
        Assert.Equal([30, 40, 50], new[] { 36.0, 16, 13.5 }.Select(Take));
        // After only 20 hours no new gift is due, so he arrives at home without a card.
        Come(20);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
        // He closes the card, and the next day the game is killed with the card open.
        Come(13);
        game.Press(Key.Escape);
        game.Seconds(1);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
        Come(24);
        Assert.Equal(Page.DailyBonus, BehaviourBase.UI!.CurrentPage);
        game.Seconds(12);
        // The card closed with Escape and the one killed with the game have cost him nothing: the
        // row goes on from 50 to 60. After a further day it is 80, and after two days without a
        // visit it begins again at 30.
        Assert.Equal(60, Take(1));
        Assert.Equal([80, 30], new[] { 24.0, 48 }.Select(Take));
    }

    double Take(double hours)
    {
        Come(hours);
        // Read only after the visit has begun, so that the difference is the gift alone.
        var before = Gold;
        game.Click("DailyBonus/daily_collect");
        game.Seconds(3);
        return Gold - before;
    }

    void Come(double hours)
    {
        // Only a visit after exactly one hour kills the game instead of closing it.
        game.Restart(kill: hours == 1);
        game.Skip(TimeSpan.FromHours(hours));
        game.Play(new Valdren());
        game.Seconds(4);
    }
}
