/*
 * Tries out the special weapons in a running duel: what they hit, what the screen shows of them
 * and what becomes of them when the round ends. The constructor plays up to the Game phase and
 * switches all marksmen off, so that they don't disturb a test. Most tests then place an enemy
 * with Meet and arm the player with Take, which leaves the mouse button held. For the grenade and
 * the scarecrow it is the release that throws or sets up.
 */
using System.Numerics;

namespace Fairground.Tarnvey.Tests;

public sealed class ArmsTests : IDisposable
{
    const int Thorn = 102, Lobber = 201, Whistler = 202, Scarecrow = 203;

    readonly Duel duel = new();

    public ArmsTests()
    {
        duel.PlayUntil(GamePhase.Game);
        // The one test that needs enemies who shoot switches their brains on again itself.
        foreach (var brain in Scenes.All<AIMarksman>())
            brain.Enabled = false;
    }

    public void Dispose() => duel.Dispose();

    /// <summary>Holds it back for a moment.</summary>
    void Take(int weapon)
    {
        // The two seconds let the change of weapons end before the button goes down. It is still
        // down when this returns, so the caller decides when to let go.
        Loadout.Take(Duel.Me, Arms.Find(weapon)!, dropCurrent: false);
        duel.Game.Seconds(2);
        duel.Game.Hold(Key.MouseLeft);
        duel.Game.Seconds(0.3);
    }

    /// <summary>An enemy stands there.</summary>
    static LocalSync Meet(float metresAhead)
    {
        var enemy = Duel.Seats[4];
        // He is placed along the camera's view and not the body's, so that he stands where the
        // player aims.
        enemy.Transform.Position = Duel.Me.Transform.Position + metresAhead * BehaviourBase.MainCamera!.Camera.Transform.Forward;
        // Whoever happens to crouch gets one press of the sit button to bring him up. Sent to
        // somebody upright it would do the opposite, hence the question first.
        if (enemy.Get<Presence>()!.IsLow)
            enemy.Get<SimpleController>()!.Reaction(Message.Button, ButtonKey.Sit, ButtonMode.Down);
        return enemy;
    }

    [Fact]
    public void A_rocket_hurts_whom_it_meets()
    {
        // The enemy has to stand there before Take, because holding the button is enough to fire
        // the rocket.
        var enemy = Meet(metresAhead: 12);
        Take(Whistler);
        duel.Game.Seconds(1);
        Assert.InRange(enemy.Get<HitPointsSystem>()!.HitPoints.Current, 0, 50);
    }

    [Fact]
    public void Who_blows_a_barrel_up_has_hit_those_beside_it()
    {
        var (enemy, barrel) = (Duel.Seats[4], Scenes.First<DamageableObject>()!);
        enemy.Transform.Position = barrel.Transform.Position + 2 * Vector3.UnitY;
        // With 1 left, any harm at all fells him.
        enemy.Get<HitPointsSystem>()!.HitPoints.Current = 1;
        duel.Game.Seconds(1);
        // Just too far away for the rocket itself.
        var rocket = new Settings { [SettingName.Damage] = new(500, 500, 500), [SettingName.Radius] = new(1) };
        // The explosion is raised directly in the name of seat 0. The deed and the quest must
        // therefore be credited through the barrel that it sets off.
        StaticType.ExplosionSystem.Instance<IExplosionSystem>()!.Explosion(
            Duel.Seats[0].ViewID, 1, 0, barrel.Transform.Position + 0.1f * Vector3.UnitY, rocket);
        duel.Game.Frames(3);
        Assert.Equal((1, 0), duel.Deeds);
        var diary = StaticType.QuestDispatcher.Instance<IQuestsController>()!;
        Assert.Contains(diary.GetCompleted(), static quest => quest.ID == (int)Deed.Barrel);
    }

    [Fact]
    public void A_blow_is_one_hit_however_much_of_somebody_it_meets()
    {
        var enemy = Meet(metresAhead: 1.1f);
        Loadout.Take(Duel.Me, Arms.Find(Thorn)!, dropCurrent: true);
        duel.Game.Seconds(2);
        // One press, where Take would hold the button, so that a single blow is asked for and the
        // count of hits below can be exact.
        duel.Game.Press(Key.MouseLeft);
        duel.Game.Frames(2);
        Assert.True(enemy.Get<HitPointsSystem>()!.HitPoints.Minimum);
        Assert.Equal(1, ((Statistics)StaticType.Statistics.Instance()!).GetItem(StatisticParameter.Hits, 0));
    }

