/*
 * Starts a night with its bots stopped, puts the player at a generator, switch, pump or cage, and
 * checks what the small game there does to the work's progress, the player's state and the page on
 * view. Use and Imprison bring him into the work or the cage, WaitFor lets frames pass until the
 * game's page comes up, and Play then wins it, loses it or walks off. The page is read from the
 * static BehaviourBase.UI, so each test makes its Night first.
 */
namespace Fairground.Noxhall.Tests;

/// <summary>The small games of survivors, in a night: what comes of winning, of losing, and of walking away.</summary>
public sealed class SurvivorGameTests
{
    /// <summary>
    /// Lost means that nobody answers until the game is over. In the test of the lock, Left stands
    /// for a friend's help instead of walking away.
    /// </summary>
    public enum End
    {
        Won, Lost, Left,
    }

    /// <summary>
    /// The change is a share of the whole work: 0.05 is a twentieth forward, and -1 throws back all
    /// that was done.
    /// </summary>
    [Theory]
    [InlineData(PriorityTable.Generator, End.Won, 0.05f)]
    [InlineData(PriorityTable.Generator, End.Lost, -0.08f)]
    [InlineData(PriorityTable.Generator, End.Left, 0)]
    [InlineData(PriorityTable.Switch, End.Won, 0.3f)]
    [InlineData(PriorityTable.Switch, End.Lost, -1)]
    [InlineData(PriorityTable.Switch, End.Left, 0)]
    public void A_game_throws_the_work_forward_or_back_and_whoever_leaves_it_keeps_what_he_has(string kind, End end, float change)
    {
        using var night = new Night();
        night.StopBots();
        var thing = Scenes.All<InteractiveSimpleBehaviour>().First(thing => thing.TypePoint == kind);
        var work = thing.Get<InteractiveSimpleProcessorHold>()!;
        work.Available = true;
        work.ForceTimer(0.4f);
        night.Me.Transform.Position = thing.TransformInterest!.Position;
        night.Game.Seconds(0.3);
        night.Game.Press(Key.E);
        // Either game may come up over this work, so both pages are accepted.
        WaitFor(night, static () => BehaviourBase.UI!.CurrentPage is Page.MiniGameInspiration or Page.MiniGameNumbers);
        // Measured only once the game is on view, so that the work done while waiting for it
        // doesn't count as its effect.
        var before = Done();
        Play(night, end);
        // A loss can't take more than had been done, hence the floor at -before. With 0.03 done, a
        // lost generator game is expected to cost 0.03 and not 0.08. The range reaches 0.3 upwards
        // for the work of the meantime, but only 0.01 downwards.
        var passed = Done() - before;
        // Meanwhile the work went on.
        Assert.InRange(passed, Math.Max(change, -before) - 0.01f, Math.Max(change, -before) + 0.3f);
        Assert.Equal(Page.GameMode, BehaviourBase.UI!.CurrentPage);
        // After a win or a loss he is still at the work; only walking away lets go of it.
        Assert.Equal(end == End.Left, night.Me.GetBelow<InteractiveActor>()!.CurrentInteractive is null);
        // CurrentTime runs down from BaseTime, so with 6 of 10 left this gives 0.4.
        float Done() => 1 - work.CurrentTime / work.BaseTime;
    }

    /// <summary>
    /// The key is pressed while S is still held. If he stops 0.2 seconds later, the press still
    /// counts and the work begins within the next 0.7; after a whole second of running it has
    /// lapsed.
    /// </summary>
    [Theory]
    [InlineData(0.2, true)]
    [InlineData(1, false)]
    public void Who_presses_the_key_while_he_still_runs_begins_when_he_stands_unless_he_runs_on(double runsOn, bool begins)
    {
        using var night = new Night();
        night.StopBots();
        var thing = Scenes.All<InteractiveSimpleBehaviour>().First(static thing => thing.TypePoint == PriorityTable.Generator);
        night.Me.Transform.Position = thing.TransformInterest!.Position;
        night.Game.Seconds(0.3);
        night.Game.Hold(Key.S);
        night.Game.Press(Key.E);
        night.Game.Seconds(runsOn);
        night.Game.Release(Key.S);
        night.Game.Seconds(0.7);
        Assert.Equal(begins, thing.IsBeingUsed(night.Me.GetBelow<InteractiveActor>()));
    }

    /// <summary>
    /// For ten seconds the menu must stay on top with no game pushing it aside. Then a game is
    /// interrupted twice, which also shows that another one comes after a loss.
    /// </summary>
    [Fact]
    public void A_game_waits_for_the_menu_and_is_lost_when_the_menu_is_opened_over_it()
    {
        using var night = new Night();
        night.StopBots();
        var work = Use(night, static thing => thing.TypePoint == PriorityTable.Generator);
        night.Game.Click("Menu");
        night.Game.Seconds(10);
        Assert.Equal(Page.ExitMenu, BehaviourBase.UI!.CurrentPage);
        night.Game.Click("Stay");
        for (var round = 0; round < 2; round++)
        {
            WaitFor(night, static () => BehaviourBase.UI!.CurrentPage == Page.MiniGameInspiration);
            night.Game.Seconds(0.5);
            var left = work.CurrentTime;
            night.Game.Click("Menu");
            night.Game.Seconds(0.5);
            // CurrentTime counts what is left to do, so a higher value means a setback, and one
            // larger than the work done in that half second.
            Assert.True(work.CurrentTime > left);
            night.Game.Click("Stay");
        }
    }

