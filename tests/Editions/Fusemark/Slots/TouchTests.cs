/*
 * Checks that a press which slides a little still counts as a click, both on a box and on the slot
 * of a flying ship. Each drag ends 20 to the right of the slot's centre, and both slots must end
 * up Normal.
 */
using System.Numerics;

namespace Fairground.Fusemark.Tests;

public sealed class TouchTests : Harbour
{
    [Fact]
    public void A_finger_that_slips_opens_a_box_and_calls_a_ship_home_all_the_same()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        Slot(0).SetUnit(Ship(1).ReferenceId, UnitAction.Generated);
        Slot(1).SetUnit(Ship(1).ReferenceId, UnitAction.BoughtFast);
        Slot(1).SetState(UnitState.Busy);
        Test.Seconds(2);
        foreach (var slot in (DataSlot[])[Slot(0), Slot(1)])
        {
            var cell = Scenes.First<PanelSlots>()!.Find(slot)!.Rect;
            var place = Canvas.ToWindow(cell, cell.Local.Center);
            Test.Drag(place, place + new Vector2(20, 0));
            Assert.Equal(UnitState.Normal, slot.State);
        }
    }
}
