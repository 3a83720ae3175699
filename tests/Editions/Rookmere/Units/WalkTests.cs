/*
 * Steers one unit over an open floor and checks how it walks, aims, shoots and drives, and how the
 * camera and the houses before it respond. xUnit makes a new instance for each test case, so each
 * has its own Walk, which Dispose ends. A test sets keys or pointer, lets frames or seconds pass,
 * and then reads positions or what its subscribers have collected. Pointer positions are found by
 * projecting a point in the world onto the screen, so they hold wherever the camera stands.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class WalkTests : IDisposable
{
    readonly Walk walk = new();

    TestGame Game => walk.Game;

    TopDownPController Me => walk.Me;

    public void Dispose() => walk.Dispose();

    [Fact]
    public void Keys_lead_the_player_and_what_one_sees_of_him_looks_where_he_goes()
    {
        Game.Hold(Key.D);
        Game.Seconds(1);
        Assert.InRange(Me.Transform.Position.X, 9, 11);
        Assert.Equal(0, Me.Transform.Position.Y, 0.1f);
        // The visible model is apart from the body that moves and may lag behind it by up to 0.9.
        Assert.Equal(Me.Transform.Position.X, Me.Model.Transform.Position.X, 0.9f);
        Assert.Equal(1, Me.Model.Transform.Forward.X, 0.01f);
        // Two keys lead no further than one, and nobody walks backwards.
        var before = Me.Transform.Position;
        Game.Hold(Key.S);
        Game.Seconds(1);
        Assert.InRange(Vector3.Distance(before, Me.Transform.Position), 9, 11);
        // Between D (+x) and S (-z) he looks along the diagonal, where z is -1/√2, about -0.7.
        Assert.Equal(-0.7f, Me.Model.Transform.Forward.Z, 0.1f);
        Game.Release(Key.D);
        Game.Release(Key.S);
        Game.Seconds(0.5);
        Assert.Equal(0, Me.Rigidbody.Velocity.Length(), 0.01f);
        Assert.Equal(Me.Transform.Position, GameComponent.MyPosition);
    }

    [Fact]
    public void The_mouse_aims_and_the_trigger_is_pulled_only_once_he_looks_there()
    {
        var looks = new List<float>();
        // Each pull of the trigger notes where he looks at that moment, so a shot tried before the
        // turn is done would leave a value below 0.97, which is about 14 degrees off.
        UnitComponent.OnShotTry.Add(_ => looks.Add(Me.Model.Transform.Forward.X));
        var goal = BehaviourBase.MainCamera!.Camera.ToScreen(Me.Transform.Position + new Vector3(8, 1.5f, 0));
        Game.Point(new Vector2(goal.X, goal.Y));
        Game.Hold(Key.MouseLeft);
        Game.Seconds(1);
        Game.Release(Key.MouseLeft);
        Assert.True(looks.Count > 20);
        Assert.True(looks.TrueForAll(x => x > 0.97f));
        // Emptied after the release, so anything that appears in the next half second was fired
        // without the button.
        looks.Clear();
        Game.Seconds(0.5);
        Assert.Empty(looks);
        // Who is stunned neither aims nor walks.
        Me.Stun(1);
        var place = Me.Transform.Position;
        Game.Hold(Key.MouseLeft);
        Game.Hold(Key.W);
        Game.Seconds(0.5);
        Assert.Empty(looks);
        Assert.InRange(Vector3.Distance(place, Me.Transform.Position), 0, 0.4f);
    }

    /// <summary>
    /// He starts out looking to +z, so the first case lies at his side and the second at his back.
    /// </summary>
    [Theory]
    [InlineData(8, 0)]
    [InlineData(0, -8)]
    public void A_short_click_fires_once_also_beside_and_behind_him(float x, float z)
    {
        WeaponComponent.OnPick.Raise(Me.Get<UnitComponent>()!, Weapons.Pistol, 12);
        var shots = 0;
        UnitComponent.OnShotDone.Add((_, _) => shots++);
        Game.Point(BehaviourBase.MainCamera!.Camera.ToScreen(Me.Transform.Position + new Vector3(x, 1.5f, z)).AsVector2());
        Game.Hold(Key.MouseLeft);
        // He may still be turning when the button goes up after four frames. The second that
        // follows gives the waiting shot time to go off, and would also show a second one.
        Game.Frames(4);
        Game.Release(Key.MouseLeft);
        Game.Seconds(1);
        Assert.Equal(1, shots);
        // The vector to the goal is 8 long, so more than 7.5 means that he looks within about 20
        // degrees of it.
        Assert.True(Vector3.Dot(Me.Model.Transform.Forward, new(x, 0, z)) > 7.5f);
    }

    [Fact]
    public void A_click_counts_no_more_when_a_menu_has_come_before_the_shot()
    {
        WeaponComponent.OnPick.Raise(Me.Get<UnitComponent>()!, Weapons.Pistol, 12);
        var shots = 0;
        UnitComponent.OnShotDone.Add((_, _) => shots++);
        Game.Point(BehaviourBase.MainCamera!.Camera.ToScreen(Me.Transform.Position + new Vector3(8, 1.5f, 0)).AsVector2());
        Game.Press(Key.MouseLeft);
        // A scale of 0 stops the game's time as a menu does. The click is made just before, and
        // must be forgotten by the time the scale is 1 again.
        Time.Scale = 0;
        Game.Seconds(1);
        Time.Scale = 1;
        Game.Seconds(1);
        Assert.Equal(0, shots);
    }

    [Theory]
    [InlineData("ring", 0.9f, 0, -0.9f)]
    [InlineData("feet", 0, 0, 0)]
    [InlineData("legs", 0, 0.6f, 0)]
    [InlineData("head", 0, 2.8f, 0)]
    public void Whoever_stands_under_the_pointer_is_hit_wherever_it_lies_on_him(string part, float x, float height, float z)
    {
        var me = Me.Get<UnitComponent>()!;
        WeaponComponent.OnPick.Raise(me, Weapons.Pistol, 12);
        // The two stand about 3 units apart, so a shot that strays from the one under the pointer
        // can show in the lives of the other.
        var rival = walk.Add("rival", new(4.6f, 0, 0)).Get<UnitComponent>()!;
        var another = walk.Add("another", new(5, 0, 3)).Get<UnitComponent>()!;
        var shots = 0;
        UnitComponent.OnShotDone.Add((_, _) => shots++);
        Game.Frames(2);
        Game.Point(BehaviourBase.MainCamera!.Camera.ToScreen(rival.Transform.Position + new Vector3(x, height, z)).AsVector2());
        Game.Hold(Key.MouseLeft);
        // The count of shots ends the loop, not a time, so the damage expected below is exact. The
        // half second after the release lets the last bullet arrive.
        while (shots < 4)
            Game.Frames(1);
        Game.Release(Key.MouseLeft);
        Game.Seconds(0.5);
        // The part stands on both sides only so that a failure names its case.
        Assert.Equal((part, 100 - 4 * Weapons.Pistol.Damage, 100), (part, rival.Lives, another.Lives));
    }

    [Fact]
    public void A_key_leads_into_a_near_car_and_out_again_beside_it()
    {
        Game.Add(new SceneObject("Cars") { new CarSystem() });
        var car = Game.Add(CityCar.Parked(0).Put(new(4.5f, 0.2f, 0))).Get<CarComponent>()!;
        car.Lives = car.MaxLives;
        Game.Seconds(0.3);
        Assert.Contains(car, Me.AvailableCars);
        Game.Press(Key.E);
        // Getting in must set his own state and the car's driver together, and switch off his
        // interpolator while the car carries him. Getting out undoes all three.
        Assert.Equal((true, Me.Get<UnitComponent>(), false), (Me.InCar, car.Driver, Me.Interpolator.IsActive));
        Game.Hold(Key.W);
        Game.Seconds(2);
        Game.Release(Key.W);
        Assert.True(car.Transform.Position.Z > 5);
        Assert.InRange(Vector3.Distance(Me.Transform.Position, car.Transform.Position), 0, 0.5f);
        Game.Press(Key.E);
        Game.Seconds(0.5);
        Assert.Equal((false, null, true), (Me.InCar, car.Driver, Me.Interpolator.IsActive));
        // At least 2 units away means that he was not left inside the car; the height check below
        // keeps him off its roof.
        Assert.InRange(Vector3.Distance(Me.Transform.Position, car.Transform.Position), 2, 12);
        Assert.InRange(Me.Transform.Position.Y, -0.1f, 0.3f);
    }

    [Fact]
    public void A_car_is_offered_while_nobody_sits_in_it()
    {
        var offers = new List<bool>();
        StaticType.UI.AddSubscriber(new Listener(offers, Message.AvailableCar));
        var car = Game.Add(CityCar.Parked(0).Put(new(4.5f, 0.2f, 0))).Get<CarComponent>()!;
        var other = walk.Add("other", new(60, 0, 0));
        // He takes the seat from 60 units away before the game runs on, so the player, who stands
        // beside the car, should not be offered it.
        other.EnterCarImmediate(car);
        Game.Seconds(0.3);
        Assert.DoesNotContain(true, offers);
        // Called on someone who is seated, EnterCar lets him out. The offer must be there at once,
        // as no time passes before the check.
        other.EnterCar();
        Assert.True(offers[^1]);
        other.EnterCarImmediate(car);
        Assert.False(offers[^1]);
    }

    [Fact]
    public void The_camera_steps_back_once_for_a_car_and_draws_away_from_the_dead_until_the_match_ends()
    {
        var camera = BehaviourBase.MainCamera!.Camera.Transform;
        var told = new List<bool>();
        (BehaviourBase.MainCamera as ISender)!.AddSubscriber(new Listener(told));
        Game.Seconds(2);
        Assert.Equal(-42, camera.LocalPosition.Z, 0.1f);
        // The same zoom is asked for twice, yet the camera goes back one step only, from -42 to
        // -55, and its subscribers are told once.
        StaticType.UI.Reaction(Message.Zoom, 1f);
        StaticType.UI.Reaction(Message.Zoom, 1f);
        Game.Seconds(4);
        Assert.Equal(-55, camera.LocalPosition.Z, 0.1f);
        Assert.Equal([false], told);
        StaticType.UI.Reaction(Message.Zoom, 0f);
        Game.Seconds(4);

        // After the death the camera first comes close, to between -30 and -24, and only then
        // draws away to -63. The two waits catch one phase each.
        UnitComponent.OnDamage.Raise(Me.Get<UnitComponent>()!, null, 1000, null);
        Game.Seconds(0.8);
        Assert.InRange(camera.LocalPosition.Z, -30, -24);
        Game.Seconds(2.5);
        Assert.Equal(-63, camera.LocalPosition.Z, 0.5f);
        Assert.True(Me.IsFallen);
        GameComponent.OnGameEnd.Raise();
        // No time passes after OnGameEnd, so the camera must be back at its usual distance in one
        // jump, not by gliding there.
        Assert.Equal(-42, camera.LocalPosition.Z, 0.1f);
    }

    /// <summary>
    /// The frame of 0.1 seconds is as long as six at 60 a second. Camera and player must both
    /// advance by that same time, or he would jump in the picture by more than the one pixel
    /// allowed.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_late_frame_leaves_the_player_where_he_was_in_the_picture(bool drives)
    {
        if (drives)
        {
            Game.Add(new SceneObject("Cars") { new CarSystem() });
            var car = Game.Add(CityCar.Parked(0).Put(new(4.5f, 0.2f, 0), 90)).Get<CarComponent>()!;
            Game.Seconds(0.3);
            Me.EnterCarImmediate(car);
        }
        Game.Hold(Key.D);
        // After four seconds he moves evenly and the camera has caught up, so the start doesn't
        // disturb the comparison.
        Game.Seconds(4);
        var place = Seen();
        Game.Frame(0.1);
        Assert.InRange(Vector2.Distance(place, Seen()), 0, 1);

        // On foot the model is what one sees, so its place is measured; in a car his own transform
        // is, which goes along with the car.
        Vector2 Seen() => BehaviourBase.MainCamera!.Camera.ToScreen((drives ? Me.Transform : Me.Model.Transform).Position).AsVector2();
    }

    [Fact]
    public void A_house_before_the_player_shows_him_until_he_has_passed()
    {
        var house = new MeshDrawer { Mesh = MeshShapes.Plane(1, 1) };
        var usual = house.Material;
        // The box fills z from -9 to -3 and is 14 high, so it hides a player at the origin from
        // the camera, while one at x = 30 is clear of its 12 units of width.
        Game.Add(new SceneObject("House", new(0, 0, -6)) { house, new BoxCollider { Size = new(12, 14, 6), Center = new(0, 7, 0) } })
            .Layer = Layers.Building;
        Game.Seconds(0.5);
        Assert.NotSame(usual, house.Material);
        Me.Transform.Position = new(30, 0, 0);
        Game.Seconds(1.5);
        Assert.Same(usual, house.Material);
        // What burns out meanwhile doesn't get its paint back.
        var burned = new Material();
        Me.Transform.Position = Vector3.Zero;
        Game.Seconds(0.5);
        // The house is already seen through when its material changes. The new one must be
        // replaced in turn, and must be what comes back later instead of the first one remembered.
        house.Material = burned;
        Game.Seconds(0.5);
        Assert.NotSame(burned, house.Material);
        Me.Transform.Position = new(30, 0, 0);
        Game.Seconds(1.5);
        Assert.Same(burned, house.Material);
    }

    /// <summary>
    /// Adds the bool of each message of the chosen kind to the list that the test holds, and
    /// ignores other messages. The list is shared, so the test sees each entry as soon as it is
    /// told.
    /// </summary>
    sealed class Listener(List<bool> told, Message heard = Message.ZoomPercent) : ISubscriber
    {
        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters)
        {
            if (message == heard)
                told.Add(parameters.Get<bool>());
        }
    }
}
