/*
 * Checks how heroes are won by chance and bought in the store. The first test clicks without pause
 * and counts what was paid; the second buys a certain hero, chooses him and then loses the choice.
 * Both set up the records directly and do the paying itself through clicks.
 */
namespace Fairground.Valdren.Tests;

public sealed class HeroTests
{
    [Theory, InlineData(Page.Inventory, "List/Random", 250), InlineData(Page.Roulette, "Wheel/wheel_roll", 200)]
    public void Whoever_clicks_on_while_chance_chooses_pays_for_no_other(Page page, string button, int price)
    {
        using var game = new TestGame();
        game.Play(new Valdren());
        game.Seconds(3);
        CommonRecords.Gold.Data!.Set(1000);
        StaticType.UI.Reaction(Message.RequestPage, page);
        game.Seconds(1);
        game.Point(button);
        // 120 clicks at 0.3 seconds last 36 seconds, longer than the choice itself, so clicks that
        // go on after it must not pay either.
        for (var click = 0; click < 120; click++)
        {
            game.Press(Key.MouseLeft);
            game.Seconds(0.3);
        }
        Assert.Equal(1000 - price, CommonRecords.Gold.Data.Value);
        // With the 0.3 seconds before it this makes a rest of 0.8, and now a click counts again.
        // For the page with the price of 250 that leaves 500, for the wheel with 200 it leaves
        // 600.
        game.Seconds(0.5);
        game.Press(Key.MouseLeft);
        game.Seconds(20);
        Assert.Equal(1000 - 2 * price, CommonRecords.Gold.Data.Value);
    }

    [Fact]
    public void Who_was_bought_in_the_store_can_be_chosen_at_once_and_then_stands_at_home()
    {
        using var game = new TestGame();
        game.Play(new Valdren());
        game.Seconds(3);
        Records.Stages.Data!.CurrentStage = 1;
        StaticType.UI.Reaction(Message.Reload);
        game.Seconds(3);
        var hero = Records.Heroes.Data!.Items.OfType<DataUnitValdren>().ElementAt(3);
        StaticType.UI.Reaction(Message.RequestPage, Page.Inventory);
        game.Seconds(1);
        StaticType.UI.Reaction(Message.ItemClick, hero);
        game.Frames(2);
        game.Click("Inventory/Buy");
        game.Seconds(1);
        // The first purchase button only led to the store; this one pays.
        game.Click("Store/Buy");
        game.Seconds(2);
        var card = Scenes.First<ItemUnitInfo>()!;
        // The card must have noticed the purchase without being opened again: neither the button
        // nor the lock is left.
        Assert.Equal((true, false, false), (hero.Bought, card.BuyButton!.Object.Active, card.LockImage!.Active));
        Records.Heroes.Data.Current = hero;
        // No frame passes between the choice and this check, so the figure at home has to change
        // at once.
        Assert.Equal(hero.Reference!.GetSprite(""), Scenes.First<PlayerValdren>()!.PlayerSkin.Picture);
        // A damaged file or a new version may have lost the choice.
        Records.Heroes.Data.Current = null;
        game.Restart();
        game.Play(new Valdren());
        game.Seconds(3);
        // With no choice stored, the game falls back on the squire and doesn't start without a
        // hero.
        Assert.Equal("units.squire", Records.Heroes.Data!.Current!.ReferenceId);
    }
}
