/*
 * Plays the game in a simulated window, going through its menus by clicks, keys and page requests,
 * and checks which page is up, how much money is left and what the records hold. Xunit builds a
 * new instance for each test, so the constructor starts a new run and Dispose ends it. The tests
 * move with Open and Click, which both let half a second pass, and then read static state such as
 * Records, Scenes and the current page. Where presses must follow each other without that pause,
 * they call game.Click directly.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class MenuTests : IDisposable
{
    /// <summary>
    /// The pixel positions dragged between in the test of turning the leader are meant for this
    /// window size.
    /// </summary>
    readonly TestGame game = new(1280, 720);

    public MenuTests()
    {
        // Stored before the game is played, so that start-up already finds it. The battle count
        // follows once the game has run for a second, and tests that need another count overwrite
        // it.
        Preferences.Set("TutorialStep", 6);
        game.Play(new Rookmere());
        game.Seconds(1);
        Records.Battles.Data!.Set(1);
    }

    /// <summary>
    /// Looked up at each use instead of kept in a field, so after a restart the tests read the
    /// record that is current then.
    /// </summary>
    static DataResource Money => CommonRecords.Money.Data!;

    static Page Page => BehaviourBase.UI!.CurrentPage;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Starts with 400: the first step right wears an outfit he owns, the second only shows a
    /// locked one and leaves him as he was. Once the level is reached, buying takes 300 and leaves
    /// 100.
    /// </summary>
    [Fact]
    public void Who_leafs_to_an_outfit_wears_it_if_it_is_his_and_can_buy_it_from_its_level_on()
    {
        Open(Page.Base);
        Money.Set(400);
        Click("Main/Right");
        Assert.Equal("units.townie", Records.Skins.Data!.Current!.ReferenceId);
        Click("Main/Right");
        Assert.Equal("units.townie", Records.Skins.Data.Current.ReferenceId);
        Assert.Equal("Level 2", game.Find("Main/Locked").GetBelow<Label>()!.Text);

        ExpSystem.AddExp(1000);
        // New experience is taken up on coming back to the main page, so he has to leave it first.
        // The four seconds let the count run out, before which the screen would not close.
        Open(Page.Settings);
        Open(Page.Base);
        game.Seconds(4);
        Click("Main/Experience");
        // He is told that he can have it now.
        Assert.Equal(Page.SkinUnlocked, Page);
        Click("SkinUnlocked/Close");
        Click("Main/Right");
        Click("Main/Buy");
        Assert.Equal((SkinTable.Skater, 100), (Records.Skins.Data.Current.ReferenceId, Money.Value));
    }

    [Fact]
    public void The_shop_sells_what_one_has_pointed_at()
    {
        // The value is written to the preferences and then loaded, because ExpSystem holds its own
        // copy once the game runs.
        Preferences.Set("Exp", 2300);
        ExpSystem.Load();
        Money.Set(1000);
        Open(Page.CloakRoom);
        Click("Skins/units.baker");
        Assert.Equal("Level 4", game.Find("Skins").Get<WindowObjectsPellixShop>()!.LockText.Text);
        // Pointing at an outfit only selects it for the buttons, so the rook is still the current
        // one until Buy is pressed.
        Click("Skins/units.courier");
        Assert.Equal("units.rook", Records.Skins.Data!.Current!.ReferenceId);
        // Two presses with no time between them must cost only one price: 1000 less 400 leaves
        // 600.
        game.Click("Skins/Buy");
        game.Click("Skins/Buy");
        game.Seconds(1);
        Assert.Equal(("units.courier", 600), (Records.Skins.Data.Current.ReferenceId, Money.Value));
        Click("Skins/units.rook");
        Click("Skins/Use");
        Assert.Equal("units.rook", Records.Skins.Data.Current.ReferenceId);
    }

    /// <summary>With each size that the chosen one takes, all its colliders are built anew.</summary>
    [Fact]
    public void Towns_on_the_table_are_tapped_as_a_whole()
    {
        // Inactive colliders are counted too, so one left switched off beside the new one would
        // show. Comparing with a list of ones also checks that there are as many towns here as in
        // Towns.All.
        var solid = TownComponent.Items.Select(static town => town.Object.GetAllBelow<Collider>(alsoInactive: true).Count());
        Assert.Equal(Towns.All.Select(static _ => 1), solid);
    }

    /// <summary>
    /// The drag goes 90 pixels to the right. Begun at x 300 it turns the leader in both shops,
    /// begun at x 900 it must leave him as he stands.
    /// </summary>
    [Theory]
    [InlineData(Page.CloakRoom, 300, true)]
    [InlineData(Page.Equipment, 300, true)]
    [InlineData(Page.CloakRoom, 900, false)]
    public void One_turns_the_leader_by_hand_beside_the_wares(Page shop, int x, bool turns)
    {
        Open(shop);
        var leader = Scenes.All<ColliderInfo>().First(static unit => unit.Object.Name == "units.rook").Model!.Transform;
        var before = leader.EulerAngles.Y;
        game.Drag(new Vector2(x, 300), new Vector2(x + 90, 300));
        Assert.Equal(turns, MathF.Abs(leader.EulerAngles.Y - before) > 60);
        Open(Page.Base);
        // Leaving the shop has to undo the turn, to within one degree.
        Assert.Equal(before, leader.EulerAngles.Y, 1f);
    }

    [Fact]
    public void Only_the_leader_wears_what_is_bought_and_the_menu_names_it_at_once()
    {
        Money.Set(100_000);
        Open(Page.Base);
        // The same window is kept through both purchases and no page is opened in between, so its
        // label must follow the record by itself.
        var menu = Scenes.First<SkinSystem>()!;
        Assert.Equal(["units.rook", "units.townie", "units.townie"], Group());
        // One that comes later in the table, and one that comes sooner.
        foreach (var (outfit, name) in new[] { ("units.courier", "Courier"), (SkinTable.Skater, "Skater") })
        {
            Records.Skins.Data!.GetItem<DataUnitPellix>(outfit)!.Buy(BehaviourBase.Payer!);
            Assert.Equal(name, menu.SkinNameText!.Text);
            Assert.Equal([outfit, "units.townie", "units.townie"], Group());
        }

        // Sorting makes the result independent of the order in the scene. The leader's outfit
        // stands first in the expected lists because its name sorts before units.townie.
        static IEnumerable<string> Group() =>
            Scenes.All<ColliderInfo>().Select(static unit => unit.Name).Where(static name => name.StartsWith("units.")).Order();
    }

    /// <summary>
    /// Compares the vertex count of the leader's mesh on the two pages. The count is read anew each
    /// time, and back on the main page it must be exactly the first one again.
    /// </summary>
    [Fact]
    public void Whoever_is_seen_from_near_has_more_corners()
    {
        Open(Page.Base);
        var usual = Corners();
        Open(Page.CloakRoom);
        Assert.True(Corners() > usual);
        Open(Page.Base);
        Assert.Equal(usual, Corners());

        static int Corners() =>
            Scenes.All<ColliderInfo>().First(static leader => leader.Name == "units.rook").Renderer!.Mesh!.Vertices.Length;
    }

    [Fact]
    public void An_effect_that_is_his_can_be_chosen_again()
    {
        Money.Set(5000);
        Open(Page.Equipment);
        // Stars are bought first and paint second, so stars are no longer the latest choice when
        // they are picked again with Use.
        foreach (var effect in new[] { "effects.stars", "effects.paint" })
        {
            Click($"Effects/{effect}");
            Click("Effects/Buy");
        }
        Click("Effects/effects.stars");
        Click("Effects/Use");
        Assert.Equal("effects.stars", Records.Effects.Data!.GetCurrent(ObjectGroup.Recruit)!.ReferenceId);
    }

    [Fact]
    public void What_was_looked_at_for_one_occasion_is_sold_for_no_other_and_stays_in_the_shop()
    {
        Money.Set(5000);
        // Bought through the record, not the page, so that leaves are his before the shop opens
        // and there is something to return to.
        Records.Effects.Data!.GetItem<DataEffectPellix>("effects.leaves")!.Buy(BehaviourBase.Payer!);
        Open(Page.Equipment);
        Click("Effects/shop_kills");
        Click("Effects/effects.rocket");
        Click("Effects/shop_hits");
        // Rocket was selected under another occasion. The shop for hits must show its own Sparks
        // with no price button, or one could pay here for what was seen there.
        var hits = Scenes.All<WindowObjectsPellixShop>().Single(static shop => shop.Group == ObjectGroup.Recruit);
        Assert.Equal(("Sparks", false), (hits.SkinNameText!.Text, hits.PurchaseButtonMoney.Object.IsActive));
        Click("Effects/shop_always");
        Click("Effects/effects.coins");
        Assert.Equal("coins", Flying());
        // Coins were only tried on. Once the shop is left, the leaves he owns must fly again.
        Open(Page.Base);
        Assert.Equal("leaves", Flying());

        // Single throws when neither effect or both are in the scene, so this also proves that a
        // preview replaces the owned effect instead of joining it.
        static string? Flying() => Scenes.All<Particles>().Select(static effect => effect.Object.Parent?.Name)
            .Single(static name => name is "coins" or "leaves");
    }

    [Theory]
    [InlineData("CurrentTown", Page.TownMap)]
    [InlineData("CurrentCarSkin", Page.Garage)]
    public void An_old_save_may_name_things_that_are_gone(string what, Page page)
    {
        // 99 is meant to lie beyond the end of the list. It is stored before the restart, so the
        // new run meets it while starting.
        Preferences.Set(what, 99);
        game.Restart();
        game.Play(new Rookmere());
        game.Seconds(1);
        Open(page);
        Assert.Equal(page, Page);
        // Opening the page that lists the things is not enough: a battle has to start with the
        // stored choice as well.
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        Assert.Equal(Page.Battle, Page);
    }

    [Fact]
    public void Experience_is_shown_once_and_kept()
    {
        ExpSystem.AddExp(440);
        // Added experience waits in Capacity while Exp stays at 0. Opening the main page moves it
        // at once into the preferences, before the screen has finished counting, so quitting
        // during the count loses nothing.
        Assert.Equal((440, 0), (ExpSystem.Capacity, ExpSystem.Exp));
        Open(Page.Settings);
        Open(Page.Base);
        var screen = Scenes.First<ExpScreen>()!;
        Assert.Equal((0, 440), (ExpSystem.Capacity, Preferences.Get("Exp", 0)));
        // Closing is ignored while the number still counts up. After four seconds the text has
        // reached 440 and the same call hides the screen.
        screen.Close();
        Assert.True(screen.Screen.Object.IsActive);
        game.Seconds(4);
        Assert.Equal("440 / 1000", screen.ProgressText.Text);
        screen.Close();
        Assert.False(screen.Screen.Object.IsActive);
    }

    [Fact]
    public void After_the_last_outfit_levels_bring_nothing_more_but_go_on()
    {
        // The first round reaches the last outfit. The second adds 1000 more, which must be kept,
        // giving 25500, without the screen coming up again.
        ExpSystem.AddExp(24_500);
        Open(Page.Settings);
        Open(Page.Base);
        game.Seconds(4);
        ExpSystem.AddExp(1_000);
        Open(Page.Settings);
        Open(Page.Base);
        game.Seconds(4);
        Assert.Equal((25_500, false), (ExpSystem.Exp, Scenes.First<ExpScreen>()!.Screen.Object.IsActive));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(8)]
    public void One_new_door_opens_after_each_match(int matches)
    {
        Records.Battles.Data!.Set(matches);
        game.Seconds(0.5);
        // Only visible doors that have a star are counted, since the menu may hold others without
        // one. Their number equals the matches played, and from the second match on exactly one
        // star is lit: 5 matches give five doors and one star.
        var doors = Scenes.First<WindowMainMenu>()!.Doors.Where(static door => door.Object.IsActive && door.Star is not null).ToList();
        Assert.Equal(matches, doors.Count);
        Assert.Equal(matches > 1 ? 1 : 0, doors.Count(static door => door.Star!.Active));
    }

    [Fact]
    public void Who_has_chosen_a_name_goes_on_in_the_menu()
    {
        // The second page is where to go once the name is entered. Opening and closing the shop
        // afterwards checks that the way back leads to the menu and not to the name page.
        Open(Page.EditUserName, Page.Base);
        game.Type("Ann");
        game.Press(Key.Enter);
        game.Seconds(0.5);
        Click("Main/menu_skins");
        Click("Skins/Close");
        Assert.Equal((Page.Base, "Ann"), (Page, CommonRecords.Login.Data!.Value));
    }

    [Fact]
    public void Who_chooses_a_name_to_take_part_is_back_at_the_list_of_the_day()
    {
        // Entering a name is a detour from the event page. The page given here as the way back
        // must survive it, because Close still has to lead to the main page.
        Open(Page.Event, Page.Base, Records.Events.Data!.Current);
        Click("Event/tournament_name");
        game.Type("Ann");
        game.Press(Key.Enter);
        game.Seconds(0.5);
        Assert.Equal(Page.Event, Page);
        Click("Event/Close");
        Assert.Equal(Page.Base, Page);
    }

    [Fact]
    public void The_gift_of_a_day_is_taken_once_and_the_next_day_has_another()
    {
        Money.Set(0);
        Open(Page.DailyBonus);
        // The second press comes before the first has had time to close the page, and still only
        // 100 is paid and one day counted.
        game.Click("DailyBonus/Take");
        game.Click("DailyBonus/Take");
        game.Seconds(1);
        Assert.Equal((Page.CongratulationUniversal, 100, 1), (Page, Money.Value, Records.Daily.Data!.Counter));
        // There is nothing to take, and so nothing to press: it closes by itself.
        Open(Page.DailyBonus);
        Assert.Equal((Page.Base, 100), (Page, Money.Value));
        // The next morning comes sooner than this time tomorrow.
        game.Skip(TimeSpan.FromHours(17));
        Open(Page.Base);
        Open(Page.DailyBonus);
        Click("DailyBonus/Take");
        // The second day's gift is 150, on top of the 100 from the first.
        Assert.Equal(250, Money.Value);
    }

    [Fact]
    public void A_gift_that_was_not_taken_waits_for_the_next_start()
    {
        Records.Battles.Data!.Set(2);
        Open(Page.Base);
        Assert.Equal(Page.DailyBonus, Page);
        game.Seconds(12);
        for (var start = 0; start < 2; start++)
        {
            // The first restart is a kill with the gift still open, so it must be offered again.
            // The second is an ordinary one after taking it, so the main page comes and the
            // counter stays at 1.
            game.Restart(kill: start == 0);
            game.Play(new Rookmere());
            game.Seconds(2);
            Assert.Equal(start == 0 ? Page.DailyBonus : Page.Base, Page);
            if (start == 0)
                Click("DailyBonus/Take");
        }
        Assert.Equal(1, Records.Daily.Data!.Counter);
    }

    [Fact]
    public void Now_and_then_an_ad_follows_a_match_until_he_pays_for_none()
    {
        // Three returns are counted before the first: not that of a new run, nor that before he is asked for a rating.
        Assert.Equal("....A..A", Matches(8));
        Assert.Equal(Page.Base, Page);
        Assert.True(game.Find("Main/Film").IsActive);
        // From here on he has paid. Six more matches would have brought two ads at the pace of one
        // in three seen above.
        Records.Vip.Data!.Final(BehaviourBase.Payer!, null);
        Assert.Equal("......", Matches(6));
    }

    /// <summary>
    /// Plays that many matches and returns one character for each: A if an ad is showing two
    /// seconds after the return, a dot if not. Escape closes the ad, and the main page is opened
    /// again so that each round starts from the same place.
    /// </summary>
    string Matches(int count)
    {
        var ads = "";
        for (var i = 0; i < count; i++)
        {
            StaticType.UI.Reaction(Message.ToBattle);
            game.Seconds(2);
            Open(Page.Base, true);
            game.Seconds(2);
            ads += AdSdk.IsShowing ? 'A' : '.';
            game.Press(Key.Escape);
            game.Seconds(31);
            Open(Page.Base);
        }
        return ads;
    }

    [Fact]
    public void Places_of_the_last_week_are_rewarded_at_home_one_after_the_other()
    {
        Money.Set(0);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(2);
        // Zip hands the places 20, 1 and 2 to the first three tops. Only two rewards follow, which
        // leaves place 20 without one.
        foreach (var (top, place) in Records.Tops.Data!.Items.Cast<DataTop>().Zip([20, 1, 2]))
        {
            top.RewardPlace = place;
            top.Send();
        }
        game.Seconds(2);
        // The rewards are already there, but none may interrupt the battle.
        Assert.Equal(Page.Battle, Page);
        Open(Page.Base, true);
        var paid = 0.0;
        for (var i = 0; i < 2; i++)
        {
            game.Seconds(2);
            Assert.Equal(Page.CongratulationReward, Page);
            game.Click("TournamentReward/tournament_take");
            game.Seconds(1);
            Assert.True(Money.Value > paid);
            paid = Money.Value;
        }
        Assert.NotEqual(Page.CongratulationReward, Page);
    }

    /// <summary>
    /// Place counts from 0 while RewardPlace counts from 1, so the leader is first 0 and then 1.
    /// After midnight both the score in the list and the record behind it are back at 0.
    /// </summary>
    [Fact]
    public void Whoever_leads_the_day_is_paid_on_the_next_and_begins_it_with_nothing()
    {
        CommonRecords.Login.Data!.Set("Ann");
        for (var day = 1; day <= 2; day++)
        {
            Records.EventScore.Data!.Set(99);
            game.Seconds(30);
            Assert.Equal((0, 99), (Top().Place, Top().Members.Me!.Score));
            // He plays on past midnight.
            game.Skip(TimeSpan.FromDays(1));
            game.Seconds(10);
            Assert.Equal((1, 0, 0), (Top().RewardPlace, Top().Members.Me!.Score, Records.EventScore.Data.Value));
            // Cleared so that the second day cannot pass on the value left from the first.
            Top().RewardPlace = -1;
        }

        static DataTop Top() => Records.Tops.Data!.GetItem<DataTop>(TopTable.Event)!;
    }

    [Fact]
    public void A_chest_counts_out_its_coins_and_waits_for_the_next_one()
    {
        Money.Set(0);
        // The same timer goes to both openings. The first starts the wait, so the second chest
        // stays closed: the page remains and the 3 coins do not become 6.
        var timer = new RequirementTimeResource(Records.ChestTimer, 3600);
        Open(Page.ChestOpen, Page.Base, timer, 3);
        game.Click("Chest/Open");
        game.Seconds(4);
        Assert.Equal((Page.Base, 3), (Page, Money.Value));
        Open(Page.ChestOpen, Page.Base, timer, 3);
        Click("Chest/Open");
        game.Seconds(4);
        Assert.Equal((Page.ChestOpen, 3), (Page, Money.Value));
    }

    [Fact]
    public void No_coin_of_a_chest_is_lost_when_it_closes_early()
    {
        Money.Set(0);
        Open(Page.ChestOpen, Page.Base, new RequirementTimeResource(Records.ChestTimer, 3600), 75);
        Click("Chest/Open");
        game.Seconds(0.5);
        // One second after the press the coins are still being counted out, so some but not all of
        // the 75 have arrived. Leaving the page must pay the rest at once.
        Assert.InRange(Money.Value, 1, 74);
        Open(Page.Base);
        Assert.Equal(75, Money.Value);
    }

    [Fact]
    public void Who_looks_away_while_a_chest_opens_gets_its_coins_once()
    {
        Money.Set(0);
        Open(Page.ChestOpen, Page.Base, new RequirementTimeResource(Records.ChestTimer, 3600), 75);
        game.Click("Chest/Open");
        game.Seconds(0.1);
        // The pause falls into the opening itself. Exactly 75 at the end shows that pausing
        // neither drops the coins nor pays them a second time.
        game.Pause(true);
        game.Pause(false);
        game.Seconds(5);
        Assert.Equal(75, Money.Value);
    }

    [Fact]
    public void A_chest_opens_over_the_results_and_leaves_them_as_they_are()
    {
        Money.Set(0);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        GameComponent.MoneyBonus = 60;
        // The win is raised by hand, so the match ends with just the bonus set above. The chest
        // adds the 75 that bring 160 up to 235.
        GameComponent.OnGameWin.Raise();
        game.Seconds(1);
        Click("Result/Chest");
        Click("Chest/Open");
        game.Seconds(6);
        // The match has paid 60, and his place a new rank with another 100.
        Assert.Equal((Page.Result, 235), (Page, Money.Value));
        // Collecting only leaves the results, for the money was paid before: it is still 235
        // afterwards.
        Click("Result/result_collect");
        game.Seconds(5);
        Click("Main/Experience");
        Assert.Equal((Page.LevelUp, 235), (Page, Money.Value));
    }

    [Fact]
    public void An_offer_that_was_not_taken_only_hides_itself()
    {
        Open(Page.SpecialOfferSeason, Records.Vip.Data);
        Assert.True(game.Find("SpecialOffer").IsActive);
        game.Seconds(10);
        // A window that has been removed counts as hidden too. The page itself must not change
        // when the offer goes.
        Assert.False(Scenes.First<WindowSpecialOffer>()?.Object.IsActive ?? false);
        Assert.Equal(Page.SpecialOfferSeason, Page);
    }

    [Fact]
    public void A_reached_grade_of_a_quest_is_paid_once()
    {
        Money.Set(0);
        Records.Wins.Data!.Set(1);
        Open(Page.Quests);
        // One win reaches a grade worth 200, and the second press, made before the page can react,
        // must not pay it again.
        game.Click("Quests/Collect");
        game.Click("Quests/Collect");
        game.Seconds(1);
        Assert.Equal(200, Money.Value);
    }

    [Fact]
    public void A_car_is_bought_and_chosen_at_once()
    {
        Money.Set(1000);
        Open(Page.Garage);
        // Going right and back left shows the first car again, and looking at it must not make it
        // his.
        Click("Garage/Right");
        Click("Garage/Left");
        Assert.False(Cars.Skins.Skins[0].IsOwned);
        Click("Garage/Buy");
        Assert.True(Cars.Skins.Skins[0].IsOwned);
        var left = 1000 - Cars.Skins.Skins[0].Price;
        Assert.Equal((left, 0), (Money.Value, Cars.Skins.Current));
        // Killed right after the purchase, so both the money and the car must already have been
        // stored.
        game.Restart(kill: true);
        game.Play(new Rookmere());
        game.Seconds(1);
        Assert.Equal((left, true), (Money.Value, Cars.Skins.Skins[0].IsOwned));
    }

    [Fact]
    public void A_double_click_on_the_garage_buys_no_car()
    {
        // Now the garage's offer comes up just where its door was.
        game.Resize(1080, 1920);
        Records.Battles.Data!.Set(4);
        Money.Set(1000);
        game.Seconds(1);
        game.Click("Main/menu_garage");
        game.Seconds(0.3);
        // Presses again where the pointer still rests from the click on the door, while the new
        // page is coming up.
        game.Press(Key.MouseLeft);
        game.Seconds(1);
        Assert.Equal((Page.Garage, 1000), (Page, Money.Value));
    }

    [Fact]
    public void Whoever_is_quicker_than_the_buttons_buys_what_he_saw()
    {
        Money.Set(100_000);
        Preferences.Set("Exp", 9000);
        ExpSystem.Load();
        Open(Page.Garage);
        // Buy follows before the next car has come into view, so the first one, still shown, is
        // bought. Assert.Single also makes sure that no second car was sold.
        game.Click("Garage/Right");
        game.Click("Garage/Buy");
        game.Seconds(0.5);
        Assert.Equal(Cars.Skins.Skins[0], Assert.Single(Cars.Skins.Skins, static car => car.IsOwned));
        Open(Page.CloakRoom);
        Click("Skins/units.courier");
        game.Click("Skins/Buy");
        // Choosing another outfit right after Buy must not redirect the purchase under way.
        game.Click("Skins/units.baker");
        game.Seconds(0.5);
        Assert.Equal("units.courier", Records.Skins.Data!.Current!.ReferenceId);
    }

    /// <summary>
    /// Asks the interface for a page, with any further arguments after it in the message, and waits
    /// for it to appear. Tests that watch something shorter than half a second cannot use it for
    /// that step.
    /// </summary>
    void Open(Page page, params object?[] more)
    {
        StaticType.UI.Reaction(Message.RequestPage, [page, .. more]);
        game.Seconds(0.5);
    }

    void Click(string path)
    {
        game.Click(path);
        game.Seconds(0.5);
    }
}
