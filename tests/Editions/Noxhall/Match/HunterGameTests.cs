/*
 * Plays the hunter's small games through their windows and checks what each leaves behind in the
 * match: longer locks, lost life or a faster run. Imprison strikes the first survivor down, puts
 * him into the sack and plays the game on the way to the cage; the tests of the locks go on from
 * there. Open waits for a window to come up, and Leave ends a game by staying or by walking away.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

/// <summary>The small games of a hunter who has learned them all, in a night: each is played to its ends, and left half-way.</summary>
public sealed class HunterGameTests
{
    /// <summary>
    /// Leave treats Left alone differently, and OneSlip adds one wrong press. AllRight and TimeUp
    /// differ just in the number of hits before the wait.
    /// </summary>
    public enum End
    {
        AllRight, OneSlip, TimeUp, Left,
    }

    /// <summary>
    /// Each right bolt is worth 0.3 seconds: 15 give 4.5, 3 give 0.9 and 2 give 0.6. A slip or the
    /// end of the time keeps what was won; leaving forfeits it.
    /// </summary>
    [Theory]
    [InlineData(End.AllRight, 15, 4.5f)]
    [InlineData(End.OneSlip, 3, 0.9f)]
    [InlineData(End.TimeUp, 2, 0.6f)]
    [InlineData(End.Left, 4, 0)]
    public void Locks_cost_whoever_frees_the_prisoner_time_unless_he_leaves_them_half_way(End end, int hits, float seconds)
    {
        using var night = new Night(Roster.Butcher, level: 9);
        night.StopBots();
        // No hits, as the prisoner is needed here just to have a cage in use.
        Imprison(night, End.TimeUp, 0);
        var cage = Scenes.First<CagesContainer>()!.GetMyCage(night.Survivors[0].GetBelow<SimpleHPSystem>()!)!;
        // The time is read before the game, as the locks add to this very value.
        var (time, locks) = (cage.InteractiveProcessor!.BaseTime, cage.UpgradeProcessor!);
        night.Me.Transform.Position = cage.Exit!.Position;
        night.Game.Seconds(0.5);
        night.Game.Press(Key.E);
        var window = Open<WindowMiniGameCageUpgrade>(night);
        for (var i = 0; i < hits; i++)
            Press(night, IsForRight(window, i));
        // The next bolt in turn, with the key for the other side.
        if (end == End.OneSlip)
            Press(night, !IsForRight(window, hits));
        Leave(night, end);
        Assert.Equal(time + seconds, cage.InteractiveProcessor.BaseTime, 0.01f);
        Assert.Equal(end == End.Left, locks.Available);
        Assert.Equal(Page.GameMode, BehaviourBase.UI!.CurrentPage);
        // The left sign is faded when the bolt wants the right key.
        static bool IsForRight(WindowMiniGameCageUpgrade window, int bolt) =>
            window.ItemsRoot.Object.Children[bolt].Child("Left")!.Get<CanvasGroup>()!.Alpha < 0.5f;
        static void Press(Night night, bool right)
        {
            night.Game.Press(right ? Key.E : Key.Q);
            night.Game.Seconds(0.1);
        }
    }

    [Fact]
    public void Nobody_goes_on_locking_a_cage_that_has_been_opened()
    {
        using var night = new Night(Roster.Butcher, level: 9);
        night.StopBots();
        Imprison(night, End.TimeUp, 0);
        var cage = Scenes.First<CagesContainer>()!.GetMyCage(night.Survivors[0].GetBelow<SimpleHPSystem>()!)!;
        night.Me.Transform.Position = cage.Exit!.Position;
        night.Game.Seconds(0.5);
        night.Game.Press(Key.E);
        Open<WindowMiniGameCageUpgrade>(night);
        // Opens the cage under his hands while the window is still up.
        cage.FreeUnit(null);
        night.Game.Seconds(1);
        Assert.Null(night.Me.GetBelow<InteractiveActor>()!.CurrentInteractive);
        Assert.Equal(Page.GameMode, BehaviourBase.UI!.CurrentPage);
    }

    /// <summary>
    /// Each blow takes 0.03 of his life: 4 make 0.12 and 2 make 0.06. When he is dropped, the three
    /// blows cost him nothing.
    /// </summary>
    [Theory]
    [InlineData(End.TimeUp, 4, 0.12f)]
    [InlineData(End.OneSlip, 2, 0.06f)]
    [InlineData(End.Left, 3, 0)]
    public void Blows_on_the_way_to_the_cage_take_a_part_of_his_life_unless_he_is_dropped(End end, int hits, float part)
    {
        using var night = new Night(Roster.Butcher, level: 9);
        night.StopBots();
        var victim = Imprison(night, end, hits);
        Assert.Equal(end == End.Left ? PlayerState.Knocked : PlayerState.Imprisoned, victim.CurrentState);
        Assert.Equal(1 - part, victim.SettingsContainer!.GetSetting(SettingName.Life).Percent, 0.03f);
    }

    [Theory, InlineData(true, 1.15f), InlineData(false, 1)]
    public void Who_looks_at_once_where_somebody_has_cried_runs_faster(bool looks, float factor)
    {
        using var night = new Night(Roster.Scarecrow, level: 9);
        night.StopBots();
        var (me, cry) = (night.Me, night.Survivors[0].GetBelow<SimpleFear>()!);
        me.Transform.Position = FarmPlan.MiddleOf(19, 10);
        night.Survivors[0].Transform.Position = FarmPlan.MiddleOf(19, 16);
        night.Game.Seconds(0.5);
        cry.InvokeOnAlert();
        night.Game.Seconds(0.3);
        // Exactly one mark may be showing, the one of this cry; Single fails otherwise.
        Scenes.All<ItemAlert>().Single(static mark => mark.Alpha.Alpha > 0).Button.Click();
        var window = Open<WindowMiniGamePursuit>(night);
        if (looks)
            window.Button.Click();
        else
            night.Game.Seconds(2.5);
        night.Game.Frames(5);
        var from = me.Transform.Position;
        night.Game.Hold(Key.W);
        night.Game.Seconds(1);
        // One second's way divided by the speed gives the factor: at a speed of 4 it would be 4.6
        // / 4 = 1.15. Current therefore has to leave the bonus out.
        Assert.Equal(factor, Vector3.Distance(from, me.Transform.Position) / me.SpeedClamper!.Current, 0.04f);
    }

    /// <summary>Strikes the first survivor down, and plays the game that comes with the sack.</summary>
    static UnitAnimatorController Imprison(Night night, End end, int hits)
    {
        var victim = night.Survivors[0];
        // The first strike leaves him injured and the second knocked, as he must be for the sack.
        night.Strike(victim);
        night.Strike(victim);
        night.Me.Transform.Position = victim.Transform.Position + new Vector3(0, 0, 1.2f);
        night.Game.Seconds(0.5);
        night.Game.Press(Key.E);
        var window = Open<WindowMiniGameCageDamage>(night);
        var signs = window.ItemsRoot.GetAllBelow<ItemMiniGameCageDamage>();
        for (var i = 0; i < hits; i++)
        {
            signs[0].Button.Click();
            night.Game.Seconds(0.2);
        }
        if (end == End.OneSlip)
            signs[1].Button.Click();
        Leave(night, end);
        return victim;
    }

    /// <summary>Stays until his hands are free, or walks away.</summary>
    static void Leave(Night night, End end)
    {
        if (end == End.Left)
            night.Game.Press(Key.W);
        // The limit of 600 frames keeps a game that never ends from hanging the test.
        for (var i = 0; i < 600 && night.Me.GetBelow<InteractiveActor>()!.CurrentInteractive is not null; i++)
            night.Game.Frames(1);
        night.Game.Seconds(1);
    }

    static T Open<T>(Night night) where T : Window
    {
        // Gives up after 180 frames; the result is then null, and a caller that uses it fails.
        for (var i = 0; i < 180 && Scenes.First<T>() is null; i++)
            night.Game.Frames(1);
        night.Game.Frames(3);
        return Scenes.First<T>()!;
    }
}
