/*
 * Checks the rules of a match: rounds, sides, damage, death and return, and what counts as a deed.
 * Most tests start a Duel, wait with PlayUntil for a phase, then move seats or deal damage
 * directly and read hit points, scores or pages. Seat 0 is the player with ID 1; seats 0 to 2 form
 * team 0 and seats 3 to 5 team 1. Phases follow in the order WaitingForStart, Game, Result, so
 * tests which need the next round pass through Result first.
 */
using System.Numerics;

namespace Fairground.Tarnvey.Tests;

public sealed class MatchTests
{
    [Fact]
    public void Three_rounds_lead_from_the_camp_and_back()
    {
        using var duel = new Duel();
        Assert.Equal([0, 0, 0, 1, 1, 1], Duel.Seats.Select(seat => seat.Team));
        // The credits are read as a number now, for the comparison after the match.
        var (hand, credits) = (new Newcomer(duel.Game), Records.Credits.Data!.Value);
        for (var round = 0; round < 3; round++)
        {
            // Here the player is steered by Newcomer and does not just stand about, as he does
            // under PlayUntil of the Duel.
            hand.PlayUntil(() => Duel.Master.Phase == GamePhase.Result);
            Assert.True(Duel.ScoreOf(0) + Duel.ScoreOf(1) > 0);
            // Whoever lies there has had the table open, and reads the news a frame later.
            duel.Game.Frames(1);
            var sign = duel.Game.Find("Result/Table").GetBelow<RoundSign>()!.Get<Label>()!;
            // Passes 0 and 1 expect "Round 1" and "Round 2"; the last expects the news of the
            // whole match instead.
            Assert.Contains(round < 2 ? $"Round {round + 1}" : "the match", sign.Text);
            // After the third round there is no next one to wait for. PlayUntil gives up after 200
            // seconds at the latest, so the loop ends all the same.
            duel.PlayUntil(GamePhase.WaitingForStart);
        }
        duel.Game.Seconds(2);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
        // Leaving the match must clear the seats and bring back the unit of the camp.
        Assert.Empty(Duel.Seats);
        Assert.NotNull(StaticType.UnitsLoader.Instance<MarksmenLoader>()!.CurrentUnit);
        Assert.True(Records.Credits.Data!.Value > credits);
    }

    [Fact]
    public void Nobody_is_hurt_before_the_curtain_falls_and_never_by_his_own_side()
    {
        using var duel = new Duel();
        var (friend, enemy) = (Duel.Seats[1], Duel.Seats[3]);
        // Hit deals 10 and returns what is left. Before the start both keep 100; afterwards the
        // friend still has 100 and the enemy 100 - 10 = 90.
        Assert.Equal((100, 100), (Hit(friend), Hit(enemy)));
        duel.PlayUntil(GamePhase.Game);
        Assert.Equal((100, 90), (Hit(friend), Hit(enemy)));

        // A shot of the player's at the chest.
        static float Hit(LocalSync seat)
        {
            var chest = seat.Object.Descendant("Front")!.Get<Collider>()!;
            BehaviourBase.CollidersContainer!.GetCollider(chest)!
                .Process(1, chest, new() { [SettingName.Damage] = new(10, 10, 10) }, Vector3.Zero, team: 0);
            return seat.Get<HitPointsSystem>()!.HitPoints.Current;
        }
    }

    /// <summary>From one bot at another, over twenty metres.</summary>
    [Theory]
    [InlineData(Bones.Chest, false)]
    [InlineData(Bones.Hat, true)]
    public void A_shot_passes_through_friends_and_only_knocks_off_a_hat(string part, bool isHarmless)
    {
        // Bots are stopped and set in a row thirty metres above the town, so nothing but the
        // friend, at 4 of the 20 metres, is in the line of fire.
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        foreach (var brain in Scenes.All<AIMarksman>())
            brain.Enabled = false;
        duel.Game.Seconds(1);
        var (shooter, friend, enemy) = (Duel.Seats[1], Duel.Seats[2], Duel.Seats[4]);
        var roof = 30 * Vector3.UnitY;
        (shooter.Transform.Position, friend.Transform.Position, enemy.Transform.Position) =
            (roof, roof + 4 * Vector3.UnitX, roof + 20 * Vector3.UnitX);
        var hat = enemy.Object.Descendant(Bones.Hat)!;
        // Multiplying by UnitY keeps only the height of the mesh's upper corner, which gives the
        // middle of the top. Five centimetres lower, the mark lies inside the hat and not on its
        // edge.
        var crown = hat.Transform.ToWorld(hat.Get<MeshDrawer>()!.Mesh!.Bounds.Max * Vector3.UnitY) - 0.05f * Vector3.UnitY;
        var mark = part == Bones.Hat ? crown : enemy.Get<Presence>()!.Chest;
        var weapon = (WeaponBehavior)shooter.Get<IWeaponSwitcher>()!.CurrentWeapon!;
        // The weapon aims at a transform, so the mark has to be an object in the scene.
        weapon.Reaction(Message.Targetting, duel.Game.Add(new SceneObject("mark", mark)).Transform);
        Assert.True(weapon.Use());
        duel.Game.Frames(2);
        Assert.Equal((100, isHarmless), (LifeOf(friend), LifeOf(enemy) == 100));
        // A hat that was hit has left its parent by more than two centimetres; after a shot at the
        // chest it still sits there.
        Assert.Equal(isHarmless, Vector3.Distance(hat.Transform.Position, hat.Parent!.Transform.Position) > 0.02f);
    }

