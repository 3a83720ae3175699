/*
 * Checks what the player sees and can press during a match. Each test starts its own Duel, which
 * is seeded and returns once the phase is WaitingForStart; PlayUntil then moves on to the phase
 * wanted. The tests act through messages, keys or direct damage, let some frames pass so that the
 * HUD can follow, and read labels, pages or active objects. Scenes.First skips inactive objects,
 * so null there means that a window is closed. Disposing the Duel ends its game.
 */
using System.Numerics;

namespace Fairground.Tarnvey.Tests;

public sealed class HudTests
{
    [Fact]
    public void Whom_one_looks_at_is_named()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        Assert.NotNull(Scenes.First<BattleInfo>());
        var (eye, friend) = (BehaviourBase.MainCamera!.Camera.Transform, Duel.Seats[2]);
        // Also while he kneels.
        for (var i = 0; i < 5; i++)
        {
            // Placed anew before each frame, so that his own movement cannot carry him out of
            // sight. One unit lower, the view meets his body and not his feet.
            friend.Transform.Position = eye.Position + 3 * eye.Forward - Vector3.UnitY;
            duel.Game.Frames(1);
        }
        // Hidden plates are counted too: six seats without the player make five, of which only the
        // friend's may be active.
        var plates = Scenes.All<LoginContext>(alsoInactive: true);
        Assert.Equal(5, plates.Count);
        Assert.Equal([friend.NickName], plates.Where(plate => plate.Object.IsActive).Select(plate => plate.Label!.Text));
    }

    [Fact]
    public void Each_deed_is_struck_off_the_diary_once_it_is_done()
    {
        using var duel = new Duel();
        var diary = Scenes.First<QuestsController>()!;
        // The count runs down through the test: 6 open, 2 done by the head shot, 2 more by the
        // leap, blast and shot, then Take, which leaves Round.
        Assert.Equal(6, diary.GetCurrent().Count);
        duel.PlayUntil(GamePhase.Game);
        Assert.Empty(diary.GetCompleted());
        var me = Duel.Me;
        Duel.Seats[4].Get<HitPointsSystem>()!.Damage(Duel.Seats[0].ViewID, ColliderType.Head, 400);
        // Compared without sorting, so Hit has to be completed before Head.
        Assert.Equal([(int)Deed.Hit, (int)Deed.Head], diary.GetCompleted().Select(quest => quest.ID));
        duel.Game.Seconds(2);
        // Lifted off the ground, so that the shot below is fired in the air.
        me.Transform.Position += 4 * Vector3.UnitY;
        // A barrel goes off before one hears of the shot.
        StaticType.ExplosionSystem.Instance<IExplosionSystem>()!.Explosion(-1, Vector3.Zero, new Settings(), -1);
        StaticType.Input.Event(Message.Button, ButtonKey.Fire1, ButtonMode.Press);
        duel.Game.Frames(2);
        Assert.Equal([(int)Deed.Take, (int)Deed.Round], diary.GetCurrent().Select(quest => quest.ID).Order());
        // He needs none of it.
        me.Transform.Position = Scenes.First<PickUpBonus>()!.Transform.Position;
        // A few frames are needed for the bonus to notice who stands on it.
        duel.Game.Frames(4);
        Assert.Equal([(int)Deed.Round], diary.GetCurrent().Select(quest => quest.ID));
    }

    [Fact]
    public void Each_round_begins_with_bare_eyes()
    {
        using var duel = new Duel();
        // PlayUntil returns at once if the phase is already there, and a Duel begins in
        // WaitingForStart. Going through Result first makes the later call wait for the next
        // round.
        duel.PlayUntil(GamePhase.Result);
        StaticType.UI.Reaction(Message.Zoom, true);
        Assert.True(Scenes.First<Scope>()!.InZoom);
        duel.PlayUntil(GamePhase.WaitingForStart);
        Assert.False(Scenes.First<Scope>()!.InZoom);
    }

    [Fact]
    public void The_dead_look_around_until_they_rise()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        Duel.Me.Get<HitPointsSystem>()!.Damage(Duel.Seats[4].ViewID, ColliderType.Body, 500);
        // The table opens by itself some time after the fall, not in the same frame.
        duel.Game.Seconds(1);
        Assert.True(Scenes.First<WindowResult>()!.Object.IsActive);
        // Who clicks at the table doesn't fire.
        var rounds = Duel.Me.Get<IWeaponSwitcher>()!.CurrentWeapon!.SettingsContainer!.GetSetting(SettingName.Cage);
        // Copied as a number before the click, since the setting itself would change along with a
        // shot.
        var loaded = rounds.Current;
        StaticType.Input.Event(Message.Button, ButtonKey.Fire1, ButtonMode.Press);
        Assert.Equal(loaded, rounds.Current);
        duel.Game.Press(Key.V);
        duel.Game.Seconds(1);
        // Looking around replaces the table, so no active WindowResult is left.
        Assert.Null(Scenes.First<WindowResult>());
        Assert.Equal("Western tower", Scenes.First<CameraName>()!.Label!.Key);
        // 1 + 1 + 6 = 8 seconds since the fall, which is past the 7 he has to wait. The view then
        // returns to his own eyes.
        duel.Game.Seconds(6);
        Assert.Null(Scenes.First<CameraName>());
        Assert.True(BehaviourBase.MainCamera!.Camera.Enabled);
        Assert.Equal("iSpawn".Translate(), Scenes.First<WindowAnnoncement>()!.Label!.Text);
    }

    [Theory]
    [InlineData("Head", "Rustle hit you in the head. Back in 7 s")]
    [InlineData("Rear", "Rustle hit you in the back. Back in 7 s")]
    [InlineData("Front", "Rustle got you. Back in 7 s")]
    public void Whoever_falls_reads_how_it_came(string place, string words)
    {
        // The words name Rustle, so they hold for the Duel's default seed, which gives seat 3 that
        // name.
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        var (part, enemy) = (Duel.Me.Get<HitPointsSystem>()!.Colliders.First(part => part.Name == place), Duel.Seats[3]);
        // Goes through the collider instead of calling Damage, because the sentence depends on the
        // part that was hit. 100 damage takes the whole life at once.
        BehaviourBase.CollidersContainer!.GetCollider(part)!
            .Process(enemy.ViewID, part, new() { [SettingName.Damage] = new(100, 100, 100) }, Vector3.Zero, enemy.Team);
        duel.Game.Frames(2);
        Assert.Equal(words, Scenes.First<DeathView>()!.Words!.Text);
    }

    [Fact]
    public void Whoever_is_down_when_the_round_ends_reads_how_it_stands_now()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        Duel.Me.Get<HitPointsSystem>()!.Damage(Duel.Seats[4].ViewID, ColliderType.Body, 500);
        duel.Game.Seconds(1);
        var sign = duel.Game.Find("Result/Table").GetBelow<RoundSign>()!.Get<Label>()!;
        Assert.Equal("Round 1 of 3", sign.Text);
        // Counted by hand while the table is already open: the sign has to follow the news and not
        // only read it on opening.
        StaticType.Connector.Instance<LocalConnector>()!.CountRound(BattleResult.Victory);
        duel.Game.Frames(2);
        Assert.Equal("Round 1 of 3, won 1 : 0", sign.Text);
    }

    [Fact]
    public void Nothing_moves_behind_any_page_and_one_can_leave_from_the_menu()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        duel.Game.Press(Key.Escape);
        Assert.Equal(Page.ExitMenu, BehaviourBase.UI!.CurrentPage);
        // Clock and a bot's place are taken after the menu is open, so they must be equal to the
        // digit 3.5 seconds later.
        var (clock, place) = (Duel.Master.Timer.Current, Duel.Seats[1].Transform.Position);
        duel.Game.Seconds(3.5);
        Assert.Equal((clock, place), (Duel.Master.Timer.Current, Duel.Seats[1].Transform.Position));
        // What was called out goes all the same.
        Assert.Null(Scenes.First<WindowAnnoncement>());
        duel.Game.Press(Key.Escape);
        Assert.Equal((Page.Battle, 1), (BehaviourBase.UI.CurrentPage, Time.Scale));
        // Requested one after another without returning to the battle, so changing from page to
        // page must not start time again.
        foreach (var page in new[] { Page.Inventory, Page.Settings, Page.Language, (Page)10_001 })
        {
            StaticType.UI.Reaction(Message.RequestPage, page);
            Assert.Equal(0, Time.Scale);
        }
        // Escape opens the menu only from the battle, so the test goes back there first.
        StaticType.UI.Reaction(Message.RequestPage, Page.Battle);
        duel.Game.Seconds(0.2);
        duel.Game.Press(Key.Escape);
        duel.Game.Seconds(1);
        duel.Game.Click("Menu/pause_base");
        // The question has to be open before its button can be clicked.
        duel.Game.Seconds(1);
        duel.Game.Click("MenuQuestion/exit_yes");
        duel.Game.Seconds(2);
        // The scale must be 1 again, or the camp would stand still after the pause.
        Assert.Equal((Page.Base, 1), (BehaviourBase.UI.CurrentPage, Time.Scale));
    }

    [Fact]
    public void An_empty_slot_does_not_stand_below_the_score()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        duel.Game.Hold(Key.Tab);
        duel.Game.Seconds(0.5);
        Assert.True(Scenes.First<WindowResult>()!.Object.IsActive);
        // Searches hidden rows as well, so an empty slot may not even exist unseen.
        Assert.DoesNotContain(Scenes.All<ItemShopBattle>(alsoInactive: true), static row => row.ID == Wares.Nothing);
        duel.Game.Release(Key.Tab);
    }

    [Fact]
    public void One_key_opens_the_bag_and_closes_it_each_time()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        for (var i = 0; i < 3; i++)
        {
            duel.Game.Press(Key.I);
            duel.Game.Seconds(0.5);
            // The pass number is part of the compared pair only so that a failure tells which pass
            // it was.
            Assert.Equal((i, Page.Inventory), (i, BehaviourBase.UI!.CurrentPage));
            duel.Game.Press(Key.I);
            duel.Game.Seconds(0.5);
            Assert.Equal((i, Page.Battle), (i, BehaviourBase.UI.CurrentPage));
            // The table's key is pressed between two passes, so that the bag must also open after
            // another window was used.
            duel.Game.Press(Key.Tab);
            duel.Game.Seconds(0.5);
        }
    }

    [Fact]
    public void With_a_free_pointer_one_reads_what_lies_there()
    {
        using var duel = new Duel();
        // Copied, so that moving the rifle leaves the loaded resource alone.
        var (eye, rifle) = (BehaviourBase.MainCamera!.Camera.Transform, Resources.Load<SceneObject>("Rifles/Heron")!.Copy());
        StaticType.WeaponsLoader.Instance<IWeaponsLoader>()!.PrepareModelToSpawn(rifle);
        // The middle of the screen lies along the camera's forward direction, where the rifle is
        // put three units away.
        duel.Game.Point(Display.Size / 2);
        duel.Game.Hold(Key.LeftAlt);
        rifle.Transform.Position = eye.Position + 3 * eye.Forward;
        duel.Game.Frames(3);
        Assert.Equal("Heron", duel.Game.Find("Hud/Pointed").Get<ThingName>()!.Label!.Text);
        duel.Game.Release(Key.LeftAlt);
        duel.Game.Seconds(0.5);
        // Without the key the pointer is caught again and the name must go, although the rifle
        // still lies there.
        Assert.Null(Scenes.First<ThingName>());
    }
}