    [Fact]
    public void Nothing_flies_on_into_the_camp()
    {
        Take(Lobber);
        duel.Game.Release(Key.MouseLeft);
        duel.Game.Frames(2);
        // The shell must be in the air first, or its absence afterwards would prove nothing.
        Assert.NotNull(Scenes.First<ShellBehavior>());
        StaticType.UI.Reaction(Message.ApplyWindowApply, true, Page.Base);
        duel.Game.Seconds(0.5);
        Assert.Null(Scenes.First<ShellBehavior>());
    }

    [Fact]
    public void A_grenade_flies_along_the_arc_that_one_sees_to_where_one_looks()
    {
        var enemy = Meet(metresAhead: 15);
        Take(Lobber);
        var arc = Scenes.First<LineDrawer>()!;
        // The arc is read while the button is still held, for it vanishes with the throw. Its last
        // point must lie within 2 of the enemy, whom Meet has put in the line of sight.
        Assert.InRange(Vector3.Distance(arc.Points[^1], enemy.Transform.Position), 0, 2);
        duel.Game.Release(Key.MouseLeft);
        // Long enough for the flight and the explosion.
        duel.Game.Seconds(5);
        Assert.False(arc.Object.IsActive);
        Assert.True(enemy.Get<HitPointsSystem>()!.HitPoints.Current < 100);
    }

    [Fact]
    public void What_one_has_laid_down_is_no_longer_on_ones_back()
    {
        StaticType.StackController.Instance<StackController>()!.AddToStack(Lobber, 0);
        // Without dropCurrent the weapon that was in hand is kept. The Lobber itself is laid down
        // by the second call, which passes true, and only then may its row on the back disappear.
        Loadout.Take(Duel.Me, Arms.Find(Lobber)!, dropCurrent: false);
        var back = Scenes.First<ShownCarried>()!.Row!;
        Assert.True(back.Active);
        Loadout.Take(Duel.Me, Arms.Find(Whistler)!, dropCurrent: true);
        Assert.False(back.Active);
    }

    [Fact]
    public void One_sees_when_the_next_scarecrow_is_ready()
    {
        var stack = StaticType.StackController.Instance<StackController>()!;
        stack.AddToStack(Scarecrow, 0);
        stack.Refresh();
        Take(Scarecrow);
        // Letting go sets the first one up, and from here the charge for the next begins near
        // zero.
        duel.Game.Release(Key.MouseLeft);
        duel.Game.Frames(3);
        var charge = Scenes.First<ChargeCarried>()!.Gauge!;
        Assert.InRange(charge.Value, 0, 0.1f);
        // Loading takes about 40 seconds: after 20 the gauge stands near a half, after 41 it is
        // full. Had the key in between begun it anew, the last 21 seconds would have brought it
        // only to about a half again.
        duel.Game.Seconds(20);
        // Whoever asks for it again doesn't begin anew.
        duel.Game.Press(Key.R);
        Assert.InRange(charge.Value, 0.4f, 0.6f);
        duel.Game.Seconds(21);
        Assert.Equal(1, charge.Value);
    }

    /// <summary>There is nothing to load, and it would take a third of the round.</summary>
    [Fact]
    public void Reloading_leaves_a_scarecrow_as_it_is_that_is_ready()
    {
        Take(Scarecrow);
        // The key is pressed while the scarecrow is held ready. If that began a reload, the
        // release right after it would set nothing up.
        duel.Game.Press(Key.R);
        duel.Game.Release(Key.MouseLeft);
        duel.Game.Frames(2);
        Assert.NotNull(Scenes.First<Sentry>());
    }

