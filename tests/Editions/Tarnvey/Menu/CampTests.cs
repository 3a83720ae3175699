/*
 * Plays through the camp between matches: signing in, shopping, trying on, choosing a map or a
 * rifle, and leaving. xUnit builds the class anew for each test, so each begins with its own game,
 * started in the constructor and closed in Dispose. Tests click and type as a player would or send
 * a UI message, wait for the page, then compare the profile (Purse) with the saved Records. After
 * a Restart they call Start again before they read anything.
 */
namespace Fairground.Tarnvey.Tests;

public sealed class CampTests : IDisposable
{
    readonly TestGame game = new(1920, 1080);

    public CampTests() => Start();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Looked up at each use, so after a restart it gives the profile of the new run.
    /// </summary>
    static Profile Purse => StaticType.Profile.Instance<Profile>()!;

    void Start()
    {
        game.Play(new Tarnvey());
        game.Seconds(3);
    }

    /// <summary>
    /// The wait lets a page or a question settle. Tests in which haste matters call game.Click
    /// themselves.
    /// </summary>
    void Click(string path)
    {
        game.Click(path);
        game.Seconds(0.7);
    }

    void Enter(string name)
    {
        game.Click("Login/login_name");
        game.Type(name);
        Click("Login/login_start");
    }

    [Fact]
    public void A_newcomer_buys_a_hat_and_wears_it_the_next_day()
    {
        Assert.Equal(Page.Login, BehaviourBase.UI!.CurrentPage);
        Enter("Ann");
        Click("Menu/camp_shop");
        Click("Armory/shop_hats");
        game.Click("Armory/Bowler/Buy");
        game.Seconds(0.7);
        // Two clicks with no time between them must pay once: 1,000,000 less 40,000 is 960,000,
        // and a second payment would leave 920,000.
        game.Click("Deal/shop_yes");
        game.Click("Deal/shop_yes");
        game.Seconds(1);
        Assert.Equal((960_000, 302), (Purse.Credits, Purse.GetWeaponIdInSlot(WeaponSlot.Helmet)));
        Assert.Equal(960_000, Records.Credits.Data!.Value);
        game.Restart(kill: true);
        Start();
        // The name was kept, so the game goes straight to the base page without asking for it.
        Assert.Equal((Page.Base, "Ann"), (BehaviourBase.UI!.CurrentPage, CommonRecords.Login.Data!.Value));
        Assert.Equal((960_000, 302), (Purse.Credits, Purse.GetWeaponIdInSlot(WeaponSlot.Helmet)));
    }

    [Fact]
    public void What_is_given_or_taken_in_either_purse_is_counted_once_in_both()
    {
        Enter("Ann");
        // Changes go into the records and the profile by turns. Credits: 1,000,000 + 500 - 200 -
        // 40 = 1,000,260. Experience: 1,000,000 + 70 + 5 = 1,000,075. A change carried over twice
        // or not at all would break these sums.
        Records.Credits.Data!.Increment(500);
        CommonRecords.Experience.Data!.Increment(70);
        Purse.Credits -= 200;
        Records.Credits.Data.Increment(-40);
        Purse.AddExpa(5);
        StaticType.UI.Reaction(Message.UpdateProfileInfo);
        Assert.Equal((1_000_260, 1_000_075), Both());
        game.Restart();
        Start();
        Assert.Equal((1_000_260, 1_000_075), Both());

        // Checks that profile and records agree before it returns the pair, so each call tests
        // both.
        static (int, int) Both()
        {
            Assert.Equal((Purse.Credits, Purse.Expa), (Records.Credits.Data!.Value, CommonRecords.Experience.Data!.Value));
            return (Purse.Credits, Purse.Expa);
        }
    }

    [Fact]
    public void Whoever_presses_Enter_too_early_writes_on()
    {
        game.Type("Al");
        game.Press(Key.Enter);
        game.Seconds(0.5);
        Assert.Equal(Page.Login, BehaviourBase.UI!.CurrentPage);
        // The field must still take keys after the refused Enter, and the name must end as Alma,
        // not AlAlma.
        game.Type("Alma");
        game.Press(Key.Enter);
        game.Seconds(0.7);
        Assert.Equal((Page.Base, "Alma"), (BehaviourBase.UI!.CurrentPage, CommonRecords.Login.Data!.Value));
    }

    [Fact]
    public void On_a_new_page_one_still_sees_the_camp()
    {
        Enter("Ann");
        StaticType.UI.Reaction(Message.RequestPage, (Page)10_001);
        game.Seconds(0.5);
        // At least one camera has to go on running, or nothing would be drawn behind the page.
        Assert.Contains(Scenes.All<Camera>(), static camera => camera.IsRunning);
    }