    static float LifeOf(LocalSync seat) => seat.Get<HitPointsSystem>()!.HitPoints.Current;

    [Fact]
    public void Whoever_fires_at_the_curtain_begins_with_a_full_magazine()
    {
        using var duel = new Duel();
        var rounds = Duel.Me.Get<IWeaponSwitcher>()!.CurrentWeapon!.SettingsContainer!.GetSetting(SettingName.Cage);
        // One round leaves the magazine of five before the start. At the start it must be full
        // again and the shot forgotten.
        duel.Game.Press(Key.MouseLeft);
        duel.Game.Seconds(1);
        Assert.Equal(4, rounds.Current);
        duel.PlayUntil(GamePhase.Game);
        duel.Game.Frames(1);
        Assert.Equal(5, rounds.Current);
        var statistics = (Statistics)StaticType.Statistics.Instance()!;
        Assert.Equal(0, statistics.GetItem(StatisticParameter.Shots, 0));
        // From now on it counts, also that it has met nobody.
        Duel.Master.CountShot();
        Assert.Equal((1, 0), (statistics.GetItem(StatisticParameter.Shots, 0), statistics.GetItem(StatisticParameter.Hits, -1)));
    }

    [Fact]
    public void Powder_hurts_whoever_stands_beside_it()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        var (barrel, victim) = (Scenes.First<DamageableObject>()!, Duel.Seats[4]);
        // Set right above the barrel, near enough to be hurt. The range below also demands that a
        // full life survives it.
        victim.Transform.Position = barrel.Transform.Position + 2 * Vector3.UnitY;
        barrel.Get<CrashableObject>()!.GetDamage(1, 100, default);
        duel.Game.Frames(3);
        Assert.InRange(victim.Get<HitPointsSystem>()!.HitPoints.Current, 1, 99);
    }

    [Fact]
    public void No_side_gains_by_its_own_powder()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        var (barrel, life) = (Scenes.First<DamageableObject>()!, Duel.Me.Get<HitPointsSystem>()!);
        Duel.Me.Transform.Position = barrel.Transform.Position + 2 * Vector3.UnitY;
        // With one point left the blast is sure to kill, which it would not do to a full life.
        life.HitPoints.Current = 1;
        duel.Game.Press(Key.MouseLeft);
        // The 1 is the player's own ID, so he causes the blast that kills him. The point goes to
        // the other side: 0 to 1.
        barrel.Get<CrashableObject>()!.GetDamage(1, 100, default);
        duel.Game.Frames(3);
        Assert.Equal((true, 0, 1), (life.HitPoints.Minimum, Duel.ScoreOf(0), Duel.ScoreOf(1)));
        Assert.Equal("You stood too near a blast. Back in 7 s", Scenes.First<DeathView>()!.Words!.Text);
    }

    [Fact]
    public void Everybody_begins_at_a_place_of_his_own_and_nobody_before_the_player()
    {
        // Places depend on chance, so ten seeds are tried. A bare TestGame is used because the
        // Duel would only return when the cover may long be gone.
        for (var seed = 1; seed <= 10; seed++)
        {
            using var game = new TestGame(1280, 720);
            Chance.Seed(seed);
            game.Play(new Tarnvey());
            game.Seconds(1);
            StaticType.UI.Reaction(Message.ToBattle, GameMode.Squad, true);
            game.Frames(1);
            var cover = Scenes.First<LevelCover>()!.Cloth!;
            // The cloth must be opaque from the first frame, while people are still being put in
            // their places.
            Assert.Equal(1, cover.Alpha);
            while (cover.Object.IsActive)
                game.Frames(1);
            var places = Duel.Seats.Select(static seat => seat.Transform.Position).ToList();
            // The count includes the place itself, so 1 means that nobody else is within two
            // metres.
            Assert.All(places, place => Assert.True(places.Count(other => Vector3.Distance(place, other) < 2) == 1));
            var ahead = BehaviourBase.MainCamera!.Camera.Transform.Forward;
            // The player at index 0 is left out, as his distance to himself has no direction. A
            // product below 0.7 means more than about 45 degrees off his view; beyond six metres
            // anybody may stand ahead.
            Assert.All(places[1..].Where(place => Vector3.Distance(place, places[0]) < 6), place =>
                Assert.True(Vector3.Dot(Vector3.Normalize(place - places[0]), ahead) < 0.7f));
        }
    }

    /// <summary>While the others come one by one, and in the middle of the game.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_leaves_before_the_end_is_back_in_the_camp_and_can_fight_again(bool hasBegun)
    {
        using var duel = new Duel();
        if (hasBegun)
            duel.PlayUntil(GamePhase.Game);
        // Twice, so that what the first departure leaves behind would show in the second.
        for (var time = 0; time < 2; time++)
        {
            StaticType.UI.Reaction(Message.ApplyWindowApply, true, Page.Base);
            duel.Game.Seconds(1);
            Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
            StaticType.UI.Reaction(Message.ToBattle, GameMode.Squad, true);
            duel.Game.Seconds(1);
            // A new match begins with waiting for players, whatever phase the abandoned one had
            // reached.
            Assert.Equal(GamePhase.WaitingForPlayers, Duel.Master.Phase);
        }
        duel.PlayUntil(GamePhase.Game);
        // Six seats and not more: nobody from the abandoned matches may remain.
        Assert.Equal((6, Page.Battle), (Duel.Seats.Count, BehaviourBase.UI!.CurrentPage));
    }

    [Fact]
    public void The_table_closes_with_its_key_although_the_pause_came_between()
    {
        using var duel = new Duel();
        // The table is still closed, so it is found only by searching inactive objects too.
        var table = Scenes.First<WindowResult>(alsoInactive: true)!;
        duel.Game.Hold(Key.Tab);
        duel.Game.Frames(2);
        Assert.True(table.Object.IsActive);
        duel.Game.Press(Key.Escape);
        // The key is let go during the pause, and the table must not miss it.
        duel.Game.Release(Key.Tab);
        duel.Game.Press(Key.Escape);
        duel.Game.Seconds(1);
        Assert.Equal((Page.Battle, false), (BehaviourBase.UI!.CurrentPage, table.Object.IsActive));
    }

    [Fact]
    public void Who_falls_at_the_end_of_a_round_lies_there_until_the_next_one()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        duel.PlayUntil(GamePhase.Result);
        var life = Duel.Me.Get<HitPointsSystem>()!;
        life.Damage(1, ColliderType.Body, 200);
        // One second longer than death lasts during the game, so he would have risen by now if the
        // round were still on.
        duel.Game.Seconds(HitPointsSystem.SecondsDead + 1);
        Assert.Equal((GamePhase.Result, true), (Duel.Master.Phase, life.HitPoints.Minimum));
        duel.PlayUntil(GamePhase.WaitingForStart);
        duel.Game.Seconds(1);
        Assert.Equal(100, life.HitPoints.Current);
    }

    [Fact]
    public void A_bot_who_falls_while_running_runs_again()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        var (bot, life) = (Duel.Seats[3].Transform, Duel.Seats[3].Get<HitPointsSystem>()!);
        // Runs until the bot covers at least 0.05 in one frame. The place is noted before each
        // frame and compared after it, and the first comparison is always equal, so at least one
        // frame is played.
        for (var place = bot.Position; Vector3.Distance(place, bot.Position) < 0.05f; duel.Game.Frames(1))
            place = bot.Position;
        life.Damage(1, ColliderType.Body, 200);
        // Minimum is true as long as he has no hit points, that is, until he rises.
        while (life.HitPoints.Minimum)
            duel.Game.Frames(1);
        var risen = bot.Position;
        duel.Game.Seconds(2);
        Assert.True(Vector3.Distance(risen, bot.Position) > 2);
    }

    [Fact]
    public void What_everybody_gets_anew_is_no_find()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        var (life, weapon) = (Duel.Me.Get<HitPointsSystem>()!, Duel.Me.Get<IWeaponSwitcher>()!.CurrentWeapon!);
        duel.Game.Press(Key.MouseLeft);
        var reserve = weapon.SettingsContainer!.GetSetting(SettingName.Ammunition);
        // Takes from the reserve, so that his return has something to fill up.
        reserve.Current -= 5;
        duel.Game.Seconds(3);
        duel.Game.Press(Key.MouseLeft);
        life.Damage(1, ColliderType.Body, 200);
        duel.Game.Seconds(HitPointsSystem.SecondsDead + 1);
        Assert.Equal((100, reserve.Max), (life.HitPoints.Current, reserve.Current));
        duel.PlayUntil(GamePhase.Result);
        // A second way to be restored: slightly hurt after the round, he is healed by the next
        // start instead of by rising.
        life.Damage(1, ColliderType.Body, 10);
        duel.PlayUntil(GamePhase.WaitingForStart);
        // Neither refill may count as picking something up, so Take is still open.
        Assert.Contains(StaticType.QuestDispatcher.Instance<IQuestsController>()!.GetCurrent(), quest => quest.ID == (int)Deed.Take);
    }
}
