/*
 * Checks the player's own car through whole matches: where it stands, how he gets in and out, and
 * what the camera does meanwhile. The constructor makes the first car his and begins a match, so
 * each test starts on the map; BeginWithBus goes back to the base page and begins another. Me and
 * Own are looked up afresh at each use, because a new match brings new objects.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

/// <summary>The car that the player has bought waits for him in each match.</summary>
public sealed class OwnCarTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public OwnCarTests()
    {
        Preferences.Set("TutorialStep", 6);
        game.Play(new Rookmere());
        game.Seconds(1);
        Cars.Skins.Skins[0].IsOwned = true;
        Begin();
    }

    static UnitComponent Me => GameComponent.CurrentUnit!;

    /// <summary>
    /// Cars that hang directly under the map and have no AI driver. Before there is a map, the
    /// parent is compared with null.
    /// </summary>
    static CarComponent[] Own =>
        [.. CarComponent.Items.Where(static car => !car.IsAi && car.Object.Parent == GameComponent.CurrentMap?.Object)];

    public void Dispose() => game.Dispose();

    void Begin()
    {
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        // Rivals are stunned for longer than any test runs, so that they do not disturb it.
        foreach (var rival in UnitComponent.Items.Where(static unit => unit.IsAi))
            rival.PController!.Stun(1000);
    }

    /// <summary>
    /// The first match must be left before the bus is chosen, since the car is put on the map when
    /// a match begins.
    /// </summary>
    void BeginWithBus()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.Base, true);
        game.Seconds(3);
        var bus = Array.FindIndex([.. Cars.Skins.Skins], static car => car.Name == "tour");
        (Cars.Skins.Skins[bus].IsOwned, Cars.Skins.Current) = (true, bus);
        Begin();
    }

    [Fact]
    public void The_gun_that_waits_for_him_doesn_t_lie_under_his_bus()
    {
        BeginWithBus();
        // Of the places that bots ignore, the one nearest to the player is meant for him.
        var gun = BonusSpawnComponent.Items.Where(static place => place.IgnoreBots)
            .MinBy(static place => Vector3.Distance(place.Transform.Position, Me.Transform.Position))!;
        List<Collider> over = [];
        // The sphere has its centre as high as its radius, so it touches the ground and covers the
        // gun up to a height of 2.6. Triggers do not count, only solid parts of a vehicle.
        Physics.Overlaps(Probe.Sphere(1.3f), gun.Transform.Position + 1.3f * Vector3.UnitY, over, Layers.Vehicle);
        Assert.DoesNotContain(over, static thing => !thing.IsTrigger);
        Assert.InRange(Vector3.Distance(gun.Transform.Position, Me.Transform.Position), 3, 8);
    }

    [Fact]
    public void It_stands_with_its_back_to_those_who_came_along()
    {
        var car = Assert.Single(Own);
        var companions = NPCComponent.Items
            .OrderBy(static person => Vector3.Distance(person.Transform.Position, Me.Transform.Position)).Take(2);
        // Behind the car means a negative Z in its own space, whichever way it faces on the map.
        Assert.All(companions, person => Assert.InRange(car.Transform.ToLocal(person.Transform.Position).Z, -30, 0));
    }

    [Fact]
    public void It_stands_still_though_he_left_the_last_match_at_full_speed()
    {
        Me.PController!.EnterCarImmediate(Assert.Single(Own));
        // The key stays down until the match is left, so the car is at speed when it ends and
        // nothing slows it first.
        game.Hold(Key.D);
        game.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base, true);
        game.Seconds(3);
        game.Release(Key.D);
        Begin();
        Assert.InRange(Vector3.Distance(Assert.Single(Own).Transform.Position, Me.Transform.Position), 3, 8);
        Assert.Contains(Own[0], Me.PController!.AvailableCars);
    }

    [Fact]
    public void Who_gets_out_stands_beside_it_also_where_its_doors_are_wedged()
    {
        var car = Assert.Single(Own);
        // Nothing blocked, then both sides, then both ends. The wedges hang on the car and stay
        // there, so in the third round he is shut in on all four sides.
        foreach (var wedges in new Vector3[][] { [], [new(-3, 1, 0), new(3, 1, 0)], [new(0, 1, -6), new(0, 1, 6)] })
        {
            foreach (var at in wedges)
                car.Object.Add(new SceneObject("Wedge", at) { new BoxCollider { Size = new(2, 2, 2) } });
            Me.PController!.EnterCarImmediate(car);
            game.Seconds(0.5);
            game.Press(Key.E);
            game.Seconds(0.2);
            // Measured in the space of the car and without height. More than 2.4 to the side or
            // 4.7 along it is outside: (2.5, 0) is beside it, (1, 4) is still in it.
            var aside = car.Transform.ToLocal(Me.Transform.Position) with { Y = 0 };
            Assert.True(MathF.Abs(aside.X) > 2.4f || MathF.Abs(aside.Z) > 4.7f, $"He stands in it: {aside}.");
            Assert.InRange(aside.Length(), 2.4f, 12);
        }
    }

    [Fact]
    public void Who_has_won_in_his_bus_doesn_t_cheer_behind_it()
    {
        BeginWithBus();
        Me.PController!.EnterCarImmediate(Assert.Single(Own));
        game.Seconds(1);
        GameComponent.OnGameWin.Raise();
        game.Seconds(1);
        var chest = Me.Transform.Position + 2 * Vector3.UnitY;
        var toCamera = BehaviourBase.MainCamera!.Camera.Transform.Position - chest;
        // The ray ends at the camera, so a vehicle further off does not matter, only one that
        // hides him from view.
        Assert.False(Physics.Ray(chest, Vector3.Normalize(toCamera), out _, toCamera.Length(), Layers.Vehicle));
    }

    [Fact]
    public void Who_is_asked_whether_he_leaves_drives_on_with_the_same_view()
    {
        Me.PController!.EnterCarImmediate(Assert.Single(Own));
        // The camera needs time to settle after he gets in, because the two depths are compared
        // exactly.
        game.Seconds(6);
        var before = Depth;
        StaticType.UI.Reaction(Message.ExitMenu);
        game.Seconds(1);
        game.Click("Exit/Stay");
        game.Seconds(1);
        Assert.Equal((Page.Battle, before), (BehaviourBase.UI!.CurrentPage, Depth));
    }

    [Fact]
    public void The_camera_draws_back_from_who_dies_at_the_wheel_and_stays_there()
    {
        Me.PController!.EnterCarImmediate(Assert.Single(Own));
        game.Seconds(5);
        UnitComponent.OnDamage.Raise(Me, null, 1000, null);
        game.Seconds(6);
        // He would be seen from nearer if the camera went back to its view of a man on foot; after
        // six seconds it must still be drawn back.
        Assert.InRange(Depth, -85, -75);
    }

    /// <summary>
    /// How far back the camera is: the more negative, the further away.
    /// </summary>
    static float Depth => BehaviourBase.MainCamera!.Camera.Transform.LocalPosition.Z;

    [Fact]
    public void Who_gets_up_again_finds_it_and_no_second_one()
    {
        for (var fall = 0; fall < 2; fall++)
        {
            UnitComponent.OnDamage.Raise(Me, null, 1000, null);
            game.Seconds(1);
            StaticType.UI.Reaction(Message.Respawn);
            game.Seconds(2);
            // Single fails on a second car, and the height shows that the car stands on the ground
            // and not on top of something.
            Assert.InRange(Assert.Single(Own).Transform.Position.Y, -0.3f, 0.3f);
        }
    }
}