    [Fact]
    public void What_a_button_on_the_figure_belongs_to_is_lit_while_one_points_at_it()
    {
        Enter("Ann");
        StaticType.UI.Reaction(Message.RequestPage, Page.CloakRoom);
        game.Seconds(1);
        var button = Scenes.All<ButtonContext>()[0].GetBelow<Button>()!;
        // The button's centre is turned from canvas into window coordinates, because Point works
        // in those of the window.
        game.Point(Canvas.ToWindow(button.Rect, button.Rect.Local.Center));
        game.Frames(2);
        Assert.True(Light() > 0);
        game.Point(default(System.Numerics.Vector2));
        game.Frames(2);
        Assert.Equal(0, Light());

        // Reads the glow of the hat on the current figure, so the test relies on the first button
        // being the one for the hat.
        static float Light() =>
            StaticType.UnitsLoader.Instance<UnitsLoader>()!.CurrentUnit!.Descendant(Bones.Hat)!.Get<MeshDrawer>()!.Material.Glow;
    }

    [Fact]
    public void A_hat_can_be_tried_on_before_it_is_paid_for()
    {
        Enter("Ann");
        StaticType.UI.Reaction(Message.RequestPage, Page.CloakRoom);
        game.Seconds(0.7);
        Assert.Equal(3, Scenes.All<Department>().Count);
        Click("Menu/camp_shop");
        Assert.Equal(4, Scenes.All<Department>().Count);
        Click("Armory/shop_hats");
        // The mesh is remembered as an object: trying on must put another in its place, and
        // leaving unpaid must bring back the very same one.
        var own = Hat();
        Click("Armory/Bowler");
        Assert.NotSame(own, Hat());
        Click("Menu/camp_rifles");
        Assert.Same(own, Hat());

        static Mesh? Hat() => StaticType.UnitsLoader.Instance<UnitsLoader>()!.CurrentUnit!.Descendant(Bones.Hat)!.Get<MeshDrawer>()!.Mesh;
    }

    [Fact]
    public void One_fights_where_one_has_chosen_to()
    {
        Enter("Ann");
        Click("Menu/camp_maps");
        var tickets = Scenes.All<ItemMap>();
        tickets[1].Toggle!.Click();
        // Choosing the second ticket must also switch the first one off.
        Assert.Equal([false, true], tickets.Select(static ticket => ticket.Toggle!.IsOn));
        // A detour to the rules and back with Escape must not lose the choice.
        Click("Map/maps_rules");
        game.Press(Key.Escape);
        game.Seconds(0.7);
        Click("Map/To battle");
        game.Seconds(2);
        Assert.Equal(SceneTable.Range, BehaviourBase.ScenesManager!.Current!.Path);
    }

    [Theory]
    [InlineData("Menu/camp_rifles")]
    [InlineData("Menu/camp_maps")]
    public void A_hand_turns_what_is_on_show_as_far_at_any_frame_rate_and_its_wheel_brings_it_nearer(string page)
    {
        Enter("Ann");
        Click(page);
        var eye = Scenes.All<Camera>().Single(static camera => camera.Enabled);
        var (far, wide) = (eye.Transform.LocalPosition.Length(), eye.Angle);
        // ToList makes both drags happen here, before the wheel is turned: one at 144 frames a
        // second, one at 10.
        var ways = new[] { 1 / 144.0, 0.1 }.Select(Drag).ToList();
        Assert.InRange(MathF.Abs(ways[0]), 20, 180);
        // The town turns a little by itself.
        Assert.Equal(ways[0], ways[1], 4f);
        game.Scroll(1);
        game.Frames(1);
        // Either way of coming nearer counts: the eye moves up by more than 5, or its angle
        // narrows by more than 1.
        Assert.True(eye.Transform.LocalPosition.Length() < far - 5 || eye.Angle < wide - 1);

        float Drag(double frameSeconds)
        {
            var before = eye.Transform.EulerAngles.Y;
            game.FrameSeconds = frameSeconds;
            game.Drag(new System.Numerics.Vector2(900, 600), new(1100, 600));
            // Brings the turn into -180 to 180, so from 350 to 10 degrees counts as 20 and not as
            // -340.
            return MathF.IEEERemainder(eye.Transform.EulerAngles.Y - before, 360);
        }
    }

