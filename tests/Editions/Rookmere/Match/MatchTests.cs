/*
 * Follows matches from the first lesson to the way home, played by Fighter or by fingers, or cut
 * short by raising damage and victory. Begin starts the edition, sets the tutorial step and goes
 * into battle; tests that need something changed before the battle take these steps themselves.
 * Fall brings the player to the respawn page, by waiting for his rivals or by force. Page reads
 * the current page at each call, so the waits before a check matter: asked too early, it may still
 * name the page before.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class MatchTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_newcomer_wins_his_lesson_and_goes_home_with_his_money()
    {
        Begin(tutorialStep: 0);
        Assert.Equal(3, UnitComponent.Items.Count);
        Assert.All(UnitComponent.Items, unit => Assert.Equal(("knife", 100), (unit.Weapon()?.Item?.ItemConfig?.ItemId, unit.Lives)));
        // If the 240 seconds run out first, the page is still another one and the check below
        // fails.
        new Fighter(game).PlayUntil(() => Page == Page.Result, seconds: 240);
        game.Seconds(1);
        Assert.Equal((Page.Result, "1st place!", 1L), (Page, Scenes.First<WindowResult>()!.Title.Text, Records.Wins.Data!.Value));
        var earned = GameComponent.MoneyBonus;
        Assert.True(earned >= 50);
        game.Click("Result/result_collect");
        game.Seconds(4);
        // His first rank pays as well.
        Assert.True(CommonRecords.Money.Data!.Value >= earned);
        Assert.Empty(UnitComponent.InstancedItems);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(6)]
    public void In_an_upright_window_the_winner_jumps_for_joy_above_the_list_however_long_it_is(int tutorialStep)
    {
        // So far above MyPosition the jump must still fit into the window.
        const float reach = 4.2f;
        game.Resize(720, 1280);
        Begin(tutorialStep);
        // Works on a copy, as deaths may change Items. Step 0 leaves a short list of results and
        // step 6 a long one.
        foreach (var rival in UnitComponent.Items.Where(static unit => unit != GameComponent.CurrentUnit).ToList())
            UnitComponent.OnDamage.Raise(rival, null, 1000, null);
        game.Seconds(4);
        var (eye, title) = (BehaviourBase.MainCamera!.Camera, Scenes.First<WindowResult>()!.Title.Rect);
        // Y counts upwards here: he must stand above the upper edge of the title, and the top of
        // his jump must stay below 1280.
        Assert.InRange(eye.ToScreen(GameComponent.MyPosition).Y, Canvas.ToWindow(title, title.Local.Position + title.Size).Y, 1280);
        Assert.InRange(eye.ToScreen(GameComponent.MyPosition + reach * Vector3.UnitY).Y, 0, 1280);
    }

    [Fact]
    public void Whoever_has_looked_into_a_chest_still_sees_the_town_from_as_high_above()
    {
        Begin(tutorialStep: 6);
        // Without patience he dies at once. The victory raised afterwards still leads from the
        // respawn page to the results, where the chest is.
        Fall(patience: 0);
        GameComponent.OnGameWin.Raise();
        game.Seconds(5);
        // Read before the chest is opened and compared exactly below, so the camera has to return
        // to the very same height.
        var (eye, height) = (BehaviourBase.MainCamera!.Camera.Transform, BehaviourBase.MainCamera.Camera.Transform.Position.Y);
        game.Click("Result/Chest");
        game.Seconds(1);
        Assert.Equal(Page.ChestOpen, Page);
        game.Click("Chest/Leave");
        game.Seconds(0.5);
        Assert.Equal((Page.Result, height), (Page, eye.Position.Y));
    }

    [Theory]
    [InlineData("Stay", Page.Battle)]
    [InlineData("Leave", Page.Base)]
    public void The_match_rests_while_he_is_asked_whether_he_leaves(string answer, Page page)
    {
        Begin(tutorialStep: 6);
        WeaponComponent.OnPick.Raise(GameComponent.CurrentUnit!, Weapons.Pistol, 12);
        game.Press(Key.Escape);
        game.Seconds(0.5);
        var places = Places();
        // Places also names the weapon in hand, so a turn of the wheel that reached the resting
        // match would show.
        game.Scroll(1);
        game.Seconds(3);
        // He looks at another window meanwhile.
        game.Pause(true);
        game.Pause(false);
        game.Seconds(3);
        Assert.Equal((Page.ExitMenu, places), (Page, Places()));
        game.Click($"Exit/{answer}");
        game.Seconds(4);
        // Whichever way he answers, time must run at its usual pace again; if it stayed at rest,
        // the next match would stand still.
        Assert.Equal((page, 1), (Page, Time.Scale));

        static string Places() => string.Join(
            ' ', UnitComponent.Items.Select(static unit => $"{unit.Transform.Position} {unit.Weapon()?.Item?.ItemConfig?.ItemId}"));
    }

    // Chance has its part in each match, and whatever changes in the city deals it anew.
    [Fact]
    public void A_practised_player_beats_nine_rivals_in_one_of_a_few_matches()
    {
        const int few = 10;
        Begin(tutorialStep: 6);
        // Play runs in the loop's condition, so a victory ends the loop before the way home is
        // taken. The body follows a defeat only and ends in a new battle; the tenth defeat stops
        // the loop and fails the check below.
        for (var match = 1; Play() != Page.Result && match < few; match++)
        {
            game.Seconds(1);
            game.Click("Death/result_ok");
            game.Seconds(4);
            // Some matches are followed by an advertisement, and the first of those by a way to buy oneself free.
            if (Page != Page.Base)
            {
                game.Seconds(3);
                game.Click("Advertisement/Go on");
                game.Seconds(1);
                game.Click("NoAds/offer_later");
                game.Seconds(4);
            }
            StaticType.UI.Reaction(Message.ToBattle);
            game.Seconds(3);
        }
        Assert.Equal((Page.Result, 1L), (Page, Records.Wins.Data!.Value));
        // Only rivals have to be dead for the victory; policemen, gangs and the van's people may
        // live on.
        Assert.DoesNotContain(UnitComponent.Items, unit => unit is { IsAi: true, Lives: > 0, IsCop: false, Gang: null, CitWay: null });

        Page Play()
        {
            Assert.Equal(9, UnitComponent.Items.Count(unit => unit is { IsAi: true, IsCop: false, Gang: null, CitWay: null }));
            // Much quicker and steadier than the newcomer's 0.35 seconds and 9 degrees.
            new Fighter(game, reaction: 0.1f, shake: 1).PlayUntil(() => Page is Page.Result or Page.Respawn, seconds: 200);
            return Page;
        }
    }

    [Fact]
    public void Two_fingers_walk_and_fire_and_a_tap_leads_into_a_car()
    {
        // Set before the game starts, so that it comes up with the touch controls used below.
        Platform.Kind = PlatformKind.Android;
        Begin(tutorialStep: 6);
        var me = GameComponent.CurrentUnit!;
        var (start, shots) = (me.Transform.Position, 0);
        UnitComponent.OnShotDone.Add((unit, _) => shots += unit == me ? 1 : 0);
        WeaponComponent.OnPick.Raise(me, Weapons.Pistol, 12);
        // One finger pushes to the right and the other up: he must walk along +X while he aims
        // along +Z.
        game.Push(1, "Hud/Move", new(100, 0));
        game.Push(2, "Hud/Aim", new(0, 100));
        game.Seconds(1);
        Assert.InRange(me.Transform.Position.X - start.X, 5, 12);
        Assert.True(shots > 1);
        Assert.True(me.PController!.Aim.Z > 0.9f);
        // Both fingers are lifted before the car arrives, or he would walk away from it.
        game.Touch(1, isDown: false);
        game.Touch(2, isDown: false);
        game.Add(CityCar.Parked(0).Put(me.Transform.Position - new System.Numerics.Vector3(0, 0, 4.5f), 90));
        game.Seconds(1);
        game.Tap("Hud/EnterCar");
        game.Seconds(0.5);
        Assert.True(me.PController.InCar);
    }

    [Theory]
    [InlineData(false, 10)]
    [InlineData(true, 12.5f)]
    public void Shoes_make_nobody_slower_than_he_was(bool isDayOfSpeed, float usual)
    {
        game.Play(new Rookmere());
        game.Seconds(3);
        // Other events might change his speed, so all are reset, and only the day of speed is
        // started where the case wants it.
        foreach (var each in Records.Events.Data!.Items.Cast<DataGameEvent>())
            each.Reset(BehaviourBase.Payer!);
        if (isDayOfSpeed)
            Records.DayOfSpeed.Data!.Start();
        Preferences.Set("TutorialStep", 6);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        var me = GameComponent.CurrentUnit!;
        Assert.Equal(usual, me.PController!.Speed);
        Resources.Load<BonusSpeed>(PickupTemplates.Shoes)!.Copy().Get(me.Get<PlayerPellix>()!);
        game.Seconds(1);
        // 16 in both cases: the shoes give a speed of their own. If they multiplied, 10 to 16
        // would mean 12.5 to 20.
        Assert.Equal(16, me.PController.Speed);
        // Twelve seconds after he took them the shoes have worn off, and the speed must go back to
        // that of the day, not to a plain 10.
        game.Seconds(11);
        Assert.Equal(usual, me.PController.Speed);
    }

    [Fact]
    public void Whoever_does_nothing_falls_gets_up_again_falls_and_is_paid()
    {
        Begin(tutorialStep: 6);
        // Nine rivals and the player himself; the manager's own count must agree.
        Assert.Equal(10, UnitComponent.Items.Count(unit => unit is { IsCop: false, Gang: null, CitWay: null }));
        Assert.Equal(10, BehaviourBase.GameManager!.GetCount());
        Fall();
        // Counted while he lies dead, so his return has to raise it.
        var living = UnitComponent.Items.Count;
        GameComponent.OnGameRevive.Raise();
        StaticType.UI.Reaction(Message.Respawn);
        game.Seconds(0.5);
        Assert.Equal((Page.Battle, 100f), (Page, GameComponent.CurrentUnit!.Lives));
        Assert.True(UnitComponent.Items.Count > living);
        Fall(patience: 0);
        game.Click("Death/result_ok");
        game.Seconds(4);
        Assert.Empty(UnitComponent.InstancedItems);
        // He fell twice, but it was one match and counts as one battle.
        Assert.Equal(1, Records.Battles.Data!.Value);
    }

    [Theory]
    [InlineData(false, "Death/result_ok", Page.Respawn)]
    [InlineData(true, "Result/result_collect", Page.Result)]
    public void Whoever_still_fires_when_he_falls_or_wins_doesn_t_leave_the_match_by_it(bool wins, string button, Page page)
    {
        Begin(tutorialStep: 6);
        if (wins)
            GameComponent.OnGameWin.Raise();
        else
            UnitComponent.OnDamage.Raise(GameComponent.CurrentUnit!, null, 1000, null);
        game.Seconds(0.1);
        // A tenth of a second after the end, neither this click nor the Escape below may count as
        // his choice. A second later the page must still be there, and only then does Escape lead
        // home.
        game.Click(button);
        // He wanted to pause.
        game.Press(Key.Escape);
        game.Seconds(1);
        Assert.Equal(page, Page);
        game.Press(Key.Escape);
        game.Seconds(0.5);
        Assert.Equal(Page.Base, Page);
    }

    static Page Page => BehaviourBase.UI!.CurrentPage;

    /// <summary>
    /// Patience is how many seconds his rivals get to kill him. With 0 the loop doesn't run and the
    /// damage is raised at once.
    /// </summary>
    void Fall(int patience = 60)
    {
        for (var seconds = 0; seconds < patience && Page != Page.Respawn; seconds++)
            game.Seconds(1);
        // They may leave him for the last, or there may be nobody left to do it.
        if (Page != Page.Respawn)
            UnitComponent.OnDamage.Raise(GameComponent.CurrentUnit!, null, 1000, null);
        game.Seconds(1);
        Assert.Equal(Page.Respawn, Page);
    }

    void Begin(int tutorialStep)
    {
        game.Play(new Rookmere());
        // The tutorial step may be set after the start, but must be there before ToBattle: 0 leads
        // to the lesson with two opponents, 6 to a full match with nine.
        game.Seconds(3);
        Preferences.Set("TutorialStep", tutorialStep);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
    }

    [Fact]
    public void Matches_leave_next_to_nothing_behind()
    {
        Begin(tutorialStep: 6);
        // One count of transforms for each return home, inactive ones included. The fifth is held
        // against the third, since the first two matches may still add windows that then stay.
        var after = new List<int>();
        for (var match = 0; match < 5; match++)
        {
            game.Seconds(15);
            StaticType.UI.Reaction(Message.RequestPage, Page.Base, true);
            game.Seconds(5);
            // Some news has many rows, which go with it.
            StaticType.UI.Reaction(Message.RequestPage, Page.Base);
            game.Seconds(1);
            after.Add(Scenes.All<Transform>(alsoInactive: true).Count);
            StaticType.UI.Reaction(Message.ToBattle);
        }
        // Windows are made when they are first shown.
        Assert.InRange(after[^1] - after[2], -200, 200);
    }

    [Fact]
    public void Whoever_has_nothing_left_to_do_in_a_town_is_called_to_the_next_one_once()
    {
        Begin(tutorialStep: 6);
        // Kept from before the tasks are filled, since Numbers.Game.Town may be another town
        // afterwards and the last check needs the old number.
        var done = Numbers.Game.Town!;
        for (var task = 0; task < done.Tasks.Length; task++)
            done.AddProgress(task, done.Tasks[task].Count);
        var pages = new List<Page>();
        for (var home = 0; home < 2; home++)
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.Base, true);
            game.Seconds(2);
            // Each return is looked at after two seconds and again after six. The call shows at
            // the first look only, goes by itself, and doesn't come at the second return.
            pages.Add(Page);
            game.Seconds(4);
            pages.Add(Page);
            StaticType.UI.Reaction(Message.ToBattle);
            game.Seconds(3);
        }
        Assert.Equal([Page.NewIsland, Page.Base, Page.Base, Page.Base], pages);
        Assert.Equal(done.Number + 1, Numbers.Game.CurrentTown);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_ends_the_game_before_he_has_taken_his_money_has_it_the_next_time(bool hasWon)
    {
        Begin(tutorialStep: 6);
        GameComponent.MoneyBonus = 70;
        if (hasWon)
            GameComponent.OnGameWin.Raise();
        else
            UnitComponent.OnDamage.Raise(GameComponent.CurrentUnit!, null, 1000, null);
        game.Seconds(1);
        Assert.Equal(hasWon ? Page.Result : Page.Respawn, Page);
        // Going to the background must be enough to write the money down, though he hasn't clicked
        // on anything yet.
        game.Pause(true);
        game.Pause(false);
        var paid = CommonRecords.Money.Data!.Value;
        // The new start must find the same sum: less would mean that it was lost, more that the
        // match was paid again.
        game.Restart();
        game.Play(new Rookmere());
        game.Seconds(3);
        // The winner's new rank brings another hundred.
        Assert.Equal(hasWon ? 170 : 70, paid);
        Assert.Equal(paid, CommonRecords.Money.Data!.Value);
    }

    [Fact]
    public void What_the_player_had_before_a_match_is_kept_when_the_game_dies_in_it()
    {
        game.Play(new Rookmere());
        game.Seconds(3);
        CommonRecords.Money.Data!.Increment(100);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        // No pause comes before this end, so the 100 must have been written down by the time the
        // game dies.
        game.Restart(kill: true);
        game.Play(new Rookmere());
        game.Seconds(3);
        Assert.Equal(100, CommonRecords.Money.Data!.Value);
    }
}
