/*
 * Checks the rules of the slots: merging, swapping, earning by the clock, absence, and what
 * happens to ships when slots or ways are taken back. Most tests change the slot data directly,
 * and Levels then shows one level per slot, with 0 for an empty one. Wait moves the clock, while
 * Leave closes the game and opens it again, so whatever is checked after Leave has also been saved
 * and loaded.
 */
namespace Fairground.Fusemark.Tests;

public sealed class SlotTests : Harbour
{
    [Fact]
    public void Two_equal_ships_become_the_next_and_all_others_change_places()
    {
        var (first, second, other) = (Put(3), Put(3), Put(5));
        Assert.Null(first.MergesInto(first));
        Assert.Null(first.MergesInto(other));
        // A DataSlot is a place and not a ship: after the swap, first holds the 5 and other holds
        // a 3.
        first.SwapWith(other);
        Assert.Equal([5, 3, 3, 0], Levels);
        other.MoveTo(Slot(3));
        Assert.Equal([5, 3, 0, 3], Levels);

        var merges = 0;
        ReferenceType.Units.GetDatas<DataUnitsMerge>()!.OnMerge.Add(() => merges++);
        // MergesInto only answers which ship would result. The caller has to empty the source slot
        // and then call Merge on the target.
        var next = Slot(3).MergesInto(second)!;
        Slot(3).SetUnit("", UnitAction.Removed);
        second.Merge(next, Payer);
        Assert.Equal([5, 4, 0, 0], Levels);
        Assert.Equal((1, 1, 4), (merges, Ship(4).OwnNumber, CommonRecords.Experience.Data!.Value));
        // Level 50 is the top, so two of them have nothing to become.
        Assert.Null(Put(50).MergesInto(Put(50)));
    }

    [Fact]
    public void Ships_on_the_track_earn_by_the_clock_and_never_less_than_nothing()
    {
        var slot = Put(10, onTrack: true);
        Wait(10);
        var gold = Gold;
        // Level 10 earns 3489 a second, so ten seconds doubled make 69,780. Earning also pays out:
        // the gold grows by the same sum.
        Assert.Equal(2 * 10 * 3489, slot.Earning(2), 200.0);
        Assert.Equal(2 * 10 * 3489, Gold - gold, 200.0);
        // When the clock goes back a day the answer is 0 and not a debt, and the count starts
        // afresh from the new time, so one second later one second is paid.
        Wait(-86400);
        Assert.Equal(0, slot.Earning(1));
        Wait(1);
        Assert.Equal(3489, slot.Earning(1), 100.0);
        // The machine slept: that is worth as much as if the game had been closed. Who taps as it wakes up makes no more of it.
        CommonRecords.Premium.Data!.Increment(1_000_000);
        Assert.True(Records.OfflineEarning.Data!.Buy(Payer));
        Wait(30 * 86400);
        // A gap of thirty days is cut to 7200 s and raised by the 10% of the bonus just bought:
        // 1.1 * 7200 * 3489 = 27,632,880. The factor 4 for tapping is left out.
        Assert.Equal(1.1 * 7200 * 3489, slot.Earning(4), 1000.0);
        Put(1, onTrack: true);
        Assert.False(Slots.HasFreeWay);
        Assert.Equal(3489 + 4, Slots.EarningInSecond, 0.1);
    }

    [Fact]
    public void An_absence_is_paid_for_two_hours_at_most_and_only_once()
    {
        Put(10, onTrack: true);
        Put(12);
        Leave(3 * 3600);
        Assert.Equal(7200 * 3489.0, Slots.GetOfflineEarningValue(), 14000.0);
        Assert.False(Slots.GetOfflineEarning(Payer, OfflineEarningGettingType.Gems));
        var waiting = Slots.OfflineEarned;
        CommonRecords.Gems.Data!.Increment(12);
        // Gems triple what waits. The usual way afterwards still answers true but adds nothing,
        // because the sum has been taken.
        Assert.True(Slots.GetOfflineEarning(Payer, OfflineEarningGettingType.Gems));
        Assert.Equal(250 + 3 * waiting, Gold, 1.0);
        Assert.True(Slots.GetOfflineEarning(Payer, OfflineEarningGettingType.Usual));
        Assert.Equal(250 + 3 * waiting, Gold, 1.0);
    }