    [Fact]
    public void What_a_match_has_brought_is_kept_whenever_one_leaves() => new Leaver(game, static () => new Tarnvey()).Check(
        () =>
        {
            // Signs in only when asked for a name; once one is kept, the game opens on the base
            // page.
            if (BehaviourBase.UI!.CurrentPage == Page.Login)
                Enter("Ann");
        },
        static () =>
        {
            StaticType.Statistics.Reaction(Message.StatisticUpdate, StatisticParameter.Frags, 3f, true);
            StaticType.Statistics.Reaction(Message.Result, true, BattleResult.Victory, ResultContext.CalculatedResult);
        },
        static () => (Purse.Credits, Purse.Expa, Records.Credits.Data!.Value));

    [Fact]
    public void Who_closes_the_game_in_the_middle_of_a_purchase_has_bought_nothing()
    {
        Enter("Ann");
        Click("Menu/camp_shop");
        game.Click("Armory/Thorn/Buy");
        // The question is still open here, so neither the money nor the pistol's place may have
        // changed.
        game.Restart();
        Start();
        Assert.Equal((1_000_000, 101), (Purse.Credits, Purse.GetWeaponIdInSlot(WeaponSlot.Secondary)));
    }

    [Fact]
    public void A_double_click_answers_no_question_that_it_has_asked()
    {
        Enter("Ann");
        Click("Menu/camp_shop");
        game.Click("Armory/Thorn/Buy");
        game.Seconds(0.3);
        // A click 0.3 seconds after the question is ignored. The next comes after a further 0.7
        // and pays the 60,000.
        Click("Deal/shop_yes");
        Assert.Equal(1_000_000, Purse.Credits);
        Click("Deal/shop_yes");
        Assert.Equal(940_000, Purse.Credits);
    }

    [Fact]
    public void Whoever_has_answered_too_soon_answers_again_without_a_rest()
    {
        Enter("Ann");
        Click("Menu/camp_shop");
        game.Click("Armory/Thorn/Buy");
        game.Seconds(0.3);
        game.Click("Deal/shop_yes");
        // The second answer comes 0.6 seconds after the question but only 0.3 after the early
        // click. It must count, so an early click may not start the wait afresh.
        game.Seconds(0.3);
        Click("Deal/shop_yes");
        Assert.Equal(940_000, Purse.Credits);
    }

    [Fact]
    public void Enter_answers_however_soon()
    {
        Enter("Ann");
        Click("Menu/camp_shop");
        game.Click("Armory/Thorn/Buy");
        game.Seconds(0.2);
        // At 0.2 seconds a click would be too soon; the key has no such wait.
        game.Press(Key.Enter);
        game.Seconds(0.3);
        Assert.Equal(940_000, Purse.Credits);
    }

    [Fact]
    public void Whoever_sells_what_he_carries_has_the_usual_thing_again()
    {
        Enter("Ann");
        Click("Menu/camp_shop");
        Click("Armory/Thorn/Buy");
        Click("Deal/shop_yes");
        Assert.Equal((940_000, 102), (Purse.Credits, Purse.GetWeaponIdInSlot(WeaponSlot.Secondary)));
        Assert.Contains("buy", Hearing.Now);
        Click("Armory/Sell");
        Click("Deal/shop_yes");
        Assert.Contains("coin", Hearing.Now);
        // Selling gives back 48,000 of the 60,000 paid, and the place falls back to 101 instead of
        // staying empty.
        Assert.Equal((988_000, 101), (Purse.Credits, Purse.GetWeaponIdInSlot(WeaponSlot.Secondary)));
    }

    [Fact]
    public void Only_a_rifle_that_fires_by_itself_is_said_to()
    {
        Enter("Ann");
        var warning = game.Find("Card/camp_by_itself");
        Assert.True(warning.IsActive);
        Click("Rifles/weapons.heron");
        Assert.False(warning.IsActive);
    }

    [Fact]
    public void The_chosen_rifle_stays_chosen()
    {
        Enter("Ann");
        Click("Rifles/weapons.heron");
        game.Restart();
        Start();
        Assert.Equal("weapons.heron", (Records.Weapons.Data!.Current as ReferenceWeapon)?.Id);
        // A damaged file may have lost the choice.
        foreach (var weapon in Records.Weapons.Data.Items.OfType<DataWeapon>())
            weapon.SetUse(false);
        game.Restart();
        Start();
        Assert.NotNull(Records.Weapons.Data!.Current);
    }

    [Fact]
    public void Whoever_wants_to_leave_is_asked_and_stays_with_a_key()
    {
        Enter("Ann");
        StaticType.UI.Reaction(Message.MainMenuToExit);
        game.Seconds(0.7);
        Assert.True(game.Find("exit_yes").IsActive);
        // Escape answers the question with no, so he is back on the base page.
        game.Press(Key.Escape);
        game.Seconds(0.7);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
    }
}
