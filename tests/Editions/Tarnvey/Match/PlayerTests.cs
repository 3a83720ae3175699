/*
 * Puts the player into awkward moments of a match, such as death, a pause or a weapon half used,
 * and checks what his keys still do. Each test opens its own Duel, brings it to the phase it
 * needs, presses keys, lets frames or seconds pass, and then reads the game's state. Duel.Me,
 * Duel.Seats and the camera are reached through statics, so they are read only while the test's
 * duel is open.
 */
using System.Numerics;

namespace Fairground.Tarnvey.Tests;

/// <summary>What the player's keys do at moments for which they are not made.</summary>
public sealed class PlayerTests
{
    static Camera Eyes => BehaviourBase.MainCamera!.Camera;

    [Fact]
    public void Who_has_fallen_neither_leaps_nor_kneels()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        Duel.Me.Get<HitPointsSystem>()!.Damage(1, ColliderType.Body, 200);
        // The fall must be over before the heights are taken, or its own movement would count as a
        // leap or a kneel.
        duel.Game.Seconds(2);
        var (body, eyes) = (Duel.Me.Transform.Position.Y, Eyes.Transform.Position.Y);
        duel.Game.Press(Key.C);
        duel.Game.Press(Key.Space);
        // The highest point of 60 frames is kept, since a leap would be over by the end and a last
        // look would miss it.
        var highest = 0f;
        for (var i = 0; i < 60; i++)
        {
            duel.Game.Frames(1);
            highest = MathF.Max(highest, Duel.Me.Transform.Position.Y - body);
        }
        // Rounded to tenths, so a tremor of 0.04 passes and a rise of 0.06 does not.
        Assert.Equal((0, 0), (MathF.Round(highest, 1), MathF.Round(Eyes.Transform.Position.Y - eyes, 1)));
    }

    /// <summary>He stands in the middle of the street.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void The_first_shot_at_somebody_who_has_harmed_nobody_is_a_warning(int seed)
    {
        using var duel = new Duel(seed);
        // What misses him may meet powder.
        Scenes.All<CrashableObject>().ForEach(static barrel => barrel.Object.Destroy());
        Duel.Me.Transform.Position = new(-19.5f, 0, 0);
        // AttackedAt stays below zero until somebody has shot at him, so the loop stops at the
        // first shot.
        while (Duel.Me.Get<Presence>()!.AttackedAt < 0)
            duel.Game.Frames(1);
        // One more frame, so that harm which arrives just after the attack is noted would show in
        // the hit points.
        duel.Game.Frames(1);
        Assert.Equal(100, Duel.Me.Get<HitPointsSystem>()!.HitPoints.Current);
    }

    /// <summary>Also when he has fallen behind a cover, with his back to a wall.</summary>
    [Theory]
    [InlineData(-30.5f, 0)]
    [InlineData(-16, -4.6f)]
    public void Who_falls_looks_at_whoever_has_hit_him_from_where_nothing_covers_his_eyes(float x, float z)
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        Duel.Me.Transform.Position = new(x, 0, z);
        duel.Game.Seconds(0.5);
        var killer = Duel.Seats[4];
        // The killer's ViewID goes along with the damage; by it the game can tell whom the fallen
        // player should look at.
        Duel.Me.Get<HitPointsSystem>()!.Damage(killer.ViewID, ColliderType.Body, 200);
        duel.Game.Seconds(2);
        var way = Vector3.Normalize(killer.Get<Presence>()!.Chest - Eyes.Transform.Position);
        // A product of 0.99 allows about 8 degrees beside the killer's chest.
        Assert.True(Vector3.Dot(way, Eyes.Transform.Forward) > 0.99f);
        // A ball of 0.15 around the eye must touch no ground, so the view may not sit in the wall
        // or the cover behind him.
        Assert.False(Physics.Overlaps(Probe.Sphere(0.15f), Eyes.Transform.Position, World.Layers.Ground));
        Assert.Contains(Scenes.All<LoginContext>(), name => name.Object.IsActive && name.Highlightable == killer.Get<Nameplate>());
        // Two seconds of his death have passed already, so this wait ends well after it; by then
        // the angle is the usual one and no name is left.
        duel.Game.Seconds(HitPointsSystem.SecondsDead);
        Assert.Equal((Scope.BareEye, 0), (Eyes.Angle, Scenes.All<LoginContext>().Count(static name => name.Object.IsActive)));
    }

    [Fact]
    public void Nobody_sprints_on_after_a_pause_in_which_the_key_was_let_go()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        var walker = Duel.Me.Get<SimpleController>()!;
        duel.Game.Hold(Key.W);
        duel.Game.Hold(Key.LeftShift);
        duel.Game.Frames(3);
        Assert.Equal(SpeedState.Sprint, walker.CurrentState);
        duel.Game.Press(Key.Escape);
        // The key comes up while the game is paused. W stays down throughout, so he must go on at
        // a run and not stand still.
        duel.Game.Release(Key.LeftShift);
        duel.Game.Press(Key.Escape);
        duel.Game.Frames(5);
        Assert.Equal(SpeedState.Run, walker.CurrentState);
    }

    /// <summary>He falls, or takes another weapon.</summary>
    [Theory]
    [InlineData("Lobber", true)]
    [InlineData("Lobber", false)]
    [InlineData("Scarecrow", true)]
    [InlineData("Scarecrow", false)]
    public void Nothing_shows_any_more_where_something_would_have_landed_or_stood(string weapon, bool falls)
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        Loadout.Take(Duel.Me, Resources.Load<SceneObject>($"Weapons/{weapon}")!, dropCurrent: false);
        duel.Game.Seconds(2);
        duel.Game.Hold(Key.MouseLeft);
        duel.Game.Seconds(0.3);
        // Without this the last check would also pass if nothing had ever been shown.
        Assert.NotEmpty(Shown());
        // The mouse button stays down in both cases, so it is the fall or the change of weapon
        // that must clear the sight, not a release.
        if (falls)
            Duel.Me.Get<HitPointsSystem>()!.Damage(1, ColliderType.Body, 200);
        else
            duel.Game.Scroll(1);
        duel.Game.Seconds(0.5);
        Assert.Empty(Shown());

        // Counts either kind of preview: a drawn line or the drawer named TurretHologram.
        static IEnumerable<Drawer> Shown() =>
            Scenes.All<Drawer>().Where(static thing => thing is LineDrawer || thing.Name == "TurretHologram");
    }

    [Fact]
    public void Keys_bring_each_weapon_and_the_next_round_begins_with_the_rifle()
    {
        using var duel = new Duel();
        Loadout.Take(Duel.Me, Resources.Load<SceneObject>("Weapons/Lobber")!, dropCurrent: false);
        duel.PlayUntil(GamePhase.Game);
        // Select is lazy, so each key is pressed as the comparison reaches it. Digit1 goes to and
        // fro between the two weapons that share its place: Drover, Lobber, Drover.
        Assert.Equal(
            ["Weapon_HeavyPistol_Name", "Drover", "Lobber", "Drover", "Weapon_HeavyPistol_Name"],
            new[] { Key.Digit2, Key.Digit1, Key.Digit1, Key.Digit1, Key.Digit2 }.Select(Press));
        // Whoever lies there lets go of nothing and takes nothing.
        duel.PlayUntil(GamePhase.Result);
        // The pistol is in his hand from the last key above, so it must still be there after the
        // wheel and Digit1.
        Duel.Me.Get<HitPointsSystem>()!.Damage(1, ColliderType.Body, 200);
        duel.Game.Scroll(1);
        Assert.Equal("Weapon_HeavyPistol_Name", Press(Key.Digit1));
        duel.PlayUntil(GamePhase.WaitingForStart);
        Assert.Equal("Drover", Held);

        string Press(Key key)
        {
            duel.Game.Press(key);
            return Held;
        }
    }

    static string Held => ((WeaponBehavior)Duel.Me.Get<IWeaponSwitcher>()!.CurrentWeapon!).Name;

    /// <summary>The second click comes before the menu has gone.</summary>
    [Theory]
    [InlineData("pause_exit", "pause_base")]
    [InlineData("pause_base", "pause_settings")]
    public void Hasty_clicks_in_the_menu_leave_a_way_back_into_the_match(string first, string second)
    {
        using var duel = new Duel();
        duel.Game.Press(Key.Escape);
        duel.Game.Seconds(1);
        duel.Game.Click(first);
        // No time passes between the two clicks, so the second meets a page that is still on its
        // way out.
        duel.Game.Click(second);
        // Stops as soon as the match is back, since one more Escape would open the menu again.
        // Three tries are enough for a page below the first.
        for (var i = 0; i < 3 && BehaviourBase.UI!.CurrentPage != Page.Battle; i++)
        {
            duel.Game.Seconds(1);
            duel.Game.Press(Key.Escape);
        }
        Assert.Equal(Page.Battle, BehaviourBase.UI!.CurrentPage);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_friend_right_in_front_of_the_player_is_not_in_his_way(bool kneels)
    {
        using var duel = new Duel();
        duel.Game.Seconds(1);
        // Without their brains the friends stay where the test puts them.
        Scenes.All<AIMarksman>().ForEach(static brain => brain.Enabled = false);
        if (kneels)
            duel.Game.Press(Key.C);
        duel.Game.Seconds(0.5);
        var (eye, friend) = (BehaviourBase.MainCamera!.Camera.Transform, Duel.Seats[1]);
        // At 1.4 metres the friend must be seen through, at 3 metres he must be solid again.
        Assert.Equal([true, false], new[] { 1.4f, 3 }.Select(IsOutOfSight));

        bool IsOutOfSight(float metresAhead)
        {
            friend.Transform.Position = Duel.Me.Transform.Position + metresAhead * eye.Forward;
            // The friend's visibility is read only after frames have run with him in his new
            // place.
            duel.Game.Frames(2);
            return friend.Get<Marksman>()!.IsSeenThrough;
        }
    }

    [Fact]
    public void Who_kneels_is_lower()
    {
        using var duel = new Duel();
        duel.Game.Press(Key.C);
        duel.Game.Frames(2);
        // Compared exactly, so two frames after the key the collider must have its full kneeling
        // height already.
        Assert.Equal(0.9f, Duel.Me.Get<CapsuleCollider>()!.Height);
    }
}
