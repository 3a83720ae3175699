/*
 * Follows a survivor from being struck down, through the sack and the cage, to being freed or
 * lost, and checks life, messages, pages and the end of the match on the way. Stuff brings the
 * hunter to a victim and begins the stuffing, Imprison carries that through to a cage for the
 * first survivor, and LifeLostIn measures that same survivor. The bots are stopped, so only the
 * test and the rules of the match move things on.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

public sealed class CageTests
{
    [Fact]
    public void A_prisoner_loses_life_except_while_somebody_is_at_the_lock()
    {
        using var night = new Night();
        night.StopBots();
        var (prisoner, friend) = (night.Me, night.Survivors.First(unit => !unit.IsMine));
        var cage = Imprison(night);
        Assert.Equal(PlayerState.Imprisoned, prisoner.Player!.State);
        // A prisoner loses about 1 life per second. The tolerance allows for the steps in which it
        // is taken.
        Assert.Equal(1, LifeLostIn(night, 1), 0.25f);
        var left = Scenes.First<LifeLeft>()!;
        Assert.True(left.Face.IsActive);
        Assert.Equal(prisoner.SettingsContainer!.GetSetting(SettingName.Life).Percent, left.Bar.Value, 0.01f);

        friend.Transform.Position = cage.Exit!.Position;
        night.Game.Frames(2);
        var door = cage.InteractiveProcessor!.Get<InteractiveSimpleBehaviour>();
        Assert.True(friend.StartUse(door));
        night.Game.Seconds(1);
        // With a friend at the lock the loss must be exactly zero, not just smaller.
        Assert.Equal(0, LifeLostIn(night, 1));
        // Interrupted, the freeing begins anew, and life goes on to run out.
        friend.SetAxis(0.2f, 0);
        Assert.Equal(1, LifeLostIn(night, 1), 0.25f);
        // The friend must stand still before he begins again, since even a slight step of 0.2 has
        // just interrupted him.
        friend.SetAxis(0, 0);
        friend.Transform.Position = cage.Exit!.Position;
        night.Game.Frames(2);
        Assert.True(friend.StartUse(door));
        night.Game.Seconds(5);
        Assert.Equal(PlayerState.Injured, prisoner.Player.State);
        Assert.True(cage.Free);
        Assert.True(Vector3.Distance(prisoner.Transform.Position, cage.Transform.Position) > 1.4f);
        Assert.Equal(0, LifeLostIn(night, 1));
    }

    /// <summary>
    /// The price falls with the level, from 33% at level 1 to 20% at level 8. With only 30 life
    /// left at level 1, a warning takes the place of the price.
    /// </summary>
    [Theory]
    [InlineData(1, 100, "takes 33% of your life")]
    [InlineData(8, 100, "takes 20% of your life")]
    [InlineData(1, 30, "won't live through another")]
    public void Whoever_is_freed_reads_what_the_next_cage_costs_him(long level, float life, string price)
    {
        // Levels are counted from 1 in the cases above but from 0 here, so level 8 is passed as 7.
        using var night = new Night(Roster.Wren, level - 1);
        night.StopBots();
        var cage = Imprison(night);
        // Life is set before the release, because the message depends on what the prisoner has
        // left at that moment.
        night.Me.SettingsContainer!.GetSetting(SettingName.Life).Current = life;
        cage.ForceFreeUnit();
        night.Game.Frames(2);
        Assert.Contains(price, Scenes.First<PanelInformer>()!.Label.Text);
    }

    [Fact]
    public void The_hunter_does_not_wait_for_minutes_when_nobody_is_left_to_come_for_a_prisoner()
    {
        using var night = new Night(isHunter: true);
        night.StopBots();
        Imprison(night);
        var (prisoner, one, other) = (night.Survivors[0], night.Survivors[1], night.Survivors[2]);
        // One possible rescuer is still left, so after 12 seconds the match must go on. Only when
        // the other one is gone too may it end early.
        one.SetActive(false);
        night.Game.Seconds(12);
        Assert.Equal((GamePhase.Game, PlayerState.Imprisoned), (night.Manager.Phase, prisoner.CurrentState));
        other.SetActive(false);
        night.Game.Seconds(12);
        Assert.Equal((GamePhase.Result, PlayerState.Dead), (night.Manager.Phase, prisoner.Player!.State));
    }

    [Fact]
    public void What_comes_too_late_for_a_prisoner_does_nothing_to_an_empty_cage()
    {
        using var night = new Night(isHunter: true);
        night.StopBots();
        var cage = Imprison(night);
        // Remembered because a late upgrade could change it. A result that arrives when the cage
        // is already empty has to leave the time as it was.
        var time = cage.InteractiveProcessor!.BaseTime;
        cage.ForceFreeUnit();
        cage.ForceFreeUnit();
        cage.FreeUnit(null);
        cage.UpgradeProcessor!.OnResult!([null, ReferenceType.Abilities.GetRef<ReferenceAbility>(AbilityTable.CageUpgrade), null, 15]);
        cage.InteractiveProcessor.OnCompleteStop!();
        Assert.Equal(time, cage.InteractiveProcessor.BaseTime);
        Assert.True(cage.Free);
    }

    [Fact]
    public void A_prisoner_who_is_freed_does_not_take_the_next_one_from_the_hunters_hands()
    {
        using var night = new Night(isHunter: true);
        night.StopBots();
        var cage = Imprison(night);
        Stuff(night, night.Survivors[1]);
        night.Game.Seconds(1);
        // The first prisoner is freed while the hunter is still busy stuffing the second. That
        // must not break off the stuffing, so the second ends up in a cage.
        cage.FreeUnit(null);
        night.Game.Seconds(5);
        Assert.Equal(PlayerState.Imprisoned, night.Survivors[1].CurrentState);
    }

    [Fact]
    public void Whoever_is_freed_under_the_hunters_eyes_is_struck_again()
    {
        using var night = new Night(isHunter: true);
        night.StopBots();
        var cage = Imprison(night);
        // The hunter waits within reach of the exit. The test gives him no command to strike, so
        // the blow has to come by itself.
        night.Hunter.Transform.Position = cage.Exit!.Position + new Vector3(0.5f, 0, 0.5f);
        night.Game.Seconds(5);
        cage.FreeUnit(null);
        night.Game.Seconds(3);
        Assert.Equal(PlayerState.Knocked, night.Survivors[0].CurrentState);
    }

    [Theory]
    [InlineData(3, Page.GameMode)]
    [InlineData(7, Page.MiniGameCage)]
    public void Nobody_plays_for_his_lock_after_the_match(double secondsInCage, Page page)
    {
        using var night = new Night();
        night.StopBots();
        Stuff(night, night.Me);
        // Stops on the very frame of the imprisonment, so that the seconds in the cage are counted
        // from there. After 3 the lock's game has not opened yet, after 7 it has.
        for (var i = 0; i < 600 && night.Me.CurrentState != PlayerState.Imprisoned; i++)
            night.Game.Frames(1);
        night.Game.Seconds(secondsInCage);
        Assert.Equal(page, BehaviourBase.UI!.CurrentPage);
        StaticType.UI.Reaction(Message.EndGame, [null]);
        // Whether the lock's game was open or still to come, the end of the match has to leave the
        // normal page showing.
        night.Game.Seconds(3.5);
        Assert.Equal((GamePhase.Result, Page.GameMode), (night.Manager.Phase, BehaviourBase.UI.CurrentPage));
    }

    [Fact]
    public void Nobody_is_told_to_run_or_to_work_who_lies_on_the_ground()
    {
        using var night = new Night();
        night.StopBots();
        var generator = Scenes.All<InteractiveSimpleBehaviour>().First(thing => thing.TypePoint == PriorityTable.Generator);
        night.Me.Transform.Position = generator.TransformInterest!.Position;
        night.Game.Frames(2);
        Assert.True(night.Me.StartUse(generator));
        night.Hunter.Transform.Position = night.Me.Transform.Position + new Vector3(0, 0, 1.2f);
        night.Game.Frames(5);
        Assert.Contains(Scenes.All<ItemHintInfo>(), static hint => hint.Object.IsActive);
        // The hint is checked on the first frame on which he lies down, so it may not linger even
        // briefly.
        for (var i = 0; i < 600 && night.Me.CurrentState != PlayerState.Knocked; i++)
            night.Game.Frames(1);
        Assert.DoesNotContain(Scenes.All<ItemHintInfo>(), static hint => hint.Object.IsActive);
    }

    /// <summary>The hunter strikes him down and begins to stuff him into his sack.</summary>
    static void Stuff(Night night, UnitAnimatorController victim)
    {
        // From 1.2 units away the hunter strikes by himself. This returns when the stuffing has
        // only begun, so callers must let time run before they expect a cage.
        night.Hunter.Transform.Position = victim.Transform.Position + new Vector3(0, 0, 1.2f);
        for (var i = 0; i < 600 && victim.CurrentState != PlayerState.Knocked; i++)
            night.Game.Frames(1);
        night.Game.Seconds(1);
        Assert.True(night.Hunter.StartUse(victim.GetBelow<MoveToCage>()!.InteractiveBehaviour));
    }

    /// <summary>
    /// Always takes the first survivor, who is the player when a survivor is played. Six seconds
    /// cover the rest of the stuffing. Afterwards the hunter is moved far off, so that he does not
    /// strike whoever is freed.
    /// </summary>
    static Cage Imprison(Night night)
    {
        var (hunter, victim) = (night.Hunter, night.Survivors[0]);
        Stuff(night, victim);
        night.Game.Seconds(6);
        var cage = Scenes.First<CagesContainer>()!.GetMyCage(victim.GetBelow<SimpleHPSystem>()!);
        hunter.Transform.Position = new(40, 0, 40);
        return cage!;
    }

    /// <summary>
    /// Lets the game run for the given time and returns the loss as a positive number. It reads the
    /// first survivor, so it fits only the victim of Imprison.
    /// </summary>
    static float LifeLostIn(Night night, double seconds)
    {
        var life = night.Survivors[0].SettingsContainer!.GetSetting(SettingName.Life);
        var before = life.Current;
        night.Game.Seconds(seconds);
        return before - life.Current;
    }
}