    [Fact]
    public void What_a_ship_has_brought_is_not_paid_again_after_a_start()
    {
        Put(10, onTrack: true);
        Test.Seconds(12);
        Wait(3600);
        // Earning pays the hour here. If the time of that payment weren't saved, the next start
        // would pay some 12.5 million again instead of a few seconds' worth.
        Assert.True(Slot(0).Earning(1) > 3600 * 3000);
        Leave(0);
        Assert.InRange(Slot(0).Earning(1), 0, 20 * 3489);
    }

    [Fact]
    public void A_damaged_file_brings_no_more_room_than_there_is()
    {
        while (Slots.Items.Count < 100)
            Slots.Add(Records.AnySlot.Id);
        var saved = Slots.Serialize();
        saved["spawns"] = (long)int.MaxValue;
        while (Slots.Items.Count > 0)
            Slots.Remove();
        Slots.Load(saved);
        // Loading cuts both numbers to their limits, 15 slots and 10 ways.
        Assert.Equal((15, 10), (Slots.Items.Count, Slots.Spawns));
    }

    [Fact]
    public void A_ship_whose_place_is_taken_back_flies_on_only_once()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        Slots.IncrementSlots(1);
        for (var level = 2; Slots.GetFree() is not null; level++)
            Put(level);
        Slot(0).SetState(UnitState.Busy);
        Slot(4).SetState(UnitState.Busy);
        Test.Seconds(1);
        Slots.IncrementSlots(-1);
        Test.Seconds(1);
        Assert.Equal([Slot(0)], Scenes.All<ItemUnitSpawnFusemark>().Select(static ship => ship.DataSlot));
    }

    [Fact]
    public void A_helicopter_whose_place_is_taken_back_is_not_the_last_one()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        Slots.IncrementSlots(1);
        Records.RandomBonuses.Data!.SetActive(true);
        Slot(2).SetUnit(Records.Helicopter.Id, UnitAction.Generated);
        for (var level = 2; Slots.GetFree() is not null; level++)
            Put(level);
        Test.Seconds(5);
        Slots.IncrementSlots(-1);
        Test.Seconds(1);
        // The slots held 2, 3, the helicopter, 4 and 5. The ship of the lost last slot takes the
        // helicopter's place, and with the helicopter its gift ends.
        Assert.Equal([2, 3, 5, 4], Levels);
        Assert.False(Records.RandomBonuses.Data.IsActive);
    }

    [Fact]
    public void Places_that_are_taken_back_cost_no_ship_while_there_is_room()
    {
        Slots.IncrementSlots(1);
        foreach (var level in (int[])[2, 3, 4, 5])
            Put(level);
        var last = Put(6, onTrack: true);
        Slot(1).SetUnit("", UnitAction.Removed);
        Slots.IncrementSlots(-1);
        Assert.Equal([2, 6, 4, 5], Levels);
        Assert.Equal(UnitState.Busy, Slot(1).State);

        Slots.IncrementSlots(99);
        Assert.Equal(15, Slots.Items.Count);
        Slots.IncrementSlots(-11);
        Slots.IncrementSlots(-1);
        // With no slot free the 5 from the lost place pushes out the weakest ship, the 2 in the
        // first slot.
        Assert.Equal([5, 6, 4], Levels);

        Slots.IncrementSpawns(99);
        Assert.Equal(10, Slots.Spawns);
        Slot(0).SetState(UnitState.Busy);
        Slots.IncrementSpawns(-9);
        // Only one way is left for two flying ships: the one in the earlier slot keeps it and the
        // other lands, though its level is higher.
        Assert.Equal([UnitState.Busy, UnitState.Normal, UnitState.Normal], Slots.All.Select(slot => slot.State));
        Leave(0);
        Assert.Equal(1, Slots.Spawns);
    }
}
