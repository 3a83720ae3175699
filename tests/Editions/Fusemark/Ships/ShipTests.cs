/*
 * Checks what ships cost, which of them come in boxes and how a merge runs, from the slot data up
 * to what is drawn. The price and box tests act on slots and gold directly, while the merge tests
 * agree to the privacy policy and then drag one ship onto another. ItemOf finds the drawn ship of
 * a slot, and PlaceOf and SheetOf build on it, so they need a ship that is already on the scene.
 */
using System.Numerics;

namespace Fairground.Fusemark.Tests;

public sealed class ShipTests : Harbour
{
    [Fact]
    public void Each_ship_that_is_bought_makes_the_next_one_dearer()
    {
        Reach(1);
        Assert.True(Ship(1).Buy(Payer, Slot(0), fastBuy: false));
        Assert.Equal((UnitState.Hidden, UnitBoxType.Shop, 150), (Slot(0).State, Slot(0).BoxType, Gold));
        // The fast way skips the box and costs 105, as 150 falls to 45. That is too little for a
        // third ship, so the next call must answer false and leave its slot empty.
        Assert.True(Ship(1).Buy(Payer, Slot(1), fastBuy: true));
        Assert.Equal((UnitState.Normal, 2, 45), (Slot(1).State, Ship(1).BuyNumber, Gold));
        Assert.False(Ship(1).Buy(Payer, Slot(2), fastBuy: true));
        Assert.Equal([1, 1, 0, 0], Levels);
    }

    [Theory]
    [InlineData(4, 1, "price")]
    [InlineData(4, 2, "priceAds")]
    [InlineData(4, 3, "priceInGems")]
    [InlineData(12, 8, "price")]
    [InlineData(50, 43, "price")]
    [InlineData(50, 44, "priceAds")]
    [InlineData(50, 45, "priceInGems")]
    public void What_is_asked_for_a_ship_goes_by_the_best_one(int best, int level, string price)
    {
        Reach(best);
        Assert.Equal($"{Ship(level).ReferenceId}.{price}", Ship(level).Reference!.GetPrice(Payer).Id);
    }

    [Fact]
    public void Boxes_have_ships_that_suit_the_best_one()
    {
        Reach(9);
        Slots.IncrementSlots(11);
        Records.Tutorial.Data!.IsCompleted = true;
        Test.Seconds(20);
        Assert.Equal(1, Levels.Count(level => level > 0));
        var boxes = StaticType.CaseGenerator.Instance<CaseGenerator>()!;
        for (var box = 0; box < 20; box++)
            boxes.AddToQueue(1);
        Test.Seconds(12);
        // Twenty boxes were queued for fifteen slots, so at least five still wait. One of them
        // fills the slot that is emptied below.
        Assert.Equal(15, Slots.All.Count(slot => slot.State == UnitState.Hidden && !slot.IsFree));
        Assert.All(Levels, level => Assert.InRange(level, 4, 6));
        Slot(3).SetUnit("", UnitAction.Removed);
        Test.Seconds(1);
        Assert.Equal(UnitBoxType.Gold, Slot(3).BoxType);
    }

    [Fact]
    public void The_last_slot_is_kept_for_a_ship_that_an_advertisement_pays_for()
    {
        Reach(4);
        for (var slot = 0; slot < 3; slot++)
            Put(1);
        StaticType.CaseGenerator.Instance<CaseGenerator>()!.AddToQueue(1);
        // With 4 as the best, ship 2 is paid for by an advertisement, so Buy answers true before
        // the ship is there. The queued box must not take the slot in the meantime.
        Assert.True(Ship(2).Buy(Payer, Slot(3), fastBuy: true));
        Test.Seconds(60);
        Test.Click("Advertisement/Go on");
        Test.Seconds(1);
        Assert.Equal([1, 1, 1, 2], Levels);
    }

    [Fact]
    public void Closing_the_game_in_the_middle_of_a_merge_costs_no_ship()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        var (first, second) = (Put(3), Put(3));
        Test.Seconds(1);
        Test.Drag(PlaceOf(first), PlaceOf(second), frames: 20);
        Test.Frames(3);
        // Leaving proves something only while the merge still runs, hence the few frames after the
        // drop.
        Assert.Contains(Scenes.All<ItemUnitFusemark>(), item => item.IsMerging);
        Leave(1);
        Assert.Equal([0, 4, 0, 0], Levels);
    }

    [Fact]
    public void A_new_ship_is_seen_before_a_card_tells_of_it()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        Reach(3);
        var (first, second) = (Put(3), Put(3));
        Test.Seconds(1);
        Test.Drag(PlaceOf(first), PlaceOf(second), frames: 20);
        Test.Seconds(0.6);
        Assert.Equal((4, Page.Base), (Levels[1], BehaviourBase.UI!.CurrentPage));
        Assert.Equal(FieldOrder.Merging, SheetOf(second).Order);
        Test.Seconds(1);
        Assert.Equal(Page.NewResearch, BehaviourBase.UI.CurrentPage);
        Assert.Null(SheetOf(second).Order);
    }

    static Vector2 PlaceOf(DataSlot slot)
    {
        var item = ItemOf(slot).Object.Rect!;
        return Canvas.ToWindow(item, item.Local.Center);
    }

    static Canvas SheetOf(DataSlot slot) => ItemOf(slot).Sheet!;

    static ItemUnitFusemark ItemOf(DataSlot slot) => Scenes.All<ItemUnitFusemark>().Find(item => item.DataSlot == slot)!;
}