    /// <summary>
    /// Eight seconds in the menu must not bring up the game of the lock. Later the cage is opened
    /// while the menu lies over the running game: his state changes, but the menu stays where it
    /// is.
    /// </summary>
    [Fact]
    public void A_prisoner_can_read_the_menu_before_he_plays_for_his_lock_and_while_he_is_freed()
    {
        using var night = new Night();
        night.StopBots();
        var cage = Imprison(night);
        night.Game.Click("Menu");
        night.Game.Seconds(8);
        Assert.Equal(Page.ExitMenu, BehaviourBase.UI!.CurrentPage);
        night.Game.Click("Stay");
        WaitFor(night, static () => BehaviourBase.UI!.CurrentPage == Page.MiniGameCage);
        night.Game.Seconds(0.5);
        night.Game.Click("Menu");
        night.Game.Seconds(0.5);
        cage.FreeUnit(null);
        night.Game.Seconds(0.5);
        Assert.Equal((PlayerState.Injured, Page.ExitMenu), (night.Me.CurrentState, BehaviourBase.UI!.CurrentPage));
    }

    /// <summary>
    /// The first press of Escape puts the menu over the lock, the second takes it away and ends on
    /// the page of the match. The half seconds let each change of page settle before the next
    /// press.
    /// </summary>
    [Fact]
    public void The_back_key_asks_over_the_lock_too_and_leads_back_to_the_cage()
    {
        using var night = new Night();
        night.StopBots();
        Imprison(night);
        WaitFor(night, static () => BehaviourBase.UI!.CurrentPage == Page.MiniGameCage);
        foreach (var page in new[] { Page.ExitMenu, Page.GameMode })
        {
            night.Game.Seconds(0.5);
            night.Game.Press(Key.Escape);
            night.Game.Seconds(0.5);
            Assert.Equal(page, BehaviourBase.UI!.CurrentPage);
        }
    }

    [Fact]
    public void Whoever_comes_back_from_the_menu_can_go_on_pumping()
    {
        using var night = new Night();
        night.StopBots();
        // The first time the pump is started directly through Use; after the menu he has to get
        // back to it with the key.
        Use(night, static thing => thing.Name == "Pump");
        WaitFor(night, static () => BehaviourBase.UI!.CurrentPage == Page.MiniGameBoat);
        night.Game.Seconds(0.5);
        night.Game.Click("Menu");
        night.Game.Seconds(0.5);
        night.Game.Click("Stay");
        night.Game.Seconds(0.5);
        night.Game.Press(Key.E);
        WaitFor(night, static () => BehaviourBase.UI!.CurrentPage == Page.MiniGameBoat);
    }

    /// <summary>
    /// Losing leaves him imprisoned, while a picked lock and a friend both bring him out injured.
    /// In the friend's case nobody plays, yet the game's page must go too.
    /// </summary>
    [Theory]
    [InlineData(End.Won, PlayerState.Injured)]
    [InlineData(End.Lost, PlayerState.Imprisoned)]
    [InlineData(End.Left, PlayerState.Injured)]
    public void The_lock_opens_to_whoever_picks_it_and_a_friend_who_comes_first_ends_the_game(End end, PlayerState state)
    {
        using var night = new Night();
        night.StopBots();
        var cage = Imprison(night);
        WaitFor(night, static () => BehaviourBase.UI!.CurrentPage == Page.MiniGameCage);
        if (end == End.Left)
            cage.FreeUnit(null);
        else
            Play(night, end);
        night.Game.Seconds(1);
        Assert.Equal(state, night.Me.CurrentState);
        Assert.Equal(Page.GameMode, BehaviourBase.UI!.CurrentPage);
    }

    static Cage Imprison(Night night)
    {
        night.Strike(night.Me);
        night.Strike(night.Me);
        // The cage is given its prisoner before the callback is run by hand. The callback must be
        // set by then, or the call throws. The cage is returned so that a test can free him later.
        var (life, cage) = (night.Me.GetBelow<SimpleHPSystem>()!, Scenes.First<Cage>()!);
        cage.SetUnit(life, night.Me.GetBelow<MoveToCage>()!);
        life.OnImprisonedCallback!();
        return cage;
    }

    static InteractiveSimpleProcessor Use(Night night, Predicate<InteractiveSimpleBehaviour> isWanted)
    {
        // Find gives null if nothing matches, and the next line then throws. The work is made
        // available and he is moved to its place before StartUse, whose refusal fails the test
        // here instead of in a later wait.
        var thing = Scenes.All<InteractiveSimpleBehaviour>().Find(isWanted)!;
        var work = thing.Get<InteractiveSimpleProcessor>()!;
        work.Available = true;
        night.Me.Transform.Position = thing.TransformInterest!.Position;
        night.Game.Frames(2);
        Assert.True(night.Me.StartUse(thing));
        return work;
    }

    /// <summary>Plays as somebody does who has practised, doesn't touch it until the time is up, or walks away.</summary>
    static void Play(Night night, End end)
    {
        // The page is remembered because the game counts as over when another page is current or
        // no window for this one exists any more. After 1200 frames the loop gives up silently,
        // and the caller's own checks must notice.
        var page = BehaviourBase.UI!.CurrentPage;
        var gamer = end == End.Won ? new Gamer(night) : null;
        if (end == End.Left)
            night.Game.Press(Key.W);
        for (var i = 0; i < 1200 && BehaviourBase.UI.CurrentPage == page
            && Scenes.All<Window>().Exists(window => window.Pages.Contains(page)); i++)
        {
            night.Game.Frames(1);
            gamer?.Answer();
        }
        night.Game.Frames(2);
    }

    static void WaitFor(Night night, Func<bool> condition)
    {
        // The condition is tried before the first frame, so one that already holds costs no time.
        // It is asked again at the end and should therefore change nothing.
        for (var i = 0; i < 900 && !condition(); i++)
            night.Game.Frames(1);
        Assert.True(condition());
    }
}
