/*
 * Tests one door of the barn against survivors, who push it open, and hunters, who must break it.
 * People start north of it, at a greater Z, and walk south, so comparing Z with the doorway tells
 * whether they got through. Leaf finds the door's first leaf, whose angle shows it open or shut
 * and whose active flag shows it whole or broken.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

public sealed class DoorTests
{
    /// <summary>In the middle of the barn's northern wall: people come from the north or the south.</summary>
    static readonly Vector3 doorway = FarmPlan.MiddleOf(49, 28);

    [Fact]
    public void Survivors_slip_through_a_door_that_the_hunter_has_to_smash()
    {
        using var night = new Night();
        night.StopBots();
        var (leaf, hunter) = (Leaf(), night.Hunter);
        hunter.DamageSystem!.WoodCutter = false;
        var rest = leaf.Transform.LocalEulerAngles.Y;
        night.Me.Transform.Position = doorway + new Vector3(0, 0, 4);
        night.Game.Hold(Key.S);
        night.Game.Seconds(1.2);
        // The remainder brings the difference into -180 to 180 degrees, so a turn across zero does
        // not look huge: from 350 to 60 is -290, which becomes 70.
        Assert.InRange(MathF.Abs(MathF.IEEERemainder(leaf.Transform.LocalEulerAngles.Y - rest, 360)), 60, 90);
        night.Game.Seconds(1.2);
        night.Game.Release(Key.S);
        Assert.True(night.Me.Transform.Position.Z < doorway.Z - 3);
        night.Game.Seconds(2);
        Assert.Equal(rest, leaf.Transform.LocalEulerAngles.Y, 1.5f);

        hunter.Transform.Position = doorway + new Vector3(0, 0, 2);
        // Walking against the closed door for two seconds must leave the hunter on the northern
        // side.
        hunter.SetAxis(0, -1);
        night.Game.Seconds(2);
        Assert.True(hunter.Transform.Position.Z > doorway.Z);
        Assert.True(hunter.StartUse(leaf.Parent!.GetBelow<InteractiveSimpleBehaviour>()));
        // Smashing takes time: the leaf still stands after 2 seconds and is down after 3.5. Then
        // the same walk takes him through.
        night.Game.Seconds(2);
        Assert.True(leaf.IsActive);
        night.Game.Seconds(1.5);
        Assert.False(leaf.IsActive);
        hunter.SetAxis(0, -1);
        night.Game.Seconds(1);
        Assert.True(hunter.Transform.Position.Z < doorway.Z);
    }

    [Fact]
    public void A_door_shuts_also_behind_somebody_who_vanishes_in_it()
    {
        using var night = new Night();
        night.StopBots();
        var leaf = Leaf();
        var rest = leaf.Transform.LocalEulerAngles.Y;
        foreach (var unit in night.Survivors)
            unit.Transform.Position = doorway;
        night.Game.Seconds(2);
        // The third value is a tolerance, so the leaf must be more than 45 degrees from its
        // resting angle.
        Assert.NotEqual(rest, leaf.Transform.LocalEulerAngles.Y, 45f);
        // Three ways to be gone without walking out: moved away, switched off and destroyed. The
        // door must notice each, or it would stay open.
        night.Survivors[0].Transform.Position = new(40, 0, 40);
        night.Survivors[1].SetActive(false);
        night.Survivors[2].Object.Destroy();
        night.Game.Seconds(2);
        Assert.Equal(rest, leaf.Transform.LocalEulerAngles.Y, 1.5f);
    }

    [Fact]
    public void Only_a_whole_door_stops_whoever_rams_it()
    {
        using var night = new Night(Roster.Butcher, level: 9);
        night.StopBots();
        var leaf = Leaf();
        night.Game.Hold(Key.S);
        night.Me.Transform.Position = doorway + new Vector3(0, 0, 3);
        // Ends as soon as the leaf breaks, or after 1.2 seconds of game time if it holds.
        for (var end = Time.Now + 1.2; leaf.IsActive && Time.Now < end;)
            night.Game.Frames(1);
        Assert.False(leaf.IsActive);
        Assert.Contains("crack", Hearing.Now);
        night.Game.Seconds(0.5);
        // The key is still held, yet breaking the door has stopped his run on the northern side.
        // The second run, from the same place, meets no leaf and must carry him through.
        Assert.True(night.Me.Transform.Position.Z > doorway.Z);
        night.Game.Seconds(2);
        night.Me.Transform.Position = doorway + new Vector3(0, 0, 3);
        night.Game.Seconds(1.2);
        Assert.True(night.Me.Transform.Position.Z < doorway.Z - 1);
    }

    [Fact]
    public void A_bot_rams_no_door_that_he_only_sees()
    {
        using var night = new Night(Roster.Butcher, level: 9);
        // Six units off, the door is in sight but not in reach, so after half a second it must
        // still be whole.
        night.Me.Transform.Position = doorway + new Vector3(0, 0, 6);
        night.PlayByItself();
        night.Game.Seconds(0.5);
        Assert.True(Leaf().IsActive);
    }

    /// <summary>
    /// Searches the scene anew at each call. Single throws unless exactly one door stands within
    /// 0.1 of the doorway, so a changed farm plan shows up here first.
    /// </summary>
    static SceneObject Leaf() =>
        Scenes.All<DoorInitializer>().Single(door => Vector3.Distance(door.Transform.Position, doorway) < 0.1f).Doors[0];
}
