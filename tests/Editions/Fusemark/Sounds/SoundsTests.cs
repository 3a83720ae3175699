/*
 * Plays a minute of the game while its sounds are recorded, and expects the recording to show no
 * faults. Act makes one move at a time from what is on the scene, and the loop leaves a short
 * pause after each. The lessons are completed first, so that no speech stands in the way of the
 * clicks.
 */
using System.Numerics;

namespace Fairground.Fusemark.Tests;

public sealed class SoundsTests : Harbour
{
    [Fact]
    public void A_minute_of_play_tires_nobody()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        foreach (var tutorial in ReferenceType.Tutorials.GetDatas<DataTutorials>()!.Items.Cast<DataTutorial>())
            tutorial.IsCompleted = true;
        Reach(12);
        Slots.IncrementSlots(8);
        CommonRecords.Gold.Data!.Increment(1e9);
        foreach (var level in new[] { 11, 11, 10, 10, 9 })
            Put(level, onTrack: true);
        Test.Seconds(2);
        var heard = Hearing.Of("Fusemark", Test, () =>
        {
            // The end is measured on the game's own clock, which the drags move on as well, so the
            // number of moves isn't fixed.
            for (var end = Time.Now + 60; Time.Now < end;)
            {
                Act();
                Test.Seconds(0.7);
            }
        });
        Assert.Empty(heard.Faults());
    }

    /// <summary>Opens boxes, joins ships that are alike, and buys more.</summary>
    void Act()
    {
        // A card over the harbour would catch the clicks, so this move is spent on going home.
        if (BehaviourBase.UI is { IsAtHome: false })
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.Base);
            return;
        }
        var ships = Scenes.All<ItemUnitFusemark>()
            .Where(static ship => ship.DataSlot is { DataUnit.Level: > 0, State: not UnitState.Busy })
            .ToList();
        // Ships still in boxes can't be joined, so only Normal ones are grouped. Pairs from level
        // 11 upwards are left alone, and joining therefore yields level 11 at most.
        var alike = ships.Where(static ship => ship.DataSlot!.State == UnitState.Normal)
            .GroupBy(static ship => ship.DataSlot!.DataUnit!.Level)
            .FirstOrDefault(static same => same.Key < 11 && same.Count() > 1)?.ToList();
        // Boxes come first, then merges, and buying is left for when neither is possible, so slots
        // are freed before they are filled.
        if (ships.Find(static ship => ship.DataSlot!.State == UnitState.Hidden) is { } box)
            Test.Click(PlaceOf(box));
        else if (alike is [var one, var other, ..])
            Test.Drag(PlaceOf(one), PlaceOf(other), frames: 30);
        else
            Test.Click(PlaceOf(Scenes.First<ButtonFastBuyUnitFusemark>()!));
    }

    static Vector2 PlaceOf(Component thing) => Canvas.ToWindow(thing.Object.Rect!, thing.Object.Rect!.Local.Center);
}