    [Fact]
    public void Whoever_holds_a_scarecrow_into_the_sky_is_told_to_look_lower()
    {
        var hint = Scenes.First<GroundHint>()!.Get<CanvasGroup>()!;
        Look(360, 960);
        Take(Scarecrow);
        Assert.Equal(1, hint.Alpha, 0.1f);
        // While the hint shows, letting go must not set anything up.
        duel.Game.Release(Key.MouseLeft);
        Assert.Null(Scenes.First<Sentry>());
        // The way back begins at 960, where the first look ended, so its first step doesn't turn
        // the view and the second undoes the whole turn.
        Look(960, 360);
        // The button was let go above, so it has to be held once more before the hint can be
        // judged.
        duel.Game.Hold(Key.MouseLeft);
        duel.Game.Seconds(0.5);
        Assert.Equal(0, hint.Alpha, 0.1f);

        void Look(float from, float to)
        {
            duel.Game.Point(new Vector2(640, from));
            duel.Game.Point(new Vector2(640, to));
            duel.Game.Seconds(0.3);
        }
    }

    [Fact]
    public void Who_changes_weapons_while_he_loads_has_both_hands_on_the_rifle_again()
    {
        duel.Game.Press(Key.R);
        // One second in, he is still loading, and the change of weapons interrupts it.
        duel.Game.Seconds(1);
        duel.Game.Press(Key.Digit2);
        duel.Game.Seconds(4);
        duel.Game.Press(Key.Digit1);
        duel.Game.Seconds(1);
        // Looks at every hand place in the scene, not only at those of the player.
        Assert.All(Scenes.All<IKController>().SelectMany(static hands => hands.Elements), static place => Assert.True(place.Active));
    }

    [Fact]
    public void A_scarecrow_fires_at_enemies_alone()
    {
        Take(Scarecrow);
        // As long as the button is held nothing stands yet.
        Assert.Null(Scenes.First<Sentry>());
        duel.Game.Release(Key.MouseLeft);
        duel.Game.Frames(2);
        var (sentry, ahead) = (Scenes.First<Sentry>()!.Transform.Position, Duel.Me.Transform.Forward);
        // The friend stands straight ahead at a distance of 2, the enemy aside at about 3.6. A
        // scarecrow that simply fired at the nearest would hit the friend.
        var (friend, enemy) = (Duel.Seats[1], Duel.Seats[4]);
        (friend.Transform.Position, enemy.Transform.Position) = (sentry + 2 * ahead, sentry + 3 * ahead + 2 * Duel.Me.Transform.Right);
        duel.Game.Seconds(4);
        var statistics = (Statistics)StaticType.Statistics.Instance()!;
        // Its shots and hits are entered for seat 0, and there can't be more hits than shots.
        Assert.InRange(statistics.GetItem(StatisticParameter.Hits, 0), 1, statistics.GetItem(StatisticParameter.Shots, 0));
        Assert.Equal(100, friend.Get<HitPointsSystem>()!.HitPoints.Current);
        Assert.True(enemy.Get<HitPointsSystem>()!.HitPoints.Current < 100);
    }

    /// <summary>Enemies shoot at it as if it were somebody, and the next round begins without it.</summary>
    [Fact]
    public void A_scarecrow_draws_fire_and_ends_with_its_round()
    {
        // Along the middle of the street. None of those whom they shoot at falls.
        var scarecrows = Enumerable.Range(9, 5).Select(column => Stand(new TownSquare(column, Row: 8).Middle)).ToList();
        var enemies = Duel.Seats.Where(static seat => seat.Team == 1).ToList();
        enemies.ForEach(static enemy => enemy.Get<AIMarksman>()!.Enabled = true);
        // Beginning at 2, the loop lasts two seconds less than a scarecrow may stand. One that is
        // gone by then was shot and hasn't just run out of time.
        for (var i = 2; i < Sentry.SecondsToStand; i++)
        {
            duel.Game.Seconds(1);
            enemies.ForEach(static enemy => enemy.Get<HitPointsSystem>()!.HitPoints.Refresh());
        }
        Assert.Contains(scarecrows, static scarecrow => !scarecrow.IsAlive());
        duel.PlayUntil(GamePhase.Result);
        // A fresh one is set up after the result, because those from before may be gone already.
        // It has to vanish with the new round.
        Stand(Vector3.Zero);
        duel.PlayUntil(GamePhase.WaitingForStart);
        duel.Game.Frames(2);
        Assert.Null(Scenes.First<Sentry>());

        SceneObject Stand(Vector3 at)
        {
            // Added straight to the game from its resource, without the player's hands, stack or
            // charge.
            var scarecrow = duel.Game.Add(Resources.Load<SceneObject>("Units/TurretWeapon")!.Copy());
            scarecrow.Transform.Position = at;
            return scarecrow;
        }
    }
}
